#!/usr/bin/env python3
"""Writes a figure's drawing out of its draft:  draft.py [NAME ...]     drafts/NAME.txt becomes NAME.svg

Drafts whose names begin with _ are only parts of others.

A draft is a list of shapes in the order in which they are drawn. Points are written as for ink.py: the line rounds
them all except those marked !, and ; begins another line.

  view X Y W H                     drawing area             width 5.5                outline, 4.5 by default
  mat NAME LIGHT FULL SHADE        a body lit from the upper left, with a crisp edge to its shade; 5 tones if given
  lin | slant | orb NAME C C ...   a plain gradient: downwards, across, round
  glow NAME C:ALPHA C:ALPHA ...    light that fades
  g SLOT[.LOOK]                    what follows belongs to this slot and look; an empty one: slot SLOT
  p POINTS | FILL [| WIDTH]        a shape with an outline, n without one [| opacity]
  l POINTS [| COLOUR | WIDTH | OPACITY]    lines        e X Y RX RY | FILL [| WIDTH]     an ellipse, c without outline
  b X Y RX RY BUMPS [TURN] | FILL [| WIDTH]      a round of bumps: leaves, wool, curls, smoke
  f X Y LENGTH WIDTH TURN | FILL [| WIDTH]       a feather or petal that grows from X Y; 0 points to the right, 90 down;
                                   with ! after TURN it ends in a point
  x X Y W H TURN LIGHT FULL SHADE DEEP     a crystal that stands on X Y
  faces LOOK X Y R X Y R X Y W [iris=NAME] [mood=grumpy] [cheeks]
                                   two eyes and a mouth in four moods: as always, blink, LOOK for its blow, hurt
  in NAME                          takes over the drawing of another draft's slots from here on: only SLOT ...
"""
import math, os, re, sys
from ink import line as inked

HERE = os.path.dirname(os.path.dirname(os.path.abspath(__file__))); INK = "#2a1b3d"

def mix(a, b, k): return "#"+"".join(f"{round(int(a[i:i+2], 16)*(1-k)+int(b[i:i+2], 16)*k):02x}" for i in (1, 3, 5))
def n(v): return f"{round(v, 1):g}"
def lines(text, closed): return "".join(inked(t.strip(), closed) for t in text.split(";") if t.strip())
def stops(offsets, colours):
    return "".join(f'<stop offset="{round(o, 2):g}" stop-color="{c.split(":")[0]}"'+(f' stop-opacity="{c.split(":")[1]}"' if ":" in c else "")+"/>" for o, c in zip(offsets, colours))
def even(colours): return [i/(len(colours)-1) for i in range(len(colours))]

GRADIENTS = {
    "mat": lambda c: ("radial", ' cx=".35" cy=".13" r=".93"', stops((0, .4, .66, .71, 1), c if len(c) == 5 else (c[0], c[1], mix(c[1], c[2], .3), c[2], mix(c[2], "#3a1c5c", .3)))),
    "lin": lambda c: ("linear", ' x1="0" y1="0" x2="0" y2="1"', stops(even(c), c)),
    "slant": lambda c: ("linear", ' x1="0" y1="0" x2=".6" y2="1"', stops((0, .45, .55, 1) if len(c) == 4 else even(c), c)),
    "orb": lambda c: ("radial", ' cx=".38" cy=".3" r=".85"', stops(even(c), c)), "glow": lambda c: ("radial", "", stops(even(c), c))}

