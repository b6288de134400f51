/*
 * Joins the reading of a packaged file and the decoding of its content.
 */
#include "stage/assets/PackagedPicture.h"

#include "stage/assets/PictureFile.h"
#include "stage/data/PackagedFile.h"

namespace stage
{

std::optional<Pixels> readPackagedPicture(const std::filesystem::path& file)
{
    return readPicture(readPackaged(file).value_or(""));
}

} // namespace stage
