/*
 * Runs the physics world frame by frame on a stage and checks how bodies bounce, rest, swing, are
 * carried, grabbed and removed. The fixture owns the stage and a world driven by the stage's
 * steps; tests add bodies, let time pass and read positions back, often after each frame.
 * Coordinates are those of the screen: y points down, so a negative speed rises and the highest
 * point has the smallest y. Several expected values follow from a default gravity of about 600
 * units per second squared.
 */
#include "stage/physics/World.h"
#include "stage/Stage.h"

#include <gtest/gtest.h>
#include <limits>
#include <optional>

using namespace stage;

namespace
{

class WorldTest : public testing::Test
{
protected:
    // Advances in frames of 1/60 second, so 0.05 seconds are 3 frames. The count is rounded, since
    // a product such as 0.05 * 60 may fall just short of a whole number. afterFrame sees every
    // frame, which is how tests catch peaks between two waits.
    void passTime(double seconds, const std::function<void()>& afterFrame = {})
    {
        for (int i = 0; i < std::lround(seconds * 60); ++i)
        {
            _stage.advance(1. / 60);
            if (afterFrame)
                afterFrame();
        }
    }

    Ref<Body> addBall(Point position, float radius, Material material = {})
    {
        const auto ball = _world->add(Body::Kind::DYNAMIC, position);
        ball->addCircle(radius, material);
        return ball;
    }

    // The body gets no position, so the points are coordinates of the world. Expects the polygon
    // to be accepted, as a test on missing ground would mean nothing.
    Ref<Body> addGround(std::vector<Point> points, Material material = {})
    {
        const auto ground = _world->add(Body::Kind::STATIC);
        EXPECT_TRUE(ground->addPolygon(points, material));
        return ground;
    }

    Ref<Body> addFloor(Material material = {}) // its top is at y = 500
    {
        return addGround({{0, 500}, {1280, 500}, {1280, 520}, {0, 520}}, material);
    }

    Stage _stage{{}};
    // Optional, so that a test can replace the world by emplace or destroy it by reset. Declared
    // after the stage, whose steps it uses, so it is destroyed first.
    std::optional<World> _world{std::in_place, _stage.steps()};
};

} // namespace

TEST_F(WorldTest, takesTheMeanElasticityOfAPair)
{
    // The mean of 0 and 1 is 0.5. The ball falls 350, from y = 100 to 450 where it touches the
    // floor, and leaves with half the speed. Height grows with the square of the speed, so it
    // climbs a quarter: 87.5.
    addFloor({.elasticity = 0});
    const auto donut = addBall({300, 100}, 50, {.elasticity = 1});
    bool hasBounced = false;
    float topY = 1000;
    // The fall takes about 1.08 seconds and the climb 0.54, so the wait ends close to the top of
    // the first bounce.
    passTime(1.6,
             [&]
             {
                 hasBounced |= donut->velocity().y < 0;
                 if (hasBounced)
                     topY = std::min(topY, donut->position().y);
             });
    EXPECT_NEAR(450 - topY, 350 * 0.25, 8) << "half the speed, a quarter of the height";
    passTime(6);
    EXPECT_TRUE(donut->rests()) << "it must not bounce for ever";
}

TEST_F(WorldTest, letsRoundThingsRestWhereTheyShould)
{
    const struct
    {
        float rise; // of the ground, from x = 0 to x = 1000
        Material material;
        bool shallRest;
    } cases[] = {
        {1000, {.elasticity = 0.75f, .friction = 10, .rollingFriction = 10}, true}, // 45 degrees
        {0, {.elasticity = 0.5f}, true},
        {200, {}, false},
    };
    for (const auto& [rise, material, shallRest] : cases)
    {
        // Each case starts with a new world; the ground and the stone of the case before go with
        // the old one.
        _world.emplace(_stage.steps());
        addGround({{0, 1000}, {1000, 1000 - rise}, {1000, 1100}, {0, 1100}}, material);
        // The centre starts 80 above the surface at x = 600. On the 45 degree slope that is 57
        // measured squarely to it, so a radius of 40 still leaves a gap.
        const auto stone = addBall({600, 1000 - rise * 0.6f - 80}, 40, material);
        passTime(3);
        EXPECT_EQ(stone->rests(), shallRest) << rise;
        const Point place = stone->position();
        passTime(10);
        // Compares exactly, because a resting body must not creep even by a fraction over ten
        // seconds.
        EXPECT_EQ(stone->position() == place, shallRest) << rise;
    }
}

