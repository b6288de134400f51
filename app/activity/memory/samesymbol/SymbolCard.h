#pragma once

#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"

#include <array>

namespace samesymbol
{

// The symbols in the order in which they come, shuffled for each visit to the game.
struct Symbols
{
    struct Symbol
    {
        stage::Ref<stage::Texture> picture, gloss;
    };

    explicit Symbols(const GameContent& content)
    {
        const auto pictures = content.assets->textures("symbol_"),
                   glosses = content.assets->textures("gloss_");
        for (std::size_t i = 0; i < pictures.size(); ++i)
            all.push_back({pictures[i], glosses[i]});
        stage::Stage::get().random().shuffle(all);
    }
    int count() const { return static_cast<int>(all.size()); }

    std::vector<Symbol> all;
};

// A large white card that glows, with one of the symbols. Positioned by its centre.
class SymbolCard : public GameNode
{
public:
    static constexpr float SIZE = 400;

    SymbolCard(stage::Ref<GameContent> content, int symbol) : GameNode(std::move(content)), _symbol(symbol)
    {
        constexpr std::array<stage::Color, 6> COLORS = {0xDD9719, 0x00A9E7, 0x9D7FBA,
                                                        0x00833E, 0xB82927, 0x9D5E2C};
        setTouchable(false);
        const auto card = add<stage::Image>(texture("card"));
        card->alignPivot();
        card->setFilter(stage::Filter::glow({.color = 0xFF9AF0, .blur = 14, .strength = 1.2f}));
        const auto& [picture, gloss] = shared<Symbols>().all[symbol];
        const auto symbolImage = add<stage::Image>(picture);
        symbolImage->alignPivot();
        symbolImage->setTint(COLORS[symbol % COLORS.size()]);
        add<stage::Image>(gloss)->alignPivot();
    }

    int symbol() const { return _symbol; }

private:
    int _symbol;
};

} // namespace samesymbol
