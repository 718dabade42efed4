"""Ring of Trials: an arena in cool morning light. An hourglass as high as a tower says how long you may take."""
from paint import *

STONE = "#f6f4f2", "#c8ccd8", "#848ca8"
PALE = "#fbfbf8", "#dce4ec", "#b4c4d8"
BRONZE = "#ffe8b4", "#e0a868", "#9c6858"
RED = "#ff9c88", "#f05a50", "#b03850"

def flag(x, y, s, tones=RED, flip=False):
    return at(x, y, path("M0 0V-46", "none", stroke="#9c7c7c", width=3.4), path("M0-46Q16-54 28-46T54-44Q44-36 52-26Q38-22 28-28T0-26Z", tones[1]), path("M0-46Q16-54 28-46Q26-40 28-36Q16-44 0-36Z", tones[0]), spot(0, -48, 4, 4, "#ffd86c"), size=s, flip=flip)
def brazier(L, x, y, s, tall=0):
    """Iron basket, live fire; on a pillar when it stands high."""
    out = column(L, 0, 0, tall, 30, STONE, "#ffffff", 2) if tall else path("M-14 0L-4-26H4L14 0H9L0-20L-9 0Z", "#6c5470")
    return at(x, y, glow(L, 0, -tall-52, 76, "#ffa04c", .75), out, at(0, -tall, path("M-24-40H24L15-20H-15Z", L.across("#a88ca0", "#5c4868")), path("M-27-44H27V-38H-27Z", L.across(*BRONZE)), path("M-16-44Q-26-62-12-76Q-12-66-6-66Q-8-88 6-100Q4-84 12-78Q16-82 15-88Q26-68 16-44Z", L.lin("#ffe08c", "#ff8c44", "#f0584c")), path("M-8-44Q-14-56-4-66Q-2-58 2-58Q4-66 4-70Q14-58 8-44Z", "#fffbd0")), size=s)
def chains(x, y, k, colour, turn=0):
    return at(x, y, path("".join(f"M{i*15-6} 0a5 5 0 0 1 5-5h3a5 5 0 0 1 0 10h-3a5 5 0 0 1-5-5Z" if i % 2 == 0 else f"M{i*15-8} 0h16" for i in range(k)), "none", stroke=colour, width=3.6), turn=turn)

with Plane("trials", 1, "Hall of trials 1/5: morning over the arena. Moves 5 % of the camera.") as L:
    r = Random(9); sky(L, (0, "#2f56a0"), (.2, "#6c9cd4"), (.4, "#b4d4ec"), (.56, "#f0f0ec"), (1, "#e8ecf0"))
    L.add(glow(L, 330, 110, 420, "#ffffff", .8, "#ffffff")); L.add(spot(330, 110, 44, 44, "#ffffff"))
    for x, y, w, h, k in ((1060, 190, 460, 90, 8), (1640, 170, 520, 100, 8), (560, 210, 300, 56, 6), (40, 220, 420, 74, 7)):
        L.path(cloud(x, y, w, h, r, k), L.lin("#ffffff", (.6, "#eef4fa"), (1, "#e0ecf6", 0)))
        L.path(cloud(x-w*.15, y, w*.5, h*.55, r, k-2), L.lin("#ffffff", (1, "#ffffff", 0)))
    for x, y, w in ((760, 70, 460), (1340, 60, 420), (1880, 90, 360), (120, 50, 300)): L.add(wisp(L, x, y, w))

