#pragma once

#include "app/kit/Ring.h"
#include "app/view/base/GameContent.h"
#include "stage/Stage.h"

#include <sstream>

// The words in a game's text file "dictionary": one per line, in lower case, sorted.
//     shared<Dictionary>().knows("kestrel")
class Dictionary
{
public:
    explicit Dictionary(const GameContent& content)
    {
        std::istringstream lines(content.assets->textFile("dictionary"));
        for (std::string word; lines >> word;)
            _words.push_back(word);
        _shuffledWords = Ring<std::string>::shuffled(_words, stage::Stage::get().random());
    }

    bool knows(const std::string& word) const { return std::ranges::binary_search(_words, word); }
    Ring<std::string>& shuffledWords() { return _shuffledWords; }

private:
    std::vector<std::string> _words;
    Ring<std::string> _shuffledWords;
};
