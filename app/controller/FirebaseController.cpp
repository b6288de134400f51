/*
 * Sends the app's requests to four services, whose addresses are read from the settings at the
 * time of the call, and keeps the player's anonymous account. Requests go through send(), which
 * completes the address or, if there is none, hands `done` an error. signIn() loads or creates the
 * account from which callFunction() takes its token; when the service rejects that token, renew()
 * puts a new one into the same record. Accounts are therefore passed by reference, and renew()
 * knows the player's own by its place in memory.
 */
#include "app/controller/FirebaseController.h"

#include "app/ResourceManager.h"
#include "app/model/ProfileManager.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"

using stage::HttpReply;
using stage::HttpRequest;
using stage::Json;
using stage::Stage;
using stage::Steps;

namespace
{

constexpr int UNAUTHORIZED = 401;
constexpr int HIGHEST_NICKNAME_NUMBER = 999;

std::string setting(const char* name)
{
    return ResourceManager::getInstance().settings()[name];
}

std::string joined(std::string root, const std::string& path)
{
    // A slash is added only where one is missing: both "root" and "root/" give "root/a" for the
    // path "a". An empty path leaves the root as it is, which requestToken() relies on.
    if (!path.empty() && !root.ends_with('/'))
        root += '/';
    return root + path;
}

void send(Steps& owner, const char* addressKey, const std::string& path, HttpRequest request,
          FirebaseController::Done done)
{
    const std::string root = setting(addressKey);
    if (root.empty())
    {
        owner.after(0, [done = std::move(done)] { done({.error = "This service is not set up."}); });
        return;
    }
    request.url = joined(root, path);
    sendHttp(owner, std::move(request), std::move(done));
}

Ring<std::string> shuffled(std::vector<std::string> words)
{
    Stage::get().random().shuffle(words);
    return Ring(std::move(words));
}

} // namespace

// The Stage must exist by now, since its random numbers shuffle both word lists here, once.
FirebaseController::FirebaseController()
    : _adjectives(shuffled({"dumb", "amazing", "brave", "colorful", "dangerous", "enormous", "incredible",
                            "fancy", "funny", "happy", "naughty", "pleasant"})),
      _nouns(shuffled({"fart", "zebra", "panzy", "tiger", "donkey", "piggy", "monkey", "chicken", "frog",
                       "butterfly", "dragon", "dinosaur", "shark", "condor"}))
{
}

// A new account takes three requests in a row: an empty sign-up yields a refresh token, the token
// service turns that into the account record, and addPlayer passes on its id with a nickname. The
// record must be stored before addPlayer is called, as userId() and the request's token are read
// from it.
void FirebaseController::signIn(Steps& owner)
{
    if (ProfileManager::isLoggedIn())
    {
        _loggedUserData = ProfileManager::loadProfile();
        return;
    }

    const auto addPlayer = [this, &owner](const HttpReply& reply)
    {
        const Json account = accountIn(reply);
        if (account.isNull())
            return;
        setLoggedUserData(account);
        callFunction(owner, "addPlayer", {{"user_id", userId()}, {"nickname", nickname()}}, [](auto&) {});
    };
    const auto exchangeToken = [this, &owner, addPlayer](const HttpReply& reply)
    {
        const std::string refreshToken = reply.json()["refreshToken"].text();
        if (!refreshToken.empty())
            requestToken(owner, refreshToken, addPlayer);
        else if (reply.isOk())
            stage::logLine("The sign-up was answered without a token; the player is not signed in.");
    };
    callIdentity(owner, "signupNewUser", Json::record(), exchangeToken);
}

void FirebaseController::setLoggedUserData(Json account)
{
    _loggedUserData = std::move(account);
    ProfileManager::saveProfile(_loggedUserData);
}

Json FirebaseController::accountIn(const HttpReply& reply)
{
    const Json account = reply.json();
    if (reply.isOk() && !account["user_id"].text().empty())
        return account;
    if (reply.isOk())
        stage::logLine("The token service answered without an account; the player is not signed in.");
    return {};
}

std::string FirebaseController::getUniqueNickname()
{
    const int number = 1 + Stage::get().random().below(HIGHEST_NICKNAME_NUMBER);
    return _adjectives.next() + _nouns.next() + std::to_string(number);
}

std::string FirebaseController::nickname()
{
    stage::KeyValueStore& store = ResourceManager::getInstance().appSO();
    if (store["nickname"].text().empty())
    {
        store.set("nickname", getUniqueNickname());
        store.flush();
    }
    return store["nickname"].text();
}

