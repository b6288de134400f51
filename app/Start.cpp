// Opens the app in a window.

#include "app/AppState.h"
#include "app/Main.h"
#include "stage/Stage.h"
#include "stage/data/FolderLock.h"
#include "stage/device/Window.h"

#include <csignal>
#include <exception>
#include <filesystem>
#include <iostream>
#include <random>

using stage::Date;
using stage::Stage;
using stage::Window;

namespace
{

// Ends the app properly when its terminal closes (SIGHUP), unless it was started to ignore that (nohup).
void endWithTerminal()
{
    // std::signal returns the previous handler, so only replacing it shows whether the signal was
    // ignored; if so, that is restored. The handler passes the signal on as SIGTERM, which leaves
    // one way of ending.
    if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN)
        std::signal(SIGHUP, SIG_IGN);
}

} // namespace

int main()
{
    try
    {
        endWithTerminal();
        // This link leads to the running program, so its files are found from any working folder.
        const auto appFolder = std::filesystem::canonical("/proc/self/exe").parent_path();
        const Settings settings(appFolder / "settings.json");
        const auto homeFolder = Window::homeFolder(settings["applicationName"]);
        // Declared before the app and therefore released after it: the saves in Main's destructor
        // still happen under the lock.
        const stage::FolderLock lock(homeFolder);
        Window window({.title = settings["applicationName"]});
        Stage stage({.width = window.stageWidth(),
                     .height = window.stageHeight(),
                     .seed = std::random_device{}(),
                     .date = Date::now(),
                     .languages = Window::languages(),
                     .dotsPerInch = window.dotsPerInch(),
                     .assets = appFolder / "assets",
                     .home = homeFolder});
        Main app(settings);
        // The icon is among the main assets, which are loaded only after the window has opened.
        stage.steps().when([] { return AppState::get().isInitialized; },
                           [&] { window.setIcon(AppState::get().assets->texture("app_icon")->pixels()); });
        window.run(stage);
        return 0;
    }
    catch (const std::exception& error)
    {
        std::cerr << error.what() << '\n';
        Window::showMessage("Kestrel", error.what());
        return 1;
    }
}
