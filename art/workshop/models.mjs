// Figures modelled once, of balls and limbs, and drawn from any side: the illustration set has no back views.

import { at, disc, path } from './svg.mjs';
import { lit } from './figures.mjs';

// Each part is a chain of `balls`, [forward, to the figure's right, up, radius] each; limbs join neighbouring balls. A
// part has a `colour`, and options of lit() unless it is `flat`: an eye, for example, isn't lit. `over` moves the part
// towards the front. `facing` is where the figure looks on the screen: 0 right, 90 towards us, 180 left, 270 away.
// `tilt` is how steeply we look down: 0 from the side, 90 from above. The figure stands at (x, y).
export function modelled({ x = 0, y = 0, facing = 45, tilt = 30, scale = 1 }, parts) {
    const [turn, down] = [facing, tilt].map(degrees => (degrees * Math.PI) / 180);
    const project = ([forward, side, up, r]) => {
        const towardsUs = forward * Math.sin(turn) + side * Math.cos(turn);
        return {
            x: scale * (forward * Math.cos(turn) - side * Math.sin(turn)),
            y: scale * (towardsUs * Math.sin(down) - up * Math.cos(down)),
            r: scale * r,
            near: towardsUs * Math.cos(down) + up * Math.sin(down),
        };
    };
    return parts
        .map(({ balls, colour, over = 0, flat, ...light }) => {
            const discs = balls.map(project);
            const drawn = discs.slice(Math.min(1, discs.length - 1)).map((b, i) => limb(discs[i], b, colour));
            return {
                near: Math.max(...discs.map(({ near }) => near)) + over,
                drawn: flat ? drawn : lit({ size: 50 * scale, depth: 0.3, light: 0.6, ...light }, drawn),
            };
        })
        .sort((a, b) => a.near - b.near)
        .map(part => at(x, y, part.drawn));
}

// The convex hull of two discs.
function limb(a, b, colour) {
    const length = Math.hypot(b.x - a.x, b.y - a.y);
    if (length <= Math.abs(a.r - b.r)) {
        const largerDisc = a.r > b.r ? a : b;
        return disc(largerDisc.x, largerDisc.y, largerDisc.r, colour);
    }
    const turn = Math.atan2(b.y - a.y, b.x - a.x),
        lean = Math.acos((a.r - b.r) / length);
    const rimPoint = ({ x, y, r }, angle) =>
        `${(x + r * Math.cos(angle)).toFixed(2)} ${(y + r * Math.sin(angle)).toFixed(2)}`;
    return [
        disc(a.x, a.y, a.r, colour),
        disc(b.x, b.y, b.r, colour),
        path(
            `M${rimPoint(a, turn + lean)}L${rimPoint(b, turn + lean)}L${rimPoint(b, turn - lean)}L${rimPoint(a, turn - lean)}z`,
            colour,
        ),
    ].join('');
}
