"""Temple of Fate: white columns above the clouds, a dial of stars that turns by itself, and the threads that hang from it."""
from paint import *

MARBLE = "#ffffff", "#ece6f2", "#aca4d4"
GOLD = "#fff6c4", "#ffd25a", "#dc9444"
VIOLET = "#d4c4ff", "#9c88ec", "#6454b8"
ROSE = "#ffe0ec", "#f0a8cc", "#b474b0"

def star(x, y, s, colour, points=8, turn=0):
    return at(x, y, path("".join(f"{'ML'[i > 0]}{n((10 if i % 2 == 0 else 4)*(1 if i % 4 == 0 else .7)*math.sin(i*math.pi/points))} {n(-(10 if i % 2 == 0 else 4)*(1 if i % 4 == 0 else .7)*math.cos(i*math.pi/points))}" for i in range(points*2))+"Z", colour), size=s, turn=turn)
def drape(L, x0, x1, y, sag, tones, tail=0):
    """Cloth between two hooks; a tail hangs down at either end."""
    a, b, c = tones; w = x1-x0; m = (x0+x1)/2
    out = path(f"M{x0} {y}Q{n(m)} {n(y+sag*1.2)} {x1} {y}Q{n(x1-w*.1)} {n(y+sag*1.1)} {n(m)} {n(y+sag*1.5)}Q{n(x0+w*.1)} {n(y+sag*1.1)} {x0} {y}Z", L.lin(a, b, c))
    out += path(f"M{n(x0+w*.06)} {n(y+sag*.36)}Q{n(m)} {n(y+sag*1.6)} {n(x1-w*.06)} {n(y+sag*.36)}", "none", .6, stroke=c, width=2.4)+path(f"M{n(x0+w*.04)} {n(y+sag*.7)}Q{n(x0+w*.16)} {n(y+sag*1.2)} {n(m)} {n(y+sag*1.48)}Q{n(x1-w*.16)} {n(y+sag*1.2)} {n(x1-w*.04)} {n(y+sag*.7)}", "none", stroke=GOLD[1], width=3.4)
    if tail:
        out += "".join(path(f"M{x-9} {y-4}Q{x-14} {n(y+tail*.5)} {x-11} {y+tail}L{x} {y+tail-8}L{x+11} {y+tail}Q{x+6} {n(y+tail*.5)} {x+9} {y-4}Z", L.across(a, b, c))+path(f"M{x-11} {y+tail}L{x} {y+tail-8}L{x+11} {y+tail}", "none", stroke=GOLD[1], width=3)+spot(x, y-2, 8, 8, L.slant(*GOLD)) for x in (x0, x1))
    return out
def bowl(L, x, y, s):
    """Oil that burns without smoke."""
    return at(x, y, glow(L, 0, -56, 62, "#ffc868", .7), path("M-6 0L-4-34H4L6 0ZM-16 0H16V-6H-16Z", L.across(*GOLD)), path("M-26-46H26Q22-30 8-30H-8Q-22-30-26-46Z", L.across(*MARBLE)), path("M-29-50H29V-43H-29Z", L.across(*GOLD)), path("M0-84Q16-64 10-50H-10Q-16-60-8-70Q-6-62-2-62Q-6-74 0-84Z", L.lin("#ffe48c", "#ff9c4c")), path("M1-68Q8-58 5-50H-5Q-8-58-3-62Z", "#fffbd8"), size=s)

with Plane("temple", 1, "Temple of destiny 1/5: above the clouds, below the stars. Moves 5 % of the camera.") as L:
    r = Random(8); sky(L, (0, "#4a4fc4"), (.2, "#7c7ce4"), (.42, "#c4bcf8"), (.58, "#f4e4ec"), (1, "#ece0f0"))
    L.add(glow(L, 760, 210, 480, "#fff0d8", .9, "#ffffff"))
    for i in range(46): x, y = (i+r.random())*W/46, r.uniform(6, 190); L.add(spot(x, y, 1.5, 1.5, "#ffffff", r.uniform(.5, .95)))
    for x, y, q in ((170, 60, 9), (420, 120, 7), (1090, 80, 10), (1380, 50, 8), (1620, 130, 9), (1900, 70, 8)): L.add(twinkle(x, y, q))
    for pts in (((1180, 60), (1230, 96), (1290, 84), (1330, 128), (1400, 120)), ((240, 140), (290, 96), (350, 110), (390, 70)), ((1700, 60), (1740, 110), (1810, 100), (1830, 50))):
        L.add(path("M"+"L".join(f"{x} {y}" for x, y in pts), "none", .5, stroke="#ffffff", width=1.6), "".join(spot(x, y, 3, 3, "#ffffff") for x, y in pts))
    for x, y, w, h, k in ((120, 380, 560, 110, 8), (1140, 380, 620, 130, 9), (1700, 380, 560, 110, 8), (640, 400, 460, 70, 8)):
        L.path(cloud(x, y, w, h, r, k), L.lin((0, "#ffffff", .95), (.6, "#f4ecfc", .8), (1, "#e8e0fc", 0)))

