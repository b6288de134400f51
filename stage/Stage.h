#pragma once

#include "stage/base/Random.h"
#include "stage/controls/TextKey.h"
#include "stage/display/Node.h"
#include "stage/time/Date.h"

#include <cstdint>
#include <filesystem>
#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace stage
{

class Fonts;
class Scheduler;
class Speaker;
class TextFocus;
class Touches;

// The world a game lives in: the display tree, the clock, the fingers, random numbers, date and language.
// With the same seed, date and touches, a run can be repeated.
//
// Only one stage exists at a time. A Window shows it and passes touches on to it; tests need no window.
class Stage
{
public:
    static constexpr float WIDTH = 1280;
    // The greatest width of a side margin; farther out, the screen is black.
    static constexpr float SIDE_MARGIN = 200;
    // An object up to 240 wide can't be seen when its middle is this far outside the stage.
    static constexpr float OUT_OF_SIGHT = 320;
    // Extends an area exactly as wide as the stage into the side margins; returns any other area unchanged.
    static Rect withSideMargins(const Rect& area)
    {
        const float margin = area.width == WIDTH ? OUT_OF_SIGHT : 0;
        return {area.x - margin, area.y, area.width + 2 * margin, area.height};
    }

    struct Options
    {
        // The size of the screen in pixels; its aspect ratio determines Stage::height().
        int width = 1280;
        int height = 720;
        std::uint64_t seed = 1;
        Date date;                                      // at the start
        std::vector<std::string> languages = {"en-US"}; // the player's, preferred ones first
        float dotsPerInch = 160;
        std::filesystem::path assets; // holds the asset folders
        std::filesystem::path home;   // where the app may keep files
        // Waits for background work before each step of the clock, so that a run can be repeated exactly.
        bool waitsForBackground = false;
        bool isSilent = false; // opens no sound device
    };

    explicit Stage(Options options);
    ~Stage();
    Stage(const Stage&) = delete;
    Stage& operator=(const Stage&) = delete;

    static Stage& get();
    static bool exists();

    const Options& options() const { return _options; }
    // In units: 720 on a 16:9 screen, 960 on 4:3, never less than 720 (wider screens get side margins).
    float height() const { return _height; }
    // Pixels per unit.
    float density() const { return _density; }
    // Draws the stage larger or smaller; its layout stays.
    void setDensity(float pixelsPerUnit);
    Node& root() { return *_root; }
    Steps& steps();

    Random& random() { return _random; }
    double now() const;      // seconds on the stage's clock, which stops while the app is inactive
    Date date() const;       // the calendar's day and time
    void setDate(Date date); // call it after the device slept; otherwise the date advances by itself
    const std::string& language() const;

    // --- Time.
    // Lets time pass. Call it once per rendered frame. The clock advances by a tenth of a second at most,
    // even if the app has stalled for longer; the date always advances by all of `seconds`.
    void advance(double seconds);
    void setTickRate(double ticksPerSecond); // 30 to begin with
    double tickRate() const;
    // While deactivated, the app stands still, sound included.
    void activate();
    void deactivate();
    bool isActive() const;
    void onActivate(std::function<void()> listener);
    void onDeactivate(std::function<void()> listener);

    // --- Touches. Only one finger counts at a time. `finger` is its number while it is down. Points are in
    // units. A press or release may come between two rendered frames: the stage first advances by `elapsed`,
    // the seconds since the last frame, press or release.
    void press(Point point, double elapsed = 0, int finger = 0);
    void move(Point point, int finger = 0);
    void release(double elapsed = 0, int finger = 0);
    void cancel(int finger = 0); // when the device takes the touch away
    // As a rule, another finger ends the running touch: a quick tap is completed, a resting touch is
    // cancelled. But while the first finger drags, the other one is ignored. A listener may change that when
    // its touch begins:
    void keepTouch(bool isKept = true); // true: ignores other fingers; false: another one ends even a drag
    void cancelOnOtherFinger();         // another finger cancels the touch, even a quick tap
    // Cancels the running touch; with `node`, only if the touched object is that node or lies in it.
    void cancelTouch();
    void cancelTouch(const Node& node);
    // Ignores a second tap at the same place for half a second, since fingers often tap twice. Call this when
    // a tap has put something else under the finger.
    void ignoreSecondTap();
    // Begins a new touch if a finger still lies on the node after the finger's touch was cancelled.
    void restartTouch(const Node& node);
    // Gives the running touch to the node and cancels it for objects inside the node. A scroller takes over a
    // drag that began on a button in this way.
    void takeTouch(Node& node);

    // Scrolls the list at `point` down by `units`, or up if `units` is negative.
    void turnWheel(Point point, float units);

    // --- The device.
    void pressBack();
    void onBack(std::function<void()> listener);
    void type(const std::string& characters); // into the focused TextInput
    void type(TextKey key);
    void setTextFocus(TextFocus* focus); // null hides the keyboard
    bool hasTextFocus() const;
    Rect textFieldBounds() const; // of the focused field, which the keyboard must not cover
    void openPage(const std::string& url);
    void onOpenPage(std::function<void(const std::string& url)> opener); // set by the Window
    void exit();                                                         // the app ends after this frame
    bool hasExited() const;

    Speaker& speaker();
    Fonts& fonts();

    // Returns whether anything may look different since the last call; if not, there is no need to draw.
    bool takeChanged();
    void draw(Painter& painter);

private:
    friend class Node;

    void passTime(double seconds);

    Options _options;
    float _height;
    float _density;
    Random _random;
    std::shared_ptr<Scheduler> _scheduler;
    std::unique_ptr<Touches> _touches;
    std::unique_ptr<Speaker> _speaker;
    std::unique_ptr<Fonts> _fonts;
    TextFocus* _textFocus = nullptr;
    Date _date;                   // as it was last set
    double _secondsSinceDate = 0; // since `_date` was set, also while the app was inactive
    double _frameTimeLeft;        // seconds that the clock may still advance before the next rendered frame
    bool _isActive = true;
    bool _hasExited = false;
    std::vector<std::function<void()>> _onActivate, _onDeactivate, _onBack;
    std::function<void(const std::string& url)> _pageOpener;
    Ref<Node> _root;
};

} // namespace stage
