/*
 * Works the account page as a user would, against a local web server that stands in for the
 * account services. The server looks up its answers in `replies`, which a test alters to bring
 * about a failure or another account state. Each test begins signed out, on the open page, on
 * March 5, 2021. It then types and taps, and compares the texts, the state of the keys and the
 * requests that have arrived. Most steps let time pass, because an answer shows only after the app
 * has run on.
 */
#include "app/view/profile/UserProfileScreen.h"

#include "app/SceneManager.h"
#include "tests/support/AppWorld.h"
#include "tests/support/WebServer.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>
#include <map>

using stage::Json;
using stage::Stage;

namespace
{

class UserProfileScreenTest : public testing::Test
{
protected:
    using Reply = WebServer::Reply;

    // The members are complete by the time this body runs, so the server already has its address.
    UserProfileScreenTest()
    {
        world.writeAsset("main/policy.xml", R"(<data version="1">
            <source><activity no="1" className="attention.sample.Sample"/></source>
            <curriculum><day>1</day><day>1</day></curriculum><calendar/><badges/></data>)");
        setServices(server.address());
        start();
    }

    // Gives each service a path of its own on the one server, such as
    // `/functionsAddress/updatePlayer`. A request to the bare token address ends in
    // `tokenAddress`, which is therefore a key in `replies`. Tests that change the addresses later
    // call `start` afterwards.
    void setServices(const std::string& address)
    {
        for (const char* service : {"identityAddress", "tokenAddress", "functionsAddress"})
            world.settings.set(service, address + "/" + service);
    }
    // Opens the page by the event that home listens to, once the app's opening has passed. Calling
    // it again within a test restarts the app in the same world, with whatever is stored there.
    void start(stage::Date today = {2021, 3, 5})
    {
        world.start(today);
        world.passTime(4);
        world.app().sceneManager().find("home")->raise("launch_profile");
        world.passTime(0.5);
    }
    // The second that passes lets a request and its answer take effect before the next step looks
    // at the screen.
    void press(const std::string& key)
    {
        Player().tap(key);
        world.passTime(1);
    }
    void write(const std::string& field, const std::string& text)
    {
        press(field);
        // Empties the field first, as it may hold text from an earlier step. Forty erasures are
        // enough for texts of up to 40 characters.
        for (int i = 0; i < 40; ++i)
            Stage::get().type(stage::TextKey::ERASE);
        Stage::get().type(text);
    }
    void signIn()
    {
        write("Email", "wren@clever.example");
        write("Password", "secret");
        press("Sign In");
    }
    // For keys that ask whether the user is sure before they act.
    void confirm(const std::string& key)
    {
        press(key);
        press("OK");
    }
    static bool sees(const std::string& what) { return Player().sees(what); }
    // The caption has to be a direct child of its button, because the result of the cast is used
    // at once.
    static bool isEnabled(const std::string& caption)
    {
        return dynamic_cast<stage::Button*>(Player().find(caption)->parent())->isEnabled();
    }
    // Needs at least one request to have arrived.
    std::string lastTarget() const { return server.requests().back().target; }

    // The reply to each request, by the last part of its path.
    std::map<std::string, Reply> replies = {
        {"signupNewUser",
         {200, R"({"idToken":"id","email":"wren@clever.example","refreshToken":"refresh"})"}},
        {"getOobConfirmationCode", {200, "{}"}},
        {"verifyPassword",
         {200, R"({"idToken":"id","email":"wren@clever.example","refreshToken":"refresh"})"}},
        {"getAccountInfo", {200, R"({"users":[{"email":"wren@clever.example","emailVerified":true}]})"}},
        {"tokenAddress", {200, R"({"access_token":"access","refresh_token":"refresh","user_id":"u1"})"}},
        {"checkUserRegister", {200, R"({"created":1614859200000})"}},
        {"backupUserData", {200, R"({"backupDate":1614859200000})"}},
        {"updatePlayer", {200, "done"}},
        {"addPlayer", {200, "done"}},
    };
    // Declared after `replies`, which its handler reads, so that the map exists before the first
    // request and outlives the server.
    WebServer server{[this](const WebServer::Request& request)
                     {
                         // Cuts off the query, then keeps what follows the last slash:
                         // `/functionsAddress/updatePlayer?user_id=u1` becomes `updatePlayer`.
                         // Without a question mark, `find` gives `npos` and the whole target
                         // stays.
                         const std::string path = request.target.substr(0, request.target.find('?'));
                         // A path that isn't in the map gets a default `Reply`, which is also
                         // added to the map.
                         return replies[path.substr(path.rfind('/') + 1)];
                     }};
    AppWorld world;
};

} // namespace

