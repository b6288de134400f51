#pragma once

namespace stage
{

// What a key does in a field that is written in, apart from the letters.
enum class TextKey
{
    RETURN,
    ERASE,  // the letter before the cursor
    DELETE, // the letter behind it
    LEFT,
    RIGHT,
    START,
    END,
    NEXT_FIELD,
    PREVIOUS_FIELD
};

} // namespace stage
