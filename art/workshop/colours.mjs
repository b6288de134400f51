// Arithmetic with colours written "#rrggbb".

const channels = colour => [1, 3, 5].map(i => parseInt(colour.slice(i, i + 2), 16));
const toHex = list =>
    '#' +
    list
        .map(value =>
            Math.round(Math.min(255, Math.max(0, value)))
                .toString(16)
                .padStart(2, '0'),
        )
        .join('');

// The colour between a (share 0) and b (share 1).
export const mix = (a, b, share) =>
    toHex(channels(a).map((value, i) => value + (channels(b)[i] - value) * share));
export const lighter = (colour, share) => mix(colour, '#fffbe8', share);
export const darker = (colour, share) => mix(colour, '#0b2438', share);
// The stops of a gradient across something round: lit, in its own colour, and in the shade.
export const tonesOf = (colour, light = 0.5, shade = 0.4) => [
    lighter(colour, light),
    `${colour} 45%`,
    darker(colour, shade),
];

// The colour with its hue rotated by `degrees`; lightness and saturation stay.
export function turnedHue(colour, degrees) {
    const [r, g, b] = channels(colour).map(value => value / 255);
    const [high, low] = [Math.max(r, g, b), Math.min(r, g, b)],
        spread = high - low;
    if (!spread) return colour;
    const hue = high === r ? (g - b) / spread : high === g ? 2 + (b - r) / spread : 4 + (r - g) / spread;
    const channelAt = shift => {
        const sector = (((hue + degrees / 60 + shift) % 6) + 6) % 6;
        return (high - spread * Math.max(0, Math.min(1, sector, 4 - sector))) * 255;
    };
    return toHex([channelAt(5), channelAt(3), channelAt(1)]);
}

// The colour less saturated: `saturation` 1 leaves it as it is, 0 makes it grey.
export const muted = (colour, saturation) => {
    const grey = channels(colour).reduce((sum, value, i) => sum + value * [0.3, 0.59, 0.11][i], 0);
    return toHex(channels(colour).map(value => grey + (value - grey) * saturation));
};
