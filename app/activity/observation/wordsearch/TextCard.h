/*
 * Shows a word on a plaque and remembers whether it has been found. The text node is also the
 * store of the word, so word() returns what the card shows. Once found, a card stays found; Game
 * makes new cards for each deal.
 */
#pragma once

#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace wordsearch
{

// A word to find, on a plaque of the list beside the letters.
class TextCard : public stage::Node
{
public:
    // HEIGHT includes the lower edge, so the face and the word have the upper 51.
    static constexpr float WIDTH = 280, HEIGHT = 56;

    explicit TextCard(const std::string& word)
        : _plaque(add<stage::Shape>()),
          _word(add<stage::Text>(word,
                                 stage::TextStyle{.size = 36,
                                                  .color = stage::BLACK,
                                                  .width = WIDTH,
                                                  .height = HEIGHT - EDGE_HEIGHT,
                                                  .align = stage::Align::CENTER,
                                                  .alignY = stage::AlignY::MIDDLE}))
    {
        fill({.color = stage::WHITE, .toColor = 0xFFEBC2}, 0xB57A3C);
    }

    std::string word() const { return _word->text(); }
    bool isFound() const { return _isFound; }
    void markFound()
    {
        _isFound = true;
        fill({.color = 0x5861A9}, 0x363D7C);
        _word->setColor(stage::WHITE);
    }

private:
    static constexpr float EDGE_HEIGHT = 5; // of the lower edge, which makes the plaque look thick

    // Draws the edge first, 5 lower than the face, which then covers all but a strip at the
    // bottom. Both are 51 high, so the radius of 25.5 rounds their ends to half circles. Clearing
    // first lets markFound repaint the same shape.
    void fill(stage::Fill face, stage::Color edge)
    {
        const auto corners = stage::Radii::all((HEIGHT - EDGE_HEIGHT) / 2);
        _plaque->clear()
            .rect({0, EDGE_HEIGHT, WIDTH, HEIGHT - EDGE_HEIGHT}, {.color = edge}, corners)
            .rect({0, 0, WIDTH, HEIGHT - EDGE_HEIGHT}, face, corners);
    }

    // Members are initialized in the order of declaration, and each is added as it is made: with
    // these two swapped, the plaque would cover the word.
    stage::Ref<stage::Shape> _plaque;
    stage::Ref<stage::Text> _word;
    bool _isFound = false;
};

} // namespace wordsearch
