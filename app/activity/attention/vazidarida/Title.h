/*
 * Lines up nine animals in one row for the title picture, three in succession for each kind.
 */
#pragma once

#include "app/activity/attention/vazidarida/Animal.h"
#include "app/view/base/BaseTitle.h"

namespace vazidarida
{

// Squids, goldfish and sharks, each kind facing in a different direction.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        addBackground(0);
        constexpr float ANIMAL_DISTANCE = 140;
        constexpr int ANIMALS_PER_KIND = 3;
        const float y = stage::Stage::get().height() / 8;
        for (int i = 0; i < 3 * ANIMALS_PER_KIND; ++i)
        {
            constexpr Direction FACING[] = {Direction::LEFT, Direction::UP, Direction::RIGHT};
            const auto animal = _scenery->add<Animal>(content()->assets);
            // i / 3 runs through 0, 1 and 2, so the order of Kind decides which animals stand
            // where; the last three, i = 6 to 8, are sharks and face right.
            animal->become(static_cast<Kind>(i / ANIMALS_PER_KIND), FACING[i / ANIMALS_PER_KIND]);
            animal->setPosition(ANIMAL_DISTANCE * (static_cast<float>(i) + 0.5f) + 10, y);
        }
    }
};

} // namespace vazidarida
