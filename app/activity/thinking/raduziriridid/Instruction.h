/*
 * Builds two scenes: three lettered stones that show the rule, and a scaled-down practice game.
 * Each scene hides the other's node before its own appears. The practice game's score events end
 * up here as a picture at the judged stone, with no points involved.
 */
#pragma once

#include "app/activity/thinking/raduziriridid/Game.h"
#include "app/view/base/BaseInstruction.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"

namespace raduziriridid
{

// The rule on three stones, then a small pyramid to fill in.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const auto game = practice<Game>({.scale = 0.75f, .captionY = 0});
        game->hide();
        const auto rule = makeRule();
        // The scenes capture the nodes themselves, since the local Refs are gone once this method
        // returns.
        scenes({{.open =
                     [&game = *game, &rule = *rule]
                 {
                     game.hide();
                     rule.appear();
                 }},
                {.isPractice = true,
                 .open = [&game = *game, &rule = *rule]
                 {
                     rule.hide();
                     game.appear();
                 }}});
    }

    // Shows a rising mark for right or wrong, where a run shows the points.
    void onUpdateScore(const stage::Event& event) override
    {
        const bool isRight = event["result"] == BaseGame::SUCCESS;
        const auto picture = stage::make<stage::Image>(texture(isRight ? "icon_correct" : "icon_wrong"));
        add<RisingMark>(picture)->setPosition(event["x"].number(), event["y"].number());
    }

private:
    stage::Ref<stage::Node> makeRule()
    {
        constexpr float GAP = 20;
        const auto rule = add<stage::Node>();
        const auto addStone = [&](const char* letter, float x, float y)
        {
            // The answer 0 is a dummy. The floor size only picks the picture, so the upper stone
            // differs in colour from the two below.
            const auto stone = rule->add<Block>(content(), 0, y < 0 ? 1 : 2);
            stone->reveal();
            // Must follow reveal(), which writes the answer and would replace the letter with 0.
            stone->write(letter);
            stone->setPosition(x, y);
        };
        addStone("A", 0, 0);
        addStone("B", Block::WIDTH + GAP, 0);
        addStone("C", (Block::WIDTH + GAP) / 2, -Block::HEIGHT - GAP);
        rule->alignPivot();
        rule->setPosition(stage::Stage::WIDTH / 2, stage::Stage::get().height() / 2);
        return rule;
    }
};

} // namespace raduziriridid
