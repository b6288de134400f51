// Draws the page's missing icons with the art workshop: `node web/tools/icon.mjs PAGE`. A phone cuts icons to its own
// shape, so the background fills them, and the kestrel keeps clear of the edge.

import * as fs from 'node:fs';
import * as path from 'node:path';

import { runAtlasTool, fetchPackages, drawingRequest } from '../../art/workshop/recipes.mjs';

const ICON_SIDE = 128; // in units of the drawing

const pageFolder = path.resolve(process.argv[2]);
const missingIcons = [180, 192, 512]
    .map(pixels => ({ pixels, file: path.join(pageFolder, `icon-${pixels}.png`) }))
    .filter(({ file }) => !fs.existsSync(file));
if (missingIcons.length) {
    fetchPackages();
    const { boards, disc, halo, picture, place, recoloured, shadowed } = await import('#workshop');
    const { kestrel } = await import('../../art/main/kestrel.mjs');
    const content = [
        place({ scale: 0.5 }, recoloured('0 0 0 0 0 0 .44 0 0 0 0 0 .73 0 0 0 0 0 1 0', boards())),
        disc(46, 36, 90, halo('#ffffff60', '#ffffff00')),
        shadowed({ x: 3, y: 5, alpha: 0.45 }, kestrel(21, 21, 86)),
    ];
    for (const { pixels, file } of missingIcons) {
        const icon = picture(ICON_SIDE, ICON_SIDE, content, { density: pixels / ICON_SIDE });
        runAtlasTool({ sheet: drawingRequest('icon', icon, 'the page'), file });
    }
}
