/*
 * Builds the same kind of key from two sources, an activity's data document or its policy entry,
 * and gives the category's name for display. Results are found again only if both sources yield
 * equal names.
 */
#include "app/model/ActivityKey.h"

#include <algorithm>
#include <string_view>

namespace
{

std::string withoutSpaces(std::string text)
{
    std::erase_if(
        text, [](char letter) { return std::string_view(" \t\r\n").find(letter) != std::string_view::npos; });
    return text;
}

} // namespace

ActivityKey ActivityKey::ofDocument(const stage::Xml& dataDocument)
{
    const stage::Xml activity = dataDocument.child("activity");
    return {withoutSpaces(activity.attribute("category")), withoutSpaces(activity.attribute("gamename"))};
}

ActivityKey ActivityKey::ofEntry(const stage::Xml& entry)
{
    const std::string className = entry.attribute("className"); // "attention.rarozuzi.RarozUzi"
    const std::string category = className.substr(0, className.find('.'));
    // "attention.rarozuzi.RarozUzi" gives "attention" and, without a `key` attribute, "RarozUzi".
    // A name without dots serves as both.
    return {category == "space" ? "spaceperception" : category,
            entry.attribute("key", className.substr(className.rfind('.') + 1))};
}

std::string shownCategory(const std::string& category)
{
    return category == "spaceperception" ? "space perception" : category;
}
