/*
 * Runs one picture from the photo to the result. prepare() draws a new pattern and opens a blank
 * page; the player then paints on _flipCard with the color chosen on _palette. submit(), called by
 * the button or when the time is up, compares the painting with the pattern and plays the folding,
 * the print and the fault marks in one timeline. The print is a mirrored view of the very canvas
 * that the player paints, so it needs no drawing of its own, only to be shown at the right moment.
 */
#include "app/activity/imagination/decalcomanie/Game.h"

#include "app/view/base/Sheet.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace decalcomanie
{

namespace
{

constexpr float FOLD_X = 840;
constexpr float COLUMN_X = 210;    // the middle of the photo and of the palette
constexpr float COVER_MARGIN = 12; // round the pages
constexpr float PHOTO_SCALE = 0.4f;
constexpr double FOLD_TIME = 1;
constexpr double PRESS_TIME = 1;
constexpr double FAULT_TIME = 0.5;

} // namespace

void Game::initViews()
{
    const float middle = Stage::get().height() / 2;
    const float top = middle - Page::HEIGHT / 2, bottom = middle + Page::HEIGHT / 2;

    const auto cover = add<Sheet>(2 * (Page::WIDTH + COVER_MARGIN), Page::HEIGHT + 2 * COVER_MARGIN,
                                  Fill{.color = 0xD9603C, .toColor = 0x9A3520});
    cover->setPosition(FOLD_X - Page::WIDTH - COVER_MARGIN, top - COVER_MARGIN);
    const auto tools = add<Image>(texture("tools"));
    tools->setTouchable(false);
    tools->setPosition(FOLD_X - tools->width() / 2, bottom + COVER_MARGIN);
    const auto rightPage = add<Page>(texture("paper"), Page::COLOR, Page::Fold::LEFT);
    rightPage->setPosition(FOLD_X + Page::WIDTH / 2, middle);
    // The left page. It lies under _flipCard and is seen while that folds over.
    add<Page>(texture("paper"), Page::COLOR, Page::Fold::RIGHT)
        ->setPosition(FOLD_X - Page::WIDTH / 2, middle);
    _palette = add<Palette>(content());
    _palette->setPosition(COLUMN_X, bottom);
    _photo = add<Photo>(content());
    _photo->setScale(PHOTO_SCALE);
    _photo->setPosition(COLUMN_X, top + _photo->height() / 2);

    _submit = add<Button>(190.f, 84.f, 0x92450E);
    _submit->setCaption("SUBMIT", {.size = 36});
    _submit->alignPivot();
    // The button lies on the page that will take the print, which is why submit() hides it.
    _submit->setPosition(rightPage->position());
    _submit->onTriggered([this] { submit(); });

    _flipCard = add<FlipCard>(content(), [this] { return _palette->color(); });
    _flipCard->setPosition(FOLD_X, middle);

    // Must come after _flipCard is made, because the print uses its canvas.
    layPrint(*rightPage);
}

// Lays faint cells on a page, and over them the mirrored print of the painted page.
void Game::layPrint(Page& page)
{
    constexpr float WIDTH = Pattern::GRID.width(), HEIGHT = Pattern::GRID.height();
    const auto field = make<Quad>(WIDTH, HEIGHT);
    // The left edge of this area lies on the fold, opposite the right edge of the painted one.
    field->setPosition(-Page::WIDTH / 2, -HEIGHT / 2);
    field->add<TiledImage>(texture("tile_frame"), WIDTH, HEIGHT, 0xC0C0C0)->setAlpha(0.4f);
    _print = field->add<Image>(_flipCard->canvas());
    // Flipped by the negative scale, the image extends to the left from x = WIDTH, so a point at x
    // appears at WIDTH - x. Paint next to the fold stays next to it.
    _print->setX(WIDTH);
    _print->setScale(-1, 1);
    page.lay(*field);
}

void Game::prepare(int level)
{
    constexpr int LAST_LEVEL_WITH_FOLD = 2;
    _pattern = Pattern::ofLevel(level, Stage::get().random());
    _photo->draw(_pattern);
    // The photo shows the fold as a help in levels 1 and 2 only.
    _photo->setFoldShown(level <= LAST_LEVEL_WITH_FOLD);
    _flipCard->restart();
    // Without this, each stroke would appear on the right page at once, since both show one
    // canvas.
    _print->hide();
    _submit->show();
}

void Game::submit()
{
    const auto faults = _pattern.faultsIn(_flipCard->painting());
    const auto faultCount = static_cast<int>(faults.size());
    // Stops further painting and a second submission while the result is shown.
    setTouchable(false);
    raise(STOP_TIMER);
    // Must last as long as the timeline below: two turns, the press and one pause for each fault.
    // With 3 faults both take 1 + 1 + 1 + 3 * 0.5 = 4.5 seconds.
    raiseAfter(2 * FOLD_TIME + PRESS_TIME + FAULT_TIME * faultCount, LEVEL_COMPLETE,
               {{"score", Pattern::scoreFor(faultCount)}});

    _submit->hide();
    Timeline sequence = timeline();
    sequence.move(_flipCard->card(), FOLD_TIME, FlipCard::foldingOver())
        .wait(PRESS_TIME)
        .call([this] { showPrint(); })
        .move(_flipCard->card(), FOLD_TIME, FlipCard::unfolding());
    for (const Cell fault : faults)
        sequence.call([this, fault] { mark(fault); }).wait(FAULT_TIME);
}

void Game::showPrint()
{
    _print->show();
    _flipCard->hideGrid();
}

void Game::mark(Cell fault)
{
    play(SoundManager::BEEP);
    _flipCard->markFault(fault);
}

} // namespace decalcomanie
