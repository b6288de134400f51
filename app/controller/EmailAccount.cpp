/*
 * Signs players up or in with an e-mail address and keeps the session in memory, through chains of
 * requests in which one reply's handler starts the next request. A sign-in goes from the password
 * check to open(), which looks up whether the address is confirmed and gets tokens, and on to
 * readBackup(), which fills in the dates and the backup. backUp() needs the address and tokens
 * stored on the way. The handlers hold `this`, and calls refer to the session's tokens, so the
 * object must live as long as its owner.
 */
#include "app/controller/EmailAccount.h"

#include "app/ResourceManager.h"
#include "app/controller/FirebaseController.h"
#include "stage/data/Secret.h"

#include <memory>
#include <utility>

using stage::HttpReply;
using stage::Json;
using stage::Steps;

namespace
{

constexpr const char *EMAIL = "email", *ID_TOKEN = "idToken";

Json credentials(const std::string& email, const std::string& password)
{
    return {{EMAIL, email}, {"password", password}, {"returnSecureToken", true}};
}

stage::Secret rememberedPassword()
{
    return {ResourceManager::getInstance().settings()["applicationId"], "password"};
}

// Remembers an account for the sign-in fields, unless one is remembered already.
void remember(Steps& owner, const std::string& email, const std::string& password)
{
    stage::KeyValueStore& store = ResourceManager::getInstance().appSO();
    if (store.has(EMAIL))
        return;
    store.set(EMAIL, email);
    store.flush();
    owner.background([secret = rememberedPassword(), password] { secret.save(password); }, [] {});
}

} // namespace

EmailAccount::EmailAccount(Steps& owner, std::function<void(const std::string&)> onFailure)
    : _owner(owner), _onFailure(std::move(onFailure))
{
}

std::string EmailAccount::rememberedEmail()
{
    return ResourceManager::getInstance().appSO()[EMAIL].text();
}

// Loads the password in the background: the system may first ask the player to unlock its password store.
void EmailAccount::recallPassword(Steps& owner, std::function<void(const std::string&)> onFound)
{
    // Shared by the two functions below: the first writes the result in the background, the second
    // reads it afterwards.
    const auto password = std::make_shared<std::optional<std::string>>();
    owner.background([secret = rememberedPassword(), password] { *password = secret.load(); },
                     [password, onFound = std::move(onFound)]
                     {
                         if (*password)
                             onFound(**password);
                     });
}

// Common path of the identity requests. A good reply may still lack the members that the next step
// needs, so `onAnswer` has to check for them itself.
void EmailAccount::ask(const std::string& operation, Json request, OnAnswer onAnswer)
{
    const auto takeReply = [this, onAnswer = std::move(onAnswer)](const HttpReply& reply)
    {
        const std::string error = FirebaseController::errorCode(reply);
        if (reply.isOk())
            onAnswer(reply.json());
        else
            _onFailure(error.empty() ? UNREACHABLE : error);
    };
    FirebaseController::getInstance().callIdentity(_owner, operation, std::move(request), takeReply);
}

void EmailAccount::signUp(const std::string& email, const std::string& password, Done done)
{
    const auto requestConfirmationMail = [this, done = std::move(done)](const Json& account)
    {
        // The mail request needs this token, so the chain ends without it. `done` waits for the
        // mail request; if that one fails, _onFailure is called although the account has been
        // created.
        if (!account.has(ID_TOKEN))
            return _onFailure(account.isNull() ? UNREACHABLE : "");
        ask("getOobConfirmationCode",
            {{EMAIL, account[EMAIL]}, {ID_TOKEN, account[ID_TOKEN]}, {"requestType", "VERIFY_EMAIL"}},
            [done](auto&) { done(); });
    };
    ask("signupNewUser", credentials(email, password), requestConfirmationMail);
}

void EmailAccount::signIn(const std::string& email, const std::string& password, Done done)
{
    const auto openAccount = [this, email, password, done = std::move(done)](const Json& account)
    {
        if (!account.has(ID_TOKEN))
            return _onFailure(UNREACHABLE);
        // Set once the password is accepted, before open() runs. If a later request fails,
        // isSignedIn() is true while isOpen() can still be false.
        _session.isSignedIn = true;
        remember(_owner, account[EMAIL].text(email), password);
        open(account[ID_TOKEN].text(), account["refreshToken"].text(), done);
    };
    ask("verifyPassword", credentials(email, password), openAccount);
}

void EmailAccount::signOut()
{
    // Drops address, tokens, dates and backup at once, so isOpen() turns false too. The address
    // and password remembered on the device stay.
    _session = {};
}

void EmailAccount::open(const std::string& idToken, const std::string& refreshToken, Done done)
{
    const auto takeTokens = [this, done](const HttpReply& reply)
    {
        if (!reply.isOk() || !reply.json().has("access_token"))
            return _onFailure(UNREACHABLE);
        // Merged over the refresh token that checkEmail stored, which thus survives a reply
        // without one: {refresh_token: R} and a reply {access_token: A, user_id: U} give all
        // three. FirebaseController::renew() later compares the user_id.
        for (const auto& [name, value] : reply.json().members())
            _session.tokens[name] = value;
        readBackup(done);
    };
    const auto checkEmail = [this, refreshToken, done, takeTokens](const Json& answer)
    {
        if (!answer.has("users"))
            return _onFailure(UNREACHABLE);
        const Json& user = answer["users"][0];
        // An unconfirmed address ends the chain here and adds no tokens or dates, so isOpen()
        // tells the caller which way `done` was reached.
        if (!user["emailVerified"].boolean())
            return done();
        _session.email = user[EMAIL].text();
        _session.tokens = {{"refresh_token", refreshToken}};
        FirebaseController::getInstance().requestToken(_owner, refreshToken, takeTokens);
    };
    ask("getAccountInfo", {{ID_TOKEN, idToken}}, checkEmail);
}

void EmailAccount::readBackup(Done done)
{
    const auto takeReply = [this, done = std::move(done)](const HttpReply& reply)
    {
        const Json& answer = reply.json();
        const double created = answer["created"].number(), backupDate = answer["backupDate"].number();
        // One date is enough: created 0 with backupDate 5000 passes, 0 with 0 fails. isOpen()
        // tests the same condition, so it is true once the dates are stored.
        if (!reply.isOk() || (created <= 0 && backupDate <= 0))
            return _onFailure(UNREACHABLE);
        _session.created = created;
        _session.backupDate = backupDate;
        if (backupDate > 0)
            _session.backup = Backup::read(answer);
        done();
    };
    FirebaseController::getInstance().callFunction(
        _owner, "checkUserRegister", {.query = {{EMAIL, _session.email}}}, _session.tokens, takeReply);
}

void EmailAccount::backUp(Done done)
{
    // The same snapshot is sent and, on success, read into the session, so backup() needs no
    // further request. Progress made while the request runs isn't in it.
    const Json backup = Backup::take();
    stage::HttpFields form = {{EMAIL, _session.email}};
    for (const auto& [name, text] : backup.members())
        form.push_back({name, text.text()});
    const auto takeReply = [this, backup, done = std::move(done)](const HttpReply& reply)
    {
        const double backupDate = reply.json()["backupDate"].number();
        if (!reply.isOk() || backupDate <= 0)
            return _onFailure(UNREACHABLE);
        _session.backupDate = backupDate;
        _session.backup = Backup::read(backup);
        done();
    };
    FirebaseController::getInstance().callFunction(_owner, "backupUserData", {.form = std::move(form)},
                                                   _session.tokens, takeReply);
}
