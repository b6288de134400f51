/*
 * Follows an account from its first sign-up through renewed tokens to its loss, with a local
 * server in place of the services. A first start sends three requests in a row: sign-up, token,
 * addPlayer. Later requests are therefore counted from index 3. Tests change the replies map to
 * make a step fail or to hand out other tokens, and calling signIn() again is a restart on the
 * same stored profile.
 */
#include "app/controller/FirebaseController.h"

#include "app/model/ProfileManager.h"
#include "tests/support/AppWorld.h"
#include "tests/support/WebServer.h"

#include <gtest/gtest.h>
#include <map>
#include <set>
#include <sys/stat.h>

using stage::Json;

namespace
{

using Reply = WebServer::Reply;

class FirebaseControllerTest : public testing::Test
{
protected:
    FirebaseControllerTest()
    {
        setAddresses();
        world.settings.set("appKey", "secret-key");
    }

    void setAddresses()
    {
        world.settings.set("identityAddress", server.address() + "/identity/");
        world.settings.set("tokenAddress", server.address() + "/v1/token");
        world.settings.set("functionsAddress", server.address());
        world.settings.set("databaseAddress", server.address());
    }
    void signIn()
    {
        world.start();
        world.passTime(1);
    }
    std::string requestLines() const
    {
        std::string lines;
        for (const auto& request : server.requests())
            lines += request.method + " " + request.target + "\n";
        return lines;
    }

    // Keyed by the path without its query. A path that isn't listed gets a default Reply, which
    // the lookup adds to the map.
    std::map<std::string, Reply> replies = {
        {"/identity/signupNewUser", {200, R"({"refreshToken":"refresh-1"})"}},
        {"/v1/token", {200, R"({"user_id":"u1","access_token":"access-1","refresh_token":"refresh-1"})"}},
        {"/addPlayer", {200, "done"}},
    };
    // Must come after the replies it reads and before the app that calls it, so that destruction
    // in reverse order ends the app first.
    WebServer server{[this](const WebServer::Request& request)
                     { return replies[request.target.substr(0, request.target.find('?'))]; }};
    AppWorld world;
};

} // namespace

TEST_F(FirebaseControllerTest, SignsUpOnceAndStaysSignedIn)
{
    signIn();
    // The app picks the nickname itself, so the expected request is built from the stored one.
    const std::string nickname = ResourceManager::getInstance().appSO()["nickname"].text();
    EXPECT_FALSE(nickname.empty());
    const std::string signUpRequests =
        "POST /identity/signupNewUser?key=secret-key\nPOST /v1/token?key=secret-key\n"
        "GET /addPlayer?user_id=u1&nickname="
        + nickname + "\n";
    EXPECT_EQ(requestLines(), signUpRequests);
    // The refresh token from the sign-up is traded for an access token, which addPlayer then
    // carries in its header.
    EXPECT_EQ(Json::parse(server.requests()[1].body).value(),
              (Json{{"grant_type", "refresh_token"}, {"refresh_token", "refresh-1"}}));
    EXPECT_NE(server.requests()[2].head.find("Authorization: Bearer access-1"), std::string::npos);

    signIn();
    EXPECT_EQ(FirebaseController::getInstance().userId(), "u1");
    // The lines cover both starts, so equality means that the second start sent nothing and used
    // the stored profile.
    EXPECT_EQ(requestLines(), signUpRequests);

    struct stat fileStatus = {};
    stat((world.home().folder() / "profile.data").c_str(), &fileStatus);
    // The profile holds the account's tokens, so only the owner may read or write it. The mask
    // removes the bits for the file's type. If stat failed, the mode would stay 0 and the test
    // would fail.
    EXPECT_EQ(fileStatus.st_mode & 0777, 0600u);
}

TEST_F(FirebaseControllerTest, AFailedStepEndsTheSignInUntilTheNextStart)
{
    const auto intactReplies = replies;
    // Each fault breaks one step: an error status, a body that isn't JSON, a sign-up without a
    // refresh token, an error that still names a user, a token reply without a user, and an array
    // where an object is expected.
    const struct
    {
        const char* target;
        Reply reply;
    } faults[] = {
        {"/identity/signupNewUser", {500, ""}},
        {"/identity/signupNewUser", {200, "no JSON"}},
        {"/identity/signupNewUser", {200, "{}"}},
        {"/v1/token", {400, R"({"error":{"message":"INVALID"},"user_id":"u1"})"}},
        {"/v1/token", {200, R"({"access_token":"access-1"})"}},
        {"/v1/token", {200, "[]"}},
    };
    for (const auto& [target, reply] : faults)
    {
        replies[target] = reply;
        signIn();
        EXPECT_FALSE(FirebaseController::getInstance().isLoggedIn()) << target << reply.body;
        // Nothing may be left on the disk either, or the next round would start from a half-made
        // account instead of signing up.
        EXPECT_FALSE(world.home().has("profile.data"));
        replies = intactReplies;
    }

    // Nothing answers at this address, so this time there is no HTTP reply at all.
    world.settings.set("identityAddress", "http://127.0.0.1:1");
    signIn();
    EXPECT_FALSE(FirebaseController::getInstance().isLoggedIn());

    // With the network back, the next start signs up. The account stays, even if `addPlayer` fails.
    setAddresses();
    replies["/addPlayer"] = {500, ""};
    signIn();
    EXPECT_TRUE(FirebaseController::getInstance().isLoggedIn());
    EXPECT_TRUE(ProfileManager::isLoggedIn());
}

