/*
 * Gives pages their common frame: create() clips the page to the stage and runs the init steps in
 * a fixed order. It must be called after construction, as virtual calls from a constructor
 * wouldn't reach a subclass's initView(). The other methods are helpers for building and leaving a
 * page.
 */
#include "app/view/base/BaseScreen.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"
#include "stage/display/TiledImage.h"

using namespace stage;

void BaseScreen::create()
{
    setClip(Rect{0, 0, Stage::WIDTH, Stage::get().height()}); // nothing juts out of the page while it slides
    initVariables();
    initView();
    initUI();
    initController();
}

void BaseScreen::choose(const char* event)
{
    // Comes before the event, so that a further tap can't choose again while the listener changes
    // pages.
    setTouchable(false);
    raise(event);
}

Xml BaseScreen::uiTexts()
{
    const Xml texts = AppState::get().policy.child("ui").child("activity");
    const Xml locale = texts.child("locale", "language", Stage::get().language());
    // Falls back to the general texts if there are none for the language.
    return locale ? locale : texts;
}

Ref<Texture> BaseScreen::sharedTexture(std::string_view name)
{
    return AppState::get().assets->texture(name);
}

void BaseScreen::addPaper(const GameContent::Paper& paper)
{
    const float height = Stage::get().height();
    add<TiledImage>(texture(paper.picture), Stage::WIDTH, height, paper.color);
    const auto light = add<Quad>(Stage::WIDTH, height);
    light->setColors({LIGHT, LIGHT, SHADE, SHADE});
    light->setCornerAlphas({0.2f, 0.05f, 0.1f, 0.35f});
}

Ref<Button> BaseScreen::addButton(const std::string& caption, Rect area, Color color)
{
    const auto button = add<Button>(area.width, area.height, color);
    button->setPosition(area.x, area.y);
    button->setCaption(caption, {.size = 36, .hasShadow = true});
    return button;
}
