#!/usr/bin/env python3
"""Draws effects frame by frame, on a hero and a slime:  preview.py NAME ... [-o out.png] [-b meadow]

A row an effect, eight frames a row; @NAME plays on the hero instead of the slime. Standard library + rsvg-convert.
"""
import json, math, os, random, re, subprocess, sys, tempfile

HERE = os.path.dirname(os.path.dirname(os.path.abspath(__file__)))
sys.path.insert(0, os.path.join(HERE, "..", "figures", "tools"))
import preview as figures

DATA = json.load(open(os.path.join(HERE, "effects.json"), encoding="utf-8"))
HERO, PREY = (470, 492), (624, 494)                          # where they stand on the field of 1280 x 720
ANCHOR = {"body": (PREY[0], PREY[1]-34), "foot": PREY, "self": HERO, "reach": (HERO[0]+52, HERO[1]-62)}
OWN = {"body": (HERO[0], HERO[1]-58), "foot": HERO}          # of effects that play on the one who casts them
VIEW = (340, 240, 420, 300)

def sprite(name):
    text = open(os.path.join(HERE, name+".svg"), encoding="utf-8").read()
    return [float(v) for v in re.search(r'viewBox="([^"]+)"', text)[1].split()], re.sub(r"^.*?<svg[^>]*>|</svg>\s*$", "", text.strip(), flags=re.S)

def rgb(c): return [int(c[i:i+2], 16) for i in (1, 3, 5)]
def tint(text, colour):
    return text if not colour else re.sub(r"#[0-9a-fA-F]{6}", lambda m: "#%02x%02x%02x" % tuple(round(a*b/255) for a, b in zip(rgb(m[0]), colour)), text)

def at(points, u):
    for (a, v), (b, w) in zip(points, points[1:]):
        if u <= b: return v+(w-v)*max(0, u-a)/(b-a or 1)
    return points[-1][1]

def frame(name, ms, ground, seen, own=False):
    """Two texts, of what lies behind the figures and before them."""
    fx = DATA["effects"][name]; palette = DATA["palettes"][fx["palette"]]; anchors = {**ANCHOR, **(OWN if own else {})}
    colour = lambda c: rgb(ground if c == "ground" else palette[c] if isinstance(c, int) else c)
    texts = {True: "", False: ""}
    for k, e in enumerate(fx["emitters"]):
        for i in range(e["n"]):
            r = random.Random(f"{name} {k} {i}"); draw = lambda f, d=(0, 0): r.uniform(*e.get(f, d))
            life, size, speed = draw("life"), draw("size"), draw("speed"); out, spin, turn, down = draw("out"), draw("spin"), draw("turn"), r.random()
            age = ms-e.get("t", 0)-e.get("over", 0)*i/max(1, e["n"]-1)
            if not 0 <= age < life: continue
            u, s, share = age/life, age/1000, (i+0.5)*0.618%1 if e.get("mixed") else (i+0.5)/e["n"]
            lo, hi = e.get("dir", (0, 0)); a = math.radians(lo+(hi-lo)*share); drag = e.get("drag", 0)
            way = out+speed*((1-math.exp(-drag*s))/drag if drag else s)
            x, y = anchors[e["at"]]; sx, sy = e.get("shift", (0, 0)); bw, bh = e.get("box", (0, 0))
            x += sx+bw*(share-0.5)+way*math.cos(a); y += sy+bh*(down-0.5)+way*math.sin(a)*e.get("outflat", 1)+e.get("gravity", 0)*s*s/2
            if "floor" in e: y = min(y, anchors["foot"][1])
            if "row" in e: x += e["row"][0]+(e["row"][1]-e["row"][0])*share; turn += e.get("fan", 0)*(2*share-1); size *= 1-0.35*abs(2*share-1)
            if e.get("along"): turn = math.degrees(math.atan2(math.sin(a)*speed*math.exp(-drag*s)+e.get("gravity", 0)*s, math.cos(a)*speed*math.exp(-drag*s)))
            steps = e.get("colour"); size *= at(e.get("scale", [[0, 1], [1, 1]]), u); alpha = at(e.get("alpha", [[0, 1], [1, 1]]), u)
            if steps: p = u*(len(steps)-1); j = min(int(p), len(steps)-1); one, two = colour(steps[j]), colour(steps[min(j+1, len(steps)-1)]); steps = [[1, [a+(b-a)*(p-j) for a, b in zip(one, two)]]]
            for part, c in steps or [[n, colour(c)] for n, c in e.get("stack", [])] or [[1, None]]:
                (vx, vy, vw, vh), text = sprite(e["sprite"]); w = size*part; h = w*vh/vw
                if e.get("hang"): h, w = size*4, size*part
                fx_, fy = w/vw, h/vh; foot = e.get("rise") or e.get("hang")
                tag = f"p{len(seen)}_"; seen.append(1); text = re.sub(r'id="', 'id="'+tag, tint(text, c)).replace("url(#", "url(#"+tag)
                flip = abs(math.cos(2*math.pi*e["flip"][0]*s)) if "flip" in e else 1
                texts[bool(e.get("behind"))] += (f'<g transform="translate({x:.1f} {y:.1f}) scale(1 {e.get("flat", 1)}) rotate({turn+spin*s:.1f}) scale({max(0.12, flip)*fx_:.4f} {fy:.4f}) '
                    f'translate({-vx-vw/2} {-vy-(vh if foot else vh/2)})" opacity="{alpha:.3f}">{text}</g>')
    return texts[True], texts[False]

