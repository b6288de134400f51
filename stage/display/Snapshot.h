#pragma once

#include "stage/display/Image.h"

namespace stage
{

// A still picture of an object that fills the stage, for a fade to what the object shows next.
class Snapshot : public Image
{
public:
    explicit Snapshot(Node& object);
};

} // namespace stage
