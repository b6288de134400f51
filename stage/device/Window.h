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

// Shows a stage on the device's screen, and passes on to it what the player touches and types. An offscreen
// window draws the same without a display, for tests and screenshots.
class Window
{
public:
    struct Options
    {
        std::string title;
        int width = 0; // 0 takes a size that suits the device
        int height = 0;
        bool isOffscreen = false;
    };

    // Throws an error with a sentence for the player when no window can be opened.
    explicit Window(Options options);
    ~Window();

    // The size at which the stage is shown, in pixels; a screen wider than 16:9 keeps a margin at each side.
    // When the window is resized later on, the stage is scaled with it and keeps its aspect ratio.
    int stageWidth() const;
    int stageHeight() const;
    float dotsPerInch() const;
    static std::vector<std::string> languages();
    // The folder in which the device lets this app keep its files; created when missing.
    static std::filesystem::path homeFolder(const std::string& appName);
    // Shows a message to the player, even when there is no window.
    static void showMessage(const std::string& title, const std::string& sentence);

    void setIcon(Pixels picture);

    // Shows and advances the stage until the app ends. While nothing changes, nothing is drawn.
    void run(Stage& stage);
    // Renders the stage without showing it.
    void draw(Stage& stage);
    // Returns the picture with all its shadows, while draw() adds only a few new shadows per frame.
    Pixels capture(Stage& stage);
    Graphics& graphics();

private:
    struct Parts;
    std::unique_ptr<Parts> _parts;
};

} // namespace stage
