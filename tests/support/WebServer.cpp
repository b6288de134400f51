/*
 * Answers HTTP requests on the loopback address from a thread of its own. The constructor opens
 * the socket and starts serve(), which handles one connection at a time: replyTo() reads a
 * request, records it and sends what the test's function returns. The mutex guards the recorded
 * requests, since the test reads them from another thread.
 */
#include "tests/support/WebServer.h"

#include <arpa/inet.h>
#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>

WebServer::WebServer(MakeReply makeReply)
    : _makeReply(std::move(makeReply)), _socket(socket(AF_INET, SOCK_STREAM, 0))
{
    // The port is left at 0, so the system picks a free one; getsockname() then tells which.
    sockaddr_in address{.sin_family = AF_INET, .sin_addr = {htonl(INADDR_LOOPBACK)}};
    bind(_socket, reinterpret_cast<sockaddr*>(&address), sizeof address);
    listen(_socket, 8);
    socklen_t size = sizeof address;
    getsockname(_socket, reinterpret_cast<sockaddr*>(&address), &size);
    _port = ntohs(address.sin_port);
    _thread = std::thread([this] { serve(); });
}

WebServer::~WebServer()
{
    // The flag is set before shutdown() wakes the waiting accept(), so that the loop finds it and
    // ends. The socket is closed after the join, when the thread no longer uses it.
    _isClosing = true;
    shutdown(_socket, SHUT_RDWR);
    _thread.join();
    close(_socket);
}

std::vector<WebServer::Request> WebServer::requests() const
{
    const std::lock_guard lock(_mutex);
    return _requests;
}

void WebServer::serve()
{
    while (!_isClosing)
        if (const int connection = accept(_socket, nullptr, nullptr); connection >= 0)
        {
            replyTo(connection);
            close(connection);
        }
}

void WebServer::replyTo(int connection)
{
    std::string text;
    std::size_t bodyStart = std::string::npos, bodySize = 0;
    while (bodyStart == std::string::npos || text.size() < bodyStart + bodySize)
    {
        char buffer[4096];
        const ssize_t size = recv(connection, buffer, sizeof buffer, 0);
        // The client has closed the connection or reading has failed before the request was
        // complete, so nothing is recorded.
        if (size <= 0)
            return;
        text.append(buffer, size);
        if (const auto headEnd = text.find("\r\n\r\n"); headEnd != std::string::npos)
        {
            bodyStart = headEnd + 4;
            const auto lengthStart = text.find("Content-Length: ");
            // 16 is the length of "Content-Length: ". If it is not found, npos is not below
            // headEnd and the body counts as empty.
            bodySize = lengthStart < headEnd ? std::stoul(text.substr(lengthStart + 16)) : 0;
        }
    }

    // In "GET /a?b=1 HTTP/1.1" the spaces are at 3 and 10, so the target is the 6 characters from
    // 4 on.
    const auto firstSpace = text.find(' '), secondSpace = text.find(' ', firstSpace + 1);
    const Request request{text.substr(0, firstSpace),
                          text.substr(firstSpace + 1, secondSpace - firstSpace - 1),
                          text.substr(0, bodyStart), text.substr(bodyStart)};
    {
        // Recording comes before the reply, so a client that has its reply finds the request in
        // requests(). The lock ends before _makeReply runs, which may therefore call requests()
        // itself.
        const std::lock_guard lock(_mutex);
        _requests.push_back(request);
    }
    const Reply reply = _makeReply(request);
    const std::string message = "HTTP/1.1 " + std::to_string(reply.status)
        + " \r\nConnection: close\r\nContent-Length: " + std::to_string(reply.body.size()) + "\r\n"
        + reply.headers + "\r\n" + reply.body;
    // MSG_NOSIGNAL keeps a client that has already gone from ending the test program with SIGPIPE.
    send(connection, message.data(), message.size(), MSG_NOSIGNAL);
}
