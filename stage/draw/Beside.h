#pragma once

namespace stage
{

// What of an object is seen beside the stage, on a screen that is wider (see Surroundings).
enum class Beside
{
    JUTTING, // the whole of what reaches into the stage, and nothing of what waits outside
    ALL,     // wherever it is
    NOTHING
};

} // namespace stage
