#!/usr/bin/env python3
"""Paints the conquest's places by night, out of their planes by day:  night.py [NAME ...]

Every colour is dimmed towards that of the night, except those of things that shine. The far planes take on the
colour of the new horizon too, and the lane stays light enough for figures to stand out.
"""
import re, sys
import xml.etree.ElementTree as ET
from paint import *

# Flames, lamps and lit windows.
SHINING = """#fff6c8 #ffa63a #ffb45a #fff6d8 #fffbd0 #ffb85a #fff6c0 #ffb04c #ff9a4a #fff0c0 #fff2b8 #ffa65a #ffc078
    #fffbe0 #ffe88a #ffd36a #ffb04a #ff8a4a #ffe06a #ffcf6a #ffcf74 #ffb43c #ffb53c #ffb14a #ff8f33 #ff7a3c #ffd98a""".split()
CRYSTALS = "#dcd2ff #b9f7ff #ffd0fb #a996ff #5fd6f5 #f08cf0 #6b4cc4 #b35be0 #cdf3ff #a4d8ff #f2feff"
AURORA = "#7cf4dc #ffa8e0 #b8fff4 #e6ecff #e4f0ff"

def dim(colour, tint, toward, k):
    """Multiplied by the tint, then so far on the way to another colour."""
    c = "#"+"".join(f"{round(int(colour[i:i+2], 16)*t):02x}" for i, t in zip((1, 3, 5), tint)); return mix(c, toward, k)

def stars(L, r, count=80, low=230, lights=()):
    for i in range(count):
        x, y = (i+r.random())*W/count, r.uniform(4, low)
        s = r.choice((1, 1, 1.4, 2))
        L.add(spot(x, y, s, s, "#ffffff", r.uniform(.4, 1)*(1-y/low*.6)))
    for x, y, q in lights: L.add(twinkle(x, y, q, "#f0f4ff"))
def moon(L, x, y, q, tones, halo, shine=4.5):
    L.add(glow(L, x, y, q*shine, halo, .8, tones[0])); L.add(spot(x, y, q, q, L.slant(*tones)))
    L.add("".join(spot(x+a*q, y+b*q, s*q, s*q*.94, tones[2], .5) for a, b, s in ((-.36, -.3, .18), (.3, -.44, .1), (.42, .24, .2), (-.2, .4, .12), (-.62, .1, .08))))

def meadow(L, r):
    sky(L, (0, "#10205c"), (.22, "#2c509c"), (.42, "#7ca0d8"), (.56, "#c4d8ee"), (1, "#bcd4e4"))
    stars(L, r, lights=((520, 60, 9), (980, 130, 8), (1340, 50, 10), (1760, 110, 9)))
    moon(L, 300, 96, 50, ("#ffffff", "#f0f4ff", "#ccd8f4"), "#b4ccff")
    for x, y, w, h in ((1010, 300, 460, 130), (1560, 290, 520, 110), (600, 310, 300, 60), (60, 300, 360, 80)):
        L.path(cloud(x, y, w, h, r, 7), L.lin("#8ca8dc", (1, "#c4d8ee", 0)))
    for x, y, s in ((560, 190, .9), (640, 120, .7), (700, 210, .8), (850, 90, .6), (900, 170, .95), (1040, 120, .7), (1180, 190, .8), (470, 130, .6), (1450, 140, .9), (1600, 80, .7), (1860, 170, .8)):
        L.add(at(x, y, glow(L, 0, 0, 34, "#ffb45a", .8), path("M-9-11Q0-16 9-11L7 10H-7Z", L.lin("#ffe08c", "#ff9a4a")), path("M-7 10H7", "none", stroke="#a85c4c", width=2), size=s))        # paper lanterns, for luck
def ruin(L, r):
    sky(L, (0, "#161038"), (.2, "#38225c"), (.38, "#7c3c70"), (.52, "#e08c84"), (1, "#f0b094")); stars(L, r, 50, 150)
    moon(L, 560, 270, 92, ("#ffe8d0", "#ff9c84", "#e0606c"), "#f0707c", 3.6)
    for x, y, w, h in ((200, 130, 520, 70), (980, 110, 560, 80), (1500, 150, 520, 70), (1920, 100, 420, 60), (760, 210, 420, 40), (1260, 230, 460, 44)):
        L.path(cloud(x, y, w, h, r, 8), L.lin("#2c1c54", (.6, "#6c3468", .8), (1, "#a84c70", 0)))
def autumn(L, r):
    sky(L, (0, "#1c184c"), (.2, "#443880"), (.38, "#94689c"), (.54, "#f0b898"), (1, "#f4c8a0"))
    stars(L, r, 60, 180, ((180, 90, 9), (930, 50, 8), (1420, 90, 10)))
    moon(L, 600, 178, 92, ("#fffbe0", "#ffdc94", "#f4b070"), "#ffb878", 3.8)
    for x, y, w, h in ((1130, 216, 420, 80), (60, 236, 360, 60), (1620, 232, 520, 90), (820, 262, 300, 40)):
        L.path(cloud(x, y, w, h, r, 7), L.lin("#6c5498", (1, "#e0a0a0", 0)))
    for x, y, s in ((760, 110, 1), (800, 84, .8), (848, 128, .9), (440, 90, .8), (1240, 130, .9), (1680, 90, 1)):
        L.add(at(x, y, path("M0-3L3-7L4-2Q14-10 24-4Q16-4 15 3Q10 0 7 6Q4 2 0 8Q-4 2-7 6Q-10 0-15 3Q-16-4-24-4Q-14-10-4-2L-3-7Z", "#2c2054"), size=s))
