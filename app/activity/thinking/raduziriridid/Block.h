#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace raduziriridid
{

// A stone of the pyramid. It is hollow, for the player to write in it, until its answer is revealed.
class Block : public GameNode
{
public:
    static constexpr float WIDTH = 146, HEIGHT = 98;

    // `floorSize` is how many stones its floor has; floors next to each other differ in colour.
    Block(stage::Ref<GameContent> content, int correctAnswer, int floorSize);

    bool isHollow() const { return _isHollow; }
    const std::string& writing() const { return _writing; }
    void write(std::string text);
    bool isRight() const;
    void reveal();

private:
    int _correctAnswer;
    bool _isHollow = true;
    std::string _writing;
    std::string _solidStone;
    stage::Ref<stage::Image> _stone;
    stage::Ref<stage::Text> _numberText;
};

} // namespace raduziriridid
