#!/usr/bin/env python3
"""Puts icons together out of drawings.txt, the sword parts and the figures:  icons.py [NAME ...] [-sheet out.png]

Every family below is a table of names. A drawing is written in roles (metal, trim, gem ...); the table says of which
material each role is made, so one drawing serves a whole row of items. Without names all icons are written anew.
A line of drawings.txt is one of these, followed by a path, or by @x,y,rx[,ry] for an ellipse:
  o ROLE [width]    shape with an outline          f ROLE [opacity]   shape without one
  s ROLE [opacity]  shade in the role's dark tone  k [width]          outline alone
  l [width]         highlight                      i [width]          ink line
  t ROLE width      line of the role, inked        d ROLE width       line in the role's dark tone
  b ROLE width      bright line of the role        < and >            what stands between is mirrored too
  g ROLE x y rx ry  pointed gem                    * x y r            twinkle
  = NAME [transform]  another drawing, at its place in the order
"""
import os, re, subprocess, sys, tempfile

HERE = os.path.dirname(os.path.abspath(__file__)); SPRITES = os.path.dirname(HERE)
INK = "#2a1b3d"
MATERIALS = {k: v.split() for k, v in {
    "gold": "#fff2a8 #ffc83a #d67a24", "gold2": "#ffd75e #e8922c #a9521f", "steel": "#ffffff #c3d3f0 #7a8dc4", "iron": "#e8ebf6 #aab0cb #686e8f",
    "bronze": "#ffd6a4 #d98c52 #8d4833", "wood": "#dca56c #a7683e #6b3d2e", "leather": "#dfa26c #ac6a45 #6e3f36", "stone": "#d6d3e4 #9c97b6 #625c80",
    "obsidian": "#b4a8e6 #5d4e9e #2b2056", "white": "#ffffff #edf3ff #b4c3ec", "ice": "#ffffff #b4ecff #4fa4ee", "paper": "#fffdf4 #f9e8c6 #dcb688",
    "ruby": "#ffb3bf #f23b62 #a0154f", "amber": "#fff0a0 #ffa22e #d24e1e", "emerald": "#caffb8 #3dcf78 #0f7862", "aether": "#e6fffa #50e2ea #1a84cc",
    "sapphire": "#c4eeff #3c9cff #2347c8", "amethyst": "#f0d4ff #aa66f6 #582ab0", "red": "#ff9080 #e8484f #95203f", "blue": "#94b8ff #4d74f2 #2a3b9e",
    "green": "#b6f08a #4dbb5a #1c7457", "lime": "#f4ffa6 #98df42 #2f9a4a", "teal": "#9ff2dc #2fbfae #14707f", "violet": "#d9b8ff #8f57e6 #4c2a9e",
    "pink": "#ffd6ea #ff7fb4 #c23c86", "orange": "#ffd08a #ff8a34 #cc4a26", "night": "#8474dc #4c3d9a #2a1e5c", "flame": "#fff2a0 #ff9a2c #e6382e",
    "power": "#f4d8e0 #b488a4 #684070", "ward": "#d4e0fa #8498cc #44528c", "life": "#dcf0dc #88b4a0 #406c68",
    "rest": "#a8a0ec #7c74cc #5c54a8", "black": "#5c4c84 #3a2c60 #1c1238", "ink": f"{INK} {INK} {INK}"}.items()}
TILES = {"fire": "#ff9a6a #d8404a #6a1740", "ice": "#d4f4ff #6cb4f4 #2c5cb8", "storm": "#d8a8ff #8446d8 #3a1a7c", "wind": "#b8ffe4 #2cb49c #0f5c6c", "life": "#d8ffb8 #4cc46a #15705a",
         "guard": "#b4d0ff #4a74e8 #22348c", "earth": "#ffe0a0 #d89a4c #7c4a34", "dark": "#b890e8 #5c3498 #28144c", "volley": "#c4c4ff #6c68d4 #343084", "beast": "#ff9cac #c43058 #5c1038", "light": "#fff6c0 #f4b840 #a8641c", "water": "#b0f0ff #2c94d8 #14488c"}

