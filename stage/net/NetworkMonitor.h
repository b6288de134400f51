#pragma once

#include "stage/time/Steps.h"

#include <string>

namespace stage
{

// Asks an address again and again whether the network is there. Down until the first answer; without an
// address it stays down.
class NetworkMonitor
{
public:
    NetworkMonitor(Steps& owner, std::string address, double period = 10);

    bool isAvailable() const { return _isAvailable; }

private:
    void probe();

    Steps _steps;
    std::string _address;
    double _period;
    bool _isAvailable = false;
};

} // namespace stage
