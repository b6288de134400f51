#pragma once

#include "stage/data/Json.h"
#include "tools/drive/Player.h"

#include <functional>
#include <string>
#include <vector>

// The driver's language: a line with a command goes in, a record comes out, {"ok": true, ...} or {"ok":
// false, "error": "a sentence that helps"}. It knows the stage only; whoever has an app adds the commands
// that need it.
class Driver
{
public:
    struct Word
    {
        std::string text;

        // These throw a sentence when the word is no number.
        double number() const;
        double seconds() const;
    };
    using Words = std::vector<Word>;
    // Takes what follows the command's name and returns what the answer holds.
    using Action = std::function<stage::Json(const Words&)>;

    Driver();

    // `usage` is how the command is written, "launch NO": its name, and one word in capitals for each that
    // follows. Several commands may share a name.
    void add(std::string usage, Action action);
    stage::Json answer(const std::string& line);
    // Somebody said "quit".
    bool isOver() const { return _isOver; }

private:
    struct Command
    {
        std::string usage;
        std::string name;
        std::size_t wordCount;
        Action action;
    };
    stage::Json run(const Words& words);
    std::string usagesOf(const std::string& name) const; // of all when the name is empty

    Player _player;
    std::vector<Command> _commands;
    stage::Json _sounds = stage::Json::list(); // played since they were last asked for
    bool _isOver = false;
};
