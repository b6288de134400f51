// The child has walked all the way round the planet.
export default {
    play: [...Array(9).fill(['tap 1080 680', 'tick 0.3']).flat(), 'tick 0.5'],
    x: 440,
    y: 64,
    width: 350,
};
