#!/usr/bin/env python3
"""Poses figures exactly as the game does, and makes contact sheets. Standard library + rsvg-convert.

  preview.py sheet wings hero weapon -m idle,run -n 9 -o out.png     a row a motion, n frames a row
  preview.py pose  hero weapon atk_1 0.55 -o out.png -s 2            one pose, s pixels a drawing unit
  preview.py group group.txt -o group.png                            a stage at the size of the game's screen
  preview.py measure                                                 writes into every figure how large it is
  preview.py check                                                   faults in every figure

Figures are stacked in the order given: wings behind, weapon in front. "run>idle" as a motion shows idle
starting out of run. -l weapon1=sword_2,face=joy sets looks, -b left,up,right,down the room round the ground point.
"""
import json, math, os, re, struct, subprocess, sys, tempfile, zlib
import xml.etree.ElementTree as ET

HERE = os.path.dirname(os.path.dirname(os.path.abspath(__file__)))     # the folder of the figures
SVG = "http://www.w3.org/2000/svg"
UNIT = 0.45                     # pixels of a drawing unit on the 1280 x 720 screen
MIX = 0.08                      # seconds in which a new motion takes over
ET.register_namespace("", SVG)

# ---------- matrices (a b c d e f), as in SVG ----------
ID = (1, 0, 0, 1, 0, 0)
def mul(m, n):
    a, b, c, d, e, f = m; A, B, C, D, E, F = n
    return (a*A+c*B, b*A+d*B, a*C+c*D, b*C+d*D, a*E+c*F+e, b*E+d*F+f)
def shift(x, y): return (1, 0, 0, 1, x, y)
def turn(deg):
    r = math.radians(deg); return (math.cos(r), math.sin(r), -math.sin(r), math.cos(r), 0, 0)
def size(x, y): return (x, 0, 0, y, 0, 0)
def apply(m, p): return (m[0]*p[0]+m[2]*p[1]+m[4], m[1]*p[0]+m[3]*p[1]+m[5])
def inverse(m):
    a, b, c, d, e, f = m; k = a*d-b*c or 1e-9
    return (d/k, -b/k, -c/k, a/k, (c*f-d*e)/k, (b*e-a*f)/k)
def angle(x, y): return math.degrees(math.atan2(y, x))
def short(a): return (a+180) % 360-180

# ---------- tracks ----------
EASE = {"linear": lambda u: u, "in": lambda u: u*u, "out": lambda u: 1-(1-u)**2, "hold": lambda u: 0.0}

def number(keys, i, t, length, loop):
    """Component i of a track at time t: a curve that flows through its keys and never past them."""
    n = len(keys)
    if n == 1: return keys[0][i]
    def at(k):                                   # key k; in a loop the keys go on before 0 and after n-1
        if loop: q, r = divmod(k, n); return keys[r][0]+q*length, keys[r][i]
        k = min(max(k, 0), n-1); return keys[k][0], keys[k][i]
    if loop and t < keys[0][0]: t += length
    if not loop and t <= keys[0][0]: return keys[0][i]
    if not loop and t >= keys[-1][0]: return keys[-1][i]
    k = max(j for j in range(n) if keys[j][0] <= t)
    (t0, v0), (t1, v1) = at(k), at(k+1)
    if t1 <= t0: return v1
    u, h = (t-t0)/(t1-t0), t1-t0
    if isinstance(keys[k][-1], str): return v0+(v1-v0)*EASE[keys[k][-1]](u)
    def slope(j):
        (ta, a), (tb, b), (tc, c) = at(j-1), at(j), at(j+1)
        if tb <= ta or tc <= tb: return 0
        p, q = (b-a)/(tb-ta), (c-b)/(tc-tb)
        return 2*p*q/(p+q) if p*q > 0 else 0
    return ((2*u**3-3*u*u+1)*v0+(u**3-2*u*u+u)*h*slope(k)+(3*u*u-2*u**3)*v1+(u**3-u*u)*h*slope(k+1))

def last(keys, t, loop):
    hit = [k for k in keys if k[0] <= t+1e-9]
    return (hit[-1] if hit else keys[-1] if loop else keys[0])[1]

def when(m, t): return t % m["length"] if m["loop"] else min(max(t, 0), m["length"])

