"""Mushroom Marsh: morning mist over still water, caps as tall as trees, and somebody lives in the tallest."""
from paint import *

LILAC = "#f4e0ff", "#d0a8ec", "#a07ed0", "#7a62b0"
ROSE = "#ffe4e0", "#f8b4c0", "#dc8cac", "#b06c98"
MINT = "#ecfce0", "#b4e4c0", "#84c4ac", "#5ca098"
STALK = "#fffbe8", "#ece4cc", "#b8b4b4"

def cap(L, w, h, tones, spots=(), gills="#fff0d4", k=.2):
    """A cap round 0, 0 with its gills below: w is half its width, h its height."""
    light, full, shade, deep = tones
    out = spot(0, 0, w*.94, w*k, L.across(gills, mix(gills, shade, .5)))+path("".join(f"M{n(w*.16*i)} {n(-w*k*.3)}L{n(w*.3*i)} {n(w*k*math.sqrt(1-(i*.32)**2)*.96)}" for i in (-2.6, -1.8, -1, 0, 1, 1.8, 2.6)), "none", .5, stroke=mix(gills, shade, .7), width=max(1.4, w*.02))
    out += path(f"M{n(-w)} {n(w*k*.3)}C{n(-w*1.04)} {n(-h*.8)} {n(-w*.5)} {n(-h)} 0 {n(-h)}C{n(w*.5)} {n(-h)} {n(w*1.04)} {n(-h*.8)} {n(w)} {n(w*k*.3)}C{n(w*.7)} {n(-w*k*.7)} {n(-w*.7)} {n(-w*k*.7)} {n(-w)} {n(w*k*.3)}Z", L.lin(light, (.4, full), (.74, shade), deep, to=(.2, 0, .75, 1)))
    out += path(f"M{n(-w*.84)} {n(-h*.3)}C{n(-w*.78)} {n(-h*.74)} {n(-w*.42)} {n(-h*.9)} {n(-w*.1)} {n(-h*.93)}C{n(-w*.42)} {n(-h*.78)} {n(-w*.7)} {n(-h*.6)} {n(-w*.84)} {n(-h*.3)}Z", "#ffffff", .55)
    return out+"".join(spot(x*w, -y*h, s*w, s*w*(.9-.3*abs(x)), "#fffaf0", .85) for x, y, s in spots)
def stalk(L, h, w, bend=0, foot=1.5):
    return (path(f"M{n(-w*foot)} 0Q{n(-w*.6)} {n(-h*.3)} {n(bend-w)} {n(-h)}H{n(bend+w)}Q{n(w*.8)} {n(-h*.3)} {n(w*foot)} 0Q0 {n(w*.5)} {n(-w*foot)} 0Z", L.across(*STALK))
            +path(f"M{n(-w*1.1)} {n(-h*.05)}Q{n(-w*.4)} {n(-h*.4)} {n(bend-w*.6)} {n(-h)}h{n(w*.4)}Q{n(w*.1)} {n(-h*.4)} {n(-w*.5)} 0Z", "#ffffff", .6))
SPOTS = (-.46, .5, .13), (.02, .72, .16), (.48, .46, .12), (.1, .3, .09), (-.74, .22, .07), (.76, .2, .06)
def mushroom(L, x, base, h, w, tones, bend=0, moss=None, r=None):
    out = stalk(L, h, w*.17, bend)+at(bend, -h, cap(L, w, w*.82, tones, SPOTS))
    if moss:
        out += path("".join(f"M{n(bend+k*w-4)} {n(-h+w*.1)}q{n(r.uniform(-4, 4))} {n(l*.6)} {n(r.uniform(1, 5))} {n(l)}q{n(5)} {n(-l*.5)} 4 {n(-l)}Z" for k, l in ((k, r.uniform(16, 52)) for k in (-.86, -.66, -.5, .34, .52, .72, .88))), moss, .9)
    return at(x, base, out)

