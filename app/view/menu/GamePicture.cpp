#include "app/view/menu/GamePicture.h"

#include "app/AppState.h"
#include "stage/display/Image.h"

using namespace stage;

namespace menu
{

GamePicture::GamePicture(const std::string& no)
{
    const Assets& assets = *AppState::get().assets;
    const std::string name = "screenshot_" + no;
    if (assets.hasTexture(name))
    {
        add<Image>(assets.texture(name));
        return;
    }
    const auto glow = add<Image>(assets.texture("glow"));
    glow->setSize(WIDTH, HEIGHT);
    glow->setAlpha(0.35f);
    const auto bird = add<Image>(assets.texture("kestrel"));
    bird->setScale(110 / bird->height());
    bird->setPosition((WIDTH - bird->width()) / 2, (HEIGHT - bird->height()) / 2);
}

void GamePicture::setTint(Color tint)
{
    for (const auto& image : children())
        static_cast<Image&>(*image).setTint(tint);
}

} // namespace menu
