// The part of the policy document that doesn't come from the activities' own data documents.

// Every activity: its number, category and class, and what the player does. Its folder is CATEGORY/CLASS in
// lower case.
const GAMES = `
     1 attention RarozUzi: hop 2 pillars or 3
     2 composition Jigsaw: put a picture together
     3 imagination MissingBlock: find the picture's missing block
     4 memory FeedingBee: feed each bee once
     5 observation Differences: find where two pictures differ
     6 reasoning RodirAdudud: complete a clock's symbols
     7 space DoZaderiDura: remember where the condor was
     8 thinking ZeridiZerera: make a number from three
     9 attention ZuredarIduv: follow the middle fish
    10 composition Pipering: close a loop of pipes
    11 imagination Decalcomanie: copy a symmetric picture
    12 memory InsectFriends: tap no insect twice
    13 observation TwinkleStar: spot the odd star
    14 reasoning DizivudeVirazod: plant seeds by the rules
    15 space DuzeRivuz: find the middle saucer's twin
    16 thinking RaduziRiridid: fill a pyramid of sums
    17 space DovuViriziz: stack a cake's layers
    18 attention ZuzirudEdirid: clear the road of rocks
    19 reasoning VivazAvuvezov: fly from planet to planet
    20 thinking ZizaZuvavu: join connectors by pipes
    21 composition AddUp: find two that add up
    22 imagination ColorMatch: match colors with their names
    23 observation FastClick: touch flowers before they go
    24 memory SameSymbol: say whether a card repeats
    25 composition TreasureHunt: swap gems into threes
    26 imagination Snake: lead a snake to apples
    27 observation WordSearch: find words among letters
    28 attention VazidArida: swipe as each fish demands
    29 reasoning ZoziRuzev: find the genuine painting
    30 space RizuzAviRidezo: build bridges between roofs
    31 thinking ZeriroRudid: touch numbers in order
    32 memory RailroadMap: lay rails round remembered obstacles
    33 thinking ReduRuzirav: drop balls, keep the balance
    34 composition FrogBounce: swap frogs into threes
    35 imagination HomewardTrain: switch each car's way home
    36 space ZeredOdazadarad: draw the piggy's way home
    37 reasoning DizareZuzerivava: calculate the numbers of bombs
    38 attention VozezoRuze: shoot fuel that adds up
    39 observation LonelyGhost: find the ghost without twins
    40 memory Suitcase: repack a suitcase from memory
    41 reasoning DidezIdez: push stones off the board
    42 imagination ParkingLot: get a car out
    43 thinking RoduvadIziRozo: capture white pieces
    44 observation EyeSpy: tap what the words name
    45 attention VivuZured: jump until one piggy remains
    46 composition PopWords: spell words from falling letters
    47 memory FindTwins: remember cards, find pairs
    48 space RovuZevOzavu: fence in a fox
    49 composition Collapse: clear groups of equal gifts
    50 reasoning ZadiRerov: push seashells into hollows
    51 observation PopWords2: find a word's letters
    52 attention DovuZiviv: cut food into equal pieces
    53 space ZurirAzaDodado: stack a burger by recipe
    54 imagination VeggiRabbit: move veggies into threes
    55 thinking DurudoRoza: outrun a beetle through mazes
    56 memory MemoryArtist: repeat a tune that grows
    57 thinking VadidAdu: guide a dog by tiles
    58 attention VizaziRizuv: change lanes between boats
    59 observation ButtonCuts: cut off buttons in lines
    60 imagination DoubleDelivery: steer two riders at once
    61 composition PuzzleBall: slide rafts into a path
    62 reasoning DareroDaroz: number crystals for a robot
    63 memory DerevazIrazu: find two bears by outfit
    64 space RuvudOdariz: shoot goals on a beach
    65 attention RovodOzezEduv: drop donuts into a basket
    66 composition SweetyMahjong: clear pairs of free blocks
    67 imagination FreeJelly: lead a jelly through tubes
    68 memory BrainPatterns: remember which cards were flipped
    69 reasoning DorazuzIdozori: sort spheres into tubes
    70 space Vezuvavo: join flowers, fill the garden
    71 observation TileMaster: clear umbrellas in threes
    72 thinking DodadoDido: get five in a row
    73 composition TrapTheBug: surround a ladybug with pieces
    74 attention Rido13: pair cards that make 13
    75 memory BonteWinter: walk round a small planet
    76 attention ZeroDeride: push boxes off a balloon
    77 attention Reru7Roza: hit rocks by night
    78 space PhysicsTest: draw lines for a piggy
    79 reasoning RidoriRovira: shoot balls into threes
    80 thinking ZoveRada: an empty stage`;