def mix(a, b, k): return "#"+"".join(f"{round(int(a[i:i+2], 16)*(1-k)+int(b[i:i+2], 16)*k):02x}" for i in (1, 3, 5))

def drawings():
    out = {}
    for line in open(os.path.join(HERE, "drawings.txt"), encoding="utf-8"):
        if line.startswith("=="): name = line[2:].strip(); out[name] = []
        elif line.strip() and line[0] != "#": out[name].append(line.strip())
    return out
DRAWINGS = drawings()

class Icon:
    def __init__(self, roles): self.roles, self.defs, self.out = roles, {}, []
    def tones(self, role): m = self.roles.get(role, role); return [m]*3 if m[0] == "#" else MATERIALS[m]
    def paint(self, role):
        m = self.roles.get(role, role)
        if m[0] == "#" or m == "none": return m
        if m not in self.defs:                       # light, full, and a crisp edge to the shade
            a, b, c = MATERIALS[m]
            self.defs[m] = f'<linearGradient id="{m}" x1=".2" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="{a}"/><stop offset=".42" stop-color="{b}"/><stop offset=".66" stop-color="{mix(b, c, .25)}"/><stop offset=".68" stop-color="{mix(b, c, .7)}"/><stop offset="1" stop-color="{c}"/></linearGradient>'
        return f"url(#{m})"
    def shape(self, d, rest):
        if d[0] == "@": v = d[1:].split(","); self.out.append(f'<ellipse cx="{v[0]}" cy="{v[1]}" rx="{v[2]}" ry="{v[-1]}" {rest}/>')
        else: self.out.append(f'<path d="{d}" {rest}/>')
    def add(self, name):
        for line in DRAWINGS[name]: self.line(line)
        return self
    def line(self, line):
        m = re.search(r"(?:^|\s)([M@].*)$", line) if line[0] != "=" else None; d = m and m[1]; op, *a = (line[:m.start()] if m else line).split()
        num = lambda i, default: a[i] if len(a) > i else default
        ink = lambda w: f'stroke="{INK}" stroke-width="{w}"'
        if op == "o": self.shape(d, f'fill="{self.paint(a[0])}" {ink(num(1, 6))}')
        elif op == "f": self.shape(d, f'fill="{self.paint(a[0])}"'+(f' opacity="{a[1]}"' if len(a) > 1 else ""))
        elif op == "s": self.shape(d, f'fill="{self.tones(a[0])[2]}" opacity="{num(1, .55)}"')
        elif op == "k": self.shape(d, f'fill="none" {ink(num(0, 6))}')
        elif op == "l": self.shape(d, f'fill="none" stroke="#ffffff" stroke-width="{num(0, 5)}" opacity=".9"')
        elif op == "i": self.shape(d, f'fill="none" {ink(num(0, 4.5))}')
        elif op == "t": self.shape(d, f'fill="none" {ink(float(a[1])+10)}'); self.shape(d, f'fill="none" stroke="{self.tones(a[0])[1]}" stroke-width="{a[1]}"')
        elif op == "d": self.shape(d, f'fill="none" stroke="{self.tones(a[0])[2]}" stroke-width="{a[1]}"')
        elif op == "b": self.shape(d, f'fill="none" stroke="{self.tones(a[0])[0]}" stroke-width="{a[1]}"')
        elif op == "<": self.mark = len(self.out)
        elif op == ">": self.out.append('<g transform="translate(128 0) scale(-1 1)">'+"".join(self.out[self.mark:])+"</g>")
        elif op == "g":
            x, y, rx, ry = map(float, a[1:5]); f = lambda v: f"{v:g}"
            d = f"M{f(x)} {f(y-ry)}L{f(x+rx)} {f(y)}L{f(x)} {f(y+ry)}L{f(x-rx)} {f(y)}Z"
            self.shape(d, f'fill="{self.paint(a[0])}" {ink(5)}'); self.shape(f"M{f(x)} {f(y-ry+5)}V{f(y)}H{f(x-rx+5)}Z", 'fill="#ffffff" opacity=".85"')
        elif op == "*":
            x, y, r = map(float, a); q = r*.14; n = lambda v: f"{v:.1f}"
            star = lambda r, q: f"M{n(x)} {n(y-r)}Q{n(x+q)} {n(y-q)} {n(x+r)} {n(y)}Q{n(x+q)} {n(y+q)} {n(x)} {n(y+r)}Q{n(x-q)} {n(y+q)} {n(x-r)} {n(y)}Q{n(x-q)} {n(y-q)} {n(x)} {n(y-r)}Z"
            self.shape(star(r, q), f'fill="#ffffff" stroke="{INK}" stroke-width="7"'); self.shape(star(r, q), 'fill="#ffffff"')
        elif op == "=":
            how = line.split(None, 2)[2] if len(a) > 1 else ""
            if how: self.out.append(f'<g transform="{how}">')
            self.add(a[0])
            if how: self.out.append("</g>")
        else: raise SystemExit(f"what is: {line}")
    def text(self, box="0 0 128 128"):
        w, h = box.split()[2:]; defs = "<defs>"+"".join(self.defs.values())+"</defs>\n" if self.defs else ""
        return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{box}" width="{w}" height="{h}" stroke-linejoin="round" stroke-linecap="round">\n{defs}'+"\n".join(self.out)+"\n</svg>\n"

