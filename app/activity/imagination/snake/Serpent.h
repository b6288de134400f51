#pragma once

#include "app/activity/imagination/snake/Field.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Clip.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

namespace snake
{

// The snake on the screen. It glides, while the snake in `Field` jumps from cell to cell.
class Serpent : public GameNode
{
public:
    // `light` follows the head.
    Serpent(stage::Ref<GameContent> content, stage::Ref<stage::Image> light);

    void placeOn(const Field& field);
    void creep(const Field& field, double seconds); // to where `field` has the snake now
    void bump(const Field& field);
    void turnHead(Direction direction);

private:
    void readField(const Field& field);
    void draw(stage::Point head, stage::Point tail);

    std::vector<stage::Point> _body; // the middles of the snake's cells, from the head on
    stage::Point _tailTip;           // dragged along behind the last cell
    stage::Steps::Handle _motion;
    stage::Ref<stage::Image> _light;
    stage::Ref<stage::Shape> _skin;
    stage::Ref<stage::Clip> _head;
};

} // namespace snake
