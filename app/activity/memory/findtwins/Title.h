/*
 * Shows a centred row with one card for each picture and keeps turning it over in waves. After a
 * pause of 2 seconds the cards turn to their backs, 0.15 seconds apart, and after another pause
 * they turn to the front again.
 */
#pragma once

#include "app/kit/FlipKey.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace findtwins
{

// A row of cards, which turn over one after the other.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

    void onTitleScreenReveal() override
    {
        auto turning = timeline();
        for (const auto side : {FlipKey::Side::BACK, FlipKey::Side::FRONT})
        {
            turning.wait(2);
            for (const auto& card : _cards)
                turning.wait(0.15).call([&card = *card, side] { card.flip(side); });
        }
        turning.repeat();
    }

protected:
    void initScreenShot() override
    {
        constexpr float CARD_DISTANCE = 190;
        addBackground();
        for (const auto& picture : textures("card_"))
        {
            _cards.push_back(_screenshot->add<FlipKey>(picture, texture("backcard")));
            // The size already counts the new card, so the cards stand at 190, 380, 570 and so on.
            _cards.back()->setX(CARD_DISTANCE * static_cast<float>(_cards.size()));
            _cards.back()->setTouchable(false);
        }
        // The row's length depends on the number of pictures, so it is centred by its measured
        // bounds.
        _screenshot->setX(stage::Stage::WIDTH / 2 - _screenshot->bounds().center().x);
    }

private:
    std::vector<stage::Ref<FlipKey>> _cards;
};

} // namespace findtwins
