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
constexpr float OFF_STAGE = 1.5f * Painting::SIZE; // beyond the edges of the stage

} // namespace

void Game::initVariables()
{
    std::vector<std::string> scenes = splitList(document().xml.child("candidates").text());
    Stage::get().random().shuffle(scenes);
    _scenes = Ring(std::move(scenes));
}

void Game::prepare(int)
{
    removeChildren();
    _row.clear();
    addPaintings(_scenes.next());
    arriveIn(0); // the paintings can be tapped while they still come in
    after(MOVE_TIME,
          [this]
          {
              for (const auto& painting : _row)
                  painting->swing();
          });
}

void Game::addPaintings(const std::string& scene)
{
    constexpr float STEP = Painting::SIZE + 64, NAIL_Y = Painting::SIZE / 4, ROW_GAP = 60;
    const auto things = thingsOf(document().xml.child("Asset", "name", scene));
    const auto paintings = paintingsOf(things, Stage::get().random());
    const float height = Stage::get().height();
    const float margin = (height - BaseDashBoard::BOARD_HEIGHT - 2 * Painting::SIZE - ROW_GAP) / 2;

    _original = add<Painting>(content(), scene, paintings.front());
    _original->setPosition(Stage::WIDTH / 2, -OFF_STAGE);
    _original->tween(MOVE_TIME, {.y = BaseDashBoard::BOARD_HEIGHT + margin + NAIL_Y});

    std::vector<int> indices = {0, 1, 2, 3};
    Stage::get().random().shuffle(indices);
    for (const int i : indices)
    {
        const auto painting = add<Painting>(content(), scene, paintings[i]);
        painting->setPosition(Stage::WIDTH / 2 + STEP * (static_cast<float>(_row.size()) - 1.5f),
                              height + OFF_STAGE);
        painting->tween(MOVE_TIME, {.y = height - margin - Painting::SIZE + NAIL_Y});
        painting->onTap([this, &painting = *painting, isGenuine = i == 0] { judge(painting, isGenuine); });
        _row.push_back(painting);
    }
}

void Game::judge(Painting& painting, bool isGenuine)
{
    constexpr double LOOK_TIME = 2; // long enough to see why, and a brake on quick guesses
    close();
    painting.add<LastingMark>(texture(isGenuine ? "icon_correct" : "icon_wrong"))
        ->setPosition(Painting::SIZE, Painting::SIZE);
    report(UPDATE_SCORE, isGenuine, toStage(painting.position()));
    if (isInstruction() && isGenuine)
        return raise(LEVEL_COMPLETE, true); // the paintings stay, to be looked at
    after(LOOK_TIME, [this, isGenuine] { endLevel(isGenuine); });
}

void Game::endLevel(bool isGenuine)
{
    constexpr double LEAVE_TIME = 0.5, DELAY = 0.1;
    _original->tween(LEAVE_TIME, {.y = -OFF_STAGE, .ease = Ease::QUAD_IN});
    double delay = 0;
    for (const auto& painting : _row)
    {
        painting->tween(LEAVE_TIME,
                        {.y = Stage::get().height() + OFF_STAGE, .ease = Ease::QUAD_IN, .delay = delay});
        delay += DELAY;
    }
    raiseAfter(LEAVE_TIME + delay, LEVEL_COMPLETE, isGenuine);
}

} // namespace zoziruzev
