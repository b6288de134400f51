#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace stage::page
{

// Where the page has files for the app: among the fetched assets, or in what the app has saved. See
// page/assets.js and page/store.js.
enum class Source
{
    ASSETS,
    STORE
};

std::optional<std::string> read(Source source, const std::string& name);
// Tries again to save what the browser's database has refused. Everything else is saved without this call.
void flushStore();

} // namespace stage::page