TEST_F(FirebaseControllerTest, RenewsATokenThatHasRunOut)
{
    signIn();
    // This reply has no refresh token, so the old one must be kept. As updatePlayer keeps
    // answering 401, the repeated call fails too, which shows that it is repeated only once.
    replies["/v1/token"].body = R"({"user_id":"u1","access_token":"access-2"})";
    replies["/updatePlayer"] = {401, ""};
    std::string statuses;
    const auto updatePlayer = [&]
    {
        FirebaseController::getInstance().callFunction(stage::Stage::get().steps(), "updatePlayer", {},
                                                       [&](const stage::HttpReply& reply)
                                                       { statuses += std::to_string(reply.status) + " "; });
        world.passTime(1);
    };
    updatePlayer();
    const auto requests = server.requests();
    // Three requests belong to the sign-in. Then come the call with the old token, the renewal,
    // and the call again with the new token.
    ASSERT_EQ(requests.size(), 6u);
    EXPECT_NE(requests[3].head.find("Bearer access-1"), std::string::npos);
    EXPECT_NE(requests[4].body.find("refresh-1"), std::string::npos);
    EXPECT_NE(requests[5].head.find("Bearer access-2"), std::string::npos);
    // The caller hears of the final reply alone, though the function was called twice.
    EXPECT_EQ(statuses, "401 ");
    EXPECT_EQ(ProfileManager::loadProfile()["access_token"].text(), "access-2");
    EXPECT_EQ(ProfileManager::loadProfile()["refresh_token"].text(), "refresh-1"); // kept, as no new one came

    // A new token for another user's account is refused.
    replies["/v1/token"].body = R"({"user_id":"u2","access_token":"access-3"})";
    updatePlayer();
    // The call ends with its 401, and the signed-in user stays the same.
    EXPECT_EQ(statuses, "401 401 ");
    EXPECT_EQ(FirebaseController::getInstance().userId(), "u1");

    // An account that the service no longer has is dropped, and the next start signs up again.
    replies["/v1/token"] = {400, R"({"error":{"message":"USER_NOT_FOUND : It was deleted."}})"};
    updatePlayer();
    EXPECT_FALSE(FirebaseController::getInstance().isLoggedIn());
    replies["/v1/token"] = {200, R"({"user_id":"u3"})"};
    signIn();
    EXPECT_EQ(FirebaseController::getInstance().userId(), "u3");
}

TEST_F(FirebaseControllerTest, CallsInTheNameOfAnotherAccountToo)
{
    signIn();
    Json otherAccount{{"user_id", "mail"}, {"access_token", "old"}, {"refresh_token", "refresh-mail"}};
    replies["/v1/token"].body = R"({"user_id":"mail","access_token":"new"})";
    // The refusal forces a renewal for the other account, whose own refresh token is at hand in
    // otherAccount.
    replies["/backupUserData"] = {401, ""};
    FirebaseController::getInstance().callFunction(stage::Stage::get().steps(), "backupUserData",
                                                   {.form = {{"email", "a@b"}}}, otherAccount, [](auto&) {});
    world.passTime(1);
    const auto requests = server.requests();
    ASSERT_EQ(requests.size(), 6u);
    // Requests 3 and 5 are the two tries, with the renewal between them. The form must be sent in
    // full both times, with "@" encoded as "%40".
    for (const int index : {3, 5})
    {
        EXPECT_EQ(requests[index].method, "POST");
        EXPECT_EQ(requests[index].body, "email=a%40b");
    }
    EXPECT_NE(requests[5].head.find("Bearer new"), std::string::npos);
    // Renewing the other account's token must not switch the signed-in user.
    EXPECT_EQ(FirebaseController::getInstance().userId(), "u1");
}

TEST_F(FirebaseControllerTest, WithoutAddressesEveryCallIsAnsweredAtOnce)
{
    // Clears all settings, including the addresses that the fixture has set.
    world.settings = {};
    signIn();
    bool isAnswered = false;
    FirebaseController::getInstance().readRanking(stage::Stage::get().steps(), "activity_RarozUzi", 100,
                                                  [&](const stage::HttpReply& reply)
                                                  { isAnswered = !reply.isOk(); });
    world.passTime(0.1);
    EXPECT_TRUE(isAnswered);
    EXPECT_TRUE(server.requests().empty());
}

TEST_F(FirebaseControllerTest, NicknamesWalkThroughBothLists)
{
    world.start();
    FirebaseController& controller = FirebaseController::getInstance();
    std::vector<std::string> names;
    for (int i = 0; i < 15; ++i)
    {
        const std::string name = controller.getUniqueNickname();
        // The number begins with the first digit from 1 to 9, and what stands before it is the
        // name made from the two lists.
        const auto digitsStart = name.find_first_of("123456789");
        ASSERT_NE(digitsStart, std::string::npos) << name;
        EXPECT_LE(std::stoi(name.substr(digitsStart)), 999);
        names.push_back(name.substr(0, digitsStart));
    }
    EXPECT_EQ(std::set(names.begin(), names.end()).size(), names.size());
    // The beginning comes round after 12 names and the ending after 14. As the two lists don't
    // repeat together, the 15 names all differ. With 12 and 14 entries a pair would return after
    // 84 names.
    EXPECT_EQ(names[0].substr(0, 3), names[12].substr(0, 3));
    EXPECT_EQ(names[0].substr(names[0].size() - 3), names[14].substr(names[14].size() - 3));
}
