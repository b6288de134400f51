/*
 * Sends real HTTP requests to small web servers run by the tests and checks what is sent, which
 * redirects are followed and when replies are delivered. A request belongs to a Steps object, and
 * its reply is handed over while the stage advances, so a test has to advance the stage before it
 * looks for the result. The last test watches a server whose status changes through a
 * NetworkMonitor.
 */
#include "stage/net/Http.h"

#include "stage/Stage.h"
#include "stage/net/NetworkMonitor.h"
#include "tests/support/WebServer.h"

#include <chrono>
#include <gtest/gtest.h>
#include <thread>

using namespace stage;

namespace
{

class HttpTest : public testing::Test
{
protected:
    // Turns the callback into a return value. The reply has to come within the single advance,
    // since the callback writes to a local variable. If none came, the caller would get a default
    // HttpReply.
    HttpReply fetch(HttpRequest request)
    {
        HttpReply receivedReply;
        sendHttp(stage.steps(), std::move(request), [&](const HttpReply& reply) { receivedReply = reply; });
        stage.advance(0.01);
        return receivedReply;
    }

    // Lets advance wait for work in the background, so one step of 0.01 seconds is enough for a
    // whole exchange with the server.
    Stage stage{{.waitsForBackground = true}};
};

} // namespace

TEST_F(HttpTest, SendsQueriesFormsAndJson)
{
    WebServer server([](const WebServer::Request& request) { return WebServer::Reply{200, request.body}; });

    // The address already has a query, so the further one is joined with & and not with a second
    // question mark. The & within the value has to be escaped as %26, or it would start another
    // key.
    EXPECT_EQ(fetch({.url = server.address() + "/a?key=1", .query = {{"name", "x & y"}}}).status, 200);
    // A form makes the request a POST, and ü is escaped as its two UTF-8 bytes, C3 and BC. The
    // server sends the body back, so the reply shows what was sent.
    EXPECT_EQ(fetch({.url = server.address() + "/b", .form = {{"a", "1"}, {"b", "ü"}}}).body, "a=1&b=%C3%BC");
    EXPECT_EQ(
        fetch({.url = server.address() + "/c", .headers = {{"X-Test", "yes"}}, .json = {{"a", 1}}}).json(),
        (Json{{"a", 1}}));

    const auto requests = server.requests();
    // Stops the test here if a request is missing, as the lines below index the list.
    ASSERT_EQ(requests.size(), 3u);
    EXPECT_EQ(requests[0].method, "GET");
    EXPECT_EQ(requests[0].target, "/a?key=1&name=x%20%26%20y");
    EXPECT_EQ(requests[1].method, "POST");
    EXPECT_NE(requests[2].head.find("Content-Type: application/json\r\n"), std::string::npos);
    EXPECT_NE(requests[2].head.find("X-Test: yes\r\n"), std::string::npos);
}

TEST_F(HttpTest, FollowsRedirectsWithinTheHostOnly)
{
    WebServer otherServer([](auto&) { return WebServer::Reply{200, "other"}; });
    WebServer server(
        [&](const WebServer::Request& request)
        {
            if (request.target == "/here")
                return WebServer::Reply{302, "", "Location: /there\r\n"};
            if (request.target == "/away")
                return WebServer::Reply{302, "", "Location: " + otherServer.address() + "/\r\n"};
            if (request.target == "/round")
                return WebServer::Reply{302, "", "Location: /round\r\n"};
            return WebServer::Reply{200, "there"};
        });

    EXPECT_EQ(fetch({.url = server.address() + "/here"}).body, "there");
    // A redirect that isn't followed is no error: the caller gets the 302 itself. The same goes
    // for a redirect to itself, which has to be given up at some point.
    EXPECT_EQ(fetch({.url = server.address() + "/away"}).status, 302);
    EXPECT_EQ(fetch({.url = server.address() + "/round"}).status, 302);
    EXPECT_TRUE(otherServer.requests().empty());
}

TEST_F(HttpTest, SaysWhyNoAnswerCame)
{
    // One address where normally nobody listens, one scheme that isn't HTTP, and one text that is
    // no URL. Status 0 tells these from any answer of a server.
    for (const char* url : {"http://127.0.0.1:1/", "file:///etc/hostname", "nonsense"})
    {
        const HttpReply reply = fetch({.url = url});
        EXPECT_EQ(reply.status, 0) << url;
        EXPECT_FALSE(reply.error.empty()) << url;
    }
}

TEST_F(HttpTest, RepliesWaitForTheirOwnerAndGoWithIt)
{
    WebServer server([](auto&) { return WebServer::Reply{200, "late"}; });
    std::string replies;
    {
        // This owner is gone before the stage advances, so its reply has nobody left to go to and
        // must be dropped.
        Steps goneOwner(stage.steps());
        sendHttp(goneOwner, {.url = server.address()}, [&](const HttpReply& reply) { replies += "gone"; });
    }
    Steps pausedOwner(stage.steps());
    sendHttp(pausedOwner, {.url = server.address()}, [&](const HttpReply& reply) { replies += reply.body; });
    // A pause holds the reply back but doesn't lose it: it is delivered in the first step after
    // resume.
    pausedOwner.pause();
    stage.advance(0.01);
    EXPECT_EQ(replies, "");
    pausedOwner.resume();
    stage.advance(0.01);
    EXPECT_EQ(replies, "late");
}

TEST(NetworkMonitor, FollowsTheNetwork)
{
    // Atomic because the server reads it while the test's own thread is busy in advance.
    std::atomic<int> status = 200;
    WebServer server([&](auto&) { return WebServer::Reply{status, ""}; });
    Stage stage{{.waitsForBackground = true}};
    NetworkMonitor monitor(stage.steps(), server.address(), 1);
    const auto passTime = [&stage](double seconds)
    {
        for (; seconds > 0; seconds -= 0.05)
            stage.advance(0.05);
    };

    // Until a first answer has come, the network counts as unavailable.
    EXPECT_FALSE(monitor.isAvailable());
    for (const int newStatus : {200, 503, 200})
    {
        status = newStatus;
        // The time passes in steps of 0.05 seconds, so the monitor can ask and hear the answer
        // several steps apart. A 503 is an answer too, but must count as unavailable.
        passTime(2.5);
        EXPECT_EQ(monitor.isAvailable(), newStatus == 200);
    }
}
