#include "stage/assets/PackagedPicture.h"

#include "stage/assets/PictureFile.h"
#include "stage/data/PackagedFile.h"

#include <emscripten.h>

namespace stage
{

namespace
{

// Returns whether the page has decoded the picture (see page/pictures.js). If so, writes its width and height
// to `size`.
EM_JS(bool, findDecodedSize, (const char* path, int* size), {
    const picture = Module.assets.picture(UTF8ToString(path));
    if (!picture)
        return false;
    HEAP32.set([ picture.width, picture.height ], size >> 2);
    return true;
});
// Copies the picture to `pixels`, and drops it from the page.
EM_JS(void, takePicture, (const char* path, std::uint32_t* pixels),
      { HEAPU8.set(Module.assets.takePicture(UTF8ToString(path)).pixels, pixels); });

} // namespace

std::optional<Pixels> readPackagedPicture(const std::filesystem::path& file)
{
    int size[2];
    if (!findDecodedSize(file.c_str(), size))
        return readPicture(readPackaged(file).value_or(""));
    Pixels pixels(size[0], size[1]);
    takePicture(file.c_str(), pixels.data().data());
    return pixels;
}

} // namespace stage