export const ACTIVITIES = [...GAMES.matchAll(/(\d+) (\w+) (\w+):/g)].map(([, no, category, name]) => ({
    no: Number(no),
    category,
    name,
    folder: `${category}/${name.toLowerCase()}`,
}));

// The games up to this number, one per category, make up the fit test.
export const LAST_IN_FIT_TEST = 8;

// Games that can be played, but are in no curriculum and no fit test.
export const PROTOTYPES = [
    'BonteWinter',
    'ZeroDeride',
    'Reru7Roza',
    'PhysicsTest',
    'RidoriRovira',
    'ZoveRada',
];

// Results are saved under the class name, except for games first published under another name.
export const SAVED_NAMES = {
    Differences: 'ZaduDiradodaded',
    DizivudeVirazod: "Rezizozo'zUziruzi",
    MissingBlock: 'MissingBlocks',
    SweetyMahjong: 'SweetMahjong',
};

export const TEXTS = {
    mainmenu: { title: "TODAY'S WORKOUT", locales: { 'ko-KR': { title: '오늘의 운동' } } },
    allgames: { title: 'All Games', locales: { 'ko-KR': { title: '모든 게임' } } },
    todayworkout: { title: "Today's Workout", locales: { 'ko-KR': { title: '오늘의 운동' } } },
    bpi: {
        score: 'Your BPI',
        rank: 'World Rank',
        current: 'current',
        average: 'average',
        locales: { 'ko-KR': { score: '나의 BPI', rank: '세계 순위', current: '현재', average: '평균' } },
    },
    paused: { resume: 'Resume', restart: 'Restart', quit: 'Quit', howto: 'How To Play' },
    activity: { bestscore: 'My Best Score', next: 'Next', skip: 'Skip Tutorial', play: 'Play' },
    rateme: {
        messages: [
            {
                language: 'en-US',
                submit: 'Rate',
                cancel: 'Later',
                captions: ['Do you like Kestrel?', 'A few words in the store', 'help others to find it.'],
            },
            {
                language: 'ko-KR',
                submit: '평가하기',
                cancel: '나중에',
                captions: [
                    'Kestrel이 마음에 드시나요?',
                    '스토어에 남겨 주신 한마디가',
                    '다른 분들께 도움이 됩니다.',
                ],
            },
        ],
    },
    update: {
        messages: [
            {
                language: 'en-US',
                submit: 'Update',
                cancel: 'Later',
                captions: ['A new Kestrel is here.', 'It brings new games', 'and keeps your progress.'],
            },
            {
                language: 'ko-KR',
                submit: '업데이트',
                cancel: '나중에',
                captions: ['새로운 Kestrel이 나왔습니다.', '새 게임이 추가되고', '기록은 그대로 유지됩니다.'],
            },
        ],
    },
};

export const CATCHPHRASES = [
    'Five small games a day keep your mind on its toes.',
    'A new kind of puzzle wakes up a new corner of your brain.',
    'Slow and right beats fast and wrong. Speed comes by itself.',
    'Tired eyes? Look out of the window, then play one more.',
    'Yesterday’s best score is today’s warm-up.',
    'The game you like least is often the one that helps you most.',
];