# ---------------------------------------------------------------- families: name -> SVG text
ICONS = {}
def icon(name, drawing, then=(), folder="icons", **roles):
    def make():
        i = Icon(roles)
        for d in drawing.split(): i.add(d)
        for line in then: i.line(line)
        return i.text()
    ICONS[name] = (folder, make)
def family(text, folder="icons", prefix=""):
    """A line an icon: name, drawings, role=material ..."""
    for line in text.strip().splitlines():
        name, *rest = line.split(); icon(prefix+name, " ".join(w for w in rest if "=" not in w), folder=folder, **dict(w.split("=") for w in rest if "=" in w))

# What is worn: a picture a family of grades, in five silhouettes and ever richer materials.
GEAR = [  # step, metal, trim, cloth, gem, twinkles, sword: blade, its metal, guard, its metal, pommel, gem, grip
    (1, "iron", "bronze", "leather", "emerald", 0, "short iron bar wood ball - wood"),
    (1, "bronze", "iron", "leather", "sapphire", 0, "long iron bar bronze ball - leather"),
    (2, "steel", "gold", "red", "amber", 0, "broad steel horn gold ball round:amber blue"),
    (3, "ice", "white", "blue", "sapphire", 0, "sabre ice moon steel ball round:sapphire blue"),
    (3, "ruby", "gold", "night", "amber", 0, "flame ruby moon gold point rhomb:amber leather"),
    (4, "obsidian", "gold", "violet", "amethyst", 1, "broad obsidian wing gold point rhomb:amethyst violet"),
    (4, "gold", "white", "red", "ruby", 1, "leaf amber wing white point rhomb:ruby red"),
    (5, "sapphire", "white", "night", "aether", 2, "leaf sapphire wing gold point rhomb:aether violet"),
    (5, "gold", "white", "violet", "aether", 3, "flame gold wing white point rhomb:aether violet")]
SPARKLE = ["* 108 96 11", "* 18 100 9", "* 20 20 9"]
for n, (step, metal, trim, cloth, gem, stars, _) in enumerate(GEAR, 1):
    for kind in ("helmet", "armor", "ring", "necklace"):
        icon(f"{kind}_{n}", "helmet_pot" if (kind, n) == ("helmet", 1) else f"{kind}_{step}", SPARKLE[:stars], metal=metal, trim=trim, cloth=cloth, gem=gem)

# Swords are put together from parts/, for the icon as for the hand.
FIT = {"short": (1.12, 25), "long": (1.04, 29), "sabre": (.9, 37), "broad": (.96, 34), "flame": (.9, 38), "leaf": (.9, 38)}
KEY = ("#fefefe", "#c3d3f0", "#7a8dc4")

