/*
 * Runs a form for the nickname, the account and its backup. open() fills in what is stored; a
 * key's handler checks the input, raises the waiting veil and starts the work, and the callback
 * ends in stopWaiting() or showError(). Both lead to refresh(), which derives the keys' state and
 * the backup line from _account, so handlers don't set these themselves. Dialogs are added on top
 * of the screen, after which the veil has to be lifted over them again. A nickname is saved
 * locally, but only after the server has taken it if there are accounts.
 */
#include "app/view/profile/UserProfileScreen.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/controller/FirebaseController.h"
#include "app/model/DateText.h"
#include "app/view/base/Colors.h"
#include "app/view/profile/Dialog.h"
#include "app/view/profile/Preloader.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/text/Utf8.h"

#include <algorithm>
#include <limits>
#include <utility>

using namespace stage;

namespace profile
{

namespace
{

constexpr Size WINDOW_SIZE{800, 500}, NOTICE_SIZE{800, 256}, QUESTION_SIZE{700, 350};
constexpr float NICKNAME_Y = 106, EMAIL_Y = 196, PASSWORD_Y = 276; // the middle of each row
constexpr float FONT_SIZE = 32, SMALL_FONT_SIZE = 24;
constexpr Color ICON_COLOR = 0xFEF385;
constexpr Size KEY_SIZE{134, 72}, LARGE_KEY_SIZE{192, 96};

constexpr std::size_t MIN_NICKNAME_LENGTH = 4, MIN_PASSWORD_LENGTH = 4;
constexpr int MAX_NICKNAME_LENGTH = 30, UNLIMITED = std::numeric_limits<int>::max();
constexpr const char *NICKNAME = "nickname", *NICKNAME_GUIDE = "Nickname Guide",
                     *NICKNAME_RULE = "Nickname needs to be 4 characters or more.";

// What the player reads for an error code. Codes are compared as whole strings, so one with
// anything added to it is treated as unknown.
struct ErrorText
{
    const char *code, *title, *message;
};
constexpr ErrorText ERROR_TEXTS[] = {
    {"EMAIL_NOT_FOUND", "Sign-In Error", "Email was not found."},
    {"INVALID_PASSWORD", "Sign-In Error", "Password was invalid."},
    {"INVALID_LOGIN_CREDENTIALS", "Sign-In Error", "Email or password was invalid."},
    {"USER_DISABLED", "Sign-In Error", "This account has been disabled."},
    {"EMAIL_EXISTS", "Sign-Up Error", "Email was already registered."},
    {"WEAK_PASSWORD", "Sign-Up Error", "Password needs to be 6 characters or more."},
    {"INVALID_EMAIL", "Error", "This is not a valid email address."},
    {EmailAccount::UNREACHABLE, "Error",
     "There is no connection to the account service.\nPlease try again later."},
};
// The fallback for a code that isn't in the table. Its own empty code is never compared.
constexpr ErrorText OTHER_ERROR = {"", "Error", "This did not work. Please try again later."};
constexpr const char* NO_ACCOUNTS_TEXT = "This Kestrel has no accounts.";

std::string momentText(double milliseconds)
{
    const Date date = Date::fromMilliseconds(milliseconds);
    const std::string& language = Stage::get().language();
    return shortDateText(date, language) + ", " + shortTimeText(date, language);
}

const Settings& settings()
{
    return ResourceManager::getInstance().settings();
}

// Reads the store at each call, so that a nickname just saved or restored is seen at once.
std::string storedNickname()
{
    return ResourceManager::getInstance().appSO()[NICKNAME].text();
}

Ref<Texture> texture(const std::string& name)
{
    return AppState::get().assets->texture(name);
}

} // namespace

// The error callback leads to showError(), which needs _preloader, the keys and the backup line.
// It must therefore not be called before the constructor has created them.
UserProfileScreen::UserProfileScreen()
    : TitledSheet(WINDOW_SIZE, "Set Up Account"),
      _account(steps(), [this](const std::string& errorCode) { showError(errorCode); })
{
    addFrame();
    _txtNickname = addRow(NICKNAME_Y,
                          {.label = "Nickname",
                           .icon = "icon_nickname2",
                           .helpText = NICKNAME_RULE,
                           .input = {.maxLength = MAX_NICKNAME_LENGTH}});
    addKey(NICKNAME_Y, "Change", [this] { updateNickname(); });

    _txtEmail =
        addRow(EMAIL_Y,
               {.label = "Email",
                .icon = "icon_email",
                .helpText = "You will need to enter the correct email to backup and restore your data.",
                .input = {.maxLength = UNLIMITED, .isEmail = true}});
    _btnSignUp = addKey(EMAIL_Y, "Sign Up", [this] { onSignUp(); });
    _txtPassword = addRow(PASSWORD_Y,
                          {.label = "Password",
                           .icon = "icon_password",
                           .helpText = "Password needs to be 6 characters or more.",
                           .input = {.maxLength = UNLIMITED, .isPassword = true}});
    _btnSignIn = addKey(PASSWORD_Y, "Sign In", [this] { onSignIn(); });
    // The Return key does the same as "Change".
    _txtNickname->onReturn([this] { updateNickname(); });
    for (const auto& input : {_txtEmail, _txtPassword})
        input->onReturn([this] { submit(); });
    // Lies exactly where "Sign In" does. refresh() shows one of the two, depending on whether the
    // player is signed in.
    _btnSignOut = addKey(PASSWORD_Y, "Sign Out", [this] { onSignOut(); });

    // The two large keys are centred as a pair: they cover 188 to 380 and 420 to 612, so their
    // middle is 400, half of the window's width.
    _btnBackup = addLargeKey(188,
                             {.caption = "Backup",
                              .icon = "icon_backup",
                              .color = colors::MAIN_KEY,
                              .question = "The server's data is replaced with the app's data. Are you sure?"},
                             [this] { onBackUp(); });
    _btnRestore =
        addLargeKey(420,
                    {.caption = "Restore",
                     .icon = "icon_restore",
                     .color = colors::SECOND_KEY,
                     .question = "The app's data is replaced with the server's data. Are you sure?"},
                    [this] { onRestore(); });
    _txtLastBackup =
        sheet().add<Text>("", TextStyle{.size = SMALL_FONT_SIZE, .color = ICON_COLOR, .hasShadow = true});
    _txtLastBackup->setPosition(190, 443);

    // A child of the screen, not of the sheet, and added after it, so that the veil covers the
    // whole form while something is in progress.
    _preloader = add<Preloader>();
    _preloader->hide();
    // Comes last, because it touches the keys and the text created above.
    refresh();
}

void UserProfileScreen::addFrame()
{
    const auto closeKey = sheet().add<Button>(TITLE_HEIGHT, TITLE_HEIGHT, WHITE, 0.f);
    closeKey->setName("close");
    // The key fills the title bar's right end, from 736 to 800. The cross inside is 48 wide, which
    // leaves (64 - 48) / 2 = 8 on each side.
    closeKey->setPosition(WINDOW_SIZE.width - TITLE_HEIGHT, 0);
    const auto cross = closeKey->add<Image>(texture("icon_close"));
    cross->setSize(48, 48);
    cross->setPosition(8, 8);
    closeKey->onTriggered([this] { raise(CANCEL); });

    const auto bird = sheet().add<Image>(texture("kestrel"));
    bird->setSize(116, 116);
    // The picture sits on the window's upper edge: it ends at -104 + 116 = 12, so most of it is
    // above the sheet.
    bird->setPosition(607, -104);
    bird->setTouchable(false);

    // Halfway between the nickname's row at 106 and the email's at 196, to set the nickname apart
    // from the account.
    constexpr float DIVIDER_Y = 151;
    sheet().add<Shape>()->line({20, DIVIDER_Y}, {WINDOW_SIZE.width - 20, DIVIDER_Y},
                               {.thickness = 1.5f, .alpha = 0.4f});
}

// Fills in the remembered email and asks for its password. Without a remembered email there is
// nothing to look up, and both fields stay as they are.
void UserProfileScreen::recallAccount()
{
    const std::string email = EmailAccount::rememberedEmail();
    if (email.empty())
        return;
    _txtEmail->setText(email);
    const auto fillInPassword = [this](const std::string& password)
    {
        // The password may arrive after the player has begun to type, so the field is checked here
        // and not before the request.
        if (_txtPassword->value().empty())
            _txtPassword->setText(password);
    };
    EmailAccount::recallPassword(steps(), fillInPassword);
}

// Can be called again for each showing. The nickname is reset each time, while email and password
// keep what was typed.
void UserProfileScreen::open()
{
    _txtNickname->setText(storedNickname()); // in place of what was typed last time and never saved
    if (!std::exchange(_wasOpened, true))    // only the first time: the system may ask to unlock passwords
        recallAccount();
    appear();
    Stage::get().ignoreSecondTap();
}

// Lays out a label, an icon, a field and a help key around the middle line `y`: for 106 the field,
// 48 high, reaches from 82 to 130. The row is taken by value, since its input options are
// completed here before the field is made.
Ref<TextInput> UserProfileScreen::addRow(float y, Row row)
{
    constexpr Size INPUT_SIZE{348, 48};
    constexpr float LABEL_WIDTH = 176, ICON_X = 205, INPUT_X = 234, HELP_X = 612;
    const auto label = sheet().add<Text>(row.label,
                                         TextStyle{.size = FONT_SIZE,
                                                   .width = LABEL_WIDTH,
                                                   .height = INPUT_SIZE.height,
                                                   .align = Align::RIGHT,
                                                   .alignY = AlignY::MIDDLE,
                                                   .hasShadow = true});
    label->setY(y - INPUT_SIZE.height / 2);
    const auto icon = sheet().add<Image>(texture(row.icon));
    icon->setTint(ICON_COLOR);
    icon->alignPivot();
    icon->setSize(36, 36);
    icon->setPosition(ICON_X, y);

    row.input.style = {.size = FONT_SIZE};
    row.input.fieldPicture = texture("text_field");
    const auto input = sheet().add<TextInput>(INPUT_SIZE.width, INPUT_SIZE.height, row.input);
    input->setName(row.label);
    input->setPosition(INPUT_X, y - INPUT_SIZE.height / 2);

    const auto helpKey = sheet().add<Button>(INPUT_SIZE.height, INPUT_SIZE.height, WHITE, 0.f);
    helpKey->setName(row.label + " help");
    helpKey->setIcon(texture("icon_help"), {.tint = ICON_COLOR});
    helpKey->setPosition(HELP_X - INPUT_SIZE.height / 2, y - INPUT_SIZE.height / 2);
    // Keeps its own copy of the row, which otherwise ends with this call.
    helpKey->onTriggered([this, row] { showMessage(row.label + " Guide", row.helpText); });
    return input;
}

// Adds a small key to the right of a row, centred on `y`. The keys at 196 and 276 reach from 160
// to 232 and from 240 to 312, so a taller key would soon close the gap of 8.
Ref<Button> UserProfileScreen::addKey(float y, const std::string& caption, std::function<void()> action)
{
    const auto key = sheet().add<Button>(KEY_SIZE.width, KEY_SIZE.height, colors::RESULT_KEY);
    key->setCaption(caption, {.size = SMALL_FONT_SIZE, .color = colors::RESULT_INK});
    key->setPosition(646, y - KEY_SIZE.height / 2);
    key->onTriggered(std::move(action));
    return key;
}

// Adds a key that asks before it does anything.
Ref<Button> UserProfileScreen::addLargeKey(float x, const LargeKey& look, std::function<void()> action)
{
    const auto key = sheet().add<Button>(LARGE_KEY_SIZE.width, LARGE_KEY_SIZE.height, look.color);
    key->setPosition(x, 332);
    const auto icon = key->add<Image>(texture(look.icon));
    // Centred by the picture's own width, so icons of different widths can be used.
    icon->setPosition((LARGE_KEY_SIZE.width - icon->width()) / 2, 4);
    const auto caption = key->add<Text>(
        look.caption,
        TextStyle{
            .size = FONT_SIZE, .width = LARGE_KEY_SIZE.width, .align = Align::CENTER, .hasShadow = true});
    caption->setY(44);
    // The handler owns the question and the action, and each dialog gets a copy of them. The key
    // can thus be pressed any number of times.
    key->onTriggered(
        [this, question = look.question, action = std::move(action)]
        {
            add<Dialog>(QUESTION_SIZE, "Warning", question,
                        std::vector<Dialog::Choice>{{"OK", action}, {"Cancel"}});
            // The new dialog was added above the veil. Without this, an action started by "OK"
            // would show its veil beneath the dialog while that fades.
            _preloader->toTop();
        });
    return key;
}

// Refuses a name that is too short or unchanged, then saves it directly if there are no accounts.
// Otherwise the server is asked first, and a failure leaves the stored name as it was.
void UserProfileScreen::updateNickname()
{
    const std::string nickname = _txtNickname->value();
    // Counts characters, not bytes: two Cyrillic letters take four bytes in UTF-8 but are still
    // too short.
    if (countCharacters(nickname) < MIN_NICKNAME_LENGTH)
        return showMessage(NICKNAME_GUIDE, NICKNAME_RULE);
    if (nickname == storedNickname())
        return showMessage(NICKNAME_GUIDE, "Nickname was not changed.");
    if (!settings().hasAccounts())
        return saveNickname(nickname);
    FirebaseController& cloud = FirebaseController::getInstance();
    if (!cloud.isLoggedIn())
        return showError(EmailAccount::UNREACHABLE);

    startWaiting("Nickname update is in progress.");
    // The callback holds the nickname that was sent, so exactly this one is saved, whatever the
    // field contains by then.
    cloud.callFunction(steps(), "updatePlayer", {{"user_id", cloud.userId()}, {NICKNAME, nickname}},
                       [this, nickname](const HttpReply& reply)
                       {
                           // Whatever the reason for the failure, the player is told that the
                           // service can't be reached. showError() also takes the veil down.
                           if (!reply.isOk())
                               return showError(EmailAccount::UNREACHABLE);
                           // Comes before the saving, since that raises CANCEL and a listener may
                           // close the window in response.
                           stopWaiting();
                           saveNickname(nickname);
                       });
}

// Writes the name out before raising the event. CANCEL is what the close key raises too, so a
// listener can't take it as a sign that nothing was saved.
void UserProfileScreen::saveNickname(const std::string& nickname)
{
    KeyValueStore& store = ResourceManager::getInstance().appSO();
    store.set(NICKNAME, nickname);
    store.flush();
    raise(CANCEL);
}

// Shows a message for the first condition that fails and returns false. Missing accounts are
// checked first, because no input could help then. The email only needs an "@"; "a@b" passes here
// and is left for the service to judge.
bool UserProfileScreen::checkInput()
{
    if (!settings().hasAccounts())
        showMessage("Set Up Account", NO_ACCOUNTS_TEXT);
    else if (_txtEmail->value().find('@') == std::string::npos)
        showMessage("Email Guide", "You will need to enter the correct email.");
    else if (countCharacters(_txtPassword->value()) < MIN_PASSWORD_LENGTH)
        showMessage("Password Guide", "You will need to enter the correct password.");
    else
        return true;
    return false;
}

// Only success is handled here. A failure arrives through the error callback given to _account in
// the constructor, and showError() takes the veil down.
void UserProfileScreen::onSignUp()
{
    if (!checkInput())
        return;
    startWaiting("Email registration is in progress.");
    _account.signUp(_txtEmail->value(), _txtPassword->value(),
                    [this]
                    {
                        // Hides the veil and updates the keys before the message appears over
                        // them.
                        stopWaiting();
                        showMessage("Sign-Up Success",
                                    "Your Email was successfully registered.\n"
                                    "Please verify your email for full access.");
                    });
}

// Handles Return in the email and password fields. With no password yet it moves on to that field;
// otherwise it signs in, but only while "Sign In" is shown, so a player who is signed in doesn't
// start it again.
void UserProfileScreen::submit()
{
    if (_txtPassword->value().empty())
        _txtPassword->focus();
    else if (_btnSignIn->isVisible())
        onSignIn();
}

void UserProfileScreen::onSignIn()
{
    if (!checkInput())
        return;
    startWaiting("Login is in progress.");
    // No message follows a success. The player sees it by the keys that refresh() changes.
    _account.signIn(_txtEmail->value(), _txtPassword->value(), [this] { stopWaiting(); });
}

void UserProfileScreen::onSignOut()
{
    _account.signOut();
    // There is no wait and no callback here, so the keys have to be updated directly.
    refresh();
}

void UserProfileScreen::onBackUp()
{
    startWaiting("Backup is in progress.");
    _account.backUp([this] { stopWaiting(); });
}

// Needs a backup, as it is dereferenced without a check. refresh() enables the key only while
// _account has one.
void UserProfileScreen::onRestore()
{
    startWaiting("Restoring is in progress.");
    _account.backup()->restore();
    // The restored data may contain another nickname, which the field should show.
    _txtNickname->setText(storedNickname());
    raise(UPDATE_DATABASE);
    // The restoring is done within this call, so without a delay the veil would be gone before a
    // frame could show it.
    after(0.5, [this] { stopWaiting(); });
}

// Brings keys and backup line in step with _account and has to run after each change to it. Being
// open and being signed in are asked separately: a player who is signed in while the account isn't
// open sees both "Sign Up" and "Sign Out", and can't back up.
void UserProfileScreen::refresh()
{
    Stage::get().ignoreSecondTap(); // "Sign Out" may lie where "Sign In" was
    _btnSignUp->setVisible(!_account.isOpen());
    _btnSignIn->setVisible(!_account.isSignedIn());
    _btnSignOut->setVisible(_account.isSignedIn());
    _btnBackup->setEnabled(_account.isOpen());
    _btnRestore->setEnabled(_account.backup().has_value());

    // A date of 0 or less counts as no backup. An open account then shows when it was created; one
    // that isn't open shows the bare "Last backup:", or the note that there are no accounts.
    if (_account.isOpen() && _account.backupDate() <= 0)
        _txtLastBackup->setText("No backup history since " + momentText(_account.created()));
    else if (!settings().hasAccounts())
        _txtLastBackup->setText("Last backup: none. " + std::string(NO_ACCOUNTS_TEXT));
    else
        _txtLastBackup->setText("Last backup:"
                                + (_account.backupDate() > 0 ? " " + momentText(_account.backupDate()) : ""));
}

// Adds a dialog with a single key and no action, so pressing it just closes the dialog. The veil
// is then put back on top for the next wait.
void UserProfileScreen::showMessage(const std::string& title, const std::string& message)
{
    add<Dialog>(NOTICE_SIZE, title, message, std::vector<Dialog::Choice>{{"OK"}});
    _preloader->toTop();
}

// Ends any waiting first, so that the veil doesn't lie over the message. It does no harm if
// nothing was in progress.
void UserProfileScreen::showError(const std::string& errorCode)
{
    stopWaiting();
    // An empty code ends the waiting without a message.
    if (errorCode.empty())
        return;
    // Compares the code with each entry's `code` in turn. If none matches, the search returns the
    // table's end, which must not be dereferenced.
    const auto* const knownError = std::ranges::find(ERROR_TEXTS, errorCode, &ErrorText::code);
    const ErrorText& errorText = knownError != std::end(ERROR_TEXTS) ? *knownError : OTHER_ERROR;
    showMessage(errorText.title, errorText.message);
}

void UserProfileScreen::startWaiting(const std::string& message)
{
    // The text is set first, so the veil doesn't appear with the words of the previous task.
    _preloader->setMessage(message);
    _preloader->setVisible(true);
}

// The common end of each wait. It includes refresh(), because the finished work may have changed
// the account or its backup.
void UserProfileScreen::stopWaiting()
{
    _preloader->hide();
    refresh();
}

} // namespace profile
