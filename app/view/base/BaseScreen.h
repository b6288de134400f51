#pragma once

#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"
#include "stage/text/Text.h"

// A full-screen page of an activity: title, how-to-play, level-out, game over. It is built in four phases,
// and tells its activity by choose() which button the player has pressed to leave.
class BaseScreen : public GameNode
{
public:
    static constexpr const char* SUBMIT = "submit";
    static constexpr const char* CANCEL = "cancel";

    using GameNode::GameNode;
    void create(); // runs the four phases below; make<T>() calls it

protected:
    virtual void initVariables() {}
    virtual void initView() {}
    virtual void initUI() {}
    virtual void initController() {}

    // Raises the event of a button and takes no more touches.
    void choose(const char* event);
    // The words that all activities share, from the policy document: in the player's language, if they are
    // translated.
    static stage::Xml uiTexts();
    // A picture that all games share, even if this game has its own by that name.
    static stage::Ref<stage::Texture> sharedTexture(std::string_view name);
    // Covers the screen with paper that is lit from the upper left.
    void addPaper(const GameContent::Paper& paper);
    stage::Ref<stage::Button> addButton(const std::string& caption, stage::Rect area, stage::Color color);
};
