/*
 * Turns JSON text into a tree of values and back. parse() lets the nlohmann parser report what it
 * reads to a Builder, which keeps unfinished lists and records on a stack; dump() walks the tree
 * by recursion. Reads that find nothing return references to shared empty constants, and writes
 * that have no place go to a scratch value of the thread. Const access leaves a value as it is,
 * while non-const access may turn null into a list or record.
 */
#include "stage/data/Json.h"

#include "stage/data/NumberText.h"

#include <algorithm>
#include <cmath>
#include <nlohmann/json.hpp>

namespace stage
{

namespace
{

const Json& nullValue()
{
    static const Json NULL_VALUE;
    return NULL_VALUE;
}

// Returns a value that can be written to without effect, in place of one that doesn't exist.
Json& dummyValue()
{
    thread_local Json value;
    // Each call clears the value, so what an earlier caller wrote to it can't be read back. All
    // results on one thread refer to the same object.
    return value = Json{};
}

// Builds the value while the parser reads the text. Refuses deep nesting, since values are copied and
// destroyed by recursion.
class Builder : public nlohmann::json_sax<nlohmann::json>
{
public:
    Json result;

    bool null() override { return add({}); }
    bool boolean(bool value) override { return add(value); }
    // Integers become doubles, so those beyond 2^53 may lose their last digits.
    bool number_integer(number_integer_t value) override { return add(value); }
    bool number_unsigned(number_unsigned_t value) override { return add(value); }
    bool number_float(number_float_t value, const string_t&) override { return add(value); }
    bool string(string_t& value) override { return add(std::move(value)); }
    bool binary(binary_t&) override { return false; }
    bool start_object(std::size_t) override { return open(Json::record()); }
    bool start_array(std::size_t) override { return open(Json::list()); }
    bool end_object() override { return close(); }
    bool end_array() override { return close(); }
    bool key(string_t& value) override
    {
        // The key waits here while its value is read. A nested record has an entry of its own, so
        // it doesn't overwrite this key.
        _openValues.back().key = std::move(value);
        return true;
    }
    bool parse_error(std::size_t, const std::string&, const nlohmann::detail::exception&) override
    {
        return false;
    }

private:
    static constexpr std::size_t MAX_DEPTH = 500;
    struct OpenValue
    {
        Json value;
        std::string key;
    };

    // Puts a finished value into the innermost open list or record, or makes it the result when
    // none is open. A repeated key replaces the earlier value but keeps its place.
    bool add(Json value)
    {
        if (_openValues.empty())
            result = std::move(value);
        else if (OpenValue& parent = _openValues.back(); parent.value.isList())
            parent.value.push(std::move(value));
        else
            parent.value[parent.key] = std::move(value);
        return true;
    }
    bool open(Json value)
    {
        _openValues.push_back({std::move(value), {}});
        // The 500th nested value still passes; the 501st returns false, which stops the parser.
        return _openValues.size() <= MAX_DEPTH;
    }
    bool close()
    {
        // The value has to leave the stack before add() runs, since add() takes the last entry for
        // the parent.
        Json value = std::move(_openValues.back().value);
        _openValues.pop_back();
        return add(std::move(value));
    }

    std::vector<OpenValue> _openValues;
};

// Lets the library add quotes and escapes. With `replace`, bytes that aren't valid UTF-8 become
// the replacement character, where the default would throw.
void writeText(std::string& out, std::string_view text)
{
    using Library = nlohmann::json;
    out += Library(text).dump(-1, ' ', false, Library::error_handler_t::replace);
}

class Writer
{
public:
    explicit Writer(int indent) : _indent(indent) {}
    std::string out;

    void write(const Json& value)
    {
        switch (value.type())
        {
        case Json::Type::NONE:
            out += "null";
            break;
        case Json::Type::BOOLEAN:
            out += value.boolean() ? "true" : "false";
            break;
        case Json::Type::NUMBER:
            // JSON has no infinity or NaN, so they are written as null.
            out += std::isfinite(value.number()) ? numberText(value.number()) : "null";
            break;
        case Json::Type::TEXT:
            writeText(out, value.text());
            break;
        case Json::Type::LIST:
            writeAll('[', value.items(), ']', [this](const Json& item) { write(item); });
            break;
        case Json::Type::RECORD:
            writeAll('{', value.members(), '}',
                     [this](const Json::Member& member)
                     {
                         writeText(out, member.first);
                         out += _indent > 0 ? ": " : ":";
                         write(member.second);
                     });
            break;
        }
    }

private:
    void writeAll(char open, const auto& items, char close, auto writeOne)
    {
        out += open;
        ++_depth;
        for (const auto& item : items)
        {
            if (&item != &items.front())
                out += ',';
            breakLine();
            writeOne(item);
        }
        // The depth falls before the last line break, so that the closing bracket lines up with
        // the line that opened the list: with an indent of 2, outermost items get two spaces and
        // the bracket none. An empty list stays [].
        --_depth;
        if (!items.empty())
            breakLine();
        out += close;
    }
    void breakLine()
    {
        if (_indent > 0)
            out.append(1, '\n').append(_indent * _depth, ' ');
    }

