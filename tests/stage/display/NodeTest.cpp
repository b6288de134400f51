/*
 * Checks the node tree without a stage: child order, measured bounds, pivots, sizes, a change of
 * parent, hit testing and events. Each test builds a small tree with make and add, moves or turns
 * its nodes, and compares the outcome with numbers worked out by hand. Plain nodes have no area of
 * their own, so the helper types supply one. The steps within a test build on each other: a
 * transform set early still applies to the later expectations until it is set again.
 */
#include "stage/Stage.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// A node that has a size, but draws nothing.
struct Box : Node
{
    Box(float width, float height) : extent{width, height} {}
    // The area starts at the node's own origin, so its position is its upper left corner until a
    // pivot, a turn or a mirroring scale comes in.
    Rect ownBounds() const override { return {0, 0, extent.width, extent.height}; }
    Size extent;
};

// A box that changes its size, not its scale, when a size is set.
struct Field : Box
{
    using Box::Box;
    void setSize(float width, float height) override { extent = {width, height}; }
    // Leaves the scale out, as setSize does, so a size that is read can be set again without
    // changing anything.
    Size size() const override { return extent; }
};

// Compares with a tolerance, because PI / 2 and its sine and cosine are rounded and the corners
// miss whole numbers by a little.
void expectRect(const Rect& actual, const Rect& expected)
{
    EXPECT_NEAR(actual.x, expected.x, 1e-3);
    EXPECT_NEAR(actual.y, expected.y, 1e-3);
    EXPECT_NEAR(actual.width, expected.width, 1e-3);
    EXPECT_NEAR(actual.height, expected.height, 1e-3);
}

TEST(NodeTest, KeepsChildrenInOrderThroughEveryMove)
{
    const Ref<Node> parent = make<Node>(), otherParent = make<Node>();
    for (const char* name : {"a", "b", "c", "d"})
        parent->add<Node>()->setName(name);
    const auto childNames = [](const Node& node)
    {
        std::string names;
        for (const auto& child : node.children())
            names += child->name();
        return names;
    };
    // The top is the end of the list and the back is its start, so a child at the end lies over
    // its siblings.
    parent->find("a")->toTop();
    EXPECT_EQ(childNames(*parent), "bcda");
    parent->find("d")->toBack();
    EXPECT_EQ(childNames(*parent), "dbca");
    // The index counts after the child has been taken out: without d the list is b, c, a, and
    // index 2 puts d between c and a.
    parent->find("d")->setIndex(2);
    EXPECT_EQ(childNames(*parent), "bcda");
    // Adding a child to the parent it already has moves it to the end and doesn't list it twice.
    parent->add(Ref<Node>(parent->find("b")));
    EXPECT_EQ(childNames(*parent), "cdab");
    // An index beyond the end means the end. Adding to another parent also takes the child out of
    // its old one.
    otherParent->addAt(*parent->find("d"), 99);
    otherParent->addAt(*parent->find("a"), 0);
    EXPECT_EQ(childNames(*parent), "cb");
    EXPECT_EQ(childNames(*otherParent), "ad");
    // A node can't take in its own parent, as the tree would become a ring. The refusal has to
    // come before anything is moved, so the order is checked once more.
    EXPECT_THROW(otherParent->find("a")->addAt(*otherParent, 0), std::logic_error);
    EXPECT_EQ(childNames(*otherParent), "ad");
}

