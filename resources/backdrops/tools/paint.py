#!/usr/bin/env python3
"""What the places are painted with: planes that repeat without a seam, and the shapes that several places share.

  paint.py [NAME ...]    paints the places in places/ anew

A shape's text is made of whole pixels and relative steps, so that a tree costs one or two kilobytes. Tones are
given from light to deep; light comes from the upper left. L is always the plane that is being painted.
"""
import math, os, re, sys
import xml.etree.ElementTree as ET
from random import Random

HERE = os.path.dirname(os.path.dirname(os.path.abspath(__file__)))
sys.path.insert(0, os.path.join(HERE, "..", "figures", "tools"))
from ink import line as inked

SVG = "http://www.w3.org/2000/svg"
W, H = 2048, 720
PLANES = ("1-sky", "2-far", "3-middle", "4-near", "5-fore")

def n(v):
    """A coordinate, as short as it may be."""
    v = round(v, 1); return f"{v:g}"

def mix(a, b, k): return "#"+"".join(f"{round(int(a[i:i+2], 16)*(1-k)+int(b[i:i+2], 16)*k):02x}" for i in (1, 3, 5))

def extent(node, m=(1, 0, 0, 1, 0, 0)):
    """Corners of what a node draws: its points and control points, which enclose it."""
    for kind, v in re.findall(r"(translate|scale|rotate)\(([^)]*)\)", node.get("transform", "")):
        v = [float(k) for k in re.split(r"[ ,]+", v.strip())]; a, b, c, d, e, f = m
        if kind == "translate": x, y = v[0], v[1] if len(v) > 1 else 0; m = (a, b, c, d, a*x+c*y+e, b*x+d*y+f)
        elif kind == "scale": x, y = v[0], v[-1]; m = (a*x, b*x, c*y, d*y, e, f)
        else: r = math.radians(v[0]); p, q = math.cos(r), math.sin(r); m = (a*p+c*q, b*p+d*q, c*p-a*q, d*p-b*q, e, f)
    tag, pts = node.tag.split("}")[-1], []; g = lambda k: float(node.get(k, 0))
    if tag in ("g", "svg"): return [p for c in node for p in extent(c, m)]
    if tag == "path":
        x = y = sx = sy = 0
        for op, args in re.findall(r"([A-Za-z])([^A-Za-z]*)", node.get("d")):
            k = [float(v) for v in re.findall(r"-?\d*\.?\d+", args)]
            size = {"H": 1, "V": 1, "A": 7, "C": 6, "Q": 4, "S": 4}.get(op.upper(), 2)
            rel = op.islower()
            if op in "Zz": x, y = sx, sy
            for i in range(0, len(k), size):
                v = k[i:i+size]
                if op in "Hh": x = v[0]+x*rel
                elif op in "Vv": y = v[0]+y*rel
                else:
                    if op in "CcQqSs": pts += [(v[j]+x*rel, v[j+1]+y*rel) for j in range(0, size-2, 2)]
                    x, y = v[-2]+x*rel, v[-1]+y*rel
                    if op in "Mm" and i == 0: sx, sy = x, y
                pts.append((x, y))
    elif tag == "rect": pts = [(g("x"), g("y")), (g("x")+g("width"), g("y")+g("height"))]
    elif tag in ("circle", "ellipse"): rx, ry = g("rx") or g("r"), g("ry") or g("r"); pts = [(g("cx")-rx, g("cy")-ry), (g("cx")+rx, g("cy")+ry)]
    a, b, c, d, e, f = m
    return [(a*x+c*y+e, b*x+d*y+f) for x, y in pts]

