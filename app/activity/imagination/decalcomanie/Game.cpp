#include "app/activity/imagination/decalcomanie/Game.h"

#include "app/activity/imagination/decalcomanie/Page.h"
#include "app/view/base/Sheet.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace decalcomanie
{

namespace
{

constexpr float FOLD_X = 840;
constexpr float COLUMN_X = 210; // the middle of what lies left of the pages
constexpr float COVER = 12;     // how far the book is larger than its pages
constexpr float PHOTO_SCALE = 0.4f;
constexpr double FOLD_TIME = 1;
constexpr double PRESS_TIME = 1;
constexpr double FAULT_TIME = 0.5;

} // namespace

void Game::initViews()
{
    const float middle = Stage::get().height() / 2;
    const float top = middle - Page::HEIGHT / 2, bottom = middle + Page::HEIGHT / 2;

    const auto cover = add<Sheet>(2 * (Page::WIDTH + COVER), Page::HEIGHT + 2 * COVER,
                                  Fill{.color = 0x9A5A20, .toColor = 0x6E3A10});
    cover->setPosition(FOLD_X - Page::WIDTH - COVER, top - COVER);
    const auto tools = add<Image>(texture("tools"));
    tools->setTouchable(false);
    tools->setPosition(Stage::WIDTH - tools->width() - 20, bottom + COVER + 8);
    const auto twin = add<Page>(texture("paper"), WHITE, Page::Fold::LEFT);
    twin->setPosition(FOLD_X + Page::WIDTH / 2, middle);
    _palette = add<Palette>(content());
    _palette->setPosition(COLUMN_X, bottom);
    _photo = add<Photo>(content());
    _photo->setScale(PHOTO_SCALE);
    _photo->setPosition(COLUMN_X, top + _photo->height() / 2);

    _submit = add<Button>(190.f, 84.f, 0x92450E);
    _submit->setCaption("SUBMIT", {.size = 36});
    _submit->alignPivot();
    _submit->setPosition(twin->position());
    _submit->onTriggered([this] { submit(); });

    _flipCard = add<FlipCard>(content(), [this] { return _palette->color(); });
    _flipCard->setPosition(FOLD_X, middle);
    const auto lamplight = add<Image>(texture("lamplight"));
    lamplight->setTouchable(false);
    lamplight->setPosition(FOLD_X - Page::WIDTH, top);

    _print = make<Image>(_flipCard->canvas());
    twin->lay(*_print);
    _print->alignPivot();
    _print->setScale(-1, 1);
    _print->setX((_print->width() - Page::WIDTH) / 2);
}

void Game::prepare(int level)
{
    constexpr int LAST_WITH_FOLD = 2;
    _pattern = Pattern::ofLevel(level, Stage::get().random());
    _photo->draw(_pattern);
    _photo->setFoldShown(level <= LAST_WITH_FOLD);
    _flipCard->restart();
    _print->hide();
    _submit->show();
}

void Game::submit()
{
    const auto faults = _pattern.faultsIn(_flipCard->painting());
    const auto noFaults = static_cast<int>(faults.size());
    setTouchable(false);
    raise(STOP_TIMER);
    raiseAfter(2 * FOLD_TIME + PRESS_TIME + FAULT_TIME * noFaults, LEVEL_COMPLETE,
               {{"score", Pattern::scoreFor(noFaults)}});

    _submit->hide();
    Timeline show = timeline();
    show.move(_flipCard->card(), FOLD_TIME, FlipCard::folded())
        .wait(PRESS_TIME)
        .call([this] { showPrint(); })
        .move(_flipCard->card(), FOLD_TIME, FlipCard::opened());
    for (const Cell fault : faults)
        show.call([this, fault] { mark(fault); }).wait(FAULT_TIME);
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