class Draft:
    def __init__(self, name):
        self.defs, self.slots, self.view, self.width = {}, {}, "0 0 340 330", "4.5"
        for line in open(os.path.join(HERE, "drafts", name+".txt"), encoding="utf-8"):
            line = line.strip()
            if line and not line.startswith("//"):
                try: self.read(*line.partition(" ")[::2])
                except Exception as e: raise SystemExit(f"{name}: {line}\n{e}")

    def read(self, op, rest):
        a = [t.strip() for t in rest.split("|")]; opt = lambda i, default: a[i] if len(a) > i and a[i] else default
        if op == "view": self.view = rest
        elif op == "width": self.width = rest
        elif op in GRADIENTS:
            name, *colours = rest.split()
            kind, where, body = GRADIENTS[op](colours)
            self.defs[name] = f'<{kind}Gradient id="{name}"{where}>{body}</{kind}Gradient>'
        elif op == "slot": self.slots[rest] = None
        elif op == "g": self.now = self.slots.setdefault(rest, [])
        elif op == "p": self.put(f'<path d="{lines(a[0], True)}"', a[1], opt(2, ""))
        elif op == "n": self.put(f'<path d="{lines(a[0], True)}"', a[1], "0", opt(2, ""))
        elif op == "l":
            self.now.append(f'<path d="{lines(a[0], False)}" fill="none"'+(f' stroke="{a[1]}"' if opt(1, "") else "")+(f' stroke-width="{a[2]}"' if opt(2, "") else "")+(f' opacity="{a[3]}"' if opt(3, "") else "")+"/>")
        elif op in "ec" and len(op) == 1:
            x, y, rx, *ry = a[0].split()
            self.put(f'<ellipse cx="{x}" cy="{y}" rx="{rx}" ry="{ry[0] if ry else rx}"', a[1], "0" if op == "c" else opt(2, ""), opt(2, "") if op == "c" else "")
        elif op == "b": self.put(f'<path d="{self.bumps(*map(float, a[0].split()))}"', a[1], opt(2, ""))
        elif op == "f": self.put(f'<path d="{self.feather(*map(float, a[0].rstrip("!").split()), a[0].endswith("!"))}"', a[1], opt(2, ""))
        elif op == "x": self.crystal(*rest.split())
        elif op == "faces": self.faces(*rest.split())
        elif op == "in":
            other, _, names = rest.partition(" only ")
            d = Draft(other)
            self.defs.update(d.defs)
            self.slots.update({s: b for s, b in d.slots.items() if not names or s.partition(".")[0] in names.split()})
        else: raise ValueError("unknown word")

    def put(self, shape, fill, width="", opacity=""):
        fill = fill if fill[0] == "#" or fill == "none" else f"url(#{fill})"
        self.now.append(f'{shape} fill="{fill}"'+(' stroke="none"' if width == "0" else f' stroke-width="{width}"' if width else "")+(f' opacity="{opacity}"' if opacity else "")+"/>")

    def bumps(self, x, y, rx, ry, count, turn=0):
        """A little uneven, as if by hand."""
        turns = [math.radians(turn)+2*math.pi*(i+.16*math.sin(i*2.4))/count for i in range(round(count))]
        pts = [(x+rx*math.cos(v), y+ry*math.sin(v)) for v in turns]
        arcs = (f"A{n(r)} {n(r)} 0 0 1 {n(q[0])} {n(q[1])}" for p, q in zip(pts, pts[1:]+pts[:1]) for r in [math.dist(p, q)*.56])
        return f"M{n(pts[0][0])} {n(pts[0][1])}"+"".join(arcs)+"Z"

    def feather(self, x, y, length, width, turn, pointed):
        c, s = math.cos(math.radians(turn)), math.sin(math.radians(turn))
        half = ((0, .16), (.36, .42), (.74, .5))
        rim = [(u*length, v*width) for u, v in half]+[(length, 0)]+[(u*length, -v*width) for u, v in reversed(half)]
        return inked(" ".join(f"{x+u*c-v*s},{y+u*s+v*c}"+"!"*(pointed and u == length) for u, v in rim), True)

    def crystal(self, x, y, w, h, turn, light, full, shade, deep):
        x, y, w, h, r = *map(float, (x, y, w, h)), math.radians(float(turn)); k, m = w/2, -w*.08; shoulder, ridge = -h+w*.75, -h+w*.95
        def poly(*pts): return "M"+"L".join(f"{n(x+a*math.cos(r)-b*math.sin(r))} {n(y+a*math.sin(r)+b*math.cos(r))}" for a, b in pts)+"Z"
        for fill, pts in ((full, ((-k, 0), (-k, shoulder), (m, ridge), (m, 0))), (deep, ((m, 0), (m, ridge), (k, shoulder), (k, 0))), (light, ((-k, shoulder), (0, -h), (m, ridge))), (shade, ((0, -h), (k, shoulder), (m, ridge)))):
            self.put(f'<path d="{poly(*pts)}"', fill, "0")
        self.put(f'<path d="{poly((-k, 0), (-k, shoulder), (0, -h), (k, shoulder), (k, 0))}"', "none")

    def faces(self, blow, *rest):
        x1, y1, r1, x2, y2, r2, mx, my, w = map(float, rest[:9])
        more = dict(t.partition("=")[::2] for t in rest[9:])
        iris, grumpy = more.get("iris"), more.get("mood") == "grumpy"
        eyes = ((x1, y1, r1, 1), (x2, y2, r2, -1))
        def p(text, fill, width="0"): self.read("p" if width != "0" else "n", f"{text} | {fill}"+(f" | {width}" if width != "0" else ""))
        def cheeks():
            if "cheeks" in more:
                self.read("c", f"{n(x1-r1*.8)} {n(my-2)} {n(r1*.7)} {n(r1*.4)} | #ff7f9c | .6")
                self.read("c", f"{n(x2+r2*.7)} {n(my-4)} {n(r2*.56)} {n(r2*.36)} | #ff7f9c | .6")
        def angry(x, y, r, k):                       # the lid falls towards the nose
            p(f"{n(x-k*r*1.1)},{n(y-r*.9)}! {n(x)},{n(y-r*.5)} {n(x+k*r*1.05)},{n(y+r*.1)}! {n(x+k*r*.7)},{n(y+r*.9)} {n(x-k*r*.1)},{n(y+r*1.1)} {n(x-k*r*.9)},{n(y+r*.4)}", INK)
            if iris:
                self.read("c", f"{n(x+k*r*.1)} {n(y+r*.36)} {n(r*.52)} {n(r*.5)} | {iris}")
                self.read("c", f"{n(x+k*r*.16)} {n(y+r*.36)} {n(r*.22)} {n(r*.36)} | {INK}")
            else: self.read("c", f"{n(x-k*r*.1)} {n(y+r*.24)} {n(r*.3)} | #fff")
        def open_(x, y, r, k):
            self.read("c", f"{n(x)} {n(y)} {n(r*.86)} {n(r*1.16)} | {INK}")
            if iris:
                self.read("c", f"{n(x+r*.06)} {n(y+r*.14)} {n(r*.62)} {n(r*.86)} | {iris}")
                self.read("c", f"{n(x+r*.1)} {n(y+r*.16)} {n(r*.28)} {n(r*.54)} | {INK}")
            self.read("c", f"{n(x-r*.26)} {n(y-r*.42)} {n(r*.3)} {n(r*.36)} | #fff"); self.read("c", f"{n(x+r*.3)} {n(y+r*.54)} {n(r*.15)} | #fff | .8")
        def smile():
            if grumpy: self.read("l", f"{n(mx-w/2)},{n(my+w*.16)} {n(mx)},{n(my-w*.12)} {n(mx+w/2)},{n(my+w*.16)} | | 4.2")
            else:
                p(f"{n(mx-w/2)},{n(my)}! {n(mx)},{n(my+w*.14)} {n(mx+w/2)},{n(my-w*.03)}! {n(mx+w*.32)},{n(my+w*.46)} {n(mx-w*.02)},{n(my+w*.58)} {n(mx-w*.34)},{n(my+w*.42)}", "#7a1f3a", "3.6")
                p(f"{n(mx-w*.32)},{n(my+w*.06)}! {n(mx-w*.04)},{n(my+w*.13)}! {n(mx-w*.2)},{n(my+w*.36)}!", "#fff")
        self.read("g", "face"); [(angry if grumpy else open_)(*e) for e in eyes]; smile(); cheeks()
        self.read("g", "face.blink")
        [self.read("l", f"{n(x-r*.95)},{n(y-r*.05)} {n(x)},{n(y+r*.4)} {n(x+r*.95)},{n(y-r*.1)} | | 5") for x, y, r, _ in eyes]
        smile()
        cheeks()
        self.read("g", "face."+blow); [angry(x, y, r*1.08, k) for x, y, r, k in eyes]; v = w*.78
        p(f"{n(mx-v)},{n(my-1)}! {n(mx)},{n(my+v*.14)} {n(mx+v)},{n(my-3)}! {n(mx+v*.8)},{n(my+v*.62)} {n(mx)},{n(my+v*.9)} {n(mx-v*.78)},{n(my+v*.6)}", "#7a1f3a", "4")
        p(f"{n(mx-v*.74)},{n(my+v*.06)}! {n(mx-v*.32)},{n(my+v*.12)}! {n(mx-v*.5)},{n(my+v*.44)}!;{n(mx+v*.34)},{n(my+v*.1)}! {n(mx+v*.76)},{n(my+v*.02)}! {n(mx+v*.56)},{n(my+v*.42)}!", "#fff")
        p(f"{n(mx-v*.36)},{n(my+v*.68)} {n(mx)},{n(my+v*.5)} {n(mx+v*.4)},{n(my+v*.66)} {n(mx)},{n(my+v*.82)}", "#ff7f86")
        self.read("g", "face.hurt")
        self.read("l", ";".join(f"{n(x-k*r*.9)},{n(y-r*.8)}! {n(x+k*r*.7)},{n(y+r*.05)}! {n(x-k*r*.75)},{n(y+r*.85)}!" for x, y, r, k in eyes)+" | | 5")
        self.read("l", " ".join(f"{n(mx+w*(i/4-.5)*1.1)},{n(my+(6 if i % 2 == 0 else -1)+w*.1)}" for i in range(5))+"! | | 4")

    def text(self):
        out = []
        for slot, body in self.slots.items():
            out.append(f'<g id="{slot}"/>' if body is None else f'<g id="{slot}" stroke="{INK}" stroke-width="{self.width}" stroke-linejoin="round" stroke-linecap="round">'+"".join(body)+"</g>")
        used = "".join(out)
        return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{self.view}">\n<defs>\n'+"\n".join(d for i, d in self.defs.items() if f"(#{i})" in used)+"\n</defs>\n"+"\n".join(out)+"\n</svg>\n"

if __name__ == "__main__":
    for name in sys.argv[1:] or sorted(f[:-4] for f in os.listdir(os.path.join(HERE, "drafts")) if f[0] != "_"):
        text = Draft(name).text()
        with open(os.path.join(HERE, name+".svg"), "w", encoding="utf-8") as f: f.write(text)
