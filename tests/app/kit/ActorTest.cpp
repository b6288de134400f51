/*
 * Switches an actor from one animation to another and back, checking that the frame count restarts
 * at 0 and the lower edge stays at y 0.
 */
#include "app/kit/Actor.h"
#include "stage/Stage.h"

#include <gtest/gtest.h>

using namespace stage;

TEST(Actor, PlaysEachAnimationFromItsFirstFrame)
{
    Stage stage{{.assets = "assets", .waitsForBackground = true}};
    const auto assets = make<Assets>();
    assets->load(stage.steps(), {"attention/rarozuzi", "space/ruvudodariz"}, [] {});
    stage.advance(0.1);

    const auto actor = stage.root().add<Actor>(assets, "crab_idle_", Actor::Style{.anchor = {0.5f, 1}});
    EXPECT_FLOAT_EQ(actor->bounds().bottom(), 0);
    stage.advance(0.1);
    EXPECT_GT(actor->frame(), 0);

    actor->actOnce("bunny_0", [&] { actor->act("crab_idle_"); });
    EXPECT_EQ(actor->frame(), 0);
    EXPECT_TRUE(actor->pictureName().starts_with("bunny_0"));
    EXPECT_FLOAT_EQ(actor->bounds().bottom(), 0);
    // Steps are small, so that the loop ends while the animation started by the callback still
    // shows frame 0.
    while (actor->pictureName().starts_with("bunny_0"))
        stage.advance(0.02);
    EXPECT_EQ(actor->frame(), 0);
    EXPECT_TRUE(actor->isPlaying());
}
