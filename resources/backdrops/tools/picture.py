#!/usr/bin/env python3
"""Makes the small pictures of places out of their backdrops:  picture.py NAME ...

NAME is a wide section for previews. list_NAME shows the landmark alone, for the cards of places that have a back door.
What lies outside the section, or would be smaller than a pixel or two in a list, is left out.
"""
import os, re, sys
import xml.etree.ElementTree as ET
from paint import HERE, PLANES, SVG, extent

# Section of the field in pixels, and how many planes are seen in it.
WIDE, LANDMARK = (240, 20, 960, 540, 4), (560, 30, 430, 430, 2)
BACK_DOORS = "arsenal sages graveyard treasure temple trials".split()
SMALL = 9
ET.register_namespace("", SVG)

def seen(node, x, y, w, h):
    p = extent(node)
    if not p: return False
    xs, ys = [v[0] for v in p], [v[1] for v in p]
    return max(xs) > x and min(xs) < x+w and max(ys) > y and min(ys) < y+h and max(max(xs)-min(xs), max(ys)-min(ys)) > SMALL

def picture(place, name, section):
    *box, planes = section; out = ""
    for n, plane in enumerate(PLANES[:planes]):
        root = ET.parse(os.path.join(HERE, f"{place}-{plane}.svg")).getroot()
        body = "".join(ET.tostring(c, encoding="unicode") for c in root if c.tag != f"{{{SVG}}}defs" and seen(c, *box))
        defs = "".join(ET.tostring(d, encoding="unicode") for c in root if c.tag == f"{{{SVG}}}defs" for d in c if f"#{d.get('id')})" in body)
        text = re.sub(r'\s+xmlns="[^"]+"', "", f"<defs>{defs}</defs>\n{body}\n")
        text = re.sub(r"\n\s*\n", "\n", text).replace(" />", "/>")
        out += re.sub(r'id="', f'id="{"abcd"[n]}', text).replace("url(#", f"url(#{'abcd'[n]}")
    out = re.sub(r"-?\d+\.\d+(?=[ ,A-Z\"])", lambda m: f"{float(m[0]):.0f}" if abs(float(m[0])) > 20 else m[0], out)
    with open(os.path.join(HERE, "..", "sprites", "places", name+".svg"), "w", encoding="utf-8") as f:
        f.write(f'<svg xmlns="{SVG}" viewBox="{" ".join(map(str, box))}" width="{box[2]}" height="{box[3]}">\n{out}</svg>\n')

for place in sys.argv[1:]:
    picture(place, place, WIDE)
    if place in BACK_DOORS: picture(place, "list_"+place, LANDMARK)
