#pragma once

#include "app/activity/attention/vazidarida/Animal.h"
#include "app/view/base/BaseTitle.h"

namespace vazidarida
{

// Squids, goldfish and sharks, each kind looking another way.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        addBackground(0);
        constexpr float STEP = 140;
        constexpr int OF_EACH = 3;
        const float y = stage::Stage::get().height() / 8;
        for (int i = 0; i < 3 * OF_EACH; ++i)
        {
            constexpr Direction LOOKS[] = {Direction::LEFT, Direction::UP, Direction::RIGHT};
            const auto animal = _scenery->add<Animal>(content()->assets);
            animal->become(static_cast<Kind>(i / OF_EACH), LOOKS[i / OF_EACH]);
            animal->setPosition(STEP * (static_cast<float>(i) + 0.5f) + 10, y);
        }
    }
};

} // namespace vazidarida
