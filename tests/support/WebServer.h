#pragma once

#include <atomic>
#include <functional>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

// A web server on this machine, for tests of what the app sends and how it handles the replies.
class WebServer
{
public:
    struct Request
    {
        std::string method;
        std::string target; // path and query
        std::string head;   // the request line and all header lines
        std::string body;
    };
    struct Reply
    {
        int status = 200;
        std::string body;
        std::string headers = {}; // further header lines, each with its line break
    };
    using MakeReply = std::function<Reply(const Request&)>;

    explicit WebServer(MakeReply makeReply);
    ~WebServer();
    WebServer(const WebServer&) = delete;
    WebServer& operator=(const WebServer&) = delete;

    std::string address() const { return "http://127.0.0.1:" + std::to_string(_port); }
    std::vector<Request> requests() const;

private:
    void serve();
    void replyTo(int connection);

    MakeReply _makeReply;
    int _socket;
    int _port;
    std::atomic<bool> _isClosing = false;
    mutable std::mutex _mutex;
    std::vector<Request> _requests;
    std::thread _thread;
};
