// Decodes pictures for the page in the background: page/reader.js calls this in a worker.

#include "stage/assets/PictureFile.h"

#include <emscripten.h>

namespace
{

struct Picture
{
    int width, height;
    const std::uint32_t* pixels;
};

} // namespace

// Returns null when the file is damaged. The picture is valid until the next call.
extern "C" EMSCRIPTEN_KEEPALIVE const Picture* readPicture(const char* file, std::size_t size)
{
    static std::optional<stage::Pixels> pixels;
    static Picture picture;
    pixels = stage::readPicture({file, size});
    if (!pixels)
        return nullptr;
    picture = {pixels->width(), pixels->height(), pixels->data().data()};
    return &picture;
}
