# What ./play and ./test share: they bring in all that is missing, and do nothing when nothing is.
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
mkdir -p .cache/built

say() { echo "$*" >&2; }

# install WHAT-FOR PACKAGE…: through apt as root; everybody else is told the command
install() {
    local what=$1; shift
    if ! command -v apt-get >/dev/null; then say "Missing for $what, in Debian's words: $*"; return 1; fi
    if [ "$(id -u)" != 0 ]; then say "Missing for $what: sudo apt-get install $*"; return 1; fi
    say "Installing what $what needs …"
    { apt-get update && DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends "$@"; } >.cache/apt.log 2>&1 </dev/null ||
        { say "apt can't install it: $(grep -m1 '^E:' .cache/apt.log)"; return 1; }
}

# changed STAMP FILE…: whether anything that is built from is newer than the last time
changed() {
    local stamp=.cache/built/$1; shift
    [ ! -e "$stamp" ] || [ -n "$(find "$@" \( -name bin -o -name obj -o -name '*.new' \) -prune -o -newer "$stamp" -print -quit 2>/dev/null)" ]
}

sdk() {
    command -v dotnet >/dev/null && return
    say "The .NET 10 SDK is missing: https://dotnet.microsoft.com/download"; exit 1
}

letters() {
    cmp -s package-lock.json node_modules/.installed && return
    command -v npm >/dev/null || install "the letters" npm || { say "Without npm there are no letters; playing on."; return; }
    say "Fetching the letters …"
    if npm ci --no-audit --no-fund >.cache/npm.log 2>&1 </dev/null; then cp package-lock.json node_modules/.installed
    else say "npm can't fetch the letters: $(grep -m1 -i 'err' .cache/npm.log)"; fi
}

libraries() {
    [ "$(uname)" = Linux ] || return 0
    [ -e .cache/built/libraries ] && return
    local found; found=$(ldconfig -p 2>/dev/null || /sbin/ldconfig -p)
    if ! grep -q libEGL.so.1 <<<"$found" || ! grep -q libGL.so.1 <<<"$found" || ! ls /usr/lib/*/dri/*_dri.so >/dev/null 2>&1; then
        install "the graphics" libgl1 libegl1 libgles2 libgl1-mesa-dri || return 0
    fi
    touch .cache/built/libraries
}

# only for the tests of the server's second database, which are skipped without it
postgres() { ls /usr/lib/postgresql/*/bin/initdb >/dev/null 2>&1 || install "the tests on PostgreSQL" postgresql || return 0; }

# build STAMP TARGET FILE…
build() {
    local name=$1 target=$2 stamp=.cache/built/$1; shift 2
    changed "$name" "$@" || return 0
    # made by the build, they would make their folder look changed after it
    find "$@" -name '*.csproj' | while read -r project; do mkdir -p "${project%/*}"/{bin,obj}; done
    say "Building $name …"
    touch "$stamp.new"
    if ! dotnet build "$target" -c Release -p:Pictures=no -v q -nodeReuse:false -clp:ErrorsOnly -clp:NoSummary >"$stamp.log" 2>&1 </dev/null; then
        grep -E "error" "$stamp.log" | sort -u | head -20 >&2
        say "The build of $target fails."; exit 1
    fi
    cp -p "$stamp.new" "$stamp" # not moved: another ./play may be building the same
}

pictures() {
    changed pictures art node_modules/.installed || return 0 # letters may come later
    build art art art Directory.Build.props
    say "Drawing the pictures …"
    touch .cache/built/pictures.new
    if dotnet art/bin/Release/net10.0/Art.dll pack >.cache/art.log 2>&1 </dev/null; then cp -p .cache/built/pictures.new .cache/built/pictures
    else say "Not all pictures could be drawn: $(tail -n 1 .cache/art.log)"; fi
}

# rehearse: makes machine code of the game, then goes through it once, unseen. So the runtime knows what else a player needs, and compiles it beside the title
rehearse() {
    export DOTNET_MultiCoreJitProfile=$PWD/.cache/built/rehearsal
    if [ ! .cache/built/rehearsed -nt .cache/built/game ]; then
        say "Rehearsing …"
        dotnet publish desktop -c Release --no-build -p:Pictures=no -o desktop/bin/ready -v q -nodeReuse:false >.cache/rehearsal.log 2>&1 </dev/null || return 0
        # where it can't be played unseen, the runtime compiles as it goes
        dotnet desktop/bin/ready/Mage.dll --rehearse >>.cache/rehearsal.log 2>&1 </dev/null || true
        touch .cache/built/rehearsed
    fi
    program=desktop/bin/ready
    export DOTNET_MultiCoreJitNoProfileGather=1
}
