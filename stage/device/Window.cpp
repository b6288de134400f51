/*
 * Opens an SDL window with an OpenGL ES context and drives a Stage in it. The constructor sets up
 * SDL, the window, the context and the viewport in that order, since each needs the one before,
 * and Parts takes them down in reverse. run() is the main loop: it passes events to the stage,
 * advances it by the time that has passed, and draws when something has changed. Window and app
 * events decide whether the stage is active and whether the window is drawn at all. The viewport
 * translates between mouse positions, pixels and stage units.
 */
#include "stage/device/Window.h"

#include "stage/device/Viewport.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <optional>
#include <stdexcept>
#include <utility>

namespace stage
{

namespace
{

// How long to wait for events while nothing changes, in milliseconds.
constexpr int ACTIVE_WAIT = 1000 / 60;
constexpr int INACTIVE_WAIT = 500;
constexpr float WHEEL_STEP = 100; // stage units for each notch of the mouse wheel

// Tab together with Shift isn't here, as pressKey() handles it before it uses this table.
constexpr std::pair<SDL_Keycode, TextKey> TEXT_KEYS[] = {
    {SDLK_RETURN, TextKey::RETURN}, {SDLK_KP_ENTER, TextKey::RETURN}, {SDLK_BACKSPACE, TextKey::ERASE},
    {SDLK_DELETE, TextKey::DELETE}, {SDLK_LEFT, TextKey::LEFT},       {SDLK_RIGHT, TextKey::RIGHT},
    {SDLK_HOME, TextKey::START},    {SDLK_END, TextKey::END},         {SDLK_TAB, TextKey::NEXT_FIELD},
};

// Call it right after the SDL function that failed, since a later one may replace the error text.
std::string withReason(const std::string& problem)
{
    return problem + " (" + SDL_GetError() + ").";
}

double clockSeconds()
{
    return static_cast<double>(SDL_GetPerformanceCounter())
        / static_cast<double>(SDL_GetPerformanceFrequency());
}

// Seconds from one refresh of the display to the next.
double displayPeriod(SDL_Window* window)
{
    SDL_DisplayMode mode;
    // SDL reports a rate of 0 when it doesn't know it; then 60 is assumed, which also avoids a
    // division by zero.
    const bool isKnown =
        SDL_GetCurrentDisplayMode(SDL_GetWindowDisplayIndex(window), &mode) == 0 && mode.refresh_rate > 0;
    return 1. / (isKnown ? mode.refresh_rate : 60);
}

// The size of a 16:9 window, at most 1920 pixels wide, that leaves a part of the desktop visible.
Size suitableSize()
{
    SDL_Rect desktop;
    if (SDL_GetDisplayUsableBounds(0, &desktop) != 0)
        return {1280, 720};
    // A usable desktop of 1366 x 728 allows 1229 by its width and 655 * 16 / 9 = 1164 by its
    // height, so width is 1164.
    const int width = std::min({desktop.w * 9 / 10, desktop.h * 9 / 10 * 16 / 9, 1920});
    // Rounding down to a multiple of 16 makes the ratio exact: 1164 / 16 = 72 gives 1152 x 648.
    return {static_cast<float>(width / 16 * 16), static_cast<float>(width / 16 * 9)};
}

void pressKey(Stage& stage, const SDL_KeyboardEvent& event)
{
    const SDL_Keycode key = event.keysym.sym;
    const bool isBack = key == SDLK_ESCAPE || key == SDLK_AC_BACK;
    const auto* const textKey = std::ranges::find(TEXT_KEYS, key, &std::pair<SDL_Keycode, TextKey>::first);
    const bool isTextKey = textKey != std::end(TEXT_KEYS);
    // Holding down a back or return key counts once, while erasing and moving the cursor go on
    // repeating.
    if (event.repeat && (isBack || (isTextKey && textKey->second == TextKey::RETURN)))
        return;
    // The order matters: Shift with Tab must be tested before the table, where Tab alone means the
    // next field. Ordinary characters aren't handled here, since they arrive as SDL_TEXTINPUT.
    if (isBack)
        stage.pressBack();
    else if (key == SDLK_TAB && event.keysym.mod & KMOD_SHIFT)
        stage.type(TextKey::PREVIOUS_FIELD);
    else if (isTextKey)
        stage.type(textKey->second);
    else if (key == SDLK_v && event.keysym.mod & KMOD_CTRL)
    {
        // SDL allocates the text, so it must be released with SDL_free.
        const std::unique_ptr<char, void (*)(void*)> text{SDL_GetClipboardText(), SDL_free};
        stage.type(text.get());
    }
}

} // namespace

struct Window::Parts
{
    SDL_Window* window = nullptr;
    SDL_GLContext context = nullptr;
    std::optional<Viewport> viewport;
    double lastAdvanceTime = 0; // when elapsed() was last called
    bool isTyping = false;
    bool mustRedraw = false; // the window has lost what it showed
    bool isHidden = false;   // the window is minimized, or the app in the background
    bool isBehind = false;   // another window has the keyboard

