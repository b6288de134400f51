#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;

namespace
{

class DidezIdezTest : public testing::Test
{
protected:
    static Point middleOf(const Node& stone) { return stone.toStage(stone.pivot()); }
    Point white() { return middleOf(*game.player.find("dol_white")); }
    std::vector<Point> stones(const char* picture)
    {
        std::vector<Point> places;
        for (const Node* const stone : game.player.findAll(picture))
            places.push_back(middleOf(*stone));
        return places;
    }

    // The point at the edge of the screen that lies behind `through`.
    static Point edgeBehind(Point from, Point through)
    {
        const Point way = (through - from) * (1 / (through - from).length());
        Point point = through;
        for (Point next = point; next.x > 5 && next.x < 1275 && next.y > 70 && next.y < 715;
             next = next + way)
            point = next;
        return point;
    }
    // How far the line from `from` to `to` keeps from all stones but `target`.
    float roomOn(Point from, Point to, Point target)
    {
        const Point way = (to - from) * (1 / (to - from).length());
        float room = 1000;
        auto others = stones("dol_fixed");
        for (const Point black : stones("dol_black"))
            if (black != target)
                others.push_back(black);
        for (const Point stone : others)
        {
            const Point side = stone - from;
            const float along = side.x * way.x + side.y * way.y;
            if (along > 0)
                room = std::min(room, std::abs(side.x * way.y - side.y * way.x));
        }
        return room;
    }
    struct Shot
    {
        float room = -1;
        Point target;
    };
    // The shot that drives a black stone off the screen with the most room beside its way.
    Shot shotFrom(Point from)
    {
        Shot best;
        for (const Point black : stones("dol_black"))
        {
            const Point edge = edgeBehind(from, black);
            if (const float room = roomOn(from, edge, black); room > best.room)
                best = {room, edge};
        }
        return best;
    }
    // If no black stone has a free way, the white one first moves softly to a place from where one has.
    Point bestTarget()
    {
        constexpr float STONE = 50;
        const Point start = white();
        Shot best = shotFrom(start);
        if (best.room > STONE)
            return best.target;
        for (float x = 200; x < 1100; x += 60)
            for (float y = 180; y < 620; y += 60)
                if (const Point place{x, y};
                    (place - start).length() > STONE && roomOn(start, place, {}) > STONE)
                    if (const float room = shotFrom(place).room; room > best.room)
                        best = {room, start + (place - start) * 0.6f}; // it slides on, to `place`
        return best.target;
    }
    // Waits until all stones of a level in play lie still; false when the run is over.
    bool waitForShot()
    {
        std::vector<Point> last;
        while (game.isAt("play"))
        {
            auto now = stones("dol_*");
            const bool hasBothColors = game.player.sees("dol_white") && game.player.sees("dol_black");
            if (hasBothColors && now == last)
                return true;
            last = now;
            game.player.wait(0.3);
        }
        return false;
    }
    bool shoot(Point target)
    {
        const Point start = white();
        game.player.tap(target);
        game.player.wait(0.05);
        return game.player.sees("dol_white") && white() != start;
    }

    PlayedGame game{41};
};

} // namespace

TEST_F(DidezIdezTest, PaysForStonesAndTakesALittleForShots)
{
    int shots = 0;
    while (waitForShot())
        shots += shoot(bestTarget());
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["level"], 5);
    const int black = 2 + 3 + 4 + 5 + 6, trialsLeft = 3 - static_cast<int>(game["trial"].integer());
    EXPECT_EQ(game["score"], 10 * black - 2 * shots + 10 * trialsLeft);
}

TEST_F(DidezIdezTest, EndsWithTheThirdWhiteStoneThatIsLost)
{
    int shots = 0;
    while (waitForShot())
        shots += shoot({5, white().y});
    EXPECT_EQ(shots, 3);
    EXPECT_EQ(game["level"], 1);
    EXPECT_EQ(game["score"], 0);
}

TEST(DidezIdez, ShootsAsFarAsThePlayerPointsInThePractice)
{
    PlayedApp app;
    app.driver.open(41);
    app.player.tap("Instructions");
    app.player.wait(2);
    app.driver.skipScene();
    app.player.wait(2);
    const Point start = app.player.placeOf("dol_white");
    app.player.tap(Point{1250, 300});
    app.player.wait(0.2);
    EXPECT_NE(app.player.placeOf("dol_white"), start);
}
