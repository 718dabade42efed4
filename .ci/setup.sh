# What the commands share: finding or installing what the system lacks, building, a screen without a monitor.
# Sourced with the repository as working directory.

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_SKIP_FIRST_TIME_EXPERIENCE=1
# Where ldconfig lies: on Debian only root looks there by itself.
PATH=$PATH:/usr/sbin:/sbin
configuration=Release
log=out/setup.log

say() { printf '%s\n' "$*" >&2; }

# Debian's names. The build fetches its libraries over HTTPS; the game draws with OpenGL and with these fonts.
playing="ca-certificates libgl1 libgl1-mesa-dri libglx-mesa0 libx11-6 libxext6 libxcursor1 libxfixes3 libxi6 libxrandr2 libfontconfig1 fonts-woowa-bm fonts-wqy-microhei fonts-motoya-l-maruberi"

sdk() { dotnet --list-sdks 2>/dev/null | grep -q '^10\.'; }

# Ubuntu has the SDK among its packages, Debian has not.
sdk_package() { sdk || apt-cache search --names-only '^dotnet-sdk-10\.0$' | cut -d' ' -f1; }

# Sees to the packages and the SDK. Where they can't be installed it says in one line what to do.
need() {
    mkdir -p out 2>/dev/null
    (: >>out/lock) 2>/dev/null || { say "You can't write to $PWD. To make it yours: sudo chown -R $(id -un) '$PWD'"; exit 1; }
    # Of two terminals, one installs and builds at a time.
    exec 9>out/lock
    command -v flock >/dev/null && ! flock -n 9 && say "Waiting for the other terminal" && flock 9
    # Microsoft's script puts it there.
    sdk || PATH=$HOME/.dotnet:$PATH
    [ "$(uname)" != Linux ] || packages "$@"
    sdk || { say "Please install the .NET 10 SDK: https://dotnet.microsoft.com/download"; exit 1; }
    # Without fonts the letters look different; without these two nothing is drawn at all.
    [ -z "$missing" ] || { ldconfig -p | grep -q libGL.so.1 && ldconfig -p | grep -q libfontconfig.so.1; } || exit 1
}

packages() {
    if ! command -v apt-get >/dev/null; then
        ldconfig -p 2>/dev/null | grep -q 'libGL.so.1' || say "Please install OpenGL (libGL.so.1), fontconfig and the fonts BM JUA and BM DoHyeon."
        return
    fi
    missing=
    for package in "$@"; do
        dpkg-query -W -f='${db:Status-Status}\n' "$package" 2>/dev/null | grep -qx installed || missing="$missing $package"
    done
    # Two libraries that .NET needs carry their versions in the names of their packages. These bring them along.
    ldconfig -p | grep -q libicu || missing="$missing icu-devtools"
    ldconfig -p | grep -q libssl || missing="$missing openssl"
    [ -n "$missing$(sdk_package)" ] || return

    # Asks for a password only who may install, and only at a terminal.
    if [ "$(id -u)" = 0 ]; then
        as=
    elif sudo -n true 2>/dev/null || { [ -t 0 ] && id -nG | grep -qw sudo && say "sudo asks for your password to install what the game needs." && sudo -v; }; then
        as=sudo
    else
        say "Please let an administrator run: apt-get install" $missing $(sdk_package)
        return
    fi
    apt="$as env DEBIAN_FRONTEND=noninteractive apt-get -o DPkg::Lock::Timeout=600"
    $apt update >"$log" 2>&1
    missing="$missing $(sdk_package)"
    say Installing $missing
    failed=
    for package in $missing; do
        $apt install -y --no-install-recommends -o Dpkg::Options::=--force-confold "$package" >>"$log" 2>&1 || failed="$failed $package"
    done
    [ -z "$failed" ] || say "Could not install$failed, see $log"
}

# Quiet unless something is wrong or it takes long. A machine without the library of letters builds and plays all the same.
build() {
    [ "$(uname)" != Linux ] || ldconfig -p 2>/dev/null | grep -q libicuuc || export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
    [ -e game/bin ] || say "Building for the first time, which takes a minute or two"
    # The SDK and the game keep their things at home.
    [ -w "$HOME" ] || export HOME="$PWD/out"
    if ! dotnet build "$1" -c $configuration -v quiet -clp:"ErrorsOnly;NoSummary" -nodeReuse:false >out/build.log 2>&1 9>&-; then
        if grep -q NU1301 out/build.log; then
            say "The first build fetches libraries from NuGet, which can't be reached; out/build.log tells more."
        elif grep -q 'No space left' out/build.log || ! echo 2>/dev/null >out/lock; then
            say "The disk is full. The game and the libraries that it is built with take 1.5 GB."
        else
            cat out/build.log >&2
        fi
        exit 1
    fi
    exec 9>&-
}

game() { dotnet "game/bin/$configuration/net10.0/Lanternfall.dll" "$@"; }

# A screen in memory, drawn by the processor, until the calling script ends.
virtual_screen() {
    command -v Xvfb >/dev/null || return 0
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