with Plane("trials", 2, "Hall of trials 2/5: the hourglass and the tiers. Moves 20 % of the camera.") as L:
    r = Random(5); wall = L.down(190, 420, "#e8ecf4", "#ccd8e6")
    top = lambda x: 214+26*math.cos(4*math.pi*(x-770)/W)           # the ring: lower where it is farthest
    L.wide(ridge(top, 470), wall)
    L.wide(band(top, 9), "#ffffff")
    L.wide(band(lambda x: top(x)+78, 7), "#f4f6fa")
    L.wide(band(lambda x: top(x)+9, 4), "#b0c0d8")
    d = "".join(f"M{n(x-15)} {n(top(x)+dy+h)}v{n(-h*.6)}q0-16 15-16t15 16v{n(h*.6)}Z" for dy, h in ((22, 46), (96, 40)) for x in [i*W/42+20 for i in range(42)])
    L.path(d, L.down(220, 360, "#90a8cc", "#b0c4dc"), .8)
    for i in range(12): x = i*W/12+62; L.add(flag(x, top(x)+3, .8, (("#ffb8a8", "#f08c84", "#c87884"), ("#ffe4a8", "#f0c07c", "#c89c7c"))[i % 2]))
    for i, (y, c) in enumerate(((356, "#dfe6ee"), (376, "#e8eef2"), (396, "#f0f2f4"))):        # rows of seats, and some who came early
        L.wide(ridge(lambda x: y, 470), c); L.wide(band(lambda x: y, 3), "#ffffff")
        for k in range(46):
            if r.random() < .4: continue
            x, s, c = (k+r.uniform(.1, .9))*W/46, r.uniform(.8, 1.1), ("#d0a8b4", "#a8b8dc", "#e4c8a4", "#b0ccc4")[(k+i) % 4]
            L.add(path(f"M{n(x-5*s)} {y}q0-9 {n(5*s)}-9t{n(5*s)} 9Z", c), spot(x, y-12*s, 4*s, 4*s, mix(c, "#ffffff", .35)))
    cx = 770; gold = L.across("#fff6cc", "#f0c074", "#b4806c"); L.add(glow(L, cx, 230, 230, "#fff0b8", .8, "#ffffff"))
    glass = "M-70-124Q-74-66-12-8V8Q-74 66-70 124H70Q74 66 12 8V-8Q74-66 70-124Z"
    hour = [path(glass, L.across("#f4ffff", "#c4dcf0", "#98b8dc"), .85), path("M-56-70Q-44-44-9-9H9Q44-44 56-70Q0-56-56-70Z", L.lin("#ffe8a4", "#f0ac54")), path("M-2-10H2V96H-2Z", "#ffd878"), path("M-68 124Q-66 96-40 88Q-18 58 0 54Q18 58 40 88Q66 96 68 124Z", L.lin("#fff0b4", "#f0ac54")), path("M-58-112Q-58-76-26-40M-58 112Q-60 84-34 50", "none", .95, stroke="#ffffff", width=7),
            *(path(f"M{x-6} -130h12V130h-12Z", gold) for x in (-92, 92)), *(path(f"M-112 {y}h224v16h-224Z", gold)+path(f"M-104 {y+(16 if y < 0 else -10)}h208v10h-208Z", "#fff0c0") for y in (-146, 130)), *(spot(x, y, 10, 10, gold) for x in (-92, 92) for y in (-60, 0, 60)), path("M-22-146Q-22-170 0-170T22-146Z", gold), spot(0, -176, 8, 8, L.slant(*RED))]
    L.add(at(cx, 234, *hour, size=.98))
    L.add(path(f"M{cx-150} 430V400H{cx-126}V378H{cx+126}V400H{cx+150}V430Z", L.across("#ffffff", "#d0d8e8", "#b0bcd4")), path(f"M{cx-150} 403H{cx+150}M{cx-126} 381H{cx+126}", "none", stroke="#ffffff", width=4))
    L.wide(ridge(lambda x: 422, 470), L.lin("#ecece8", "#e4e6e8"))

with Plane("trials", 3, "Hall of trials 3/5: pillars, fires and gates. Moves 50 % of the camera.") as L:
    r = Random(8); L.wide(ridge(lambda x: 424, 470), L.lin("#dcdede", "#ccd0d8"))
    def gate(x, base, w, h):
        bars = "".join(f"M{n(x-w*.3+i*w*.15)} {base}V{base-h+24}" for i in range(5))+"".join(f"M{n(x-w*.34)} {base-k}H{n(x+w*.34)}" for k in (30, 66, 102))
        return (path(f"M{n(x-w/2)} {base}V{base-h}H{n(x+w/2)}V{base}Z", L.across(*STONE))+"".join(path(f"M{n(x+a*w)} {base-b}h{n(w*.13)}v15h{n(-w*.13)}Z", "#9ca4bc", .5) for a, b in ((-.47, 40), (-.45, 96), (.33, 60), (.35, 120), (-.46, h-24)))
                +path(f"M{n(x-w*.36)} {base}V{base-h+64}Q{n(x-w*.34)} {base-h+22} {x} {base-h+20}T{n(x+w*.36)} {base-h+64}V{base}Z", L.lin("#5c6890", "#8c98b8"))+path(bars, "none", stroke="#c4a49c", width=5)+path(f"M{n(x-w*.36)} {base-h+64}Q{n(x-w*.34)} {base-h+22} {x} {base-h+20}T{n(x+w*.36)} {base-h+64}", "none", stroke="#ffffff", width=5)
                +path(f"M{n(x-w*.56)} {base-h}h{n(w*1.12)}v-14h{n(-w*1.12)}Z", L.across("#ffffff", "#a4acc4"))+"".join(path(f"M{n(x-w*.54+i*w*.225)} {base-h-14}h{n(w*.13)}v-13h{n(-w*.13)}Z", L.across("#ffffff", "#a4acc4")) for i in range(5)))
    L.add(gate(210, 430, 150, 190))
    L.add(gate(1340, 430, 156, 196))
    L.add(flag(144, 213, 1.1))
    L.add(flag(276, 213, 1.1))
    L.add(flag(1272, 207, 1.1))
    L.add(flag(1408, 207, 1.1))
    for x, h, w, b in ((40, 330, 50, 0), (350, 250, 42, 0), (440, 190, 40, 1), (1130, 200, 40, 1), (1210, 260, 42, 0), (1500, 340, 50, 0), (1600, 270, 44, 0), (1690, 130, 40, 1), (1930, 110, 38, 1)):
        L.add(column(L, x, 434, h, w, STONE, "#ffffff", 3, bool(b)))
    for x, y in ((40, 97), (1500, 87), (350, 178), (1210, 168), (1600, 157)): L.add(brazier(L, x, y, .9))
    for x, w, h in ((470, 40, 16), (1104, 40, 16), (1720, 44, 16), (1900, 38, 14), (398, 30, 12)): L.add(rock(L, x, 438, w, h, STONE, r))
    for x, s in ((116, .84), (1430, .84), (1820, .84)): L.add(brazier(L, x, 438, s))
    for x, flip in ((580, False), (1012, True), (1770, False)): L.add(post(L, x, 438, 112, ("#c4b0b0", "#74688c"), flip))
    haze(L, "#e6ecf2", .48)