# ---------- figures ----------
class Figure:
    cache = {}
    @staticmethod
    def load(name):
        if name not in Figure.cache: Figure.cache[name] = Figure(name)
        return Figure.cache[name]

    def __init__(self, name):
        self.name, self.mix = name, None
        own = json.load(open(os.path.join(HERE, name+".json"), encoding="utf-8"))
        self.base = base = Figure.load(own["extends"]) if "extends" in own else None
        def merged(field): return {**(getattr(base, field) if base else {}), **own.get(field, {})}
        self.bones = {k: {**(base.bones.get(k, {}) if base else {}), **v} for k, v in merged("bones").items()}
        self.slots, self.guests, self.looks, self.shadow = (merged(f) for f in ("slots", "guests", "looks", "shadow"))
        self.colors, self.motions = own.get("colors", {}), {}
        for m, new in merged("motions").items():
            old = base.motions.get(m, {}) if base else {}
            self.motions[m] = {"length": 1, "loop": False, **old, **new,
                               **{f: {**old.get(f, {}), **new.get(f, {})} for f in ("bones", "slots")}}
        self.always = (base.always if base else [])+([{"length": 1, "loop": True, "bones": {}, "slots": {}, **own["motions"]["*"]}] if "*" in own.get("motions", {}) else [])
        self.motions.pop("*", None)
        self.groups, self.defs, self.view = {}, [], None          # groups: slot -> look -> drawing, in draw order
        files = own.get("drawing", name+".svg")
        for f in [files] if isinstance(files, str) else files: self.read(f)

    def read(self, file):
        text = open(os.path.join(HERE, file), encoding="utf-8").read()
        tag = re.sub(r"\W", "_", self.name+"_"+file)+"_"           # keeps the gradients of several figures apart
        text = re.sub(r'(Gradient[^>]*\bid=")', r"\1"+tag, text).replace("url(#", "url(#"+tag)
        root = ET.fromstring(text); self.view = self.view or [float(v) for v in root.get("viewBox").split()]
        for node in root:
            kind = node.tag.split("}")[-1]
            if kind == "defs":
                for d in node:
                    for stop, colour in zip(d, self.colors.get(d.get("id", "")[len(tag):], [])): stop.set("stop-color", colour)
                    self.defs.append(ET.tostring(d, encoding="unicode"))
            elif kind == "g":
                slot, _, look = node.attrib.pop("id").partition("."); looks = self.groups.setdefault(slot, {})
                if len(node): looks[look] = ET.tostring(node, encoding="unicode")
                elif self.base and slot in self.base.groups: looks.update(self.base.groups[slot])

    def local(self, bone, motion, t, clock):
        r, x, y, sx, sy = 0, 0, 0, 1, 1
        for m, at in [(self.motions[motion], t)]+[(m, clock) for m in self.always]:
            tr = m["bones"].get(bone)
            if not tr: continue
            v = lambda f, i: number(tr[f], i, when(m, at), m["length"], m["loop"])
            if "rotate" in tr: r += v("rotate", 1)
            if "move" in tr: x += v("move", 1); y += v("move", 2)
            if "scale" in tr: sx *= v("scale", 1); sy *= v("scale", 2)
        return r, x, y, sx, sy

    def mixed(self, bone, motion, t, clock):
        now = self.local(bone, motion, t, clock)
        if not self.mix or t >= MIX: return now
        old, u = self.local(bone, *self.mix, clock), max(t, 0)/MIX; u = u*u*(3-2*u)
        return (old[0]+short(now[0]-old[0])*u, *(a+(b-a)*u for a, b in zip(old[1:], now[1:])))

    def matrix(self, bone, motion, t, clock, drag=True, memo=None):
        if bone is None: return ID
        memo = {} if memo is None else memo
        if bone in memo: return memo[bone]
        b = self.bones[bone]; up = self.matrix(b.get("parent"), motion, t, clock, drag, memo)
        px, py = b["at"]; r, x, y, sx, sy = self.mixed(bone, motion, t, clock)
        if "drag" in b and drag:
            tx, ty, lag = b["drag"]
            now, was = (self.matrix(bone, motion, t-s, clock-s, False) for s in (0, lag))
            j, a, c = apply(now, (px, py)), apply(now, (tx, ty)), apply(was, (tx, ty))
            r += max(-50, min(50, short(angle(c[0]-j[0], c[1]-j[1])-angle(a[0]-j[0], a[1]-j[1]))))
        m = mul(up, shift(px+x, py+y))
        if b.get("rigid"): m = mul(shift(m[4], m[5]), turn(angle(m[0], m[1])))
        if "aim" in b:
            q = self.bones[b["aim"]]["at"]; rest = (q[0]-px, q[1]-py)
            goal = apply(inverse(m), apply(self.matrix(b["aim"], motion, t, clock, drag, memo), q))
            m = mul(mul(mul(m, turn(angle(*goal))), size(math.hypot(*goal)/math.hypot(*rest), 1)), turn(-angle(*rest)))
        memo[bone] = mul(mul(mul(m, turn(r)), size(sx, sy)), shift(-px, -py))
        return memo[bone]

    def draw(self, motion, t, clock=None, looks=None):
        clock, out, memo = t if clock is None else clock, [], {}
        for slot in self.groups:
            look, alpha = {**self.looks, **(looks or {})}.get(slot, ""), 1.0
            for m, at in [(m, clock) for m in self.always]+[(self.motions[motion], t)]:
                tr = m["slots"].get(slot)
                if not tr: continue
                if "show" in tr: look = last(tr["show"], when(m, at), m["loop"])
                if "opacity" in tr: alpha = number(tr["opacity"], 1, when(m, at), m["length"], m["loop"])
            place = lambda bone: self.matrix(bone, motion, t, clock, True, memo)
            if slot in self.guests:
                g = self.guests[slot]; ride = g["motions"].get(motion); (ax, ay) = self.bones[g["bone"]]["at"]
                for f in map(Figure.load, g["figures"] if ride else []):
                    bx, by = f.bones[g["joint"]]["at"]; k = f.motions[ride]["length"]/self.motions[motion]["length"]
                    out.append(f'<g transform="{num(mul(place(g["bone"]), shift(ax-bx, ay-by)))}">{f.draw(ride, t*k, clock, looks)}</g>')
                continue
            body = look is not None and self.groups[slot].get(look)
            if body and alpha > 0.003:
                fade = "" if alpha > 0.997 else f' opacity="{alpha:.3f}"'
                out.append(f'<g transform="{num(place(self.slots.get(slot, slot)))}"{fade}>{body}</g>')
        fade = self.fade(motion, t)
        return "".join(out) if fade > 0.997 else f'<g opacity="{max(fade, 0):.3f}">{"".join(out)}</g>'

    def fade(self, motion, t):
        m = self.motions[motion]; return number(m["opacity"], 1, when(m, t), m["length"], m["loop"]) if "opacity" in m else 1

    def worn(self): return bool(self.base) and (self.base.worn() or self.base.name == "hero" and "torso" not in self.groups)

    def root(self): return next(iter(self.bones.values()))["at"]

    def ground(self, motion, t):
        if not self.shadow: return ""
        (rx, ry), bone = self.shadow["size"], self.shadow["bone"]; p = self.bones[bone]["at"]
        q = apply(self.matrix(bone, motion, t, t), p); x, y = self.root()
        k = max(0.45, 1-max(0, p[1]-q[1])/260)*self.fade(motion, t)
        return f'<ellipse cx="{q[0]-p[0]+x:.1f}" cy="{y}" rx="{rx*k:.1f}" ry="{ry*k:.1f}" fill="url(#ground)"/>'

