/*
 * Adds up numbers that are typed key by key. A key sends its picture's name to press(), which
 * types a digit, adds, clears or hands the sum to the listener. _typedDigits holds the number
 * being typed and _sumSoFar those before it; addUp() moves the one into the other. The constructor
 * leaves the keys hidden, so init() has to run before anyone can type.
 */
#include "app/activity/reasoning/dizarezuzerivava/Calculator.h"

#include "stage/display/Image.h"

using namespace stage;

namespace dizarezuzerivava
{

namespace
{

constexpr int COLS = 4;
// Listed row by row, COLS to a row. The last character of a digit key's name is the digit that it
// types.
constexpr const char* KEY_NAMES[] = {
    "digit_7",   "digit_8", "digit_9", "key_add",      //
    "digit_4",   "digit_5", "digit_6", "key_subtract", //
    "digit_1",   "digit_2", "digit_3", "key_multiply", //
    "key_clear", "digit_0", "key_run", "key_divide",
};

} // namespace

Calculator::Calculator(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr Rect DISPLAY = {48, 105, 224, 80};
    constexpr Point FIRST_KEY = {27, 207}, STEP = {70, 68};
    add<Image>(texture("item_calculator"));
    _display = add<Text>("0",
                         TextStyle{.size = 60,
                                   .color = colors::TITLE,
                                   .width = DISPLAY.width,
                                   .height = DISPLAY.height,
                                   .align = Align::RIGHT,
                                   .alignY = AlignY::MIDDLE,
                                   .font = "Playtime"});
    _display->setPosition(DISPLAY.x, DISPLAY.y);
    for (int i = 0; i < static_cast<int>(std::size(KEY_NAMES)); ++i)
    {
        const std::string name = KEY_NAMES[i];
        const auto key = add<Button>(texture(name));
        // Key 5, for example, is in column 1 and row 1, at (97, 275).
        key->setPosition(FIRST_KEY.x + STEP.x * static_cast<float>(i % COLS),
                         FIRST_KEY.y + STEP.y * static_cast<float>(i / COLS));
        key->onTriggered([this, name] { press(name); });
        key->hide();
        _keys[name] = key;
    }
}

void Calculator::init(const std::vector<int>& digits)
{
    clear();
    show(0);
    for (const auto& [name, key] : _keys)
        key->hide();
    // The keys for the other operations must stay hidden: press() has no branch for them and would
    // type the last letter of their names.
    for (const char* const name : {"key_clear", "key_run", "key_add"})
        _keys[name]->show();
    for (const int digit : digits)
        _keys["digit_" + std::to_string(digit)]->show();
}

void Calculator::press(const std::string& key)
{
    if (key == "key_add")
        return addUp();
    if (key == "key_clear")
    {
        clear();
        return show(0);
    }
    if (key != "key_run")
        return type(key.back());
    addUp();
    // Copied first, because clear() sets it to 0.
    const int sum = _sumSoFar;
    clear(); // the next digit begins a new sum
    show(sum);
    _onSum(sum);
}

void Calculator::type(char digit)
{
    constexpr std::size_t MAX_DIGITS = 2;
    // Further digits are ignored, so a number is at most 99.
    if (_typedDigits.size() < MAX_DIGITS)
        _typedDigits += digit;
    _display->setText(_typedDigits);
}

// From the second number on, the display shows the sum so far.
void Calculator::addUp()
{
    // Nothing is typed when plus is pressed twice in a row, and std::stoi would throw on the empty
    // text.
    _sumSoFar += _typedDigits.empty() ? 0 : std::stoi(_typedDigits);
    _typedDigits.clear();
    // After 7 and plus, the display still shows the typed 7; after 5 and plus, it changes to 12.
    if (std::exchange(_hasFirstNumber, true))
        show(_sumSoFar);
}

void Calculator::clear()
{
    _sumSoFar = 0;
    _typedDigits.clear();
    _hasFirstNumber = false;
}

} // namespace dizarezuzerivava
