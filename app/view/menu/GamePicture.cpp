/*
 * Shows a game's picture as soon as its texture is there, and a placeholder until then. The
 * constructor tries showScene() first; if that fails, it shows the bird and tries again every 0.1
 * seconds until a try succeeds and cancels the timer.
 */
#include "app/view/menu/GamePicture.h"

#include "app/AppState.h"
#include "stage/display/Image.h"

using namespace stage;

namespace menu
{

GamePicture::GamePicture(const std::string& gameNumber) : _sceneName("screenshot_" + gameNumber)
{
    if (showScene())
        return;
    showBird();
    _loadingCheck = every(0.1,
                          [this]
                          {
                              if (showScene())
                                  _loadingCheck.cancel();
                          });
}

bool GamePicture::showScene()
{
    const Assets& scenes = *AppState::get().gamePictures;
    if (!scenes.hasTexture(_sceneName))
        return false;
    // Takes away the bird and its glow, if they were shown.
    removeChildren();
    add<Image>(scenes.texture(_sceneName))->setTint(_tint);
    return true;
}

void GamePicture::showBird()
{
    const Assets& assets = *AppState::get().assets;
    const auto glow = add<Image>(assets.texture("glow"));
    glow->setSize(WIDTH, HEIGHT);
    glow->setAlpha(0.35f);
    const auto bird = add<Image>(assets.texture("kestrel"));
    bird->setScale(110 / bird->height());
    bird->setPosition((WIDTH - bird->width()) / 2, (HEIGHT - bird->height()) / 2);
}

void GamePicture::setTint(Color tint)
{
    // Kept for a scene that loads later, which showScene() tints with it.
    _tint = tint;
    // The cast requires that all children are Images, so a child of another type must not be
    // added.
    for (const auto& image : children())
        static_cast<Image&>(*image).setTint(tint);
}

} // namespace menu
