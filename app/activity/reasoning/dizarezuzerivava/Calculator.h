#pragma once

#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

#include <map>

namespace dizarezuzerivava
{

// A calculator that can only add: as many numbers as one likes, of up to two digits each. Only a few digits
// have a key.
class Calculator : public GameNode
{
public:
    explicit Calculator(stage::Ref<GameContent> content);

    // Clears the calculator. Of the digit keys, shows only those for `digits`.
    void init(const std::vector<int>& digits);
    // Called when the player asks for the sum.
    void onRun(std::function<void(int sum)> listener) { _onRun = std::move(listener); }

private:
    void press(const std::string& key);
    void type(char digit);
    void addUp();
    void clear();
    void show(int number) { _display->setText(std::to_string(number)); }

    std::map<std::string, stage::Ref<stage::Button>> _keys; // by their pictures' names
    stage::Ref<stage::Text> _display;
    std::function<void(int)> _onRun;
    int _sumSoFar = 0;
    std::string _typed;
    bool _hasFirstNumber = false;
};

} // namespace dizarezuzerivava
