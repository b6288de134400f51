#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace stage
{

struct IconStyle
{
    Color tint = WHITE;
    std::optional<Fill> disc; // behind the icon
};

// Something to press. Its face is any display object: a picture, a plain area, an invisible field; further
// children lie above the face. The button sinks or shrinks under the finger and comes back softly. Lifting
// the finger triggers the button, unless the finger has left it before.
//     const auto key = add<Button>(256, 64, 0x77942B);
//     key->setCaption("SUBMIT", {.size = 36});     key->setIcon(texture("icon_submit"));
class Button : public Node
{
public:
    explicit Button(Ref<Node> face);
    explicit Button(Ref<Texture> picture);
    // The face is a Key. With an alpha below 1, it is a flat rectangle instead, which may be invisible.
    Button(float width, float height, Color color, float alpha = 1);

    Node& face() const { return *_face; }
    // A caption or an icon alone is centred on the face; with both, the icon lies at the left end and the
    // caption beside it.
    void setCaption(std::string caption, TextStyle style = {});
    void setIcon(Ref<Texture> icon, IconStyle style = {});
    void setEnabled(bool isEnabled); // disabled: half transparent
    bool isEnabled() const { return _isEnabled; }

    // `listener` is called when the button is triggered. After that, the button raises the event "triggered".
    void onTriggered(std::function<void()> listener);
    // Does what a tap on the button would do.
    void trigger();

    std::string text() const override;

private:
    void addFace();
    void setPressed(bool isPressed);
    Rect contentArea() const;
    void arrange();
    void rise(double elapsed);
    void sink(float depth); // 0: at rest, 1: pressed

    Ref<Node> _face;
    Ref<Text> _caption;
    Ref<Node> _icon;
    std::vector<std::function<void()>> _listeners;
    bool _isEnabled = true;
    bool _isPressed = false;
    float _sinkDepth = 0;
    bool _hasFrameListener = false;
    struct Pose
    {
        Point pivot;
        Point scale = {1, 1};
    };
    Pose _restingPose, _sunkPose; // sink() computes `_sunkPose` from `_restingPose`
};

} // namespace stage
