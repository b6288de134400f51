/*
 * Runs HTTP requests without blocking, all through one curl multi handle. Steps on the stage's
 * clock and the owners' own checks call Network::advance(), which moves every request on and
 * passes finished ones to Transfer::finish(). That either restarts the request for a redirect or
 * has the body parsed on another thread. The owner's step holds the Transfer, waits until the
 * parsing is over and only then hands out the reply, so dropping the step cancels the request.
 */
#include "stage/net/Http.h"

#include "stage/Stage.h"
#include "stage/base/Log.h"

#include <algorithm>
#include <chrono>
#include <curl/curl.h>
#include <future>
#include <iterator>
#include <map>
#include <memory>
#include <sstream>

namespace stage
{

namespace
{

constexpr long TIME_OUT = 30, NO_TIME_OUT = 0;  // seconds
// Limits both a body not yet taken and, in listenHttp(), an event that doesn't end.
constexpr std::size_t MAX_REPLY_SIZE = 1 << 20; // bytes
constexpr int MAX_REDIRECTS = 5;

// Picks curl's matching release function by the pointer's type.
struct Deleter
{
    void operator()(CURL* easy) const { curl_easy_cleanup(easy); }
    void operator()(CURLU* url) const { curl_url_cleanup(url); }
    void operator()(curl_slist* list) const { curl_slist_free_all(list); }
    void operator()(char* text) const { curl_free(text); }
};
template <class T> using Owned = std::unique_ptr<T, Deleter>;

std::string partOf(const std::string& url, CURLUPart part)
{
    const Owned<CURLU> parsed(curl_url());
    char* text = nullptr;
    if (curl_url_set(parsed.get(), CURLUPART_URL, url.c_str(), 0) != CURLUE_OK
        || curl_url_get(parsed.get(), part, &text, CURLU_DEFAULT_PORT) != CURLUE_OK)
        return {};
    // The temporary owner lives until the returned string has been copied from its text.
    return Owned<char>(text).get();
}

// For example, the fields a = "x y" and b = "1" become "a=x%20y&b=1".
std::string encoded(const HttpFields& fields)
{
    const auto escaped = [](const std::string& text)
    {
        const Owned<char> result(curl_easy_escape(nullptr, text.data(), static_cast<int>(text.size())));
        return std::string(result ? result.get() : "");
    };
    std::string joined;
    for (const auto& [name, value] : fields)
        joined += (joined.empty() ? "" : "&") + escaped(name) + "=" + escaped(value);
    return joined;
}

// A running request. It is cancelled when the last reference to its Transfer is gone.
class Transfer
{
public:
    Transfer(CURLM* multi, const HttpRequest& request, long timeOut);
    // The handle must leave the multi handle before `_easy` frees it.
    ~Transfer() { curl_multi_remove_handle(_multi, _easy.get()); }
    // curl keeps the object's address for its callbacks, so a Transfer can't be copied.
    Transfer(const Transfer&) = delete;
    Transfer& operator=(const Transfer&) = delete;

    const std::string& host() const { return _host; }
    const HttpReply& reply() const { return _reply; }
    // True once finish() has started the parsing, which it does for failed requests too.
    bool hasAnswer() const { return _parseTask.valid(); }
    // Returns whether the answer has come and been parsed; with `waits`, waits for the parsing.
    bool isDone(bool waits) const
    {
        // Waiting zero hours only asks for the state.
        return hasAnswer()
            && _parseTask.wait_for(waits ? std::chrono::hours(1) : std::chrono::hours(0))
            == std::future_status::ready;
    }
    void finish(CURLcode code);
    // Returns what has come since the last call.
    std::string takeBody() { return std::exchange(_reply.body, {}); }

private:
    bool followRedirect(long status);
    static std::size_t receive(const char* data, std::size_t, std::size_t size, void* transfer);

    CURLM* _multi;
    Owned<CURL> _easy{curl_easy_init()};
    Owned<curl_slist> _headers;
    std::string _host;
    HttpReply _reply;
    int _redirectCount = 0;
    // Must stay the last member. It is destroyed first, and the future of std::async then waits
    // for its thread, so `_reply` outlives the parsing.
    std::future<void> _parseTask; // parses the answer on another thread
};

// All running requests. The stage's clock advances them.
class Network
{
public:
    static Network& get()
    {
        static Network network;
        return network;
    }

    std::shared_ptr<Transfer> start(const HttpRequest& request, long timeOut = TIME_OUT)
    {
        auto transfer = std::make_shared<Transfer>(_multi, request, timeOut);
        // The stage's own steps advance the request, so that it doesn't time out while its owner is paused.
        const auto isOver = [this, weakTransfer = std::weak_ptr(transfer)]
        {
            advance();
            // A weak reference, since a strong one would keep a request running that its owner has
            // dropped.
            const auto transfer = weakTransfer.lock();
            return !transfer || transfer->hasAnswer();
        };
        Stage::get().steps().when(isOver, [] {});
        return transfer;
    }

