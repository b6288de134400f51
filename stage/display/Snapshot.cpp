#include "stage/display/Snapshot.h"

#include "stage/Stage.h"
#include "stage/display/Canvas.h"
#include "stage/draw/Painter.h"

namespace stage
{

Snapshot::Snapshot(Node& object) : Image(make<Canvas>(Stage::WIDTH, Stage::get().height()))
{
    static_cast<Canvas&>(*texture()).draw(object);
    setTouchable(false);
}

void Snapshot::paint(Painter& painter, const Matrix& toScreen, float alpha)
{
    Image::paint(painter, toScreen, alpha);
    painter.keepOnStage();
}

} // namespace stage
