#!/usr/bin/env python3
"""Makes the small picture of a place, for lists and previews, out of its backdrop:  picture.py NAME ...

What lies outside the section, or would be smaller than a pixel or two in a list, is left out.
"""
import os, re, sys
import xml.etree.ElementTree as ET

HERE = os.path.dirname(os.path.dirname(os.path.abspath(__file__))); SVG = "http://www.w3.org/2000/svg"
X, Y, W, H = 240, 20, 960, 540                               # the section, in pixels of the field
SMALL = 9
ET.register_namespace("", SVG)

def extent(node, m=(1, 0, 0, 1, 0, 0)):
    """Corners of what a node draws: its points and control points, which enclose it."""
    for kind, v in re.findall(r"(translate|scale|rotate)\(([^)]*)\)", node.get("transform", "")):
        v = [float(n) for n in re.split(r"[ ,]+", v.strip())]; a, b, c, d, e, f = m
        if kind == "translate": x, y = v[0], v[1] if len(v) > 1 else 0; m = (a, b, c, d, a*x+c*y+e, b*x+d*y+f)
        elif kind == "scale": x, y = v[0], v[-1]; m = (a*x, b*x, c*y, d*y, e, f)
        else:
            import math; r = math.radians(v[0]); p, q = math.cos(r), math.sin(r); m = (a*p+c*q, b*p+d*q, c*p-a*q, d*p-b*q, e, f)
    tag, pts = node.tag.split("}")[-1], []; g = lambda k: float(node.get(k, 0))
    if tag == "g": return [p for c in node for p in extent(c, m)]
    if tag == "path":
        x = y = 0
        for op, args in re.findall(r"([A-Za-z])([^A-Za-z]*)", node.get("d")):
            n = [float(v) for v in re.findall(r"-?\d*\.?\d+", args)]; size = {"H": 1, "V": 1, "A": 7, "Z": 0}.get(op.upper(), 2); rel = op.islower()
            for i in range(0, len(n), size or 1):
                k = n[i:i+size]
                if op in "Hh": x = k[0]+x*rel
                elif op in "Vv": y = k[0]+y*rel
                else: x, y = k[-2]+x*rel, k[-1]+y*rel
                pts.append((x, y))
    elif tag == "rect": pts = [(g("x"), g("y")), (g("x")+g("width"), g("y")+g("height"))]
    elif tag in ("circle", "ellipse"): rx, ry = g("rx") or g("r"), g("ry") or g("r"); pts = [(g("cx")-rx, g("cy")-ry), (g("cx")+rx, g("cy")+ry)]
    a, b, c, d, e, f = m
    return [(a*x+c*y+e, b*x+d*y+f) for x, y in pts]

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
