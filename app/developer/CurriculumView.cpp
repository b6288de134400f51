/*
 * Fills the screen with a scrolling list built from the "curriculum" element of the app's policy.
 * Each "day" element becomes one row, and its text is the list of game numbers whose pictures the
 * row shows.
 */
#include "app/developer/CurriculumView.h"

#include "app/AppState.h"
#include "app/view/menu/GamePicture.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"
#include "stage/controls/Scroller.h"
#include "stage/data/SplitList.h"
#include "stage/display/Quad.h"
#include "stage/text/Text.h"

using namespace stage;

namespace
{

constexpr float ICON_WIDTH = menu::GamePicture::WIDTH;
constexpr float ICON_HEIGHT = menu::GamePicture::HEIGHT;
constexpr float NUMBER_WIDTH = 40;

Ref<Node> rowOf(int day, const std::string& gameNumbers)
{
    const auto row = make<Node>();
    // The text is as high as a picture, so the day stands level with the middle of the pictures.
    row->add<Text>(std::to_string(day),
                   TextStyle{.size = 36,
                             .color = BLACK,
                             .width = NUMBER_WIDTH,
                             .height = ICON_HEIGHT,
                             .align = Align::CENTER,
                             .alignY = AlignY::MIDDLE,
                             .font = "Playtime",
                             .shrinksToFit = true});
    // The pictures start right of the day's number and adjoin: the first is at 40, the second at
    // 40 + ICON_WIDTH.
    float x = NUMBER_WIDTH;
    for (const std::string& gameNumber : splitList(gameNumbers))
    {
        row->add<menu::GamePicture>(gameNumber)->setX(x);
        x += ICON_WIDTH;
    }
    return row;
}

} // namespace

CurriculumView::CurriculumView()
{
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, 0x808080);
    const auto list = add<Scroller>(Stage::WIDTH, height, ScrollerLayout{.gapY = 20});
    int day = 0;
    // Days are numbered by the order of their elements, from 1, so moving an element renumbers the
    // days after it. After the loop, `day` is the number of rows.
    for (const Xml& dayElement : AppState::get().policy.child("curriculum").children("day"))
        list->addItem(rowOf(++day, dayElement.text()));
    logLine("The curriculum has " + std::to_string(day) + " days.");
}