    // The viewport owns graphics objects and must go while their context still exists. The null
    // tests matter when Window's constructor throws half way, because _parts is already complete
    // then and is destroyed.
    ~Parts()
    {
        viewport.reset();
        if (context)
            SDL_GL_DeleteContext(context);
        if (window)
            SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
    }

    // Returns the seconds since the last call.
    double elapsed()
    {
        // Reading the time also restarts the count, so each moment is handed out once, whether to
        // a press, a release or advance().
        const double now = clockSeconds();
        return now - std::exchange(lastAdvanceTime, now);
    }

    std::pair<int, int> size() const
    {
        int width = 1, height = 1;
        SDL_GL_GetDrawableSize(window, &width, &height);
        return {width, height};
    }

    // Converts a position of the mouse to stage units. SDL may count it in steps larger than a pixel.
    Point toUnits(int x, int y) const
    {
        int width = 1, height = 1;
        SDL_GetWindowSize(window, &width, &height);
        // On a high-density display, a window of 1280 units may have 2560 pixels; x = 100 then
        // becomes 100 * 2560 / 1280 = 200.
        const auto [pixelWidth, pixelHeight] = size();
        return viewport->toUnits(
            {static_cast<float>(x) * pixelWidth / width, static_cast<float>(y) * pixelHeight / height});
    }

    void fit(Stage& stage)
    {
        const auto [width, height] = size();
        viewport->fit(stage, width, height);
    }

    void updateKeyboard(const Stage& stage);
    void onWindowEvent(Stage& stage, Uint8 event);
    bool handleEvents(Stage& stage); // returns false when the player closes the window
};

Window::Window(Options options) : _parts(std::make_unique<Parts>())
{
    Parts& parts = *_parts;
    // SDL reads the choice of driver while it starts its video part, so this hint has to be set
    // before SDL_InitSubSystem().
    if (options.isOffscreen)
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    SDL_SetHint(SDL_HINT_OPENGL_ES_DRIVER, "1");
    SDL_SetHint(SDL_HINT_ORIENTATIONS,
                "LandscapeLeft LandscapeRight"); // keeps phones from turning the window upright
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0)
        throw std::runtime_error(withReason("There is no display to open a window on"));
    // Without a display, the library falls back to a driver that shows the window to nobody.
    const std::string driver = SDL_GetCurrentVideoDriver();
    if (!options.isOffscreen && (driver == "offscreen" || driver == "dummy"))
        throw std::runtime_error("There is no display to open a window on.");

    // These attributes apply to windows and contexts created later, so they must precede
    // SDL_CreateWindow().
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    SDL_GL_SetAttribute(SDL_GL_STENCIL_SIZE, 8);
    // A width of 0 or less leaves the size to suitableSize(), which asks SDL for the desktop and
    // so needs its video part running.
    const Size size = options.width > 0
        ? Size{static_cast<float>(options.width), static_cast<float>(options.height)}
        : suitableSize();
    parts.window = SDL_CreateWindow(options.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                    static_cast<int>(size.width), static_cast<int>(size.height),
                                    SDL_WINDOW_OPENGL | SDL_WINDOW_ALLOW_HIGHDPI | SDL_WINDOW_RESIZABLE);
    if (!parts.window)
        throw std::runtime_error(withReason("No window can be opened"));
    parts.context = SDL_GL_CreateContext(parts.window);
    if (!parts.context)
        throw std::runtime_error(withReason("The graphics driver offers no OpenGL ES"));
    // On a display, swapping is to wait for the refresh; offscreen there is none to wait for. The
    // setting belongs to the current context, so it comes after the context's creation.
    SDL_GL_SetSwapInterval(options.isOffscreen ? 0 : 1);
    SDL_DisableScreenSaver();

