// Runs the real app without a screen or a sound device, and its clock as fast as the machine can. Commands
// come on standard input, one a line; each is answered with one line of JSON.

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
constexpr int MAX_FRAMES = 100;     // of a film
constexpr float PHONE_WIDTH = 4.3f; // inches
constexpr int PATIENCE = 60;        // seconds that one step of the clock may take
constexpr char HANG_ANSWER[] =
    "{\"ok\":false,\"error\":\"The app hangs: a step of its clock took a minute.\"}\n";

struct StartOptions
{
    Stage::Options stage;
    Settings settings;
    int screenWidth = stage.width;
};

// The two sides of "1280x720" or "KEY=VALUE".
std::pair<std::string, std::string> splitAt(char separator, const std::string& text)
{
    const auto separatorAt = text.find(separator);
    if (separatorAt == std::string::npos)
        throw std::runtime_error("\"" + text + "\" lacks its \"" + separator + "\". " + USAGE);
    return {text.substr(0, separatorAt), text.substr(separatorAt + 1)};
}

int pixelsIn(const std::string& text)
{
    const int pixels = wholeNumber(Driver::Word{text}.number());
    if (pixels < 100 || pixels > 8000)
        throw std::runtime_error("A side of the screen has 100 to 8000 pixels, not \"" + text + "\".");
    return pixels;
}

StartOptions readOptions(int count, char** words, const std::filesystem::path& appFolder)
{
    StartOptions start{{.date = Date::parse("2021-03-05T09:00"),
                        .assets = appFolder / "assets",
                        .waitsForBackground = true,
                        .isSilent = true},
                       Settings(appFolder / "settings.json")};
    for (int i = 1; i < count; i += 2)
    {
        const std::string option = words[i];
        if (i + 1 == count)
            throw std::runtime_error("Nothing follows \"" + option + "\". " + USAGE);
        const std::string value = words[i + 1];
        if (option == "--home")
            start.stage.home = value;
        else if (option == "--size")
        {
            const auto [width, height] = splitAt('x', value);
            start.stage.height = pixelsIn(height);
            start.screenWidth = pixelsIn(width);
            // As in the app's window, a screen wider than 16:9 has margins at both sides.
            start.stage.width = std::min(start.screenWidth, start.stage.height * 16 / 9);
        }
        else if (option == "--date")
            start.stage.date = Date::parse(value);
        else if (option == "--language")
            start.stage.languages = {value};
        else if (option == "--seed")
            start.stage.seed = static_cast<std::uint64_t>(Driver::Word{value}.number());
        else if (option == "--set")
        {
            const auto [name, setting] = splitAt('=', value);
            start.settings.set(name, setting);
        }
        else
            throw std::runtime_error("There is no option \"" + option + "\". " + USAGE);
    }
    start.stage.dotsPerInch = static_cast<float>(start.stage.width) / PHONE_WIDTH;
    return start;
}

void giveUp(int)
{
    // In a signal handler, hardly anything but these two calls is safe.
    [[maybe_unused]] const auto written = write(STDOUT_FILENO, HANG_ANSWER, sizeof HANG_ANSWER - 1);
    _exit(1);
}

void serve(const StartOptions& start)
{
    Stage stage(start.stage);
    Driver driver; // outlives the app, which may still play sounds at its end
    Main app(start.settings);
    AppDriver appDriver(app);
    appDriver.teach(driver);

    std::optional<Window> window; // opened when a picture is first asked for
    const auto capture = [&]
    {
        if (!window)
            window.emplace(Window::Options{
                .width = start.screenWidth, .height = start.stage.height, .isOffscreen = true});
        return window->capture(stage);
    };
    const auto save = [](const std::string& file, const Pixels& picture)
    {
        if (!writePng(file, picture))
            throw std::runtime_error("The picture can't be written to \"" + file + "\".");
        return Json::record();
    };
    driver.add("shot FILE.png", [&](const Driver::Words& words) { return save(words[0].text, capture()); });
    driver.add("film FILE.png SECONDS COUNT",
               [&](const Driver::Words& words)
               {
                   const int count = std::clamp(wholeNumber(words[2].number()), 1, MAX_FRAMES);
                   std::vector frames{capture()};
                   while (static_cast<int>(frames.size()) < count)
                   {
                       Player().wait(words[1].seconds() / (count - 1));
                       frames.push_back(capture());
                   }
                   return save(words[0].text, filmStrip(frames));
               });

    std::signal(SIGALRM, giveUp);
    stage.steps().everyTick([](double) { alarm(PATIENCE); });
    for (std::string line; !driver.isOver() && std::getline(std::cin, line);)
    {
        alarm(PATIENCE);
        std::cout << driver.answer(line).dump() << std::endl;
        alarm(0);
    }
}

} // namespace

int main(int count, char** words)
{
    try
    {
        StartOptions start =
            readOptions(count, words, std::filesystem::canonical("/proc/self/exe").parent_path());
        std::optional<TemporaryFolder> home;
        if (start.stage.home.empty())
            start.stage.home = home.emplace().path();
        const FolderLock lock(start.stage.home);
        serve(start);
        return 0;
    }
    catch (const std::exception& error)
    {
        std::cerr << error.what() << '\n';
        return 1;
    }
}
