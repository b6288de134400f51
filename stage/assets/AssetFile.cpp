/*
 * Reads one packaged file into the content type its extension calls for: a picture, a sound, an
 * XML document or, for other extensions, the raw text.
 */
#include "stage/assets/AssetFile.h"

#include "stage/assets/PackagedPicture.h"
#include "stage/base/Log.h"
#include "stage/data/PackagedFile.h"

namespace stage
{

void AssetFile::read()
{
    const auto keepOrLog = [this](auto content)
    {
        if (content)
            _content = std::move(*content);
        else
            logLine("The asset " + _path.string() + " can't be read and is left out.");
    };
    const std::string extension = _path.extension().string();
    if (extension == ".webp" || extension == ".png")
        return keepOrLog(readPackagedPicture(_path));
    const auto file = readPackaged(_path);
    if (file && extension == ".wav")
    {
        const Samples samples = readSound(*file);
        // A null pointer would count as content, so it becomes nullopt and is logged.
        keepOrLog(samples ? std::optional(samples) : std::nullopt);
    }
    else if (file && extension == ".xml")
        keepOrLog(Xml::parse(*file));
    else
        keepOrLog(file);
}

} // namespace stage
