#pragma once

#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

#include <map>

namespace dizarezuzerivava
{

// A calculator that can only add. Each number has up to two digits, and there are keys for only a few digits.
class Calculator : public GameNode
{
public:
    explicit Calculator(stage::Ref<GameContent> content);

    // Clears the calculator. Of the digit keys, shows only those for `digits`.
    void init(const std::vector<int>& digits);
    // Called when the player asks for the sum.
    void onSum(std::function<void(int sum)> listener) { _onSum = std::move(listener); }

private:
    void press(const std::string& key);
    void type(char digit);
    void addUp();
    void clear();
    void show(int number) { _display->setText(std::to_string(number)); }

    std::map<std::string, stage::Ref<stage::Button>> _keys; // by their pictures' names
    stage::Ref<stage::Text> _display;
    std::function<void(int)> _onSum;
    int _sumSoFar = 0;
    std::string _typedDigits;
    bool _hasFirstNumber = false;
};

} // namespace dizarezuzerivava
