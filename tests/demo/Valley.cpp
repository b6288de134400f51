/*
 * Builds the valley page from layers, each put over the ones before it. The bank is made first,
 * since the water draws it into a texture for the reflection before it joins the page. The lens
 * doesn't enlarge what is on the page: it holds a sky and bank of its own, so a change to
 * `makeSky` or `makeBank` shows in both. Heights that depend on the window come from the current
 * `Stage`, which has to exist before the page is made.
 */
#include "tests/demo/Demo.h"

#include "stage/Stage.h"
#include "stage/display/Canvas.h"
#include "stage/display/Card.h"
#include "stage/display/Clip.h"
#include "stage/display/Filter.h"
#include "stage/display/Particles.h"
#include "stage/display/Ribbon.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

using namespace stage;

namespace
{

constexpr float SHORE_Y = 606; // where the water begins
constexpr float PILLAR_Y = 410;
constexpr Color DEEP_BLUE = 0x0D4166;

Ref<Node> makeSky(const Assets& assets)
{
    const auto sky = make<Image>(assets.texture("RarozUzi_bg"));
    // Centres the picture vertically, then lifts it by 40.
    sky->setY((Stage::get().height() - sky->height()) / 2 - 40);
    return sky;
}

// Pillars with the bunny, its food and a fire, in stage coordinates.
Ref<Node> makeBank(const Assets& assets)
{
    const auto bank = make<Node>();
    // The pillars stand on a grid of 128 pixels, on which the places at 136, 520 and 776 stay
    // empty.
    for (const float x : {8, 264, 392, 648, 904, 1032, 1160})
        bank->add<Image>(assets.texture("pillar_1"))->setPosition(x, PILLAR_Y);

    // The pivot is at the middle of the lower edge, so the position is the point where the thing
    // stands, whatever its height.
    const auto addStanding = [&](Ref<Node> thing, float x, float y)
    {
        thing->alignPivot(0.5f, 1);
        thing->setPosition(x, y);
        bank->add(thing);
        return thing;
    };
    addStanding(make<Clip>(assets.textures("bunny_")), 452, PILLAR_Y + 34);
    addStanding(make<Image>(assets.texture("food_1")), 708, PILLAR_Y + 28);
    addStanding(make<Clip>(assets.textures("fire_1_")), 1092, PILLAR_Y + 34);
    return bank;
}

// Draws the bank once into a texture, which the water shows upside down.
void addWater(Node& page, Node& bank)
{
    const float depth = Stage::get().height() - SHORE_Y;
    const auto water = page.add<Quad>(Stage::WIDTH, depth);
    water->setPosition(0, SHORE_Y);
    water->setColors({0x3C8DB5, 0x2F7FA9, 0x0D3E66, 0x0B3358});

    // Ends at the shore, so the parts of the pillars below it aren't mirrored.
    const auto bankPicture = make<Canvas>(Stage::WIDTH, SHORE_Y);
    bankPicture->draw(bank);
    const auto reflection = page.add<Node>();
    // Keeps the reflection within the water, whose depth is less than the picture's if the window
    // is low.
    reflection->setClip(Rect{0, 0, Stage::WIDTH, depth});
    reflection->setPosition(0, SHORE_Y);
    const auto image = reflection->add<Image>(bankPicture);
    image->setScale(1, -0.5f); // upside down, and shorter than the bank
    // Flipping about its upper edge would put the image above the shore. Moved down by half of
    // 606, it reaches from 303 up to 0, with the foot of the bank at the shore.
    image->setY(SHORE_Y / 2);
    // The corners are those of the image before it is flipped: its lower edge lies at the shore,
    // where the reflection is strongest, and it fades with depth.
    image->setCornerAlphas({.topLeft = 0, .topRight = 0, .bottomLeft = 0.55f, .bottomRight = 0.55f});
}

void addWaves(Node& page)
{
    struct Wave
    {
        float y, thickness, height, length, period, alpha;
    };
    // Waves further from the shore are longer, slower and fainter, which makes them look closer.
    for (const auto& [y, thickness, height, length, period, alpha] :
         {Wave{2, 6, 2, 140, 3, 0.75f}, Wave{28, 3, 3, 220, 4, 0.3f}, Wave{62, 4, 4, 300, 5, 0.2f}})
    {
        // Reaches 20 pixels past both sides, so that the ends stay out of sight.
        const auto wave = page.add<Ribbon>(std::vector<Point>{{-20, 0}, {Stage::WIDTH + 20, 0}}, thickness,
                                           0xE4F6FB, 0x8CCBE2);
        wave->setY(SHORE_Y + y);
        wave->setWave(height, length, period);
        wave->setAlpha(alpha);
    }
}

// Six cards, each turned over a little further than the one before.
void addCards(Node& page, const Assets& assets)
{
    constexpr int CARD_COUNT = 6;
    for (int i = 0; i < CARD_COUNT; ++i)
    {
        const auto makeSide = [&](const char* name)
        {
            const auto image = make<Image>(assets.texture(name));
            // Both sides turn about their middles, so that they cover the same place.
            image->alignPivot();
            return image;
        };
        const auto card = page.add<Card>(makeSide("tile_normal"), makeSide("tile_flip"));
        // Runs from 0 for the first card to 1 for the last, for example 0.4 for the third.
        const float progress = static_cast<float>(i) / (CARD_COUNT - 1);
        // The cards lie on an arc from x = 760 to 1210. The first and last are at y = 250, and the
        // third is at 250 - 120 * sin(0.4 * PI), about 136.
        card->setPosition(760 + 450 * progress, 250 - 120 * std::sin(PI * progress));
        card->setScale(0.8f);
        card->setRotation(0.25f * (progress - 0.5f));
        // Half a turn in all, so the first card shows its face and the last its back.
        card->setTurn(PI * progress);
        card->setFilter(Filter::shadow());
    }
}

// A magnifying glass over a part of the bank.
void addLens(Node& page, const Assets& assets, Point middle)
{
    constexpr float RADIUS = 78, MAGNIFICATION = 1.5f;
    const auto lens = page.add<Node>();
    lens->setPosition(middle);
    lens->setFilter(Filter::shadow({.distance = 8, .alpha = 0.4f, .blur = 4}));

    // Added first, so that the glass and the rim cover the handle's upper end.
    const auto handle = lens->add<Shape>();
    handle->line({58, 58}, {126, 126}, {.thickness = 20, .color = 0x8A4B22});
    handle->line({60, 56}, {124, 120}, {.thickness = 5, .color = 0xD9925A, .alpha = 0.8f});

    const auto view = lens->add<Node>();
    view->add(makeSky(assets));
    view->add(makeBank(assets));
    // Puts the point `middle` at the lens's own origin, so that the enlarged view stays centred on
    // what lies behind the glass.
    view->setPivot(middle.x, middle.y);
    view->setScale(MAGNIFICATION);
    // The mask is measured before scaling: a radius of 78 / 1.5 = 52 grows to 78, which is the
    // rim's.
    view->setCircularMask(middle, RADIUS / MAGNIFICATION);

    const auto rim = lens->add<Shape>();
    // A shine that is clear in the middle and whitens towards the rim.
    rim->circle({0, 0}, RADIUS, {.color = WHITE, .alpha = 0, .toAlpha = 0.28f, .isRadial = true});
    rim->ring({0, 0}, RADIUS, {.thickness = 12, .color = 0xF39A12});
    rim->ring({0, 0}, RADIUS + 3, {.thickness = 3, .color = 0xFFF3A0, .alpha = 0.9f});
}

void addLeaves(Node& page, const Assets& assets)
{
    const auto styleXml =
        Xml::parse(R"(<particles rate="2.4" life="6" lifeVariance="2" speed="90" speedVariance="40"
        angle="70" angleVariance="30" gravityX="-6" gravityY="4" spin="60" startAlpha="1" endAlpha="0.6"
        endScale="0.9" width="1400" height="0"/>)");
    // One style serves all three emitters, which differ only in their leaf.
    const auto style = make<ParticleStyle>(*styleXml);
    for (const char* leaf : {"leaves_1", "leaves_2", "leaves_3"})
    {
        const auto leaves = page.add<Particles>(style, assets.texture(leaf));
        // Starts above the upper edge. The style's width of 1400 is more than the stage's, so
        // leaves also come in from beyond the sides.
        leaves->setPosition(Stage::WIDTH / 2, -20);
        leaves->start();
    }
}

// Grass close to the viewer, out of focus and leaning in the wind.
void addGrass(Node& page, const Assets& assets)
{
    const float bottom = Stage::get().height();
    const auto foreground = page.add<Node>();
    // Set on the parent, so that one filter blurs both pictures.
    foreground->setFilter(Filter::blur(3));
    for (const float x : {-300, 860})
    {
        const auto grass = foreground->add<Image>(assets.texture("bg_grass1"));
        grass->setTints({0x8CCB3E, 0x8CCB3E, 0x2C6B2F, 0x2C6B2F});
        grass->alignPivot(0, 1);
        grass->setScale(1.1f, 1.9f);
        grass->setSkew(-0.25f);
        // Stands 12 pixels below the edge, which keeps the blurred foot of the grass out of sight.
        grass->setPosition(x, bottom + 12);
    }
}

void addTitle(Node& page, const Assets& assets)
{
    const auto bird = page.add<Image>(assets.texture("kestrel"));
    bird->setScale(0.75f);
    bird->setPosition(36, 26);
    bird->setFilter(Filter::shadow());
    page.add<Text>("Kestrel", TextStyle{.size = 96, .color = DEEP_BLUE})->setPosition(232, 52);
    page.add<Text>("A clearer mind, a little every day", TextStyle{.size = 32, .color = DEEP_BLUE})
        ->setPosition(236, 158);
}

} // namespace

Ref<Node> demo::makeValley(const Assets& assets)
{
    const auto page = make<Node>();
    page->add(makeSky(assets));
    const auto bank = makeBank(assets);
    // Needs the finished bank to draw from. The water joins the page before the bank does, so the
    // pillars stand in front of it.
    addWater(*page, *bank);
    page->add(bank);
    addWaves(*page);
    addLeaves(*page, assets);
    addCards(*page, assets);
    // The font "Playtime" has to be registered before this page is made.
    const auto bonus = page->add<Text>("+20", TextStyle{.size = 96, .font = "Playtime"});
    bonus->alignPivot();
    bonus->setPosition(452, 270);
    // Aims at the food, which stands at x = 708 on the bank.
    addLens(*page, assets, {708, 420});
    addGrass(*page, assets);
    addTitle(*page, assets);
    return page;
}
