#include "stage/device/Window.h"

#include "stage/controls/TextInput.h"
#include "stage/device/Viewport.h"

#include <emscripten.h>
#include <emscripten/html5.h>

#include <algorithm>
#include <cstdlib>
#include <optional>
#include <sstream>
#include <stdexcept>
#include <utility>

namespace stage
{

namespace
{

// Functions of the page that the window calls.
EM_JS(int, canvasWidth, (), { return Module.canvas.width; });
EM_JS(int, canvasHeight, (), { return Module.canvas.height; });
EM_JS(float, canvasDensity, (), { return devicePixelRatio; });
EM_JS(void, showField, (const char* kind, float x, float y, float width, float height, const char* text), {
    Module.keyboard.show(UTF8ToString(kind), {x, y, width, height}, UTF8ToString(text));
});
EM_JS(void, openKeyboard, (const char* kind), { Module.keyboard.open(UTF8ToString(kind)); });
EM_JS(void, closeKeyboard, (), { Module.keyboard.close(); });
EM_JS(void, openPage, (const char* url), { open(UTF8ToString(url), "_blank", "noopener"); });
EM_JS(void, leavePage, (), { Module.shell.leave(); });
EM_JS(void, sayOnPage, (const char* sentence), { Module.showMessage(UTF8ToString(sentence)); });
EM_JS(char*, languageList, (), { return stringToNewUTF8(navigator.languages.join(" ")); });

EM_JS_DEPS(window, "$getWasmTableEntry,$stringToNewUTF8,$UTF8ToString");
using AnyFunction = void (*)(); // functions of any signature are cast to this
// Lets the page call `handler` as `stage.NAME(...)`, with numbers and texts as arguments.
EM_JS(void, offerFunction, (const char* name, AnyFunction handler), {
    const method = getWasmTableEntry(handler);
    Module.stage = Module.stage || {};
    Module.stage[UTF8ToString(name)] = function()
    {
        const texts = [];
        for (let i = 0; i < arguments.length; ++i)
            if (typeof arguments[i] == "string")
                texts.push(arguments[i] = stringToNewUTF8(arguments[i]));
        const answer = method.apply(null, arguments);
        texts.forEach(_free);
        return answer;
    };
});
EM_JS(void, connectStage, (), { Module.onStage(Module.stage); });

// The page's name for this kind of field.
const char* kindOf(const TextInput& field)
{
    const TextInputOptions& options = field.options();
    return options.isPassword ? "password" : options.isEmail ? "email" : "line";
}

} // namespace

struct Window::Parts
{
    std::optional<Viewport> viewport;
    Stage* stage = nullptr; // null until run()
    double lastAdvance = 0; // when the stage last advanced, in milliseconds of the page's clock
    const TextInput* keyboardField = nullptr;
    bool mustRedraw = true;

    static inline Parts* instance = nullptr; // the page has one window

    // Calls a method for the browser. An exception ends the app and is shown to the player.
    template <auto Action, class Answer = void, class... Values> static Answer call(Values... values)
    {
        try
        {
            return (instance->*Action)(values...);
        }
        catch (const std::exception& error)
        {
            emscripten_cancel_main_loop();
            showMessage("", error.what());
            return Answer();
        }
    }
    template <auto Action, class Answer, class... Values>
    static void offer(const char* name, Answer (Parts::*)(Values...))
    {
        offerFunction(name, reinterpret_cast<AnyFunction>(&call<Action, Answer, Values...>));
    }
    template <auto Action> static void offer(const char* name) { offer<Action>(name, Action); }

    void fit()
    {
        viewport->fit(*stage, canvasWidth(), canvasHeight());
        mustRedraw = true;
    }

    // The first text field in reach for which `isWanted` holds; null when there is none.
    static TextInput* findField(const auto& isWanted)
    {
        const std::vector<TextInput*> fields = TextInput::reachableFields();
        const auto found = std::ranges::find_if(fields, isWanted);
        return found == fields.end() ? nullptr : *found;
    }
    static TextInput* fieldFor(std::string_view kind)
    {
        return findField([kind](const TextInput* field) { return kindOf(*field) == kind; });
    }

    void show(const TextInput& field) const
    {
        const Rect place = viewport->toPixels(field.boundsIn(stage->root()));
        showField(kindOf(field), place.x, place.y, place.width, place.height, field.value().c_str());
    }

    // Opens or closes the keyboard when the text focus has changed. Call it right after each touch: browsers
    // show a keyboard only while they handle a touch.
    void updateKeyboard()
    {
        const TextInput* const focusedField =
            stage->hasTextFocus() ? findField(&TextInput::hasFocus) : nullptr;
        if (focusedField == std::exchange(keyboardField, focusedField))
            return;
        if (!focusedField)
            return closeKeyboard();
        // Passes all fields to the page: the browser may lead from one to the next, or fill them all.
        for (const TextInput* field : TextInput::reachableFields())
            show(*field);
        stage->type(TextKey::END); // the cursor of the page's field begins there, too
        openKeyboard(kindOf(*focusedField));
    }

    // Returns the seconds from `lastAdvance` to `moment`, both in milliseconds, and sets `lastAdvance` to
    // `moment`. For a touch, `moment` is when it happened: the browser may report it later.
    double takeElapsed(double moment)
    {
        const double limitedMoment =
            std::clamp(moment, lastAdvance, std::max(lastAdvance, emscripten_get_now()));
        return (limitedMoment - std::exchange(lastAdvance, limitedMoment)) / 1000;
    }

