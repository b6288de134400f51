/*
 * Loads asset files in the background and sorts their contents into maps, in which the lookup
 * functions find them by name. load() and loadAtlas() list the paths and hand them to loadFiles(),
 * which fetches and reads each file; after the last one, Content::addFiles() stores them together
 * and `done` is called. Until then, lookups don't find the new files. Callbacks hold the Content
 * weakly, so a purge or the destruction of the Assets drops the result of a running load.
 */
#include "stage/assets/Assets.h"

#include "stage/Stage.h"
#include "stage/assets/AssetFile.h"
#include "stage/assets/PackagedPicture.h"
#include "stage/assets/TexturePage.h"
#include "stage/base/Log.h"
#include "stage/data/PackagedFile.h"
#include "stage/display/Particles.h"
#include "stage/sound/Sound.h"

#include <cctype>
#include <map>
#include <set>

namespace stage
{

namespace fs = std::filesystem;

namespace
{

// Orders names without regard to case; case decides only between names that are otherwise equal.
struct ByName
{
    using is_transparent = void;
    // Lookups stay case-sensitive: "Farm" and "farm" tie in lower case, so the plain comparison
    // puts "Farm" first and keeps them as two keys.
    bool operator()(std::string_view a, std::string_view b) const
    {
        // std::tolower() is undefined for negative values, which a plain char may have; hence the
        // unsigned parameter.
        const auto toLower = [](unsigned char character) { return std::tolower(character); };
        const auto order =
            std::lexicographical_compare_three_way(a.begin(), a.end(), b.begin(), b.end(),
                                                   [&](char x, char y) { return toLower(x) <=> toLower(y); });
        return order != 0 ? order < 0 : a < b;
    }
};

template <class Item> using Items = std::map<std::string, Item, ByName>;

// Gives a default-constructed item for an unknown name: null for references and pointers, empty
// for strings.
template <class Item> Item find(const Items<Item>& items, std::string_view name)
{
    const auto found = items.find(name);
    return found == items.end() ? Item{} : found->second;
}

// The new texture refers to the page of `picture` and copies no pixels. Its Ref keeps the page
// alive when `picture` is a temporary.
Ref<Texture> withName(std::string name, const Texture& picture)
{
    return make<Texture>(std::move(name), Ref(&picture.page()), picture.pixelsInPage(), picture.size(),
                         false);
}

// Accepts one part of letters, digits and "_", or two with a "/" between them, so that no name leads out of
// the asset folders.
bool isFolderName(std::string_view name)
{
    const auto isPart = [](std::string_view part)
    {
        return !part.empty()
            && std::ranges::all_of(
                part, [](unsigned char character) { return std::isalnum(character) || character == '_'; });
    };
    // Without a slash, substr(0, npos) is the whole name. "a/b/c" is refused because its second
    // part, "b/c", contains a slash.
    const auto slash = name.find('/');
    return isPart(name.substr(0, slash)) && (slash == name.npos || isPart(name.substr(slash + 1)));
}

// An empty result stands for a refused name, an unreadable folder or one without files; the
// callers count each of these as incomplete.
std::vector<fs::path> filesIn(const fs::path& root, const std::string& folder)
{
    if (!isFolderName(folder))
    {
        logLine("\"" + folder + "\" is no name for an asset folder.");
        return {};
    }
    const auto found = packagedFiles(root / folder);
    if (!found)
        logLine("The asset folder \"" + folder + "\" can't be read.");
    return found.value_or(std::vector<fs::path>());
}

} // namespace

struct Assets::Content
{
    Items<Ref<Texture>> textures;
    Items<Ref<Texture>> substitutes; // shown for missing pictures
    std::set<std::string> loggedComplaints;
    // Every atlas also has a Content of its own, since equal picture names from two atlases
    // replace each other in `textures`.
    Items<std::shared_ptr<Content>> atlases;
    Items<Xml> documents;
    Items<Ref<Sound>> sounds;
    Items<std::string> texts;
    // Both counts cover all loads since the last purge. Files that could not be read count as
    // read, too, so that progress() still reaches 1.
    int fileCount = 0;
    int readCount = 0;
    bool isComplete = true;

