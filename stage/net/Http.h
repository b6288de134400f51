#pragma once

#include "stage/data/Json.h"
#include "stage/time/Steps.h"

#include <functional>
#include <optional>
#include <string>
#include <utility>
#include <vector>

namespace stage
{

using HttpFields = std::vector<std::pair<std::string, std::string>>;

struct HttpRequest
{
    std::string url;
    HttpFields query; // form-encoded and appended to the URL
    HttpFields headers;
    HttpFields form; // makes the request a POST with these fields
    Json json;       // makes the request a POST with this body; without form and json, it is a GET
};

struct HttpReply
{
    int status = 0; // 0: no complete answer came
    std::string body;
    std::string error;           // a sentence that says why status is 0
    std::optional<Json> content; // the parsed body, when it is JSON

    bool isOk() const { return status >= 200 && status < 300; }
    const Json& json() const; // null when the body isn't JSON
};

// Sends a request in the background and calls `done` with the reply. The request fails after 30 seconds
// without a complete answer. While `owner` is paused, `done` isn't called yet; when `owner` is destroyed, the
// request is cancelled. Only host, status and error are logged, never a body, a token or a key. Redirects to
// another host are not followed.
void sendHttp(Steps& owner, HttpRequest request, std::function<void(const HttpReply&)> done);

// Listens to a service's server-sent events, until the service ends them or `owner` is destroyed. `listener`
// gets the data of each event.
void listenHttp(Steps& owner, HttpRequest request, std::function<void(const std::string& event)> listener);

} // namespace stage
