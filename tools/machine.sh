# What the two commands need of the machine. Sourced by ./play and ./test.
# Some type "sh play". On Debian and Ubuntu that isn't bash.
[ -n "${BASH_VERSION:-}" ] || exec bash "./${0##*/}" "$@"
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
# Where .NET belongs to root, its first command would complain about workloads, which nothing here needs.
export DOTNET_SKIP_WORKLOAD_INTEGRITY_CHECK=1
# Otherwise .NET needs the library ICU, which small systems lack.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
# Old guides for WSL set this. With it the drivers know only an OpenGL that is too old for the game.
unset LIBGL_ALWAYS_INDIRECT
# Old guides for .NET set the first, and programs that .NET has started inherit them all. They name the folder of one version, which may be gone or another
# one than ./play finds. Each kind of processor has its own DOTNET_ROOT_.
unset MSBuildSDKsPath MSBuildExtensionsPath ${!DOTNET_ROOT_*}
# Where there is no home to write to, the build tools keep their files here.
[ -w ~ ] || export DOTNET_CLI_HOME="$PWD/artifacts/home"

# At Ctrl+C only the build tools would end, and the script would go on with its next step.
trap 'exit 130' INT

say() { printf '%s\n' "$*" >&2; }

# Installs Debian packages where that is allowed, and says what to do where it is not.
install() {
    local as=
    [ "$(id -u)" -eq 0 ] || as=sudo
    if type apt-get $as > /dev/null 2>&1; then
        say "Installing: $*"
        $as apt-get update -qq > /dev/null
        # Some users may run nothing but apt-get through sudo. For them this is left out.
        local silent="env DEBIAN_FRONTEND=noninteractive"
        $as ${as:+-n} $silent true 2> /dev/null || silent=
        $as $silent apt-get install -y -qq --no-install-recommends "$@" > /dev/null && return
    fi
    say "Please install what is missing. On Debian and Ubuntu, as root: apt-get install $*"
    exit 1
}

# Two builds at once in one folder get in each other's way: the second waits for the first.
# The lock is on a file, because a folder on a network drive can't be locked. Some drives know no locks at all: there nobody waits.
one_at_a_time() {
    if flock tools/machine.sh true 2> /dev/null; then flock -o tools/machine.sh "$@"; else "$@"; fi
}

missing=()
# Not every user has the folder of ldconfig in the path.
has_library() { PATH="$PATH:/usr/sbin:/sbin" ldconfig -p 2> /dev/null | grep -q "$1"; }
need_library() { has_library "$1" || missing+=("${@:2}"); }

# The built game doesn't look for .NET in the path. A line of the list: "10.0.100 [/usr/share/dotnet/sdk]".
find_dotnet() {
    local dotnet
    # The first one in the path may be too old. Microsoft's install script puts .NET outside the path, and its installer for the Mac tells only new terminals.
    while read -r dotnet; do
        DOTNET_ROOT=$("$dotnet" --list-sdks | sed -nE 's|^[1-9][0-9]\.[^ ]* \[(.*).sdk].*|\1|p' | tail -n 1)
        [ -n "$DOTNET_ROOT" ] || continue
        export DOTNET_ROOT
        [ "$dotnet" = "$(type -P dotnet)" ] || PATH="${dotnet%/*}:$PATH"
        return 0
    done < <(type -aP dotnet; type -P ~/.dotnet/dotnet /usr/local/share/dotnet/dotnet)
    return 1
}

need_dotnet() {
    find_dotnet && return
    # Ubuntu has such a package, Debian has none: the player is asked for a password only where apt knows it. Root needs no password, and so tries it even
    # on a bare system, where apt has no list yet.
    if [ "$(id -u)" -eq 0 ] || apt-cache show dotnet-sdk-10.0 > /dev/null 2>&1; then
        say "Installing .NET, if this system has a package for it."
        (install dotnet-sdk-10.0) 2> /dev/null
        find_dotnet && return
    fi
    say "The .NET SDK is missing, version 10 or newer. Install the package dotnet-sdk-10.0, or see https://dotnet.microsoft.com/download"
    exit 1
}

need_libraries() {
    [ "$(uname)" = Linux ] || return 0
    # A bare system has no certificates, and .NET fetches no packages without them. If they can't be installed, the build is tried all the same:
    # they may lie elsewhere, or everything has been fetched before.
    [ -n "$(ls /etc/ssl/certs 2> /dev/null)" ] || (install ca-certificates)
    need_library libGL.so.1 libgl1 libgl1-mesa-dri
    need_library libX11.so.6 libx11-6
    need_library libXrandr.so.2 libxrandr2
    need_library libXinerama.so.1 libxinerama1
    need_library libXcursor.so.1 libxcursor1
    need_library libXi.so.6 libxi6
    [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || type Xvfb > /dev/null 2>&1 || missing+=(xvfb)
    [ ${#missing[@]} -eq 0 ] || install "${missing[@]}"
    # WSL plays its sound through Windows, but brings no library for it. Without one the game is silent, but runs, so nobody is asked for a password.
    # If one has just been given for the libraries above, sudo still knows it.
    [ -z "${PULSE_SERVER:-}" ] || has_library libpulse.so.0 || (
        sudo() { command sudo -n "$@" 2> /dev/null; }
        install libpulse0
    )
}

# Without a display the game is drawn on a virtual one; its picture can still be saved.
need_display() {
    [ "$(uname)" = Linux ] && [ -z "${DISPLAY:-}" ] && [ -z "${WAYLAND_DISPLAY:-}" ] || return 0
    # Xvfb picks a free number, and prints it as soon as it is ready. It ends with this script, however that ends, but not before: Ctrl+C reaches
    # everything that runs here, and a game whose screen has gone can't save.
    exec 3< <(exec setpriv --pdeathsig TERM setsid Xvfb -displayfd 1 -screen 0 1400x2000x24 -nolisten tcp -noreset 2> /dev/null)
    local number
    if read -r number <&3; then
        export DISPLAY=":$number"
        say "No display here: using a virtual screen ($DISPLAY)."
        return
    fi
    say "Could not open a virtual screen."
    exit 1
}

# GNOME shows a window's icon only where a file names the program. It notices a new file after some seconds, so this comes before the build.
need_icon() {
    [ -n "${WAYLAND_DISPLAY:-}" ] || return 0
    local folder=${XDG_DATA_HOME:-~/.local/share}/applications here=${PWD//\\/\\\\}
    { mkdir -p "$folder" && cat > "$folder/Quorin.desktop"; } 2> /dev/null << END
[Desktop Entry]
Type=Application
Name=Quorin
NoDisplay=true
StartupWMClass=Quorin
Path=$here
Exec=bash play
Icon=$here/src/Quorin/Quorin.png
END
}
