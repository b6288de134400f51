#pragma once

#include "stage/data/Json.h"
#include "tools/drive/Player.h"

#include <functional>
#include <string>
#include <vector>

// Runs commands, each a line of text. The answer is a record: {"ok": true, ...} or {"ok": false, "error": "a
// sentence that helps"}. The constructor adds commands for the stage, and AppDriver adds some for the app.
class Driver
{
public:
    struct Word
    {
        std::string text;

        // number() and seconds() throw an error that says what is wrong with the text.
        double number() const;
        double seconds() const;
    };
    using Words = std::vector<Word>;
    // Runs a command with the words after its name, and returns what to add to the answer.
    using Action = std::function<stage::Json(const Words&)>;

    Driver();

    // `usage` shows how the command is written, for example "launch NO": its name, then a word for each
    // argument. Of several commands that fit a line, the first one added is run.
    void add(std::string usage, Action action);
    stage::Json answer(const std::string& line);
    // True after the command "quit".
    bool isOver() const { return _isOver; }

private:
    struct Command
    {
        std::string usage;
        std::string name;
        std::size_t argumentCount;
        Action action;
    };
    stage::Json run(const Words& words);
    std::string usagesOf(const std::string& name) const; // of all commands when `name` is empty

    Player _player;
    std::vector<Command> _commands;
    stage::Json _sounds = stage::Json::list(); // names of the sounds played since the last command "sounds"
    bool _isOver = false;
};
