#include "stage/data/Storage.h"

#include "stage/base/Log.h"
#include "stage/data/PageFiles.h"

#include <emscripten.h>

namespace fs = std::filesystem;

namespace stage
{

namespace
{

EM_JS(void, writeToStore, (const char* name, const char* bytes, std::size_t size),
      { Module.store.write(UTF8ToString(name), HEAPU8.slice(bytes, bytes + size)); });
EM_JS(bool, isInStore, (const char* name), { return Module.store.has(UTF8ToString(name)); });
EM_JS(void, moveInStore, (const char* from, const char* to),
      { Module.store.move(UTF8ToString(from), UTF8ToString(to)); });
EM_JS(void, removeFromStore, (const char* name), { Module.store.remove(UTF8ToString(name)); });

fs::path previousPath(const fs::path& file)
{
    return fs::path(file) += ".previous";
}

fs::path damagedPath(const fs::path& file)
{
    return fs::path(file) += ".damaged";
}

} // namespace

Storage::Storage(fs::path folder) : _folder(std::move(folder)) {}

// The move and the write reach the browser's database together or not at all, after this function has
// returned. If the database refuses them, the page tries again later. Nothing is encrypted: only pages of the
// same origin can read the files, and they could read a key as well.
bool Storage::save(const std::string& name, std::string_view content, Readers) const
{
    const fs::path file = _folder / name;
    moveInStore(file.c_str(), previousPath(file).c_str());
    writeToStore(file.c_str(), content.data(), content.size());
    return true;
}

std::optional<std::string> Storage::load(const std::string& name,
                                         const std::function<bool(std::string_view)>& isValid) const
{
    const fs::path file = _folder / name;
    for (const fs::path& copy : {file, previousPath(file)})
    {
        auto content = page::read(page::Source::STORE, copy);
        if (!content)
            continue;
        if (!isValid || isValid(*content))
            return content;
        moveInStore(copy.c_str(), damagedPath(copy).c_str());
        logLine(copy.string() + " can't be read. It was set aside as " + damagedPath(copy).string() + ".");
    }
    return {};
}

bool Storage::has(const std::string& name) const
{
    const fs::path file = _folder / name;
    return isInStore(file.c_str()) || isInStore(previousPath(file).c_str());
}

void Storage::remove(const std::string& name) const
{
    const fs::path file = _folder / name;
    for (const fs::path& copy :
         {damagedPath(previousPath(file)), damagedPath(file), previousPath(file), file})
        removeFromStore(copy.c_str());
}

} // namespace stage
