"""King's Arsenal: a hall for things that are much too large for anybody. The armour at the gate has not moved, you are told."""
from paint import *

STONE = "#f0d8c8", "#c8a09c", "#8c6880"
PALE = "#f4e2d4", "#dcc0bc", "#b89cac"
STEEL = "#fffdfa", "#c8c0dc", "#8c84b4"
GOLD = "#fff4b8", "#ffcc58", "#d88c40"
RED = "#ff8c7c", "#dc4c54", "#9c2f50"

def crest(colour, s=1):
    """The sign of the lamplighters."""
    return at(0, 0, path("M-2-14H2V-10Q11-8 12 1H-12Q-11-8-2-10ZM-9 4H-2V17H-10ZM2 4H9L10 17H2ZM-12 20H12L10 25H-10Z", colour), size=s)
def banner(L, x, y, w, h, tones=RED, trim="#ffd46c"):
    """Cloth from a pole, its foot cut to a point, a lantern on it."""
    light, full, shade = tones; k = w/2
    return at(x, y, path(f"M{n(-k)} 0V{n(h*.84)}L0 {h}L{n(k)} {n(h*.84)}V0Z", L.across(light, full, shade)), path(f"M{n(-k*.62)} 0V{n(h*.88)}M{n(k*.3)} 0V{n(h*.93)}", "none", .3, stroke=shade, width=w*.1), path(f"M{n(-k)} {n(h*.84)}L0 {h}L{n(k)} {n(h*.84)}v{n(-w*.14)}L0 {n(h-w*.14)}L{n(-k)} {n(h*.84-w*.14)}Z", trim),
              at(0, h*.4, crest(trim), size=w/46), path(f"M{n(-k-7)}-3H{n(k+7)}", "none", stroke="#c88c48", width=6), spot(-k-8, -3, 5, 5, trim), spot(k+8, -3, 5, 5, trim))
def sword(L, x, y, length, metal=STEEL, grip="#8c4c5c", turn=0, s=1):
    """Point down; 0, 0 is the point."""
    w = length*.07
    return at(x, y, path(f"M0 0L{n(-w)} {n(-w*2)}V{n(-length*.74)}H0Z", metal[0]), path(f"M0 0L{n(w)} {n(-w*2)}V{n(-length*.74)}H0Z", L.lin(metal[1], metal[2])), path(f"M{n(-length*.15)} {n(-length*.79)}h{n(length*.3)}v{n(length*.055)}h{n(-length*.3)}Z", L.across(*GOLD)), path(f"M{n(-w*.6)} {n(-length*.78)}V{n(-length*.95)}H{n(w*.6)}V{n(-length*.78)}Z", grip), spot(0, -length*.97, w*1.1, w*1.1, GOLD[1]), size=s, turn=turn)
def shield(L, x, y, s, tones, turn=0, kind=0):
    light, full, shade = tones; d = "M-24-30Q0-38 24-30V-4Q22 20 0 34Q-22 20-24-4Z" if kind == 0 else "M0-30A30 30 0 1 1 0 30A30 30 0 1 1 0-30Z"
    return at(x, y, path(d, L.across(light, full, shade)), path(d, "none", stroke=L.across(*GOLD), width=5), path("M-12-20Q-15-4-11 8", "none", .7, stroke="#ffffff", width=3.4) if kind == 0 else spot(0, 0, 8, 8, L.slant(*GOLD)), crest("#fff0c0", .8) if kind == 0 else path("M0-24V-8M0 8V24M-24 0H-8M8 0H24", "none", .7, stroke="#fff0c0", width=3), size=s, turn=turn)
