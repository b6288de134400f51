#pragma once

#include "stage/text/Text.h"

namespace vozezoruze
{

// The number on a ship, the cannon or the fuel cell. Positioned by its centre.
class Number : public stage::Text
{
public:
    explicit Number(int value)
        : Text({},
               {.size = 48,
                .width = 70,
                .height = 70,
                .align = stage::Align::CENTER,
                .alignY = stage::AlignY::MIDDLE,
                .hasShadow = true})
    {
        alignPivot();
        setValue(value);
    }

    int value() const { return _value; }
    void setValue(int value)
    {
        _value = value;
        setText(std::to_string(value));
    }

private:
    int _value = 0;
};

} // namespace vozezoruze
