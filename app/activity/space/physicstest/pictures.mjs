import { CLIFF_THINGS, EARTHEN_CLIFF, across, disc, down, line, picture, rect, rollingPiggy } from '#workshop';

const RUNGS = Array.from({ length: 6 }, (_, i) => 16 + i * 29);

export const PhysicsTestAssets = {
    ...EARTHEN_CLIFF,
    ...CLIFF_THINGS,
    piggy: picture(58, 58, rollingPiggy()),
    obstacle_ladder: picture(62, 178, [
        RUNGS.map(y => [
            rect(6, y + 4, 50, 8, 3, '#5a3212', { opacity: 0.35 }),
            rect(6, y, 50, 8, 3, down('#f3c987', '#b9743a')),
        ]),
        [0, 50].map(x => rect(x, 0, 12, 178, 5, across('#f3c987', '#d9995a 45%', '#8a5428'))),
        line('M3.5 6V172M53.5 6V172', '#fff0cc', 1.6, { opacity: 0.7 }),
        // Iron clamps hold it to the rock.
        [6, 56].map(x => [
            rect(x - 6, 20, 12, 20, 3, down('#b9c3cf', '#5c6875')),
            [25, 35].map(y => disc(x, y, 2.2, '#eef3f8')),
        ]),
    ]),
};
