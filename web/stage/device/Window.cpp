#include "stage/device/Window.h"

#include "stage/controls/TextInput.h"
#include "stage/draw/Graphics.h"
#include "stage/draw/Painter.h"

#include <emscripten.h>
#include <emscripten/html5.h>

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <sstream>
#include <stdexcept>
#include <utility>

namespace stage
{

namespace
{

constexpr int NEW_SHADOWS = 10; // of one picture

// What the page does for the window; see page/screen.js and page/keyboard.js.
EM_JS(int, canvasWidth, (), { return Module.canvas.width; });
EM_JS(int, canvasHeight, (), { return Module.canvas.height; });
EM_JS(float, canvasDensity, (), { return devicePixelRatio; });
EM_JS(void, openKeyboard, (float x, float y, float width, float height, const char* kind, const char* text), {
    Module.keyboard.open({x, y, width, height}, UTF8ToString(kind), UTF8ToString(text));
});
EM_JS(void, closeKeyboard, (), { Module.keyboard.close(); });
EM_JS(void, openPage, (const char* url), { open(UTF8ToString(url), "_blank", "noopener"); });
EM_JS(void, leavePage, (), { Module.leave(); });
EM_JS(void, sayOnPage, (const char* sentence), { Module.say(UTF8ToString(sentence)); });
EM_JS(char*, languageList, (), { return stringToNewUTF8(navigator.languages.join(" ")); });

// What the page calls when something happens to the window that is shown.
struct PageCalls
{
    void (*press)(float x, float y); // in pixels of the canvas
    void (*move)(float x, float y);
    void (*release)();
    void (*cancel)();
    void (*type)(const char* letters);
    void (*erase)();
    void (*pressReturn)();
    void (*pressBack)();
    void (*sleep)();
    void (*wake)();
    void (*resize)();
    void (*restore)(); // the graphics chip has lost everything
};

EM_JS_DEPS(window, "$getWasmTableEntry,$stringToNewUTF8,$UTF8ToString");
EM_JS(void, offerCalls, (const PageCalls* calls), {
    const names = [
        "press", "move", "release", "cancel", "type", "erase", "pressReturn", "pressBack", "sleep", "wake",
        "resize", "restore"
    ];
    const stage = {};
    for (const name of names)
    {
        stage[name] = getWasmTableEntry(HEAPU32[calls >> 2]);
        calls += 4;
    }
    const type = stage.type;
    stage.type = function(letters)
    {
        const text = stringToNewUTF8(letters);
        type(text);
        _free(text);
    };
    Module.onStage(stage);
});

} // namespace

struct Window::Parts
{
    std::unique_ptr<Graphics> graphics;
    Graphics::Screen screen; // the stage's part
    Size shape;              // of that part, in pixels as it was at first
    int width = 0, height = 0;
    Painter painter{NEW_SHADOWS};
    Stage* stage = nullptr; // once it is shown
    double last = 0;        // picture, in milliseconds
    bool isTyping = false;
    bool isLost = true; // what the screen showed

    static inline Parts* shown = nullptr; // the page has one window

    // For the browser. What goes wrong ends the app, with a sentence for the player.
    template <auto Action, class... Values> static void call(Values... values)
    {
        try
        {
            (shown->*Action)(values...);
        }
        catch (const std::exception& error)
        {
            emscripten_cancel_main_loop();
            say("", error.what());
        }
    }

    void fit()
    {
        width = canvasWidth();
        height = canvasHeight();
        const float scale = std::min(width / shape.width, height / shape.height);
        screen.width = std::max(1, static_cast<int>(std::lround(shape.width * scale)));
        screen.height = std::max(1, static_cast<int>(std::lround(shape.height * scale)));
        screen.x = (width - screen.width) / 2;
        screen.y = (height - screen.height) / 2;
        stage->setDensity(screen.width / Stage::WIDTH);
        isLost = true;
    }

    int top() const { return height - screen.y - screen.height; }

    Point toUnits(float x, float y) const
    {
        return {(x - screen.x) / stage->density(), (y - top()) / stage->density()};
    }

    const TextInput* fieldAt(Point point) const
    {
        const Node* node = stage->root().hit(point);
        while (node && !dynamic_cast<const TextInput*>(node))
            node = node->parent();
        return dynamic_cast<const TextInput*>(node);
    }

    // At once, since a browser shows its keyboard only while it handles a touch.
    void followTyping()
    {
        if (stage->hasTextFocus() == std::exchange(isTyping, stage->hasTextFocus()))
            return;
        if (!isTyping)
            return closeKeyboard();
        const Rect place = stage->textPlace();
        const TextInput* const field = fieldAt(place.center());
        if (!field)
            return;
        stage->type(TextKey::END); // where the page's field begins, too
        const TextInputOptions& options = field->options();
        const char* const kind = options.isPassword ? "password" : options.isEmail ? "email" : "line";
        const float density = stage->density();
        openKeyboard(screen.x + place.x * density, top() + place.y * density, place.width * density,
                     place.height * density, kind, field->value().c_str());
    }

