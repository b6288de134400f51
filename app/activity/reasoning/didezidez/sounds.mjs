import { mix, wood } from '#synth';

export default {
    // Stone on stone: short and dry, since many hits come in a row.
    hit_ball: mix(wood(1900, { volume: 0.55 }), wood(1240, { volume: 0.4 })),
};
