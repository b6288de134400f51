/*
 * Packs things into the left half, moves them to the right half behind the closed lid, and
 * collects the player's answers. Both choose() methods store their half of a choice and call
 * putBackIfBothChosen(), which makes an answer as soon as thing and compartment are known. The
 * last answer starts judgeAll(), which works through _answers in the order in which they were
 * given. Choices and answers point into _things, so that vector must not change after pack().
 */
#include "app/activity/memory/suitcase/PlayGround.h"

#include "app/kit/Chosen.h"
#include "app/kit/LastingMark.h"
#include "app/view/base/BaseGame.h"
#include "stage/Stage.h"
#include "stage/display/SlicedImage.h"

#include <algorithm>
#include <numeric>

using namespace stage;

namespace suitcase
{

namespace
{

void showChosen(Button& key, bool isChosen)
{
    setChosen(key, isChosen, WHITE);
    key.face().tween(0.15, {.scale = isChosen ? 1.15f : 1});
}

} // namespace

PlayGround::PlayGround(Ref<GameContent> content, GridSize size, int thingCount)
    : GameNode(std::move(content)), _grid{size, Case::COMPARTMENT_SIZE}
{
    // Half the outer width of a half. Both halves are shifted by it, so that their frames meet at
    // x = 0, where the lid turns.
    const float middleX = _grid.width() / 2 + Case::FRAME_THICKNESS;
    _rightHalf = add<Case>(this->content(), _grid, Case::Side::RIGHT);
    _rightHalf->setX(middleX);
    _leftHalf = make<Case>(this->content(), _grid, Case::Side::LEFT);
    _lid = add<Card>(_leftHalf, makeOutside());
    _lid->setPivot(middleX, 0);

    _marker = _leftHalf->add<Image>(texture("icon_anchor"));
    _marker->alignPivot();
    _marker->hide();
    pack(thingCount);

    // Nothing can be chosen until open() has moved the things.
    setTouchable(false);
    _leftHalf->onTouch(
        [this](const Touch& touch)
        {
            const Point place = touch.in(*_leftHalf);
            if (!touch.ended() || !Case::frameOf(_grid).contains(place))
                return;
            // A touch on the frame means the nearest compartment.
            choose(_grid.cellAt(
                {std::clamp(place.x, 0.f, _grid.width() - 1), std::clamp(place.y, 0.f, _grid.height() - 1)}));
        });
}

Ref<Node> PlayGround::makeOutside() const
{
    constexpr float CORNER_SIZE = 44;
    const Rect frame = Case::frameOf(_grid);
    const auto outside = make<Node>();
    // The lid shows its outside when it lies on the right half, so the handle is at the right
    // here.
    Case::addHandle(*outside, texture("icon_handle"), frame, Case::Side::RIGHT);
    outside->add<SlicedImage>(texture("leather"), Insets::all(CORNER_SIZE), frame.width, frame.height)
        ->setPosition(frame.x, frame.y);
    const auto sticker = outside->add<Image>(texture("sticker"));
    sticker->alignPivot();
    sticker->setPosition(frame.center());
    // The centre of the frame is also the centre of the grid, the pivot of the inside, so both
    // faces of the lid coincide.
    outside->setPivot(frame.center().x, frame.center().y);
    return outside;
}

void PlayGround::pack(int thingCount)
{
    std::vector<int> cellIndices(_grid.size());
    std::iota(cellIndices.begin(), cellIndices.end(), 0);
    // Taking the first cells of a shuffled list gives each thing a compartment of its own. There
    // must be no more things than cells.
    Stage::get().random().shuffle(cellIndices);
    for (int i = 0; i < thingCount; ++i)
    {
        const auto picture = make<Image>(shared<Luggage>().things.next());
        picture->alignPivot();
        _things.push_back({_leftHalf->add<Button>(Ref<Node>(picture)), _grid.cellOf(cellIndices[i])});
        _things.back().key->setPosition(_grid.middleOf(_things.back().originalCell));
    }
}

void PlayGround::moveThings()
{
    _lid->tween(FOLD_TIME, {.turn = PI, .ease = Ease::LINEAR});
    // The things change halves after 2 seconds, while the lid hides them. Opening takes the third
    // second of MOVE_TIME.
    after(FOLD_TIME + CLOSED_TIME, [this] { open(); });
}

void PlayGround::open()
{
    for (int i = 0; i < static_cast<int>(_things.size()); ++i)
    {
        const Thing& thing = _things[i];
        _rightHalf->add(thing.key);
        // The things fill the right half in the order of _things, which tells nothing about their
        // shuffled original cells.
        thing.key->setPosition(_grid.middleOf(_grid.cellOf(i)));
        thing.key->onTriggered([this, &thing] { choose(thing); });
    }
    _lid->tween(FOLD_TIME, {.turn = 0, .ease = Ease::LINEAR});
    setTouchable(true);
}

void PlayGround::choose(const Thing& thing)
{
    play(SoundManager::SELECT);
    // Choosing the same thing again resets it first and then highlights it anew, so it stays
    // chosen.
    if (_chosenThing)
        showChosen(*_chosenThing->key, false);
    _chosenThing = &thing;
    showChosen(*thing.key, true);
    thing.key->toTop();
    putBackIfBothChosen();
}

void PlayGround::choose(Cell cell)
{
    const bool isFree = std::ranges::find(_answers, cell, &Answer::cell) == _answers.end();
    play(isFree ? SoundManager::SELECT : SoundManager::WRONG);
    _marker->setVisible(isFree);
    _marker->setPosition(_grid.middleOf(cell));
    // A taken compartment also cancels an earlier choice of a free one, in line with the hidden
    // marker.
    _chosenCell = isFree ? std::optional(cell) : std::nullopt;
    putBackIfBothChosen();
}

void PlayGround::putBackIfBothChosen()
{
    constexpr double MOVE_TIME = 0.25;
    if (!_chosenThing || !_chosenCell)
        return;
    // Both choices are cleared as they are read, so the next answer needs a new thing and a new
    // compartment.
    const Answer answer = {std::exchange(_chosenThing, nullptr), *std::exchange(_chosenCell, std::nullopt)};
    _answers.push_back(answer);
    _marker->hide();

    Button& key = *answer.thing->key;
    const Point place = _grid.middleOf(answer.cell);
    showChosen(key, false);
    key.setTouchable(false);
    // The target is in coordinates of the left half, so the key has to move there before the tween
    // starts.
    key.changeParent(*_leftHalf);
    key.tween(MOVE_TIME, {.x = place.x, .y = place.y});
    // A thing that was put back takes no more touches and is answered once, so equal sizes mean
    // that none is left.
    if (_answers.size() == _things.size())
        judgeAll();
}

void PlayGround::judgeAll()
{
    constexpr double FIRST_DELAY = 0.5;
    setTouchable(false);
    raise(BaseGame::STOP_TIMER, {}, Bubbles::YES);
    double delay = FIRST_DELAY;
    // Three answers are judged after 0.5, 1.5 and 2.5 seconds, and the level ends after 3.5.
    for (const Answer& answer : _answers)
        after(delay++, [this, answer] { judge(answer); });
    after(delay,
          [this]
          {
              // One misplaced thing fails the level, although the others still score in judge().
              const bool isRight = std::ranges::all_of(
                  _answers, [](const Answer& answer) { return answer.cell == answer.thing->originalCell; });
              raise(BaseGame::LEVEL_COMPLETE, {{"result", isRight ? BaseGame::SUCCESS : BaseGame::FAIL}});
          });
}

void PlayGround::judge(Answer answer)
{
    constexpr Point MARK_OFFSET = {36, -36}; // where the mark leaves the thing visible
    const bool isRight = answer.cell == answer.thing->originalCell;
    _leftHalf->add<LastingMark>(texture(isRight ? "icon_correct" : "icon_wrong"))
        ->setPosition(_grid.middleOf(answer.cell) + MARK_OFFSET);
    report(BaseGame::UPDATE_SCORE, isRight);
}

} // namespace suitcase