void FirebaseController::callFunction(Steps& owner, const std::string& function, stage::HttpFields query,
                                      Done done)
{
    // Passing the member itself, not a copy, lets renew() recognize the player's own account and
    // update it in place.
    callFunction(owner, function, {.query = std::move(query)}, _loggedUserData, std::move(done));
}

void FirebaseController::callFunction(Steps& owner, const std::string& function, HttpRequest request,
                                      Json& account, Done done)
{
    // Keeps the request so that it can be sent twice, and reads the token at each call, so the
    // second one carries the renewed token. Without a token the request goes out with no
    // Authorization header.
    const auto call = [&owner, function, request = std::move(request), &account](Done done)
    {
        HttpRequest authorized = request;
        if (const std::string token = std::as_const(account)["access_token"].text(); !token.empty())
            authorized.headers.push_back({"Authorization", "Bearer " + token});
        send(owner, "functionsAddress", function, std::move(authorized), std::move(done));
    };
    // A token lasts for an hour or so; when it has run out, a new one is fetched and the call made again.
    const auto retryIfExpired = [this, &owner, &account, call, done = std::move(done)](const HttpReply& reply)
    {
        // A 401 leads to one renewal if there is a refresh token. The repeated call gets the plain
        // `done`, so a second 401 goes to the caller and can't start a loop. If the renewal fails,
        // the caller receives the first reply, not the renewal's.
        const std::string refreshToken = std::as_const(account)["refresh_token"].text();
        if (reply.status != UNAUTHORIZED || refreshToken.empty())
            return done(reply);
        requestToken(owner, refreshToken,
                     [this, &account, call, done, reply](const HttpReply& renewal)
                     { renew(account, renewal) ? call(done) : done(reply); });
    };
    call(retryIfExpired);
}

bool FirebaseController::renew(Json& account, const HttpReply& renewal)
{
    const bool isOwnAccount = &account == &_loggedUserData;
    const std::string error = errorCode(renewal);
    if (isOwnAccount && (error == "INVALID_REFRESH_TOKEN" || error == "USER_NOT_FOUND"))
    {
        stage::logLine("The player's account is gone. The next start signs up a new one.");
        _loggedUserData = {};
        ProfileManager::signOut();
    }
    const Json renewedAccount = accountIn(renewal);
    // The ids must match, so that a token isn't put into another user's record. An account emptied
    // during the request, as by EmailAccount::signOut(), has no user_id any more and stays empty.
    if (renewedAccount.isNull() || renewedAccount["user_id"] != std::as_const(account)["user_id"])
        return false;
    // The account keeps those of its members that the reply lacks.
    for (const auto& [name, value] : renewedAccount.members())
        account[name] = value;
    if (isOwnAccount)
        ProfileManager::saveProfile(account);
    return true;
}

std::string FirebaseController::errorCode(const HttpReply& reply)
{
    const std::string message = reply.json()["error"]["message"].text();
    // "WEAK_PASSWORD : Some advice" has the separator at 13 and gives "WEAK_PASSWORD". Without a
    // separator find() returns npos, and the whole message is kept.
    return message.substr(0, message.find(" : ")); // a sentence may follow the error code
}

void FirebaseController::readNode(Steps& owner, const std::string& node, Done done)
{
    send(owner, "databaseAddress", "leaderboard/" + node + ".json", {}, std::move(done));
}

void FirebaseController::readRanking(Steps& owner, const std::string& node, int limit, Done done)
{
    // The database expects a JSON string as the sort key, hence the inner quotes. It sorts by
    // ascending score, so the last `limit` entries are the highest.
    const stage::HttpFields query = {{"orderBy", "\"score\""}, {"limitToLast", std::to_string(limit)}};
    send(owner, "databaseAddress", "leaderboard/" + node + ".json", {.query = query}, std::move(done));
}

void FirebaseController::callIdentity(Steps& owner, const std::string& operation, Json request, Done done)
{
    send(owner, "identityAddress", operation,
         {.query = {{"key", setting("appKey")}}, .json = std::move(request)}, std::move(done));
}

void FirebaseController::requestToken(Steps& owner, const std::string& refreshToken, Done done)
{
    const Json request{{"grant_type", "refresh_token"}, {"refresh_token", refreshToken}};
    send(owner, "tokenAddress", "", {.query = {{"key", setting("appKey")}}, .json = request},
         std::move(done));
}
