/*
 * Wraps pugixml elements in handles that share the ownership of their document. A handle is a raw
 * element pointer plus that document, and nodeOf() turns the pointer back into a pugixml node for
 * each operation. A look-up that misses gives an empty handle, for which pugixml's null nodes make
 * reads empty and changes do nothing. Besides its root, a document holds a "removed" element,
 * where remove() parks elements instead of freeing them.
 */
#include "stage/data/Xml.h"

#include "stage/data/NumberText.h"

#include <pugixml.hpp>
#include <sstream>

namespace stage
{

struct Xml::Document
{
    pugi::xml_document content;
    // Removed elements are moved here, since Xml objects may still refer to them.
    pugi::xml_node removedElements = content.append_child("removed");

    // Both end the way up in parent(), so a root and a removed element alike have no parent.
    bool isRootParent(pugi::xml_node node) const { return node == content || node == removedElements; }
};

namespace
{

pugi::xml_node nodeOf(pugi::xml_node_struct* element)
{
    return pugi::xml_node(element);
}

bool isText(pugi::xml_node node)
{
    return node.type() == pugi::node_pcdata || node.type() == pugi::node_cdata;
}

} // namespace

// Without an element the document is dropped, so a miss equals a default Xml and keeps no document
// alive.
Xml::Xml(std::shared_ptr<Document> document, pugi::xml_node_struct* element)
    : _document(element ? std::move(document) : nullptr), _element(element)
{
}

Xml Xml::make(std::string_view rootName)
{
    auto document = std::make_shared<Document>();
    // Goes in front of "removed", which the Document has already appended, so that the root is the
    // first element.
    const auto root = document->content.prepend_child(std::string(rootName).c_str());
    return {document, root.internal_object()};
}

std::optional<Xml> Xml::parse(std::string_view text)
{
    auto document = std::make_shared<Document>();
    const auto result =
        document->content.load_buffer(text.data(), text.size(), pugi::parse_default, pugi::encoding_utf8);
    // Loading has discarded the "removed" element that the Document began with, so a sibling of
    // the root is a second root here, and the text is refused. This test must come before
    // "removed" is appended anew.
    const auto root = document->content.document_element();
    if (!result || root.next_sibling())
        return {};
    document->removedElements = document->content.append_child("removed");
    return Xml(document, root.internal_object());
}

std::string Xml::dump() const
{
    std::ostringstream out;
    nodeOf(_element).print(out, "    ");
    return out.str();
}

std::string Xml::name() const
{
    return nodeOf(_element).name();
}

bool Xml::has(std::string_view attribute) const
{
    // pugixml takes null-terminated strings, which a string_view doesn't promise; hence the copies
    // here and in the other methods.
    return !nodeOf(_element).attribute(std::string(attribute).c_str()).empty();
}

std::string Xml::attribute(std::string_view name, std::string_view otherwise) const
{
    const auto found = nodeOf(_element).attribute(std::string(name).c_str());
    return found ? found.value() : std::string(otherwise);
}

double Xml::number(std::string_view attribute, double otherwise) const
{
    return readNumber(this->attribute(attribute)).value_or(otherwise);
}

int Xml::integer(std::string_view attribute, int otherwise) const
{
    return wholeNumber(number(attribute, otherwise));
}

void Xml::set(std::string_view attribute, std::string_view value)
{
    const std::string name(attribute);
    auto node = nodeOf(_element);
    auto found = node.attribute(name.c_str());
    if (!found)
        found = node.append_attribute(name.c_str());
    found.set_value(std::string(value).c_str());
}

void Xml::set(std::string_view attribute, double value)
{
    set(attribute, std::string_view(numberText(value)));
}

std::vector<std::pair<std::string, std::string>> Xml::attributes() const
{
    std::vector<std::pair<std::string, std::string>> result;
    for (const auto attribute : nodeOf(_element).attributes())
        result.emplace_back(attribute.name(), attribute.value());
    return result;
}

std::string Xml::text() const
{
    std::string text;
    for (const auto part : nodeOf(_element))
        if (isText(part))
            text += part.value();
    // For "  a b \n", first is 2 and the last character kept is at 4, so 4 - 2 + 1 = 3 characters
    // remain: "a b".
    const auto first = text.find_first_not_of(" \t\r\n");
    return first == std::string::npos ? "" : text.substr(first, text.find_last_not_of(" \t\r\n") - first + 1);
}

void Xml::setText(std::string_view text)
{
    auto node = nodeOf(_element);
    for (auto part = node.first_child(); part;)
    {
        // Fetched before the removal, which frees the part together with its link to the next one.
        const auto nextPart = part.next_sibling();
        if (isText(part))
            node.remove_child(part);
        part = nextPart;
    }
    // The new text stands before all child elements, even if the old text stood between or after
    // them.
    node.prepend_child(pugi::node_pcdata).set_value(std::string(text).c_str());
}

Xml Xml::parent() const
{
    const auto parent = nodeOf(_element).parent();
    // For a missing element, the null parent ends this test before _document, which is null then,
    // is used.
    if (!parent || _document->isRootParent(parent))
        return {};
    return {_document, parent.internal_object()};
}

Xml Xml::child(std::string_view name) const
{
    return {_document, nodeOf(_element).child(std::string(name).c_str()).internal_object()};
}

Xml Xml::child(std::string_view name, std::string_view attribute, std::string_view value) const
{
    const auto found = nodeOf(_element).find_child_by_attribute(
        std::string(name).c_str(), std::string(attribute).c_str(), std::string(value).c_str());
    return {_document, found.internal_object()};
}

std::vector<Xml> Xml::children() const
{
    std::vector<Xml> result;
    for (const auto node : nodeOf(_element))
        if (node.type() == pugi::node_element)
            result.push_back(Xml(_document, node.internal_object()));
    return result;
}

std::vector<Xml> Xml::children(std::string_view name) const
{
    const std::string key(name); // the loop below keeps a pointer to these characters
    std::vector<Xml> result;
    for (const auto node : nodeOf(_element).children(key.c_str()))
        result.push_back(Xml(_document, node.internal_object()));
    return result;
}

Xml Xml::append(std::string_view name)
{
    return {_document, nodeOf(_element).append_child(std::string(name).c_str()).internal_object()};
}

Xml Xml::append(const Xml& original)
{
    // Copies the element with everything in it, so the original may belong to another document and
    // stays unchanged.
    return {_document, nodeOf(_element).append_copy(nodeOf(original._element)).internal_object()};
}

void Xml::remove()
{
    // A move keeps the element's address, and with it the handles to it and to what it contains.
    // The test is needed because a missing element has no _document.
    if (exists())
        _document->removedElements.append_move(nodeOf(_element));
}

void Xml::removeChildren(std::string_view name)
{
    // children() has already collected the list, so moving elements away doesn't disturb the loop.
    for (Xml child : children(name))
        child.remove();
}

} // namespace stage
