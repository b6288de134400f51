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
    std::vector<std::string> names;
    const auto files = packagedFiles(Stage::get().options().assets / FOLDER);
    for (const auto& file : files.value())
        if (file.extension() == ".xml")
            names.push_back(file.stem().string());
    _names = Ring<std::string>::shuffled(std::move(names), Stage::get().random());
    loadNext();
}

void PictureRing::loadNext()
{
    _nextAssets = make<Assets>();
    _nextAssets->loadAtlas(_steps, FOLDER, _names.next());
}

Ref<Texture> PictureRing::next()
{
    if (_nextAssets->progress() < 1)
        return _picture;
    if (const auto loaded = _nextAssets->textures(""); !loaded.empty()) // empty when it can't be loaded
        _picture = loaded.front();
    loadNext();
    return _picture;
}
