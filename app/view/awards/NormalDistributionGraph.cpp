/*
 * Draws a hill-shaped curve with the player's stars marked on it, and a line telling the top
 * percentage they reach. The constructor builds the parts and hands update() to whenOnline();
 * update() asks for the month's histogram, and a good reply goes to draw(). Since draw() starts by
 * clearing the old marks and setting the star's visibility, it can run again after every reading.
 */
#include "app/view/awards/NormalDistributionGraph.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/controller/FirebaseController.h"
#include "app/model/ChallengeCalendar.h"
#include "app/view/base/Colors.h"
#include "app/view/score/WorldStanding.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace awards
{

NormalDistributionGraph::NormalDistributionGraph(float width, float height)
{
    constexpr float CORNER_RADIUS = 14;
    setTouchable(false);
    add<Shape>()->rect({0, 0, width, height}, {.alpha = 0.1f}, Radii::all(CORNER_RADIUS));
    _hill =
        add<score::Hill>(width, height, score::HillLook{.top = 0x2E9BFF, .foot = 0x0060C8, .sunlight = 0});
    _star = add<Image>(AppState::get().assets->texture("icon_stars_indicator"));
    _star->alignPivot();
    _star->hide();
    _standingText = add<Text>("", TextStyle{.size = 24, .hasShadow = true});
    _standingText->setPosition(16, 10);
    // An empty histogram shows "No Data" at once, without waiting for a reply.
    if (!ResourceManager::getInstance().settings().hasLeaderboards())
        draw({});
    AppState::get().whenOnline(steps(), [this] { update(); });
}

void NormalDistributionGraph::update()
{
    if (!AppState::get().isNetworkAvailable())
        return;
    const std::string rankingName = ChallengeCalendar(AppState::get().policy).rankingName();
    // The name is kept from its first underscore on: "abc_x_y" would give "bucket_x_y". It must
    // have an underscore, or substr() throws.
    FirebaseController::getInstance().readNode(steps(), "bucket" + rankingName.substr(rankingName.find('_')),
                                               [this](const HttpReply& reply)
                                               {
                                                   // After a failed or empty reply the last drawing
                                                   // stays.
                                                   if (reply.isOk() && reply.content)
                                                       draw(*reply.content);
                                               });
}

void NormalDistributionGraph::draw(const Json& histogram)
{
    constexpr Color MARKER_COLOR = 0x00FFFF;
    _hill->clearMarks();
    _star->setVisible(histogram.size() > 0);
    if (histogram.size() == 0)
        return _standingText->setText("No Data");

    // With few players, the mean is taken as half of the stars that can be won up to today.
    const ChallengeCalendar calendar(AppState::get().policy);
    // If a day offered 3 games of 3 stars, 5 days would make 45 possible stars and, by integer
    // division, a mean of 22.
    const int possibleStars = calendar.daysUpTo(Stage::get().date()) * ChallengeCalendar::GAMES_PER_DAY
        * ChallengeCalendar::MAX_STARS;
    const score::WorldStanding worldStanding(histogram, possibleStars / 2);
    const int stars = calendar.element().integer("stars");
    _hill->mark(worldStanding.z(stars), MARKER_COLOR, 4);
    _hill->lightUpTo(worldStanding.z(stars));
    _star->setPosition(_hill->pointAt(worldStanding.z(stars)));
    _standingText->setText("My score is in\nthe top ");
    _standingText->append(worldStanding.topPercentageText(stars) + ".", {.color = colors::TITLE, .size = 24});
}

} // namespace awards