# ---------------------------------------------------------------- planes
class Plane:
    """One of the five drawings of a place. What crosses its left or right end is drawn at the other end too."""
    def __init__(self, place, plane, title): self.place, self.plane, self.title, self.defs, self.body = place, plane, title, {}, []
    def __enter__(self): return self
    def __exit__(self, kind, *_):
        if kind: return
        text = "\n".join(f'<{k[0]}Gradient id="{i}"{k[1]}>{k[2]}</{k[0]}Gradient>' for k, i in self.defs.items())
        with open(os.path.join(HERE, f"{self.place}-{PLANES[self.plane-1]}.svg"), "w", encoding="utf-8") as f:
            f.write(f'<svg xmlns="{SVG}" viewBox="0 0 {W} {H}" width="{W}" height="{H}">\n<!-- {self.title} Repeats every {W}. -->\n<defs>\n{text}\n</defs>\n'+"\n".join(self.body)+"\n</svg>\n")

    def paint(self, kind, stops, where):
        """Stops are colours, or (offset, colour, opacity); those without an offset stand evenly."""
        if len(stops) == 1 and isinstance(stops[0], str): return stops[0]
        out = ""
        for i, s in enumerate(stops):
            at, colour, *alpha = s if isinstance(s, tuple) else (i/(len(stops)-1), s)
            out += f'<stop offset="{round(at, 2):g}" stop-color="{colour}"'+(f' stop-opacity="{alpha[0]:g}"' if alpha else "")+"/>"
        return f'url(#{self.defs.setdefault((kind, where, out), f"g{len(self.defs)+1}")})'
    def lin(self, *stops, to=(0, 0, 0, 1)): return self.paint("linear", stops, ' x1="%g" y1="%g" x2="%g" y2="%g"' % to)
    def down(self, y0, y1, *stops): return self.paint("linear", stops, f' x1="0" y1="{n(y0)}" x2="0" y2="{n(y1)}" gradientUnits="userSpaceOnUse"')
    def across(self, *stops): return self.lin(*stops, to=(0, 0, 1, 0))
    def slant(self, *stops): return self.lin(*stops, to=(.2, 0, .8, 1))
    def round(self, *stops): return self.paint("radial", stops, "")

    def add(self, *text):
        text = "".join(text); x = [p[0] for p in extent(ET.fromstring(f"<g>{text}</g>"))]
        self.body.append(text)
        if min(x) < 0: self.body.append(f'<g transform="translate({W} 0)">{text}</g>')
        if max(x) > W: self.body.append(f'<g transform="translate({-W} 0)">{text}</g>')
    def wide(self, d, fill, opacity=1): self.body.append(path(d, fill, opacity))
    def path(self, d, fill, opacity=1, **more): self.add(path(d, fill, opacity, **more))

def path(d, fill, opacity=1, stroke=None, width=0):
    return f'<path d="{d}" fill="{fill}"'+(f' stroke="{stroke}" stroke-width="{n(width)}" stroke-linecap="round" stroke-linejoin="round"' if stroke else "")+(f' opacity="{round(opacity, 2):g}"' if opacity != 1 else "")+"/>"
def spot(x, y, rx, ry, fill, opacity=1):
    return f'<ellipse cx="{n(x)}" cy="{n(y)}" rx="{n(rx)}" ry="{n(ry)}" fill="{fill}"'+(f' opacity="{round(opacity, 2):g}"' if opacity != 1 else "")+"/>"
def at(x, y, *text, size=1, turn=0, flip=False):
    how = f"translate({n(x)} {n(y)})"+(f" rotate({n(turn)})" if turn else "")+(f" scale({-size if flip else size:.3g} {size:.3g})" if flip or size != 1 else "")
    return f'<g transform="{how}">'+"".join(text)+"</g>"
def drawn(points, fill, opacity=1, **more): return path("".join(inked(p.strip(), True) for p in points.split(";")), fill, opacity, **more)
def stroke(points, colour, width, opacity=1):
    return path("".join(inked(p.strip(), False) for p in points.split(";")), "none", opacity, stroke=colour, width=width)

# ---------------------------------------------------------------- lines that fit the width
def wave(base, *terms):
    """Sum of sines: (height, how often in the width, phase)."""
    return lambda x: base+sum(a*math.sin(2*math.pi*k*x/W+p) for a, k, p in terms)
def run(f, xs):
    out = ""
    for a, b in zip(xs, xs[1:]):
        d = (b-a)/3; s = lambda x: (f(x+1)-f(x-1))/2
        out += f"C{n(a+d)} {n(f(a)+s(a)*d)} {n(b-d)} {n(f(b)-s(b)*d)} {b} {n(f(b))}"
    return out
def ridge(f, bottom=H, step=64):
    """Everything below the line f."""
    xs = range(-step, W+step+1, step); return f"M{-step} {n(f(-step))}{run(f, xs)}V{bottom}H{-step}Z"
def band(f, height, step=64):
    """What lies between the line f and the one so much lower."""
    g = (lambda x: f(x)+height(x)) if callable(height) else lambda x: f(x)+height
    xs = range(-step, W+step+1, step); return f"M{-step} {n(f(-step))}{run(f, xs)}L{xs[-1]} {n(g(xs[-1]))}{run(g, xs[::-1])}Z"

