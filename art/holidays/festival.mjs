import { ENVELOPES, highAir, hotAirBalloon, random } from '#workshop';
import { land } from './brushes.mjs';

// Nothing but balloons, no two alike.
export default function festival() {
    const CLOTHS = [
        ['#e23a5a', '#fffbe8'],
        ['#27b3ad', '#ffd02f'],
        ['#2f6fd0', '#fffbe8', '#f1693c'],
        ['#8a5bb0', '#ffd9a0'],
        ['#3f8f5c', '#fff3c0', '#b5dc4a'],
        ['#f1693c', '#ffd02f', '#e23a5a'],
        ['#e0458a', '#fffbe8', '#7fe0e8'],
    ];
    const envelopes = Object.keys(ENVELOPES),
        chance = random(9);
    let noBalloons = 0;
    const row = (y, size, count, left) =>
        Array.from({ length: count }, (_, i) => {
            const nth = noBalloons++;
            return hotAirBalloon({
                x: left + (i * 960) / count + chance.between(-8, 8),
                y: y + chance.between(-14, 14),
                size: size * chance.between(0.88, 1.12),
                envelope: envelopes[nth % envelopes.length],
                colours: CLOTHS[(nth * 3) % CLOTHS.length],
            });
        });
    return [
        land(80, highAir({ hue: -10 })),
        row(60, 84, 8, 60),
        row(190, 96, 7, 130),
        row(330, 108, 7, 64),
        row(490, 128, 6, 150),
    ];
}
