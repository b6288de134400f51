#pragma once

#include "app/controller/EmailAccount.h"
#include "app/view/profile/TitledSheet.h"
#include "stage/controls/Button.h"
#include "stage/controls/TextInput.h"

#include <functional>
#include <string>

namespace profile
{

class Preloader;

// The account window over the home menu: the nickname under which the world sees the player's scores, and an
// account under an e-mail address that keeps a backup of the progress. The player is signed out when the app
// ends.
class UserProfileScreen : public TitledSheet
{
public:
    static constexpr const char* CANCEL = "cancel";                   // the window has to be closed
    static constexpr const char* UPDATE_DATABASE = "update_database"; // the player's progress was replaced

    UserProfileScreen();

    void open();

private:
    struct Row
    {
        std::string label;
        std::string icon;
        std::string helpText;
        stage::TextInputOptions input;
    };
    struct LargeKey
    {
        std::string caption;
        std::string icon;
        stage::Color color;
        std::string question;
    };
    void addFrame();
    stage::Ref<stage::TextInput> addRow(float y, Row row);
    stage::Ref<stage::Button> addKey(float y, const std::string& caption, std::function<void()> action);
    stage::Ref<stage::Button> addLargeKey(float x, const LargeKey& look, std::function<void()> action);
    void recallAccount();

    void updateNickname();
    void saveNickname(const std::string& nickname);
    void submit(); // called on Return in the field for email or password
    bool checkInput();
    void onSignUp();
    void onSignIn();
    void onSignOut();
    void onBackUp();
    void onRestore();

    // Updates the keys and the line about the last backup to suit the account. Keeps what was typed.
    void refresh();
    void showMessage(const std::string& title, const std::string& message);
    void showError(const std::string& errorCode);
    void startWaiting(const std::string& message);
    void stopWaiting();

    bool _wasOpened = false;
    EmailAccount _account;
    stage::Ref<stage::TextInput> _txtNickname, _txtEmail, _txtPassword;
    stage::Ref<stage::Button> _btnSignUp, _btnSignIn, _btnSignOut, _btnBackup, _btnRestore;
    stage::Ref<stage::Text> _txtLastBackup;
    stage::Ref<Preloader> _preloader;
};

} // namespace profile