TEST_F(UserProfileScreenTest, SignsInByTheKeyboardAlone)
{
    Stage& stage = Stage::get();
    press("Email");
    stage.type("wren@clever.example");
    stage.type(stage::TextKey::RETURN); // moves on to the password
    stage.type("secret");
    EXPECT_TRUE(sees("••••••"));
    stage.type(stage::TextKey::RETURN);
    world.passTime(1);
    EXPECT_TRUE(sees("Sign Out"));
}

TEST_F(UserProfileScreenTest, BringsTheProgressToAnotherDevice)
{
    // Looks the game up anew at each call, because the restarts below set up the app's state
    // again.
    const auto game = []
    { return AppState::get().policy.child("calendar").child("challenge").child("activity"); };
    LMS::getInstance().replace({{"attention", Json{{"bpi", 50}}}});
    game().set("stars", 3);
    ResourceManager::getInstance().appSO().set("nickname", "Clever Wren");

    signIn();
    EXPECT_TRUE(sees("Sign Out") && !sees("Sign In") && !sees("Sign Up"));
    // 1614859200000 milliseconds after the start of 1970 is noon UTC on March 4, 2021, so the date
    // reads the same in time zones from UTC-12 to just under UTC+12.
    EXPECT_TRUE(sees("No backup history since 3/4/21"));
    // There is nothing to restore yet, as the reply to `checkUserRegister` holds only the date of
    // creation.
    EXPECT_TRUE(isEnabled("Backup") && !isEnabled("Restore"));

    confirm("Backup");
    const WebServer::Request backupRequest = server.requests().back();
    EXPECT_NE(backupRequest.head.find("Authorization: Bearer access"), std::string::npos);
    // Position 0 means that the body begins with the address. In the form's encoding %40 is the at
    // sign and %7B the brace that opens the JSON text.
    EXPECT_EQ(backupRequest.body.find("email=wren%40clever.example&appSO=%7B"), 0u);
    EXPECT_EQ(backupRequest.body.find("secret"), std::string::npos);
    EXPECT_TRUE(sees("Last backup: 3/4/21") && isEnabled("Restore"));

    // Plays the server's part: what was backed up, with its date, becomes the answer at the next
    // sign-in.
    Json storedBackup = Backup::take();
    storedBackup["backupDate"] = 1614859200000;
    replies["checkUserRegister"].body = storedBackup.dump();
    // Stops the app before its folder goes, so that the next start finds nothing stored, as on a
    // new device.
    world.stop();
    std::filesystem::remove_all(world.home().folder());
    start();
    EXPECT_EQ(game().integer("stars"), 0);
    signIn();
    press("Restore");
    // A bare tap, because `press` would let a second pass, and the app has to close right after
    // the answer.
    Player().tap("OK");
    start(); // closes the app at once and starts it again
    EXPECT_EQ(game().integer("stars"), 3);
    EXPECT_EQ(LMS::getInstance().db()["attention"]["bpi"].number(), 50);
    EXPECT_TRUE(sees("Clever Wren") && sees("wren@clever.example"));
    signIn();
    write("Nickname", "Brisk Heron");
    press("Change");
    world.app().sceneManager().find("home")->raise("launch_profile");
    confirm("Restore");
    // The second restoring runs without a restart in between. It has to end by itself and bring
    // back the backed-up nickname in place of the one just set.
    EXPECT_FALSE(sees("Restoring is in progress."));
    EXPECT_TRUE(sees("Clever Wren"));
}

// After each first tap, another key lies in the same place.
TEST_F(UserProfileScreenTest, ASecondTapAnswersNoQuestionAndAsksNone)
{
    const auto tapTwice = [this](const std::string& key)
    {
        // Taken before the first tap, since the key may be gone when the second one comes 0.15
        // seconds later.
        const stage::Point place = Player().placeOf(key);
        Player().tap(place);
        world.passTime(0.15);
        Player().tap(place);
        world.passTime(1);
    };
    write("Email", "wren@clever.example");
    write("Password", "secret");
    tapTwice("Sign In");
    EXPECT_TRUE(sees("Sign Out"));
    // The first tap brings up the question, and the second lands on whatever now lies there. The
    // question has to stay unanswered.
    tapTwice("Backup");
    EXPECT_TRUE(sees("Are you sure?"));
    tapTwice("OK");
    EXPECT_TRUE(sees("Last backup: 3/4/21") && !sees("Are you sure?"));
    tapTwice("Restore");
    tapTwice("Cancel");
    EXPECT_FALSE(sees("Are you sure?"));
    tapTwice("Sign Out");
    EXPECT_TRUE(sees("Sign In"));
}

