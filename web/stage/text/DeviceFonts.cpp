#include "stage/text/DeviceFonts.h"

namespace stage
{

// A browser shows its fonts to nobody.

void DeviceFonts::list() {}

Typeface* DeviceFonts::find(char32_t)
{
    return nullptr;
}

std::filesystem::path DeviceFonts::file(const std::string&)
{
    return {};
}

} // namespace stage
