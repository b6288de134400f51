import {
    at,
    blurred,
    clipped,
    disc,
    downAt,
    figure,
    halo,
    line,
    lit,
    oval,
    path,
    picture,
    place,
    radial,
    radialAt,
    random,
    rect,
    reuse,
    shadowed,
    slant,
    tableTop,
    fullRect,
    wideBackground,
} from '#workshop';

const DISH_SIZE = 336,
    MIDDLE = DISH_SIZE / 2;
const around = (count, make) => Array.from({ length: count }, (_, i) => make((i * 360) / count, i));
// Food is drawn as one shape without shadow or holes, since the game counts its pixels.
const dish = (...content) =>
    picture(
        DISH_SIZE,
        DISH_SIZE,
        lit({ size: DISH_SIZE, edge: 0.55, depth: 0.3, light: 0.6 }, at(MIDDLE, MIDDLE, content)),
    );

// Random places in a disc, at least `gap` apart.
function scatteredPlaces(seed, count, radius, gap) {
    const chance = random(seed),
        places = [];
    for (let tries = 0; places.length < count && tries < 4000; ++tries) {
        const angle = chance() * 2 * Math.PI,
            distance = Math.sqrt(chance()) * radius;
        const [x, y] = [Math.cos(angle) * distance, Math.sin(angle) * distance];
        if (places.every(other => Math.hypot(other.x - x, other.y - y) > gap))
            places.push({ x: +x.toFixed(1), y: +y.toFixed(1), turn: Math.round(chance() * 360) });
    }
    return places;
}

const orange = () => {
    const segment = reuse(
        path(
            'M0 -14C12 -30 40 -96 36 -118Q34 -130 0 -131Q-34 -130 -36 -118C-40 -96 -12 -30 0 -14z',
            radialAt(0, -20, 120, '#ffc04a', '#ffa21f 55%', '#f58208'),
        ),
        line('M0 -34V-104M-9 -62L-17 -110M9 -62L17 -110', '#ffe0a0', 3, { opacity: 0.5 }),
    );
    return dish(
        disc(0, 0, 160, slant('#ffb03a', '#f68a12 50%', '#d9660a')),
        disc(0, 0, 147, '#fff0cf'),
        around(10, turn => place({ turn: turn + 9, scale: [0.9, 1.03] }, segment)),
        disc(0, 0, 10, '#fff0cf'),
    );
};

const dent = (x, y, r, light, dark) => [
    oval(x, y, r, r * 0.92, slant(dark, light)),
    line(
        `M${x - r * 0.8} ${y + r * 0.5}A${r} ${r * 0.92} 0 0 0 ${x + r * 0.86} ${y + r * 0.4}`,
        '#fff7c4',
        2.4,
        { opacity: 0.7 },
    ),
];
const cheese = () =>
    dish(
        rect(-160, -130, 320, 260, 34, slant('#ffe27a', '#ffcf45 50%', '#f2ac24')),
        rect(-148, -118, 296, 236, 26, slant('#ffec9c', '#ffd95c 60%', '#fbc43c')),
        [
            [-100, -66, 24],
            [-18, -80, 13],
            [60, -52, 30],
            [118, -86, 12],
            [-56, 6, 17],
            [14, 22, 21],
            [112, 26, 17],
            [-112, 62, 26],
            [-30, 82, 13],
            [66, 84, 22],
        ].map(([x, y, r]) => dent(x, y, r, '#f9c744', '#d98d18')),
    );
const cheeseWheel = () =>
    dish(
        disc(0, 0, 160, slant('#f0684a', '#d23c2c 50%', '#a32226')),
        disc(0, 0, 146, slant('#ffeda6', '#ffdc6a 55%', '#f4bd46')),
        disc(0, 0, 132, 'none', { stroke: '#fff6cc', 'stroke-width': 3, opacity: 0.6 }),
        scatteredPlaces(4, 15, 118, 44).map(({ x, y, turn }) =>
            dent(x, y, 7 + (turn % 12), '#f9ca50', '#dd981f'),
        ),
    );

