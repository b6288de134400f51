/*
 * Shows one of two page objects beside a menu: one for the overall index, the other shared by all
 * categories and refilled for whichever is chosen. Each menu key leads to choosePage(), which
 * remembers the name, marks the key and updates the page it shows. open() goes through the same
 * method, so a page that is opened again has current scores.
 */
#include "app/view/analyzer/Analyzer.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace analyzer
{

namespace
{

constexpr Color BG_COLOR = 0x005235;
// Tells the overall page from the categories in choosePage(), so no category may have this name.
constexpr const char* OVERALL_PAGE = "bpi";

struct MenuEntry
{
    const char* name;
    const char* caption;
};
// In the order of the menu. Apart from the first, the names are passed on to CategoryBPI as
// categories, so they must match those in the catalogue and the learning store.
constexpr MenuEntry MENU_ENTRIES[] = {{OVERALL_PAGE, "Overall BPI"},  {"attention", "Attention"},
                                      {"composition", "Composition"}, {"imagination", "Imagination"},
                                      {"memory", "Memory"},           {"observation", "Observation"},
                                      {"reasoning", "Reasoning"},     {"spaceperception", "Space Perception"},
                                      {"thinking", "Thinking"}};

} // namespace

Analyzer::Analyzer() : _currMenu(OVERALL_PAGE)
{
    const float height = Stage::get().height();
    add<TiledImage>(AppState::get().assets->texture("paper"), Stage::WIDTH, height, BG_COLOR);
    add<Quad>(Stage::WIDTH, height, LIGHT)->setCornerAlphas({0.18f, 0.04f, 0.02f, 0});
    add<Quad>(Stage::WIDTH, height, SHADE)->setCornerAlphas({0, 0.1f, 0.1f, 0.3f});
    // Added before title and menu, so that these lie above the pages when a page scrolls beneath
    // them.
    const auto pages = add<Node>();
    pages->setPosition(MenuKey::WIDTH, TITLE_HEIGHT);
    _overall = pages->add<Overall>();
    _category = pages->add<CategoryBPI>();
    addTitle();
    addMenu();
}

void Analyzer::addTitle()
{
    constexpr float STRIP_HEIGHT = 4;
    const auto title = add<Text>("Brain Performance Analyzer",
                                 TextStyle{.size = 36,
                                           .width = Stage::WIDTH,
                                           .height = TITLE_HEIGHT - STRIP_HEIGHT,
                                           .align = Align::CENTER,
                                           .alignY = AlignY::MIDDLE,
                                           .hasShadow = true});
    // The title is as wide as the stage, so it mustn't take touches meant for other nodes.
    title->setTouchable(false);
    // Reaches beyond both sides of the stage by the same amount, hence the doubled width and the
    // negative x.
    add<Quad>(Stage::WIDTH + 2 * Stage::OUT_OF_SIGHT, STRIP_HEIGHT, MenuKey::COLOR)
        ->setPosition(-Stage::OUT_OF_SIGHT, TITLE_HEIGHT - STRIP_HEIGHT);
    const auto shadow = add<Quad>(Stage::WIDTH, 12.f, SHADE);
    shadow->setY(TITLE_HEIGHT);
    shadow->setCornerAlphas({0.35f, 0.35f, 0, 0});
    shadow->setTouchable(false);

    const auto face = make<Node>();
    // Invisible, but makes the whole corner above the menu part of the key, not just icon and
    // word.
    face->add<Quad>(MenuKey::WIDTH, TITLE_HEIGHT, WHITE, 0.f);
    const auto icon = face->add<Image>(AppState::get().assets->texture("icon_close"));
    // Brings the icon to a height of 36, whatever size the texture has: one 72 high gets a scale
    // of 0.5.
    icon->setScale(36 / icon->height());
    icon->alignPivot();
    icon->setPosition(TITLE_HEIGHT / 2, (TITLE_HEIGHT - STRIP_HEIGHT) / 2);
    face->add<Text>("CLOSE",
                    TextStyle{.size = 28,
                              .height = TITLE_HEIGHT - STRIP_HEIGHT,
                              .alignY = AlignY::MIDDLE,
                              .hasShadow = true})
        ->setX(TITLE_HEIGHT);
    add<Button>(Ref<Node>(face))->onTriggered([this] { raise("cancel"); });
}

void Analyzer::addMenu()
{
    constexpr float PADDING = 4;
    const auto menu =
        add<Scroller>(MenuKey::WIDTH, Stage::get().height() - TITLE_HEIGHT, ScrollerLayout{.gapY = PADDING});
    menu->setY(TITLE_HEIGHT);
    for (const auto& [name, caption] : MENU_ENTRIES)
    {
        const auto key = make<MenuKey>(name, caption);
        // Captures the name by value. It is a pointer to a string literal, so it stays valid after
        // the loop.
        key->onTriggered([this, name] { choosePage(name); });
        menu->addItem(key);
        _menuKeys.push_back(key);
    }
}

void Analyzer::open()
{
    // Fills the page before it appears, so that old scores don't show first.
    choosePage(_currMenu);
    appear();
    Stage::get().ignoreSecondTap();
}

void Analyzer::choosePage(const std::string& name)
{
    // open() passes `_currMenu` itself, so this can be a self-assignment, which std::string
    // allows.
    _currMenu = name;
    for (const auto& key : _menuKeys)
        key->setCurrent(key->name() == name);
    const bool isOverall = name == OVERALL_PAGE;
    _overall->setVisible(isOverall);
    _category->setVisible(!isOverall);
    // Updates just the visible page. The hidden one may be out of date, but is updated when it is
    // chosen.
    if (isOverall)
        _overall->update();
    else
        _category->update(name);
}

} // namespace analyzer