    void press(float x, float y)
    {
        stage->press(toUnits(x, y));
        followTyping();
    }
    void move(float x, float y) { stage->move(toUnits(x, y)); }
    void release()
    {
        stage->release();
        followTyping();
    }
    void cancel() { stage->cancelTouch(); }
    void type(const char* letters) { stage->type(letters); }
    void erase() { stage->type(TextKey::ERASE); }
    void pressReturn()
    {
        stage->type(TextKey::RETURN);
        followTyping();
    }
    void pressBack() { stage->pressBack(); }
    void sleep() { stage->deactivate(); }
    void wake()
    {
        stage->setDate(Date::now());
        stage->activate();
        isLost = true;
    }
    void restore()
    {
        graphics = std::make_unique<Graphics>();
        isLost = true;
    }

    void draw(Painter& painter)
    {
        stage->draw(painter);
        graphics->clear(screen);
        graphics->draw(painter.drawing(), screen);
    }

    void showPicture()
    {
        const double now = emscripten_get_now();
        stage->advance((now - std::exchange(last, now)) / 1000);
        followTyping();
        const bool hasChanged = stage->takeChanged() || std::exchange(isLost, false);
        if (stage->isActive() && hasChanged)
        {
            painter.clear();
            draw(painter);
        }
        if (stage->hasExited())
        {
            emscripten_cancel_main_loop();
            stage->deactivate(); // the app keeps everything then
            leavePage();
        }
    }
};

Window::Window(Options) : _parts(std::make_unique<Parts>())
{
    Parts& parts = *_parts;
    EmscriptenWebGLContextAttributes attributes;
    emscripten_webgl_init_context_attributes(&attributes);
    attributes.alpha = attributes.depth = attributes.antialias = false;
    attributes.stencil = true;
    attributes.majorVersion = 2; // for smaller copies of pictures of any size
    const auto context = emscripten_webgl_create_context("#screen", &attributes);
    if (context <= 0 || emscripten_webgl_make_context_current(context) != EMSCRIPTEN_RESULT_SUCCESS)
        throw std::runtime_error("This browser can't draw games: it offers no WebGL 2.");
    parts.graphics = std::make_unique<Graphics>();
    parts.width = canvasWidth();
    parts.height = canvasHeight();
    const int width = std::min(parts.width, parts.height * 16 / 9);
    parts.screen = {(parts.width - width) / 2, 0, width, parts.height};
    parts.shape = {static_cast<float>(width), static_cast<float>(parts.height)};
}

Window::~Window() = default;

int Window::stageWidth() const
{
    return _parts->screen.width;
}

int Window::stageHeight() const
{
    return _parts->screen.height;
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
    return {}; // the browser keeps a store for each page
}

void Window::say(const std::string&, const std::string& sentence)
{
    sayOnPage(sentence.c_str());
}

// Returns at once: the browser calls for each picture.
void Window::run(Stage& stage)
{
    _parts->stage = &stage;
    _parts->last = emscripten_get_now();
    Parts::shown = _parts.get();
    stage.onOpenPage([](const std::string& url) { openPage(url.c_str()); });
    static constexpr PageCalls CALLS{.press = &Parts::call<&Parts::press>,
                                     .move = &Parts::call<&Parts::move>,
                                     .release = &Parts::call<&Parts::release>,
                                     .cancel = &Parts::call<&Parts::cancel>,
                                     .type = &Parts::call<&Parts::type>,
                                     .erase = &Parts::call<&Parts::erase>,
                                     .pressReturn = &Parts::call<&Parts::pressReturn>,
                                     .pressBack = &Parts::call<&Parts::pressBack>,
                                     .sleep = &Parts::call<&Parts::sleep>,
                                     .wake = &Parts::call<&Parts::wake>,
                                     .resize = &Parts::call<&Parts::fit>,
                                     .restore = &Parts::call<&Parts::restore>};
    offerCalls(&CALLS);
    emscripten_set_main_loop(&Parts::call<&Parts::showPicture>, 0, false);
}

void Window::draw(Stage& stage)
{
    _parts->stage = &stage;
    _parts->painter.clear();
    _parts->draw(_parts->painter);
}

Pixels Window::capture(Stage& stage)
{
    _parts->stage = &stage;
    Painter complete;
    _parts->draw(complete);
    return _parts->graphics->read(_parts->screen);
}

Graphics& Window::graphics()
{
    return *_parts->graphics;
}

} // namespace stage
