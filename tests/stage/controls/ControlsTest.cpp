/*
 * Plays a user at a Stage: the tests press, move, release, type and turn the wheel, then check
 * what buttons, lists and text fields made of it. Animations go on only when the stage is
 * advanced, so checks of moving things stand between calls of passTime(). Buttons from
 * makeButton() all add to one triggerCount, which starts at 0 in each test.
 */
#include "stage/Stage.h"
#include "stage/controls/Button.h"
#include "stage/controls/Scroller.h"
#include "stage/controls/TextInput.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

struct ControlsTest : testing::Test
{
    Stage stage{{.assets = "assets"}};
    int triggerCount = 0;

    Ref<Button> makeButton(float width = 200, float height = 100)
    {
        const auto button = make<Button>(width, height, 0xF1693C);
        button->onTriggered([this] { ++triggerCount; });
        return button;
    }
    void passTime(double seconds)
    {
        // Whole frames of 1/60 second; the 1e-9 keeps a rounding remainder from adding one more,
        // so 0.1 second is 6 frames.
        for (double secondsLeft = seconds; secondsLeft > 1e-9; secondsLeft -= 1 / 60.)
            stage.advance(1 / 60.);
    }
    void drag(Point from, Point offset, int stepCount = 6)
    {
        // Each step lasts 1/30 second, so fewer steps mean a faster finger: 2 steps cover the way
        // in 1/15 second. The release follows without a pause, which leaves a list its speed.
        stage.press(from);
        for (int i = 1; i <= stepCount; ++i)
        {
            stage.move(from + offset * (static_cast<float>(i) / static_cast<float>(stepCount)));
            passTime(1 / 30.);
        }
        stage.release();
    }
    void tap(Point point)
    {
        stage.press(point);
        passTime(0.1);
        stage.release();
    }
};

TEST_F(ControlsTest, ButtonTriggersOnReleaseUnlessTheFingerLeft)
{
    const auto button = stage.root().add(makeButton());
    button->setPosition(100, 100);
    const Rect restingBounds = button->bounds();
    stage.press({150, 150});
    EXPECT_GT(button->bounds().y, restingBounds.y + 4);
    EXPECT_EQ(triggerCount, 0);
    stage.release();
    EXPECT_EQ(triggerCount, 1);
    passTime(0.05);
    EXPECT_GT(button->bounds().y, restingBounds.y); // the button comes back softly
    passTime(0.4);
    EXPECT_EQ(button->bounds(), restingBounds);

    // Four presses that must not trigger follow: the finger leaves the button, whose right edge is
    // at 300, the touch is cancelled, the button is hidden, and it is disabled.
    drag({150, 150}, {400, 0});
    stage.press({150, 150});
    stage.cancelTouch();
    stage.press({150, 150});
    button->hide(); // while it is pressed
    stage.release();
    button->show();
    button->setEnabled(false);
    tap({150, 150});
    passTime(0.4);
    EXPECT_EQ(triggerCount, 1);
    EXPECT_EQ(button->bounds(), restingBounds);
}

TEST_F(ControlsTest, ButtonKeepsTheScaleAndPivotSetWhileItIsPressed)
{
    const auto pictureButton = stage.root().add<Button>(Texture::fromPixels(Pixels(100, 100)));
    stage.press({50, 50});
    EXPECT_EQ(pictureButton->bounds().center(), (Point{50, 50}));
    EXPECT_LT(pictureButton->width(), 100);
    // Set during the press, when the button is shrunk about its middle. The release must undo the
    // shrinking but keep these.
    pictureButton->setScale(2);
    pictureButton->alignPivot();
    stage.release();
    passTime(0.4);
    EXPECT_EQ(pictureButton->scaleX(), 2);
    EXPECT_EQ(pictureButton->pivot(), (Point{50, 50}));
}

