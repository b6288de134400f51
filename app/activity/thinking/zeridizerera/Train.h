#pragma once

#include "app/activity/thinking/zeridizerera/CargoBox.h"
#include "app/activity/thinking/zeridizerera/OperandLink.h"
#include "app/view/base/GameNode.h"

namespace zeridizerera
{

// A locomotive, and three wagons with a number each. The player exchanges numbers, and selects the link that
// gets an operator. Positioned by the point of the rail below its front.
class Train : public GameNode
{
public:
    static constexpr const char* SELECT_LINK = "select_link";
    static constexpr const char* INVALID_RESULT = "invalid_result"; // when a division has no whole result
    static constexpr double REFUSAL_TIME = 0.5;                     // until the refused operator flies off

    explicit Train(stage::Ref<GameContent> content);

    // Shows new numbers, and empties the links.
    void load(const Cargo::Numbers& numbers);
    void refuseOperations(); // after a wrong answer: the operators fly off
    bool hasSelectedLink() const { return _selectedLink != nullptr; }
    void setOperand(Operation operation); // puts the operator on the selected link
    // Returns the only number left when both links hold an operator, and nothing before.
    std::optional<int> answer() const { return _cargo.answer(); }

private:
    void addPart(const char* picture, float x, float bottom);
    void addLink(float x);
    void addBox(float x);
    void bounce(double elapsed);
    void selectBox(CargoBox* box);      // null for none
    void selectLink(OperandLink* link); // null for none
    void exchange(CargoBox& box, CargoBox& other);

    Cargo _cargo;
    std::vector<stage::Ref<CargoBox>> _boxes; // as they lie now, from the left
    std::vector<stage::Ref<OperandLink>> _links;
    CargoBox* _selectedBox = nullptr;
    OperandLink* _selectedLink = nullptr;
    double _bounceTime = 0;
};

} // namespace zeridizerera