with Plane("temple", 2, "Temple of destiny 2/5: the dial of stars. Moves 20 % of the camera.") as L:
    r = Random(4); white = ("#ffffff", "#f0ecfc", "#ccc4ec")
    for x, h in ((90, 250), (170, 250), (250, 250), (1210, 250), (1290, 250), (1370, 250), (1600, 220), (1680, 220), (1860, 250), (1940, 250)):
        L.add(column(L, x, 410, h, 24, white, "#fce4a8", 2))
    for x0, x1, y in ((60, 280, 148), (1180, 1400, 148), (1570, 1710, 178), (1830, 1970, 148)):
        L.add(path(f"M{x0} {y+8}V{y-10}H{x1}V{y+8}Z", L.lin("#ffffff", "#dcd4f4")), path(f"M{x0-6} {y-10}H{x1+6}V{y-16}H{x0-6}Z", "#fce4a8"), path(f"M{x0-4} {y-16}L{(x0+x1)/2} {y-50}L{x1+4} {y-16}Z", L.slant("#ffffff", "#dcd4f4")))
    cx, cy = 770, 214
    threads = "".join(f"M{n(cx+a*1.02)} {n(cy+math.sqrt(max(0, 124**2-a*a)))}C{n(cx+a*1.3)} {n(330+abs(a)*.1)} {n(cx+a*b)} 380 {n(cx+a*b*1.5)} 420" for a, b in ((-112, 2.4), (-92, 1.9), (-66, 1.7), (-40, 1.4), (-14, 1.2), (14, 1.2), (40, 1.4), (66, 1.7), (92, 1.9), (112, 2.4)))
    L.add(path(threads, "none", .8, stroke="#ffcf70", width=2.2))
    for x, y in ((612, 372), (656, 344), (706, 356), (742, 330), (800, 348), (846, 334), (890, 360), (934, 350)):
        L.add(spot(x, y, 5, 5, L.slant("#ffffff", "#ffc85c")))            # beads: what has been decided
    L.add(glow(L, cx, cy, 230, "#fff4c0", .8, "#ffffff")); gold = L.slant("#fffbd8", "#ffd878", "#e8ac5c")
    L.add(spot(cx, cy, 132, 132, gold), spot(cx, cy, 122, 122, "#fffaf0"), spot(cx, cy, 106, 106, gold), spot(cx, cy, 101, 101, L.slant("#a8a4f4", "#7c78dc", "#5c58bc")))
    L.add("".join(star(cx+114*math.sin(a), cy-114*math.cos(a), 1 if i % 3 == 0 else .66, "#e8a44c", 4) for i, a in enumerate([k*math.pi/6 for k in range(12)])))
    L.add("".join(spot(cx+q*math.cos(a), cy+q*math.sin(a), s, s, "#ffffff", .9) for q, a, s in ((84, .4, 2), (62, 1.2, 2.6), (88, 2.2, 2), (50, 2.9, 2), (78, 3.6, 2.8), (60, 4.4, 2), (88, 5, 2.4), (44, 5.7, 2), (30, .9, 1.6), (70, 6.1, 2))), path(f"M{cx-62} {cy+40}L{cx-74} {cy-34}L{cx-18} {cy-76}L{cx+40} {cy-70}M{cx+70} {cy-20}L{cx+60} {cy+50}L{cx+8} {cy+80}", "none", .5, stroke="#e4e0ff", width=1.8))
    L.add(f'<circle cx="{cx}" cy="{cy}" r="70" fill="none" stroke="#ffe08c" stroke-width="3" opacity=".8"/>', at(cx, cy, path("M0-92L9-10H-9Z", "#fff4b8"), path("M0 60L7 8H-7Z", "#f0b458"), turn=34), at(cx, cy, path("M0-62L8-8H-8Z", "#ffffff"), path("M0 40L6 6H-6Z", "#ffd878"), turn=-62), star(cx, cy, 2.2, "#fff0a8"), spot(cx, cy, 6, 6, "#e8a44c"))
    for y, w in ((408, 260), (418, 330), (428, 410)):
        L.add(path(f"M{cx-w/2} {y+10}V{y}H{cx+w/2}V{y+10}Z", L.across("#ffffff", "#dcd4f0")), path(f"M{cx-w/2} {y}H{cx+w/2}v2.5H{cx-w/2}Z", "#ffd878"))
    for x, y, w, h, k in ((420, 440, 340, 54, 7), (1110, 440, 340, 50, 7), (1480, 444, 380, 56, 8), (1780, 442, 320, 44, 7), (20, 444, 360, 50, 7)):
        L.path(cloud(x, y, w, h, r, k), L.lin("#fbf4ff", "#d8ccf0"))
    L.wide(ridge(lambda x: 436, 470), "#dcd2ec")

