/*
 * Lays the title page out in quarters of the stage height: the still on top, the name and category
 * on a dark band below it, and the scores, chart and keys in the lower half. initView() stacks
 * these layers from back to front and lets a subclass draw through initScreenShot() before the
 * still is fitted. initUI() then loads the player's record, passes its numbers to the two sheets
 * and adds the keys, which leave the page through choose().
 */
#include "app/view/base/BaseTitle.h"

#include "app/model/LMS.h"
#include "app/model/Numbers.h"
#include "app/model/UpperCase.h"
#include "app/view/base/Colors.h"
#include "app/view/base/Sheet.h"
#include "app/view/score/ActivityRegression.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

#include <algorithm>
using namespace stage;

namespace
{

constexpr float PADDING = 20;
constexpr float COLUMN_X = 808, COLUMN_WIDTH = 432; // of the best score and the keys
// The chart ends at x = 20 + 728 = 748, which leaves a gap of 60 before the right column at 808.
constexpr float CHART_WIDTH = 728;

} // namespace

void BaseTitle::initView()
{
    const float quarterHeight = Stage::get().height() / 4;
    addPaper(content()->paper);
    // The clip keeps scenery out of the lower half. A background as high as the stage may
    // therefore be added whole, and only its upper part shows.
    const auto upperHalf = add<Node>();
    upperHalf->setClip(Rect{0, 0, Stage::WIDTH, 2 * quarterHeight});
    _scenery = upperHalf->add<Node>();

    const Color color = content()->paper.color;
    const auto band = add<Quad>(Stage::WIDTH, quarterHeight, colors::deepened(color, 70));
    band->setY(quarterHeight);
    band->setCornerAlphas({0.75f, 0.85f, 0.9f, 0.95f});
    const auto glow = add<Image>(sharedTexture("glow"));
    glow->setSize(Stage::WIDTH * 0.8f, quarterHeight);
    // The glow spans -0.15 to 0.65 of the width, so its middle lies at 0.25, right behind the
    // name.
    glow->setPosition(-Stage::WIDTH * 0.15f, quarterHeight);
    glow->setTint(colors::deepened(color, 170));
    glow->setAlpha(0.4f);
    add<Quad>(Stage::WIDTH, 2 * quarterHeight, colors::deepened(color, 225), 0.75f)->setY(2 * quarterHeight);
    const auto lowerHalf = add<Quad>(Stage::WIDTH, 2 * quarterHeight, WHITE);
    lowerHalf->setY(2 * quarterHeight);
    lowerHalf->setCornerAlphas({0.65f, 0.5f, 0.5f, 0.35f});
    const auto shadow = add<Quad>(Stage::WIDTH, 14.f, BLACK);
    shadow->setY(2 * quarterHeight);
    shadow->setCornerAlphas({0.3f, 0.3f, 0, 0});

    // Both _scenery and _screenshot must exist before initScreenShot() runs, since the subclass
    // fills them. Fitting comes last because it measures what was drawn.
    _screenshot = add<Node>();
    initScreenShot();
    fitScreenShot();

    const auto addText = [&](const std::string& words, float x, float size, Color color)
    {
        const auto text = add<Text>(words, TextStyle{.size = size, .color = color, .hasShadow = true});
        text->alignPivot();
        text->setPosition(x, quarterHeight * 1.5f);
    };
    addText(document().shownName(), Stage::WIDTH / 4, 64, WHITE);
    addText(upperCase(document().shownCategory()), Stage::WIDTH * 3 / 4, 36, colors::TITLE);
}

void BaseTitle::addBackground(std::optional<float> top)
{
    // The picture keeps this height when `top` is given, whatever the stage height. Call this from
    // initScreenShot() or later, when _scenery exists. The content's addBackground must be set,
    // since calling an empty std::function throws.
    constexpr float HEIGHT = 960; // of the picture
    const auto background = _scenery->add<Node>();
    content()->addBackground(*background, top ? HEIGHT : Stage::get().height());
    background->setY(top.value_or(0));
}

