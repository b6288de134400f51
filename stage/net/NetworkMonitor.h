#pragma once

#include "stage/time/Steps.h"

#include <string>

namespace stage
{

// Checks regularly, by a request to an address, whether the network is there. The network counts as down
// until the first answer, and always without an address.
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