    void complain(const std::string& problem, std::string_view name);
    Ref<Texture> substitute(const std::string& name, const std::string& problem);
    void addFiles(std::vector<AssetFile>& files);
    void addAtlas(const Xml& atlas, const fs::path& folder, std::map<fs::path, Pixels*>& pictures);
};

void Assets::Content::addFiles(std::vector<AssetFile>& files)
{
    // The pointers lead into `files`, which must therefore not grow or shrink while this map is in
    // use.
    std::map<fs::path, Pixels*> pictures; // addAtlas() removes atlas pages; all others become textures
    for (AssetFile& file : files)
        if (auto* pixels = file.as<Pixels>())
            pictures[file.path()] = pixels;

    for (AssetFile& file : files)
    {
        if (!file.isRead())
        {
            isComplete = false;
            forgetPackaged(file.path());
        }
        if (auto* document = file.as<Xml>(); document && document->name() == "atlas")
        {
            const auto atlas = std::make_shared<Content>();
            atlas->addAtlas(*document, file.path().parent_path(), pictures);
            isComplete &= atlas->isComplete;
            for (const auto& [name, texture] : atlas->textures)
                textures[name] = texture;
            atlases[file.name()] = atlas;
        }
        else if (document)
            documents[file.name()] = std::move(*document);
        else if (auto* samples = file.as<AssetFile::Samples>())
            sounds[file.name()] = make<Sound>(file.name(), std::move(*samples));
        else if (auto* text = file.as<std::string>())
            texts[file.name()] = std::move(*text);
    }
    // Runs last, so a single picture replaces an atlas picture of the same name. Among single
    // pictures with equal names, the one whose path sorts last wins.
    for (const auto& [path, pixels] : pictures)
    {
        const std::string name = path.stem().string();
        textures[name] = withName(name, *Texture::fromPixels(std::move(*pixels)));
    }
}

// Makes a texture page of each "page" element and a texture of each "picture" in it. The page's
// file must belong to the same load, because it is looked up in `pictures`.
void Assets::Content::addAtlas(const Xml& atlas, const fs::path& folder,
                               std::map<fs::path, Pixels*>& pictures)
{
    for (const Xml& element : atlas.children("page"))
    {
        const fs::path path = folder / element.attribute("file");
        const auto found = pictures.find(path);
        if (found == pictures.end())
        {
            logLine("The picture " + path.string() + " is missing.");
            isComplete = false;
            continue;
        }
        Pixels& pixels = *found->second;
        Point whiteTexel;
        // "3,5" gives x = 3 and y = 5; text that doesn't match leaves the point at its default.
        std::sscanf(element.attribute("white").c_str(), "%f,%f", &whiteTexel.x, &whiteTexel.y);
        // The reader may be called after this function has returned, so it holds its own copy of
        // the path. The size must be taken before prepare() receives the pixels.
        const auto page = make<TexturePage>(pixels.width(), pixels.height(), whiteTexel,
                                            [path] { return readPackagedPicture(path).value_or(Pixels()); });
        page->prepare(std::move(pixels));
        // Otherwise addFiles() would make a texture of the pixels that have just been moved away.
        pictures.erase(found);

        for (const Xml& picture : element.children("picture"))
        {
            const auto number = [&picture](const char* name)
            { return static_cast<float>(picture.number(name)); };
            const std::string name = picture.attribute("name");
            Rect opaqueArea;
            std::sscanf(picture.attribute("solid").c_str(), "%f,%f,%f,%f", &opaqueArea.x, &opaqueArea.y,
                        &opaqueArea.width, &opaqueArea.height);
            textures[name] =
                make<Texture>(name, page, Rect{number("x"), number("y"), number("width"), number("height")},
                              Size{number("unitWidth"), number("unitHeight")},
                              picture.attribute("edge") == "repeat", opaqueArea);
        }
    }
}

Assets::Assets(Ref<Assets> shared) : _shared(std::move(shared)), _content(std::make_shared<Content>()) {}

Assets::~Assets() = default;

void Assets::load(Steps& owner, std::vector<std::string> folders, std::function<void()> done,
                  const fs::path& root)
{
    std::vector<fs::path> paths;
    for (const std::string& folder : folders)
    {
        const auto found = filesIn(root.empty() ? Stage::get().options().assets : root, folder);
        // Once false, the flag stays false until purge(). The other folders are loaded all the
        // same.
        _content->isComplete &= !found.empty();
        paths.insert(paths.end(), found.begin(), found.end());
    }
    loadFiles(owner, paths, std::move(done));
}

void Assets::loadAtlas(Steps& owner, const std::string& folder, const std::string& name)
{
    auto paths = filesIn(Stage::get().options().assets, folder);
    // The files of the atlas "farm" are "farm", "farm_0" and so on.
    const auto isOfOtherAtlas = [&](const fs::path& path)
    { return !(path.stem().string() + "_").starts_with(name + "_"); };
    // For the name "farm", the stems "farm" and "farm_0" become "farm_" and "farm_0_" and are
    // kept; "farmer" becomes "farmer_" and is dropped. "farm_big" would be kept as well.
    std::erase_if(paths, isOfOtherAtlas);
    _content->isComplete &= !paths.empty();
    loadFiles(owner, paths, [] {});
}

void Assets::loadFiles(Steps& owner, const std::vector<fs::path>& paths, std::function<void()> done)
{
    // May be destroyed on another thread, so it holds no Ref.
    struct Load
    {
        std::vector<AssetFile> files;
        std::size_t readCount = 0;
    };
    const auto load = std::make_shared<Load>();
    // All entries must exist before the first read starts: a growing vector would move files that
    // background work is using.
    for (const fs::path& path : paths)
        load->files.emplace_back(path);
    _content->fileCount += static_cast<int>(load->files.size());

    // All files are added together, in a fixed order, whichever thread is done first.
    const auto finish = [content = std::weak_ptr(_content), load, done = std::move(done)]
    {
        const auto liveContent = content.lock();
        if (!liveContent)
            return;
        liveContent->addFiles(load->files);
        done();
    };
    // Without files, no read would ever complete and call finish().
    if (load->files.empty())
        owner.after(0, finish);
    const auto read = [&owner, load, finish, content = std::weak_ptr(_content)](std::size_t i)
    {
        owner.background([load, i] { load->files[i].read(); },
                         [content, load, finish]
                         {
                             // This count serves progress() over all loads, whereas the one in
                             // `load` tells when this load's last file is done.
                             if (const auto liveContent = content.lock())
                                 ++liveContent->readCount;
                             if (++load->readCount == load->files.size())
                                 finish();
                         });
    };
    for (std::size_t i = 0; i < load->files.size(); ++i)
        fetchPackaged(owner, load->files[i].path(), [read, i] { read(i); });
}

float Assets::progress() const
{
    // With nothing to load, the result is 1. It can fall when another load begins: after 10 of 10
    // files, 10 more make it 10 / 20 = 0.5.
    return _content->fileCount > 0 ? static_cast<float>(_content->readCount) / _content->fileCount : 1;
}

bool Assets::isComplete() const
{
    return _content->isComplete;
}

void Assets::purge()
{
    // Replaces the Content instead of clearing it, so that running loads find their weak pointer
    // expired. They then add nothing, and their `done` is not called. Objects from atlas() keep
    // their own Content.
    _content = std::make_shared<Content>();
}

void Assets::Content::complain(const std::string& problem, std::string_view name)
{
    const std::string complaint = problem + " \"" + std::string(name) + "\".";
    if (loggedComplaints.insert(complaint).second)
        logLine(complaint);
}

// Keeps one square per name, so repeated lookups return the same texture and the problem is logged
// once.
Ref<Texture> Assets::Content::substitute(const std::string& name, const std::string& problem)
{
    auto& substitute = substitutes[name];
    if (!substitute)
    {
        complain(problem, name);
        substitute = withName(name, *Texture::fromPixels(Pixels(32, 32, 0x80DDDDDD)));
    }
    return substitute;
}

Ref<Texture> Assets::texture(std::string_view name) const
{
    if (const auto ownTexture = find(_content->textures, name))
        return ownTexture;
    // hasTexture() has to be asked first: texture() of `_shared` would answer a miss with a
    // substitute of its own, never with null.
    if (_shared && _shared->hasTexture(name))
        return _shared->texture(name);
    return _content->substitute(std::string(name), "There is no picture");
}

bool Assets::hasTexture(std::string_view name) const
{
    return _content->textures.contains(name) || (_shared && _shared->hasTexture(name));
}

std::vector<Ref<Texture>> Assets::textures(std::string_view prefix) const
{
    std::vector<Ref<Texture>> found;
    // Goes through all names, since matches need not be neighbours: for the prefix "Ab", the order
    // "Ab1", "ab2", "Ab3" has a stranger in between.
    for (const auto& [name, texture] : _content->textures)
        if (name.starts_with(prefix))
            found.push_back(texture);
    if (!found.empty() || prefix.empty())
        return found;
    if (_shared)
        return _shared->textures(prefix);
    return {_content->substitute(std::string(prefix), "There is no picture whose name begins with")};
}

Ref<Assets> Assets::atlas(std::string_view name) const
{
    // The new object has no shared assets, so a picture missing from the atlas gets a substitute
    // even if this object has one of that name.
    const auto atlas = make<Assets>();
    if (const auto content = find(_content->atlases, name))
        atlas->_content = content;
    return atlas;
}

Xml Assets::xml(std::string_view name) const
{
    return find(_content->documents, name);
}

Ref<Sound> Assets::sound(std::string_view name) const
{
    const auto sound = find(_content->sounds, name);
    if (!sound)
        _content->complain("There is no sound", name);
    return sound;
}

Ref<ParticleStyle> Assets::particles(std::string_view name) const
{
    const Xml document = xml(name);
    if (document.name() != "particles")
        _content->complain("There are no particles", name);
    return make<ParticleStyle>(document);
}

std::string Assets::textFile(std::string_view name) const
{
    // Unlike a missing sound or picture, a missing text is not logged; the caller gets an empty
    // string.
    return find(_content->texts, name);
}

} // namespace stage
