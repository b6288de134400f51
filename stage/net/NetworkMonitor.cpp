/*
 * Probes an address over and over. The wait for the next probe starts only when a reply or failure
 * has come, so two requests never overlap.
 */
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

void NetworkMonitor::probe()
{
    const auto takeReply = [this](const HttpReply& reply)
    {
        _isAvailable = reply.isOk();
        _steps.after(_period, [this] { probe(); });
    };
    sendHttp(_steps, {.url = _address}, takeReply);
}

} // namespace stage
