#pragma once

#include "app/view/base/BaseGame.h"
#include "app/view/base/BaseScreen.h"
#include "stage/display/Clip.h"

#include <functional>
#include <optional>
#include <vector>

// What is special about a game's how-to-play. Most games need no more than this, said by the activity:
//     howToPlay({.scale = 0.75f, .captionY = 0});
struct HowToPlay
{
    // How the practice board meets the player in a scene.
    struct Scene
    {
        // The board is started and takes touches; the next scene waits until it is solved.
        bool isPractice = false;
        // For a board without an end: this many gains (UPDATE_SCORE without a failure) solve the scene, and a
        // won level doesn't.
        int gainsToSolve = 0;
        // Leaves the board as the last scene left it, if the level is the same. Without it, a practice, the
        // first scene, and a scene with a level of its own begin with a new deal.
        bool goesOn = false;
        std::optional<int> level = {};
        std::function<void()> open = {};  // when the scene begins, after its deal
        std::function<void()> close = {}; // when it is left, by any way
    };

    int level = 1;          // of the practice board
    float scale = 1;        // of the whole board, about the middle of the stage
    double startsAfter = 0; // seconds between a deal and its start
    // The middle of the captions, which never leave the stage: 0 puts them at its upper edge. Without it they
    // stand at the lower one.
    std::optional<float> captionY = {};
    // The Play key's upper edge. Without it the key stands half way down.
    std::optional<float> playKeyY = {};
    // One for each caption. Without any, all scenes but the first and the last are practices.
    std::vector<Scene> scenes = {};
};

// The how-to-play: a few scenes, each with a caption from the data document, above a practice board on which
// the player tries what the caption says. Arrows, Play key and fades follow from the scenes.
//
// A game whose practice needs rules of its own derives from it and makes the board in initGameElements():
//     const auto game = practice<Game>({.level = 2});
class BaseInstruction : public BaseScreen
{
public:
    using Scene = HowToPlay::Scene;
    using BoardMaker = std::function<stage::Ref<BaseGame>()>;

    using BaseScreen::BaseScreen;
    BaseInstruction(stage::Ref<GameContent> content, BoardMaker makeBoard, HowToPlay how)
        : BaseScreen(std::move(content)), _makeBoard(std::move(makeBoard)), _how(std::move(how))
    {
    }

    // Shows the first scene. The activity calls it when the page has come in.
    void play();
    using GameNode::play; // sounds
    // Shows the next scene whether this one is solved or not; false when there is none. For tools.
    bool skipScene();

protected:
    virtual void initGameElements();
    // What the practice board reports. As a rule a success solves the scene and a failure deals it again.
    virtual void onLevelComplete(const stage::Event& event);
    virtual void onUpdateScore(const stage::Event& event);

    template <class Board> stage::Ref<Board> practice(HowToPlay how = {})
    {
        const auto board = stage::make<Board>(content());
        _how = std::move(how);
        setPractice(board);
        return board;
    }
    void scenes(std::vector<Scene> scenes) { _how.scenes = std::move(scenes); }

    // The player has done what the scene asks for: the board closes, and the next scene may come.
    void solve();
    // Deals the practice again and starts it, as soon as the board has finished what it is doing.
    void retry();
    int scene() const { return _scene; } // from 1; 0 before the first

    // A hand that shows where to press, again and again, until it is hidden.
    stage::Clip& hand();
    virtual void onTouchEnd(); // each time the hand has pressed

private:
    void initView() final;
    void initUI() final;

    void setPractice(stage::Ref<BaseGame> board);
    void initCaptions();
    void show(int scene);
    void closeScene();
    void dealFor(const Scene& scene);
    void startBoard();
    void updateButtons();
    void makeRoomForPlay();
    void leave();
    const Scene& current() const;
    int levelOf(const Scene& scene) const { return scene.level.value_or(_how.level); }
    bool isPractising() const;               // the scene waits for the player
    stage::Node* captionOf(int scene) const; // null when the document has none for it

    BoardMaker _makeBoard;
    HowToPlay _how;
    int _scene = 0;
    bool _isSolved = false;
    int _gains = 0;
    bool _isRead = false; // the caption has faded in
    stage::Steps::Handle _reading;
    stage::Steps::Handle _preparing; // until the practice board is started

    stage::Ref<BaseGame> _board;
    stage::Ref<stage::Node> _frame; // around it
    std::vector<stage::Ref<stage::Node>> _captions;
    stage::Ref<stage::Node> _gameContainer;
    stage::Ref<stage::Button> _prev, _next, _play;
    stage::Ref<stage::Clip> _hand;
};
