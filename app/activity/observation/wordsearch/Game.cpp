/*
 * Lays the letters and the word list side by side and judges each line the player draws. The
 * vocabulary is read once in initVariables; prepare then deals a puzzle, hands it to the board and
 * makes a card for each word. A drawn line comes back as the board's event and goes through judge,
 * which has it marked, reports the score and, with the last word, completes the level. The board
 * reads the puzzle through a pointer but copies its letters into texts, so each deal must be
 * followed by Board::init.
 */
#include "app/activity/observation/wordsearch/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/data/SplitList.h"

#include <algorithm>

using namespace stage;

namespace wordsearch
{

namespace
{

// Reads the words from comma-separated lists, one for each initial.
std::vector<std::string> vocabularyOf(const ActivityDocument& document)
{
    // A deal asks for words of three letters or more, so shorter ones would only be skipped each
    // time.
    constexpr std::size_t MIN_LENGTH = 3;
    std::vector<std::string> vocabulary;
    for (const Xml& words : document.xml.child("vocabulary").children("words"))
        for (const std::string& word : splitList(words.text()))
            if (word.size() >= MIN_LENGTH)
                vocabulary.push_back(word);
    return vocabulary;
}

} // namespace

void Game::initVariables()
{
    _puzzle = Puzzle(vocabularyOf(document()), Stage::get().random());
}

void Game::initViews()
{
    constexpr float FRAME_WIDTH = 8;
    const auto field = add<Node>();
    // Added before the board so that it lies behind, but drawn after it, since it takes its size
    // from the board.
    const auto frame = field->add<Shape>();
    _board = field->add<Board>(content());
    frame->rect(
        {-FRAME_WIDTH, -FRAME_WIDTH, _board->width() + 2 * FRAME_WIDTH, _board->height() + 2 * FRAME_WIDTH},
        {.color = 0xF2B95C, .toColor = 0x9A5A2A}, Radii::all(14));
    _board->on(Board::CHECK_ANSWER, [this](const Event& event) { judge(event["word"].text()); });
    _wordList = field->add<Node>();
    _wordList->setX(_board->width() + Board::TILE_SIZE);
}

void Game::prepare(int)
{
    constexpr float CARD_DISTANCE = 1.5f * Board::TILE_SIZE;
    _puzzle.deal(Stage::get().random());
    _board->init(_puzzle);
    _wordList->removeChildren();
    _cards.clear();
    for (const std::string& word : _puzzle.words())
    {
        const float y = CARD_DISTANCE * static_cast<float>(_cards.size());
        _cards.push_back(_wordList->add<TextCard>(word));
        _cards.back()->setY(y);
    }
    // The parent is the field with frame, board and list, which has its full size only now that
    // the cards are in.
    BaseDashBoard::fitBelow(*_board->parent());
}

void Game::judge(std::string word)
{
    // The board reports capitals, while the cards hold lower case. The lambda takes an unsigned
    // char because std::tolower is undefined for negative values.
    std::ranges::transform(word, word.begin(), [](unsigned char letter) { return std::tolower(letter); });
    // Found cards are passed over, so a word drawn a second time counts as wrong. So does a word
    // drawn from its end, as CAT then reads TAC, unless that is on the list too.
    const auto card =
        std::ranges::find_if(_cards, [&](const auto& it) { return !it->isFound() && it->word() == word; });
    const bool isCorrect = card != _cards.end();
    std::optional<Point> place;
    if (isCorrect)
    {
        (*card)->markFound();
        // The gained points rise from the list's edge, where they hide hardly any letters or words.
        place = _wordList->toStage({0, (*card)->bounds().center().y});
    }
    _board->markReportedLine(isCorrect);
    report(UPDATE_SCORE, isCorrect, place);
    if (isCorrect && std::ranges::all_of(_cards, [](const auto& it) { return it->isFound(); }))
        raise(LEVEL_COMPLETE, true);
}

} // namespace wordsearch
