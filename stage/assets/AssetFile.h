#pragma once

#include "stage/assets/Pixels.h"
#include "stage/data/Xml.h"
#include "stage/sound/Samples.h"

#include <filesystem>
#include <memory>
#include <string>
#include <variant>

namespace stage
{

// One file of an asset folder; any thread may read it.
class AssetFile
{
public:
    explicit AssetFile(std::filesystem::path path) : _path(std::move(path)) {}

    // A file that can't be read stays empty and is logged.
    void read();

    const std::filesystem::path& path() const { return _path; }
    std::string name() const { return _path.stem().string(); }
    bool isRead() const { return _content.index() > 0; }
    template <class T> T* as() { return std::get_if<T>(&_content); }

    using Samples = std::shared_ptr<const Sound::Samples>;

private:
    std::filesystem::path _path;
    std::variant<std::monostate, Pixels, Xml, Samples, std::string> _content;
};

} // namespace stage
