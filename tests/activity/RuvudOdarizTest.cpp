#include "app/activity/space/ruvudodariz/Pitch.h"
#include "stage/Stage.h"
#include "stage/data/TextFile.h"
#include "stage/data/Xml.h"

#include <gtest/gtest.h>

using namespace ruvudodariz;
using namespace stage;

namespace
{

struct Kick
{
    Point finger;
    double after = 0; // the crab has left the ground
};

// What wins each beach, in the data document's order.
const std::vector<std::vector<Kick>> WINNING_KICKS = {
    {{{495, -410}}},
    {{{488, -263}}},
    {{{770, -245}}, {{1050, -285}}},
    {{{1085, -245}}},
    {{{1085, 145}}},
    {{{15, -115}, 1.2}},
    {{{330, -45}}, {{1210, 135}}},
    {{{1130, 305}}, {{190, 225}}},
    {{{315, -255}}},
    {{{1250, -105}, 1.4}, {{1010, -165}}},
    {{{375, 65}, 0.4}},
    {{{510, -45}}, {{865, -206}, 1}},
    {{{70, -145}, 0.4}, {{1010, -125}}},
};

} // namespace

TEST(RuvudOdariz, HasNoBeachThatCantBeWon)
{
    const auto document = Xml::parse(readTextFile("assets/space/ruvudodariz/ruvudodariz_data.xml").value());
    std::vector<Xml> beaches;
    for (const Xml& level : document->children("levels"))
        for (const Xml& beach : level.children("level"))
            beaches.push_back(beach);
    ASSERT_EQ(beaches.size(), WINNING_KICKS.size());

    for (std::size_t i = 0; i < beaches.size(); ++i)
    {
        Stage world({});
        const Beach beach(Json::parse(beaches[i].text()).value());
        const auto ball = make<Node>(), crab = make<Node>();
        std::optional<bool> isWon;
        Pitch pitch(world.steps(), beach, beach.depth() - world.height(), *ball, *crab,
                    [&](bool isGoal) { isWon = isGoal; });
        double time = 0;
        const auto waitFor = [&](const std::function<bool()>& isSo)
        {
            for (const double end = time + 10; !isSo() && time < end; time += 1. / 60)
                world.advance(1. / 60);
        };
        for (const Kick& kick : WINNING_KICKS[i])
        {
            waitFor([&] { return pitch.isReady(); });
            if (beach.crab && kick.after > 0)
            {
                const double hop = 2 * beach.crab->rise;
                const double start = (std::floor(time / hop) + 1) * hop + kick.after;
                waitFor([&] { return time >= start; });
            }
            const auto shot = Shot::aim(ball->position(), Pitch::BALL_RADIUS, kick.finger);
            ASSERT_TRUE(shot);
            pitch.shoot(*shot);
            waitFor([&] { return isWon || pitch.isReady(); });
        }
        EXPECT_EQ(isWon, true) << "beach " << i + 1 << " " << ball->x() << "," << ball->y();
    }
}