TEST_F(UserProfileScreenTest, AFailureLeavesTheScreenUsableAndTheProgressAlone)
{
    const auto signUp = [this]
    {
        write("Email", "wren@clever.example");
        write("Password", "secret");
        press("Sign Up");
    };
    const auto backUp = [this]
    {
        signIn();
        confirm("Backup");
    };
    const auto rename = [this]
    {
        write("Nickname", "Brisk Heron");
        press("Change");
    };
    // Pairs each service with an operation that calls it, so one operation can stand for several
    // services: signing in asks four of them in turn.
    const struct
    {
        const char* service;
        std::function<void()> operation;
    } cases[] = {
        {"signupNewUser", signUp},
        {"getOobConfirmationCode", signUp},
        {"verifyPassword", [this] { signIn(); }},
        {"getAccountInfo", [this] { signIn(); }},
        {"tokenAddress", [this] { signIn(); }},
        {"checkUserRegister", [this] { signIn(); }},
        {"backupUserData", backUp},
        {"updatePlayer", rename},
    };
    signIn(); // stores the email address, which is part of each backup
    press("Sign Out");
    // Taken after that first sign-in, so that the address is in both backups that are compared.
    const Json progressBefore = Backup::take();
    const auto intactReplies = replies;
    for (const auto& [service, operation] : cases)
        for (const Reply& fault : {Reply{500, "<html>"}, Reply{200, "{\"created\":"},
                                   Reply{400, R"({"error":{"message":"BUSY"}})"}})
        {
            SCOPED_TRACE(service + fault.body);
            if (service == std::string("updatePlayer") && fault.status == 200)
                continue; // the app doesn't read the body of this reply
            replies[service] = fault;
            operation();
            // A fault can strike before or after the user is signed in, and with or without a
            // message, so these keys are pressed only where they show.
            if (sees("OK"))
                press("OK");
            if (sees("Sign Out"))
                press("Sign Out");
            EXPECT_FALSE(isEnabled("Backup") || isEnabled("Restore"));
            EXPECT_EQ(Backup::take(), progressBefore);
            // Closing and reopening the page shows that the failure hasn't blocked it, and gives
            // the next run a fresh page.
            press("close");
            EXPECT_FALSE(sees("Backup"));
            world.app().sceneManager().find("home")->raise("launch_profile");
            world.passTime(0.5);
            // Puts back all replies, so that each run has a single fault.
            replies = intactReplies;
        }
}

TEST_F(UserProfileScreenTest, SaysWhatWentWrong)
{
    // Text after the code, as with `WEAK_PASSWORD`, must not keep it from being recognised. A code
    // that the app doesn't know gets the general message.
    const std::pair<const char*, const char*> cases[] = {
        {"EMAIL_NOT_FOUND", "Email was not found."},
        {"INVALID_PASSWORD", "Password was invalid."},
        {"WEAK_PASSWORD : Password should be at least 6 characters",
         "Password needs to be 6 characters or more."},
        {"SOMETHING_NEW", "This did not work. Please try again later."},
    };
    for (const auto& [code, message] : cases)
    {
        replies["verifyPassword"] = {400, Json{{"error", {{"message", code}}}}.dump()};
        signIn();
        EXPECT_TRUE(sees(message)) << code;
        press("OK");
    }
    EXPECT_FALSE(sees("Sign Out"));

    // Nothing is expected to listen on this port, so the connection itself fails, unlike the
    // refusals above.
    setServices("http://127.0.0.1:1");
    start();
    write("Nickname", "Brisk Heron");
    signIn();
    EXPECT_TRUE(sees("There is no connection to the account service."));
    press("OK");
}

