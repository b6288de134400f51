/*
 * Lines up one card per symbol, tilted in turn to either side, and centres the row whatever its
 * length.
 */
#pragma once

#include "app/activity/memory/samesymbol/SymbolCard.h"
#include "app/view/base/BaseTitle.h"

namespace samesymbol
{

// All cards in a row.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float CARD_DISTANCE = 450;
        addBackground();
        for (int i = 0; i < shared<Symbols>().count(); ++i)
        {
            const auto card = _screenshot->add<SymbolCard>(content(), i);
            card->setX(CARD_DISTANCE * static_cast<float>(i));
            card->setRotation(i % 2 == 0 ? -0.05f : 0.05f);
        }
        // This has to follow the loop, as the bounds depend on the cards: five of them lie at 0 to
        // 1800, with their centre at about 900.
        _screenshot->setX(stage::Stage::WIDTH / 2 - _screenshot->bounds().center().x);
    }
};

} // namespace samesymbol