with Plane("marsh", 1, "Mushroom marsh 1/5: morning mist. Moves 5 % of the camera.") as L:
    r = Random(5); sky(L, (0, "#3c6f98"), (.18, "#6aaab4"), (.38, "#b4dcc0"), (.54, "#e8f0c4"), (1, "#e4ecc0"))
    L.add(glow(L, 560, 170, 340, "#f8fff0", .8, "#ffffff")); L.add(spot(560, 170, 56, 56, "#fffff4"))
    for x, y, w, h, k in ((250, 226, 560, 70, 8), (900, 262, 620, 60, 9), (1500, 240, 600, 84, 8), (1960, 270, 460, 50, 7)):
        L.path(cloud(x, y, w, h, r, k), L.lin((0, "#ffffff", .6), (1, "#f0f6d0", 0)))
    for x, y, w in ((300, 78, 460), (800, 104, 420), (1240, 66, 520), (1720, 110, 460), (1020, 190, 360), (60, 160, 320)):
        L.add(wisp(L, x, y, w, "#f0ffe8", .55, 12))
    for x, y, s in ((860, 150, 1), (900, 138, 1.1), (936, 156, .9)):
        L.add(at(x, y, path("M-16 0Q-6-8 0 0Q8-10 18-4Q8-4 2 4L10 8L0 6L-6 4Q-8 0-16 0Z", "#e8f4e4", .9), size=s))         # herons

with Plane("marsh", 2, "Mushroom marsh 2/5: the house in the giant cap. Moves 20 % of the camera.") as L:
    r = Random(9); pale = ("#e4f2d8", "#c4e0c8", "#a8d0c0", "#94c0b8"); faint = ("#eef6dc", "#d4e8d0", "#bcdccc", "#acd0c4")
    for x, h, w, t in ((60, 150, 70, faint), (200, 110, 54, faint), (420, 130, 62, faint), (1010, 120, 58, faint), (1150, 160, 76, faint), (1390, 120, 60, faint), (1560, 170, 78, faint), (1760, 116, 56, faint), (1900, 140, 66, faint)):
        L.add(at(x, 420, stalk(L, h, w*.16), at(0, -h, cap(L, w, w*.8, t, (), "#f4f6d8"))))
    L.wide(ridge(wave(388, (7, 3, 1), (4, 7, 2)), 470), L.down(376, 440, "#c4e0bc", "#e4eecc"))
    for x, h, w in ((300, 90, 40), (560, 70, 34), (1070, 84, 40), (1270, 74, 34), (1480, 96, 46), (1830, 84, 38)):
        L.add(at(x, 412, stalk(L, h, w*.18), at(0, -h, cap(L, w, w*.8, pale, SPOTS[:3], "#f4f0d0"))))
    # the house: three storeys in the stalk, gills for a ceiling
    win = L.lin("#fffbd0", "#ffb860")
    L.add(glow(L, 800, 300, 230, "#fff0b4", .6))
    L.add(at(948, 414, stalk(L, 96, 13, -6), at(-6, -96, cap(L, 52, 44, ("#fff0e4", "#f4c4bc", "#dca0b0", "#bc88a8"), SPOTS[:4]))), at(690, 416, stalk(L, 66, 10, 4), at(4, -66, cap(L, 38, 32, ("#fff0e4", "#f4c4bc", "#dca0b0", "#bc88a8"), SPOTS[:3]))))
    house = [stalk(L, 160, 46, 4, 1.7), path("M-46-88H56V-80H-46Z", "#b8988c"), "".join(path(f"M{x} -88v-16", "none", stroke="#b8988c", width=3) for x in range(-44, 58, 12)), path("M-48-104H58", "none", stroke="#cca898", width=4),
             path("M-18 0V-34Q-18-54 2-54T22-34V0Z", "#b07c78"), path("M-13 0V-34Q-13-48 2-48T17-34V0Z", L.lin("#dc9c7c", "#a46c68")), spot(12, -22, 2.4, 2.4, "#ffe08c"), path("M2-48V0", "none", .5, stroke="#8c5c60", width=2),
             *(path(f"M{x-9} {y}V{y-12}Q{x-9} {y-22} {x} {y-22}T{x+9} {y-12}V{y}Z", win)+path(f"M{x} {y}V{y-21}M{x-9} {y-9}H{x+9}", "none", stroke="#b07c78", width=2)+path(f"M{x-12} {y+1}h24", "none", stroke="#b8988c", width=4) for x, y in ((-22, -112), (26, -112), (-46, -34), (46, -34))),
             at(4, -156, cap(L, 148, 116, ("#fff0e4", "#f8bcb4", "#e09aac", "#bc80a4"), SPOTS, "#fff2cc", .17)),
             path("M52-262V-292H72V-250Z", L.across("#ecdccc", "#b0a0a8")), path("M46-292H78V-299H46Z", "#c4acac"), path("M62-304q-14-14 2-26q-4-20 18-18q12-12 26-2q-6 14-18 12q0 14-14 14q0 12-14 20Z", "#ffffff", .7),
             path("M-74-182q0-18 14-18t14 18Z", win), path("M-60-200v18", "none", stroke="#b07c90", width=2), path("M-78-182h36", "none", stroke="#d4909c", width=5)]
    L.add(at(800, 416, *house)); L.add(lantern(L, 688, 266, .9, "#8c6c74", 54)); L.add(lantern(L, 912, 270, .7, "#8c6c74", 44))
    L.body.append(f'<rect y="408" width="{W}" height="60" fill="{L.lin("#e4f0d0", "#acd4c4", "#94c8bc")}"/>')
    for i in range(18): L.add(spot((i+r.random())*W/18, r.uniform(414, 448), r.uniform(26, 70), 1.8, "#ffffff", r.uniform(.5, .9)))
    L.wide(ridge(wave(404, (3, 4, 1), (2, 9, 2)), 412), "#d8ecc8")