def part(name, material, defs):
    text = open(os.path.join(SPRITES, "parts", name+".svg"), encoding="utf-8").read()
    for line in re.findall(r"<linearGradient.*?</linearGradient>", text):
        i = re.search(r'id="(\w+)"', line)[1]; new = material if i == "key" else i
        if i == "key":
            for k, tone in zip(KEY, MATERIALS[material]): line = line.replace(k, tone)
        defs[new] = line.replace(f'id="{i}"', f'id="{new}"')
    body = re.sub(r"^.*?</defs>|</svg>\s*$", "", text, flags=re.S).strip().replace("url(#key)", f"url(#{material})")
    for k, tone in zip(KEY, MATERIALS[material]): body = body.replace(k, tone)
    return re.sub(r' stroke-line(join|cap)="round"', "", body)+"\n"

def sword(n, defs):
    """Its parts, from back to front."""
    blade, metal, guard, cross, pommel, gem, grip = GEAR[n-1][6].split()
    parts = {"grip": part("grip", grip, defs), "pommel": part("pommel_"+pommel, cross if cross != "white" else "gold", defs), "blade": part("blade_"+blade, metal, defs), "guard": part("guard_"+guard, cross, defs)}
    if gem != "-": shape, colour = gem.split(":"); parts["gem"] = part("gem_"+shape, colour, defs)
    return parts

def sword_icon(n):
    defs, i = {}, Icon({}); blade = GEAR[n-1][6].split()[0]; size, down = FIT[blade]; body = "".join(sword(n, defs).values())
    for line in ["* 24 24 11", "* 106 104 9", "* 100 78 7"][:GEAR[n-1][5]]: i.line(line)
    i.defs = defs; i.out.insert(0, f'<g transform="translate(64 64) rotate(45) scale({size}) translate(0 {down})">\n{body}</g>'); return i.text()
for n in range(1, 10): ICONS[f"weapon_{n}"] = ("icons", lambda n=n: sword_icon(n))

def hand_swords():
    """Every sword as a look of the figure that is held: level, pointing right, the fist's place left free."""
    defs, out = {}, []
    for n in range(1, 10):
        body = ""
        for name, drawing in sword(n, defs).items():
            if name == "grip": continue              # the fist is there
            wide, long, back = {"blade": (1.08, 1.5+.02*n, 0), "pommel": (.85, .85, 14)}.get(name, (.86, .86, 0))
            drawing = re.sub(r'stroke-width="([\d.]+)"', lambda m: f'stroke-width="{float(m[1])*.75/(wide*long)**.5:.2f}"', drawing)     # 4.5 in the hand, whatever the size
            body += f'<g transform="translate(0 {back}) scale({wide} {long:.2f})">\n{drawing}</g>\n'
        out.append(f'<g id="weapon1.sword_{n}" stroke-linejoin="round" stroke-linecap="round">\n<g transform="translate(193 291) rotate(90)">\n{body}</g>\n</g>')
    return '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 400">\n<defs>\n'+"\n".join(defs.values())+"\n</defs>\n"+"\n".join(out)+"\n</svg>\n"
ICONS["swords"] = ("../figures", hand_swords)

# Tiles of the skills: colour of the tile, then what happens on it.
def skill(name, tile, drawing, **roles):
    def make():
        i = Icon(roles); a, b, c = TILES[tile].split()
        i.defs["tile"] = f'<radialGradient id="tile" cx=".42" cy=".4" r=".72"><stop offset="0" stop-color="{a}"/><stop offset=".5" stop-color="{b}"/><stop offset="1" stop-color="{c}"/></radialGradient>'
        i.out.append(f'<rect x="6" y="6" width="116" height="116" rx="26" fill="url(#tile)" stroke="{INK}" stroke-width="6"/><rect x="12" y="12" width="104" height="104" rx="20" fill="none" stroke="#ffffff" stroke-width="3" opacity=".28"/>')
        i.add(drawing); i.out.append(f'<rect x="6" y="6" width="116" height="116" rx="26" fill="none" stroke="{INK}" stroke-width="6"/>'); return i.text()
    ICONS["skill_"+name] = ("icons", make)
