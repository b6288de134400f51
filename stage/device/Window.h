#pragma once

#include "stage/Stage.h"
#include "stage/assets/Pixels.h"

#include <filesystem>
#include <memory>
#include <string>
#include <vector>

namespace stage
{

class Graphics;

// The device's screen, finger and keyboard: shows a stage and hands it what the player does. Off screen it
// draws the same without any display, for tests and pictures.
class Window
{
public:
    struct Options
    {
        std::string title;
        int width = 0; // in pixels; 0 takes what suits the device
        int height = 0;
        bool isOffscreen = false;
    };

    // Throws a sentence for the player when there is no display.
    explicit Window(Options options);
    ~Window();

    // What the stage gets of the screen; one wider than 16:9 keeps a bar at each side. Should the window
    // become larger or smaller later on, the picture goes with it and keeps its shape.
    int stageWidth() const;
    int stageHeight() const;
    float dotsPerInch() const;
    static std::vector<std::string> languages();
    // Where the device lets an app keep its files; made when missing.
    static std::filesystem::path homeFolder(const std::string& appName);
    // In a small window of its own, for whoever can't have this one.
    static void say(const std::string& title, const std::string& sentence);

    // By which a desktop knows the app.
    void setIcon(Pixels picture);

    // Shows the stage and moves it on until the app exits. While nothing changes, nothing is drawn.
    void run(Stage& stage);
    // Draws the next picture of the stage, without showing it.
    void draw(Stage& stage);
    // What the stage looks like now, with all its shadows.
    Pixels capture(Stage& stage);
    Graphics& graphics();

private:
    struct Parts;
    std::unique_ptr<Parts> _parts;
};

} // namespace stage
