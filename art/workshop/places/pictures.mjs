// A place for every game, in the order of the catalogue: the line to begin its background with.
//
//     art/sheet art/workshop/places /tmp/places.png [NUMBER]

import {
    calmWood,
    cave,
    coast,
    desert,
    field,
    glade,
    hall,
    highAir,
    lawn,
    metalPlates,
    moonscape,
    mountains,
    paving,
    picture,
    place,
    pond,
    reuse,
    room,
    sea,
    shore,
    stage,
    starrySky,
    tableTop,
    town,
    valley,
    wall,
} from '#workshop';

const plates = options =>
    [0, 512, 1024].map(x => [0, 512].map(y => place({ x, y }, reuse(metalPlates(options)))));

const PLACES = {
    'Raroz Uzi': () => valley(),
    Jigsaw: () => tableTop({ cloth: '#ec8f77' }),
    Didaridadiv: () => wall({ tone: '#1c5cab' }),
    'Dadizez Ade': () => lawn({ corners: 'flowers', tone: '#4f9a3c' }),

    'Vare Zedovadadiz': () => field({ crop: '#e6c267' }),
    'Rodir Adudud': () => wall({ of: 'boards', tone: '#8f4f78', time: 'night' }),
    'Do Zaderi Dura': () => mountains({ time: 'night', hue: -50, snow: 0 }),
    'Dezuv Avodu': () => mountains({ snow: 1, fullness: 0.6 }),

    'Dudavez Adez': () => sea({ hue: -16 }),
    Pipering: () => wall({ of: 'boards', tone: '#b3632c', time: 'night' }),
    Decalcomanie: () => tableTop({ wooden: '#a5a06a' }),
    'Dovedo Verevoz': () => lawn({ corners: 'flowers' }),

    'Twinkle Stars': () => starrySky({ land: 200 }),
    "Rezizozo'z Uziruzi": () => field({ crop: '#4f9a72' }),
    'Duze Rivuz': () => tableTop({ cloth: '#5aacf8' }),
    'Raduzi Riridid': () => desert({ time: 'dusk', hue: 6 }),

    'Dovu Viriziz': () =>
        room({ hue: 110, things: 'birthday-cake cupcake pie doughnut custard pancakes'.split(' ') }),
    'Zuzirud Edirid': () => field({ crop: '#e3bf4c' }),
    'Vivaz Avuvezov': () => starrySky({ hue: -34 }),
    'Ziza Zuvavu': () => wall({ of: 'bricks', tone: '#a8443a' }),

    'Add Up Hurry Up': () => glade({ hue: -60 }),
    'Rirav Eruda': () => room({ hue: 220, things: 'teddy-bear rocket drum yo-yo kite robot'.split(' ') }),
    'Zuzev Urudoz': () => lawn({ corners: 'flowers', tone: '#8cc84b' }),
    'Rizi Vadadezov': () => stage({ tone: '#78506d', second: '#e8b848' }),

    'Treasure Hunt': () => plates(),
    Snake: () => lawn({ tone: '#5aa531', stripes: true }),
    'Word Search': () => hall({ tone: '#dcdff2' }),
    'Vuzorev Ovovev': () => sea(),

    'Radi Ziz Idedov': () => wall({ tone: '#a33550', time: 'night' }),
    'Vida Rezador': () => town(),
    'Zeriro Rudid': () => wall({ of: 'boards', tone: '#d9a83a' }),
    'Revivodo Zavere': () => desert({ far: 'mesas' }),

    'Redu Ruzirav': () => lawn({ tone: '#2f8a4b', stripes: true, corners: '', time: 'dusk' }),
    'Frog Bounce': () => pond({ time: 'dusk', hue: 10 }),
    'After School': () => lawn({ tone: '#4fab3c' }),
    'Zered Odazadarad': () => coast({ cliffs: true, fullness: 0.5 }),

    'Ror Evad': () => town({ time: 'night' }),
    'Vozezo Ruze': () => moonscape({ hue: 45 }),
    'Reroza Dedev': () => valley({ time: 'dusk' }),
    Suitcase: () => tableTop({ cloth: '#f8d978' }),

    'Vizave Dorozuv': () => tableTop({ wooden: '#f3dca0' }),
    'Davirud Eve': () => lawn({ tone: '#669a41' }),
    'Zirezid & Ivuz': () => paving({ tone: '#3c6db4', second: '#dfe6f4' }),
    'Rir Uru': () => tableTop({ cloth: '#b5a83a' }),

    'Vivu Zured': () => room({ time: 'night', hue: 200, things: [] }),
    'Pop Words': () => stage({ tone: '#007db5', second: '#fff68c', time: 'day' }),
    'Raze Deriz': () => wall({ of: 'boards', tone: '#c9562b', time: 'night' }),
    'Ravi Rov Ira': () => glade({ hue: 90, fullness: 0.35 }),

    'Birthday Gifts': () => tableTop({ cloth: '#f4a3b8' }),
    'Zuzazovuvuv Arod': () => shore(),
    'Word Bubble': () => sea({ time: 'night', hue: -18 }),
    'Dovu Ziviv': () => tableTop({ cloth: '#cb4331' }),

    'Vuderud Ivedov': () => room({ hue: 12 }),
    'Zevazed Arudiz': () => field({ crop: '#a9714a' }),
    'Zora Riduro': () => paving({ tone: '#e6e8d4', second: '#cfd6b4', side: 160 }),
    'Zori Didozo': () => mountains(),

    'Zudedava Vedad': () => starrySky({ fullness: 0.6, land: 160 }),
    'Vizazi Rizuv': () => pond({ hue: -30 }),
    'Viz Azu Rerazor': () => tableTop({ cloth: '#3a5a94' }),
    'Didevi Vuvari': () => paving({ tone: '#a9c47a', second: '#9cba6c', side: 80 }),

    "King's Way": () => pond({ hue: 8 }),
    'Duved Ezore': () => cave(),
    'Vuvovozaz Ovazu': () => wall({ of: 'logs', tone: '#d59d4d', time: 'night' }),
    'Daz Ozezuv': () => coast(),

    'Didev Arer': () => wall({ of: 'tiles', tone: '#c92a58' }),
    'Razed Eduduve': () => tableTop({ cloth: '#f7e8c4' }),
    'Zada Dizadi': () => lawn({ corners: '' }),
    'Rozuv Uzivirar': () => calmWood('#3cbb92'),

    'Vurivuv Eraz': () =>
        room({ fullness: 0.2, things: 'test-tube microscope alembic books petri-dish telescope'.split(' ') }),
    'Duzovu Zozer': () => paving({ tone: '#d0794c', second: '#c46e44', side: 160 }),
    'Rozur Ozivorud': () => shore({ water: 0.5 }),
    'Dodado Dido': () => tableTop({ cloth: '#fae89d' }),

    'Bug Catcher': () => field({ crop: '#ecbc2c' }),
    'Rido 13': () => tableTop({ cloth: '#2b8a3a', time: 'night' }),
    'Zavaz Adevaz': () => moonscape({ ground: '#e8eefc', hue: 10 }),
    'Zero Deride': () => highAir({ hue: -26 }),

    'Reru7 Roza': () => coast({ time: 'night', hue: -20 }),
    'Physics Test': () => valley({ seed: 9 }),
    'Ridori Rovira': () => highAir({ time: 'dusk', hue: 10 }),
    'Zove Rada': () => stage(),
};

export const Places = Object.fromEntries(
    Object.entries(PLACES).map(([name, draw], i) => [`${i + 1} ${name}`, picture(1280, 960, draw())]),
);
