/*
 * Keeps a still picture by drawing the object once, side margins included, into a canvas that it
 * then shows.
 */
#include "stage/display/Snapshot.h"

#include "stage/Stage.h"
#include "stage/display/Canvas.h"

namespace stage
{

Snapshot::Snapshot(Node& object)
    : Image(make<Canvas>(Stage::WIDTH + 2 * Stage::SIDE_MARGIN, Stage::get().height()))
{
    static_cast<Canvas&>(*texture()).draw(object, Stage::SIDE_MARGIN);
    setX(-Stage::SIDE_MARGIN);
    setTouchable(false);
}

} // namespace stage
