#pragma once

#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <string>

// Words on a dark rounded sheet in the middle of the screen: "No Possible Moves", "READY", "thinking" with a
// clip beside it. Touches go through it.
//     _notice = add<Notice>("No Possible Moves");     _notice->hide();     ...     _notice->appear();
class Notice : public stage::Node
{
public:
    struct Look
    {
        stage::Color color = 0xFFFF00;
        stage::Color background = stage::SHADE;
        float size = 48;                       // of the letters
        float padding = 50;                    // between the words and the edge of the sheet
        stage::Ref<stage::Node> sideNode = {}; // shown at the right of the words
    };
    Notice(std::string words, Look look);
    explicit Notice(std::string words) : Notice(std::move(words), Look{}) {}

    void setText(std::string words);

private:
    void arrange();

    Look _look;
    stage::Ref<stage::Shape> _sheet;
    stage::Ref<stage::Text> _words;
};