def num(m): return "matrix("+" ".join(f"{v:.4f}" for v in m)+")"

# ---------- pictures ----------
GROUND = ('<radialGradient id="ground"><stop offset="0" stop-color="#1a1030" stop-opacity=".42"/>'
          '<stop offset=".6" stop-color="#1a1030" stop-opacity=".3"/><stop offset="1" stop-color="#1a1030" stop-opacity="0"/></radialGradient>')

def defs(figs, seen):
    out = ""
    for f in figs:
        if f.name not in seen:
            seen.add(f.name); out += "".join(f.defs)+defs([f.base] if f.base else [], seen)
            for g in f.guests.values(): out += defs(map(Figure.load, g["figures"]), seen)
    return out

def picture(w, h, figs, body, out):
    with tempfile.NamedTemporaryFile("w", suffix=".svg", delete=False, encoding="utf-8") as f:
        f.write(f'<svg xmlns="{SVG}" width="{w:.0f}" height="{h:.0f}"><defs>{GROUND}{defs(figs, set())}</defs>{body}</svg>')
    subprocess.run(["rsvg-convert", "--unlimited", f.name, "-o", out], check=True); os.unlink(f.name)

def bodyof(figs): return next((f for f in figs if {"torso", "body"} & set(f.groups)), figs[0])

def stack(figs, motion, t, looks=None):
    old, _, new = motion.rpartition(">")
    for f in figs: f.mix = (old, 0.4*f.motions[old]["length"]) if old else None
    return bodyof(figs).ground(new, t)+"".join(f.draw(new, t, looks=looks) for f in figs)

def room(figs):
    (ox, oy), views = bodyof(figs).root(), [f.view for f in figs]
    return (ox-min(v[0] for v in views)+20, oy-min(v[1] for v in views)+30, max(v[0]+v[2] for v in views)-ox+30, 36)

