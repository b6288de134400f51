// Runs the real app without a screen or a sound device. Reads commands from standard input, one per line, and
// answers each with a line of JSON. The app's clock runs only during commands, as fast as possible.

#include "app/Main.h"
#include "stage/Stage.h"
#include "stage/assets/PictureFile.h"
#include "stage/data/FolderLock.h"
#include "stage/data/NumberText.h"
#include "stage/device/Window.h"
#include "tests/support/TemporaryFolder.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Driver.h"
#include "tools/drive/Film.h"

#include <algorithm>
#include <csignal>
#include <cstdio>
#include <iostream>
#include <optional>
#include <stdexcept>

#include <unistd.h>

using namespace stage;

namespace
{

constexpr const char* USAGE = "The options are --home DIR, --size 1280x720, --date 2021-03-05T09:00, "
                              "--language en-US, --seed 1 and, for any setting, --set KEY=VALUE.";
constexpr int MAX_FILM_FRAMES = 100;
constexpr float PHONE_WIDTH = 4.3f;  // inches, in landscape
constexpr int MAX_STEP_SECONDS = 60; // a step of the clock that takes longer counts as a hang
constexpr char HANG_ANSWER[] =
    "{\"ok\":false,\"error\":\"The app hangs: a step of its clock took a minute.\"}\n";

// `screenWidth` takes its default from `stage`, so it must be declared after it.
struct StartOptions
{
    Stage::Options stage;
    Settings settings;
    int screenWidth = stage.width;
};

// The parts before and after the separator, as in "1280x720" or "KEY=VALUE".
std::pair<std::string, std::string> splitAt(char separator, const std::string& text)
{
    // Splits at the first separator only, so a setting's value may contain "=": "KEY=A=B" gives
    // "KEY" and "A=B".
    const auto separatorAt = text.find(separator);
    if (separatorAt == std::string::npos)
        throw std::runtime_error("\"" + text + "\" lacks its \"" + separator + "\". " + USAGE);
    return {text.substr(0, separatorAt), text.substr(separatorAt + 1)};
}

int parsePixels(const std::string& text)
{
    const int pixels = wholeNumber(Driver::Word{text}.number());
    if (pixels < 100 || pixels > 8000)
        throw std::runtime_error("A side of the screen has 100 to 8000 pixels, not \"" + text + "\".");
    return pixels;
}

StartOptions readOptions(int argumentCount, char** arguments, const std::filesystem::path& appFolder)
{
    StartOptions options{{.date = Date::parse("2021-03-05T09:00"),
                          .assets = appFolder / "assets",
                          .waitsForBackground = true,
                          .isSilent = true},
                         Settings(appFolder / "settings.json")};
    // Options come in pairs of a name and a value, so a name in the last place has no value. When
    // an option is repeated, the later value replaces the earlier one.
    for (int i = 1; i < argumentCount; i += 2)
    {
        const std::string option = arguments[i];
        if (i + 1 == argumentCount)
            throw std::runtime_error("Nothing follows \"" + option + "\". " + USAGE);
        const std::string value = arguments[i + 1];
        if (option == "--home")
            options.stage.home = value;
        else if (option == "--size")
        {
            const auto [width, height] = splitAt('x', value);
            options.stage.height = parsePixels(height);
            options.screenWidth = parsePixels(width);
            // As in the app's window, a screen wider than 16:9 has margins at both sides.
            options.stage.width = std::min(options.screenWidth, options.stage.height * 16 / 9);
        }
        else if (option == "--date")
            options.stage.date = Date::parse(value);
        else if (option == "--language")
            options.stage.languages = {value};
        else if (option == "--seed")
            options.stage.seed = static_cast<std::uint64_t>(Driver::Word{value}.number());
        else if (option == "--set")
        {
            const auto [name, setting] = splitAt('=', value);
            options.settings.set(name, setting);
        }
        else
            throw std::runtime_error("There is no option \"" + option + "\". " + USAGE);
    }
    // Waits until all options are read, since --size may change the width. 1280 pixels on 4.3
    // inches make about 298 dots per inch.
    options.stage.dotsPerInch = static_cast<float>(options.stage.width) / PHONE_WIDTH;
    return options;
}

void reportHang(int)
{
    // In a signal handler, hardly anything but these two calls is safe.
    [[maybe_unused]] const auto written = write(STDOUT_FILENO, HANG_ANSWER, sizeof HANG_ANSWER - 1);
    _exit(1);
}

// The order of these objects matters: the driver and the app both need the stage, and they are
// destroyed in reverse order, the stage last.
void serve(const StartOptions& options)
{
    Stage stage(options.stage);
    Driver driver; // must outlive the app, since it records all sounds that the app plays
    Main app(options.settings);
    AppDriver appDriver(app);
    appDriver.addCommandsTo(driver);

    std::optional<Window> window; // opened by the first capture()
    const auto capture = [&]
    {
        if (!window)
            window.emplace(Window::Options{
                .width = options.screenWidth, .height = options.stage.height, .isOffscreen = true});
        return window->capture(stage);
    };
    const auto save = [](const std::string& file, const Pixels& picture)
    {
        if (!writePng(file, picture))
            throw std::runtime_error("The picture can't be written to \"" + file + "\".");
        return Json::record();
    };
    // These actions refer to local variables of this function, so they may run only from the loop
    // below.
    driver.add("shot FILE.png", [&](const Driver::Words& words) { return save(words[0].text, capture()); });
    driver.add("film FILE.png SECONDS COUNT",
               [&](const Driver::Words& words)
               {
                   // A count outside 1 to 100 is moved to the nearer end instead of being refused.
                   const int frameCount = std::clamp(wholeNumber(words[2].number()), 1, MAX_FILM_FRAMES);
                   std::vector frames{capture()};
                   while (static_cast<int>(frames.size()) < frameCount)
                   {
                       // The first frame is taken at once, so the waits number one less than the
                       // frames: 5 frames in 2 seconds are 0.5 seconds apart. With a single frame
                       // the loop doesn't run, so nothing is divided by 0. The new Player works on
                       // the same stage as the driver's.
                       Player().wait(words[1].seconds() / (frameCount - 1));
                       frames.push_back(capture());
                   }
                   return save(words[0].text, filmStrip(frames));
               });

    std::signal(SIGALRM, reportHang);
    // Every tick starts the minute anew, so a command may take much longer in total, as long as
    // the ticks keep coming.
    stage.steps().everyTick([](double) { alarm(MAX_STEP_SECONDS); });
    for (std::string line; !driver.isOver() && std::getline(std::cin, line);)
    {
        // Covers the time before a command's first tick, and commands that don't move the clock at
        // all.
        alarm(MAX_STEP_SECONDS);
        // std::endl also flushes, so a program that waits for the answer gets it before it sends
        // the next line.
        std::cout << driver.answer(line).dump() << std::endl;
        // Stops the countdown, or a long wait for the next line of input would be reported as a
        // hang.
        alarm(0);
    }
}

} // namespace

int main(int argumentCount, char** arguments)
{
    try
    {
        // Assets and settings are looked up next to the executable, whatever the working directory
        // is.
        StartOptions options =
            readOptions(argumentCount, arguments, std::filesystem::canonical("/proc/self/exe").parent_path());
        // Declared outside the `if`, so the temporary folder lasts until serve() has returned. The
        // lock is declared after it and is therefore released first.
        std::optional<TemporaryFolder> home;
        if (options.stage.home.empty())
            options.stage.home = home.emplace().path();
        const FolderLock lock(options.stage.home);
        serve(options);
        return 0;
    }
    catch (const std::exception& error)
    {
        // Errors in the options or at the start end up here, on standard error. Those of a command
        // are answered as JSON by the driver.
        std::cerr << error.what() << '\n';
        return 1;
    }
}