def giant(L, x, base, s, flip=False):
    """An empty suit, twice as tall as a house, both hands on a sword."""
    a, b, c = L.across(*STEEL), L.across("#e8e4f4", "#a8a0c8", "#7c74a8"), L.across(*GOLD)
    half = [path("M-8-96L-58-96L-54-20L-12-14Z", b), path("M-62-24H-10V0H-70Q-70-16-62-24Z", a), path("M-58-62H-10V-50H-58Z", a), path("M-56-26H-14", "none", .8, stroke="#8880b0", width=3)]
    body = [*half, at(0, 0, *half, flip=True), path("M-62-132H62L50-84H-50Z", b), path("M-40-128L-30-88M0-130V-86M40-128L30-88", "none", .8, stroke="#8880b0", width=4),
            path("M-66-232Q-70-160-46-132H46Q70-160 66-232Q0-252-66-232Z", a), path("M-52-224Q-56-170-38-142", "none", .9, stroke="#ffffff", width=7), path("M-4-238L0-236L4-238L6-140L0-134L-6-140Z", c), at(0, -196, spot(0, 2, 21, 21, c), crest("#fff8d8")),
            path("M-50-138H50V-126H-50Z", c), path("M-64-226Q-104-232-112-196Q-112-176-98-166L-60-182ZM64-226Q104-232 112-196Q112-176 98-166L60-182Z", a), path("M-110-192Q-100-222-66-222M64-222Q98-220 108-196", "none", stroke=GOLD[1], width=5),
            path("M-104-172L-84-180Q-66-150-14-130L-20-106Q-86-122-104-172ZM104-172L84-180Q66-150 14-130L20-106Q86-122 104-172Z", b),
            path("M-34-246Q-38-304 0-306T34-246L22-232H-22Z", a), path("M-28-274H28V-264L6-258V-236H-6V-258L-28-264Z", "#54407c"), path("M-36-286Q-30-308 0-308T36-286L34-278Q0-290-34-278Z", c), path("M-24-250Q-28-286-12-296", "none", .9, stroke="#ffffff", width=4.4),
            path("M-3-306Q-10-340 22-348Q64-346 66-300Q54-320 38-318Q20-318 6-304Z", L.slant(*RED)), path("M4-312Q6-334 28-338Q48-336 56-320", "none", .6, stroke="#ffb4a0", width=4),
            sword(L, 0, 2, 158, ("#ffffff", "#d8d0ec", "#a098c8"), "#9c4c5c"), path("M-22-132Q-22-148 0-148T22-132V-116Q0-106-22-116Z", a), path("M-8-146V-112M6-146V-112", "none", .7, stroke="#8880b0", width=3)]
    return at(x, base, *body, size=s, flip=flip)

with Plane("arsenal", 1, "The king's arsenal 1/5: vaults and round windows. Moves 5 % of the camera.") as L:
    r = Random(5); sky(L, (0, "#42386f"), (.2, "#6c5a94"), (.42, "#bc9cb4"), (.58, "#fbdcb4"), (1, "#fbdcb4"))
    for i in range(8):                               # bays of the hall; a window in each
        x = 128+i*256
        L.add(path(f"M{x-112} 480V190Q{x-100} 70 {x} 18Q{x+100} 70 {x+112} 190V480Z", L.down(20, 440, "#7c68a4", "#d0acb8", "#fce0bc")), path(f"M{x-112} 300V190Q{x-100} 70 {x} 18Q{x+100} 70 {x+112} 190", "none", .5, stroke="#e8c8c8", width=5))
        L.add(glow(L, x, 150, 110, "#ffe4a8", .8), spot(x, 150, 44, 44, "#8c6c9c"), spot(x, 150, 37, 37, L.slant("#fffdf0", "#ffe8a8")), "".join(path(f"M{x} 150L{n(x+37*math.cos(a))} {n(150+37*math.sin(a))}", "none", stroke="#a484a8", width=3.4) for a in [k*math.pi/4 for k in range(8)]), spot(x, 150, 10, 10, "#a484a8"), spot(x, 150, 6, 6, "#ffb4a0"))
        L.add(path(f"M{x-30} 176L{x+60} 470H{x+190}L{x+30} 130Z", L.lin((0, "#fff4d0", .34), (1, "#fff4d0", 0))))