TEST_F(WorldTest, doesNotTakeTheTopOfAFlightForRest)
{
    addFloor();
    const auto donut = addBall({300, 450}, 50);
    passTime(1);
    ASSERT_TRUE(donut->rests());
    // The ball is at rest here, so setting a speed also has to wake it. It rises for about 0.83
    // seconds and needs as long to come down, so the 1.6 seconds end just before it lands. At the
    // top its speed is nearly 0, which must not pass for rest.
    donut->setVelocity({0, -500});
    bool hasRested = false;
    passTime(1.6, [&] { hasRested |= donut->rests(); });
    EXPECT_FALSE(hasRested);
    passTime(1);
    EXPECT_TRUE(donut->rests());
}

TEST_F(WorldTest, letsAPileFallAsleepAndWakesItWhenAPieceIsTaken)
{
    const auto box = _world->add(Body::Kind::STATIC);
    // The walls reach 1000 above the top of the screen, so no piece can leave over them while the
    // pile grows.
    for (const Rect wall : {Rect{0, -1000, 16, 1624}, Rect{1264, -1000, 16, 1624}, Rect{0, 624, 1280, 16}})
        box->addRect(wall, {.elasticity = 0.5f});
    std::vector<Ref<Body>> pile;
    for (int i = 0; i < 57; ++i)
    {
        // As 7 and 11 have no common factor, i * 7 % 11 visits all 11 columns before one comes
        // again. The shift of 0 to 36 keeps pieces from balancing exactly on each other. For i =
        // 3: 112 + 96 * 10 + 27 = 1099.
        const Point place{112.f + 96 * (i * 7 % 11) + i % 5 * 9, 0};
        if (i % 3 == 0)
        {
            pile.push_back(_world->add(Body::Kind::DYNAMIC, place));
            pile.back()->addBox(80, 80, {.elasticity = 0.5f});
        }
        else
            pile.push_back(addBall(place, 48, {.elasticity = 0.5f}));
        // Gives each piece time to fall a little; a column gets its next one after 11 pieces, 2.2
        // seconds later.
        passTime(0.2);
    }
    EXPECT_FALSE(_world->movingBodies().empty());
    passTime(12);
    EXPECT_TRUE(_world->movingBodies().empty());
    // Exactly one body at the centre of a piece means that no other has been pressed that far into
    // it.
    EXPECT_EQ(_world->bodiesAt(pile.front()->position()), std::vector{pile.front()});
    for (const auto& body : pile)
        EXPECT_TRUE((Rect{16, 0, 1248, 624}.contains(body->position())));

    pile.front()->remove(); // the first lies at the bottom
    // Three frames are enough to show that the neighbours of the removed piece wake and start to
    // move.
    passTime(0.05);
    EXPECT_FALSE(_world->movingBodies().empty());
}

TEST_F(WorldTest, keepsAPendulumSwinging)
{
    // The ball starts 36 above the point it hangs from. Without loss it comes back up to y = 64 at
    // both ends of its swing.
    const auto donut = addBall({856, 64}, 40, {.elasticity = 1});
    donut->hang({640, 100});
    const auto highestY = [&](double seconds)
    {
        float topY = 1000;
        passTime(seconds, [&] { topY = std::min(topY, donut->position().y); });
        return topY;
    };
    const float radius = std::hypot(216.f, 36.f);
    EXPECT_NEAR(highestY(5), 64, radius * 0.01);
    // Called only to let 80 seconds pass. The measurement after it is the real test, as the first
    // one includes the start at y = 64.
    highestY(80);
    EXPECT_NEAR(highestY(5), 64, radius * 0.01);
    EXPECT_NEAR((donut->position() - Point{640, 100}).length(), radius, 1);

    donut->letGo();
    passTime(3);
    EXPECT_GT(donut->position().y, 1000);
}

