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
        : Button(SIZE, SIZE, stage::WHITE, 0.1f), _tile(tile), _picture(add<stage::Image>(std::move(picture)))
    {
        constexpr float LABEL_SIZE = 60;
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
        show();
    }
    void setSelected(bool isSelected)
    {
        _isSelected = isSelected;
        show();
    }

private:
    // What is used up is pale and doesn't glow.
    void show()
    {
        const bool isLeft = _quantity > 0;
        _picture->setAlpha(isLeft ? 1 : 0.4f);
        setChosen(*_picture, _isSelected && isLeft, 0xFFFF80);
    }

    Tile _tile;
    int _quantity = 0;
    bool _isSelected = false;
    stage::Ref<stage::Image> _picture;
    stage::Ref<stage::Text> _label;
};

} // namespace vadidadu
