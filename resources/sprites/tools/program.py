#!/usr/bin/env python3
"""Makes the icon of the game's program, game/Lanternfall.ico, out of the lantern that its window shows."""
import os, struct, subprocess

HERE = os.path.dirname(os.path.abspath(__file__)); SIDES = (16, 24, 32, 48, 256)
drawn = [subprocess.run(["rsvg-convert", "-w", str(side), os.path.join(HERE, "../icons/artifact_lantern.svg")], capture_output=True, check=True).stdout for side in SIDES]
with open(os.path.join(HERE, "../../../game/Lanternfall.ico"), "wb") as file:
    file.write(struct.pack("<3H", 0, 1, len(SIDES)))
    for n, side in enumerate(SIDES):
        # A side of 256 is written as 0.
        file.write(struct.pack("<4B2H2I", side % 256, side % 256, 0, 0, 1, 32, len(drawn[n]), 6+16*len(SIDES)+sum(map(len, drawn[:n]))))
    file.writelines(drawn)
