#include "stage/display/Snapshot.h"

#include "stage/Stage.h"
#include "stage/display/Canvas.h"

namespace stage
{

Snapshot::Snapshot(Node& object) : Image(make<Canvas>(Stage::WIDTH, Stage::get().height()))
{
    static_cast<Canvas&>(*texture()).draw(object);
    setTouchable(false);
}

} // namespace stage