def sheet(names, out, motions=None, n=9, scale=None, box=None, looks=None):
    figs = [Figure.load(x) for x in names]; body = bodyof(figs); ox, oy = body.root()
    l, u, r, d = box or room(figs); scale = scale or 160/(u+d); w, h = (l+r)*scale, (u+d)*scale+15; parts = []
    motions = motions or [m for m in body.motions if not m.startswith("ride")]
    for j, m in enumerate(motions):
        mo = body.motions[m.rpartition(">")[2]]; L = 0.24 if ">" in m else mo["length"]
        for i in range(n):
            t = L*i/(n if mo["loop"] and ">" not in m else n-1); x, y = i*w, j*h
            parts.append(f'<rect x="{x+1:.1f}" y="{y+15:.1f}" width="{w-2:.1f}" height="{h-16:.1f}" fill="{"#9fa4c8" if i%2 else "#969bc1"}"/>'
                         f'<text x="{x+5:.1f}" y="{y+12:.1f}" font-size="11" font-family="BM JUA, sans-serif" fill="#241a38">{m.replace(">", " to ")} {t:.2f}</text>'
                         f'<g transform="translate({x+(l-ox)*scale:.2f} {y+15+(u-oy)*scale:.2f}) scale({scale:.4f})">{stack(figs, m, t, looks)}</g>')
    picture(n*w, len(motions)*h, figs, '<rect width="100%" height="100%" fill="#c9cbe4"/>'+"".join(parts), out)

def pose(names, motion, t, out, scale=1, box=None, looks=None):
    figs = [Figure.load(x) for x in names]; l, u, r, d = box or room(figs); ox, oy = bodyof(figs).root()
    picture((l+r)*scale, (u+d)*scale, figs, f'<rect width="100%" height="100%" fill="#969bc1"/>'
            f'<g transform="scale({scale}) translate({l-ox} {u-oy})">{stack(figs, motion, t, looks)}</g>', out)

def group(cast, out, zoom=1):
    """A line of the cast: x y figure+figure motion time [slot=look,...|-] [unit size]; "<" before the names faces left."""
    parts, all_ = [], []
    for line in cast.strip().splitlines():
        x, y, names, m, t, *rest = line.split(); figs = [Figure.load(n) for n in names.lstrip("<").split("+")]; all_ += figs
        looks = dict(p.split("=") for p in rest[0].split(",")) if rest and rest[0] != "-" else None
        k = UNIT*(float(rest[1]) if len(rest) > 1 else 1); ox, oy = bodyof(figs).root()
        parts.append(f'<g transform="translate({x} {y}) scale({-k if names[0] == "<" else k} {k}) translate({-ox} {-oy})">{stack(figs, m, float(t), looks)}</g>')
    sky = ('<defs><linearGradient id="sky" x2="0" y2="1"><stop offset="0" stop-color="#7db4f5"/><stop offset=".7" stop-color="#e2f4ff"/></linearGradient>'
           '<linearGradient id="sod" x2="0" y2="1"><stop offset="0" stop-color="#b3e08a"/><stop offset="1" stop-color="#62b072"/></linearGradient></defs>')
    picture(1280*zoom, 720*zoom, all_, f'<g transform="scale({zoom})">{sky}<rect width="1280" height="720" fill="url(#sky)"/>'
            '<path d="M0 400C200 320 330 380 520 345S900 300 1280 380V720H0Z" fill="#a9d6bf"/><path d="M0 430C300 400 500 440 800 415S1100 400 1280 425V720H0Z" fill="url(#sod)"/>'
            +"".join(parts)+"</g>", out)