with Plane("temple", 3, "Temple of destiny 3/5: columns and drapes. Moves 50 % of the camera.") as L:
    r = Random(12); L.wide(ridge(lambda x: 426, 470), L.lin("#f0e8f0", "#dcd0e4")); L.wide(band(lambda x: 424, 3), "#ffd878")
    for x0, x1, y in ((-70, 440, 70), (1090, 1700, 70)):
        L.add(path(f"M{x0} {y+26}V{y}H{x1}V{y+26}Z", L.lin("#ffffff", "#d4cce8")), path(f"M{x0-8} {y}H{x1+8}V{y-10}H{x0-8}Z", L.lin("#fff0b0", "#f0b45c")), path(f"M{x0} {y+26}H{x1}v5H{x0}Z", "#c8bce0"))
        for i in range((x1-x0)//46): L.add(star(x0+26+i*46, y+13, .8, "#f0bc64", 4))
    for x0, x1, t in ((-30, 130, VIOLET), (130, 264, ROSE), (264, 398, VIOLET), (1140, 1276, VIOLET), (1276, 1420, ROSE), (1420, 1560, VIOLET), (1560, 1664, ROSE)):
        L.add(drape(L, x0, x1, 108, 34, t, 120 if t == VIOLET else 0))
    for x, w in ((-30, 46), (130, 46), (264, 40), (398, 40), (1140, 40), (1276, 40), (1420, 48), (1560, 48), (1664, 38)):
        L.add(column(L, x, 434, 336, w, MARBLE, "#ffd46c", 3))
    for x, s in ((50, 1), (332, .9), (1206, .9), (1490, 1), (1880, .86)): L.add(bowl(L, x, 436, s))
    L.add(column(L, 1820, 434, 120, 34, MARBLE, "#ffd46c", 3, True)); L.add(column(L, 1950, 434, 170, 34, MARBLE, "#ffd46c", 3, True))
    for x, flip in ((570, False), (1010, True), (1760, False)): L.add(post(L, x, 438, 112, ("#fff0c0", "#c08c5c"), flip, metal="#b07c5c"))
    for x, rx, ry in ((196, 40, 20), (446, 36, 18), (1090, 36, 18), (1350, 42, 20), (1700, 36, 18), (2010, 40, 18)):
        L.add(crown(L, x, 430, rx, ry, ("#ffffff", "#e8f4e0", "#b8dccc", "#94bcc8", "#84a4c4"), r, 0, 6))
    haze(L, "#dacfec", .54)

with Plane("temple", 4, "Temple of destiny 4/5: marble floor with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(15); L.wide(ridge(lambda x: 433, 470), L.lin("#c8bce0", "#a498cc")); L.wide(band(lambda x: 431, 4), "#ffe29c")
    lane(L, ("#eee6e2", "#cec4d6", "#a090c4", "#8c80bc", "#352d69"), r, "tiles", rim=lambda x: 433, sway=0)
    L.wide(band(lambda x: L.top(x)+7, 3), "#e8b868", .55); L.wide(band(lambda x: L.low(x)-9, 3), "#e8b868", .6)
    for i in range(16):                              # a riser with stars of gold
        x = (i+.5)*128
        L.add(path(f"M{x-58} 538h116v34h-116Z", L.lin((0, "#a89cd4", .8), (1, "#6c5fa8", .5))), star(x, 555, 1.1, ("#ffd25a", "#fff0b4")[i % 2], 4))
    for x, s in ((192, .74), (704, .74), (1216, .74), (1728, .74)): L.add(bowl(L, x, 588, s))

with Plane("temple", 5, "Temple of destiny 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(18); bank(L, "#5c4fa0", "#272058", lambda x: 590); L.wide(band(lambda x: 585, 6), "#f0b860"); L.wide(band(lambda x: 591, 3), "#a87c74")
    for i in range(16):
        x = (i+.5)*128
        L.add(at(x, 622, star(0, 0, 1.4, "#8478c8", 8), f'<circle r="20" fill="none" stroke="#8478c8" stroke-width="2.4" opacity=".6"/>'))
    for i in range(8):
        x = i*256
        L.add(drape(L, x, x+256, -14, 34, (("#a890f0", "#7460cc", "#4c3f98"), ("#f0b0d0", "#c878ac", "#8c4c8c"))[i % 2]), path(f"M{x-4} 0h8v22h-8Z", GOLD[1]), path(f"M{x-8} 22h16l3 20q-11 8-22 0Z", L.across(*GOLD)))
    for i in range(14): x, y = (i+r.random())*W/14, r.uniform(100, 470); L.add(twinkle(x, y, r.uniform(3, 5.5), "#fff4c4", .9))
