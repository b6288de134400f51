#pragma once

#include "app/activity/attention/vozezoruze/Number.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace vozezoruze
{

// A cell that shows the target, the fuel that each ship needs in all.
class FuelCell : public GameNode
{
public:
    FuelCell(stage::Ref<GameContent> content, int value) : GameNode(std::move(content))
    {
        const auto picture = add<stage::Image>(texture("fuel_cell"));
        _number = add<Number>(value);
        _number->setPosition(picture->width() / 2, picture->height() / 2);
    }

    int value() const { return _number->value(); }
    void setValue(int value) { _number->setValue(value); }

private:
    stage::Ref<Number> _number;
};

} // namespace vozezoruze
