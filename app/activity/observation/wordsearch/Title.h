/*
 * Writes the name of the game for the title picture, each letter as a text on a picture of a tile,
 * and then scales and places the row as a whole.
 */
#pragma once

#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace wordsearch
{

// The name of the game in letter tiles.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float MARGIN = 20;       // below the tiles
        constexpr float FACE_HEIGHT = 122; // of a tile, as seen from the front
        addBackground();
        const auto picture = texture("letter_tile");
        float x = 0;
        for (const char letter : std::string("WORD SEARCH"))
        {
            if (letter != ' ')
            {
                const auto tile = _screenshot->add<stage::Image>(picture);
                tile->setX(x);
                // The text is a child of its tile and so moves with it. It is centred in the upper
                // 122 only, not in the whole picture.
                tile->add<stage::Text>(std::string{letter},
                                       stage::TextStyle{.size = 88,
                                                        .color = stage::BLACK,
                                                        .width = picture->width(),
                                                        .height = FACE_HEIGHT,
                                                        .align = stage::Align::CENTER,
                                                        .alignY = stage::AlignY::MIDDLE});
            }
            // Outside the condition, so the space is as wide as a tile: the S of SEARCH has index
            // 5 and stands at 5 widths.
            x += picture->width();
        }
        _screenshot->setScale(0.85f);
        // Comes after the loop because the pivot depends on the size of the whole row. With it in
        // the middle of the bottom edge, the position below says where the tiles stand: 20 above a
        // quarter of the stage height.
        _screenshot->alignPivot(0.5f, 1);
        _screenshot->setPosition(stage::Stage::WIDTH / 2, stage::Stage::get().height() / 4 - MARGIN);
    }
};

} // namespace wordsearch
