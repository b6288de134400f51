#pragma once

#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

#include <map>

namespace dizarezuzerivava
{

// A calculator that can only add numbers of two digits, as many as one likes, and of whose digits only a few
// have a key.
class Calculator : public GameNode
{
public:
    explicit Calculator(stage::Ref<GameContent> content);

    // Clears it and leaves it these digits.
    void init(const std::vector<int>& digits);
    // Someone wants to see the sum.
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
    int _sum = 0;        // of the numbers before the one
    std::string _number; // that is being typed
    bool _isAdding = false;
};

} // namespace dizarezuzerivava