# ---------------------------------------------------------------- leaves, clouds, smoke
def arcs(pts, bulge=.56):
    """A closed outline of round bumps through the points."""
    pts = [(round(x), round(y)) for x, y in pts]; x, y = pts[0]; d = f"M{x} {y}"
    for p in pts[1:]+pts[:1]:
        r = max(1, round(bulge*math.hypot(p[0]-x, p[1]-y))); d += f"a{r} {r} 0 0 1 {p[0]-x} {p[1]-y}"; x, y = p
    return d+"Z"
def bumps(x, y, rx, ry, k, r):
    spread = [(i+r.uniform(-.2, .2))*2*math.pi/k for i in range(k)]
    return arcs([(x+rx*math.cos(a), y+ry*math.sin(a)) for a in spread])
def heap(x, y, w, h, k, r):
    """Bumps on a flat foot."""
    pts = [(x-w/2+w*i/k+(r.uniform(-.15, .15)*w/k if 0 < i < k else 0), y-h*abs(math.sin(math.pi*i/k))**.8*r.uniform(.86, 1.1)) for i in range(k+1)]
    return arcs(pts).rsplit("a", 1)[0]+"Z"

def fringe(w, size, r):
    """The hanging edge of turf, moss or snow: round drops of uneven width, back over the whole width to the left."""
    out, left = "", w
    while left > 0:
        d = min(left, size*r.uniform(.6, 1.5)); d = left if left-d < size*.5 else d
        out += f"a{n(d*.52)} {n(d*r.uniform(.5, .95))} 0 0 1 {n(-d)} 0"; left -= d
    return out

