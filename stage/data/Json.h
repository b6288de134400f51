#pragma once

#include <concepts>
#include <cstddef>
#include <initializer_list>
#include <optional>
#include <string>
#include <string_view>
#include <unordered_map>
#include <utility>
#include <variant>
#include <vector>

namespace stage
{

// A JSON value: level data, stored records, requests and replies, the record of an event. Reading a value
// needs no checks: what is missing or of another type reads as null, 0, "" or an empty list. A temporary
// returns values, not references, so that a loop over them is safe.
//     Json level = Json::parse(text).value_or(Json{});
//     int cols = level["cols"].integer();
//     for (const Json& point : level["path"].items()) ...
class Json
{
public:
    using Member = std::pair<std::string, Json>;
    enum class Type
    {
        NONE,
        BOOLEAN,
        NUMBER,
        TEXT,
        LIST,
        RECORD
    };

    Json() = default;
    Json(std::nullptr_t) {}
    Json(bool value) : _value(value) {}
    template <class T>
    requires(std::integral<T> || std::floating_point<T>)
        && (!std::same_as<T, bool>)Json(T value) : _value(static_cast<double>(value))
    {
    }
    Json(const char* value) : _value(std::string(value)) {}
    Json(std::string value) : _value(std::move(value)) {}
    Json(std::string_view value) : _value(std::string(value)) {}
    // A record: {{"result", "success"}, {"score", 10}}
    Json(std::initializer_list<Member> members);
    static Json list(std::vector<Json> items = {});
    static Json record();

    // Nothing when the text is no JSON.
    static std::optional<Json> parse(std::string_view text);
    // Writes numbers in their shortest form. An `indent` above 0 puts each item and member on its own line.
    std::string dump(int indent = 0) const;

    Type type() const { return static_cast<Type>(_value.index()); }
    bool isNull() const { return type() == Type::NONE; }
    bool isNumber() const { return type() == Type::NUMBER; }
    bool isText() const { return type() == Type::TEXT; }
    bool isList() const { return type() == Type::LIST; }
    bool isRecord() const { return type() == Type::RECORD; }

    bool boolean(bool otherwise = false) const;
    double number(double otherwise = 0) const;
    int integer(int otherwise = 0) const; // fraction dropped, clamped to the int range
    std::string text(std::string otherwise = {}) const;
    std::string asText() const { return isText() ? text() : dump(); } // returns "26" for the number 26

    // The items of a list; values of other types have none.
    const std::vector<Json>& items() const&;
    std::vector<Json>& items() &;
    std::vector<Json> items() && { return std::move(items()); }
    std::size_t size() const; // how many items or members there are
    const Json& operator[](int index) const&;
    Json operator[](int index) && { return std::move((*this)[index]); }
    Json& operator[](int index) &; // ignores what is written past the end; push() appends
    void push(Json item);

    // Records keep the order in which their members were added.
    const std::vector<Member>& members() const&;
    std::vector<Member> members() && { return std::as_const(*this).members(); }
    bool has(std::string_view key) const; // a null member counts as missing
    const Json& operator[](const char* key) const& { return find(key); }
    const Json& operator[](const std::string& key) const& { return find(key); }
    Json& operator[](const char* key) & { return at(key); }
    Json& operator[](const std::string& key) & { return at(key); }
    Json operator[](const char* key) && { return find(key); }
    Json operator[](const std::string& key) && { return find(key); }
    void erase(std::string_view key);

    bool operator==(const Json& other) const; // the order of a record's members doesn't count

private:
    // Finds members quickly, since a service's answer may have thousands of them.
    struct Record
    {
        std::vector<Member> members;
        std::unordered_map<std::string, std::size_t> indices; // by key; empty while there are few members

        const Json* find(std::string_view key) const;
        Json& add(std::string_view key);
        void erase(std::string_view key);
        bool operator==(const Record& other) const;

    private:
        void updateIndices(std::size_t firstIndex);
    };

    const Json& find(std::string_view key) const;
    Json& at(std::string_view key); // adds a missing member; a null value becomes a record

    std::variant<std::monostate, bool, double, std::string, std::vector<Json>, Record> _value;
};

} // namespace stage
