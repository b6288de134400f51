import { mix, woodBlock } from '#synth';

export default {
    // Stone on stone: short and dry, since many hits come in a row.
    hit_ball: mix(woodBlock(1900, { volume: 0.55 }), woodBlock(1240, { volume: 0.4 })),
};
