// The sounds that games share. Most notes are of one scale (C D E G A), so that they sound well together.

import {
    bell,
    waterDrop,
    gong,
    harp,
    marimba,
    mix,
    run,
    warmTone,
    whoosh,
    woodBlock,
    xylophone,
} from '#synth';

export default {
    waterdrip: mix(waterDrop(1180), waterDrop(1560, { at: 0.07, volume: 0.35 })),

    // For a right answer, and for a win.
    harp_arpeggio: mix(run(harp, ['E5', 'G5', 'C6', 'E6'], 0.06), 0.2),
    baboo_magic_2: mix(
        run(marimba, ['G4', 'C5', 'E5'], 0.07),
        run(xylophone, ['G5', 'C6'], 0.07, { at: 0.21, volume: 0.5 }),
        0.2,
    ),
    magical_poof_3: mix(
        woodBlock('A3', { volume: 0.9 }), // on this beat the object vanishes
        whoosh(2600, 500, 0.32, { peak: 0.05, volume: 0.5 }),
        run(bell, ['E5', 'A5', 'C6'], 0.05, { at: 0.06, volume: 0.4 }),
        0.4,
    ),
    magical_synth_arpeggio: mix(run(warmTone, ['C4', 'G4', 'C5', 'E5', 'G5', 'C6'], 0.085), 0.5),
    magic_star_vibrate: mix(
        run(bell, ['C6', 'E6', 'G6'], 0.06, { shake: [11, 0.55], volume: 0.6 }),
        bell('C5', { volume: 0.4 }),
        0.5,
    ),

    // For a mistake, a loss or a forbidden move: low, but high enough for a phone's speaker.
    space_beep_3: mix(marimba('A4'), marimba('E4', { at: 0.12 }), 0.15),
    bowang: mix(
        warmTone('A4', { glide: 1.26, glideTime: 0.2 }),
        warmTone('D4', { at: 0.17, glide: 1.12, glideTime: 0.2 }),
        warmTone('D5', { at: 0.17, glide: 1.12, glideTime: 0.2, volume: 0.3 }),
        0.2,
    ),
    space_beep_2: mix(woodBlock('A4'), woodBlock('E4', { at: 0.085 }), 0.12),
    boink: mix(marimba('C4', { glide: 1.9, glideTime: 0.05 }), woodBlock(700, { volume: 0.25 }), 0.12),

    // Notes that run up or down: fast_gliss_up for a right answer, the others mostly for dealing.
    space_beep_1: mix(run(woodBlock, ['C5', 'D5', 'E5', 'G5', 'A5'], 0.045), 0.2).map(sample => sample * 0.8),
    fast_gliss_up: mix(run(xylophone, ['C5', 'D5', 'E5', 'G5', 'A5', 'C6', 'D6', 'E6'], 0.036)),
    xylo_gliss_down: mix(run(xylophone, ['E6', 'D6', 'C6', 'A5', 'G5', 'E5', 'D5', 'C5'], 0.04)),

    broom_swat: mix(
        whoosh(1500, 480, 0.26, { peak: 0.15, volume: 0.8 }),
        marimba('G5', { at: 0.08, volume: 0.3 }),
        marimba('C6', { at: 0.15, volume: 0.3 }),
        0.15,
    ),
    laser_zap: mix(
        marimba('C5', { glide: 3.2, glideTime: 0.05 }),
        whoosh(3000, 700, 0.2, { volume: 0.12, peak: 0.1 }),
        0.1,
    ),
    // A soft bang and the rumble after it.
    bomb_explosion: mix(
        gong('C4', { glide: 2.2, glideTime: 0.06 }),
        whoosh(1800, 200, 0.6, { peak: 0.04, volume: 2 }),
        whoosh(300, 60, 0.8, { at: 0.12, peak: 0.2, volume: 0.4 }),
        0.3,
    ),
    rocket_pass_by: mix(
        whoosh(600, 2200, 0.14, { peak: 0.9, volume: 0.9 }),
        whoosh(1900, 260, 0.6, { at: 0.12, peak: 0.08, volume: 0.9 }),
        run(marimba, ['G5', 'C6'], 0.07, { volume: 0.5 }),
        0.3,
    ),
    boing_gong: mix(gong('G3'), gong('C4', { volume: 0.4, at: 0.01 }), 0.4),
};