TEST(NodeTest, MeasuresAfterAllTransforms)
{
    const Ref<Node> parent = make<Node>();
    const Ref<Node> group = parent->add<Node>();
    const Ref<Box> box = group->add<Box>(100.f, 50.f);
    box->setPosition(10, 20);
    expectRect(group->bounds(), {10, 20, 100, 50});

    // A quarter turn takes (x, y) to (-y, x), as y points down. The box spans x 10 to 110 and y 20
    // to 70, which become y 10 to 110 and x -70 to -20.
    group->setRotation(PI / 2);
    expectRect(group->bounds(), {-70, 10, 50, 100});
    group->setScale(-2, 1); // mirrored first, then rotated
    expectRect(group->bounds(), {-70, -220, 50, 200});
    group->setPosition(500, 300);
    expectRect(group->bounds(), {430, 80, 50, 200});
    // Measures an ancestor in the coordinates of its descendant, which undoes the scale, the
    // rotation and both positions.
    expectRect(parent->boundsIn(*box), {0, 0, 100, 50});

    // A hidden child counts, but a child without a size doesn't.
    group->setRotation(0);
    group->setScale(1);
    group->setPosition(0, 0);
    group->add<Box>(1.f, 1.f)->hide();
    group->add<Node>()->setPosition(-999, -999);
    expectRect(group->bounds(), {0, 0, 110, 70});
    // The clip cuts the measured area {0, 0, 110, 70} down to what both share: x from 50 to 110
    // and y from 0 to 30.
    group->setClip(Rect{50, 0, 1000, 30});
    expectRect(group->bounds(), {50, 0, 60, 30});
}

TEST(NodeTest, TurnsAndScalesAboutThePivot)
{
    const Ref<Node> parent = make<Node>();
    const Ref<Box> box = parent->add<Box>(100.f, 50.f);
    // Without arguments the pivot goes to the middle, (50, 25). The position then says where the
    // middle lies, so the left edge is at 200 - 50 = 150.
    box->alignPivot();
    box->setPosition(200, 100);
    expectRect(box->bounds(), {150, 75, 100, 50});
    box->setScale(2);
    box->setRotation(PI / 2);
    expectRect(box->bounds(), {150, 0, 100, 200});
    box->setRotation(0);
    box->setTurn(PI / 3); // half as wide
    expectRect(box->bounds(), {150, 50, 100, 100});
    EXPECT_FALSE(box->showsBack());
    // The turns of parent and child add up: 60 and 90 degrees make 150, past the 90 at which a
    // face is seen edge-on.
    parent->setTurn(PI / 2);
    EXPECT_TRUE(box->showsBack());
}

TEST(NodeTest, ScalesToASize)
{
    const Ref<Node> parent = make<Node>();
    const Ref<Box> box = parent->add<Box>(100.f, 50.f);
    // A scale of 0 can't be multiplied up to a height of 100, so the new scale has to come from
    // the unscaled size: 100 / 50 = 2. The minus sign of the mirrored side survives: 40 / 100
    // gives -0.4.
    box->setScale(-1, 0);
    box->setSize(40, 100);
    EXPECT_FLOAT_EQ(box->scaleX(), -0.4f);
    EXPECT_FLOAT_EQ(box->scaleY(), 2);
    box->setWidth(10);
    EXPECT_FLOAT_EQ(box->height(), 100);

    // A Field keeps its height when its width is set, whatever its scale.
    const Ref<Field> field = parent->add<Field>(100.f, 50.f);
    field->setScale(0.5f);
    field->setWidth(80);
    expectRect(field->boundsIn(*field), {0, 0, 80, 50});
}

TEST(NodeTest, ChangesItsParentWithoutAJump)
{
    const Ref<Node> root = make<Node>();
    const Ref<Node> tray = root->add<Node>(), board = root->add<Node>();
    tray->setPosition(300, 50);
    tray->setRotation(0.4f);
    board->setPosition(-20, 70);
    board->setScale(-0.5f, 0.5f); // mirrored
    const Ref<Box> piece = tray->add<Box>(100.f, 50.f);
    piece->alignPivot();
    piece->setPosition(30, 40);
    piece->setRotation(0.3f);
    piece->setScale(2);
    const Rect boundsBefore = piece->boundsIn(*root);
    // The bounds alone can't show a wrong mirroring, as a rectangle rotated by 0.7 has the same
    // bounds as one rotated by -0.7. So one corner is followed too.
    const Point corner = piece->toStage({0, 50});
    piece->changeParent(*board);
    EXPECT_EQ(piece->parent(), board.get());
    expectRect(piece->boundsIn(*root), boundsBefore);
    EXPECT_LT((piece->toStage({0, 50}) - corner).length(), 0.01f);
    EXPECT_EQ(piece->unrotatedSize(), (Size{400, 200})); // seen as 200 x 100, as the board halves it
}

