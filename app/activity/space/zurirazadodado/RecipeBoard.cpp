/*
 * Shows the recipe as rows of a picture and a number. init() builds the rows for a level, and
 * update() only rewrites their numbers and fades those that are done, so it can run after each
 * catch.
 */
#include "app/activity/space/zurirazadodado/RecipeBoard.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/SlicedImage.h"

using namespace stage;

namespace zurirazadodado
{

RecipeBoard::RecipeBoard(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr float FRAME_INSET = 30, HEADING_Y = 98, LIST_Y = 24;
    setTouchable(false);
    add<SlicedImage>(texture("menu_texture"), Insets::all(FRAME_INSET), WIDTH, Stage::get().height());
    const auto heading = add<Image>(texture("menu_burger"));
    heading->alignPivot();
    heading->setPosition(WIDTH / 2, HEADING_Y);
    _list = add<Node>();
    _list->setY(LIST_Y);
}

void RecipeBoard::init(const Recipe& recipe)
{
    constexpr float SCALE = 0.54f, PICTURE_X = 104, QUANTITY_X = 200;
    _list->removeChildren();
    _rows.clear();
    // The two extra rows leave room for the heading and the lower margin. With a height of 768 and
    // four items a row is 128 high, and the rows' middles are at 192, 320, 448 and 576 within the
    // list.
    const float rowHeight = std::floor(Stage::get().height() / static_cast<float>(recipe.items().size() + 2));
    float y = rowHeight * 1.5f;
    for (const Recipe::Item& item : recipe.items())
    {
        const auto picture = _list->add<Image>(texture(item.name));
        picture->alignPivot();
        picture->setPosition(PICTURE_X, y);
        picture->setScale(SCALE);
        const auto quantityText = _list->add<Text>("", TextStyle{.size = 48, .font = "Playtime"});
        quantityText->setPosition(QUANTITY_X, y);
        _rows.push_back({picture, quantityText});
        y += rowHeight;
    }
    update(recipe);
}

void RecipeBoard::update(const Recipe& recipe)
{
    constexpr float DONE_ALPHA = 0.4f;
    // Rows and items are matched by index, so this has to be the recipe that init() got, with its
    // items in the same order.
    for (std::size_t i = 0; i < _rows.size(); ++i)
    {
        const int quantity = recipe.items()[i].quantity;
        _rows[i].quantityText->setText(std::to_string(quantity));
        // The pivot is set again because a new number can change the size of the text.
        _rows[i].quantityText->alignPivot();
        for (const Ref<Node>& part : {_rows[i].picture, Ref<Node>(_rows[i].quantityText)})
            part->setAlpha(quantity ? 1 : DONE_ALPHA);
    }
}

} // namespace zurirazadodado