TEST_F(WorldTest, refusesShapesWithoutAnArea)
{
    const float notANumber = std::numeric_limits<float>::quiet_NaN();
    // No points, two points, one point three times, points on one line, two slivers thinner than a
    // unit, and a coordinate that isn't a number. The last is convex and has a large area, but ten
    // corners.
    const std::vector<Point> refusedPolygons[] = {
        {},
        {{0, 0}, {10, 0}},
        {{5, 5}, {5, 5}, {5, 5}},
        {{0, 0}, {10, 10}, {20, 20}, {5, 5}},
        {{0, 0}, {100, 0.1f}, {50, 0}},
        {{0, 0}, {100, 0}, {100, 0.2f}},
        {{0, 0}, {10, 0}, {notANumber, 10}},
        {{0, 0}, {9, -9}, {20, -12}, {31, -9}, {40, 0}, {40, 20}, {31, 29}, {20, 32}, {9, 29}, {0, 20}},
    };
    const auto body = _world->add(Body::Kind::DYNAMIC);
    // The message gives the number of points, to tell which polygon was accepted.
    for (const auto& points : refusedPolygons)
        EXPECT_FALSE(body->addPolygon(points)) << testing::PrintToString(points.size());
    EXPECT_FALSE(body->addCircle(0));
    EXPECT_FALSE(body->addBox(10, 0));
    EXPECT_FALSE(body->addCircle(notANumber));

    // Polygons may be clockwise or not, have doubled points or points on an edge, and be only one unit thick.
    EXPECT_TRUE(body->addPolygon({{0, 0}, {10, 0}, {10, 10}, {0, 10}}));
    // Six points that make a square once the doubled corner and the point halfway along an edge
    // are left out.
    EXPECT_TRUE(body->addPolygon({{0, 10}, {10, 10}, {10, 10}, {10, 0}, {5, 0}, {0, 0}}));
    EXPECT_TRUE(body->addPolygon({{79, 11}, {80, 10}, {120, 200}, {119, 200}}));
    passTime(0.1);
}

// Has no expectations: it passes if neither adding random polygons nor running the world with them
// fails. Whether a polygon is accepted doesn't matter here.
TEST_F(WorldTest, survivesWhateverAFingerDraws)
{
    auto route = _world->add(Body::Kind::STATIC);
    addBall({640, 100}, 40);
    Random& random = _stage.random();
    const auto randomPoint = [&](double fraction) {
        return Point{static_cast<float>(random.below(1000) + fraction),
                     static_cast<float>(random.below(700))};
    };
    for (int i = 0; i < 20000; ++i)
    {
        const Point a = randomPoint(random.next());
        const auto pointNear = [&](double reach)
        {
            return a
                + Point{static_cast<float>(random.between(-reach, reach)),
                        static_cast<float>(random.between(-reach, reach))};
        };
        // Spreads the exponent evenly, from 0.001 to about 32 units, so tiny and degenerate shapes
        // come up as often as larger ones.
        const double reach = std::pow(10, random.between(-3, 1.5));
        std::vector<Point> points{a};
        // Runs 1 to 8 times, so with the first point a polygon has 2 to 9 points.
        for (int k = random.below(8); k >= 0; --k)
            points.push_back(pointNear(reach));
        route->addPolygon(points);
        // After each 1000 polygons the world runs for a moment and the route is replaced, 20 times
        // in all.
        if (i % 1000 < 999)
            continue;
        passTime(0.1);
        route->remove(); // a removed body takes no more polygons
        route = _world->add(Body::Kind::STATIC);
    }
    passTime(0.5);
}

TEST_F(WorldTest, carriesWhatLiesOnACarrier)
{
    const auto crab = _world->add(Body::Kind::CARRIER, {600, 400});
    crab->addRect({-60, 0, 120, 80});
    // Starts at the crab's own place, as sin(0) is 0, and swings between y = 300 and 500. Its
    // greatest acceleration, 100 * 2 * 2 = 400, stays below gravity, so the stone can follow it
    // down.
    crab->follow([](double time) { return Point{600, 400 - 100 * static_cast<float>(std::sin(time * 2))}; });
    const auto stone = addBall({600, 350}, 40, {.friction = 10, .rollingFriction = 10});
    float minGap = 0, maxGap = 0;
    passTime(20,
             [&]
             {
                 // The distance between the crab's top and the lowest point of the stone, whose
                 // radius is 40. It is 0 when they touch, negative when the stone sinks in and 10
                 // at the start.
                 const float gap = crab->position().y - 40 - stone->position().y;
                 minGap = std::min(minGap, gap);
                 maxGap = std::max(maxGap, gap);
             });
    EXPECT_GT(minGap, -4) << "nothing sinks into it";
    EXPECT_LT(maxGap, 40) << "lifted, not thrown";
    EXPECT_NEAR(stone->position().x, 600, 1);
}

