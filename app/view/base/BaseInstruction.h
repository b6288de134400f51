#pragma once

#include "app/view/base/BaseGame.h"
#include "app/view/base/BaseScreen.h"
#include "stage/display/Clip.h"

#include <functional>
#include <optional>
#include <vector>

// What is special about a game's how-to-play. Most games need no more than a line in their activity:
//     howToPlay({.scale = 0.75f, .captionY = 0});
struct HowToPlay
{
    // What the practice board does in one scene.
    struct Scene
    {
        // In a practice the board takes touches, and the next scene waits until this one is solved.
        bool isPractice = false;
        // For a board whose level never ends: the scene is solved by this many gains (UPDATE_SCORE without a
        // failure), not by a won level.
        int gainsToSolve = 0;
        // The first scene, each practice and each scene with its own `level` begin with a new deal; the
        // others keep the board as it is. If this is true, only a change of the level brings a new deal.
        bool keepsBoard = false;
        std::optional<int> level = {};
        std::function<void()> open = {};  // called when the scene begins, after its deal
        std::function<void()> close = {}; // called when the player leaves the scene
    };

    int level = 1;          // of the practice board
    float scale = 1;        // of the whole board, about the middle of the stage
    double startsAfter = 0; // seconds between a deal and its start
    // The y of the captions' middle, limited so that the captions stay on the stage: 0 puts them at the upper
    // edge. By default they are at the lower edge.
    std::optional<float> captionY = {};
    // The y of the Play key's upper edge. By default the key is half-way down the stage.
    std::optional<float> playKeyY = {};
    // One scene for each caption. If empty, all scenes but the first and the last are practices.
    std::vector<Scene> scenes = {};
};

// The how-to-play: a few scenes, each with a caption from the data document, and a practice board on which
// the player tries what the caption says. Arrows, Play key and fades need no code in a game.
//
// A game whose practice has its own rules derives from this class and makes the board in initGameElements():
//     const auto game = practice<Game>({.level = 2});
class BaseInstruction : public BaseScreen
{
public:
    using Scene = HowToPlay::Scene;
    using BoardMaker = std::function<stage::Ref<BaseGame>()>;

    using BaseScreen::BaseScreen;
    BaseInstruction(stage::Ref<GameContent> content, BoardMaker makeBoard, HowToPlay settings)
        : BaseScreen(std::move(content)), _makeBoard(std::move(makeBoard)), _howToPlay(std::move(settings))
    {
    }

    // Shows the first scene. The activity calls it when the page has come in.
    void play();
    using GameNode::play; // for sounds
    // Shows the next scene, whether this one is solved or not. Returns false when there is none. For tools.
    bool skipScene();

protected:
    virtual void initGameElements();
    // Called with what the board reports. By default a won level or enough gains solve the scene, and a lost
    // level is dealt again.
    virtual void onLevelComplete(const stage::Event& event);
    virtual void onUpdateScore(const stage::Event& event);

    template <class Board> stage::Ref<Board> practice(HowToPlay settings = {})
    {
        const auto board = stage::make<Board>(content());
        _howToPlay = std::move(settings);
        setPractice(board);
        return board;
    }
    void scenes(std::vector<Scene> scenes) { _howToPlay.scenes = std::move(scenes); }

    // Call it when the player has done what the scene asks for. Closes the board and offers the next scene.
    void solve();
    // Deals the practice again and starts it, as soon as the board has handled the current event.
    void retry();
    int scene() const { return _scene; } // from 1; 0 before the first

    // A hand that shows where to press, again and again, until it is hidden.
    stage::Clip& hand();
    virtual void onTouchEnd(); // called each time the hand has pressed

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
    void makeRoomForPlayKey();
    void leave();
    const Scene& current() const;
    int levelOf(const Scene& scene) const { return scene.level.value_or(_howToPlay.level); }
    bool isPractising() const;               // whether the scene waits for the player
    stage::Node* captionOf(int scene) const; // null for a scene without a caption

    BoardMaker _makeBoard;
    HowToPlay _howToPlay;
    int _scene = 0;
    bool _isSolved = false;
    int _gainCount = 0;
    bool _isCaptionShown = false;
    stage::Steps::Handle _captionFadeIn;
    stage::Steps::Handle _boardStart; // waits until the practice board can be started

    stage::Ref<BaseGame> _board;
    stage::Ref<stage::Node> _frame; // holds the board
    std::vector<stage::Ref<stage::Node>> _captions;
    stage::Ref<stage::Node> _gameContainer;
    stage::Ref<stage::Button> _prev, _next, _playKey;
    stage::Ref<stage::Clip> _hand;
};
