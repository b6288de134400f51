#include "stage/display/Snapshot.h"

#include "stage/Stage.h"
#include "stage/display/Canvas.h"

namespace stage
{

Snapshot::Snapshot(Node& object)
    : Image(make<Canvas>(Stage::WIDTH + 2 * Stage::SEEN_BESIDE, Stage::get().height()))
{
    static_cast<Canvas&>(*texture()).draw(object, Stage::SEEN_BESIDE);
    setX(-Stage::SEEN_BESIDE);
    setTouchable(false);
}

} // namespace stage
