#pragma once

#include "app/activity/reasoning/dizivudevirazod/Post.h"
#include "app/activity/reasoning/dizivudevirazod/Problem.h"
#include "app/activity/reasoning/dizivudevirazod/SeedBag.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace dizivudevirazod
{

// Bags of seeds on a shelf, posts to plant them on, and the rules for their places. When all posts are
// taken, the player may submit the row.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void initViews() override;
    void prepare(int level) override;

private:
    static constexpr int EMPTY = -1;

    void addPosts();
    void addRules();
    void addBags();
    void addSubmitKey();
    void drop(SeedBag& bag);
    void returnToShelf(SeedBag& bag);
    void submit();

    std::vector<std::string> _seedNames;
    std::optional<Problem> _problem;
    Row _row; // EMPTY for a post without a seed

    stage::Ref<stage::Node> _problemLayer; // what changes with the problem
    std::vector<stage::Ref<Post>> _posts;
    std::vector<stage::Ref<SeedBag>> _bags; // in the order of their places on the shelf
    stage::Ref<stage::Button> _submit;
};

} // namespace dizivudevirazod
