#!/usr/bin/env python3
"""Shows a place as the game composes it, with figures on it:  look.py NAME [-c 0,768,1554] [-o out.png] [-f wolf,slime ...]

Also says whether figures will stand clear: the lightness L* of the lane and of what lies behind heads and damage
numbers, with its spread. Standard library + rsvg-convert.
"""
import os, re, struct, subprocess, sys, tempfile, zlib

HERE = os.path.dirname(os.path.dirname(os.path.abspath(__file__))); sys.path.insert(0, os.path.join(HERE, "..", "figures", "tools"))
import preview
PLANES = (("1-sky", .05), ("2-far", .2), ("3-middle", .5), ("4-near", 1), ("5-fore", 1.3))
PLACES = (470, 492), (660, 492), (800, 496), (930, 490), (1060, 496), (1180, 490)

def plane(name, i):
    text = open(os.path.join(HERE, f"{name}-{PLANES[i][0]}.svg"), encoding="utf-8").read()
    return re.sub(r"^<svg[^>]*>|</svg>\s*$", "", text.strip()).replace('id="', f'id="L{i}').replace("url(#", f"url(#L{i}")

def scene(planes, camera, cast):
    out = ""
    for i, text in enumerate(planes):
        if i == 4: out += cast
        x = -round(camera*PLANES[i][1] % 2048)
        while x < 1280: out += f'<svg x="{x}" width="2048" height="720">{text}</svg>'; x += 2048
    return out

def figures(names):
    """The hero strikes, the others stand facing him."""
    out, all_ = "", []
    for (x, y), name in zip(PLACES, ["hero+weapon", *names]):
        figs = [preview.Figure.load(n) for n in name.split("+")]
        all_ += figs
        ox, oy = preview.bodyof(figs).root()
        k = preview.UNIT
        hero = "hero" in name
        out += f'<g transform="translate({x} {y}) scale({k if hero else -k} {k}) translate({-ox} {-oy})">{preview.stack(figs, "atk_1" if hero else "idle", .55 if hero else .2)}</g>'
    return out, all_

def lightness(file):
    """L* of every pixel of a PNG, row by row."""
    data, at, packed = open(file, "rb").read(), 8, b""
    while at < len(data):
        size, kind = struct.unpack(">I4s", data[at:at+8])
        if kind == b"IHDR": w, h, _, colours = struct.unpack(">IIBB", data[at+8:at+18])
        if kind == b"IDAT": packed += data[at+8:at+8+size]
        at += 12+size
    n = 4 if colours == 6 else 3; raw = zlib.decompress(packed); old, rows = bytearray(w*n), []
    for y in range(h):
        how, row = raw[y*(w*n+1)], bytearray(raw[y*(w*n+1)+1:(y+1)*(w*n+1)])
        for i in range(w*n if how else 0):
            a, b, c = row[i-n] if i >= n else 0, old[i], old[i-n] if i >= n else 0
            if how == 4: p = a+b-c; near = min((abs(p-a), 0, a), (abs(p-b), 1, b), (abs(p-c), 2, c))[2]
            row[i] = (row[i]+(a if how == 1 else b if how == 2 else (a+b)//2 if how == 3 else near)) & 255
        old = row
        rows.append([116*max(.0089, sum(k*(v/255)**2.2 for k, v in zip((.2126, .7152, .0722), row[i:i+3])))**(1/3)-16 for i in range(0, w*n, n)])
    return rows

def measure(planes, cameras):
    with tempfile.NamedTemporaryFile(suffix=".png") as f:
        for c in cameras:
            # A quarter of the size: fine detail melts, as it does for the eye.
            preview.picture(320, 180, [], f'<g transform="scale(.25)">{scene(planes, c, "")}</g>', f.name); rows = lightness(f.name)
            for what, y0, y1, (low, high, most) in (("lane", 449, 516, (70, 88, 6)), ("behind", 300, 440, (66, 88, 13))):
                v = [l for row in rows[y0//4+1:y1//4] for l in row]; mean = sum(v)/len(v); spread = (sum((l-mean)**2 for l in v)/len(v))**.5
                print(f"camera {c:4} {what:6} {mean:3.0f} spread {spread:4.1f}", "" if low <= mean <= high and spread <= most else f"  should be {low} to {high}, spread up to {most}")

if __name__ == "__main__":
    a = sys.argv[1:]; option = lambda k, default: a[a.index(k)+1] if k in a else default
    if not a: sys.exit(__doc__)
    cameras = [int(c) for c in option("-c", "0,768,1554").split(",")]; planes = [plane(a[0], i) for i in range(5)]
    cast, figs = ("", []) if option("-f", "") == "none" else figures(option("-f", "slime,shroom,wolf,helm").split(","))
    if "-q" not in a: measure(planes, cameras)
    preview.picture(1280, 720*len(cameras), figs, "".join(f'<svg y="{720*i}" width="1280" height="720">{scene(planes, c, cast)}</svg>' for i, c in enumerate(cameras)), option("-o", a[0]+".png"))
