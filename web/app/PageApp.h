#pragma once

#include "app/Main.h"
#include "stage/Stage.h"
#include "stage/device/Window.h"

#include <random>

// The app in a page, from the first rendered frame until the browser closes it.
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
