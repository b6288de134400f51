#pragma once

#include <atomic>
#include <functional>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

// A web server on this machine, for tests of what the app sends and how it takes the answers.
class WebServer
{
public:
    struct Request
    {
        std::string method;
        std::string target; // path and query
        std::string head;   // all header lines
        std::string body;
    };
    struct Reply
    {
        int status = 200;
        std::string body;
        std::string headers = {}; // further lines, each with its line break
    };
    using Answer = std::function<Reply(const Request&)>;

    explicit WebServer(Answer answer);
    ~WebServer();
    WebServer(const WebServer&) = delete;
    WebServer& operator=(const WebServer&) = delete;

    std::string address() const { return "http://127.0.0.1:" + std::to_string(_port); }
    std::vector<Request> requests() const;

private:
    void serve();
    void answer(int connection);

    Answer _answer;
    int _socket;
    int _port;
    std::atomic<bool> _isClosing = false;
    mutable std::mutex _mutex;
    std::vector<Request> _requests;
    std::thread _thread;
};
