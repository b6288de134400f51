#pragma once

#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

#include <array>

namespace samesymbol
{

// The symbols in the order in which they come, drawn anew for each visit to the game.
struct Symbols
{
    explicit Symbols(const GameContent& content) : pictures(content.assets->textures("symbol_"))
    {
        stage::Stage::get().random().shuffle(pictures);
    }
    int count() const { return static_cast<int>(pictures.size()); }

    std::vector<stage::Ref<stage::Texture>> pictures;
};

// A large white card with one of them. Its place is its middle.
class SymbolCard : public GameNode
{
public:
    static constexpr float SIZE = 400;

    SymbolCard(stage::Ref<GameContent> content, int symbol) : GameNode(std::move(content)), _symbol(symbol)
    {
        constexpr std::array<stage::Color, 6> COLORS = {0xDD9719, 0x00A9E7, 0x9D7FBA,
                                                        0x00833E, 0xB82927, 0x9D5E2C};
        setTouchable(false);
        add<stage::Image>(texture("card"))->alignPivot();
        const auto sign = add<stage::Image>(shared<Symbols>().pictures[symbol]);
        sign->alignPivot();
        sign->setTint(COLORS[symbol % COLORS.size()]);
    }

    int symbol() const { return _symbol; }

private:
    int _symbol;
};

} // namespace samesymbol
