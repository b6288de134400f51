/*
 * Paints a menu entry in one of two states on a single background shape. The constructor gives a
 * new Shape to Button as its face, adds glow, icon and caption, and ends with setCurrent(false) so
 * that the key is painted from the start. setCurrent clears the shape and draws it anew.
 */
#include "app/view/analyzer/MenuKey.h"

#include "app/AppState.h"
#include "app/view/analyzer/LevelCard.h"

using namespace stage;

namespace analyzer
{

// The cast is valid because the face passed to Button is made as a Shape right here; change both
// together.
MenuKey::MenuKey(const std::string& name, const std::string& caption)
    : Button(Ref<Node>(make<Shape>())), _ground(static_cast<Shape*>(&face()))
{
    setName(name);
    const Assets& assets = *AppState::get().assets;
    const auto addIcon = [&](const std::string& picture)
    {
        const auto image = add<Image>(assets.texture(picture));
        image->alignPivot();
        image->setPosition(HEIGHT / 2, HEIGHT / 2);
        return image;
    };
    _glow = addIcon("glow");
    _glow->setSize(HEIGHT, HEIGHT);
    _glow->setAlpha(0.4f);
    addIcon("icon_" + name);
    add<Text>(caption, TextStyle{.size = 28, .height = HEIGHT, .alignY = AlignY::MIDDLE, .hasShadow = true})
        ->setX(HEIGHT);
    setCurrent(false);
}

void MenuKey::setCurrent(bool isCurrent)
{
    constexpr float EDGE_HEIGHT = 7, ARROW_SIZE = 18;
    // The current entry takes no touches, so it can't be chosen again.
    setTouchable(!isCurrent);
    _glow->setVisible(isCurrent);
    _ground->clear().rect({0, 0, WIDTH, HEIGHT}, {.color = COLOR});
    if (!isCurrent)
    {
        _ground->rect({0, 0, WIDTH, HEIGHT - EDGE_HEIGHT}, {.color = LIGHT, .alpha = 0.22f, .toAlpha = 0})
            .rect({0, 0, WIDTH, 2}, {.color = LIGHT, .alpha = 0.4f})
            .rect({0, HEIGHT - EDGE_HEIGHT, WIDTH, EDGE_HEIGHT}, {.color = SHADE, .alpha = 0.45f});
        return;
    }
    // The arrow's base lies on the right edge from y 14 to 50, and its tip is at x 310.
    _ground->rect({0, 0, WIDTH, HEIGHT}, {.color = SHADE, .alpha = 0.4f, .toAlpha = 0.1f})
        .polygon({{WIDTH - ARROW_SIZE, HEIGHT / 2},
                  {WIDTH, HEIGHT / 2 - ARROW_SIZE},
                  {WIDTH, HEIGHT / 2 + ARROW_SIZE}},
                 {.color = POOR_COLOR});
}

} // namespace analyzer
