/*
 * Checks the rules of a board game in which pieces are closed in between two of the other side,
 * then plays two whole games against the computer. The rule tests build positions from rows of
 * text. The game test has no access to the game's own position: it rebuilds one from the pictures
 * on the board, lets the same move functions choose a cell, and taps it. The fixed seeds steer the
 * player's choices, so that the two games together cover a win, a loss and a pass by either side.
 */
#include "app/activity/thinking/roduvadizirozo/Flanking.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;
using namespace roduvadizirozo;

namespace
{

constexpr Grid BOARD{{16, 8}, 64};

// 'x' is a piece of the player, 'o' one of the computer.
Position positionOf(const std::vector<std::string>& rows)
{
    // Rows may be short or left out; only cells with a piece are set. ".......xo" puts pieces in
    // columns 7 and 8 alone.
    Position position(BOARD);
    for (int row = 0; row < static_cast<int>(rows.size()); ++row)
        for (int col = 0; col < static_cast<int>(rows[row].size()); ++col)
            if (rows[row][col] != '.')
                position.set({col, row}, rows[row][col] == 'x' ? Side::PLAYER : Side::COMPUTER);
    return position;
}

} // namespace

TEST(RoduvadIziRozoFlanking, ClosesInAllThatLiesBetween)
{
    const Position start = positionOf({"", "", "", ".......xo", ".......ox"});
    // The move to {9, 3} closes in {8, 3} against the piece at {7, 3}. Comparing vectors also
    // fixes the order in which the moves are listed.
    EXPECT_EQ(movesOf(start, Side::PLAYER), (std::vector<Cell>{{9, 3}, {7, 5}, {6, 4}, {8, 2}}));

    // Pieces are closed in to the right, below and diagonally, but not in rows that end at the edge or a gap.
    const Position midGame = positionOf({"..o....", "oo.oox.", ".ooo.o.", "..x.x.."});
    // To the right, {3, 1} and {4, 1} lie before the player's piece at {5, 1}. To the left, the
    // row of 'o' runs into the edge, so it stays.
    EXPECT_EQ(flankedPieces(midGame, {2, 1}, Side::PLAYER),
              (std::vector<Cell>{{3, 1}, {4, 1}, {2, 2}, {3, 2}}));
    // The player's own piece at {5, 1} touches this cell diagonally, but nothing lies between
    // them.
    EXPECT_TRUE(flankedPieces(midGame, {6, 0}, Side::PLAYER).empty());
}

TEST(RoduvadIziRozoFlanking, LikesCornersAndEdges)
{
    Random random;
    // A corner comes before an edge, and an edge before the middle. Each list also holds a second
    // cell of the best kind, {0, 0} here and {0, 3} below, yet the one listed first is expected.
    EXPECT_EQ(chooseMove(BOARD, {{4, 4}, {0, 3}, {15, 7}, {0, 0}}, random), (Cell{15, 7}));
    EXPECT_EQ(chooseMove(BOARD, {{4, 4}, {5, 7}, {0, 3}}, random), (Cell{5, 7}));
}

// The player chooses moves like the computer. In one game the computer has to pass, in the other the player.
TEST(RoduvadIziRozo, ScoresByThePiecesInTheEnd)
{
    for (const int seed : {17, 28})
    {
        PlayedGame game{43};
        Player& player = game.player;
        Random random(seed);
        bool hasPlayerPassed = false, hasComputerPassed = false;
        // The board is read anew for each move, because pieces change sides. A point of each piece
        // is taken to the stage and from there into the board's coordinates to find its cell.
        const auto readBoard = [&]
        {
            Position position(BOARD);
            const Node& board = *player.find("tile_board");
            for (const auto& [pictureName, side] :
                 {std::pair{"ball_blue", Side::PLAYER}, {"ball_red", Side::COMPUTER}})
                for (const Node* piece : player.findAll(pictureName))
                    if (const Cell cell = BOARD.cellAt(board.fromStage(piece->toStage({28, 28})));
                        BOARD.contains(cell)) // else the piece stands beside "YOU" or "AI"
                        position.set(cell, side);
            return position;
        };
        while (game.isAt("play"))
        {
            // If the other side's turn is announced at this point, the player had to pass, and the
            // other way round. The flags keep this for the checks after the loop.
            hasPlayerPassed |= player.sees("AI's turn");
            hasComputerPassed |= player.sees("Your turn");
            const Position currentPosition = readBoard();
            // Without a move nothing is tapped, and the loop just lets a second go by.
            if (const auto moves = movesOf(currentPosition, Side::PLAYER); !moves.empty())
                player.tap(
                    player.find("tile_board")->toStage(BOARD.middleOf(chooseMove(BOARD, moves, random))));
            player.wait(1);
        }
        const Position finalPosition = readBoard();
        const int playerPieceCount = finalPosition.count(Side::PLAYER),
                  computerPieceCount = finalPosition.count(Side::COMPUTER);
        EXPECT_TRUE(player.sees("YOU  " + std::to_string(playerPieceCount)));
        // With 70 pieces to 58 the score is 112. With 50 to 78 it is 100 - 78 = 22: a loser's own
        // pieces don't count.
        EXPECT_EQ(game["score"],
                  playerPieceCount >= computerPieceCount ? 100 + playerPieceCount - computerPieceCount
                                                         : 100 - computerPieceCount);
        EXPECT_TRUE(movesOf(finalPosition, Side::PLAYER).empty()
                    && movesOf(finalPosition, Side::COMPUTER).empty());
        EXPECT_EQ(playerPieceCount < computerPieceCount, seed == 17);
        EXPECT_EQ(hasPlayerPassed, seed == 28);
        EXPECT_EQ(hasComputerPassed, seed == 17);
    }
}