for line in """fire_spark fire sk_fireball
ice_ring ice sk_ring
second_wind wind sk_wind
fire_pool earth sk_pool
dinner_bell beast sk_bell
crescent guard sk_crescent
frost_garden water sk_iceflower
hot_temper beast sk_fist
lucky_coin life sk_luck
storm_kite storm sk_kite
lantern_pack volley sk_wolf
marching_song light sk_horn
star_shower storm sk_stars
winters_yawn ice sk_yawn
twin_giants guard sk_giants
perfect_swing guard sk_cross
nine_thousand dark sk_lamps
dragon_sneeze beast sk_sneeze
first_light light sk_sunrise
thick_socks ice sk_socks
whistling wind sk_notes
taking_aim life sk_target
strong_arm earth sk_arm
folding_ladder guard sk_ladder
eyes_shut storm sk_mask
sixth_sense dark sk_moth
night_watch volley sk_wink""".splitlines(): skill(*line.split(), horn="paper", skin="#ffcfa4", wind="#b8ffe4")

# Runes: an outline for each kind of stone, in it one sign that glows.
STONES = {"power": "M64 8L100 26L110 66L92 106L64 120L34 108L18 68L28 26Z", "ward": "M42 10H88L116 38V88L88 116H42L12 88V38Z", "life": "M64 8C94 8 112 34 110 66C108 100 90 120 64 120C36 120 18 98 18 64C18 32 36 8 64 8Z"}
LIGHTS = {"red": "#ff4a3c #ffe08a", "orange": "#ff8a1c #fff0a0", "gold": "#f0b400 #fffbd0", "blue": "#1c7cff #b8f4ff", "cyan": "#12b8d8 #e0ffff", "violet": "#9a3cff #f0d0ff", "green": "#1cae4c #d8ff9a", "pink": "#f03c94 #ffe0f0"}
for line in """power power red M64 98V34M42 56L64 34L86 56M46 80H82
fang power orange M44 34C44 62 54 82 64 98C74 82 84 62 84 34M54 48L64 66L74 48
bolt power gold M76 30L48 68H80L54 102
flame power red M64 100C44 98 40 76 54 60C56 70 62 68 62 60C60 48 66 38 74 30C72 46 90 58 86 78C84 94 76 100 64 100Z
sun power gold M64 28V40M64 92V104M28 66H40M88 66H100M64 52A14 14 0 1 0 64 80A14 14 0 1 0 64 52
fury power orange M42 38L64 64L86 38M42 66L64 94L86 66
star power violet M64 32L73 54L96 57L79 72L84 95L64 83L44 95L49 72L32 57L55 54Z
arrow power pink M40 92L86 42M58 38H90V70
ward ward blue M64 32L96 64L64 96L32 64ZM64 52V76
shield ward cyan M40 38H88V64C88 82 76 92 64 98C52 92 40 82 40 64Z
wall ward gold M36 48H92M36 80H92M52 48V80M76 48V80M64 30V48M64 80V98
gate ward violet M42 98V58C42 32 86 32 86 58V98M64 98V68
anchor ward blue M64 32V96M40 70C42 88 54 96 64 96C74 96 86 88 88 70M48 48H80
wisdom ward pink M30 64C46 42 82 42 98 64C82 86 46 86 30 64ZM64 58V70
knot ward green M42 42H86V86H42ZM64 30L98 64L64 98L30 64Z
stone ward orange M46 92L38 62L54 38H80L92 62L84 92ZM54 38L66 62L84 92M66 62L38 62
life life green M64 98V64M64 72C40 74 34 58 36 42C54 40 64 52 64 72C64 52 76 42 92 44C94 60 84 72 64 72
harvest life gold M64 100V40M64 56C50 54 44 44 46 32C58 34 64 44 64 56C64 44 70 34 82 32C84 44 78 54 64 56M64 80C50 78 44 68 46 56C58 58 64 68 64 80C64 68 70 58 82 56C84 68 78 78 64 80
drop life cyan M64 30C82 54 88 64 88 76C88 90 78 98 64 98C50 98 40 90 40 76C40 64 46 54 64 30Z
moon life violet M78 36C54 34 42 50 42 66C42 86 58 98 80 94C66 86 62 76 62 66C62 54 66 44 78 36Z
wind life blue M34 52H78C94 52 92 32 78 36M34 68H88C102 68 102 90 86 88M34 86H62
spiral life gold M64 68C64 60 74 60 76 68C78 80 62 86 52 76C42 62 54 44 70 46C92 48 96 74 82 90
heart life red M64 96L40 70C32 52 52 38 64 54C76 38 96 52 88 70Z
wave life cyan M34 54C44 42 54 42 64 54C74 66 84 66 94 54M34 82C44 70 54 70 64 82C74 94 84 94 94 82""".splitlines():
    name, stone, light, sign = line.split(None, 3); full, pale = LIGHTS[light].split()
    icon("rune_"+name, "", [f"o {stone} {STONES[stone]}", f"i 19 {sign}", f"b full 12 {sign}", f"b pale 5 {sign}", "l M25 54L31 36L40 27"], full=full, pale=pale)

