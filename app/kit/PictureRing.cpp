/*
 * Hands out pictures from a shuffled list of atlas names while it loads one ahead. next() switches
 * to a picture once its atlas is loaded, and starts on the following one.
 */
#include "app/kit/PictureRing.h"

#include "stage/Stage.h"
#include "stage/data/PackagedFile.h"

using namespace stage;

namespace
{

constexpr const char* FOLDER = "holidays";

} // namespace

PictureRing::PictureRing(const GameContent& content)
    : _steps(Stage::get().steps()), _picture(content.assets->textures("holiday_").front())
{
    std::vector<std::string> pictureNames;
    const auto files = packagedFiles(Stage::get().options().assets / FOLDER);
    for (const auto& file : files.value())
        if (file.extension() == ".xml")
            pictureNames.push_back(file.stem().string());
    _pictureNames = Ring<std::string>::shuffled(std::move(pictureNames), Stage::get().random());
    loadNext();
}

void PictureRing::loadNext()
{
    // Lets go of the earlier atlas; _picture keeps its own reference to the picture in use.
    _nextAssets = make<Assets>();
    _nextAssets->loadAtlas(_steps, FOLDER, _pictureNames.next());
}

Ref<Texture> PictureRing::next()
{
    if (_nextAssets->progress() < 1)
        return _picture;
    if (const auto pictures = _nextAssets->textures(""); !pictures.empty()) // empty if loading has failed
        _picture = pictures.front();
    // Also moves on after a failure, which leaves the earlier picture in place.
    loadNext();
    return _picture;
}
