/*
 * Reads and writes the players' message board through one address. listen() turns each event of a
 * lasting connection into a list of messages, and send() posts a single message with the player's
 * id and nickname. Without an address both return at once, and their callbacks aren't called.
 */
#include "app/controller/MessageService.h"

#include "app/ResourceManager.h"
#include "app/controller/FirebaseController.h"
#include "app/model/PlainText.h"
#include "stage/net/Http.h"

#include <algorithm>
#include <chrono>

using stage::Json;
using stage::Steps;

namespace
{

constexpr const char* TEXT_KEY = "message";
constexpr std::size_t MAX_NAME_LENGTH = 30, MAX_TEXT_LENGTH = 500;

// Empty when the service isn't set up.
std::string address()
{
    const std::string root = ResourceManager::getInstance().settings()["messagesAddress"];
    return root.empty() ? root : root + "/messages.json";
}

// Returns the messages in an event's data: a single one, or a record of several. Other data has none.
std::vector<MessageService::Message> messagesIn(const Json& data)
{
    std::vector<MessageService::Message> messages;
    const auto addMessage = [&messages](const Json& entry)
    {
        if (entry.has(TEXT_KEY))
            messages.push_back({plainText(entry["senderName"].text(), MAX_NAME_LENGTH),
                                plainText(entry[TEXT_KEY].text(), MAX_TEXT_LENGTH),
                                entry["timestamp"].number()});
    };
    // The data is tried as one message first; its members are looked at only if it has no
    // "message" itself. {"a": {message, timestamp 2000}, "b": {message, timestamp 1000}} gives b,
    // then a. Members without a text are skipped.
    addMessage(data);
    if (messages.empty())
        for (const auto& [key, entry] : data.members())
            addMessage(entry);
    std::ranges::stable_sort(messages, {}, &MessageService::Message::time);
    return messages;
}

} // namespace

void MessageService::listen(Steps& owner, std::function<void(const std::vector<Message>&)> onMessages)
{
    if (address().empty())
        return;
    stage::listenHttp(owner, {.url = address()},
                      [onMessages = std::move(onMessages)](const std::string& event)
                      {
                          // An event that can't be parsed is treated as null data, so onMessages
                          // is called with an empty list.
                          const Json parsedEvent = Json::parse(event).value_or(Json{});
                          onMessages(messagesIn(parsedEvent["data"]));
                      });
}

void MessageService::send(Steps& owner, const std::string& text, std::function<void()> onSent)
{
    if (address().empty())
        return;
    using namespace std::chrono;
    // In milliseconds, as Message::time is. The sender's clock sets the value, and with it the
    // message's place in the readers' order.
    const auto now = duration_cast<milliseconds>(system_clock::now().time_since_epoch()).count();
    FirebaseController& cloud = FirebaseController::getInstance();
    const Json message{
        {TEXT_KEY, text}, {"senderId", cloud.userId()}, {"senderName", cloud.nickname()}, {"timestamp", now}};
    stage::sendHttp(owner, {.url = address(), .json = message},
                    [onSent = std::move(onSent)](const stage::HttpReply& reply)
                    {
                        if (reply.isOk())
                            onSent();
                    });
}