with Plane("marsh", 3, "Mushroom marsh 3/5: mushrooms of three heights. Moves 50 % of the camera.") as L:
    r = Random(14); moss = "#8cbc84"
    shore = L.down(396, 470, "#c4dc9c", "#9cc094")
    for x0, x1, t in ((-190, 520, 400), (1060, 1720, 400), (1830, 2330, 408)):
        L.path(f"M{x0} 470C{x0+40} {t+10} {x0+120} {t} {x0+200} {t+4}S{x1-220} {t-8} {x1-140} {t+8}S{x1-20} {t+40} {x1} 470Z", shore)
    faint = ("#f0e4fc", "#d8c4ec", "#bcb0dc", "#a8a4cc")
    for x, h, w in ((210, 170, 70), (420, 110, 50), (1130, 120, 54), (1300, 200, 80), (1600, 130, 56), (1960, 110, 50)):
        L.add(mushroom(L, x, 420, h, w, faint))
    L.add(mushroom(L, 90, 426, 246, 132, LILAC, 8, moss, r))
    L.add(mushroom(L, 300, 424, 150, 80, ROSE, 10, moss, r))
    L.add(mushroom(L, 416, 430, 70, 42, LILAC, 4))
    L.add(mushroom(L, 214, 432, 66, 40, MINT, -6))
    L.add(mushroom(L, -30, 432, 74, 44, MINT, 4))
    L.add(mushroom(L, 1216, 426, 176, 90, MINT, -8, moss, r))
    L.add(mushroom(L, 1430, 426, 262, 138, LILAC, -8, moss, r))
    L.add(mushroom(L, 1316, 432, 80, 46, ROSE, 4))
    L.add(mushroom(L, 1560, 428, 134, 74, ROSE, 8, moss, r))
    L.add(mushroom(L, 1640, 432, 60, 36, MINT, 4))
    L.add(mushroom(L, 1130, 432, 54, 34, LILAC, -4))
    L.add(mushroom(L, 1910, 430, 80, 46, LILAC, 4)); L.add(mushroom(L, 1850, 432, 48, 30, ROSE, -4))
    for x, s in ((130, 1.4), (470, 1.5), (492, 1.1), (356, 1.2), (1090, 1.4), (1112, 1), (1370, 1.3), (1500, 1.3), (1690, 1.4), (1790, 1.1), (2010, 1.3)):
        L.add(tuft(x, 438, s, "#84b488", 7))
    for x, h in ((540, 56), (556, 72), (574, 50), (1036, 64), (1052, 48), (1730, 60), (1746, 74)):
        L.add(path(f"M{x} 440Q{x-2} {440-h*.6:.0f} {x+3} {440-h}", "none", stroke="#7ca884", width=3), at(x+3, 440-h, path("M-4 4Q-5-14 0-18Q5-14 4 4Z", "#a87868"), turn=6))
    L.add(post(L, 640, 436, 108, ("#b89c88", "#7c7470")))
    L.add(post(L, 1000, 440, 100, ("#b89c88", "#7c7470"), True))
    L.add(post(L, 1780, 436, 108, ("#b89c88", "#7c7470"), True))
    haze(L, "#e4ecc8", .5)

def pad(L, x, y, s, flower=False):
    out = spot(0, 2, 26, 8, "#1f4c50", .6)+path("M0-2L22-7A26 8 0 1 1 8-10Z", L.across("#b4dc8c", "#58a07c"))+path("M0-2L-18-5M0-2L-10 4M0-2L10 4", "none", .5, stroke="#dcf4ac", width=1.6)
    if flower:
        out += path("M-4-6q-10-4-10-12q8 0 11 6q-2-10 3-15q6 5 4 15q4-6 11-6q0 9-10 12Z", L.lin("#fff4fa", "#ff9cc4"))+spot(0, -8, 3, 2.4, "#ffd86c")
    return at(x, y, out, size=s)