TEST_F(ControlsTest, ScrollerPressesNothingWhileItMoves)
{
    const auto list = stage.root().add<Scroller>(400.f, 300.f);
    for (int i = 0; i < 20; ++i)
        list->addItem(makeButton());
    EXPECT_EQ(list->maxScrollY(), 20 * 100 - 300);

    tap({200, 150});
    EXPECT_EQ(triggerCount, 1);
    drag({200, 150}, {3, -5}); // a tap during which the finger moves a little
    EXPECT_EQ(triggerCount, 2);
    EXPECT_EQ(list->scrollY(), 0);

    // Released while still moving, the list glides on, so the next tap stops it and only the one
    // after that reaches a button.
    drag({200, 250}, {0, -200});
    passTime(0.1);
    const float glidingY = list->scrollY();
    EXPECT_GT(glidingY, 150);
    tap({200, 150}); // only stops the list
    EXPECT_EQ(triggerCount, 2);
    const float stoppedY = list->scrollY();
    passTime(0.5);
    EXPECT_NEAR(list->scrollY(), stoppedY, 1);
    tap({200, 150});
    EXPECT_EQ(triggerCount, 3);

    // Thrown beyond either end, the list comes back to that end.
    for (int i = 0; i < 12; ++i)
        drag({200, 290}, {0, -280}, 2);
    // The 12 throws of 280 ask for 3360, well over the 1700 there are.
    passTime(3);
    EXPECT_EQ(list->scrollY(), list->maxScrollY());
    list->scrollTo(0, 0.5);
    passTime(0.6);
    EXPECT_EQ(list->scrollY(), 0);
    drag({200, 10}, {0, 280}, 2);
    passTime(2);
    EXPECT_EQ(list->scrollY(), 0);
    // Two fingers on the list scroll it together, and no button triggers.
    for (const int finger : {1, 2})
        stage.press({200, finger * 100.f}, 0, finger);
    for (const int finger : {1, 2})
        stage.move({200, finger * 100.f - 80}, finger);
    passTime(0.1);
    for (const int finger : {1, 2})
        stage.release(0, finger);
    EXPECT_GT(list->scrollY(), 0);
    EXPECT_EQ(triggerCount, 3);
}

TEST_F(ControlsTest, TheWheelMovesTheListUnderIt)
{
    const auto list = stage.root().add<Scroller>(400.f, 300.f);
    for (int i = 0; i < 20; ++i)
        list->addItem(makeButton());
    stage.turnWheel({200, 150}, 100);
    passTime(0.1);
    stage.turnWheel({200, 150}, 100); // adds to the first turn of the wheel
    passTime(0.5);
    EXPECT_EQ(list->scrollY(), 200);
    stage.turnWheel({600, 150}, 100);
    passTime(0.5);
    EXPECT_EQ(list->scrollY(), 200);
    stage.turnWheel({200, 150}, -1000);
    passTime(0.5);
    EXPECT_EQ(list->scrollY(), 0);
}

TEST_F(ControlsTest, ScrollerSetsTilesInRows)
{
    const auto grid =
        stage.root().add<Scroller>(1000.f, 300.f, ScrollerLayout{.columns = 3, .gapX = 20, .gapY = 10});
    for (int i = 0; i < 7; ++i)
        grid->addItem(makeButton());
    // Three tiles and two gaps are 640 wide and are centred in 1000, hence x = 180. Item 5 is in
    // row 1, column 2: 180 + 2 * 220 = 620. Seven items need three rows, 320 high, which is 20
    // more than the list.
    EXPECT_EQ(grid->items()[0]->boundsIn(*grid), (Rect{180, 0, 200, 100}));
    EXPECT_EQ(grid->items()[5]->boundsIn(*grid), (Rect{620, 110, 200, 100}));
    EXPECT_EQ(grid->maxScrollY(), 20);
}

TEST_F(ControlsTest, ScrollerClosesUpWhereAnItemIsTakenOut)
{
    const auto scroller =
        stage.root().add<Scroller>(400.f, 300.f, ScrollerLayout{.columns = 4, .cellSize = Size{100, 100}});
    for (int i = 0; i < 24; ++i)
    {
        const auto piece = make<Node>();
        // Rotated, so that the items' bounds differ from their cells.
        piece->add<Node>()->add(makeButton(90, 90))->setRotation(0.1f * static_cast<float>(i));
        scroller->addItem(piece);
    }
    // Asks for the item's origin on the stage, because its bounds change with the rotation.
    const auto placeOf = [&](int i) { return scroller->items()[i]->toStage({}); };
    EXPECT_EQ(placeOf(9), (Point{100, 200}));
    scroller->scrollTo(250);
    const Ref<Node> nextItem = scroller->items()[14];
    // The Ref made here keeps the item alive until the call is over, even when the list lets go of
    // it.
    scroller->removeItem(*Ref<Node>(scroller->items()[13]));
    passTime(0.5);
    EXPECT_EQ(scroller->scrollY(), 250);
    EXPECT_EQ(scroller->items()[13], nextItem);
    // Row 3, column 1, scrolled by 250: 300 - 250 = 50.
    EXPECT_EQ(placeOf(13), (Point{100, 50}));

    // 16 items make 4 rows, 400 high, so the list can scroll by 100 at most and has to come back
    // from 250.
    while (scroller->items().size() > 16)
        scroller->removeItem(*Ref<Node>(scroller->items().front()));
    passTime(1);
    EXPECT_EQ(scroller->scrollY(), 100); // the end of the shorter list
}

