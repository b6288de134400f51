// What the policy document says beyond the activities' own data documents.

// Every activity by its number, from 1. Its folder is CATEGORY/CLASS in small letters. One that has no code
// yet is left out of the app.
export const ACTIVITIES = `
    attention RarozUzi, composition Jigsaw, imagination MissingBlock, memory FeedingBee, observation Differences,
    reasoning RodirAdudud, space DoZaderiDura, thinking ZeridiZerera, attention ZuredarIduv, composition Pipering,
    imagination Decalcomanie, memory InsectFriends, observation TwinkleStar, reasoning DizivudeVirazod,
    space DuzeRivuz, thinking RaduziRiridid, space DovuViriziz, attention ZuzirudEdirid, reasoning VivazAvuvezov,
    thinking ZizaZuvavu, composition AddUp, imagination ColorMatch, observation FastClick, memory SameSymbol,
    composition TreasureHunt, imagination Snake, observation WordSearch, attention VazidArida, reasoning ZoziRuzev,
    space RizuzAviRidezo, thinking ZeriroRudid, memory RailroadMap, thinking ReduRuzirav, composition FrogBounce,
    imagination HomewardTrain, space ZeredOdazadarad, reasoning DizareZuzerivava, attention VozezoRuze,
    observation LonelyGhost, memory Suitcase, reasoning DidezIdez, imagination ParkingLot, thinking RoduvadIziRozo,
    observation EyeSpy, attention VivuZured, composition PopWords, memory FindTwins, space RovuZevOzavu,
    composition Collapse, reasoning ZadiRerov, observation PopWords2, attention DovuZiviv, space ZurirAzaDodado,
    imagination VeggiRabbit, thinking DurudoRoza, memory MemoryArtist, thinking VadidAdu, attention VizaziRizuv,
    observation ButtonCuts, imagination DoubleDelivery, composition PuzzleBall, reasoning DareroDaroz,
    memory DerevazIrazu, space RuvudOdariz, attention RovodOzezEduv, composition SweetyMahjong,
    imagination FreeJelly, memory BrainPatterns, reasoning DorazuzIdozori, space Vezuvavo, observation TileMaster,
    thinking DodadoDido, composition TrapTheBug, attention Rido13, memory BonteWinter, attention ZeroDeride,
    attention Reru7Roza, space PhysicsTest, reasoning RidoriRovira, thinking ZoveRada`
    .split(',')
    .map(entry => entry.trim().split(' '))
    .map(([category, name], index) => ({
        no: index + 1,
        category,
        name,
        folder: `${category}/${name.toLowerCase()}`,
    }));

// So many, one for each talent, make the fit test.
export const FIT_TEST = 8;

// Playable, but in no curriculum and no fit test.
export const PROTOTYPES = ['BonteWinter', 'ZeroDeride', 'Reru7Roza', 'PhysicsTest', 'RidoriRovira', 'ZoveRada'];

// Results are kept under the class name, but for those first published under another.
export const FIRST_NAMES = {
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
                captions: ['Kestrel이 마음에 드시나요?', '스토어에 남겨 주신 한마디가', '다른 분들께 도움이 됩니다.'],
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

export const GUIDE = [
    'Five small games a day keep your mind on its toes.',
    'A new kind of puzzle wakes up a new corner of your brain.',
    'Slow and right beats fast and wrong. Speed comes by itself.',
    'Tired eyes? Look out of the window, then play one more.',
    'Yesterday’s best score is today’s warm-up.',
    'The game you like least is often the one that helps you most.',
];
