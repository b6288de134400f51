#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace raduziriridid
{

// A stone of the pyramid. It is blank, for the player to write a number on, until its answer is revealed.
class Block : public GameNode
{
public:
    static constexpr float WIDTH = 146, HEIGHT = 98;

    // `floorSize` is how many stones its floor has. Floors of an even and an odd size differ in colour.
    Block(stage::Ref<GameContent> content, int correctAnswer, int floorSize);

    bool isBlank() const { return _isBlank; }
    const std::string& writing() const { return _writing; }
    void write(std::string text);
    bool isRight() const;
    void reveal();

private:
    int _correctAnswer;
    bool _isBlank = true;
    std::string _writing;
    std::string _revealedPictureName;
    stage::Ref<stage::Image> _stone;
    stage::Ref<stage::Text> _numberText;
};

} // namespace raduziriridid
