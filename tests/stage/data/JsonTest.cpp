/*
 * Checks how Json parses, writes, looks up and changes values. A read of something missing gives a
 * default and leaves the value as it was, while a write creates the path to its target.
 */
#include "stage/data/Json.h"

#include <gtest/gtest.h>
#include <limits>

using stage::Json;

TEST(Json, ReadsBackWhatItWrote)
{
    // Written just as dump() writes them, without spaces and with b before a, so the result must
    // be the same text.
    const char* const texts[] = {
        R"({"b":1,"a":[true,null,"x\n\"y\" 한"],"deep":{"list":[],"record":{}}})",
        R"([0.1,-2.5,1000000,1e+300,0])",
        R"("text")",
        "null",
    };
    for (const char* text : texts)
        EXPECT_EQ(Json::parse(text).value().dump(), text);

    const Json level{{"cols", 3}, {"path", Json::list({1, 2.5})}};
    EXPECT_EQ(level.dump(2), "{\n  \"cols\": 3,\n  \"path\": [\n    1,\n    2.5\n  ]\n}");
    // JSON has no number for infinity.
    EXPECT_EQ(Json(std::numeric_limits<double>::infinity()).dump(), "null");
}

TEST(Json, RefusesWhatIsNoJson)
{
    // The last text, 100000 open brackets, must be refused without the parser running out of
    // stack.
    for (const std::string& text : {std::string(), std::string("{\"a\":1"), std::string("{} {}"),
                                    std::string("<a/>"), std::string(100000, '[')})
        EXPECT_FALSE(Json::parse(text)) << text.substr(0, 20);
}

TEST(Json, ReadingNeverFailsAndChangesNothing)
{
    Json json{{"name", "fern"}, {"list", Json::list({1, 2})}, {"big", 1e12}};
    EXPECT_EQ(json["list"][7].integer(5), 5);
    EXPECT_EQ(json["list"][-1].text("none"), "none");
    EXPECT_EQ(json["name"]["inner"].number(), 0);
    EXPECT_TRUE(json["name"].items().empty());
    EXPECT_EQ(json["name"].text(), "fern");
    EXPECT_EQ(json["missing"].integer(), 0);
    EXPECT_FALSE(json.has("missing"));
    // 1e12 does not fit an int and is cut to the largest one.
    EXPECT_EQ(json["big"].integer(), std::numeric_limits<int>::max());
}

TEST(Json, WhatIsReadFromATemporaryStaysValid)
{
    const auto makeReply = []
    { return *Json::parse(R"({"deep":[{"names":["a fairly long name of one","another"]}]})"); };
    std::string names;
    // The reply is a temporary that, before C++23, is gone when the loop starts, so items() must
    // give something that lives on its own.
    for (const Json& name : makeReply()["deep"][0]["names"].items())
        names += name.text() + "; ";
    for (const auto& [key, value] : makeReply()["deep"][0].members())
        names += key + value.dump();
    EXPECT_EQ(names, "a fairly long name of one; another; names[\"a fairly long name of one\",\"another\"]");
}

TEST(Json, FindsEachOfManyMembers)
{
    constexpr int MEMBER_COUNT = 200000; // too many for a linear search
    std::string text = "{";
    for (int i = 0; i < MEMBER_COUNT; ++i)
        text += "\"key " + std::to_string(i) + "\":" + std::to_string(i) + ",";
    // The second "key 7" replaces the value of the first, so the count stays the same.
    Json json = Json::parse(text + "\"key 7\":\"again\"}").value();
    EXPECT_EQ(json.size(), static_cast<std::size_t>(MEMBER_COUNT));
    EXPECT_EQ(json["key 7"], "again");

    // The first member goes, and the others must still be found by name.
    json.erase("key 0");
    for (int i = 1; i < MEMBER_COUNT; i += 1000)
        ASSERT_EQ(json["key " + std::to_string(i)].integer(), i);
    EXPECT_FALSE(json.has("key 0"));
    EXPECT_EQ(json, Json(json));
}

TEST(Json, WritesCreateWhatIsMissing)
{
    Json json;
    // The null value becomes a record here, and push() below makes a list.
    json["tree"]["leaf"] = 3;
    json["list"].push("a");
    EXPECT_EQ(json.dump(), R"({"tree":{"leaf":3},"list":["a"]})");
    json.erase("tree");
    EXPECT_EQ(json.size(), 1u);
    // The order of members does not count.
    EXPECT_EQ((Json{{"a", 1}, {"b", 2}}), (Json{{"b", 2}, {"a", 1}}));
    EXPECT_NE((Json{{"a", 1}, {"b", 2}}), (Json{{"b", 2}, {"c", 1}}));
}
