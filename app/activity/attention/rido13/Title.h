/*
 * Lays out the title picture: the cloth as scenery and, in front, a single line of face-up cards
 * placed from left to right.
 */
#pragma once

#include "app/activity/attention/rido13/Baize.h"
#include "app/activity/attention/rido13/Card.h"
#include "app/view/base/BaseTitle.h"

namespace rido13
{

// Five pairs of cards whose values add up to 13.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float GAP = 63;
        _scenery->add<Baize>(content());
        // Cards are placed by their middles: the first at 63 + 45 = 108, its partner at 198, and
        // the next pair starts at 351.
        float x = GAP + Card::WIDTH / 2;
        // The first pair spells out its type because the loop deduces the list's element type from
        // it; the bare braces follow.
        for (const auto& [first, second] : {std::pair{"card_heart_1", "card_spade_12"},
                                            {"card_diamond_8", "card_clover_5"},
                                            {"card_clover_6", "card_heart_7"},
                                            {"card_spade_11", "card_clover_2"},
                                            {"card_clover_3", "card_diamond_10"}})
        {
            for (const char* const face : {first, second})
            {
                const auto card = _screenshot->add<Card>(content(), face);
                card->setPosition(x, stage::Stage::get().height() / 4 - Card::HEIGHT / 2);
                x += Card::WIDTH;
            }
            x += GAP;
        }
    }
};

} // namespace rido13