    bool isDone(const Transfer& transfer)
    {
        const bool waits = Stage::get().options().waitsForBackground;
        advance();
        while (waits && !transfer.hasAnswer())
        {
            // Sleeps until there is network activity, for a second at most, so that the loop
            // doesn't spin.
            curl_multi_poll(_multi, nullptr, 0, 1000, nullptr);
            advance();
        }
        return transfer.isDone(waits);
    }

    // Logs why a request has failed, unless the host's last request failed for the same reason.
    void logFault(const Transfer& transfer)
    {
        const HttpReply& reply = transfer.reply();
        const std::string fault = reply.isOk() ? ""
            : reply.status == 0                ? reply.error
                                : "It answered with status " + std::to_string(reply.status) + ".";
        std::string& lastFault = _lastFaultByHost[transfer.host()];
        if (!fault.empty() && fault != lastFault)
            logLine("Request to " + transfer.host() + " failed. " + fault);
        // Success is stored as well, so a fault that returns is logged again: of the statuses 503,
        // 503, 200, 503, the first and the last 503 are logged.
        lastFault = fault;
    }

private:
    Network()
    {
        curl_global_init(CURL_GLOBAL_DEFAULT);
        _multi = curl_multi_init();
    }
    ~Network() { curl_multi_cleanup(_multi); }

    // Does what can be done without waiting, for all requests, whoever calls it.
    void advance()
    {
        int runningCount = 0, messagesLeft = 0;
        curl_multi_perform(_multi, &runningCount);
        while (const CURLMsg* message = curl_multi_info_read(_multi, &messagesLeft))
        {
            if (message->msg != CURLMSG_DONE)
                continue;
            Transfer* transfer = nullptr;
            curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &transfer);
            // The message's result is read before finish() runs, since finish() may remove the
            // handle and so invalidate the message.
            transfer->finish(message->data.result);
        }
    }

