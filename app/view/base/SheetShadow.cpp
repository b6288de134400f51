#include "app/view/base/SheetShadow.h"

#include "app/AppState.h"

namespace
{

constexpr float ROOM = 12; // around the sheet, for the soft edge

} // namespace

SheetShadow::SheetShadow(stage::Rect sheet)
    : SlicedImage(AppState::get().assets->texture("sheet_shadow"), stage::Insets::all(44),
                  sheet.width + 2 * ROOM, sheet.height + 2 * ROOM)
{
    setPosition(sheet.x - ROOM, sheet.y - ROOM);
    setTouchable(false);
}
