#pragma once

#include "app/model/Backup.h"
#include "stage/data/Json.h"
#include "stage/net/Http.h"
#include "stage/time/Steps.h"

#include <functional>
#include <optional>
#include <string>

// The player's account under an e-mail address. It is used for backups only: scores are sent with
// FirebaseController's anonymous account. The player is signed out when the app ends.
class EmailAccount
{
public:
    using Done = std::function<void()>;

    // If a request fails, `onFailure` is called in place of the request's `done`. `error` is the identity
    // service's error code, UNREACHABLE if there is none, or empty if a sign-up's reply contains no account.
    static constexpr const char* UNREACHABLE = "UNREACHABLE";
    EmailAccount(stage::Steps& owner, std::function<void(const std::string& error)> onFailure);

    // The service also sends a mail, by which the player confirms the address.
    void signUp(const std::string& email, const std::string& password, Done done);
    // Opens the account if the player has confirmed its address. If not, `done` is called all the same.
    void signIn(const std::string& email, const std::string& password, Done done);
    void signOut();
    void backUp(Done done);

    bool isSignedIn() const { return _session.isSignedIn; }
    bool isOpen() const { return created() > 0 || backupDate() > 0; }
    // Times in milliseconds since 1970. `backupDate` is 0 while there is no backup.
    double created() const { return _session.created; }
    double backupDate() const { return _session.backupDate; }
    // The latest backup, if it can be read.
    const std::optional<Backup>& backup() const { return _session.backup; }

    // The remembered address and password, for filling in the sign-in fields. `onFound` is called only if the
    // system's password store has the password.
    static std::string rememberedEmail();
    static void recallPassword(stage::Steps& owner, std::function<void(const std::string& password)> onFound);

private:
    using OnAnswer = std::function<void(const stage::Json& answer)>;

    void ask(const std::string& operation, stage::Json request, OnAnswer onAnswer);
    void open(const std::string& idToken, const std::string& refreshToken, Done done);
    void readBackup(Done done);

    struct Session
    {
        bool isSignedIn = false;
        std::string email;
        stage::Json tokens; // "access_token", "refresh_token" and more
        double created = 0, backupDate = 0;
        std::optional<Backup> backup;
    };

    stage::Steps& _owner;
    std::function<void(const std::string& error)> _onFailure;
    Session _session;
};
