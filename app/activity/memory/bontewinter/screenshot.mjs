// The child has walked round the planet to the house.
export default {
    play: [...Array(9).fill(['tap 1080 680', 'tick 0.3']).flat(), 'tick 0.5'],
    x: 440,
    y: 64,
    width: 350,
};
