#!/usr/bin/env python3
"""Turns a draft into a finished drawing:  ink.py draft.svg name.svg

In a draft a path may have, instead of d, a list of the points that its line runs through:
  p="10,40 30,10 60,12 80,44!"     a closed shape; the line rounds every point except those marked ! (corners)
  p="...;..." open="1"             open lines, several in one path
Everything else is plain SVG and stays as it is.
"""
import math, re, sys

def short(v): return ("%.1f" % v).rstrip("0").rstrip(".").replace("-0", "0") if abs(v) < 0.05 else ("%.1f" % v).rstrip("0").rstrip(".")

def line(text, closed):
    pts = [(*map(float, t.rstrip("!").split(",")), t.endswith("!")) for t in text.split()]; n = len(pts)
    def heading(i):                                   # direction of the line at a rounded point
        if pts[i][2] or not closed and i in (0, n-1): return None
        a, p, b = pts[i-1], pts[i], pts[(i+1) % n]
        u, v = (p[0]-a[0], p[1]-a[1]), (b[0]-p[0], b[1]-p[1]); lu, lv = math.hypot(*u) or 1, math.hypot(*v) or 1
        x, y = u[0]/lu*lv+v[0]/lv*lu, u[1]/lu*lv+v[1]/lv*lu; k = math.hypot(x, y) or 1
        return x/k, y/k
    out = f"M{short(pts[0][0])} {short(pts[0][1])}"
    for i in range(n if closed else n-1):
        p, q, a, b = pts[i], pts[(i+1) % n], heading(i), heading((i+1) % n)
        dx, dy = q[0]-p[0], q[1]-p[1]; far = math.hypot(dx, dy) or 1
        reach = lambda h: far*2/(3*(1+max(-0.2, (h[0]*dx+h[1]*dy)/far)))          # the handle of a circle's arc
        c = a and (p[0]+a[0]*reach(a), p[1]+a[1]*reach(a)); d = b and (q[0]-b[0]*reach(b), q[1]-b[1]*reach(b))
        if not c and not d: out += f"L{short(q[0])} {short(q[1])}"; continue
        c = c or ((p[0]+d[0])/2, (p[1]+d[1])/2); d = d or ((q[0]+c[0])/2, (q[1]+c[1])/2)
        out += "C"+" ".join(map(short, (*c, *d, *q[:2])))
    return out+("Z" if closed else "")

def path(m):
    tag, closed = m.group(0).replace(' open="1"', ""), ' open="1"' not in m.group(0)
    return re.sub(r'\bp="([^"]*)"', lambda k: 'd="'+"".join(line(x, closed) for x in k.group(1).split(";"))+'"', tag)

if __name__ == "__main__":
    draft, out = sys.argv[1:]
    text = re.sub(r"<path\b[^>]*>", path, open(draft, encoding="utf-8").read())
    open(out, "w", encoding="utf-8").write(text)
