#include "app/view/base/BaseScreen.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

void BaseScreen::create()
{
    initVariables();
    initView();
    initUI();
    initController();
}

void BaseScreen::choose(const char* event)
{
    setTouchable(false);
    raise(event);
}

Xml BaseScreen::uiTexts()
{
    const Xml texts = AppState::get().policy.child("ui").child("activity");
    const Xml locale = texts.child("locale", "language", Stage::get().language());
    return locale ? locale : texts;
}

void BaseScreen::addPaper(const GameContent::Paper& paper)
{
    add<TiledImage>(texture(paper.picture), Stage::WIDTH, Stage::get().height(), paper.color);
}

Ref<Button> BaseScreen::addButton(const std::string& caption, Rect area, Color color)
{
    const auto button = add<Button>(area.width, area.height, color);
    button->setPosition(area.x, area.y);
    button->setCaption(caption, {.size = 36, .hasShadow = true});
    return button;
}
