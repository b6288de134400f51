/*
 * Sets up the activity around the board and turns its reports into the score. The two piece counts
 * feed the boxes and the final score; the game raises its score update before the end of the
 * level, so they are up to date when onLevelComplete() reads them.
 */
#include "app/activity/thinking/roduvadizirozo/Game.h"
#include "app/activity/thinking/roduvadizirozo/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace roduvadizirozo
{

// One game against the computer, with no clock. It scores by the pieces that each side has in the end.
class RoduvadIziRozo : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "courtyard",
               .boxes = {{},
                         {"YOU", [this] { return std::to_string(_playerPieceCount); }, texture("ball_blue")},
                         {"AI", [this] { return std::to_string(_enemyPieceCount); }, texture("ball_red")}},
               .paper = {.color = 0x00562E}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 60});
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        // Matches the two pieces per side that Game::prepare() lays out, since no score update
        // comes before the first move.
        _playerPieceCount = _enemyPieceCount = 2;
    }

    void onUpdateScore(const Event& event) override
    {
        _playerPieceCount = event["player"].integer();
        _enemyPieceCount = event["enemy"].integer();
    }

    void onLevelComplete(const Event& event) override
    {
        constexpr int FULL_SCORE = 100, PERFECT_SCORE = 200;
        constexpr double LOOK_TIME = 1;
        const bool isLost = event["result"] == BaseGame::FAIL;
        play(isLost ? SoundManager::FAIL : SoundManager::SUCCESS);
        // A win with 80 to 48 gives 100 + 80 - 48 = 132, a loss against 98 pieces gives 2. With
        // more than 100 enemy pieces max() keeps the score from going below 0.
        addScore(isLost ? std::max(0, FULL_SCORE - _enemyPieceCount)
                        : FULL_SCORE + _playerPieceCount - _enemyPieceCount);
        // The bonus needs a board without enemy pieces, which can't happen in a loss, as the enemy
        // then has more than the player.
        endRun({.bonuses = {_enemyPieceCount == 0 ? PERFECT_SCORE : 0}, .lookTime = LOOK_TIME});
    }

private:
    int _playerPieceCount = 2, _enemyPieceCount = 2; // on the board
};
const Registration<RoduvadIziRozo> REGISTRATION{"thinking.roduvadizirozo.RoduvadIziRozo"};

} // namespace roduvadizirozo
