/*
 * Draws SVGs into images in memory, reads PNGs and writes images as PNG, JPEG or WebP. Image is
 * the common form: whatever the source, its pixels are tightly packed RGBA with straight alpha, so
 * the writers can pass them to the libraries by pointer. The PNG and WebP writers go through
 * NewFile and call finish() last, after the encoder has succeeded. Failures leave as
 * std::runtime_error, while guards free the libraries' objects.
 */
#include "Image.h"

#include <gdk-pixbuf/gdk-pixbuf.h>
#include <librsvg/rsvg.h>
#include <png.h>
#include <webp/encode.h>

#include <algorithm>
#include <cstdio>
#include <memory>
#include <stdexcept>
#include <unistd.h>

namespace fs = std::filesystem;

namespace
{
// Writes to a neighbouring file with the process id in its name and renames it in finish(). The
// two share a directory, so the rename replaces the target in one step. Without finish() the
// target keeps its former content.
class NewFile
{
public:
    explicit NewFile(const fs::path& path)
        : _path(path), _unfinished(path.string() + "." + std::to_string(getpid()) + ".part"),
          _handle(std::fopen(_unfinished.c_str(), "wb"), std::fclose)
    {
        if (!_handle)
            throw std::runtime_error("cannot open " + _unfinished.string());
    }

    FILE* handle() const { return _handle.get(); }
    void finish()
    {
        // fclose() writes out what is still buffered, so a full disk may show only here; the
        // rename must wait for it. release() keeps the destructor from closing the file a second
        // time.
        if (std::fclose(_handle.release()) != 0)
            throw std::runtime_error("cannot write " + _path.string());
        fs::rename(_unfinished, _path);
    }

private:
    // The order matters: the handle is opened with the name in `_unfinished`, so that must be
    // initialized first.
    fs::path _path, _unfinished;
    std::unique_ptr<FILE, int (*)(FILE*)> _handle;
};

// Converts a row of Cairo's pixels, which are native-endian ARGB with premultiplied alpha.
void unpremultiply(const unsigned char* row, int width, uint8_t* out)
{
    for (int x = 0; x < width; ++x, row += 4, out += 4)
    {
        uint32_t pixel = *reinterpret_cast<const uint32_t*>(row);
        uint32_t alpha = pixel >> 24;
        // The output is left as it is, which for a new Image means four zeros.
        if (alpha == 0)
            continue;
        for (int channel = 0; channel < 3; ++channel)
        {
            // Shifts of 16, 8 and 0 bits fetch red, green and blue, the order of the output.
            uint32_t value = pixel >> (16 - channel * 8) & 0xff;
            // Half of alpha is added to round to the nearest: 64 at alpha 128 gives (16320 + 64) /
            // 128 = 128. The limit of 255 catches a colour above its alpha.
            out[channel] = std::min<uint32_t>(255, (value * 255 + alpha / 2) / alpha);
        }
        out[3] = alpha;
    }
}
} // namespace

Image drawSvg(const std::string& svg, double unitWidth, double unitHeight, int pixelWidth, int pixelHeight)
{
    GError* error = nullptr;
    auto fail = [&]
    {
        // Copies the message before the error that owns it is freed.
        std::string reason = error ? error->message : "unknown reason";
        g_clear_error(&error);
        throw std::runtime_error(reason);
    };

    // Read without the usual limit of 10 MB, since many photos on one sheet exceed it.
    std::unique_ptr<GInputStream, void (*)(gpointer)> stream(
        g_memory_input_stream_new_from_data(svg.data(), static_cast<gssize>(svg.size()), nullptr),
        g_object_unref);
    std::unique_ptr<RsvgHandle, void (*)(gpointer)> handle(
        rsvg_handle_new_from_stream_sync(stream.get(), nullptr, RSVG_HANDLE_FLAG_UNLIMITED, nullptr, &error),
        g_object_unref);
    if (!handle)
        fail();

    std::unique_ptr<cairo_surface_t, void (*)(cairo_surface_t*)> surface(
        cairo_image_surface_create(CAIRO_FORMAT_ARGB32, pixelWidth, pixelHeight), cairo_surface_destroy);
    std::unique_ptr<cairo_t, void (*)(cairo_t*)> context(cairo_create(surface.get()), cairo_destroy);
    // Maps units to pixels, separately for each axis: 200 units on 400 pixels scale by 2.
    cairo_scale(context.get(), pixelWidth / unitWidth, pixelHeight / unitHeight);
    RsvgRectangle viewport{0, 0, unitWidth, unitHeight};
    if (!rsvg_handle_render_document(handle.get(), context.get(), &viewport, &error))
        fail();
    // Cairo may hold back drawing until a flush, so this comes before the pixels are read
    // directly.
    cairo_surface_flush(surface.get());

    Image image(pixelWidth, pixelHeight);
    const unsigned char* data = cairo_image_surface_get_data(surface.get());
    // Cairo may pad its rows, so the step from row to row is the stride, not four times the width.
    int stride = cairo_image_surface_get_stride(surface.get());
    for (int y = 0; y < pixelHeight; ++y)
        unpremultiply(data + size_t(y) * stride, pixelWidth, image.at(0, y));
    return image;
}

