/*
 * Lays a cloth with scattered insects for a level, slides it in, judges a single tap and slides
 * the cloth out again. An insect is known by its index in the shared pictures, which is also what
 * _chosenInsects stores. That works because the pictures are shuffled on level 1 and then keep
 * their order, so an index means the same insect on later levels.
 */
#include "app/activity/memory/insectfriends/Game.h"

#include "app/kit/Grid.h"
#include "app/kit/LastingMark.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"
#include "stage/display/TiledImage.h"

#include <numeric>

using namespace stage;

namespace insectfriends
{

namespace
{

constexpr Grid GRID = {{.cols = 8, .rows = 4}, 128};
constexpr int MORE_INSECTS_THAN_LEVEL = 2;
constexpr double MOVE_TIME = 1;
constexpr double LOOK_TIME = 2.5;

} // namespace

void Game::prepare(int level)
{
    if (level == 1)
    {
        _chosenInsects.clear();
        Random& random = Stage::get().random();
        random.shuffle(shared<PicnicPictures>().insects);
        random.shuffle(shared<PicnicPictures>().cloths);
    }
    removeChildren();
    layCloth();
    // Level 1 shows 3 insects and level 16 shows 18. A level is gained by a right choice, so on
    // level n of a run n - 1 insects are used up and three new ones remain.
    layInsects(level + MORE_INSECTS_THAN_LEVEL);

    // The resting place is read before the cloth is moved away, as the tween needs it as its
    // target. The insects must be laid by now, since the bounds have to take them in.
    const float y = _cloth->y();
    _cloth->moveBy(0, -_cloth->bounds().bottom()); // above the screen, with its hem and the insects' legs
    _cloth->tween(MOVE_TIME, {.y = y, .onStart = [this] { play(SoundManager::SHUFFLE); }});
    arriveIn(MOVE_TIME);
}

void Game::layCloth()
{
    constexpr float HEM_WIDTH = 12, CORNER_RADIUS = 10;
    constexpr Rect CLOTH_AREA = {-HEM_WIDTH, -HEM_WIDTH, GRID.width() + 2 * HEM_WIDTH,
                                 GRID.height() + 2 * HEM_WIDTH};
    const auto& cloths = shared<PicnicPictures>().cloths;
    _cloth = add<Node>();
    // The cloth's origin is the grid's upper left corner, so cell positions can be used on it as
    // they are, and the hem starts at negative coordinates.
    _cloth->setPosition((Stage::WIDTH - GRID.width()) / 2, (Stage::get().height() - GRID.height()) / 2);
    const auto hem = _cloth->add<Shape>();
    // Three faint layers overlap into a soft shadow: about 0.36 opaque where all three lie, 0.26
    // under two and 0.14 at the outer rim.
    for (const float distance : {9.f, 6.f, 3.f})
        hem->rect({CLOTH_AREA.x + distance / 2, CLOTH_AREA.y + distance, CLOTH_AREA.width, CLOTH_AREA.height},
                  {.color = SHADE, .alpha = 0.14f}, Radii::all(CORNER_RADIUS));
    hem->rect(CLOTH_AREA, {.color = LIGHT, .toColor = 0xEFE6D2}, Radii::all(CORNER_RADIUS));
    // The count isn't reset on level 1, so a new run goes on with the next place in the list. The
    // remainder starts the list again when the cloths run out.
    _cloth->add<TiledImage>(cloths[_laidClothCount++ % cloths.size()], GRID.width(), GRID.height());
    const auto lighting = _cloth->add<Quad>(GRID.width(), GRID.height());
    lighting->setColors({0xFFE9A0, 0xFFE9A0, 0xFFE9A0, SHADE});
    lighting->setCornerAlphas({0.3f, 0.08f, 0.08f, 0.06f});
}

void Game::layInsects(int count)
{
    constexpr int ANGLE_COUNT = 12;
    Random& random = Stage::get().random();
    // Taking the first entries of a shuffled list of cells gives every insect a cell of its own.
    // The count mustn't exceed the 32 cells.
    std::vector<int> cellIndices(GRID.size());
    std::iota(cellIndices.begin(), cellIndices.end(), 0);
    random.shuffle(cellIndices);
    _insects.clear();
    const auto insectLayer = _cloth->add<Node>();
    insectLayer->setFilter(Filter::shadow({.distance = 9, .color = SHADE, .alpha = 0.5f, .blur = 4}));
    for (int i = 0; i < count; ++i)
    {
        // All of an insect's cell can be tapped, however the insect is turned.
        const auto insect = insectLayer->add<Button>(GRID.cellWidth, GRID.cellHeight, WHITE, 0.f);
        insect->alignPivot();
        insect->setPosition(GRID.middleOf(GRID.cellOf(cellIndices[i])));
        const auto picture = insect->add<Image>(shared<PicnicPictures>().insects[i]);
        picture->setTouchable(false);
        picture->alignPivot();
        picture->setPosition(GRID.cellWidth / 2, GRID.cellHeight / 2);
        // Turns the picture in steps of 30 degrees; a draw of 3 gives 90 degrees.
        picture->setRotation(2 * PI * static_cast<float>(random.below(ANGLE_COUNT)) / ANGLE_COUNT);
        insect->onTriggered([this, i] { choose(i); });
        _insects.push_back(insect);
    }
}

void Game::choose(int index)
{
    setTouchable(false);
    // The insertion fails if the index is already in the set, which is just the wrong choice.
    const bool isRight = _chosenInsects.insert(index).second;
    _cloth->add<LastingMark>(texture(isRight ? "icon_correct" : "icon_wrong"))
        ->setPosition(_insects[index]->position() + Point{34, -34}); // beside the insect, not over it
    after(LOOK_TIME,
          [this]
          {
              if (!isOver())
                  _cloth->tween(MOVE_TIME, {.y = Stage::get().height() + 20, .ease = Ease::QUAD_IN});
          });
    // The cloth starts to leave after 2.5 seconds and takes 1 second, so the level completes at
    // 3.5 seconds, when it is out of sight.
    raiseAfter(LOOK_TIME + MOVE_TIME, LEVEL_COMPLETE, isRight);
    report(UPDATE_SCORE, isRight, _cloth->toStage(_insects[index]->position()));
}

} // namespace insectfriends
