/*
 * Keeps the tally of a match and decides after each game whether to replay it, go on or end the
 * run. The board reports a result and the player's number of stones, and from these come the
 * sound, the tally that the boxes read, and the points.
 */
#include "app/activity/thinking/dodadodido/Game.h"
#include "app/activity/thinking/dodadodido/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace dodadodido
{

// Three games against the computer, with no clock. A draw is played again.
class DodadoDido : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "desk",
               .boxes = {levelBox(NO_LEVELS),
                         {"YOU", [this] { return std::to_string(_playerWins); }, texture("ball_blue")},
                         {"AI", [this] { return std::to_string(_aiWins); }, texture("ball_red")}},
               .paper = {.color = 0x00562E}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0});
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        _playerWins = _aiWins = 0;
    }

    void onLevelComplete(const Event& event) override
    {
        constexpr double LOOK_TIME = 1, READY_TIME = 1.5;
        constexpr int SUCCESS_SCORE = 100, FAIL_SCORE = -50;
        // A draw leaves before the tally, the points and the level change, so it doesn't use up
        // one of the games.
        if (event["result"] == BaseGame::DRAW)
        {
            play(SoundManager::SHUFFLE);
            return nextLevel(LOOK_TIME, READY_TIME);
        }
        const bool isWon = event["result"] == BaseGame::SUCCESS;
        play(isWon ? SoundManager::CORRECT : SoundManager::WRONG);
        ++(isWon ? _playerWins : _aiWins);
        // A win is worth more the fewer stones it took: 12 stones give 100 - 12 = 88 points.
        // Beyond 100 stones, a win gives 0 and never costs points.
        addScore(isWon ? std::max(0, SUCCESS_SCORE - event["noDols"].integer()) : FAIL_SCORE, placeOf(event));
        if (_currLevel == NO_LEVELS)
            return endRun({.lookTime = LOOK_TIME});
        ++_currLevel;
        nextLevel(LOOK_TIME, READY_TIME);
    }

private:
    static constexpr int NO_LEVELS = 3;

    int _playerWins = 0, _aiWins = 0;
};
const Registration<DodadoDido> REGISTRATION{"thinking.dodadodido.DodadoDido"};

} // namespace dodadodido
