#pragma once

#include "stage/display/Image.h"

namespace stage
{

// A still of an object as large as the stage, to fade out over what the object becomes.
class Snapshot : public Image
{
public:
    explicit Snapshot(Node& object);
};

} // namespace stage
