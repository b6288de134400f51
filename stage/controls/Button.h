#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Node.h"
#include "stage/text/Text.h"

#include <functional>
#include <string>
#include <vector>

namespace stage
{

// Something to press. Its face is any display object: a picture, a fill, an invisible field; further children
// lie above it. It gives way under the finger, is cancelled when the finger leaves, and speaks on release.
class Button : public Node
{
public:
    explicit Button(Ref<Node> face);
    explicit Button(Ref<Texture> picture);
    // A key of that colour (see Key). With an alpha below 1 it is a flat field, which may be invisible.
    Button(float width, float height, Color color, float alpha = 1);

    Node& face() const { return *_face; }
    void setCaption(std::string caption, TextStyle style = {}); // centred on the face
    void setEnabled(bool isEnabled);                            // disabled: half transparent
    bool isEnabled() const { return _isEnabled; }

    // Also raised as the event "triggered".
    void onTriggered(std::function<void()> listener);
    // What a finger that releases it here and now would do.
    void trigger();

    std::string text() const override;

private:
    void wire();
    void setPressed(bool isPressed);

    Ref<Node> _face;
    Ref<Text> _caption;
    std::vector<std::function<void()>> _listeners;
    bool _isEnabled = true;
    bool _isPressed = false;
    Point _restingScale;
};

} // namespace stage