with Plane("arsenal", 2, "The king's arsenal 2/5: the gate and its two guards. Moves 20 % of the camera.") as L:
    r = Random(6); wall = L.down(60, 430, "#c4a0b0", "#f0d0b8")
    L.add(glow(L, 770, 250, 330, "#fff0c0", .9))
    for x in (60, 300, 1240, 1480, 1720, 1960): L.add(column(L, x, 426, 330, 40, PALE, "#f8dca4", 3))
    for x, h, t in ((180, 170, ("#f4b4a8", "#e0948c", "#c07c88")), (1360, 170, ("#f4b4a8", "#e0948c", "#c07c88")), (1600, 150, ("#c8b4dc", "#a894c4", "#8c7cac")), (1840, 170, ("#f4b4a8", "#e0948c", "#c07c88"))):
        L.add(banner(L, x, 110, 70, h, t, "#fce0a0"))
    L.add(path("M640 420V196Q650 96 770 70Q890 96 900 196V420Z", L.across("#f8e0c8", "#d0a8a4", "#b08c9c")), path("M640 400V196Q650 96 770 70Q890 96 900 196", "none", stroke="#fff4dc", width=6))
    L.add(path("M668 420V206Q676 126 770 104Q864 126 872 206V420Z", L.across("#fff0b8", "#f4c468", "#d89858")), path("M768 106H772V420H768Z", "#b4744c"), path("M684 400V214Q690 150 756 128V400ZM856 400V214Q850 150 784 128V400Z", L.down(128, 400, "#f8d080", "#e4a458")), path("M684 400V214Q690 150 756 128M784 400V128Q850 150 856 214", "none", .9, stroke="#fff4c4", width=4))
    for x in (720, 820):
        L.add(at(x, 230, spot(0, 2, 27, 27, "#fff0b4"), crest("#c8844c"), size=1.05), "".join(spot(x+dx, y, 5, 5, "#fff0b4") for dx in (-26, 26) for y in (290, 330, 370)))
    L.add(spot(754, 310, 8, 8, "#b4744c"), spot(786, 310, 8, 8, "#b4744c"), path("M620 420H920V430H600ZM596 430H944V444H576Z", L.across("#f8e4d0", "#d8b4ac")))
    L.add(giant(L, 556, 426, .84)); L.add(giant(L, 984, 426, .84, True))
    L.wide(ridge(lambda x: 426, 470), L.lin("#ecccb8", "#f4dcc0"))

with Plane("arsenal", 3, "The king's arsenal 3/5: racks, banners and pillars. Moves 50 % of the camera.") as L:
    r = Random(9); L.wide(ridge(lambda x: 424, 470), L.lin("#dcb4a8", "#d0a8a0"))
    wood = ("#e0a878", "#a86c58", "#7c4c50")
    def rack(x, base, w, things):
        out = path(f"M{x-w/2} {base}V{base-104}h8V{base}ZM{x+w/2-8} {base}V{base-104}h8V{base}Z", L.across(*wood)); k = len(things)
        for i, t in enumerate(things):
            a = x-w/2+18+(w-36)*i/(k-1)
            if t == "s": out += sword(L, a, base-6, 112)
            if t == "l":
                out += path(f"M{n(a-2.5)} {base}V{base-150}h5V{base}Z", "#b47c60")+path(f"M{n(a-9)} {base-148}L{n(a)} {base-182}L{n(a+9)} {base-148}L{n(a)} {base-140}Z", L.across(*STEEL))
            if t == "a":
                out += path(f"M{n(a-2.5)} {base}V{base-138}h5V{base}Z", "#b47c60")+path(f"M{n(a-3)} {base-132}q-22-12-24 12q2 22 24 10ZM{n(a+3)} {base-132}q22-12 24 12q-2 22-24 10Z", L.across(*STEEL))
        return out+path(f"M{x-w/2-6} {base-84}h{w+12}v9h{-w-12}ZM{x-w/2-6} {base-26}h{w+12}v9h{-w-12}Z", L.lin(wood[0], wood[1]))
    def dummy(x, base, s):                           # a suit on its stand
        return at(x, base, path("M-3 0V-60H3V0ZM-22 0H22V-6H-22Z", "#8c5c58"), path("M-26-112Q-30-76-18-52H18Q30-76 26-112Q0-122-26-112Z", L.across(*STEEL)), path("M-28-110Q-46-110-46-92L-26-88ZM28-110Q46-110 46-92L26-88Z", L.across(*STEEL)), path("M-18-52H18L24-34H-24Z", L.across(*RED)), path("M-16-116Q-18-144 0-144T16-116L10-110H-10Z", L.across(*STEEL)), path("M-13-130H13V-125H3V-112H-3V-125H-13Z", "#5c4880"), path("M0-142Q-4-162 18-160Q30-154 26-140Q14-150 2-140Z", RED[1]), path("M-18-106Q-22-80-12-60", "none", .9, stroke="#ffffff", width=4), size=s)
    for x, y, w, h, t in ((150, 36, 88, 214, RED), (330, 50, 72, 170, ("#a894e8", "#6c5cb8", "#483c8c")), (1240, 50, 72, 170, ("#a894e8", "#6c5cb8", "#483c8c")), (1400, 36, 88, 214, RED), (1900, 50, 72, 150, RED)):
        L.add(banner(L, x, y, w, h, t))
    for x, y, s, t, k in ((330, 262, .9, ("#94b4ff", "#5474d0", "#34489c"), 1), (1240, 262, .9, ("#94b4ff", "#5474d0", "#34489c"), 1)):
        L.add(shield(L, x, y, s, t, 0, k))
    L.add(rack(150, 432, 150, "slsal"))
    L.add(rack(1400, 432, 160, "lsals"))
    L.add(dummy(330, 434, 1))
    L.add(dummy(1240, 434, 1))
    L.add(rack(1910, 434, 110, "sas"))
    for x, w in ((30, 58), (430, 44), (1130, 44), (1550, 58), (1690, 40)): L.add(column(L, x, 434, 446, w, STONE, "#ffd88c", 3))
    for x, s, t, k in ((90, 0, RED, 0), (476, .86, ("#94b4ff", "#5474d0", "#34489c"), 0), (1086, .86, RED, 0), (1600, .86, RED, 1), (1800, .8, ("#94b4ff", "#5474d0", "#34489c"), 0)):
        if s: L.add(shield(L, x, 408, s, t, -8, k))
    for x, flip in ((590, False), (1012, True), (1740, False)): L.add(post(L, x, 438, 112, ("#c89c74", "#7c5860"), flip))
    haze(L, "#fce4c8", .46)

