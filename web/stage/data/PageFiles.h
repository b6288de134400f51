#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace stage::page
{

// The two shelves that the page keeps for the app: what it has fetched, and what the browser's database
// holds. See page/assets.js and page/store.js.
enum class Shelf
{
    ASSETS,
    STORE
};

std::optional<std::string> read(Shelf shelf, const std::string& name);
// What is written reaches the database by itself; this tries once more what it has refused.
void flushStore();

} // namespace stage::page
