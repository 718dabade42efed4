# What the commands share: finding or installing what the system lacks, building, a screen without a monitor.
# Sourced with the repository as working directory.

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_SKIP_FIRST_TIME_EXPERIENCE=1
# Where ldconfig lies: on Debian only root looks there by itself.
PATH=$PATH:/usr/sbin:/sbin
configuration=Release
log=out/setup.log

say() { printf '%s\n' "$*" >&2; }

# Debian's names. The game draws with OpenGL and with these fonts.
playing="libgl1 libgl1-mesa-dri libglx-mesa0 libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 libfontconfig1 fonts-woowa-bm fonts-wqy-microhei fonts-motoya-l-maruberi"

# Installs the packages that are missing, without questions. Where that can't be done it says in one line what to install.
need() {
    command -v dotnet >/dev/null || { say "Please install the .NET 10 SDK: https://dotnet.microsoft.com/download"; exit 1; }
    mkdir -p out
    [ "$(uname)" = Linux ] || return 0
    if ! command -v apt-get >/dev/null; then
        ldconfig -p 2>/dev/null | grep -q 'libGL.so.1' || say "Please install OpenGL (libGL.so.1), fontconfig and the fonts BM JUA and BM DoHyeon."
        return 0
    fi
    missing=
    for package in "$@"; do
        dpkg-query -W -f='${db:Status-Status}\n' "$package" 2>/dev/null | grep -qx installed || missing="$missing $package"
    done
    for library in libicu libssl; do
        ldconfig -p | grep -q $library || missing="$missing $library"
    done
    [ -n "$missing" ] || return 0
    as=
    if [ "$(id -u)" != 0 ]; then
        sudo -n true 2>/dev/null || { say "Please install:$missing"; return 0; }
        as="sudo -n env DEBIAN_FRONTEND=noninteractive"
    fi
    say "Installing$missing"
    export DEBIAN_FRONTEND=noninteractive
    $as apt-get update >"$log" 2>&1
    for package in $missing; do
        # The libraries that .NET itself needs carry their versions in their names.
        case $package in libicu|libssl) package=$(apt-cache search --names-only "^$package[0-9]+(t64)?\$" | cut -d' ' -f1 | tail -1) ;; esac
        $as apt-get install -y --no-install-recommends -o Dpkg::Options::=--force-confold "$package" >>"$log" 2>&1 || say "Could not install $package, see $log"
    done
}

# Quiet unless something is wrong or it takes long. A machine without the library of letters builds and plays all the same.
build() {
    [ "$(uname)" != Linux ] || ldconfig -p 2>/dev/null | grep -q libicuuc || export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
    [ -e out/build.log ] || say "Building for the first time, which takes a minute or two"
    dotnet build "$1" -c $configuration -v quiet -clp:"ErrorsOnly;NoSummary" -nodeReuse:false >out/build.log 2>&1 || { cat out/build.log >&2; exit 1; }
}

game() { dotnet "game/bin/$configuration/net10.0/Lanternfall.dll" "$@"; }

# A screen in memory, drawn by the processor, until the calling script ends.
virtual_screen() {
    [ "$(uname)" = Linux ] || return 0
    export LIBGL_ALWAYS_SOFTWARE=1
    unset WAYLAND_DISPLAY
    number=$(mktemp)
    Xvfb -displayfd 3 -screen 0 2560x1440x24 -nolisten tcp 3>"$number" >>"$log" 2>&1 &
    screen=$!
    trap 'kill $screen 2>/dev/null; rm -f "$number"' EXIT
    for _ in $(seq 100); do
        [ -s "$number" ] && break
        sleep 0.05
    done
    DISPLAY=:$(cat "$number")
    export DISPLAY
}
