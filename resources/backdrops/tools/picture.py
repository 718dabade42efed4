#!/usr/bin/env python3
"""Makes the small picture of a place, for lists and previews, out of its backdrop:  picture.py NAME ...

What lies outside the section, or would be smaller than a pixel or two in a list, is left out.
"""
import os, re, sys
import xml.etree.ElementTree as ET
from paint import HERE, SVG, extent

X, Y, W, H = 240, 20, 960, 540                               # the section, in pixels of the field
SMALL = 9
ET.register_namespace("", SVG)

def seen(node):
    p = extent(node)
    if not p: return False
    x, y = [v[0] for v in p], [v[1] for v in p]
    return max(x) > X and min(x) < X+W and max(y) > Y and min(y) < Y+H and max(max(x)-min(x), max(y)-min(y)) > SMALL

for name in sys.argv[1:]:
    out = ""
    for n, layer in enumerate(("1-sky", "2-far", "3-middle", "4-near")):
        root = ET.parse(os.path.join(HERE, f"{name}-{layer}.svg")).getroot(); body = "".join(ET.tostring(c, encoding="unicode") for c in root if c.tag != f"{{{SVG}}}defs" and seen(c))
        defs = "".join(ET.tostring(d, encoding="unicode") for c in root if c.tag == f"{{{SVG}}}defs" for d in c if f"#{d.get('id')})" in body)
        text = re.sub(r'\s+xmlns="[^"]+"', "", f"<defs>{defs}</defs>\n{body}\n")
        text = re.sub(r"\n\s*\n", "\n", text).replace(" />", "/>")
        out += re.sub(r'id="', f'id="{"abcd"[n]}', text).replace("url(#", f"url(#{'abcd'[n]}")
    out = re.sub(r"-?\d+\.\d+(?=[ ,A-Z\"])", lambda m: f"{float(m[0]):.0f}" if abs(float(m[0])) > 20 else m[0], out)
    os.makedirs(os.path.join(HERE, "..", "sprites", "places"), exist_ok=True)
    open(os.path.join(HERE, "..", "sprites", "places", name+".svg"), "w", encoding="utf-8").write(f'<svg xmlns="{SVG}" viewBox="{X} {Y} {W} {H}" width="{W}" height="{H}">\n{out}</svg>\n')
