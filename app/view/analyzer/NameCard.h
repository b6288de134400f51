#pragma once

#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace analyzer
{

// A name with a pin. The card is positioned by the tip of the pin.
class NameCard : public stage::Node
{
public:
    NameCard();

    // With Align::LEFT the pin is to the left of the name, otherwise to the right.
    void update(const std::string& label, stage::Align align);

private:
    stage::Ref<stage::Shape> _pill;
    stage::Ref<stage::Image> _pin;
    stage::Ref<stage::Text> _label;
};

} // namespace analyzer
