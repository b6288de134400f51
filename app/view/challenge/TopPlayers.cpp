/*
 * Draws a framed panel with three ranked rows and fills them from the month's ranking in the
 * cloud. The constructor puts up faint rows that hold only the rank icons 1 to 3 and registers
 * update() for when the app is online. update() requests the ranking, and a good reply goes
 * through rankPlayers() to showPlayers(), which replaces the faint rows with full ones or shows a
 * note if nobody is ranked. A timer separately asks after five seconds whether there is a note to
 * show meanwhile.
 */
#include "app/view/challenge/TopPlayers.h"

#include "app/AppState.h"
#include "app/controller/FirebaseController.h"
#include "app/model/ChallengeCalendar.h"
#include "app/view/challenge/Achievement.h"
#include "app/view/score/RankingList.h"
#include "stage/data/NumberText.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

using namespace stage;

namespace challenge
{

namespace
{

constexpr std::size_t NO_PLAYERS = 3;
constexpr float TITLE_HEIGHT = 28, ROW_HEIGHT = 33, CORNER_RADIUS = 16;
constexpr Color TEXT_COLOR = 0xEAEB88, LINE_COLOR = 0x91982C;
constexpr float RANK_X = 19, SCORE_X = 33, NAME_X = 86; // RANK_X is the rank's middle
constexpr float SCORE_WIDTH = 48, NAME_WIDTH = 240;

} // namespace

TopPlayers::TopPlayers()
{
    setTouchable(false);
    // The frame's upper line runs at half the title's height, so that it meets the words in their
    // middle.
    const float top = TITLE_HEIGHT / 2;
    add<Shape>()->rectLine({0, top, BG_WIDTH, HEIGHT - top}, {.thickness = 2, .color = LINE_COLOR},
                           {.topLeft = CORNER_RADIUS, .topRight = CORNER_RADIUS});
    const auto title =
        make<Text>("Monthly Leaders", TextStyle{.size = 24, .color = TEXT_COLOR, .height = TITLE_HEIGHT});
    title->alignPivot(0.5f, 0);
    title->setX(BG_WIDTH / 2);
    const float gap = title->width() + 10; // in the frame's upper line
    // Covers the line behind the title with the background color. It must be added after the frame
    // and before the title, to lie between the two.
    add<Quad>(gap, 4.f, Achievement::BACK_COLOR)->setPosition((BG_WIDTH - gap) / 2, top - 2);
    add(title);
    for (std::size_t place = 0; place < NO_PLAYERS; ++place)
    {
        _rows.push_back(addRow(place, place + 1));
        _rows.back()->setAlpha(0.25f); // until a player has this place
    }
    _note = add<Text>("",
                      TextStyle{.size = 24,
                                .color = TEXT_COLOR,
                                .width = BG_WIDTH - 2 * SCORE_X, // beside the ranks
                                .height = HEIGHT - TITLE_HEIGHT,
                                .align = Align::CENTER,
                                .alignY = AlignY::MIDDLE});
    _note->setPosition(SCORE_X, TITLE_HEIGHT);
    _note->setAlpha(0);
    AppState::get().whenOnline(steps(), [this] { update(); });

    constexpr double NOTE_DELAY = 5; // time for the network to answer
    after(NOTE_DELAY,
          [this]
          {
              if (const std::string note = score::noteBeforeReading(); !note.empty())
                  showNote(note);
          });
}

void TopPlayers::showNote(const std::string& note)
{
    constexpr float NOTE_ALPHA = 0.7f;
    _note->setText(note);
    _note->tween(0.4, {.alpha = NOTE_ALPHA});
}

void TopPlayers::update()
{
    if (!AppState::get().isNetworkAvailable())
        return;
    FirebaseController& cloud = FirebaseController::getInstance();
    // Asks for one entry more than there are rows; showPlayers() uses at most NO_PLAYERS of the
    // ranked list.
    cloud.readRanking(steps(), ChallengeCalendar(AppState::get().policy).rankingName(), NO_PLAYERS + 1,
                      [this, &cloud](const HttpReply& reply)
                      {
                          // After a failed reply the rows and the note stay as they are.
                          if (reply.isOk())
                              showPlayers(rankPlayers(reply.json(), cloud.userId()));
                      });
}

void TopPlayers::showPlayers(const std::vector<RankedPlayer>& players)
{
    // With players present, the empty text wipes out a note that was shown earlier.
    showNote(players.empty() ? score::NO_LEADERS : "");
    for (std::size_t place = 0; place < std::min(players.size(), NO_PLAYERS); ++place)
    {
        // The row is built anew because addRow() chooses the icon by rank. The new row is opaque,
        // unlike the faint one it replaces. Rows beyond the last player aren't touched.
        _rows[place]->removeFromParent();
        const auto row = _rows[place] = addRow(place, players[place].rank);
        const auto addText = [&](const std::string& words, float x, float width, Align align)
        {
            row->add<Text>(words,
                           TextStyle{.size = 24,
                                     .color = TEXT_COLOR,
                                     .width = width,
                                     .height = TITLE_HEIGHT,
                                     .align = align,
                                     .alignY = AlignY::MIDDLE,
                                     .shrinksToFit = true})
                ->setX(x);
        };
        addText(numberText(players[place].score), SCORE_X, SCORE_WIDTH, Align::RIGHT);
        addText(players[place].nickname, NAME_X, NAME_WIDTH, Align::LEFT);
    }
}

// `place` counts from 0 and sets the height, while `rank` only picks the texture, such as
// "rank_2". The two are separate, so a row's icon needn't match its position. Place 0 lies at y =
// 33, just below the title, which is 28 high.
Ref<Node> TopPlayers::addRow(std::size_t place, std::size_t rank)
{
    const auto row = add<Node>();
    row->setY(ROW_HEIGHT * (place + 1));
    const auto icon = row->add<Image>(AppState::get().assets->texture("rank_" + std::to_string(rank)));
    icon->setTint(TEXT_COLOR);
    icon->alignPivot();
    icon->setPosition(RANK_X, TITLE_HEIGHT / 2);
    return row;
}

} // namespace challenge
