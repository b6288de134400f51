#include "stage/data/PageFiles.h"

#include <cstdlib>
#include <emscripten.h>
#include <memory>

namespace stage::page
{

namespace
{

// Returns the file's content, which the caller frees, or null when there is no such file.
EM_JS(char*, readFrom, (int source, const char* name, std::size_t* size), {
    const bytes = [ Module.assets, Module.store ][source].read(UTF8ToString(name));
    if (!bytes)
        return 0;
    const address = _malloc(bytes.length + 1);
    HEAPU8.set(bytes, address);
    HEAPU32[size >> 2] = bytes.length;
    return address;
});

EM_JS(void, flush, (), { Module.store.flush(); });

} // namespace

std::optional<std::string> read(Source source, const std::string& name)
{
    std::size_t size = 0;
    const std::unique_ptr<char, decltype(&std::free)> bytes{
        readFrom(static_cast<int>(source), name.c_str(), &size), &std::free};
    return bytes ? std::optional(std::string(bytes.get(), size)) : std::nullopt;
}

void flushStore()
{
    flush();
}

} // namespace stage::page