def helmet(L, x, y, s, plume=RED):
    return at(x, y, path("M-22 0Q-26-40 0-42T22 0L14 4H-14Z", L.across(*STEEL)), path("M-18-22H18V-15H4V0H-4V-15H-18Z", "#4c3868"), path("M0-40Q-4-62 20-58Q36-50 30-32Q18-46 4-38Z", L.slant(*plume)), path("M-16-10Q-18-30-6-36", "none", .9, stroke="#ffffff", width=3.6), size=s)

with Plane("arsenal", 4, "The king's arsenal 4/5: hall floor with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(14); L.wide(ridge(lambda x: 432, 470), L.lin("#b48c90", "#94707c")); L.wide(band(lambda x: 430, 4), "#f4dcc4")
    lane(L, ("#eed6be", "#cfaf9a", "#8c6470", "#6c4a5c", "#2a1b36"), r, "tiles", rim=lambda x: 432, sway=0)
    L.wide(band(lambda x: L.top(x)+6, 5), "#e4a458", .5); L.wide(band(lambda x: L.low(x)-11, 5), "#e4a458", .55)                # an inlay of brass
    for i in range(17): x = (i+.5)*W/17; L.add(path(f"M{n(x-46)} 542h92l8 34h-108Z", ("#7c5868", "#5c3f54")[i % 2], .5))
    blue = ("#94b4ff", "#5474d0", "#34489c")
    for x, s, t, a, k in ((90, .86, RED, -14, 0), (640, .84, blue, 10, 1), (1130, .86, RED, 12, 1), (1640, .86, blue, -12, 0)):
        L.add(shield(L, x, 560, s, t, a, k))
    for x, a in ((300, 14), (340, -10), (870, -16), (1380, 12), (1420, -12), (1900, 14)): L.add(sword(L, x, 588, 76, turn=a))
    for x, s in ((480, .9), (1010, .84), (1530, .9), (1780, .84)): L.add(helmet(L, x, 582, s, RED if x % 20 else ("#ffe48c", "#ffb84c", "#d87c40")))

with Plane("arsenal", 5, "The king's arsenal 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    bank(L, "#5c3c54", "#241630", lambda x: 588); L.wide(band(lambda x: 584, 7), "#dca060"); L.wide(band(lambda x: 591, 3), "#8c5c58")
    for i in range(16): x = (i+.5)*128; L.add(path(f"M{x-56} 604h112v40h-112Z", "#6c4860", .35), at(x, 622, crest("#b47c64"), size=.7))
    for i in range(8):                               # cloth in swags along the top
        x = i*256
        L.add(path(f"M{x} -6H{x+256}Q{x+246} 22 {x+226} 18Q{x+128} 66 {x+30} 18Q{x+10} 22 {x} -6Z", L.lin("#b83c50", "#7c2848")), path(f"M{x+30} 18Q{x+128} 66 {x+226} 18", "none", stroke="#ffcc68", width=4), path(f"M{x+60} 0Q{x+128} 40 {x+196} 0", "none", .5, stroke="#e87878", width=4), path(f"M{x-9} -4h18l-3 40q-6 8-12 0Z", L.across("#fff0a8", "#d89448")))
