#pragma once

#include "stage/time/Steps.h"

#include <functional>
#include <string>
#include <vector>

namespace stage
{

// Asks an address again and again and tells whether the network is there. Down until the first answer;
// without an address it stays down.
class NetworkMonitor
{
public:
    NetworkMonitor(Steps& owner, std::string address, double period = 10);

    bool isAvailable() const { return _isAvailable; }
    // Called at every change.
    void onChange(std::function<void(bool isAvailable)> listener);

private:
    void probe();

    Steps _steps;
    std::string _address;
    double _period;
    bool _isAvailable = false;
    std::vector<std::function<void(bool)>> _listeners;
};

} // namespace stage