TEST_F(UserProfileScreenTest, AFaultyServiceCountsAsUnreachable)
{
    // The second part is the key whose operation reaches the service.
    const std::pair<const char*, const char*> cases[] = {{"signupNewUser", "Sign Up"},
                                                         {"getOobConfirmationCode", "Sign Up"},
                                                         {"verifyPassword", "Sign In"},
                                                         {"getAccountInfo", "Sign In"}};
    const auto intactReplies = replies;
    // Written once only: the loop relies on both fields keeping their text through a failure and
    // through signing out.
    write("Email", "wren@clever.example");
    write("Password", "secret");
    // A status of 200 isn't enough. An answer that should be JSON but is a web page counts as no
    // connection, like the 502.
    for (const auto& [service, key] : cases)
        for (const Reply& answer : {Reply{502, "<html>"}, Reply{200, "<html>a Wi-Fi's login page"}})
        {
            if (service == std::string("getOobConfirmationCode") && answer.status == 200)
                continue; // the app doesn't read the body of this reply
            replies[service] = answer;
            press(key);
            EXPECT_TRUE(sees("There is no connection to the account service.")) << service << answer.status;
            press("OK");
            if (sees("Sign Out"))
                press("Sign Out");
            replies = intactReplies;
        }
}

TEST_F(UserProfileScreenTest, WithoutAServiceThereAreNoAccountsButANickname)
{
    world.settings.set("identityAddress", "");
    start();
    const auto expectNoAccounts = [this](const char* key)
    {
        press(key);
        EXPECT_TRUE(sees("This Kestrel has no accounts.")) << key;
        press("OK");
    };
    expectNoAccounts("Sign Up"); // before any text is entered
    expectNoAccounts("Sign In");
    write("Email", "wren@clever.example");
    write("Password", "secret");
    expectNoAccounts("Sign Up");
    expectNoAccounts("Sign In");
    // A nickname needs no account, so changing it works even here.
    write("Nickname", "Brisk Heron");
    press("Change");
    EXPECT_FALSE(sees("Backup"));
    EXPECT_TRUE(sees("Brisk Heron"));
}

TEST_F(UserProfileScreenTest, ChecksWhatWasWrittenBeforeItSendsAnything)
{
    // Compared again further down, to show that none of the refused entries led to a request.
    const auto requestCount = server.requests().size();
    const struct
    {
        // In the first case both entries are bad, and the guide for the address comes first. In
        // the second only the password, with three characters, is too short.
        const char *email, *password, *guide;
    } cases[] = {{"wren", "x", "Email Guide"}, {"wren@clever.example", "xyz", "Password Guide"}};
    for (const auto& [email, password, guide] : cases)
        for (const char* key : {"Sign Up", "Sign In"})
        {
            write("Email", email);
            write("Password", password);
            press(key);
            EXPECT_TRUE(sees(guide));
            press("OK");
        }
    const std::string nickname = ResourceManager::getInstance().appSO()["nickname"].text();
    // "Zoë" has three characters but four bytes in UTF-8, so this fails if the check counts bytes.
    for (const auto& [name, message] : {std::pair<std::string, const char*>{"Zoë", "4 characters or more"},
                                        {nickname, "Nickname was not changed."}})
    {
        write("Nickname", name);
        press("Change");
        EXPECT_TRUE(sees(message));
        press("OK");
    }
    // Closing the page drops text that wasn't sent. After reopening, the field holds the stored
    // nickname again, and "Change" finds nothing new.
    write("Nickname", "Never sent");
    press("close");
    press("Set Up Account");
    press("Change");
    EXPECT_TRUE(sees("Nickname was not changed."));
    press("OK");
    EXPECT_EQ(server.requests().size(), requestCount);

    // Four characters are just enough. In the request ë becomes its two UTF-8 bytes, %C3%AB, and
    // the exclamation mark becomes %21.
    write("Nickname", "Zoë!");
    press("Change");
    EXPECT_EQ(lastTarget(), "/functionsAddress/updatePlayer?user_id=u1&nickname=Zo%C3%AB%21");
    EXPECT_FALSE(sees("Backup"));
    EXPECT_EQ(ResourceManager::getInstance().appSO()["nickname"].text(), "Zoë!");
}

TEST_F(UserProfileScreenTest, AnUnconfirmedEmailAddressAllowsNoBackup)
{
    // Puts in the unconfirmed answer and keeps the confirmed one for the second half of the test.
    const std::string confirmedBody =
        std::exchange(replies["getAccountInfo"].body, R"({"users":[{"emailVerified":false}]})");
    signIn();
    EXPECT_TRUE(sees("Sign Out") && sees("Sign Up"));
    EXPECT_FALSE(isEnabled("Backup"));
    replies["getAccountInfo"].body = confirmedBody;
    // The app learns of the confirmation by signing in again, with the address and password still
    // in their fields.
    press("Sign Out");
    press("Sign In");
    EXPECT_TRUE(isEnabled("Backup"));
}