def blade(L, x, y, s, turn):
    return at(x, y, path("M-5 0V-44H0V0Z", "#ffffff"), path("M0 0V-44H5V0Z", "#a8b0d0"), path("M-15-50H15V-44H-15Z", L.across(*BRONZE)), path("M-3-50V-64H3V-50Z", "#8c4c58"), spot(0, -66, 4.4, 4.4, BRONZE[1]), size=s, turn=turn)

with Plane("trials", 4, "Hall of trials 4/5: arena floor with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(12); L.wide(ridge(lambda x: 433, 470), L.lin("#b0b6c8", "#8c94b0")); L.wide(band(lambda x: 431, 4), "#ffffff")
    lane(L, ("#e2e2de", "#bbbdc4", "#80889f", "#565f80", "#1f2740"), r, "slabs", rim=lambda x: 433, sway=0, pebbles=("#f8f8f4", "#a0a4b4"))
    for i, x in enumerate((90, 420, 760, 1080, 1430, 1760)):                                   # cracked, many times mended
        w = r.uniform(70, 110)
        L.path(f"M{x} 544h{n(w)}l10 28h{n(-w-16)}Z", L.lin((0, "#7c86a8", .8), (1, "#4c5674", .4)))
        L.add(path(f"M{n(x+w*.3)} 545l9 10l-6 8l10 9", "none", stroke="#39425f", width=2.6))
    for x, s, a in ((250, .9, 10), (880, .9, -12), (1300, .9, 8), (1930, .9, -10)):
        L.add(blade(L, x, 588, s, a), rock(L, x+4, 590, 46, 13, ("#a8b0c8", "#78829f", "#4c5674")))
    for x, k, a in ((560, 7, 5), (1180, 6, -6), (1620, 7, 6)): L.add(chains(x, 568, k, "#98a0bc", a), spot(x-14, 567-(a*.2), 9, 9, "#78829f"))
    for x, s in ((340, .6), (1020, .6), (1540, .6), (2000, .6)): L.add(brazier(L, x, 588, s))

with Plane("trials", 5, "Hall of trials 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(15); bank(L, "#49526f", "#171d30", lambda x: 590); L.wide(band(lambda x: 584, 8), "#8c96b0"); L.wide(band(lambda x: 584, 3), "#c8d0e0")
    for i in range(16): x = i*128+r.uniform(-6, 6); L.add(path(f"M{n(x)} 592v40M{n(x+64)} 634v46", "none", .5, stroke="#262d45", width=3))
    L.wide(band(lambda x: 632, 2.4), "#262d45", .5)
    for i in range(8):                               # pennants on a line
        x = i*256
        L.add(path(f"M{x} -4Q{x+128} 30 {x+256} -4", "none", stroke="#c8d0e4", width=2.6), *(path(f"M{n(x+256*t-13)} {n(-4+68*t*(1-t))}L{n(x+256*t+13)} {n(-4+68*t*(1-t))}L{n(x+256*t)} {n(28+68*t*(1-t))}Z", L.across(*(RED if k % 2 else ("#ffffff", "#e4e8f0", "#b0b8d0")))) for k, t in enumerate((.12, .31, .5, .69, .88))))
