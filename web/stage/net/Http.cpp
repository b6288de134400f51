/*
 * Sends HTTP requests through the page's JavaScript and polls for what comes back. A request
 * crosses as one JSON text and is known afterwards by its number. Both sendHttp() and listenHttp()
 * give the owner's steps a condition that takes answers from a shared Transfer; once the last
 * closure holding it is gone, the request is dropped.
 */
#include "stage/net/Http.h"

#include "stage/base/Log.h"

#include <cstdlib>
#include <emscripten.h>
#include <memory>
#include <utility>

namespace stage
{

namespace
{

// Begins a request, given as JSON, and returns its number.
EM_JS(int, startRequest, (const char* request),
      { return Module.network.start(JSON.parse(UTF8ToString(request))); });
// The next answer as JSON, for the caller to free; null when none has come.
EM_JS(char*, takeAnswer, (int number), {
    const answer = Module.network.take(number);
    return answer ? stringToNewUTF8(JSON.stringify(answer)) : 0;
});
EM_JS(void, dropRequest, (int number), { Module.network.drop(number); });

// Uses a list of pairs instead of a record, so that order and repeated names survive: a=1 and a=2
// become [["a","1"],["a","2"]].
Json pairsOf(const HttpFields& fields)
{
    Json list = Json::list();
    for (const auto& [name, value] : fields)
    {
        Json pair = Json::list();
        pair.push(name);
        pair.push(value);
        list.push(std::move(pair));
    }
    return list;
}

// A request that waits for answers. The destructor aborts it.
class Transfer
{
public:
    Transfer(const HttpRequest& request, bool isStream)
        : _number(startRequest(Json{{"url", request.url},
                                    {"query", pairsOf(request.query)},
                                    {"headers", pairsOf(request.headers)},
                                    {"form", pairsOf(request.form)},
                                    {"json", request.json},
                                    {"isStream", isStream}}
                                   .dump()
                                   .c_str()))
    {
    }
    ~Transfer() { dropRequest(_number); }
    // A copy would drop the same request number a second time, and abort it while the other still
    // waits.
    Transfer(const Transfer&) = delete;
    Transfer& operator=(const Transfer&) = delete;

    std::optional<Json> nextAnswer()
    {
        const std::unique_ptr<char, decltype(&std::free)> answer{takeAnswer(_number), &std::free};
        return answer ? Json::parse(answer.get()) : std::nullopt;
    }

    // Filled by the condition in sendHttp() and read by the step after it, which share nothing
    // else.
    HttpReply reply;

private:
    int _number;
};

} // namespace

const Json& HttpReply::json() const
{
    // Static, because the caller gets a reference that must outlive this call.
    static const Json NOTHING;
    return content ? *content : NOTHING;
}

void sendHttp(Steps& owner, HttpRequest request, std::function<void(const HttpReply&)> done)
{
    const auto transfer = std::make_shared<Transfer>(request, false);
    const auto takeReply = [transfer]
    {
        const auto answer = transfer->nextAnswer();
        if (!answer)
            return false;
        const Json& fields = *answer;
        transfer->reply = {.status = fields["status"].integer(),
                           .body = fields["body"].text(),
                           .error = fields["error"].text(),
                           .content = Json::parse(fields["body"].text())};
        return true;
    };
    owner.when(takeReply, [transfer, done = std::move(done)] { done(transfer->reply); });
}

void listenHttp(Steps& owner, HttpRequest request, std::function<void(const std::string&)> listener)
{
    request.headers.push_back({"Accept", "text/event-stream"});
    const auto transfer = std::make_shared<Transfer>(request, true);
    const auto passEvents = [transfer, listener = std::move(listener)]
    {
        // Empties the queue at each check: with three events waiting, the listener is called three
        // times in order, then the missing fourth answer ends the loop and listening goes on.
        while (const auto answer = transfer->nextAnswer())
        {
            const Json& fields = *answer;
            // An answer without an event ends the wait, and the listener isn't told.
            if (!fields.has("event"))
                return true;
            listener(fields["event"].text());
        }
        return false;
    };
    owner.when(passEvents, [] {});
}

} // namespace stage