for name in "lantern chalice hourglass shield spring boots book dice whetstone net crown umbrella pillow compass moonjar comb bell clock prism wick".split(): icon("artifact_"+name, "a_"+name)

family("""
currency_circuit_equipment plate core_shield line=#b8d4ff
currency_circuit_skill plate core_star line=#d8a0ff
currency_circuit_support plate core_heart line=#ffa0d0
currency_circuit_enchant plate core_leaf line=#a8f08a
currency_kit_extra case case_rune body=teal
currency_skill_piece piece_skill
currency_pet_parts paw fur=orange
currency_cash cash
currency_talent talent
currency_artifact_piece shard
currency_event_1 flower
currency_event_2 maple
currency_event_3 snow_coin""")
icon("coupon_skill", "", ["= ticket rotate(-16 64 64)", "= core_star translate(35 35) rotate(-16 29 29) scale(.46)"], body="blue", seal="night")
icon("coupon_pet", "", ["= ticket rotate(-16 64 64)", "= paw translate(38 36) rotate(-16 26 28) scale(.42)"], body="orange", seal="paper", fur="leather")
for name, body, seal, sign in (("arena", "steel", "paper", "swords"), ("arsenal", "red", "gold", "blade"), ("sages", "green", "paper", "tree"), ("fallen_angel", "violet", "night", "wing"),
                               ("treasure", "amber", "white", "coin"), ("destiny", "ice", "night", "star"), ("trial", "iron", "night", "column")):
    icon("ticket_"+name, "", ["= ticket rotate(-16 64 64)", f"= seal_{sign} rotate(-16 64 64)"], body=body, seal=seal)

# Wings bear the names of their figures; woken ones shine.
for name, drawing, roles in (("wings", "feather", "wing=white gem=aether"), ("wings_ember", "feather", "wing=orange gem=amber"), ("wings_forest", "feather", "wing=green gem=pink"), ("wings_night", "feather", "wing=night gem=gold"),
        ("wings_drake", "drake", "wing=red bone=night gem=gold"), ("wings_drake_frost", "drake", "wing=ice bone=steel gem=sapphire"), ("wings_drake_moss", "drake", "wing=lime bone=leather gem=amber"), ("wings_drake_gold", "drake", "wing=gold bone=ruby gem=ruby"),
        ("wings_fairy", "fairy", "wing=ice low=pink gem=gold"), ("wings_fairy_dawn", "fairy", "wing=amber low=red gem=gold"), ("wings_fairy_leaf", "fairy", "wing=lime low=gold gem=leather"), ("wings_fairy_night", "fairy", "wing=violet low=teal gem=gold")):
    icon(name, "wings_"+drawing, **dict(r.split("=") for r in roles.split()))
    icon("wakeup_"+name, "", ["f #ffe27a M64 0L74 38L98 8L92 44L126 34L102 60L128 78L94 78L108 110L78 92L64 128L50 92L20 110L34 78L0 78L26 60L2 34L36 44L30 8L54 38Z", "= wings_"+drawing, "* 64 26 12", "* 106 108 9", "* 20 110 8"], **dict(r.split("=") for r in roles.split()))