def oasis(L, r):
    sky(L, (0, "#0c1650"), (.22, "#1f4494"), (.42, "#5c94cc"), (.56, "#c8d4e0"), (1, "#d4d0d8"))
    for y, h, o in ((120, 74, .2), (138, 40, .22), (150, 16, .26)):
        L.wide(band(wave(y, (36, 1, .8), (10, 3, 2)), lambda x: h*(.8+.3*math.sin(2*math.pi*2*x/W+y))), "#c4d0ff", o)
    stars(L, r, 110, 240, ((170, 60, 10), (700, 150, 9), (960, 60, 11), (1290, 120, 8), (1560, 60, 10), (1880, 130, 9)))
    L.add(glow(L, 430, 100, 220, "#b4d0ff", .8, "#ffffff"), path("M430 52A48 48 0 1 0 474 120A40 40 0 1 1 430 52Z", L.slant("#ffffff", "#e0ecff")))

# Tint, horizon, sky; without a sky of its own, the one by day is dimmed. Then what else shines.
PLACES = {
    "meadow": ((.6, .74, .98), "#a8c4e4", meadow, ""), "ruin": ((.82, .76, .96), "#e8a49c", ruin, ""), "cave": ((.62, .74, .92), "#78b4e0", None, CRYSTALS),
    "snow": ((.62, .72, .92), "#98b0e0", None, AURORA), "autumn": ((.74, .64, .9), "#d8a0a0", autumn, "#ffc46a #ef8a3c #ffc05c #e87430"), "oasis": ((.64, .72, 1), "#b4c4dc", oasis, "")}

def slim(d):
    """The same path in relative steps; whole pixels where nobody can tell."""
    x = y = sx = sy = px = py = 0
    out = ""
    ends = [v for v in extent(ET.fromstring(f'<path d="{d}"/>'))]
    size = max(max(v[i] for v in ends)-min(v[i] for v in ends) for i in (0, 1))
    digits = 0 if size > 26 else 1
    q = lambda v: re.sub(r"^(-?)0\.", r"\1.", f"{round(v, digits)+0:g}")
    for op, args in re.findall(r"([A-Za-z])([^A-Za-z]*)", d):
        k = [float(v) for v in re.findall(r"-?\d*\.?\d+", args)]
        up, rel = op.upper(), op.islower()
        n0 = {"H": 1, "V": 1, "A": 7, "C": 6, "Q": 4, "S": 4}.get(up, 2)
        if up == "Z": out += "z"; x, y, px, py = sx, sy, psx, psy; continue
        for i in range(0, len(k), n0):
            v = k[i:i+n0]
            if up == "H": v = [v[0]+x*rel, y]
            elif up == "V": v = [x, v[0]+y*rel]
            elif up == "A": v = v[:5]+[v[5]+x*rel, v[6]+y*rel]
            else: v = [a+(x, y)[j % 2]*rel for j, a in enumerate(v)]
            x, y = v[-2:]; ex, ey = round(x, digits), round(y, digits)
            if up == "M" and i == 0: out += f"M{q(x)} {q(y)}"; sx, sy, psx, psy = x, y, ex, ey
            elif up == "A": out += f"a{q(v[0])} {q(v[1])} {v[2]:g} {v[3]:g} {v[4]:g} {q(ex-px)} {q(ey-py)}"
            elif up in "HV": out += f"h{q(ex-px)}" if up == "H" else f"v{q(ey-py)}"
            else: out += {"M": "l", "T": "t"}.get(up, up.lower())+" ".join(q(round(a, digits)-(px, py)[j % 2]) for j, a in enumerate(v))
            px, py = ex, ey
    return re.sub(r" -", "-", out)

def plain(text, shining):
    """Without the leaf marks and pebbles that nobody sees in the dark."""
    depth, out = 0, []
    for part in re.split(r"(<[^>]+>)", text):
        depth += part.startswith("<g")-part.startswith("</g"); d = re.match(r'<path d="([^"]*)"', part)
        if d and depth == 0 and not any(c in part for c in shining):
            pts = extent(ET.fromstring(part))
            if max(max(p[i] for p in pts)-min(p[i] for p in pts) for i in (0, 1)) < 13: continue
        out.append(part)
    return re.sub(r"\n+", "\n", "".join(out))

for name in sys.argv[1:] or PLACES if __name__ == "__main__" else ():
    tint, horizon, above, more = PLACES[name]; shining = {*SHINING, *more.split()}
    if above:
        with Plane(name+"_night", 1, f"{name.capitalize()} by night 1/5. Moves 5 % of the camera.") as L: above(L, Random(len(name)))
    for i, plane in enumerate(PLANES):
        if above and i == 0: continue
        # The lane gives up less than what lies round it.
        far, soft = (.1, .25, .2, 0, 0)[i], tuple(t+(1-t)*(0, .15, .15, .6, 0)[i] for t in tint)
        with open(os.path.join(HERE, f"{name}-{plane}.svg"), encoding="utf-8") as f: text = f.read()
        if i == 0: shining.add("#ffffff")
        text = plain(text, shining | {f"(#{g})" for g, stops in re.findall(r'id="(\w+)"(.*)', text) if any(c in stops for c in shining)})
        shining.discard("#ffffff")
        text = re.sub(r"#[0-9a-f]{6}", lambda m: m[0] if m[0] in shining else dim(m[0], soft, horizon, far), text)
        text = re.sub(r' d="([^"]*)"', lambda m: f' d="{slim(m[1])}"', text)
        with open(os.path.join(HERE, f"{name}_night-{plane}.svg"), "w", encoding="utf-8") as f:
            f.write(re.sub(r"<!-- .*? (\d/5)", rf"<!-- {name.capitalize()} by night \1", text, count=1))
