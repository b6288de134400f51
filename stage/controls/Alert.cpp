/*
 * Builds two overlays on the stage's root: a question with one or two keys, and a toast that fades
 * by itself. An alert lays out its sheet downwards with a running y, so the paper, added first to
 * lie beneath the words and keys, is drawn last, when the height is known. A key leads to
 * answer(), which fades the alert out and runs the choice's action. Toasts share one name, by
 * which a new one finds and replaces the last.
 */
#include "stage/controls/Alert.h"

#include "stage/Stage.h"
#include "stage/controls/Button.h"
#include "stage/controls/Look.h"
#include "stage/controls/TextArea.h"
#include "stage/display/Quad.h"

namespace stage
{

namespace
{

constexpr float WIDTH = 600;
constexpr float AIR = 36;
constexpr float KEY_HEIGHT = 80;
constexpr float GAP = 24;

constexpr const char* TOAST = "toast";

} // namespace

Ref<Alert> Alert::show(std::string title, std::string message, Choice first, Choice second)
{
    // A touch or text input under way would otherwise go on beneath the alert.
    Stage::get().cancelTouch();
    Stage::get().setTextFocus(nullptr);
    return Stage::get().root().add<Alert>(std::move(title), std::move(message), std::move(first),
                                          std::move(second));
}

Alert::Alert(std::string title, std::string message, Choice first, Choice second)
{
    const float stageHeight = Stage::get().height();
    const auto veil = add<Quad>(Stage::WIDTH, stageHeight, SHADE);
    veil->setAlpha(0);
    veil->tween(0.2, {.alpha = 0.55f});

    _sheet = add<Node>();
    const auto paper = _sheet->add<Shape>();
    float y = AIR;
    const auto write = [&](const std::string& text, TextStyle style)
    {
        if (text.empty())
            return;
        style.color = look::INK;
        style.width = WIDTH - 2 * AIR;
        style.align = Align::CENTER;
        Ref<Node> words = make<Text>(text, style);
        // What the screen can't hold is read by scrolling; the keys always have their place.
        const float room = stageHeight - y - GAP - KEY_HEIGHT - 3 * AIR;
        // On a stage 1000 units high, a text at y = 36 has room for 1000 - 36 - 24 - 80 - 108 =
        // 752.
        if (words->height() > room)
            words = make<TextArea>(style.width, room, text, style);
        _sheet->add(words)->setPosition(AIR, y);
        y += words->height() + GAP;
    };
    write(title, {.size = 36});
    write(message, {.size = 28, .isBold = false, .lineSpacing = 4});

    const bool isQuestion = !second.caption.empty();
    // Two keys are (600 - 72 - 24) / 2 = 252 wide and start at x = 36 and 312; a single one starts
    // at 180.
    const float keyWidth = isQuestion ? (WIDTH - 2 * AIR - GAP) / 2 : 240;
    float x = isQuestion ? AIR : (WIDTH - keyWidth) / 2;
    const auto offer = [&](const Choice& choice, Color color)
    {
        const auto key = _sheet->add<Button>(keyWidth, KEY_HEIGHT, color);
        key->setCaption(choice.caption, {.size = 32});
        key->setPosition(x, y);
        // The choice is captured as a copy, since the constructor's parameters are gone when the
        // key is pressed.
        key->onTriggered([this, choice] { answer(choice); });
        x += keyWidth + GAP;
    };
    offer(first, look::MAIN_KEY);
    if (isQuestion)
        offer(second, look::SECOND_KEY);

    const Rect sheet = {0, 0, WIDTH, y + KEY_HEIGHT + AIR};
    look::drawSheet(*paper, sheet);
    _sheet->setPivot(sheet.width / 2, sheet.height / 2);
    _sheet->setPosition(Stage::WIDTH / 2, stageHeight / 2);
    _sheet->setScale(0.85f);
    _sheet->setAlpha(0);
    _sheet->tween(0.25, {.alpha = 1, .scale = 1, .ease = Ease::CUBIC_OUT});
}

void Alert::answer(const Choice& choice)
{
    const std::function<void()> action = choice.action; // goes with the button otherwise
    // Keeps a second press during the fade from answering again.
    setTouchable(false);
    tween(0.15, {.alpha = 0, .then = [this] { removeFromParent(); }});
    // Runs at once, while the alert is still fading; a choice without an action just closes it.
    if (action)
        action();
}

void showToast(std::string message, double seconds)
{
    constexpr float TOAST_AIR = 28;
    Stage& stage = Stage::get();
    if (Node* const last = stage.root().find(TOAST))
        last->removeFromParent();

    const auto toast = stage.root().add<Node>();
    toast->setName(TOAST);
    toast->setTouchable(false);
    const auto pill = toast->add<Shape>();
    const auto words = toast->add<Text>(std::move(message), TextStyle{.size = 28, .color = LIGHT});
    // Measured on one line first; only a wider message is wrapped and centred.
    if (words->width() > Stage::WIDTH * 0.7f)
        words->setStyle({.size = 28, .color = LIGHT, .width = Stage::WIDTH * 0.7f, .align = Align::CENTER});
    const Rect area = {0, 0, words->width() + 2 * TOAST_AIR, words->height() + TOAST_AIR};
    look::drawShadow(*pill, area, 28);
    // An area 40 high gets fully round ends of radius 20; from 56 on, the radius stays 28.
    pill->rect(area, {.color = SHADE, .alpha = 0.92f}, Radii::all(std::min(28.f, area.height / 2)));
    words->setPosition(TOAST_AIR, TOAST_AIR / 2);

    const float restingY = stage.height() - area.height - 48;
    toast->setPosition((Stage::WIDTH - area.width) / 2, stage.height());
    toast->tween(0.3, {.y = restingY, .ease = Ease::CUBIC_OUT});
    // The lambda holds a plain pointer, as a Ref kept by the toast's own timer would make the
    // toast hold itself.
    toast->after(seconds,
                 [toast = toast.get()]
                 { toast->tween(0.4, {.alpha = 0, .then = [toast] { toast->removeFromParent(); }}); });
}

} // namespace stage
