/*
 * Converts between encoded pictures and Pixels by means of libwebp and libpng. Both decoders first
 * read the header for the size, then decode straight into the memory of a Pixels of that size,
 * without a buffer in between.
 */
#include "stage/assets/PictureFile.h"

#include <bit>
#include <png.h>
#include <webp/decode.h>

namespace stage
{

namespace
{

constexpr bool IS_LITTLE_ENDIAN = std::endian::native == std::endian::little;
// A pixel is one number, 0xAARRGGBB. On a little-endian machine its bytes lie in memory as B, G,
// R, A, so the libraries must use that order.
constexpr auto ARGB_FORMAT = IS_LITTLE_ENDIAN ? PNG_FORMAT_BGRA : PNG_FORMAT_ARGB;

std::optional<Pixels> readWebp(std::string_view content)
{
    const auto* const data = reinterpret_cast<const std::uint8_t*>(content.data());
    WebPDecoderConfig config;
    if (!WebPInitDecoderConfig(&config)
        || WebPGetFeatures(data, content.size(), &config.input) != VP8_STATUS_OK)
        return {};
    Pixels pixels(config.input.width, config.input.height);
    const std::size_t size = pixels.data().size() * sizeof pixels.data()[0];
    config.options.use_threads = true;
    config.output.colorspace = IS_LITTLE_ENDIAN ? MODE_BGRA : MODE_ARGB;
    config.output.is_external_memory = true;
    // The second value is the bytes per row: 10 by 4 pixels take 160 bytes, which makes 160 / 4 =
    // 40.
    config.output.u.RGBA = {reinterpret_cast<std::uint8_t*>(pixels.data().data()),
                            static_cast<int>(size) / pixels.height(), size};
    return WebPDecode(data, content.size(), &config) == VP8_STATUS_OK ? std::optional(std::move(pixels))
                                                                      : std::nullopt;
}

std::optional<Pixels> readPng(std::string_view content)
{
    png_image image{.version = PNG_IMAGE_VERSION};
    if (!png_image_begin_read_from_memory(&image, content.data(), content.size()))
        return {};
    image.format = ARGB_FORMAT;
    Pixels pixels(static_cast<int>(image.width), static_cast<int>(image.height));
    // A row stride of 0 means rows without gaps, as Pixels stores them.
    if (!png_image_finish_read(&image, nullptr, pixels.data().data(), 0, nullptr))
        return {};
    return pixels;
}

} // namespace

std::optional<Pixels> readPicture(std::string_view content)
{
    // WebP files are RIFF containers; libpng refuses whatever else isn't a PNG.
    return content.starts_with("RIFF") ? readWebp(content) : readPng(content);
}

bool writePng(const std::filesystem::path& path, const Pixels& pixels)
{
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.width = pixels.width();
    image.height = pixels.height();
    image.format = ARGB_FORMAT;
    return png_image_write_to_file(&image, path.c_str(), 0, pixels.data().data(), 0, nullptr);
}

} // namespace stage
