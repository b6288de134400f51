// The sounds that games share. All notes are of one scale (C D E G A), so that two at once still please.

import { bell, drop, gong, harp, marimba, mix, run, warm, whoosh, wood, xylophone } from '#synth';

export default {
    waterdrip: mix(drop(1180), drop(1560, { at: .07, volume: .35 })),

    // Right and won.
    harp_arpeggio: mix(run(harp, ['C4', 'E4', 'G4', 'C5', 'E5', 'G5', 'C6'], .062), bell('C6', { at: .4, volume: .12 }), .35),
    baboo_magic_2: mix(run(marimba, ['G4', 'C5', 'E5'], .07), run(bell, ['G5', 'C6'], .08, { at: .2, volume: .3 }), .35),
    magical_poof_3: mix(whoosh(500, 2600, .32, { volume: .5 }), run(bell, ['E5', 'A5', 'C6'], .05, { at: .14, volume: .45 }), .4),
    magical_synth_arpeggio: mix(run(warm, ['C4', 'G4', 'C5', 'E5', 'G5', 'C6'], .085), .5),
    magic_star_vibrate: mix(run(bell, ['C6', 'E6', 'G6'], .06, { shake: [11, .55], volume: .6 }), bell('C5', { volume: .4 }), .5),

    // Wrong, lost and not allowed: lower, never harsh.
    space_beep_3: mix(marimba('E4'), marimba('C4', { at: .12 }), .15),
    bowang: mix(warm('E4', { glide: 1.26, glideTime: .2 }), warm('A3', { at: .17, glide: 1.12, glideTime: .2 }), .3),
    space_beep_2: mix(wood(430), wood(360, { at: .085 }), .12),
    boink: mix(marimba('C4', { glide: 1.9, glideTime: .05 }), wood(700, { volume: .25 }), .12),

    // Something begins: pieces are dealt, a row runs up or down.
    space_beep_1: mix(run(wood, [620, 700, 790, 880, 990], .045), marimba('G4', { at: .23, volume: .5 }), .2),
    fast_gliss_up: mix(run(xylophone, ['C5', 'D5', 'E5', 'G5', 'A5', 'C6', 'D6', 'E6'], .036)),
    xylo_gliss_down: mix(run(xylophone, ['E6', 'D6', 'C6', 'A5', 'G5', 'E5', 'D5', 'C5'], .04)),

    broom_swat: mix(whoosh(1500, 480, .26, { peak: .25 }), wood(240, { at: .12, volume: .12 }), .15),
    laser_zap: mix(warm('C5', { glide: 3.2, glideTime: .09 }), whoosh(3000, 700, .2, { volume: .12, peak: .1 }), .25),
    boing_gong: mix(gong('G3'), gong('C4', { volume: .4, at: .01 }), .4),
};
