#pragma once

namespace stage
{

// What keys do in a text field, apart from typing characters.
enum class TextKey
{
    RETURN,
    ERASE,  // the character before the cursor
    DELETE, // the character after the cursor
    LEFT,
    RIGHT,
    START,
    END,
    NEXT_FIELD,
    PREVIOUS_FIELD
};

} // namespace stage
