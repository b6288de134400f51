#pragma once

#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace pugi
{
struct xml_node_struct;
}

namespace stage
{

// An element of an XML document, edited in place. Copies refer to the same element and keep its document
// alive; an element stays valid after it was removed. A missing element reads as empty, so that look-ups can
// be chained:
//     int stars = policy.child("calendar").integer("stars");
class Xml
{
public:
    Xml() = default;
    static Xml make(std::string_view rootName);
    // Nothing when the text is no well-formed document.
    static std::optional<Xml> parse(std::string_view text);
    std::string dump() const;

    bool exists() const { return _element != nullptr; }
    explicit operator bool() const { return exists(); }
    bool operator==(const Xml& other) const { return _element == other._element; }
    std::string name() const;

    bool has(std::string_view attribute) const;
    std::string attribute(std::string_view name, std::string_view otherwise = {}) const;
    double number(std::string_view attribute, double otherwise = 0) const;
    int integer(std::string_view attribute, int otherwise = 0) const;
    void set(std::string_view attribute, std::string_view value);
    void set(std::string_view attribute, double value); // writes the number in its shortest form
    std::vector<std::pair<std::string, std::string>> attributes() const;

    std::string text() const; // without the text of children, and without white space around it
    void setText(std::string_view text);

    Xml parent() const;
    Xml child(std::string_view name) const;
    // The first child of that name whose attribute has that value.
    Xml child(std::string_view name, std::string_view attribute, std::string_view value) const;
    std::vector<Xml> children() const;
    std::vector<Xml> children(std::string_view name) const;

    Xml append(std::string_view name);
    Xml append(const Xml& original);
    void remove();
    void removeChildren(std::string_view name);

private:
    struct Document;
    Xml(std::shared_ptr<Document> document, pugi::xml_node_struct* element);

    std::shared_ptr<Document> _document;
    pugi::xml_node_struct* _element = nullptr;
};

} // namespace stage