family("""
recovery st_recovery
skill st_skill
exp_gain st_exp
luck st_item
move st_boot
cooldown st_cooldown
boss_damage st_boss
monster_damage st_monster
penetration st_pierce
payload st_weight
super_crit st_crit2
hyper_crit st_crit3
damage_taken st_less
attack_speed st_haste
enchant_gain st_scroll""", prefix="stat_")
family("""
exp exp
product_icon_remove_ad no_ad
icon_cs_product headset
icon_shop_menu_normal basket
icon_shop_menu_ad ad
icon_shop_menu_mileage medal metal=teal
gold_1_small medal metal=gold
silver_2_small medal metal=steel
bronze_3_small medal metal=bronze
glow_box chest_glow
box chest
text_key_name_product_502_1_items hoard
text_key_name_product_502_2_items hoard ruby=amethyst
google_logo door box=green bow=lime
appstore_logo door box=blue bow=ice""")

# What the shop sells: ever more rubies, boxes packed for a day or a month, and offers.
for n in range(1, 7): icon(f"ruby_{n}", f"rubies_{n}", gem="ruby")
family("""
package_lamplighter w_lamplighter
package_forge w_forge
package_no_ads w_quiet
pass w_pass
festival w_festival
first_purchase w_first fur=leather
icon_first_chance w_up
icon_second_chance w_again gem=ruby""")
for name, box, core in (("summon", "pink", "heart"), ("growth", "blue", "star"), ("fate", "green", "leaf")): icon("package_"+name, "w_lunch", [f"= core_{core} translate(25 -4) scale(.6)"], box=box)

# Classes of abilities and artifacts, in the colours in which their names are written, and what an empty place on the body waits for.
for n, (name, metal, gem) in enumerate((("normal", "stone", "white"), ("rare", "green", "emerald"), ("hero", "blue", "sapphire"), ("legend", "violet", "amethyst"), ("ancient", "gold", "amber"), ("mystic", "red", "ruby"))):
    icon("class_"+name, "crest badge" if n > 2 else "badge", SPARKLE[:max(0, n-3)], metal=metal, gem=gem, trim="gold")
for name, drawing in (("helmet", "helmet_2"), ("armor", "armor_2"), ("ring", "ring_2"), ("neckless", "necklace_2"), ("wing", "wings_feather"), ("costume", "cloak"), ("pet", "paw")):
    icon("slot_frame_icon_"+name, drawing, **{role: "rest" for role in "metal trim cloth gem wing fur".split()})

# ---------------------------------------------------------------- pictures of figures: costumes and mounts
sys.path.insert(0, os.path.join(SPRITES, "..", "figures", "tools"))
import preview as figures

def portrait(name, box, without=(), only=None):
    """A figure as it stands in its drawing, or a part of it."""
    f = figures.Figure.load(name); body = ""
    for slot, looks in f.groups.items():
        look = f.looks.get(slot, "")
        if (only is None or slot in only) and slot not in without and looks.get(look): body += looks[look]
    body = re.sub(r'\s+xmlns="[^"]+"', "", body); names, defs = {}, ""
    paints = []
    while f: paints += f.defs; f = f.base           # a face that is inherited is painted with its owner's colours
    for d in paints:
        i = re.search(r'id="([^"]+)"', d)[1]
        if f"#{i})" in body: names[i] = i.rsplit("_", 1)[-1]; defs += re.sub(r'\s+xmlns="[^"]+"', "", d).replace(i, names[i]).strip()
    for i, short in names.items(): body = body.replace(f"#{i})", f"#{short})")
    body = re.sub(r' stroke-line(join|cap)="round"', "", body).replace(" />", "/>")
    w, h = box.split()[2:]
    return f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{box}" width="{w}" height="{h}" stroke-linejoin="round" stroke-linecap="round">\n<defs>{defs}</defs>\n{body}\n</svg>\n'

