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

// The world a game lives in: the display tree, the clock, the finger, chance, date and language. Everything
// that could differ between two runs comes from here and can be set, so the same seed and touches give the
// same run.
//
// There is one at a time. A Window shows it and hands it touches; tests run it without one.
class Stage
{
public:
    static constexpr float WIDTH = 1280;
    // Width of each side margin on the longest phones; backgrounds end there.
    static constexpr float SIDE_MARGIN = 200;
    // Objects that wait this far outside are out of sight, even wide ones.
    static constexpr float OUT_OF_SIGHT = 320;
    // Extends an area exactly as wide as the stage into the side margins; others stay as they are.
    static Rect withSides(const Rect& area)
    {
        const float margin = area.width == WIDTH ? OUT_OF_SIGHT : 0;
        return {area.x - margin, area.y, area.width + 2 * margin, area.height};
    }

    struct Options
    {
        // The screen in pixels; its aspect ratio determines Stage::height().
        int width = 1280;
        int height = 720;
        std::uint64_t seed = 1;
        Date date;                                      // when the stage begins
        std::vector<std::string> languages = {"en-US"}; // the player's, preferred ones first
        float dotsPerInch = 160;
        std::filesystem::path assets; // where asset folders lie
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
    // Draws the stage larger or smaller from now on; its layout stays.
    void setDensity(float pixelsPerUnit);
    Node& root() { return *_root; }
    Steps& steps();

    Random& random() { return _random; }
    double now() const;      // seconds that the app has been active
    Date date() const;       // the calendar's day and time
    void setDate(Date date); // after a sleep; otherwise the date goes on by itself
    const std::string& language() const;

    // --- Time.
    // Advances everything. Call it once per rendered frame; a long gap (a stalled or sleeping app) counts as
    // a tenth of a second.
    void advance(double seconds);
    void setTickRate(double ticksPerSecond); // 30 to begin with
    double tickRate() const;
    // Deactivated, the app stands still, sound included.
    void activate();
    void deactivate();
    bool isActive() const;
    void onActivate(std::function<void()> listener);
    void onDeactivate(std::function<void()> listener);

    // --- The fingers: one is heard at a time, and each has a number while it is down. Points are in units.
    // A touch counts at its own time, not at that of the last rendered frame: everything advances to it
    // first. `elapsed`: seconds since that frame, or since a later touch.
    void press(Point point, double elapsed = 0, int finger = 0);
    void move(Point point, int finger = 0);
    void release(double elapsed = 0, int finger = 0);
    void cancel(int finger = 0); // the device takes the touch away
    // When another finger comes, the running touch ends: a quick one as a tap, one that rests by a cancel.
    // While it drags, the other finger isn't heard. Whoever hears a touch begin may change that for it:
    void keepTouch(bool isKept = true); // no other finger is heard; `false`: each is, even while it drags
    void denyTap();                     // another finger cancels it, however quick it was
    // Cancels the running touch; with `where`, only if its target lies in that object.
    void cancelTouch();
    void cancelTouch(const Node& where);
    // Call it when a tap has put something else under the finger. Fingers often tap twice: for half a second,
    // a press within a fingertip of that tap touches nothing.
    void endTap();
    // Begins a new touch if a finger still lies on that object after its touch was cancelled.
    void touchAnew(const Node& where);
    // From now on the running touch belongs to this object alone; what lies in it hears a cancel. So a
    // scroller takes a drag from the button that it started on.
    void takeTouch(Node& node);

    // Scrolls the list at that point by `units`, back when they are negative.
    void turnWheel(Point point, float units);

    // --- The device.
    void pressBack();
    void onBack(std::function<void()> listener);
    void type(const std::string& characters); // into the focused TextInput
    void type(TextKey key);
    void setTextFocus(TextFocus* focus); // null: the keyboard may go
    bool hasTextFocus() const;
    Rect textPlace() const; // of the field that is written in, which the keyboard must not cover
    void openPage(const std::string& url);
    void onOpenPage(std::function<void(const std::string& url)> opener); // set by the Window
    void exit();                                                         // after the current step
    bool hasExited() const;

    Speaker& speaker();
    Fonts& fonts();

    // Returns whether anything looks different since the last call; if not, there is no need to draw.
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
    Date _date;            // as it was last set
    double _sinceDate = 0; // seconds since it was set, whether the app was active or not
    double _timeLeft;      // seconds that the clock may still advance before the next rendered frame
    bool _isActive = true;
    bool _hasExited = false;
    std::vector<std::function<void()>> _onActivate, _onDeactivate, _onBack;
    std::function<void(const std::string& url)> _pageOpener;
    Ref<Node> _root;
};

} // namespace stage