// Children are tried from the top down, and a node's children before the node itself. Transparency
// doesn't matter, but an untouchable or hidden node takes its children out of the search with it.
TEST(NodeTest, FindsWhatLiesUnderAPoint)
{
    const Ref<Node> parent = make<Node>();
    const Ref<Box> below = parent->add<Box>(100.f, 100.f), above = parent->add<Box>(100.f, 100.f);
    const Ref<Box> inner = above->add<Box>(10.f, 10.f);
    above->setPosition(50, 50);
    above->setAlpha(0);
    EXPECT_EQ(parent->hit({55, 55}), inner.get());
    EXPECT_EQ(parent->hit({70, 70}), above.get());
    EXPECT_EQ(parent->hit({20, 20}), below.get());
    EXPECT_EQ(parent->hit({20, 120}), nullptr);
    above->setTouchable(false);
    EXPECT_EQ(parent->hit({55, 55}), below.get());
    above->setTouchable(true);
    above->hide();
    EXPECT_EQ(parent->hit({55, 55}), below.get());
    above->show();
    above->setRotation(PI); // now up and to the left of (50, 50)
    EXPECT_EQ(parent->hit({45, 45}), inner.get());
    // Nothing can be hit in a node scaled to 0, and its transform has no inverse, so the search
    // must pass on to what lies below.
    above->setScale(0);
    EXPECT_EQ(parent->hit({45, 45}), below.get());
    // The clip also limits touches: (45, 45) lies within the lower box but outside the 30 x 30
    // that are still seen.
    parent->setClip(Rect{0, 0, 30, 30});
    EXPECT_EQ(parent->hit({45, 45}), nullptr);
}

TEST(NodeTest, TouchesTheSideThatFacesTheViewer)
{
    struct TwoSidedNode : Node
    {
        using Node::setSides;
    };
    const Ref<TwoSidedNode> card = make<TwoSidedNode>();
    const Ref<Box> front = card->add<Box>(50.f, 50.f), back = card->add<Box>(50.f, 50.f);
    card->setSides(*front, *back);
    EXPECT_EQ(card->hit({10, 10}), front.get());
    card->setTurn(PI);
    // The back is mirrored within the card so that it isn't seen reversed. It covers x from -50 to
    // 0 in the card's coordinates, which is 0 to 50 on the table.
    EXPECT_EQ(card->hit({-10, 10}), back.get()); // the card's own x axis now points to the left
    const Ref<Node> table = make<Node>();
    table->add(card);
    EXPECT_EQ(table->hit({10, 10}), back.get());
}

// The handler does the worst it may do during an event: it removes the listeners, takes its node
// out of the tree and drops the test's own reference. The second "done" listener must then stay
// silent, while the event still bubbles to the former parent. The log is read straight after
// raise, with no stage to advance.
TEST(NodeTest, TellsEventsImmediatelyToWhoeverStillListens)
{
    const Ref<Node> game = make<Node>();
    Ref<Node> board = game->add<Node>();
    std::string log;
    board->on("done",
              [&](const Event& event)
              {
                  log += "board " + event["score"].text() + " ";
                  event.target->off("done");
                  game->removeChildren();
                  board = nullptr;
              });
    board->on("done", [&](const Event&) { log += "never"; });
    board->on("other", [&](const Event&) { log += "never"; });
    game->on("done", [&](const Event& event) { log += "game "; });
    board->raise("done", {{"score", "10"}}, Bubbles::YES);
    EXPECT_EQ(log, "board 10 game ");
}

} // namespace