    // Places are in pixels of the canvas, moments in milliseconds of the page's clock.
    void press(int finger, float x, float y, double moment)
    {
        stage->press(viewport->toUnits({x, y}), takeElapsed(moment), finger);
        updateKeyboard();
    }
    void move(int finger, float x, float y) { stage->move(viewport->toUnits({x, y}), finger); }
    void release(int finger, double moment)
    {
        stage->release(takeElapsed(moment), finger);
        updateKeyboard();
    }
    void cancel(int finger) { stage->cancel(finger); }
    void turnWheel(float x, float y, float pixels)
    {
        stage->turnWheel(viewport->toUnits({x, y}), pixels / stage->density());
    }
    void writeIn(const char* kind)
    {
        if (TextInput* const field = fieldFor(kind))
            field->focus();
        updateKeyboard();
    }
    // `text` is what the page's field holds now.
    void write(const char* kind, const char* text, int countAfterCursor)
    {
        TextInput* const field = fieldFor(kind);
        if (!field)
            return;
        field->write(text, countAfterCursor);
        if (field->value() != text)
            show(*field); // the stage's field has refused some characters
    }
    void pressReturn()
    {
        stage->type(TextKey::RETURN);
        updateKeyboard();
    }
    void pressBack() { stage->pressBack(); }
    void sleep() { stage->deactivate(); }
    void wake()
    {
        takeElapsed(emscripten_get_now()); // skips the time asleep, which the new date includes
        stage->setDate(Date::now());
        stage->activate();
        mustRedraw = true;
    }
    void restore()
    {
        viewport->renewGraphics();
        mustRedraw = true;
    }

    void renderFrame()
    {
        stage->advance(takeElapsed(emscripten_get_now()));
        updateKeyboard();
        const bool hasChanged = stage->takeChanged() || std::exchange(mustRedraw, false);
        if (stage->isActive() && hasChanged)
            viewport->draw(*stage);
        if (stage->hasExited())
        {
            emscripten_cancel_main_loop();
            stage->deactivate(); // lets the app save everything
            leavePage();
        }
    }
};

Window::Window(Options) : _parts(std::make_unique<Parts>())
{
    EmscriptenWebGLContextAttributes attributes;
    emscripten_webgl_init_context_attributes(&attributes);
    attributes.alpha = attributes.antialias = false;
    attributes.depth = attributes.stencil = true;
    attributes.majorVersion = 2; // for mip levels of textures of any size
    const auto context = emscripten_webgl_create_context("#screen", &attributes);
    if (context <= 0 || emscripten_webgl_make_context_current(context) != EMSCRIPTEN_RESULT_SUCCESS)
        // Some browsers refuse WebGL for some minutes after the GPU has failed twice.
        throw std::runtime_error("Games can't be drawn now: this browser offers no WebGL 2. "
                                 "If it did before, touch here in a few minutes.");
    _parts->viewport.emplace(canvasWidth(), canvasHeight());
}

Window::~Window() = default;

int Window::stageWidth() const
{
    return _parts->viewport->width();
}

int Window::stageHeight() const
{
    return _parts->viewport->height();
}

float Window::dotsPerInch() const
{
    return 160 * canvasDensity(); // on a phone, a page's pixel is about 1/160 inch
}

std::vector<std::string> Window::languages()
{
    const std::unique_ptr<char, decltype(&std::free)> list{languageList(), &std::free};
    std::istringstream words(list.get());
    std::vector<std::string> languages;
    for (std::string language; words >> language;)
        languages.push_back(language);
    return languages.empty() ? std::vector<std::string>{"en-US"} : languages;
}

std::filesystem::path Window::homeFolder(const std::string&)
{
    return {}; // no folder is needed: the browser has a separate store for each origin
}

void Window::showMessage(const std::string&, const std::string& sentence)
{
    sayOnPage(sentence.c_str());
}

// Returns immediately: the browser calls renderFrame() for each rendered frame.
void Window::run(Stage& stage)
{
    _parts->stage = &stage;
    _parts->lastAdvance = emscripten_get_now();
    Parts::instance = _parts.get();
    stage.onOpenPage([](const std::string& url) { openPage(url.c_str()); });
    Parts::offer<&Parts::press>("press");
    Parts::offer<&Parts::move>("move");
    Parts::offer<&Parts::release>("release");
    Parts::offer<&Parts::cancel>("cancel");
    Parts::offer<&Parts::turnWheel>("turnWheel");
    Parts::offer<&Parts::writeIn>("writeIn");
    Parts::offer<&Parts::write>("write");
    Parts::offer<&Parts::pressReturn>("pressReturn");
    Parts::offer<&Parts::pressBack>("pressBack");
    Parts::offer<&Parts::sleep>("sleep");
    Parts::offer<&Parts::wake>("wake");
    Parts::offer<&Parts::fit>("resize");
    Parts::offer<&Parts::restore>("restore"); // after the GPU has lost everything
    connectStage();
    emscripten_set_main_loop(&Parts::call<&Parts::renderFrame>, 0, false);
}

void Window::draw(Stage& stage)
{
    _parts->viewport->draw(stage);
}

Pixels Window::capture(Stage& stage)
{
    return _parts->viewport->capture(stage);
}

Graphics& Window::graphics()
{
    return _parts->viewport->graphics();
}

} // namespace stage
