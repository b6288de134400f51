#pragma once

#include "app/view/base/BaseGame.h"
#include "app/view/base/BaseScreen.h"

#include <functional>
#include <optional>
#include <vector>

// The how-to-play: a few scenes, each with a caption from the data document, above a practice board on which
// the player tries what the caption says. A game derives from it and says in initGameElements() which board:
//     practice<Game>({.scale = 0.75f});
// That makes three scenes: look at it, try it, go and play. A game with others names them after it, with
// scenes(). The arrows, the Play key and the fades follow from that.
class BaseInstruction : public BaseScreen
{
public:
    // How the board meets the player in a scene.
    struct Scene
    {
        // The board is started and takes touches; the next scene waits until it is solved.
        bool isPractice = false;
        // The board stays as the scene before left it. Otherwise a practice, and the first scene, have it
        // dealt afresh if it has been played on.
        bool goesOn = false;
        std::function<void()> open = {};  // when the scene has come in, whatever else it shows
        std::function<void()> close = {}; // when it is left, by any way
    };

    using BaseScreen::BaseScreen;

    // Shows the first scene. The activity calls it when the page has come in.
    void play();
    using GameNode::play; // sounds

protected:
    virtual void initGameElements() {}
    // What the practice board reports. As a rule a success solves the scene and a failure deals it anew.
    virtual void onLevelComplete(const stage::Event& event);
    virtual void onUpdateScore(const stage::Event& event) {}

    struct Practice
    {
        int level = 1;
        float scale = 1;
        double startsAfter = 0; // seconds between the deal and its start
    };
    template <class Board> stage::Ref<Board> practice(Practice practice = {})
    {
        const auto board = stage::make<Board>(content());
        setPractice(board, practice);
        return board;
    }
    void scenes(std::vector<Scene> scenes) { _scenes = std::move(scenes); }

    // The player has done what the scene asks for: the board closes, and the next scene may come.
    void solve();
    // Deals the practice anew and starts it.
    void retry();
    int scene() const { return _scene; } // from 1; 0 before the first

    // Where the captions' middle and the Play key's upper edge are; without them the captions stand at the
    // lower edge of the stage and the key half way down.
    std::optional<float> _captionY, _playY;

private:
    void initView() final;
    void initUI() final;

    void setPractice(stage::Ref<BaseGame> board, Practice practice);
    void initCaptions();
    void show(int scene);
    void closeScene();
    void startBoard();
    void updateButtons();
    void leave();
    const Scene& current() const;
    bool isPractising() const; // the scene waits for the player
    stage::Node* captionOf(int scene) const; // null when the document has none for it

    std::vector<Scene> _scenes = {{}};
    int _scene = 0;
    bool _isSolved = false;
    bool _isRead = false; // the caption has faded in
    stage::Steps::Handle _reading;

    stage::Ref<BaseGame> _board;
    Practice _practice;
    std::vector<stage::Ref<stage::Node>> _captions;
    stage::Ref<stage::Node> _gameContainer;
    stage::Ref<stage::Button> _prev, _next, _play;
};
