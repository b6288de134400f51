#pragma once

#include "app/activity/thinking/vadidadu/Meadow.h"
#include "app/kit/Chosen.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace vadidadu
{

// A kind of piece that the player may lay, and how many are left of it.
class Stuff : public stage::Button
{
public:
    static constexpr float SIZE = 160;

    Stuff(Tile tile, stage::Ref<stage::Texture> picture, int quantity)
        : Button(SIZE, SIZE, stage::WHITE, 0.1f), _tile(tile), _light(add<stage::Shape>()),
          _picture(add<stage::Image>(std::move(picture)))
    {
        constexpr float LABEL_SIZE = 60;
        _light->circle({SIZE / 2, SIZE / 2}, SIZE / 2, {.color = GLOW_COLOR, .toAlpha = 0, .isRadial = true});
        _light->setAlpha(0);
        _picture->alignPivot();
        _picture->setScale(tile.kind == Tile::STONE ? 0.8f : 1.3f);
        _picture->setPosition(SIZE / 2, 58);
        _label = add<stage::Text>(
            "",
            stage::TextStyle{
                .size = LABEL_SIZE, .width = SIZE, .align = stage::Align::CENTER, .font = "Playtime"});
        _label->setY(SIZE - LABEL_SIZE - 8);
        setQuantity(quantity);
    }

    Tile tile() const { return _tile; }
    int quantity() const { return _quantity; }
    void setQuantity(int quantity)
    {
        _quantity = quantity;
        _label->setText("x" + std::to_string(quantity));
        updateLook();
    }
    void setSelected(bool isSelected)
    {
        _isSelected = isSelected;
        updateLook();
    }
    // Lights up once, if any pieces are left, to show where to touch first.
    void showHint()
    {
        if (_quantity == 0)
            return;
        _light->setAlpha(1);
        _light->tween(1, {.alpha = 0, .ease = stage::Ease::QUAD_IN});
    }

private:
    static constexpr stage::Color GLOW_COLOR = 0xFFFF80;

    // A kind of piece that is used up is pale and doesn't glow.
    void updateLook()
    {
        const bool hasAny = _quantity > 0;
        _picture->setAlpha(hasAny ? 1 : 0.4f);
        setChosen(*_picture, _isSelected && hasAny, GLOW_COLOR);
    }

    Tile _tile;
    int _quantity = 0;
    bool _isSelected = false;
    stage::Ref<stage::Shape> _light;
    stage::Ref<stage::Image> _picture;
    stage::Ref<stage::Text> _label;
};

} // namespace vadidadu