const TOPPINGS = {
    salami: reuse(
        disc(0, 0, 25, slant('#e86a4a', '#c93a2c 55%', '#a3262a')),
        disc(0, 0, 20, '#d94a38'),
        [
            [-8, -7, 3.4],
            [7, -4, 2.6],
            [-2, 8, 3],
            [10, 9, 2.4],
            [-12, 5, 2],
        ].map(([x, y, r]) => disc(x, y, r, '#ffc9a8', { opacity: 0.8 })),
    ),
    olive: reuse(
        disc(0, 0, 12, '#4a4a3c'),
        disc(0, 0, 5, '#c9a050'),
        line('M-8 -4A9 9 0 0 1 3 -8.6', '#b8b890', 2.4),
    ),
    leaf: reuse(
        path('M0 -23C15 -13 16 10 0 21C-16 10 -15 -13 0 -23z', slant('#8ccf4c', '#4a9a2c')),
        line('M0 -16V16', '#cdeb92', 2),
    ),
    mushroom: reuse(
        path(
            'M-24 2C-24 -28 24 -28 24 2C24 9 9 9 8 6V20Q0 26 -8 20V6C-9 9 -24 9 -24 2z',
            slant('#fff6e2', '#d9bf98'),
        ),
        path('M-17 1C-15 -16 15 -16 17 1Q0 -7 -17 1z', '#a9855c', { opacity: 0.7 }),
    ),
    tomato: reuse(
        disc(0, 0, 25, '#d8341f'),
        disc(0, 0, 21, '#f4694a'),
        around(5, turn => place({ turn }, oval(0, -12, 5.6, 7, '#ffb08a'))),
    ),
};
const pizza = (seed, ...toppings) => {
    const chance = random(seed);
    const bubbles = around(22, turn => {
        const [angle, r] = [(turn * Math.PI) / 180, chance.between(6, 12)];
        return oval(Math.cos(angle) * 149, Math.sin(angle) * 149, r, r * 0.8, '#a8602a', {
            opacity: chance.between(0.12, 0.34),
        });
    });
    const toppingPlaces = scatteredPlaces(seed, 17, 112, 49);
    return dish(
        disc(0, 0, 162, slant('#f6cf8c', '#e0a558 50%', '#b97434')),
        bubbles,
        disc(0, 0, 139, '#c9432a'),
        disc(0, 0, 133, radial(0.4, 0.35, 0.75, '#ffe9a0', '#ffd468 60%', '#f4b246')),
        scatteredPlaces(seed + 9, 26, 120, 34).map(({ x, y, turn }) =>
            oval(x, y, 10 + (turn % 9), 7 + (turn % 5), '#fff3c4', { opacity: 0.55 }),
        ),
        toppingPlaces.map(({ x, y, turn }, i) =>
            shadowed(
                { x: 1.5, y: 3, blur: 1.6, alpha: 0.35 },
                place({ x, y, turn }, TOPPINGS[toppings[i % toppings.length]]),
            ),
        ),
    );
};

const CRUST = ['#f2bf78', '#d48b42 45%', '#9c5722'];
const slash = (x, y, length, turn) =>
    place(
        { x, y, turn },
        path(`M0 ${-length}Q15 0 0 ${length}Q-15 0 0 ${-length}z`, '#ffe3b0'),
        line(`M0 ${-length}Q15 0 0 ${length}`, '#8f4d1e', 3, { opacity: 0.6 }),
    );
const flour = seed =>
    scatteredPlaces(seed, 60, 92, 10).map(({ x, y, turn }) =>
        disc(x, y, 0.8 + (turn % 3), '#fffbe8', { opacity: 0.5 }),
    );
const loaf = () =>
    dish(
        rect(-160, -112, 320, 224, 84, slant(...CRUST)),
        rect(-140, -96, 280, 176, 74, radial(0.4, 0.3, 0.8, '#ffd596', '#e8a358 60%', '#cb813c00')),
        [-96, -32, 32, 96].map(x => slash(x, 0, 74, 18)),
        flour(3),
    );
const roundLoaf = () =>
    dish(
        disc(0, 0, 160, slant(...CRUST)),
        disc(-8, -12, 140, halo('#ffd596', '#e8a358 60%', '#cb813c00')),
        [-54, 0, 54].map(x => slash(x, 0, 112 - Math.abs(x) * 0.5, 0)),
        [-54, 0, 54].map(y => place({ turn: 90 }, slash(y, 0, 112 - Math.abs(y) * 0.5, 0))),
        flour(5),
    );