    // The size in pixels, which may be larger than the one asked for above. The viewport is made
    // after the context because it creates its Graphics at once.
    const auto [width, height] = parts.size();
    parts.viewport.emplace(width, height);
    SDL_SetWindowMinimumSize(parts.window, 320, 180);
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
    float dots = 0;
    // If the display doesn't tell its density, or tells 0, 160 is assumed.
    return SDL_GetDisplayDPI(SDL_GetWindowDisplayIndex(_parts->window), &dots, nullptr, nullptr) == 0
            && dots > 0
        ? dots
        : 160;
}

std::vector<std::string> Window::languages()
{
    std::vector<std::string> result;
    if (SDL_Locale* locales = SDL_GetPreferredLocales())
    {
        // The list ends with an entry whose language is null. "en" with the country "US" becomes
        // "en-US", while "de" without a country stays "de".
        for (const SDL_Locale* locale = locales; locale->language; ++locale)
            result.push_back(std::string(locale->language)
                             + (locale->country ? "-" + std::string(locale->country) : std::string()));
        SDL_free(locales);
    }
    // Callers get at least one language, even when SDL knows none.
    return result.empty() ? std::vector<std::string>{"en-US"} : result;
}

std::filesystem::path Window::homeFolder(const std::string& appName)
{
    const std::unique_ptr<char, void (*)(void*)> path{SDL_GetPrefPath("", appName.c_str()), SDL_free};
    if (!path)
        throw std::runtime_error(withReason("There is no place to keep files in"));
    return path.get();
}

void Window::showMessage(const std::string& title, const std::string& sentence)
{
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, title.c_str(), sentence.c_str(), nullptr);
}

void Window::setIcon(Pixels picture)
{
    const int width = picture.width();
    // The surface borrows the pixels instead of copying them, so picture must outlive it. As a
    // parameter, it is destroyed after this local variable. A row takes 4 bytes per pixel, so 256
    // for a width of 64.
    const std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface{
        SDL_CreateRGBSurfaceWithFormatFrom(picture.data().data(), width, picture.height(), 32,
                                           width * static_cast<int>(sizeof(std::uint32_t)),
                                           SDL_PIXELFORMAT_ARGB8888),
        SDL_FreeSurface};
    SDL_SetWindowIcon(_parts->window, surface.get());
}

void Window::run(Stage& stage)
{
    stage.onOpenPage([](const std::string& url) { SDL_OpenURL(url.c_str()); });
    const double period = displayPeriod(_parts->window);
    // Without this, the first advance() would get all the time since the clock's own start.
    _parts->lastAdvanceTime = clockSeconds();
    while (!stage.hasExited() && _parts->handleEvents(stage))
    {
        stage.advance(_parts->elapsed());
        // Acts on a change of focus alone, so text input isn't started anew in each round.
        if (stage.hasTextFocus() != _parts->isTyping)
        {
            _parts->isTyping = stage.hasTextFocus();
            _parts->updateKeyboard(stage);
        }
        // The change is taken even while the window is hidden and nothing is drawn. That loses no
        // picture, since restoring the window sets mustRedraw.
        const bool hasChanged = stage.takeChanged() || std::exchange(_parts->mustRedraw, false);
        // When there is nothing to draw, the loop sleeps until an event comes, at most 16 ms while
        // the stage is active and 500 ms otherwise. The null pointer leaves that event in the
        // queue for handleEvents().
        if (!_parts->isHidden && hasChanged)
        {
            draw(stage);
            SDL_GL_SwapWindow(_parts->window);
            // Waits for the next refresh of the display, since the swap doesn't always do so.
            const double spentSeconds = clockSeconds() - _parts->lastAdvanceTime;
            // With a period of 16.7 ms and 6 ms spent since the last advance, this waits 10 ms, as
            // the fraction is cut off. A frame that took longer than the period waits 0 ms instead
            // of a negative time.
            SDL_Delay(static_cast<Uint32>(std::max(period - spentSeconds, 0.) * 1000));
        }
        else
            SDL_WaitEventTimeout(nullptr, stage.isActive() ? ACTIVE_WAIT : INACTIVE_WAIT);
    }
    SDL_HideWindow(_parts->window); // the app may take a while to end
}

