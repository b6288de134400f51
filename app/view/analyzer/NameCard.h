#pragma once

#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace analyzer
{

// A name with a pin. Positioned by the pin's point.
class NameCard : public stage::Node
{
public:
    NameCard();

    // With Align::LEFT the pin comes first, otherwise last.
    void update(const std::string& label, stage::Align align);

private:
    stage::Ref<stage::Shape> _pill;
    stage::Ref<stage::Image> _anchor;
    stage::Ref<stage::Text> _label;
};

} // namespace analyzer
