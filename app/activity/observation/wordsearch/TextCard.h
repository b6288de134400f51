#pragma once

#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace wordsearch
{

// A word to find, as the list beside the letters shows it.
class TextCard : public stage::Node
{
public:
    static constexpr float WIDTH = 280, HEIGHT = 56;

    explicit TextCard(const std::string& word)
        : _ground(add<stage::Shape>()),
          _word(add<stage::Text>(word,
                                 stage::TextStyle{.size = 36,
                                                  .color = stage::BLACK,
                                                  .width = WIDTH,
                                                  .height = HEIGHT,
                                                  .align = stage::Align::CENTER,
                                                  .alignY = stage::AlignY::MIDDLE}))
    {
        fill({.color = stage::WHITE, .toColor = 0xDCDFF2});
    }

    std::string word() const { return _word->text(); }
    bool isFound() const { return _isFound; }
    void update() // it is found
    {
        _isFound = true;
        fill({.color = 0x5861A9});
        _word->setColor(stage::WHITE);
    }

private:
    void fill(stage::Fill fill)
    {
        _ground->clear().rect({0, 0, WIDTH, HEIGHT}, fill, stage::Radii::all(HEIGHT / 2));
    }

    stage::Ref<stage::Shape> _ground;
    stage::Ref<stage::Text> _word;
    bool _isFound = false;
};

} // namespace wordsearch
