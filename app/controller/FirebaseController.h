#pragma once

#include "app/kit/Ring.h"
#include "stage/data/Json.h"
#include "stage/net/Http.h"
#include "stage/time/Steps.h"

#include <functional>
#include <string>

// The app's client of its outside services: the player's account, the cloud functions and the online
// leaderboards. A service without an address answers like one that can't be reached.
class FirebaseController
{
public:
    using Done = std::function<void(const stage::HttpReply&)>;
    static constexpr int LEADERBOARD_LIMIT = 100;

    FirebaseController();
    static FirebaseController& getInstance();

    // Takes the account saved on the device, or signs up a new, anonymous one. Doesn't wait for the sign-up:
    // there is no account until it has succeeded. If it fails, the app tries again at its next start.
    void signIn(stage::Steps& owner);
    // The player's account, empty while there is none. Its "user_id" marks the player's rows in a ranking.
    const stage::Json& loggedUserData() const { return _loggedUserData; }
    std::string userId() const { return _loggedUserData["user_id"].text(); }
    bool isLoggedIn() const { return !userId().empty(); }
    void setLoggedUserData(stage::Json account);

    // An adjective, a noun and a number: "bravetiger512".
    std::string getUniqueNickname();
    // The player's nickname, made and saved when there is none yet.
    std::string nickname();

    // Calls a cloud function, such as "insertActivityScore", with the token of the player's account.
    void callFunction(stage::Steps& owner, const std::string& function, stage::HttpFields query, Done done);
    // Calls a cloud function with any `request`, whose `url` is filled in here, and with the token of
    // `account`. An expired token is renewed in `account`, which must live as long as `owner`.
    void callFunction(stage::Steps& owner, const std::string& function, stage::HttpRequest request,
                      stage::Json& account, Done done);
    // Reads a node of the leaderboards, such as "bucket_RarozUzi".
    void readNode(stage::Steps& owner, const std::string& node, Done done);
    // Reads the `limit` players with the highest scores in a node, in no particular order.
    void readRanking(stage::Steps& owner, const std::string& node, int limit, Done done);
    // Calls an operation of the identity service, such as "signupNewUser".
    void callIdentity(stage::Steps& owner, const std::string& operation, stage::Json request, Done done);
    // Exchanges a refresh token for a new account record.
    void requestToken(stage::Steps& owner, const std::string& refreshToken, Done done);

    // The error code of the identity and token services, such as "EMAIL_NOT_FOUND"; empty when there is none.
    static std::string errorCode(const stage::HttpReply& reply);

private:
    // Returns the account in the token service's reply; null if there is none.
    static stage::Json accountIn(const stage::HttpReply& reply);
    // Puts a renewed token into the account; returns false when the reply brings none.
    bool renew(stage::Json& account, const stage::HttpReply& renewal);

    stage::Json _loggedUserData;
    Ring<std::string> _adjectives, _nouns; // for nicknames
};
