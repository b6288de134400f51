#pragma once

#include "stage/display/Image.h"

namespace stage
{

// How an object as large as the stage looks at this moment, to fade out over what it becomes. Its ground and
// its pieces are one picture, so nothing of it goes on beside the stage.
class Snapshot : public Image
{
public:
    explicit Snapshot(Node& object);
};

} // namespace stage
