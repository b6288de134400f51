/*
 * Plays a game of shooting a white stone at black ones, with a small aiming routine in place of a
 * person. The loop waits until the stones lie still, picks a target from their places on the
 * screen and shoots, until play ends. Shots are counted along the way because the expected score
 * depends on them. The last test tries a single shot in the practice.
 */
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
    Point whiteStonePlace() { return middleOf(*game.player.find("dol_white")); }
    std::vector<Point> stonePlaces(const char* pictureName)
    {
        std::vector<Point> places;
        for (const Node* const stone : game.player.findAll(pictureName))
            places.push_back(middleOf(*stone));
        return places;
    }

    // Where the line from `from` through `through` meets the edge of the screen.
    static Point edgeBehind(Point from, Point through)
    {
        // Dividing by the length gives a step of one unit, so the two points must differ. The loop
        // below keeps the last point inside the limits, which is `through` itself if that already
        // lies outside.
        const Point direction = (through - from) * (1 / (through - from).length());
        Point point = through;
        for (Point next = point; next.x > 5 && next.x < 1275 && next.y > 70 && next.y < 715;
             next = next + direction)
            point = next;
        return point;
    }
    // How far a shot from `from` towards `to` stays away from the nearest stone ahead, not counting `target`.
    float clearanceAlong(Point from, Point to, Point target)
    {
        const Point direction = (to - from) * (1 / (to - from).length());
        // This value stays if no stone lies ahead, and so means a free way.
        float clearance = 1000;
        auto otherStones = stonePlaces("dol_fixed");
        for (const Point blackStone : stonePlaces("dol_black"))
            if (blackStone != target)
                otherStones.push_back(blackStone);
        for (const Point stone : otherStones)
        {
            const Point toStone = stone - from;
            // The dot product tells how far ahead the stone is, the cross product below how far it
            // is off the line. For direction (1, 0) and a stone at (30, 40) from the start, that
            // is 30 ahead and 40 aside.
            const float distanceAhead = toStone.x * direction.x + toStone.y * direction.y;
            if (distanceAhead > 0)
                clearance = std::min(clearance, std::abs(toStone.x * direction.y - toStone.y * direction.x));
        }
        return clearance;
    }
    struct Shot
    {
        // Below any real clearance, so the first black stone looked at becomes the best shot.
        float clearance = -1;
        Point target;
    };
    // Of the shots at black stones, the one that keeps farthest from the other stones.
    Shot shotFrom(Point from)
    {
        Shot best;
        for (const Point blackStone : stonePlaces("dol_black"))
        {
            const Point edge = edgeBehind(from, blackStone);
            if (const float clearance = clearanceAlong(from, edge, blackStone); clearance > best.clearance)
                best = {clearance, edge};
        }
        return best;
    }
    // Where to tap next. If no black stone has a free way, the white stone first moves to a better place.
    Point bestTarget()
    {
        constexpr float STONE_SIZE = 50;
        const Point start = whiteStonePlace();
        Shot best = shotFrom(start);
        if (best.clearance > STONE_SIZE)
            return best.target;
        // Tries a grid of 15 by 8 places. A place must be more than a stone's size away and have a
        // free way to it; the default point as target means that black stones are in the way too.
        // If no place offers a better shot, the direct one is kept.
        for (float x = 200; x < 1100; x += 60)
            for (float y = 180; y < 620; y += 60)
                if (const Point place{x, y};
                    (place - start).length() > STONE_SIZE && clearanceAlong(start, place, {}) > STONE_SIZE)
                    if (const float clearance = shotFrom(place).clearance; clearance > best.clearance)
                        best = {clearance, start + (place - start) * 0.6f}; // the stone slides on, to `place`
        return best.target;
    }
    // Waits until all stones of a level lie still. Returns false when the run is over.
    bool waitUntilStill()
    {
        std::vector<Point> lastPlaces;
        while (game.isAt("play"))
        {
            auto places = stonePlaces("dol_*");
            const bool hasBothColors = game.player.sees("dol_white") && game.player.sees("dol_black");
            // Two equal samples, 0.3 seconds apart, count as rest. The first round can't succeed
            // because there is nothing to compare with yet.
            if (hasBothColors && places == lastPlaces)
                return true;
            lastPlaces = places;
            game.player.wait(0.3);
        }
        return false;
    }
    bool shoot(Point target)
    {
        const Point start = whiteStonePlace();
        game.player.tap(target);
        game.player.wait(0.05);
        // A tap counts as a shot only if the white stone has moved, so the callers can add the
        // result to their count.
        return game.player.sees("dol_white") && whiteStonePlace() != start;
    }

    PlayedGame game{41};
};

} // namespace

TEST_F(DidezIdezTest, PaysForStonesAndTakesALittleForShots)
{
    int shotCount = 0;
    while (waitUntilStill())
        shotCount += shoot(bestTarget());
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["level"], 5);
    const int blackStoneCount = 2 + 3 + 4 + 5 + 6, trialsLeft = 3 - static_cast<int>(game["trial"].integer());
    // The 20 black stones bring 200 points. With 25 shots and the second trial reached, that is
    // 200 - 50 + 10 = 160.
    EXPECT_EQ(game["score"], 10 * blackStoneCount - 2 * shotCount + 10 * trialsLeft);
}

TEST_F(DidezIdezTest, EndsWithTheThirdWhiteStoneThatIsLost)
{
    int shotCount = 0;
    while (waitUntilStill())
        shotCount += shoot({5, whiteStonePlace().y});
    EXPECT_EQ(shotCount, 3);
    EXPECT_EQ(game["level"], 1);
    // Shots cost points, but with nothing earned the score stays at 0.
    EXPECT_EQ(game["score"], 0);
}

TEST(DidezIdez, ShootsWhereverThePlayerPointsInThePractice)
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
