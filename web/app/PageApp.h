/*
 * Builds the app's parts in the order of their declaration, because initializers read earlier
 * members: the window takes its title from the settings, and the stage its size and density from
 * the window. Reordering them would read members not yet built.
 */
#pragma once

#include "app/Main.h"
#include "stage/Stage.h"
#include "stage/device/Window.h"

#include <random>

// The app in a web page. It lasts until the browser closes the page.
struct PageApp
{
    PageApp();

    Settings settings{"settings.json"};
    stage::Window window{{.title = settings["applicationName"]}};
    stage::Stage stage{{.width = window.stageWidth(),
                        .height = window.stageHeight(),
                        .seed = std::random_device{}(),
                        .date = stage::Date::now(),
                        .languages = stage::Window::languages(),
                        .dotsPerInch = window.dotsPerInch(),
                        .assets = "assets",
                        .home = stage::Window::homeFolder(settings["applicationName"])}};
    Main main{settings};
};
