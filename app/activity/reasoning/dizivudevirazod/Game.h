#pragma once

#include "app/activity/reasoning/dizivudevirazod/Post.h"
#include "app/activity/reasoning/dizivudevirazod/Problem.h"
#include "app/activity/reasoning/dizivudevirazod/SeedBag.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace dizivudevirazod
{

// Bags of seeds on a shelf, posts to plant them on, and the rules for it. When all posts are taken, the
// player may submit the row.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void prepare(int level) override;

private:
    static constexpr int EMPTY = -1;

    void addPosts();
    void addRules();
    void addBags();
    void addSubmitKey();
    void drop(SeedBag& bag);
    void bringHome(SeedBag& bag);
    void submit();

    std::vector<std::string> _seedNames;
    std::optional<Problem> _problem;
    Row _row; // EMPTY where nothing stands

    std::vector<stage::Ref<Post>> _posts;
    std::vector<stage::Ref<SeedBag>> _bags; // by their places on the shelf
    stage::Ref<stage::Button> _submit;
};

} // namespace dizivudevirazod