Image readPng(const fs::path& file)
{
    png_image png{};
    png.version = PNG_IMAGE_VERSION;
    if (!png_image_begin_read_from_file(&png, file.c_str()))
        throw std::runtime_error("cannot read " + file.string() + ": " + png.message);
    // Makes libpng convert whatever the file holds to 8-bit RGBA, which fits the four bytes per
    // pixel that Image reserves.
    png.format = PNG_FORMAT_RGBA;
    Image image(png.width, png.height);
    if (!png_image_finish_read(&png, nullptr, image.pixels.data(), 0, nullptr))
        throw std::runtime_error("cannot read " + file.string() + ": " + png.message);
    return image;
}

void writePng(const Image& image, const fs::path& file, int compression)
{
    NewFile out(file);
    png_structp png = png_create_write_struct(PNG_LIBPNG_VER_STRING, nullptr, nullptr, nullptr);
    png_infop info = png_create_info_struct(png);
    std::vector<png_const_bytep> rows(image.height);
    for (int y = 0; y < image.height; ++y)
        rows[y] = image.at(0, y);
    // libpng reports an error by jumping back here. `out` and `rows` are made before this point,
    // so the jump skips no destructor and the exception cleans them up.
    if (setjmp(png_jmpbuf(png)))
    {
        png_destroy_write_struct(&png, &info);
        throw std::runtime_error("cannot write " + file.string());
    }
    png_init_io(png, out.handle());
    png_set_IHDR(png, info, image.width, image.height, 8, PNG_COLOR_TYPE_RGBA, PNG_INTERLACE_NONE,
                 PNG_COMPRESSION_TYPE_DEFAULT, PNG_FILTER_TYPE_DEFAULT);
    png_set_compression_level(png, compression);
    // Offers libpng two filters to choose from for each row.
    png_set_filter(png, 0, PNG_FILTER_SUB | PNG_FILTER_UP);
    png_write_info(png, info);
    png_write_image(png, const_cast<png_bytepp>(rows.data()));
    png_write_end(png, nullptr);
    png_destroy_write_struct(&png, &info);
    out.finish();
}

void writeJpeg(const Image& image, const fs::path& file)
{
    // The pixbuf only borrows the pixels: it gets no function to free them, and `image` must
    // outlive it.
    const std::unique_ptr<GdkPixbuf, void (*)(gpointer)> pixels(
        gdk_pixbuf_new_from_data(image.pixels.data(), GDK_COLORSPACE_RGB, true, 8, image.width, image.height,
                                 image.width * 4, nullptr, nullptr),
        g_object_unref);
    if (!gdk_pixbuf_save(pixels.get(), file.c_str(), "jpeg", nullptr, "quality", "90", nullptr))
        throw std::runtime_error("cannot write " + file.string());
}

void writeWebp(const Image& image, const fs::path& file, float quality, WhiteSquare whiteSquare)
{
    NewFile out(file);
    WebPConfig config;
    WebPPicture picture;
    if (!WebPConfigInit(&config) || !WebPPictureInit(&picture))
        throw std::runtime_error("libwebp is of another version than its headers");
    std::unique_ptr<WebPPicture, void (*)(WebPPicture*)> pictureGuard(&picture, WebPPictureFree);
    config.quality = quality;
    config.lossless = quality == 100;
    // Keeps the import in RGB, which both the lossless encoder and the sharp conversion below
    // start from.
    picture.use_argb = true;
    picture.width = image.width;
    picture.height = image.height;
    picture.custom_ptr = out.handle();
    // Returning 0 after a short write makes the encoder stop and report failure.
    picture.writer = [](const uint8_t* data, size_t size, const WebPPicture* picture)
    { return int(std::fwrite(data, 1, size, static_cast<FILE*>(picture->custom_ptr)) == size); };
    bool succeeded = WebPPictureImportRGBA(&picture, image.pixels.data(), image.width * 4);
    if (succeeded && !config.lossless)
    {
        // Converts here rather than leaving it to WebPEncode(), so that the luma can be changed
        // before it is compressed.
        succeeded = WebPPictureSharpARGBToYUVA(&picture);
        constexpr uint8_t WHITER_THAN_WHITE = 250; // luma; white is 235, but compression may darken it
        // Raises the luma only, so the square must already be white and lie within the image. A
        // side of 0 changes nothing.
        for (int y = whiteSquare.y; succeeded && y < whiteSquare.y + whiteSquare.side; ++y)
            std::fill_n(picture.y + size_t(y) * picture.y_stride + whiteSquare.x, whiteSquare.side,
                        WHITER_THAN_WHITE);
    }
    if (!succeeded || !WebPEncode(&config, &picture))
        throw std::runtime_error("cannot write " + file.string());
    out.finish();
}