def main(a):
    opt, names = {"-o": "out.png", "-b": "meadow"}, []
    while a:
        if a[0] in opt: opt[a[0]] = a[1]; a = a[2:]
        else: names.append(a[0]); a = a[1:]
    stage = ""
    for i, plane in enumerate(("1-sky", "2-far", "3-middle", "4-near")):
        text = open(os.path.join(HERE, "..", "backdrops", f"{opt['-b']}-{plane}.svg"), encoding="utf-8").read()
        stage += re.sub(r"^<svg[^>]*>|</svg>\s*$", "", text.strip()).replace('id="', f'id="b{i}').replace("url(#", f"url(#b{i}")
    with tempfile.TemporaryDirectory() as tmp:               # the stage as one picture, or the file grows beyond reason
        x, y, w, h = VIEW; svg = f'<svg xmlns="http://www.w3.org/2000/svg" width="{w}" height="{h}" viewBox="{x} {y} {w} {h}">'
        open(tmp+"/s.svg", "w", encoding="utf-8").write(svg+stage+"</svg>"); subprocess.run(["rsvg-convert", tmp+"/s.svg", "-o", tmp+"/s.png"], check=True)
        cast = [figures.Figure.load(n) for n in ("hero", "weapon", "slime")]; rows, seen = [], []
        place = lambda figs, p, k, m: f'<g transform="translate({p[0]} {p[1]}) scale({k} {abs(k)}) translate({-figs[0].root()[0]} {-figs[0].root()[1]})">{figures.stack(figs, m, 0.2)}</g>'
        for j, name in enumerate(names):
            own, name = name[0] == "@", name.lstrip("@"); length = DATA["effects"][name]["length"]
            for i in range(8):
                ms = length*(i+0.4)/8; back, front = frame(name, ms, DATA["ground"].get(opt["-b"], "#ffffff"), seen, own)
                body = place(cast[:2], HERO, 0.45, "idle")+place(cast[2:], PREY, -0.45, "idle")
                rows.append(f'<svg x="{i*w/2}" y="{j*(h/2+14)+14}" width="{w/2-2}" height="{h/2-2}" viewBox="{x} {y} {w} {h}"><image href="file://{tmp}/s.png" x="{x}" y="{y}" width="{w}" height="{h}"/>{back}{body}{front}</svg>'
                            f'<text x="{i*w/2+3}" y="{j*(h/2+14)+11}" font-size="11" font-family="sans-serif">{name} {ms:.0f}</text>')
        svg = f'<svg xmlns="http://www.w3.org/2000/svg" width="{4*w}" height="{len(names)*(h/2+14):.0f}"><defs>{figures.GROUND}{figures.defs(cast, set())}</defs><rect width="100%" height="100%" fill="#c9cbe4"/>{"".join(rows)}</svg>'
        open(tmp+"/f.svg", "w", encoding="utf-8").write(svg); subprocess.run(["rsvg-convert", "--unlimited", tmp+"/f.svg", "-o", opt["-o"]], check=True)

if __name__ == "__main__": main(sys.argv[1:]) if len(sys.argv) > 1 else print(__doc__)
