import {
    blurred,
    coat,
    field,
    line,
    linearAt,
    oval,
    path,
    pennants,
    rect,
    scene,
    star,
    table,
    wallShelf,
    windowPanes,
} from '#workshop';
import { land, painted, strokes, sunlit } from './brushes.mjs';

// A nursery in the afternoon.
export default function toys() {
    const ROOM = { matrix: coat(1.1, 1, 0.88, 0), shade: '#3a1f5a', depth: 0.5, edge: 0.5 },
        BACK = { matrix: coat(0.95, 0.88, 0.88, 0.02), shade: '#3a1f5a', depth: 0.5 },
        FLAGS = ['#e2574c', '#ffd02f', '#27b3ad', '#fffbe8'];
    const star = i =>
        `M${(i * 50) % 975} ${Math.floor(i / 19.5) * 62 + 13}l2 5l5 2l-5 2l-2 5l-2 -5l-5 -2l5 -2z`;
    const board = i => `M${(i - 3) * 40} 390L${(i - 3) * 150 - 570} 640`;
    const pane = (x, y) => `M${x} ${y}h96l62 60h-110z`;
    const rail = (rx, ry) => `M${500 - rx} 540a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0`;
    return painted(
        rect(0, 0, 960, 400, 0, linearAt(0, 0, 960, 200, '#ffe2a8', '#8fc0b8 45%', '#3f5f8a')),
        path(strokes(120, star), '#fffbe8', { opacity: 0.45 }),
        windowPanes(
            ...[70, 50, 240, 250, '#f5ead8'],
            land(250, field({ crop: '#ecbc2c' })),
            scene('^kite 240 110 90, house-with-garden 130 250 130, deciduous-tree 260 250 110'),
        ),
        scene('potted-plant 110 316 110, cactus 280 316 90, ^framed-picture 425 152 104', BACK),
        pennants([330, 20], [960, 10], 70, { count: 11, high: 54, colours: FLAGS }),
        wallShelf(560, 210, 380, scene('globe-showing-americas 620 214 110, rocket 730 214 130 -30', BACK)),
        scene('nesting-dolls 820 214 100, books 900 214 90', BACK),
        rect(0, 384, 960, 256, 0, linearAt(0, 384, 700, 640, '#f0b878', '#b06a44 60%', '#7a4448')),
        rect(0, 372, 960, 18, 0, '#fffbe8', { opacity: 0.7 }),
        line(strokes(26, board), '#5a2a1a', 2.5, { opacity: 0.4 }),
        table('380 88, 350 78, 330 72').map(([rx, ry], i) =>
            oval(520, 540, rx, ry, ['#c8384a', '#ffe2b0', '#2f7f96'][i]),
        ),
        blurred(4, path(pane(120, 420) + pane(230, 420) + pane(190, 490) + pane(312, 490), '#fff3c090')),
        sunlit('castle 420 420 230, drum 70 440 130, chair 860 500 300', ROOM),
        line(rail(440, 78), '#6a3a2a', 26, { 'stroke-dasharray': '7 14', 'stroke-linecap': 'butt' }),
        line(rail(450, 82) + rail(430, 73), '#d8dce8', 4),
        scene('cat 860 370 150', ROOM),
        sunlit('teddy-bear 600 580 400, ~t-rex 330 560 200', ROOM),
        sunlit(
            'locomotive 190 640 240, racing-car 420 640 150, soccer-ball 780 620 110, yarn 900 640 120',
            ROOM,
        ),
        blurred(
            20,
            path('M70 60L310 60L640 640L200 640z', linearAt(100, 60, 400, 600, '#fff3c070', '#fff3c000')),
        ),
        rect(0, 0, 960, 640, 0, linearAt(300, 200, 960, 640, '#2a1f5a00', '#2a1f5a48')),
    );
}
