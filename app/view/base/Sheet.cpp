/*
 * Stacks a shadow, the filled sheet and a faint light, from back to front.
 */
#include "app/view/base/Sheet.h"

#include "app/AppState.h"
#include "app/view/base/SheetShadow.h"

using namespace stage;

Sheet::Sheet(float width, float height, Fill fill)
{
    constexpr float CORNER_RADIUS = 14;
    const Rect area = {0, 0, width, height};
    add<SheetShadow>(area);
    add<Shape>()->rect(area, fill, Radii::all(CORNER_RADIUS));
    // The part is 96 wide and high, so insets of 32 cut it into nine equal squares.
    const auto light = AppState::get().assets->texture("sheet_light")->part({12, 12, 96, 96});
    add<SlicedImage>(light, Insets::all(32), width, height)->setAlpha(0.5f);
}
