#!/bin/sh
# Draws the pictures in this folder anew.
cd "$(dirname "$0")/.." || exit 1
shot() {
    name=$1 after=$2
    shift 2
    ./shot Stage "docs/$name.jpg" --after "$after" --with "critical=0.3 wings pet skills=1010,1015,1014,1009,1001,1005 $*"
}
./shot TitleReady docs/lanternfall.jpg
shot wave 21.85 at=5-8 level=66 sword=6 hero=hero_fox hits=8
shot entrance 8 at=2-12 level=24 sword=5 hero=hero_cat call gauge=1
shot boss 12.35 at=9-15 level=72 sword=8 hero=hero_knight call gauge=1 hits=14
shot result 16 at=4-9 level=40 sword=4 hero=hero_frost call gauge=1 hits=3
./shot WingPopup docs/wings.jpg
./shot PetPopup docs/pets.jpg
./shot SummonResult docs/summon.jpg
./shot StampBook docs/stamps.jpg
