#pragma once

#include "app/kit/Ring.h"

#include <deque>
#include <string>

// Gives out words twice, in the same order: letter by letter, to drop into a pile, and as whole words, to be
// spelled from the pile. So the pile gets all letters of these words.
class LetterQueue
{
public:
    // Queues that share `words` don't repeat each other's words until all words have been used.
    explicit LetterQueue(Ring<std::string>& words) : _wordRing(words) {}

    char nextLetter()
    {
        if (_letters.empty())
            addWord();
        const char letter = _letters.front();
        _letters.erase(0, 1);
        return letter;
    }
    std::string nextWord()
    {
        if (_words.empty())
            addWord();
        const std::string word = _words.front();
        _words.pop_front();
        return word;
    }

private:
    void addWord()
    {
        _words.push_back(_wordRing.next());
        _letters += _words.back();
    }

    Ring<std::string>& _wordRing;
    std::deque<std::string> _words; // not yet returned by nextWord()
    std::string _letters;           // not yet returned by nextLetter()
};