    CURLM* _multi = nullptr;
    std::map<std::string, std::string> _lastFaultByHost;
};

Transfer::Transfer(CURLM* multi, const HttpRequest& request, long timeOut)
    : _multi(multi), _host(partOf(request.url, CURLUPART_HOST))
{
    CURL* const easy = _easy.get();
    std::string url = request.url;
    // A URL that already has a query gets the new fields after "&".
    if (!request.query.empty())
        url += (url.find('?') == std::string::npos ? '?' : '&') + encoded(request.query);
    curl_easy_setopt(easy, CURLOPT_URL, url.c_str());

    const auto addHeader = [this](const std::string& line)
    {
        // curl returns the old first node again when it extends a list. Without the release,
        // reset() would free the very list it is given. If appending fails, the old list stays.
        if (curl_slist* const extendedHeaders = curl_slist_append(_headers.get(), line.c_str()))
        {
            (void)_headers.release();
            _headers.reset(extendedHeaders);
        }
    };
    const auto post = [easy](const std::string& body)
    {
        // The size must be set first: curl then copies exactly that many bytes instead of stopping
        // at a zero byte.
        curl_easy_setopt(easy, CURLOPT_POSTFIELDSIZE, static_cast<long>(body.size()));
        curl_easy_setopt(easy, CURLOPT_COPYPOSTFIELDS, body.c_str());
    };
    // If a request has both, the JSON body wins and the form is ignored.
    if (!request.json.isNull())
    {
        addHeader("Content-Type: application/json");
        post(request.json.dump());
    }
    else if (!request.form.empty())
        post(encoded(request.form));
    for (const auto& [name, value] : request.headers)
        addHeader(name + ": " + value);
    // curl doesn't copy this list, which is why the Transfer keeps it.
    curl_easy_setopt(easy, CURLOPT_HTTPHEADER, _headers.get());

    curl_easy_setopt(easy, CURLOPT_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(easy, CURLOPT_ACCEPT_ENCODING, "");
    // Covers the whole transfer, not just the connecting. An event stream stays open for long and
    // so passes 0, which means no limit.
    curl_easy_setopt(easy, CURLOPT_TIMEOUT, timeOut);
    // Keeps curl from using signals, which don't go well with several threads.
    curl_easy_setopt(easy, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(easy, CURLOPT_QUICK_EXIT, 1L); // cancelled requests don't wait for a name server
    curl_easy_setopt(easy, CURLOPT_WRITEFUNCTION, &Transfer::receive);
    curl_easy_setopt(easy, CURLOPT_WRITEDATA, this);
    curl_easy_setopt(easy, CURLOPT_PRIVATE, this);
    curl_multi_add_handle(multi, easy);
}

void Transfer::finish(CURLcode code)
{
    long status = 0;
    curl_easy_getinfo(_easy.get(), CURLINFO_RESPONSE_CODE, &status);
    // A followed redirect leaves the request running, so there is no answer yet.
    if (code == CURLE_OK && followRedirect(status))
        return;
    // A failure replaces the whole reply, so a body that came only in part is dropped and the
    // status stays 0.
    if (code == CURLE_OK)
        _reply.status = static_cast<int>(status);
    else
        _reply = {.error = curl_easy_strerror(code) + std::string(".")};
    Network::get().logFault(*this);
    // Until isDone() returns true, the other thread reads the body and writes the content, so
    // neither may be touched.
    _parseTask = std::async(std::launch::async, [this] { _reply.content = Json::parse(_reply.body); });
}

// Follows a redirect only within the same host, since no other host may see the request's data.
bool Transfer::followRedirect(long status)
{
    char *from = nullptr, *to = nullptr;
    curl_easy_getinfo(_easy.get(), CURLINFO_EFFECTIVE_URL, &from);
    curl_easy_getinfo(_easy.get(), CURLINFO_REDIRECT_URL, &to);
    // Without a redirect, `to` is null and nothing is counted. Five redirects are followed; the
    // sixth becomes the reply itself.
    if (!from || !to || ++_redirectCount > MAX_REDIRECTS)
        return false;
    // The scheme counts too, so a redirect from https to http isn't followed.
    for (const CURLUPart part : {CURLUPART_SCHEME, CURLUPART_HOST, CURLUPART_PORT})
        if (partOf(from, part) != partOf(to, part))
            return false;

    // Copied because the text belongs to the handle, which is changed below.
    const std::string newUrl = to;
    constexpr long FIRST_STATUS_TO_KEEP_METHOD = 307;
    // After a 302, for example, the request goes on as a GET without its body; 307 and 308 repeat
    // method and body.
    if (status < FIRST_STATUS_TO_KEEP_METHOD)
        curl_easy_setopt(_easy.get(), CURLOPT_HTTPGET, 1L);
    // A finished handle starts again only when it is removed and added anew. The redirect's own
    // body must not precede the real one.
    curl_multi_remove_handle(_multi, _easy.get());
    _reply.body.clear();
    curl_easy_setopt(_easy.get(), CURLOPT_URL, newUrl.c_str());
    curl_multi_add_handle(_multi, _easy.get());
    return true;
}

std::size_t Transfer::receive(const char* data, std::size_t, std::size_t size, void* transfer)
{
    std::string& body = static_cast<Transfer*>(transfer)->_reply.body;
    // Taking fewer bytes than offered makes curl end the request with an error.
    if (body.size() + size > MAX_REPLY_SIZE)
        return 0;
    body.append(data, size);
    return size;
}

// Removes the complete events from the stream's beginning and returns their data.
std::vector<std::string> takeEvents(std::string& stream)
{
    constexpr std::string_view EVENT_END = "\n\n", DATA_PREFIX = "data:";
    std::vector<std::string> events;
    // From "data:1\n\ndata:2" this takes "1" and leaves "data:2" until its blank line has come.
    for (std::size_t end = 0; (end = stream.find(EVENT_END)) != stream.npos;
         stream.erase(0, end + EVENT_END.size()))
    {
        std::string event;
        std::istringstream lines(stream.substr(0, end));
        for (std::string line; std::getline(lines, line);)
            if (line.starts_with(DATA_PREFIX))
                event += line.substr(DATA_PREFIX.size());
        events.push_back(std::move(event));
    }
    return events;
}

} // namespace

const Json& HttpReply::json() const
{
    // Static, so that the returned reference stays valid.
    static const Json NOTHING;
    return content ? *content : NOTHING;
}

void sendHttp(Steps& owner, HttpRequest request, std::function<void(const HttpReply&)> done)
{
    auto transfer = Network::get().start(request);
    // Both functions share the Transfer, so it lives exactly as long as the owner keeps this step.
    owner.when([transfer] { return Network::get().isDone(*transfer); },
               [transfer, done = std::move(done)] { done(transfer->reply()); });
}

void listenHttp(Steps& owner, HttpRequest request, std::function<void(const std::string&)> listener)
{
    request.headers.push_back({"Accept", "text/event-stream"});
    const auto transfer = Network::get().start(request, NO_TIME_OUT);
    // `stream` lasts from call to call and holds the beginning of an event whose end hasn't come.
    const auto listen = [transfer, listener = std::move(listener), stream = std::string()]() mutable
    {
        if (transfer->hasAnswer() && !transfer->isDone(false)) // the answer is being parsed
            return false;
        const std::string body = transfer->takeBody();
        // Makes "\r\n" line ends plain ones, even if a piece ends between the two bytes.
        std::ranges::copy_if(body, std::back_inserter(stream), [](char byte) { return byte != '\r'; });
        for (const std::string& event : takeEvents(stream))
            listener(event);
        if (stream.size() > MAX_REPLY_SIZE)
            stream.clear();
        // By now the last piece has been handled as well, so the step can end.
        return transfer->hasAnswer();
    };
    owner.when(listen, [] {});
}

} // namespace stage
