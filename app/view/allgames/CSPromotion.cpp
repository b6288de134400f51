/*
 * Assembles a tile face from a coloured ground, an animated clip and a caption image, and makes it
 * a button that opens a web page.
 */
#include "app/view/allgames/CSPromotion.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "stage/Stage.h"
#include "stage/display/Clip.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace allgames
{

namespace
{

constexpr float WIDTH = 240;
constexpr float HEIGHT = 180;

Ref<Node> makeFace()
{
    const Assets& assets = *AppState::get().assets;
    const auto face = make<Node>();
    face->add<Quad>(WIDTH, HEIGHT, 0xD9E021);
    const auto cat = face->add<Clip>(assets.textures("cat00"), 30.f);
    cat->setPosition((WIDTH - cat->width()) / 2, 10);
    const auto caption = face->add<Image>(assets.texture("icon_newapp"));
    // Centred, with its lower edge on the tile's lower edge, whatever size the texture has.
    caption->setPosition((WIDTH - caption->width()) / 2, HEIGHT - caption->height());
    return face;
}

} // namespace

CSPromotion::CSPromotion() : Button(makeFace())
{
    setPivot(WIDTH / 2, HEIGHT / 2);
    // Looks up the page's address at the time of the tap, so the settings needn't hold it when the
    // tile is made.
    onTriggered([] { Stage::get().openPage(ResourceManager::getInstance().settings()["promotedPage"]); });
}

} // namespace allgames
