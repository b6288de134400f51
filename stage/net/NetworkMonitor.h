#pragma once

#include "stage/time/Steps.h"

#include <string>

namespace stage
{

// Checks every `period` seconds, by a request to `address`, whether the network is available. Until the first
// answer, and always if `address` is empty, it counts as unavailable.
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
