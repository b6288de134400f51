#pragma once

#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"
#include "stage/display/Quad.h"

namespace memoryartist
{

// One of the drums, each with a colour and a note of its own. Positioned by the middle of its foot.
class Drum : public GameNode
{
public:
    static constexpr double SOUND_TIME = 0.2; // how long the drum swells and its beam shows

    // The first drum has the number 0.
    Drum(stage::Ref<GameContent> content, int number);

    // Plays its note, and shoots a beam of light up from its head.
    void playNote();
    bool isSounding() const { return _beam->isVisible(); }
    void rest(); // ends the swelling and the beam at once
    void onTapped(std::function<void()> listener) { _key->onTriggered(std::move(listener)); }

private:
    std::string _note;
    stage::Ref<stage::Button> _key;
    stage::Ref<stage::Quad> _beam;
};

} // namespace memoryartist