def glowcap(L, x, y, s, colour="#ff9cc8"):
    out = glow(L, 0, -18, 40, colour, .6, "#fff0fa")
    for dx, h, w in ((-14, 14, 10), (13, 11, 8), (0, 24, 14)):
        out += path(f"M{dx-3} 0L{dx-2} {-h}h4L{dx+3} 0Z", "#fff0e4")+path(f"M{dx-w} {1-h}Q{dx-w} {-h-w} {dx} {-h-w}T{dx+w} {1-h}Q{dx} {-h-4} {dx-w} {1-h}Z", L.slant("#ffe4f0", colour, "#c4508c"))
    return at(x, y, out, size=s)

with Plane("marsh", 4, "Mushroom marsh 4/5: boardwalk with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(19); rim = wave(436, (1.6, 3, .4), (1, 8, 1.1)); L.wide(ridge(rim, 470), L.down(432, 452, "#b4d0a0", "#84ac88"))
    for i in range(22):
        x = (i+r.uniform(.1, .9))*W/22; L.add(tuft(x, rim(x)+9, r.uniform(.6, 1), ("#7cac80", "#98c08c")[i % 2]))
    lane(L, ("#e4e2bc", "#bcbc94", "#7c8468", "#54786c", "#1f343c"), r, "planks", rim=rim)
    for i in range(13):
        x = (i+.4)*W/13
        L.add(path(f"M{n(x-3)} {n(L.top(x)+9)}h1M{n(x-3)} {n(L.low(x)-9)}h1", "none", .6, stroke="#8c9078", width=3.4))
    for i in range(11):                              # the boards stand on posts in the water
        x = (i+.5)*W/11
        y = L.low(x)
        L.add(path(f"M{n(x-7)} {n(y+3)}h14v20q-7 4-14 0Z", L.across("#a4a484", "#5c7064")), spot(x, y+24, 15, 3, "#c4e4cc", .5))
    for i in range(22): L.add(spot((i+r.random())*W/22, r.uniform(542, 580), r.uniform(18, 46), 1.8, "#a8dcc8", r.uniform(.25, .5)))
    for x, y, s, f in ((70, 562, 1.1, 1), (124, 574, .8, 0), (352, 566, 1, 0), (560, 572, 1.2, 1), (760, 560, .8, 0), (812, 570, 1, 0), (1080, 566, 1.1, 1), (1290, 574, .9, 0), (1340, 562, .8, 0), (1560, 568, 1.2, 1), (1800, 566, .9, 0), (1960, 572, 1.1, 0)):
        L.add(pad(L, x, y, s, f))
    for x, y, s, c in ((230, 574, 1, "#ff9cc8"), (680, 576, .9, "#8cf0dc"), (950, 576, 1, "#ff9cc8"), (1450, 576, 1, "#8cf0dc"), (1700, 576, 1, "#ff9cc8")):
        L.add(rock(L, x, y+6, 64, 14, ("#9cb48c", "#6c8c78", "#48686c")), glowcap(L, x, y-4, s, c))

with Plane("marsh", 5, "Mushroom marsh 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(28); edge = wave(584, (7, 2, .9), (4, 5, 1.7))
    for x, s in ((60, 2), (100, 1.5), (480, 1.7), (520, 2), (880, 1.6), (1230, 2.1), (1270, 1.6), (1640, 1.8), (1950, 1.7)):
        L.add(tuft(x, edge(x)+10, s, "#2f5c54", 7))
    for i in range(22):
        x = (i+r.uniform(.1, .9))*W/22; L.path(heap(x, edge(x)+12, r.uniform(70, 130), r.uniform(12, 22), 6, r), L.lin("#4c7c68", "#2c5450"))
    bank(L, "#2c5450", "#172a34", lambda x: edge(x)+7)
    strands = "".join(f"M{n(x-6)} -6q{n(r.uniform(-5, 5))} {n(l*.6)} {n(r.uniform(2, 8))} {n(l)}q7 {n(-l*.5)} 8 {n(-l)}Z" for x, l in ((i*W/74+r.uniform(-8, 8), 10+r.uniform(0, 14)+34*max(0, math.sin(2*math.pi*3*i/74+.5))**3) for i in range(74)) if 8 < x < W-12)
    L.wide(strands, L.down(0, 60, "#2f6058", "#6ca07c"))
    for i in range(18):
        L.add(spot(x := (i+r.random())*W/18, y := r.uniform(100, 480), 7, 7, L.round((0, "#ffffc0", .9), (.3, "#f4ff9c", .5), (1, "#e4ff8c", 0))))       # fireflies