void BaseTitle::fitScreenShot()
{
    constexpr float MARGIN_TOP = 14;
    const float groundY = Stage::get().height() / 4;
    const Rect fullBounds = _screenshot->bounds();
    if (fullBounds.top() >= 0 && fullBounds.bottom() <= groundY)
        return;
    // The 1 prevents enlarging. With a stage height of 960 the ground is at 240, so a still 452
    // high is scaled by (240 - 14) / 452 = 0.5, or by less if it is too wide.
    _screenshot->setScale(
        std::min({1.f, (groundY - MARGIN_TOP) / fullBounds.height, Stage::WIDTH / fullBounds.width}));
    // Scaling also shifts the bounds, so they are measured again. The move restores the old
    // horizontal centre and sets the lower edge on the ground line.
    const Rect fittedBounds = _screenshot->bounds();
    _screenshot->moveBy(fullBounds.center().x - fittedBounds.center().x, groundY - fittedBounds.bottom());
}

void BaseTitle::initUI()
{
    const float height = Stage::get().height();
    const Json& record = LMS::getInstance().load(document().key());
    initHighScore({COLUMN_X, height / 2 + PADDING, COLUMN_WIDTH, height / 4 - 2 * PADDING},
                  record["highScores"][0].number());

    std::vector<double> scores;
    for (const Json& score : record["recentScores"].items())
        scores.push_back(score.number());
    initProgress({PADDING, height / 2 + PADDING, CHART_WIDTH, height / 2 - 2 * PADDING}, scores);

    constexpr float KEY_WIDTH = (COLUMN_WIDTH - PADDING) / 2, KEY_HEIGHT = 128;
    // Centres the keys in the lowest quarter: a stage height of 960 gives 960 - 120 - 64 = 776.
    const float keyY = height - height / 8 - KEY_HEIGHT / 2;
    const Xml texts = uiTexts();
    // Only a "locale" element supplies the translated caption; otherwise the English word stands.
    addButton(texts.name() == "locale" ? texts.attribute("next") : "Instructions",
              {COLUMN_X, keyY, KEY_WIDTH, KEY_HEIGHT}, colors::MAIN_KEY)
        ->onTriggered([this] { choose(SUBMIT); });
    addButton("Play", {COLUMN_X + KEY_WIDTH + PADDING, keyY, KEY_WIDTH, KEY_HEIGHT}, colors::SECOND_KEY)
        ->onTriggered([this] { choose(CANCEL); });
}

void BaseTitle::initHighScore(Rect area, double best)
{
    const auto sheet = add<Sheet>(area.width, area.height, Fill{.color = WHITE, .toColor = 0xDDDEE0});
    sheet->setPosition(area.x, area.y);
    const auto addLine = [&](const std::string& words, float relativeY, Color color)
    {
        const auto text = sheet->add<Text>(words, TextStyle{.size = 36, .color = color});
        text->alignPivot();
        text->setPosition(area.width / 2, area.height * relativeY);
    };
    addLine(uiTexts().attribute("bestscore", "My Best Score"), 0.25f, colors::INK);
    addLine(groupedText(best, Stage::get().language()), 0.75f, 0x4DBCB6);
}

void BaseTitle::initProgress(Rect area, const std::vector<double>& scores)
{
    constexpr float CHART_MARGIN = 30, CHART_Y = 58;
    const auto sheet = add<Sheet>(area.width, area.height, Fill{.color = 0xFFFDF4, .toColor = 0xF3E9CF});
    sheet->setPosition(area.x, area.y);
    sheet->add<Text>("My Progress", TextStyle{.size = 24, .color = colors::INK})
        ->setPosition(CHART_MARGIN, 15);
    // The chart's area is relative to the sheet. A sheet of 728 by 440 leaves 668 by 352 after the
    // margins and the heading.
    sheet->add<score::ActivityRegression>(
        Rect{CHART_MARGIN, CHART_Y, area.width - 2 * CHART_MARGIN, area.height - CHART_Y - CHART_MARGIN},
        scores, document().fullScore(), sharedTexture("regression_arrow"));
}
