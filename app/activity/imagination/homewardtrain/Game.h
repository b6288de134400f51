#pragma once

#include "app/activity/imagination/homewardtrain/Train.h"
#include "app/view/base/BaseGame.h"

#include <optional>

namespace homewardtrain
{

// A village seen from a hill. Cars leave the school one after the other and follow the lanes by themselves;
// the player sets the switches so that each comes to the home of its color. The board reports each arrival,
// and the end of the level when all cars have arrived.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    void stopCars();

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    void sortByDepth(stage::Node& item);
    stage::Ref<stage::Image> addThing(const std::string& pictureName, Cell cell);
    void layLanes();
    void turnSwitch(const stage::Touch& touch);
    Road::Tile* switchAt(stage::Point place);

    void releaseCar();
    void drive(Train& train, double elapsed);
    void arrive(Train& train);

    std::optional<Road> _road;
    std::vector<stage::Color> _colors;      // of the homes, and of the cars that belong there
    std::vector<int> _homesOfWaitingCars;   // the last entry's car leaves next
    std::vector<stage::Ref<Train>> _trains; // the cars on their way
    stage::Steps::Handle _departures;
    stage::Ref<stage::Node> _village, _lanes, _items;
};

} // namespace homewardtrain