TEST_F(ControlsTest, InputTakesWhatItMayHold)
{
    const auto nameField = stage.root().add<TextInput>(300.f, 60.f, TextInputOptions{.maxLength = 5});
    const auto mailField = stage.root().add<TextInput>(300.f, 60.f, TextInputOptions{.isEmail = true});
    mailField->setY(100);
    // No field has the focus yet, so this text goes nowhere.
    stage.type("lost");
    tap({50, 30});
    EXPECT_TRUE(nameField->hasFocus());
    stage.type("Zoë\n안녕하세요");
    // The limit of 5 counts characters, not bytes, and the line break is left out before counting.
    EXPECT_EQ(nameField->text(), "Zoë안녕");
    stage.type(TextKey::ERASE);
    stage.type(TextKey::ERASE);
    stage.type(TextKey::ERASE);
    EXPECT_EQ(nameField->text(), "Zo");

    tap({50, 130});
    EXPECT_FALSE(nameField->hasFocus());
    stage.type("a b@c");
    EXPECT_EQ(mailField->text(), "ab@c");
    nameField->focus(); // by the code, without a tap
    EXPECT_FALSE(mailField->hasFocus());
    stage.type(TextKey::RETURN);
    EXPECT_FALSE(stage.hasTextFocus());
    stage.type("lost");
    EXPECT_EQ(nameField->text() + mailField->text(), "Zoab@c");

    // Some devices edit the text themselves and pass the whole text to write().
    nameField->write("Zoë\n 안녕하세요", 1);
    EXPECT_FALSE(nameField->hasFocus());
    EXPECT_EQ(nameField->text(), "Zoë 안");
    nameField->focus();
    // The 1 passed to write() counts from the end: the cursor stands before the last character, so
    // the space is erased.
    stage.type(TextKey::ERASE);
    EXPECT_EQ(nameField->text(), "Zoë안");
}

TEST_F(ControlsTest, KeysMoveWithinALineAndFromFieldToField)
{
    const auto addField = [this](float y, TextInputOptions options = {})
    {
        const auto input = stage.root().add<TextInput>(200.f, 60.f, std::move(options));
        input->setY(y);
        return input;
    };
    const auto press = [this](std::initializer_list<TextKey> keys)
    {
        for (const TextKey key : keys)
            stage.type(key);
    };
    const auto nameField = addField(0), hiddenField = addField(100),
               passwordField = addField(200, {.isPassword = true});
    hiddenField->hide();
    const auto coveredField = addField(300);
    stage.root().add<Quad>(200, 60, WHITE)->setY(300);

    nameField->focus();
    stage.type("Zoë 안녕");
    // Zoë 안녕 becomes Zo안녕, with the cursor after the o.
    press({TextKey::LEFT, TextKey::LEFT, TextKey::ERASE, TextKey::ERASE});
    stage.type("é");
    // Takes 안 after the cursor, then Z at the start, where LEFT does nothing.
    press({TextKey::DELETE, TextKey::START, TextKey::LEFT, TextKey::DELETE});
    stage.type("J");
    // At the end, RIGHT and DELETE do nothing either.
    press({TextKey::END, TextKey::RIGHT, TextKey::DELETE});
    stage.type("!");
    EXPECT_EQ(nameField->value(), "Joé녕!");

    // Passes over the hidden field; the next NEXT_FIELD passes over the covered one and goes round
    // to the first.
    press({TextKey::NEXT_FIELD});
    EXPECT_TRUE(passwordField->hasFocus());
    stage.type("secret");
    press({TextKey::NEXT_FIELD});
    EXPECT_TRUE(nameField->hasFocus());
    // Goes round from the first field to the password field, with the cursor behind its text.
    press({TextKey::PREVIOUS_FIELD, TextKey::ERASE});
    EXPECT_EQ(passwordField->value(), "secre");
    EXPECT_EQ(hiddenField->value() + coveredField->value(), "");
}

TEST_F(ControlsTest, PasswordCannotBeReadOffTheScreen)
{
    const auto passwordField = stage.root().add<TextInput>(300.f, 60.f, TextInputOptions{.isPassword = true});
    passwordField->focus();
    stage.type("Zoë");
    EXPECT_EQ(passwordField->value(), "Zoë");
    // text() is what is shown, one dot for each character; value() is what was typed.
    EXPECT_EQ(passwordField->text(), "•••");
}

} // namespace
