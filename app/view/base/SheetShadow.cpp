#include "app/view/base/SheetShadow.h"

#include "app/AppState.h"

namespace
{

constexpr float MARGIN = 12; // around the sheet, for the soft edge

} // namespace

SheetShadow::SheetShadow(stage::Rect sheet)
    : SlicedImage(AppState::get().assets->texture("sheet_shadow"), stage::Insets::all(44),
                  sheet.width + 2 * MARGIN, sheet.height + 2 * MARGIN)
{
    setPosition(sheet.x - MARGIN, sheet.y - MARGIN);
    setTouchable(false);
}