const STEAK =
    'M-150 -8C-152 -84 -92 -124 -10 -128C84 -132 158 -84 160 -6C162 66 104 124 14 128C-78 132 -148 74 -150 -8z';
const meat = () =>
    dish(
        path(STEAK, '#fbe3c8'),
        path(STEAK, radialAt(-40, -50, 240, '#e9785f', '#cf4a3d 50%', '#a92f31'), {
            transform: 'scale(.9 .88)',
        }),
        clipped(
            path(STEAK, '#000', { transform: 'scale(.88 .86)' }),
            line(
                'M-110 -40C-70 -60 -50 -20 -10 -40S60 -90 100 -70M-120 30C-80 10 -60 50 -20 36S50 60 90 20' +
                    'M-40 90C-10 70 20 100 60 80M30 -10C50 -24 80 -10 120 -20',
                '#ffd9c4',
                7,
                { opacity: 0.75 },
            ),
        ),
        at(-84, -6, disc(0, 0, 27, '#fbe9d0'), disc(0, 0, 17, '#e3b48a')),
    );

const plate = () =>
    picture(510, 510, [
        at(
            250,
            250,
            blurred(9, disc(8, 14, 226, '#2a0414', { opacity: 0.7 })),
            disc(0, 0, 226, slant('#ffe9bc', '#e8bd7c 55%', '#a86a38')),
            disc(0, 0, 212, slant('#bd8a50', '#f0cf96 60%', '#ffeec6')),
            disc(1, 2, 205, slant('#ffe6b4', '#eecb90')),
            clipped(
                disc(0, 0, 203, '#000'),
                [-170, -120, -74, -26, 20, 68, 118, 164].map(y =>
                    line(`M-210 ${y}Q-100 ${y - 14} 0 ${y + 3}T210 ${y - 4}`, '#a87b4a', 4, {
                        opacity: 0.13,
                    }),
                ),
            ),
        ),
    ]);

const checkPattern = [0, 1, 2, 3, 4, 5, 6, 7].map(i => [
    rect(i * 160, 0, 80, 960, 0, '#ff8a6a', { opacity: 0.16 }),
    i < 6 ? rect(0, i * 160, 1280, 80, 0, '#ff8a6a', { opacity: 0.16 }) : '',
]);
const ingredient = (name, x, y, size, options) =>
    shadowed(
        { x: 8, y: 13, blur: 8, alpha: 0.55, colour: '#2a0414' },
        figure(name, { x: x - size / 2, y: y - size / 2, size, edge: 0.6, shade: '#4a0a28', ...options }),
    );
// A checked tablecloth in daylight, with ingredients. It is dark at the bottom, where the game shows the task.
const kitchenTable = wideBackground(
    [
        tableTop({ cloth: '#a01c30', sun: '#ff9a5c' }),
        checkPattern,
        fullRect(downAt(650, 800, '#32061800', '#320618c0')),
    ],
    ingredient('herb', 70, 560, 230, { turn: -16 }),
    ingredient('tomato', 196, 690, 150, { turn: -10 }),
    ingredient('garlic', 1196, 300, 150, { turn: 14 }),
    ingredient('tomato', 1076, 236, 120, { turn: 16 }),
    ingredient('herb', 1240, 470, 190, { turn: 150 }),
);

// Each food has an atlas of its own, since the game reads its pixels.
export const food_orange = { food_orange: orange() };
export const food_cheese = { food_cheese: cheese() };
export const food_cheese2 = { food_cheese2: cheeseWheel() };
export const food_pizza1 = { food_pizza1: pizza(2, 'salami', 'olive', 'leaf') };
export const food_pizza2 = { food_pizza2: pizza(6, 'tomato', 'leaf', 'mushroom') };
export const food_pizza3 = { food_pizza3: pizza(12, 'mushroom', 'olive', 'salami') };
export const food_bread = { food_bread: loaf() };
export const food_bread2 = { food_bread2: roundLoaf() };
export const food_meat = { food_meat: meat() };

export const DovuZivivAssets = {
    DovuZiviv_bg: kitchenTable,
    plate: plate(),
    knife: picture(300, 300, figure('kitchen-knife', { x: 10, y: 10, size: 280, edge: 0.6 })),
};
