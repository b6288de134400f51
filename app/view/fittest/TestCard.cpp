/*
 * Builds a card from stacked layers and switches it between its states. The constructor creates
 * all layers at once, with the edge and the glow hidden and the score text empty. After that,
 * setNext() toggles the edge, while finish() tints the picture, shows the glow and fills in the
 * score. Neither of them adds nodes, so both work on the references that the constructor kept.
 */
#include "app/view/fittest/TestCard.h"

#include "app/AppState.h"
#include "app/model/ActivityKey.h"
#include "app/model/Numbers.h"
#include "app/view/base/Colors.h"
#include "app/view/base/SheetShadow.h"
#include "stage/data/NumberText.h"

using namespace stage;

namespace fittest
{

// `index` must be from 0 to 7: it picks from two tables of 8 colours, without a range check.
TestCard::TestCard(int index, const Xml& entry) : _index(index)
{
    constexpr float CORNER_RADIUS = 14, HEADER_HEIGHT = 40, FONT_SIZE = 24, EDGE_DISTANCE = 7;
    const Rect area = {0, 0, BG_WIDTH, BG_HEIGHT};
    const Assets& assets = *AppState::get().assets;
    const std::string gameNumber = entry.attribute("no");

    // Added first, so that it lies behind the card. The edge runs 7 outside the card and its
    // corner radius grows by the same 7, from 14 to 21, so that both curves stay parallel.
    _edge = add<Shape>();
    _edge->rectLine(
        {-EDGE_DISTANCE, -EDGE_DISTANCE, BG_WIDTH + 2 * EDGE_DISTANCE, BG_HEIGHT + 2 * EDGE_DISTANCE},
        {.thickness = 3, .color = colors::GOLD_LIGHT}, Radii::all(CORNER_RADIUS + EDGE_DISTANCE));
    _edge->hide();
    add<SheetShadow>(area);
    add<Shape>()->rect(area, {.color = BACK_COLORS[index]}, Radii::all(CORNER_RADIUS));
    _screenshot = add<menu::GamePicture>(gameNumber);
    _screenshot->setPosition((BG_WIDTH - menu::GamePicture::WIDTH) / 2,
                             (BG_HEIGHT - menu::GamePicture::HEIGHT) / 2);
    _glow = add<Image>(assets.texture("glow"));
    _glow->setTint(BACK_COLORS[index]);
    _glow->setSize(BG_WIDTH, BG_HEIGHT - HEADER_HEIGHT);
    _glow->setY(HEADER_HEIGHT);
    _glow->hide();
    add<Shape>()->rect({0, 0, BG_WIDTH, HEADER_HEIGHT}, {.color = DIFFICULTY_COLORS[index], .toAlpha = 0.75f},
                       {.topLeft = CORNER_RADIUS, .topRight = CORNER_RADIUS});
    add<SlicedImage>(assets.texture("sheet_light")->part({12, 12, 96, 96}), Insets::all(32), BG_WIDTH,
                     BG_HEIGHT);

    const auto addText = [this](const std::string& words, Rect field, float size)
    {
        const auto text = add<Text>(words,
                                    TextStyle{.size = size,
                                              .width = field.width,
                                              .height = field.height,
                                              .align = Align::CENTER,
                                              .alignY = AlignY::MIDDLE,
                                              .hasShadow = true});
        text->setPosition(field.x, field.y);
        return text;
    };
    const Xml catalogueEntry = AppState::get().policy.child("source").child("activity", "no", gameNumber);
    addText(shownCategory(ActivityKey::ofEntry(catalogueEntry).category), {0, 0, BG_WIDTH, HEADER_HEIGHT},
            FONT_SIZE);
    _txtScore = addText("", {0, HEADER_HEIGHT, BG_WIDTH, BG_HEIGHT - HEADER_HEIGHT}, 2 * FONT_SIZE);
    // With the pivot in the centre, the card swells evenly to all sides in setNext().
    setPivot(BG_WIDTH / 2, BG_HEIGHT / 2);
}

void TestCard::setNext(bool isNext)
{
    // A repeated call with the same value ends here, so the card doesn't swell again while its
    // edge is already shown.
    if (isNext == _edge->isVisible())
        return;
    _edge->setVisible(isNext);
    if (isNext)
        timeline().move(*this, 0.3, {.scale = 1.06f}).move(*this, 0.4, {.scale = 1});
}

void TestCard::finish(double score)
{
    _screenshot->setTint(DIFFICULTY_COLORS[_index]);
    _glow->show();
    _txtScore->setText(numberText(roundHalfUp(score, 1)));
}

} // namespace fittest