    int _indent;
    int _depth = 0;
};

} // namespace

Json::Json(std::initializer_list<Member> members) : _value(Record())
{
    for (const auto& [key, value] : members)
        at(key) = value;
}

Json Json::list(std::vector<Json> items)
{
    Json json;
    json._value = std::move(items);
    return json;
}

Json Json::record()
{
    Json json;
    json._value = Record();
    return json;
}

std::optional<Json> Json::parse(std::string_view text)
{
    Builder builder;
    // The parser also returns false when anything but white space follows the value.
    if (!nlohmann::json::sax_parse(text, &builder))
        return {};
    return std::move(builder.result);
}

std::string Json::dump(int indent) const
{
    Writer writer(indent);
    writer.write(*this);
    return std::move(writer.out);
}

// Types aren't converted: the number 1 or the text "true" gives `otherwise`.
bool Json::boolean(bool otherwise) const
{
    const bool* value = std::get_if<bool>(&_value);
    return value ? *value : otherwise;
}

double Json::number(double otherwise) const
{
    const double* value = std::get_if<double>(&_value);
    return value ? *value : otherwise;
}

int Json::integer(int otherwise) const
{
    return isNumber() ? wholeNumber(number()) : otherwise;
}

std::string Json::text(std::string otherwise) const
{
    const std::string* value = std::get_if<std::string>(&_value);
    return value ? *value : otherwise;
}

const std::vector<Json>& Json::items() const&
{
    static const std::vector<Json> NO_ITEMS;
    const auto* items = std::get_if<std::vector<Json>>(&_value);
    return items ? *items : NO_ITEMS;
}

// Even a mere read through this overload turns null into an empty list. For other types, it
// returns an empty list in the scratch value, so what is pushed there is lost.
std::vector<Json>& Json::items() &
{
    if (isNull())
        _value = std::vector<Json>();
    if (auto* items = std::get_if<std::vector<Json>>(&_value))
        return *items;
    return std::get<std::vector<Json>>((dummyValue() = list())._value);
}

std::size_t Json::size() const
{
    return isRecord() ? members().size() : items().size();
}

const Json& Json::operator[](int index) const&
{
    const auto& allItems = items();
    return index >= 0 && static_cast<std::size_t>(index) < allItems.size() ? allItems[index] : nullValue();
}

Json& Json::operator[](int index) &
{
    // size() also counts a record's members, which items() doesn't hold, so isList() has to come
    // first.
    return isList() && index >= 0 && static_cast<std::size_t>(index) < size() ? items()[index] : dummyValue();
}

void Json::push(Json item)
{
    items().push_back(std::move(item));
}

const std::vector<Json::Member>& Json::members() const&
{
    static const std::vector<Member> NO_MEMBERS;
    const auto* record = std::get_if<Record>(&_value);
    return record ? record->members : NO_MEMBERS;
}

bool Json::has(std::string_view key) const
{
    return !find(key).isNull();
}

void Json::erase(std::string_view key)
{
    if (auto* record = std::get_if<Record>(&_value))
        record->erase(key);
}

const Json& Json::find(std::string_view key) const
{
    const auto* record = std::get_if<Record>(&_value);
    const Json* const found = record ? record->find(key) : nullptr;
    return found ? *found : nullValue();
}

// The reference is good only until another member is added or erased, since the members may then
// move in their vector.
Json& Json::at(std::string_view key)
{
    if (isNull())
        _value = Record();
    auto* record = std::get_if<Record>(&_value);
    if (!record)
        return dummyValue();
    const Json* const found = record->find(key);
    return found ? const_cast<Json&>(*found) : record->add(key);
}

// The type counts as well: true doesn't equal 1.
bool Json::operator==(const Json& other) const
{
    return _value == other._value;
}

const Json* Json::Record::find(std::string_view key) const
{
    if (indices.empty())
    {
        const auto found = std::ranges::find(members, key, &Member::first);
        return found != members.end() ? &found->second : nullptr;
    }
    const auto index = indices.find(std::string(key));
    return index != indices.end() ? &members[index->second].second : nullptr;
}

Json& Json::Record::add(std::string_view key)
{
    // In a record built only by adding, the 17th member finds no indices and has all 17 entered;
    // the 18th enters just its own position, 17.
    constexpr std::size_t MAX_UNINDEXED_MEMBERS = 16;
    Json& value = members.emplace_back(key, Json{}).second;
    if (members.size() > MAX_UNINDEXED_MEMBERS)
        updateIndices(indices.empty() ? 0 : members.size() - 1);
    return value;
}

void Json::Record::erase(std::string_view key)
{
    std::erase_if(members, [key](const Member& member) { return member.first == key; });
    if (!std::exchange(indices, {}).empty())
        updateIndices(0);
}

void Json::Record::updateIndices(std::size_t firstIndex)
{
    for (std::size_t i = firstIndex; i < members.size(); ++i)
        indices[members[i].first] = i;
}

bool Json::Record::operator==(const Record& other) const
{
    const auto isInOther = [&other](const Member& member)
    {
        // This pointer is null only for a missing key, so {"a": null} and {"b": null} differ.
        const Json* const otherValue = other.find(member.first);
        return otherValue && *otherValue == member.second;
    };
    return members.size() == other.members.size() && std::ranges::all_of(members, isInOther);
}

} // namespace stage
