#include "app/model/ActivityKey.h"

#include <algorithm>
#include <map>

namespace
{

std::string withoutBlanks(std::string text)
{
    std::erase_if(
        text, [](char letter) { return std::string_view(" \t\r\n").find(letter) != std::string_view::npos; });
    return text;
}

// Results are kept under the name an activity was first published with.
const std::map<std::string, std::string, std::less<>> FIRST_NAMES = {
    {"Differences", "ZaduDiradodaded"},
    {"DizivudeVirazod", "Rezizozo'zUziruzi"},
    {"MissingBlock", "MissingBlocks"},
    {"SweetyMahjong", "SweetMahjong"},
};

} // namespace

ActivityKey ActivityKey::ofDocument(const stage::Xml& dataDocument)
{
    const stage::Xml activity = dataDocument.child("activity");
    return {withoutBlanks(activity.attribute("category")), withoutBlanks(activity.attribute("gamename"))};
}

ActivityKey ActivityKey::ofClass(std::string_view qualifiedName)
{
    const std::string category(qualifiedName.substr(0, qualifiedName.find('.')));
    const std::string name(qualifiedName.substr(qualifiedName.rfind('.') + 1));
    const auto firstName = FIRST_NAMES.find(name);
    return {category == "space" ? "spaceperception" : category,
            firstName == FIRST_NAMES.end() ? name : firstName->second};
}
