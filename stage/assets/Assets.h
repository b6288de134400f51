#pragma once

#include "stage/assets/Texture.h"
#include "stage/base/Ref.h"
#include "stage/data/Xml.h"
#include "stage/time/Steps.h"

#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace stage
{

class Sound;
class ParticleStyle;

// The pictures, documents, sounds and text files of one or more asset folders, loaded in the background and
// found by name. What the functions return stays valid after this object is destroyed.
class Assets : public Shared
{
public:
    // A texture that is missing here is looked for in `shared`.
    explicit Assets(Ref<Assets> shared = nullptr);
    ~Assets() override;

    // Loads the folders (below the app's asset folder, or another `root`; for example "attention/rarozuzi")
    // and then calls `done`. If `owner` is destroyed before that, nothing is loaded. What can't be read is
    // logged and left out.
    void load(Steps& owner, std::vector<std::string> folders, std::function<void()> done,
              const std::filesystem::path& root = {});
    // Loads only one atlas of a folder.
    void loadAtlas(Steps& owner, const std::string& folder, const std::string& name);
    float progress() const;  // how much of the files has been read, 0 to 1
    bool isComplete() const; // no file was missing or damaged so far
    void purge();

    // Never null: a missing picture is logged and shown as a small pale square.
    Ref<Texture> texture(std::string_view name) const;
    bool hasTexture(std::string_view name) const;
    // All textures whose names begin with the prefix, sorted by name: those of this object or, when it has
    // none, of `shared`. An unknown prefix is logged and gives one small pale square. An empty prefix gives
    // all textures of this object.
    std::vector<Ref<Texture>> textures(std::string_view prefix) const;
    // One atlas alone, for a folder whose atlases use the same picture names. Empty when there is no such
    // atlas.
    Ref<Assets> atlas(std::string_view name) const;
    // The document's root element; empty when there is no such document.
    Xml xml(std::string_view name) const;
    // Null for a missing sound, which is logged. Speaker::play() takes null, too.
    Ref<Sound> sound(std::string_view name) const;
    // Never null: missing particles are logged and get default values.
    Ref<ParticleStyle> particles(std::string_view name) const;
    std::string textFile(std::string_view name) const;

private:
    struct Content;

    void loadFiles(Steps& owner, const std::vector<std::filesystem::path>& paths, std::function<void()> done);

    Ref<Assets> _shared;
    std::shared_ptr<Content> _content;
};

} // namespace stage
