/*
 * Plays the first notes of a tune and checks the player's repetition note by note. prepare()
 * brings drums and tower to rest and locks the drums, init() schedules the notes, and
 * letPlayerRepeat() unlocks the drums when the last one has been played. After that onTapped()
 * compares each accepted tap with the tune at _repeatedNoteCount, until a wrong note or the last
 * right one locks the drums again.
 */
#include "app/activity/memory/memoryartist/Game.h"

#include "app/view/base/RisingMark.h"

using namespace stage;

namespace memoryartist
{

namespace
{

constexpr float DRUMS_X = 960;
constexpr Color EVENING_COLOR = 0x22186A; // turns the golden peaks rosy, not grey
constexpr float DUSK_ALPHA = 0.5f;
constexpr double NOTE_TIME = 1;

} // namespace

void Game::initViews()
{
    constexpr float NOTICE_Y = 150;
    // The first quad fades in from clear at x = 400 to DUSK_ALPHA at 800, where the second takes
    // over evenly, so no edge shows.
    addDusk(400, 400, 0);
    addDusk(800, Stage::WIDTH + Stage::OUT_OF_SIGHT - 800, DUSK_ALPHA);
    _tower = add<PlayGround>(content());
    _tower->setTouchable(false);
    _notice = add<Notice>("Listen", Notice::Look{.padding = 24});
    _notice->setPosition(DRUMS_X, NOTICE_Y);
    _drumLayer = add<Node>();
    addDrums();
}

// Darkens the sky, so that the drums' light is seen.
void Game::addDusk(float x, float width, float leftAlpha)
{
    const auto dusk = add<Quad>(width, Stage::get().height(), EVENING_COLOR);
    dusk->setCornerAlphas({leftAlpha, DUSK_ALPHA, leftAlpha, DUSK_ALPHA});
    dusk->setX(x);
}

void Game::addDrums()
{
    constexpr float COLUMN_DISTANCE = 160;
    // In units of the column distance and the drum's height: {-1, 2} is at x = 800, two drums
    // above the bottom.
    constexpr Point PLACES[Tune::NO_DRUMS] = {
        {-1, 0}, {1, 0}, {0, 1}, {-1, 2}, {1, 2}}; // row by row, upwards
    const float height = texture("item_drum")->height();
    for (int i = 0; i < Tune::NO_DRUMS; ++i)
    {
        const auto drum = _drumLayer->add<Drum>(content(), i);
        drum->setPosition(DRUMS_X + COLUMN_DISTANCE * PLACES[i].x,
                          Stage::get().height() - height * PLACES[i].y);
        drum->onTapped([this, i] { onTapped(i); });
        _drums.push_back(drum);
    }
}

void Game::prepare(int level)
{
    // On other levels the tune is kept, so the player hears the known beginning again, with one
    // more note after a success.
    if (level == 1 || isInstruction())
        _tune.restart();
    for (const auto& drum : _drums)
        drum->rest();
    _tower->land();
    _drumLayer->setTouchable(false);
    _notice->hide();
    arriveIn(0); // the board stays as it is, so it isn't faded in
}

void Game::init(int level)
{
    _notice->setText("Listen");
    _notice->appear();
    // On level 3 the notes come after 1, 2 and 3 seconds, and the player's turn after 4.
    for (int i = 0; i < level; ++i)
        after(NOTE_TIME * (i + 1), [this, i] { playNote(_tune.drumOf(i)); });
    after(NOTE_TIME * (level + 1), [this] { letPlayerRepeat(); });
}

void Game::letPlayerRepeat()
{
    _notice->setText("Repeat");
    _repeatedNoteCount = 0;
    _drumLayer->setTouchable(true);
}

void Game::playNote(int drumNumber)
{
    // This changes the order in the layer, not in _drums, so the drum numbers stay valid.
    _drums[drumNumber]->toTop(); // so that its beam lies over the other drums
    _drums[drumNumber]->playNote();
}

void Game::onTapped(int drumNumber)
{
    // Ignores a tap on a drum whose beam still shows. The same drum can come twice running where
    // two groups of five meet, and the second tap then counts once the first note is over.
    if (_drums[drumNumber]->isSounding())
        return;
    playNote(drumNumber);
    // The count of notes repeated so far is also the index of the note now expected, so it is
    // compared before it is raised.
    const bool isRight = drumNumber == _tune.drumOf(_repeatedNoteCount);
    if (isRight)
    {
        ++_repeatedNoteCount;
        _tower->jump();
    }
    else
        add<RisingMark>(make<Image>(texture("icon_wrong")))
            ->setPosition(_drums[drumNumber]->position() - Point{0, texture("item_drum")->height() / 2});

    if (!isRight || _repeatedNoteCount == level())
    {
        _drumLayer->setTouchable(false);
        _notice->hide();
        // Waits until the last drum's beam is over.
        raiseAfter(Drum::SOUND_TIME, LEVEL_COMPLETE, isRight);
    }
    report(UPDATE_SCORE, isRight);
}

} // namespace memoryartist
