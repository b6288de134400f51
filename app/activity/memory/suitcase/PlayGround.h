#pragma once

#include "app/activity/memory/suitcase/Case.h"
#include "app/kit/Ring.h"
#include "stage/controls/Button.h"
#include "stage/display/Card.h"
#include "stage/display/Image.h"

#include <optional>

namespace suitcase
{

// The things to pack. Each suitcase takes the next few of them.
struct Luggage
{
    explicit Luggage(const GameContent& content) : things(content.assets->textures("item_")) {}

    Ring<stage::Ref<stage::Texture>> things;
};

// An open suitcase with things in its left half. Once they are moved to the right half, the player puts them
// back, choosing a thing and a compartment in either order. When all are back, they are judged one by
// one. Raises UPDATE_SCORE for each thing, then LEVEL_COMPLETE. Positioned by the middle of its hinge.
class PlayGround : public GameNode
{
public:
    PlayGround(stage::Ref<GameContent> content, GridSize size, int thingCount);

    // Closes the suitcase, moves the things from the left half to the right half, and opens it again.
    void moveThings();
    static constexpr double FOLD_TIME = 1, CLOSED_TIME = 1, MOVE_TIME = 2 * FOLD_TIME + CLOSED_TIME;

private:
    struct Thing
    {
        stage::Ref<stage::Button> key;
        Cell originalCell;
    };
    struct Answer
    {
        const Thing* thing;
        Cell cell;
    };

    stage::Ref<stage::Node> makeOutside() const;
    void pack(int thingCount);
    void open();

    void choose(const Thing& thing);
    void choose(Cell cell);
    void putBackIfBothChosen();
    void judgeAll();
    void judge(Answer answer);

    Grid _grid;
    stage::Ref<Case> _leftHalf, _rightHalf;
    stage::Ref<stage::Card> _lid; // the left half, with its inside and its outside
    stage::Ref<stage::Image> _marker;
    std::vector<Thing> _things;

    const Thing* _chosenThing = nullptr;
    std::optional<Cell> _chosenCell;
    std::vector<Answer> _answers;
};

} // namespace suitcase
