#include "stage/assets/AssetFile.h"

#include "stage/assets/Png.h"
#include "stage/base/Log.h"
#include "stage/data/TextFile.h"

namespace stage
{

void AssetFile::read()
{
    const auto keep = [this](auto content)
    {
        if (content)
            _content = std::move(*content);
        else
            logLine("The asset " + _path.string() + " can't be read and is left out.");
    };
    const std::string kind = _path.extension().string();
    if (kind == ".png")
        keep(readPng(_path));
    else if (kind == ".wav")
    {
        const Samples samples = readSound(_path);
        keep(samples ? std::optional(samples) : std::nullopt);
    }
    else if (const auto text = readTextFile(_path); text && kind == ".xml")
        keep(Xml::parse(*text));
    else
        keep(text);
}

} // namespace stage
