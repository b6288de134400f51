/*
 * Connects the friends tab to a local server that plays a fixed stream of events to GET requests
 * and answers others with a key. The test checks how the messages appear on the board, then sends
 * one and looks at the request that arrives.
 */
#include "app/view/friends/FriendsHome.h"

#include "tests/support/AppWorld.h"
#include "tests/support/WebServer.h"
#include "tools/drive/Player.h"

#include <chrono>
#include <gtest/gtest.h>
#include <thread>

using namespace stage;

TEST(FriendsHomeTest, ShowsWhatOthersWriteAndSendsWhatThePlayerWrites)
{
    // The first event brings several messages at once, out of order and with a 5 that is no
    // message. Then come broken Json, a keep-alive with other line ends, and a single message
    // without a timestamp. "Third" comes last, so seeing it proves that the faulty events before
    // it didn't end the stream.
    constexpr const char* STREAM =
        "event: put\n"
        R"(data: {"path":"/","data":{)"
        R"("b":{"message":"Second","senderName":"Wren","timestamp":1614859200001},)"
        R"("a":{"message":"Annulled\n<b>","senderName":"Otter","timestamp":1614859200000},)"
        "\"c\":5}}\n\n"
        "event: put\ndata: {broken\n\n"
        "event: keep-alive\r\ndata: null\r\n\r\n"
        "event: put\n"
        R"(data: {"path":"/d","data":{"message":"Third","senderName":"Wren"}})"
        "\n\n";
    WebServer server(
        [&](const WebServer::Request& request) {
            return WebServer::Reply{200, request.method == "GET" ? STREAM : R"({"name":"key"})"};
        });
    AppWorld world;
    world.settings.set("messagesAddress", server.address());
    world.start();
    const auto tab = Stage::get().root().add<friends::FriendsHome>(4, 538.f);
    tab->setChosen(true);
    tab->connect();

    Player player;
    // The server needs real time and the app simulated time, so each round grants both. It gives
    // up after 300 rounds.
    for (int i = 0; i < 300 && !player.sees("Third"); ++i)
    {
        world.passTime(0.05);
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    }
    ASSERT_TRUE(player.sees("Third"));
    const std::string boardText = player.find("Third")->text();
    // Timestamps decide the order, so Otter's message precedes Wren's although it came second. Its
    // line break is gone, and its "<b>" is shown as plain text.
    EXPECT_LT(boardText.find(" - Otter] Annulled<b>\n"), boardText.find(" - Wren] Second\n"));

    player.tap("message");
    Stage::get().type("Hello");
    player.tap("send");
    world.passTime(0.1);
    const Json sentMessage = Json::parse(server.requests().back().body).value();
    EXPECT_EQ(sentMessage["message"].text(), "Hello");
    EXPECT_FALSE(sentMessage["senderName"].text().empty());
    // The input field is empty again, and the board doesn't show the message on its own account.
    EXPECT_FALSE(player.sees("Hello"));
}
