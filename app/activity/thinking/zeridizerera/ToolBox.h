#pragma once

#include "app/activity/thinking/zeridizerera/Cargo.h"
#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

namespace zeridizerera
{

// The operators to choose from. Positioned by the middle of its upper edge.
class ToolBox : public GameNode
{
public:
    static constexpr const char* SELECT_OPERAND = "select_operand";

    explicit ToolBox(stage::Ref<GameContent> content);

    // The operator that has been chosen and waits for a link.
    std::optional<Operation> operation() const { return _operation; }
    void deselect();

private:
    void select(Operation operation);

    std::vector<stage::Ref<stage::Button>> _tools;
    std::optional<Operation> _operation;
};

} // namespace zeridizerera