void Window::Parts::updateKeyboard(const Stage& stage)
{
    if (!isTyping)
        return SDL_StopTextInput();
    // The stage knows the field in its own units, while the window needs pixels.
    const Rect place = viewport->toPixels(stage.textFieldBounds());
    const SDL_Rect field{static_cast<int>(place.x), static_cast<int>(place.y), static_cast<int>(place.width),
                         static_cast<int>(place.height)};
    SDL_SetTextInputRect(&field); // so that a phone's keyboard doesn't cover the field
    SDL_StartTextInput();
}

// Leaves the picture in the back buffer; run() swaps it onto the screen.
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

// Deactivates the app while it is out of sight or another window has the keyboard.
void Window::Parts::onWindowEvent(Stage& stage, Uint8 event)
{
    switch (event)
    {
    case SDL_WINDOWEVENT_SIZE_CHANGED:
        // A new size says nothing about visibility or focus, so this returns without activating or
        // deactivating the stage.
        return fit(stage);
    case SDL_WINDOWEVENT_MINIMIZED:
    case SDL_WINDOWEVENT_RESTORED:
    case SDL_WINDOWEVENT_EXPOSED:
        // Being restored or exposed both mean that the window is visible again.
        isHidden = event == SDL_WINDOWEVENT_MINIMIZED;
        mustRedraw = true;
        break;
    case SDL_WINDOWEVENT_FOCUS_LOST:
    case SDL_WINDOWEVENT_FOCUS_GAINED:
        isBehind = event == SDL_WINDOWEVENT_FOCUS_LOST;
        break;
    default:
        return;
    }
    // Either reason suffices. A window that was minimized and lost the keyboard stays inactive
    // after it is restored, until it gets the keyboard back.
    if (isHidden || isBehind)
        return stage.deactivate();
    // The day may have changed while the app was inactive, so the date is set before the stage
    // goes on.
    stage.setDate(Date::now());
    stage.activate();
}

bool Window::Parts::handleEvents(Stage& stage)
{
    SDL_Event event;
    // Empties the queue before the next frame, except that closing the window leaves at once and
    // ends run().
    while (SDL_PollEvent(&event))
        switch (event.type)
        {
        case SDL_QUIT:
            return false;
        case SDL_MOUSEBUTTONDOWN:
            // The elapsed time goes along, so that the stage learns when the press happened; the
            // next advance() then gets just the remainder.
            if (event.button.button == SDL_BUTTON_LEFT)
                stage.press(toUnits(event.button.x, event.button.y), elapsed());
            break;
        case SDL_MOUSEMOTION:
            // Movements count while the left button is held; mere hovering is ignored.
            if (event.motion.state & SDL_BUTTON_LMASK)
                stage.move(toUnits(event.motion.x, event.motion.y));
            break;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT)
                stage.release(elapsed());
            break;
        case SDL_MOUSEWHEEL:
            // SDL counts turning away from the user as positive, so one such notch becomes -100
            // units.
            stage.turnWheel(toUnits(event.wheel.mouseX, event.wheel.mouseY),
                            -event.wheel.preciseY * WHEEL_STEP);
            break;
        case SDL_KEYDOWN:
            pressKey(stage, event.key);
            break;
        case SDL_TEXTINPUT:
            stage.type(event.text.text);
            break;
        case SDL_APP_WILLENTERBACKGROUND:
            // On phones, going to the background and coming back take the same path as minimizing
            // and restoring a window.
            onWindowEvent(stage, SDL_WINDOWEVENT_MINIMIZED);
            break;
        case SDL_APP_DIDENTERFOREGROUND:
            onWindowEvent(stage, SDL_WINDOWEVENT_RESTORED);
            break;
        case SDL_WINDOWEVENT:
            onWindowEvent(stage, event.window.event);
            break;
        default:
            break;
        }
    return true;
}

} // namespace stage
