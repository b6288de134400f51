import assert from 'node:assert/strict';

// Plays the first game on a phone, and remembers its scores.
export class Player {
    #phone;
    #scores = []; // the score of each run

    constructor(phone) {
        this.#phone = phone;
    }

    // Opens the game as soon as the app has started.
    async openGame() {
        const tryLaunch = () => this.#phone.ask('launch 1').then(Boolean, () => false);
        await this.#phone.until(tryLaunch, 'The game opens');
    }

    // Plays a run until the closing banner. `duringRun` is called once the run has begun.
    async play(duringRun = () => {}) {
        const phone = this.#phone;
        await phone.tap('Play');
        await phone.until(() => phone.isAt('play'), 'The run begins');
        await duringRun();
        // Each hop scores. Some hops lose a bunny, so the run ends after a while.
        await phone.until(async () => {
            const [key] = await phone.find('button_2step');
            if (key) await phone.touch(key.box);
            return phone.isAt('closing');
        }, 'The run ends');
        const { score } = await phone.state();
        assert.ok(score > 0);
        this.#scores.push(score);
    }

    async assertScoresAreKept() {
        const readScores = async () => (await this.#phone.ask('store')).learning;
        const learning = await this.#phone.until(readScores, 'The scores are read');
        assert.deepEqual(learning.attention.RarozUzi.recentScores, this.#scores);
    }
}
