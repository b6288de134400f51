// Scenes whose things have variants, for games that ask what differs.
//
//     export const farm = variedScene(640, 720, field(), [
//         thing('duck 430 470 80', { mirror: true }, { hue: 140 }),
//         thing('~cow 120 470 110', { with: 'bell 30 80 40' }, GONE),
//         thing({ draw: hatch, x: 90, y: 300, size: 64 }, { isLit: true }),
//     ]);
//
// A thing is written as for `scene`. After it follow its variants, each with the options that change: those of
// `figure`, `x`, `y`, `size`, `name` (another drawing) or `with`, a drawing that the thing wears (its middle and
// size in the thing's 128 x 128 units). In the variant GONE, the thing is missing. For what the illustration set
// lacks, `draw` is a function that gets the variant's options and returns a drawing of 128 x 128 units.
//
// For a thing that lies flat, `lies` holds the options of `shadowed`; put "^" before its name, so that (x, y) is its
// middle. `behind` puts a thing behind the ground picture, where it shows only through transparent parts.

import { drawing, parseEntry, figure } from './figures.mjs';
import { footShadow, picture, place, shadowed } from './svg.mjs';

const MAX_SHARP_SIZE = 95; // units; larger things are drawn with fewer pixels per unit

export const GONE = { isGone: true };

export const thing = (base, ...variants) => {
    const baseOptions = typeof base === 'string' ? parseEntry(base) : base;
    return [baseOptions, ...variants.map(variant => ({ ...baseOptions, ...variant }))];
};

function wornDrawing(text) {
    const { name, x, y, size, turn } = parseEntry(text);
    return place(
        { x: x - size / 2, y: y - size / 2, scale: size / 128 },
        place({ turn, about: [64, 64] }, drawing(name)),
    );
}

// A thing's picture, with its position in the scene.
function thingPicture({
    name,
    draw,
    x,
    y,
    size,
    hovers,
    lies,
    behind,
    isGone,
    with: wears,
    add = '',
    ...look
}) {
    const margin = Math.ceil(size * 0.05),
        side = size + 2 * margin;
    const drawThing = () => {
        if (draw) return place({ x: margin, y: margin, scale: size / 128 }, draw(look));
        const edge = Math.min(1, 128 / size);
        const drawn = figure(name, {
            x: margin,
            y: margin,
            size,
            edge,
            add: add + (wears ? wornDrawing(wears) : ''),
            ...look,
        });
        if (lies) return shadowed(lies, drawn);
        return [
            hovers ? '' : footShadow(side / 2, side - margin - size * 0.04, size * 0.36, size * 0.07),
            drawn,
        ];
    };
    return {
        ...picture(side, side, isGone ? '' : drawThing(), size > MAX_SHARP_SIZE && { density: 1.2 }),
        left: Math.round(x - side / 2),
        top: Math.round(hovers ? y - side / 2 : y + margin - side),
        ...(behind && { depth: -1 }),
        label: isGone ? 'nothing' : (name ?? draw.name),
    };
}

// An atlas: the ground as "source", each thing as "base_1", "base_2" ..., its variants as "clip1_1", "clip1_2" ...
export const variedScene = (width, height, ground, things) => ({
    source: picture(width, height, ground, { edge: 'repeat' }),
    ...Object.fromEntries(
        things.flatMap((looks, i) =>
            looks.map((look, k) => [k ? `clip${i + 1}_${k}` : `base_${i + 1}`, thingPicture(look)]),
        ),
    ),
});

// The positions of all things, for a data document: an element `Asset` for each atlas that is a scene.
export const layoutOf = scenes =>
    Object.entries(scenes)
        .filter(([, { source }]) => source)
        .map(([name, pictures]) => {
            const parts = Object.entries(pictures)
                .filter(([, { label }]) => label)
                .map(
                    ([pictureName, { left, top, depth, label }]) =>
                        `    <SubTexture name="${pictureName}" left="${left}" top="${top}" ` +
                        `${depth ? `depth="${depth}" ` : ''}chr="${label}"/>`,
                );
            return [`  <Asset name="${name}">`, ...parts, '  </Asset>'].join('\n');
        })
        .join('\n');
