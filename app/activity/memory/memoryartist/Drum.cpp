/*
 * Builds a drum from a tinted button and a hidden beam of light, and animates both while its note
 * sounds. playNote() first calls rest(), then starts the swelling and the beam so that they end
 * together after SOUND_TIME. The beam's visibility doubles as the state behind isSounding(), so it
 * has to be hidden whenever a note ends.
 */
#include "app/activity/memory/memoryartist/Drum.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

using namespace stage;

namespace memoryartist
{

namespace
{

constexpr Color COLORS[] = {0xF0533E, 0xFFF21F, 0xB482B9, 0x76A3D7, 0xC4C118};
constexpr Rect HEAD = {49, 17, 94, 17}; // in the drum's picture

} // namespace

Drum::Drum(Ref<GameContent> content, int number)
    : GameNode(std::move(content)), _note("note_" + std::to_string(number + 1))
{
    const std::string name = "drum_" + std::to_string(number + 1);
    // The number must be from 0 to 4, as there are five colours; names and notes count from 1.
    const Color color = COLORS[number];
    const auto face = make<Node>();
    face->add<Image>(texture("drum_body"))->setTint(color);
    face->add<Image>(texture("item_drum"));
    face->add<Shape>()->ellipse(HEAD, {.color = color});
    face->alignPivot(0.5f, 1);
    _key = add<Button>(Ref<Node>(face));
    _key->setName(name);

    _beam = add<Quad>(HEAD.width, 1, color);
    _beam->setCornerAlphas({.bottomLeft = 0, .bottomRight = 0});
    _beam->setName("beam_" + name);
    _beam->setTouchable(false);
    _beam->hide();
}

void Drum::playNote()
{
    constexpr double SWELL_TIME = 0.06, SHRINK_TIME = 0.03;
    // Stops what is left of an earlier note, whose end would otherwise hide the new beam too soon.
    rest();
    play(_note);
    // The drum swells while its beam shows, to tell it from other drums that the beam may cover.
    _key->face().tween(SWELL_TIME, {.scale = 1.15f});
    // Starts at 0.17 seconds and ends at 0.2, together with the beam.
    _key->face().tween(SHRINK_TIME, {.scale = 1, .ease = Ease::QUAD_IN, .delay = SOUND_TIME - SHRINK_TIME});

    const float height = Stage::get().height();
    _beam->setHeight(1);
    // The origin is at the drum's foot, so the picture's top lies at minus its height. The head's
    // middle is 25.5 below that top.
    _beam->setPosition(-HEAD.width / 2, HEAD.center().y - texture("item_drum")->height());
    _beam->show();
    // The beam moves up as fast as it grows, so its lower end stays on the head.
    _beam->tween(SOUND_TIME, {.dy = -height, .height = height, .then = [this] { _beam->hide(); }});
}

void Drum::rest()
{
    _key->face().stopTweens();
    _key->face().setScale(1);
    _beam->stopTweens();
    _beam->hide();
}

} // namespace memoryartist
