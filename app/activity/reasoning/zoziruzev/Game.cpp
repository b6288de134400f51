/*
 * Deals one scene after another: the original comes in from above, four paintings from below, and
 * a tap on one of the four is judged. prepare clears the old deal and adds the new one; judge
 * marks the tapped painting, reports the verdict and leaves time to look; endLevel then sends the
 * paintings off and raises LEVEL_COMPLETE with the same verdict. _original and _row hold the
 * current deal for these steps.
 */
#include "app/activity/reasoning/zoziruzev/Game.h"

#include "app/activity/reasoning/zoziruzev/Forgeries.h"
#include "app/kit/LastingMark.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/data/SplitList.h"

using namespace stage;

namespace zoziruzev
{

namespace
{

constexpr double MOVE_TIME = 0.9;
constexpr float OFF_STAGE_DISTANCE = 1.5f * Painting::SIZE;

} // namespace

void Game::initVariables()
{
    std::vector<std::string> sceneNames = splitList(document().xml.child("candidates").text());
    Stage::get().random().shuffle(sceneNames);
    _sceneNames = Ring(std::move(sceneNames));
}

void Game::prepare(int)
{
    removeChildren();
    // Must be emptied along with the children: addPaintings places each painting by the current
    // size of the row, so old entries would push the new ones to the right.
    _row.clear();
    addPaintings(_sceneNames.next());
    arriveIn(0); // the paintings can be tapped while they still come in
    after(MOVE_TIME,
          [this]
          {
              for (const auto& painting : _row)
                  painting->swing();
          });
}

void Game::addPaintings(const std::string& sceneName)
{
    constexpr float PAINTING_DISTANCE = Painting::SIZE + 64, NAIL_Y = Painting::SIZE / 4, ROW_GAP = 60;
    const auto things = thingsOf(document().xml.child("Asset", "name", sceneName));
    const auto paintings = paintingsOf(things, Stage::get().random());
    const float height = Stage::get().height();
    // Two paintings of 240 and the gap take 540 of the height below the dashboard. The rest is
    // split evenly between the top and the bottom.
    const float margin = (height - BaseDashBoard::BOARD_HEIGHT - 2 * Painting::SIZE - ROW_GAP) / 2;

    _original = add<Painting>(content(), sceneName, paintings.front());
    _original->setPosition(Stage::WIDTH / 2, -OFF_STAGE_DISTANCE);
    _original->tween(MOVE_TIME, {.y = BaseDashBoard::BOARD_HEIGHT + margin + NAIL_Y});

    std::vector<int> indices = {0, 1, 2, 3};
    Stage::get().random().shuffle(indices);
    // The shuffled indices decide who hangs where. Painting 0 is the one in which paintingsOf
    // changes nothing, so it equals the original, and i == 0 marks the genuine one.
    for (const int i : indices)
    {
        const auto painting = add<Painting>(content(), sceneName, paintings[i]);
        // The row's size is read before the painting joins it, so it runs from 0 to 3. With a
        // distance of 304 the paintings hang at -456, -152, 152 and 456 from the middle.
        painting->setPosition(Stage::WIDTH / 2 + PAINTING_DISTANCE * (static_cast<float>(_row.size()) - 1.5f),
                              height + OFF_STAGE_DISTANCE);
        painting->tween(MOVE_TIME, {.y = height - margin - Painting::SIZE + NAIL_Y});
        painting->onTap([this, &painting = *painting, isGenuine = i == 0] { judge(painting, isGenuine); });
        _row.push_back(painting);
    }
}

void Game::judge(Painting& painting, bool isGenuine)
{
    constexpr double LOOK_TIME = 2; // to see the difference; it also makes quick guesses cost time
    close();
    painting.add<LastingMark>(texture(isGenuine ? "icon_correct" : "icon_wrong"))
        ->setPosition(Painting::SIZE, Painting::SIZE);
    report(UPDATE_SCORE, isGenuine, toStage(painting.position()));
    // In the instruction a right choice ends here, without endLevel. A wrong one takes the same
    // way as in the game.
    if (isInstruction() && isGenuine)
        return raise(LEVEL_COMPLETE, true); // the paintings stay, to be looked at
    after(LOOK_TIME, [this, isGenuine] { endLevel(isGenuine); });
}

void Game::endLevel(bool isGenuine)
{
    constexpr double LEAVE_TIME = 0.5, DELAY_PER_PAINTING = 0.1;
    _original->tween(LEAVE_TIME, {.y = -OFF_STAGE_DISTANCE, .ease = Ease::QUAD_IN});
    double delay = 0;
    for (const auto& painting : _row)
    {
        painting->tween(
            LEAVE_TIME,
            {.y = Stage::get().height() + OFF_STAGE_DISTANCE, .ease = Ease::QUAD_IN, .delay = delay});
        delay += DELAY_PER_PAINTING;
    }
    // After the loop the delay is 0.4, one step more than the last painting's 0.3. That painting
    // is gone after 0.8 seconds, and the event follows at 0.9.
    raiseAfter(LEAVE_TIME + delay, LEVEL_COMPLETE, isGenuine);
}

} // namespace zoziruzev
