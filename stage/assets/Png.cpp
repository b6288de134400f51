/*
 * Reads and writes PNG with libpng's simplified API, which converts whatever a file holds to the
 * one pixel format of Pixels.
 */
#include "stage/assets/Png.h"

#include <bit>
#include <png.h>

namespace stage
{

namespace
{

// Names bytes in memory order, so that each 32-bit word reads as 0xAARRGGBB: little-endian
// machines store blue first.
constexpr auto ARGB = std::endian::native == std::endian::little ? PNG_FORMAT_BGRA : PNG_FORMAT_ARGB;

} // namespace

std::optional<Pixels> readPng(std::string_view file)
{
    png_image image{.version = PNG_IMAGE_VERSION};
    if (!png_image_begin_read_from_memory(&image, file.data(), file.size()))
        return {};
    image.format = ARGB;
    Pixels pixels(static_cast<int>(image.width), static_cast<int>(image.height));
    // Row stride 0 means rows without gaps, as in Pixels.
    if (!png_image_finish_read(&image, nullptr, pixels.data().data(), 0, nullptr))
        return {};
    return pixels;
}

bool writePng(const std::filesystem::path& path, const Pixels& pixels)
{
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.width = pixels.width();
    image.height = pixels.height();
    image.format = ARGB;
    return png_image_write_to_file(&image, path.c_str(), 0, pixels.data().data(), 0, nullptr);
}

} // namespace stage
