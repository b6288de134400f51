#include "stage/net/NetworkMonitor.h"

#include "stage/net/Http.h"

namespace stage
{

NetworkMonitor::NetworkMonitor(Steps& owner, std::string address, double period)
    : _steps(owner), _address(std::move(address)), _period(period)
{
    if (!_address.empty())
        probe();
}

void NetworkMonitor::onChange(std::function<void(bool)> listener)
{
    _listeners.push_back(std::move(listener));
}

void NetworkMonitor::probe()
{
    const auto hear = [this](const HttpReply& reply)
    {
        _steps.after(_period, [this] { probe(); });
        if (reply.isOk() == _isAvailable)
            return;
        _isAvailable = reply.isOk();
        for (std::size_t i = 0; i < _listeners.size(); ++i)
            _listeners[i](_isAvailable);
    };
    sendHttp(_steps, {.url = _address}, hear);
}

} // namespace stage