TEST_F(WorldTest, allowsEveryChangeWhenItReportsAContact)
{
    // Without gravity the stones slide as if seen from above, and only drag slows them.
    _world.emplace(_stage.steps(), Forces{.gravity = {}, .drag = 0.9f, .spinDrag = 5});
    const auto whiteStone = addBall({100, 300}, 24, {.elasticity = 1}),
               blackStone = addBall({200, 300}, 24, {.elasticity = 1});
    int contactCount = 0;
    _world->onContact(
        [&](Body& a, Body& b)
        {
            // The order in which the two bodies are reported isn't fixed, so both are accepted.
            EXPECT_TRUE((&a == whiteStone.get() && &b == blackStone.get())
                        || (&b == whiteStone.get() && &a == blackStone.get()));
            ++contactCount;
        });
    whiteStone->setVelocity({90, 0});
    passTime(3);
    // A contact is reported once when the stones meet, not in each frame in which they touch.
    EXPECT_EQ(contactCount, 1);
    EXPECT_LT(whiteStone->velocity().x, 0.5f) << "a slow stone too gives all its speed away";
    EXPECT_GT(blackStone->position().x, 205);

    // Destroys the world from within its own report, in the middle of a step. The test's
    // references keep the bodies, which then belong to no world, and every call on them below must
    // still be harmless.
    _world->onContact([&](Body&, Body&) { _world.reset(); });
    whiteStone->setVelocity({400, 0});
    passTime(1);
    EXPECT_FALSE(_world);
    EXPECT_FALSE(whiteStone->isInWorld());
    whiteStone->setVelocity({1, 1});
    whiteStone->letGo();
    whiteStone->remove();
}

TEST_F(WorldTest, isPausedWithItsOwnerAndTakesPicturesAlong)
{
    const auto board = _stage.root().add<Node>();
    const auto picture = board->add<Node>();
    picture->setPosition(300, 100);
    // The world runs on the steps of the board, not of the stage, so pausing the board stops the
    // bodies while the stage's time goes on.
    _world.emplace(board->steps());
    const auto body = _world->add(*picture);
    body->addBox(80, 80);
    body->setSpin(1);
    board->pause();
    passTime(1);
    EXPECT_EQ(picture->position(), (Point{300, 100}));
    board->resume();
    passTime(0.5);
    // Half of 600 times the time squared: 300 * 0.25 = 75 below the start. The paused second
    // doesn't count.
    EXPECT_NEAR(picture->y(), 100 + 300 * 0.25, 1);
    EXPECT_GT(picture->rotation(), 0.3f);
    EXPECT_EQ(body->picture(), picture.get());

    // The picture outlives its body and stays where it was left.
    body->remove();
    passTime(0.5);
    EXPECT_NEAR(picture->y(), 100 + 300 * 0.25, 1);
}

TEST_F(WorldTest, letsAGrabbedBodyFollowTheFingerSoftly)
{
    addFloor();
    const auto ball = addBall({300, 450}, 48);
    ball->setMass(20);
    passTime(1);
    ASSERT_TRUE(ball->contains({320, 440}));
    ASSERT_FALSE(ball->contains({350, 400}));
    // The ball is held where it was touched, 20 to the right of its centre and 10 above. Pulling
    // that point to (620, 240) therefore brings the centre to (600, 250).
    ball->grab({320, 440});
    ball->pull({620, 240});
    passTime(0.05);
    // After 3 frames it must still be on its way: it is drawn along and doesn't jump to the
    // finger.
    EXPECT_LT(ball->position().x, 500);
    passTime(1);
    EXPECT_NEAR(ball->position().x, 600, 2);
    // The wider tolerance leaves room for the weight of the ball, which pulls it down.
    EXPECT_NEAR(ball->position().y, 250, 15);
    EXPECT_EQ(ball->spin(), 0);
    ball->letGo();
    passTime(2);
    EXPECT_TRUE(ball->rests());
}