HEAD = ("ear_f", "ear_b", "hair_b", "scarf", "head", "face", "hair", "tuft", "neck", "mane", "horn")
COSTUMES = "hero hero_fox hero_wizard hero_knight hero_king hero_forest hero_pirate hero_cat hero_frost hero_sun fox_ember fox_night".split()
MOUNTS = [a+b for a in ("lion", "unicorn") for b in ("", "_ember", "_forest", "_night", "_gold")]+["lion_rose", "unicorn_frost"]
for name in COSTUMES:
    tall = {"hero_wizard": -16, "hero_pirate": 4, "hero_sun": 16, "hero_cat": 18}.get(name, 26); side = 238-tall
    ICONS[name] = ("portraits", lambda n=name, y=tall, s=side+26: portrait(n, f"{200-s/2:g} {y} {s} {s}", only=HEAD+("torso", "pad", "arm_f")))
    ICONS["slot_"+name] = ("portraits", lambda n=name, y=tall, s=side: portrait(n, f"{200-s/2:g} {y} {s} {s}", only=HEAD))
    ICONS["main_"+name] = ("portraits", lambda n=name: portrait(n, "118 74 160 160", only=HEAD+("torso", "pad", "arm_f")))
for name in MOUNTS:
    ICONS["pet_"+name] = ("portraits", lambda n=name: portrait(n, "226 88 204 204" if n[0] == "l" else "226 14 240 240", only=HEAD))
    ICONS["big_pet_"+name] = ("portraits", lambda n=name: portrait(n, "20 60 420 320" if n[0] == "l" else "20 10 450 370", without=("rider",)))

# ---------------------------------------------------------------- writing
def sheet(names, out):
    """What was made, at 96 and at 40 pixels, on the dark and on a light ground."""
    with tempfile.TemporaryDirectory() as tmp:
        body, per = "", 16; rows = -(-len(names)//per)
        for j, name in enumerate(names):
            folder, make = ICONS[name]; open(f"{tmp}/{j}.svg", "w", encoding="utf-8").write(make()); x, y = j % per*100, j//per*160
            body += f'<image href="file://{tmp}/{j}.svg" x="{x+2}" y="{y+2}" width="96" height="96"/><image href="file://{tmp}/{j}.svg" x="{x+6}" y="{y+102}" width="40" height="40"/><rect x="{x+50}" y="{y+100}" width="46" height="44" fill="#e4ecd8"/><image href="file://{tmp}/{j}.svg" x="{x+53}" y="{y+102}" width="40" height="40"/><text x="{x+3}" y="{y+156}" font-size="9.5" font-family="sans-serif" fill="#fff">{name[:19]}</text>'
        open(tmp+"/s.svg", "w", encoding="utf-8").write(f'<svg xmlns="http://www.w3.org/2000/svg" width="{per*100}" height="{rows*160}"><rect width="100%" height="100%" fill="#4a4a84"/>{body}</svg>')
        subprocess.run(["rsvg-convert", "--unlimited", tmp+"/s.svg", "-o", out], check=True)

if __name__ == "__main__":
    a = sys.argv[1:]; out = a.pop(a.index("-sheet")+1) if "-sheet" in a else None; a = [n for n in a if n != "-sheet"]
    chosen = [n for n in ICONS if not a or any(re.fullmatch(p.replace("*", ".*"), n) for p in a)]
    if out: sheet(chosen, out)
    else:
        for n in chosen:
            folder, make = ICONS[n]; os.makedirs(os.path.join(SPRITES, folder), exist_ok=True)
            open(os.path.join(SPRITES, folder, n+".svg"), "w", encoding="utf-8").write(make())
        print(len(chosen), "written")