# ---------- sizes ----------
def rows(png):
    """The lines of a picture with 8 bits for each of red, green, blue and opacity."""
    data, at, pixels = open(png, "rb").read(), 8, b""
    while at < len(data):
        length, kind = struct.unpack(">I4s", data[at:at+8])
        if kind == b"IHDR": w = struct.unpack(">I", data[at+8:at+12])[0]*4
        if kind == b"IDAT": pixels += data[at+8:at+8+length]
        at += length+12
    pixels, above = zlib.decompress(pixels), bytes(w)
    for y in range(0, len(pixels), w+1):
        how, line = pixels[y], bytearray(pixels[y+1:y+1+w])
        for x in range(w if how else 0):
            a, b, c = (line[x-4] if x > 3 else 0), above[x], (above[x-4] if x > 3 else 0)
            line[x] = line[x]+(a, b, (a+b)//2, min((a, b, c), key=lambda v: abs(a+b-c-v)))[how-1] & 255
        yield line; above = line

def extent(f, scale=0.25):
    """Half its width and its height over the ground, at rest, in units of the drawing."""
    far = 1000; ox, oy = f.root()
    with tempfile.NamedTemporaryFile(suffix=".png") as png:
        picture(2*far*scale, far*scale, [f], f'<g transform="scale({scale}) translate({far-ox} {far-oy})">{f.draw("idle", 0)}</g>', png.name)
        seen = [[x for x in range(len(line)//4) if line[4*x+3] > 99] for line in rows(png.name)]
    top = next(y for y, xs in enumerate(seen) if xs); xs = [x for line in seen for x in line]
    return [round((max(xs)+1-min(xs))/2/scale), round(far-top/scale)]

def measure():
    for file in sorted(f for f in os.listdir(HERE) if f.endswith(".json")):
        f = Figure.load(file[:-5]); path = os.path.join(HERE, file); text = open(path, encoding="utf-8").read()
        if "idle" not in f.motions or not f.shadow or f.worn(): continue
        text = re.sub(r'"size": \[\d+, \d+\],\n', "", text); now = extent(f); same = f.base and all(abs(a-b) < 8 for a, b in zip(now, extent(f.base)))
        if not same: text = text.replace("{\n", f'{{\n"size": {now},\n', 1)
        open(path, "w", encoding="utf-8").write(text)

# ---------- faults ----------
def check():
    bad = 0
    def say(*a): nonlocal bad; bad += 1; print(*a)
    for file in sorted(os.listdir(HERE)):
        if file.endswith(".svg"):
            text = open(os.path.join(HERE, file), encoding="utf-8").read()
            for no in re.findall(r"<(filter|mask|clipPath|style|text|image|use|pattern)\b|\b(class|style|clip-path|filter|mask)=", text): say(file, "may not use", *filter(None, no))
            for ref in set(re.findall(r"url\(#([^)]+)\)", text))-set(re.findall(r'\bid="([^"]+)"', text)): say(file, "has no gradient", ref)
        if not file.endswith(".json"): continue
        f = Figure.load(file[:-5])
        for name, b in f.bones.items():
            for k in ("parent", "aim"):
                if k in b and b[k] not in f.bones: say(file, name, k, b[k], "is no bone")
        for slot in f.groups:
            if slot not in f.guests and f.slots.get(slot, slot) not in f.bones: say(file, "slot", slot, "has no bone")
        for m, mo in [*f.motions.items(), *(("*", m) for m in f.always)]:
            for bone, tr in mo["bones"].items():
                if bone not in f.bones: say(file, m, bone, "is no bone")
                for kind, keys in tr.items():
                    times = [k[0] for k in keys]
                    if times != sorted(times): say(file, m, bone, kind, "keys out of order")
                    if times[-1] > mo["length"]*(1+mo["loop"]) or mo["loop"] and times[-1]-times[0] >= mo["length"]: say(file, m, bone, kind, "keys past the end")
                    if any(len([v for v in k if not isinstance(v, str)]) != (2 if kind == "rotate" else 3) for k in keys): say(file, m, bone, kind, "key of a wrong size")
            for slot, tr in mo["slots"].items():
                for k in tr.get("show", []):
                    if slot in f.groups and k[1] and k[1] not in f.groups[slot]: say(file, m, slot, "has no look", k[1])
            if any(not 0 <= e[0] <= mo["length"] for e in mo.get("events", [])): say(file, m, "event outside the motion")
    print(f"{bad} faults")
    return bad

def main(a):
    opt, rest = {"-o": "out.png", "-m": None, "-n": "9", "-s": None, "-b": None, "-l": None}, []
    while a:
        if a[0] in opt: opt[a[0]] = a[1]; a = a[2:]
        else: rest.append(a[0]); a = a[1:]
    looks = dict(p.split("=") for p in opt["-l"].split(",")) if opt["-l"] else None
    box = tuple(map(float, opt["-b"].split(","))) if opt["-b"] else None; s = float(opt["-s"]) if opt["-s"] else None
    if not rest: print(__doc__)
    elif rest[0] == "sheet": sheet(rest[1:], opt["-o"], opt["-m"] and opt["-m"].split(","), int(opt["-n"]), s, box, looks)
    elif rest[0] == "pose": pose(rest[1:-2], rest[-2], float(rest[-1]), opt["-o"], s or 1, box, looks)
    elif rest[0] == "group": group(open(rest[1], encoding="utf-8").read(), opt["-o"], s or 1)
    elif rest[0] == "measure": measure()
    elif rest[0] == "check": sys.exit(check() > 0)

if __name__ == "__main__": main(sys.argv[1:])