# Where the lobes of a crown lie, and how large they are, in parts of its half axes.
LOBES = ((-.3, -.42, .62, .5), (.34, -.3, .5, .46), (-.52, .12, .42, .4), (.08, .02, .56, .46), (.56, .2, .36, .36), (-.22, .42, .46, .36), (.26, .5, .4, .3))
def crown(L, x, y, rx, ry, tones, r, marks=8, lobes=7):
    """A round mass of leaves: a bumpy body and lobes that are lit at their upper left and melt into it."""
    glint, light, full, shade, deep = tones
    out = path(bumps(x, y, rx, ry, max(9, round((rx+ry)/11)) if rx < 90 else 14, r), L.lin(light, (.4, full), (.8, shade), deep, to=(.3, 0, .62, 1)))
    lit, soft = (L.lin((0, a), (.45, b, .8), (1, b, 0), to=(.28, 0, .66, 1)) for a, b in ((glint, light), (light, full)))
    for i, (dx, dy, w, h) in sorted(enumerate(LOBES[:lobes]), key=lambda l: -l[1][1]):
        out += path(bumps(x+dx*rx, y+dy*ry, w*rx*r.uniform(.9, 1.08), h*ry*r.uniform(.9, 1.08), 8 if rx > 44 else 7, r), lit if dy < .1 and dx < .3 else soft)
    for side, colour in ((-1, glint), (1, deep)):
        d = ""
        for _ in range(marks//2 if rx > 44 else 0):
            a, s = r.uniform(-.5, .5), r.uniform(4, 7)
            d += f"M{n(x+side*rx*r.uniform(.1, .62))} {n(y+side*ry*(.3+a*.5))}q{n(s)} -{n(s*.6)} {n(s*2)} 0q-{n(s)} {n(s*.6)} -{n(s*2)} 0"
        if d: out += path(d+"Z", colour, .75)
    return out
def trunk(L, x, base, top, w, tones):
    """Widens into the ground; a strip of light on its left."""
    light, full, shade = tones; h = base-top
    return (path(f"M{n(x-w*.36)} {n(top)}q{n(w*.06)} {n(h*.62)} {n(-w*.5)} {n(h)}q{n(w*.86)} {n(w*.16)} {n(w*1.72)} 0q{n(-w*.56)} {n(-h*.38)} {n(-w*.5)} {n(-h)}Z", L.across(full, shade))
            +path(f"M{n(x-w*.2)} {n(top)}q{n(w*.06)} {n(h*.62)} {n(-w*.34)} {n(h*.96)}l{n(w*.2)} 2q{n(w*.26)} {n(-h*.4)} {n(w*.26)} {n(-h)}Z", light, .8))
def cloud(x, y, w, h, r, k=6): return heap(x, y, w, h, k, r)
def wisp(L, x, y, w, colour="#ffffff", opacity=.7, h=8):
    """A streak of high cloud that fades at both ends."""
    return path(f"M{n(x-w/2)} {n(y)}q{n(w*.4)} {n(-h*1.3)} {n(w)} {n(-h*.2)}q{n(-w*.55)} {n(h)} {n(-w)} {n(h*.2)}Z", L.across((0, colour, 0), (.4, colour, opacity), (1, colour, 0)))

# ---------------------------------------------------------------- light
def glow(L, x, y, r, colour, opacity=.7, core="#fff6d8"):
    return spot(x, y, r, r, L.round((0, core, opacity), (.3, colour, opacity*.5), (1, colour, 0)))
def beams(L, x, y, ends, colour, opacity=.3):
    """Shafts of light from a point: (x at the foot, y, width)."""
    f = L.lin((0, colour, opacity), (1, colour, 0))
    return "".join(path(f"M{n(x-4)} {n(y)}L{n(a-w/2)} {n(b)}H{n(a+w/2)}L{n(x+4)} {n(y)}Z", f) for a, b, w in ends)
def twinkle(x, y, r, colour="#ffffff", opacity=1):
    q = r*.86
    return path(f"M{n(x)} {n(y-r)}q{n(r-q)} {n(q)} {n(r)} {n(r)}q{n(-q)} {n(r-q)} {n(-r)} {n(r)}q{n(q-r)} {n(-q)} {n(-r)} {n(-r)}q{n(q)} {n(q-r)} {n(r)} {n(-r)}Z", colour, opacity)

# ---------------------------------------------------------------- ground
def lane(L, tones, r, style="path", rim=None, streak=None, pebbles=None, sway=1):
    """The strip on which all fights happen, y 446 to 518, and the ground before it down to the bank.

    tones: the lane at its back and front, the line at its edges, the ground, the bank. sway 0: laid by masons.
    """
    back, front, edge, ground, deep = tones
    top, low = wave(446, (2.6*sway, 2, r.uniform(0, 6)), (1.6*sway, 5, r.uniform(0, 6))), wave(519, (3*sway, 2, r.uniform(0, 6)), (1.8*sway, 5, r.uniform(0, 6)))
    rim = rim or wave(432, (2.4, 3, r.uniform(0, 6)), (1.6, 8, r.uniform(0, 6)))
    L.rim, L.top, L.low = rim, top, low
    L.wide(ridge(lambda x: top(x)-4), L.down(440, H, ground, (.34, mix(ground, deep, .25)), (.7, deep), deep))
    L.wide(band(lambda x: top(x)-4, 8), edge)
    L.wide(band(top, lambda x: low(x)-top(x)), L.down(446, 521, back, (.45, mix(back, front, .42)), front))
    L.wide(band(top, 5), mix(back, "#ffffff", .4), .8)
    line = mix(front, edge, .45)
    if style == "slabs":                             # stone: two rows, joints leaning a little
        mid = lambda x: top(x)+35+2*sway*math.sin(2*math.pi*7*x/W)
        L.wide(band(mid, 2.2), line, .6); d = ""
        for i in range(22): x = (i+.5+r.uniform(-.16, .16))*W/22; d += f"M{n(x)} {n(top(x)+5)}L{n(x-6)} {n(mid(x))}"
        for i in range(18): x = (i+.3+r.uniform(-.16, .16))*W/18; d += f"M{n(x)} {n(mid(x))}L{n(x-7)} {n(low(x))}"
        L.path(d, "none", .6, stroke=line, width=2.2)
    if style == "planks":
        for k in (.34, .66): L.wide(band(lambda x: top(x)+(low(x)-top(x))*k, 2), line, .55)
        d = "".join(f"M{n(x)} {n(top(x)+5+row*24)}l-3 {20 if row else 19}" for row in range(3) for x in [(i+.4+row*.31+r.uniform(-.1, .1))*W/13 % W for i in range(13)])
        L.path(d, "none", .5, stroke=line, width=2)
    if style == "tiles":                             # laid in perspective, towards a point far above the middle of the screen
        for k in (.3, .62): L.wide(band(lambda x: top(x)+(low(x)-top(x))*k, 1.8), line, .45)
        L.path("".join(f"M{n(x)} {n(top(x)+4)}L{n(x-5)} {n(low(x))}" for x in [i*W/32+20 for i in range(32)]), "none", .45, stroke=line, width=1.8)
    light, dark = streak or (mix(back, "#ffffff", .6), line)
    for colour, opacity, count in ((light, .7, 15), (dark, .4, 11)):
        for i in range(count):
            x, y, w = (i+r.uniform(.1, .9))*W/count, r.uniform(458, 508), r.uniform(18, 52)
            L.add(spot(x, y, w, r.uniform(1.2, 2.2), colour, opacity))
    if pebbles:
        for i in range(17):
            x = (i+r.uniform(.1, .9))*W/17; y = top(x)+8 if i % 2 else low(x)-6; s = r.uniform(.7, 1.2)
            L.add(spot(x, y, 6*s, 3.4*s, pebbles[1]), spot(x-1, y-1.3*s, 5*s, 2.1*s, pebbles[0]))
    L.wide(band(low, 5), edge); L.wide(band(lambda x: low(x)+5, 4), mix(ground, "#ffffff", .3), .5)
def haze(L, colour, opacity=.45, top=310, bottom=470):
    L.body.append(f'<rect y="{top}" width="{W}" height="{bottom-top}" fill="{L.lin((0, colour, 0), (.8, colour, opacity), (1, colour, opacity))}"/>')
def bank(L, light, deep, edge):
    """The dark ground at the foot of the picture, under the buttons."""
    L.wide(ridge(edge), L.down(570, H, light, (.25, mix(light, deep, .5)), deep))
def sky(L, *stops): L.body.append(f'<rect width="{W}" height="{H}" fill="{L.lin(*stops)}"/>')

# ---------------------------------------------------------------- things
def frond(length, drop, width, teeth=7):
    """One leaf of a palm or fern, from its stalk at 0, 0 outwards: smooth above, feathered below."""
    bow = lambda t: (length*(1-(1-t)**1.5), drop*t*t-length*.42*t*(1-t))
    up = [bow(i/6) for i in range(7)]; d = "M0 0"+"".join(f"L{n(x)} {n(y)}" for x, y in up[1:])
    for i in range(teeth, 0, -1):
        (x, y), (a, b) = bow((i-.15)/teeth), bow((i-.8)/teeth); w = width*math.sin(math.pi*min(1, (i-.2)/teeth+.08))
        d += f"L{n(x*.97)} {n(y+w)}L{n(a)} {n(b+w*.34)}"
    return d+"Z"
def fern(L, x, y, s, tones, r):
    """Fronds in a fan, the middle ones last."""
    f = L.slant(*tones)
    out = "".join(at(0, 0, path(frond(length*r.uniform(.9, 1.1), drop, 9, 8), f), turn=-a if flip else a, flip=flip) for length, drop, a, flip in ((52, 26, -20, False), (52, 26, -20, True), (58, 16, -42, True), (58, 16, -42, False), (54, 6, -66, False), (50, 8, -68, True)))
    return at(x, y, out, size=s)
def column(L, x, base, h, w, tones, trim=None, flutes=3, broken=False):
    """A round shaft between two slabs; trim is the tone of their edges."""
    light, full, shade = tones; t = trim or light; top = base-h; out = ""
    if broken:
        out += path(f"M{n(x-w/2)} {base}V{n(top+w*.2)}L{n(x-w*.2)} {n(top-w*.1)}L{n(x)} {n(top+w*.26)}L{n(x+w*.24)} {n(top+w*.04)}L{n(x+w/2)} {n(top+w*.5)}V{base}Z", L.across(light, full, shade))
    else: out += path(f"M{n(x-w/2)} {base}L{n(x-w*.44)} {n(top)}H{n(x+w*.44)}L{n(x+w/2)} {base}Z", L.across(light, full, shade))
    for i in range(flutes):
        a = -.3+.6*(i+.5)/flutes
        out += path(f"M{n(x+a*w)} {n(top+(w*.7 if broken else w*.36))}V{n(base-w*.3)}", "none", .3, stroke=shade, width=w*.05)
    foot = path(f"M{n(x-w*.72)} {base}v{n(-w*.2)}h{n(w*1.44)}v{n(w*.2)}Z", L.across(light, shade))+path(f"M{n(x-w*.62)} {n(base-w*.2)}h{n(w*1.24)}v{n(-w*.12)}h{n(-w*1.24)}Z", t)
    head = "" if broken else path(f"M{n(x-w*.46)} {n(top+w*.3)}h{n(w*.92)}l{n(w*.2)} {n(-w*.24)}h{n(-w*1.32)}Z", L.across(light, shade))+path(f"M{n(x-w*.74)} {n(top+w*.06)}v{n(-w*.2)}h{n(w*1.48)}v{n(w*.2)}Z", L.across(t, mix(t, shade, .6)))
    return out+foot+head
def feather(L, length, w, tones):
    """A long round blade, its quill at 0, 0."""
    return path(f"M{n(-w*.3)} 0L{n(-w/2)} {n(-length+w*.8)}Q{n(-w*.4)} {n(-length)} {n(w*.1)} {n(-length)}Q{n(w/2)} {n(-length*.9)} {n(w/2)} {n(-length*.7)}L{n(w*.3)} 0Z", L.across(*tones))
def wing(L, s, tones, feathers=8, flip=False):
    """Half open, from its shoulder at 0, 0 to the upper left: long feathers, a row of short ones, the arm over both."""
    bow = lambda t, *p: [(1-t)**2*a+2*t*(1-t)*b+t*t*c for a, b, c in zip(*p)]; out = ""
    for count, reach, w in ((feathers, 1, 25), (feathers-1, .56, 21)):
        for i in range(count):
            t = i/(count-1)
            (x, y), (a, b) = bow(t, (0, 0), (-20, -62), (-72, -84)), bow(t, (-22, 34), (-92, 34), (-134, -74))
            a, b = (a-x)*reach, (b-y)*reach
            out += at(x, y, feather(L, math.hypot(a, b), w, tones), turn=math.degrees(math.atan2(a, -b)))
    return at(0, 0, out+path("M10 10Q-12-62-72-94Q-84-92-76-80Q-34-50-14 16Z", L.across(tones[0], mix(tones[0], tones[-1], .4))), size=s, flip=flip)

def lantern(L, x, y, size=1, metal="#5c4a6c", shine=56, flame=("#fff6c8", "#ffa63a"), halo="#ffb45a", hook=True):
    """One of the nine thousand; x, y is where it hangs."""
    f = L.lin(*flame)
    return (glow(L, x, y+22*size, shine*size, halo, .6) if shine else "")+at(x, y, path("M0 0V8", "none", stroke=metal, width=2.5) if hook else "", path("M-11 14Q-9 6 0 6T11 14Z", metal), path("M-9 14H9L11 31Q0 36-11 31Z", f),
        path("M-12 30H12L9 36H-9ZM-1.2 14H1.2V32H-1.2Z", metal), size=size)
def tuft(x, y, s, colour, blades=5):
    """Grass: blades in a fan."""
    d = ""
    for i in range(blades):
        k = i/(blades-1)*2-1
        h = (1-.45*abs(k))*22
        d += f"M{n(k*6-1.6)} 0q{n(k*2)} {n(-h*.6)} {n(k*9)} {n(-h)}q{n(-k*4+2)} {n(h*.5)} {n(3.2-k*9)} {n(h)}Z"
    return at(x, y, path(d, colour), size=s)
def rock(L, x, y, w, h, tones, r=None):
    """A boulder of three planes: top, lit side, shade."""
    light, full, shade = tones; a = r.uniform(-.06, .06)*w if r else 0
    return (path(f"M{n(x-w/2)} {n(y)}l{n(w*.1)} {n(-h*.62)}l{n(w*.24+a)} {n(-h*.38)}h{n(w*.3)}l{n(w*.26-a)} {n(h*.46)}l{n(w*.1)} {n(h*.54)}Z", full)
            +path(f"M{n(x-w*.4)} {n(y-h*.62)}l{n(w*.24+a)} {n(-h*.38)}h{n(w*.3)}l{n(-w*.12)} {n(h*.3)}l{n(-w*.26)} {n(h*.06)}Z", light)
            +path(f"M{n(x+w*.14+a)} {n(y-h)}l{n(w*.26-a)} {n(h*.46)}l{n(w*.1)} {n(h*.54)}h{n(-w*.4)}l{n(w*.02)} {n(-h*.7)}Z", shade))
def post(L, x, base, h, tones, flip=False, size=.9, shine=60, metal=None):
    """A lamp of the lantern road: a post with a hook, and what hangs on it."""
    light, dark = tones; k = -1 if flip else 1
    return (at(x, base, path(f"M-4 0L-3 {-h}H3L5 0Z", L.across(light, dark)), path(f"M0 {4-h}q20-10 30 8", "none", stroke=dark, width=5), flip=flip)
            +lantern(L, x+30*k, base-h+14, size, metal or dark, shine))

if __name__ == "__main__":
    import runpy
    for name in sys.argv[1:] or sorted(f[:-3] for f in os.listdir(os.path.join(HERE, "tools", "places")) if f.endswith(".py")):
        runpy.run_path(os.path.join(HERE, "tools", "places", name+".py"))
