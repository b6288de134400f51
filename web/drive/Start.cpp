// Opens the app in a page that can be asked what it shows: `kestrel.answer('find "Play"')` in the browser.

#include "app/PageApp.h"
#include "stage/data/NumberText.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Driver.h"

#include <emscripten.h>

#include <stdexcept>
#include <string>

namespace
{

Driver* driver = nullptr;

const char* answer(const char* line)
{
    static std::string text;
    text = driver->answer(line).dump();
    return text.c_str();
}

using AnswerFunction = decltype(&answer);
EM_JS(void, offerAnswers, (AnswerFunction answer), {
    const ask = getWasmTableEntry(answer);
    const reply = function(line)
    {
        const text = stringToNewUTF8(line);
        const answer = JSON.parse(UTF8ToString(ask(text)));
        _free(text);
        return answer;
    };
    globalThis.kestrel = {answer : reply};
});

} // namespace

int main()
{
    auto* const app = new PageApp;
    auto* const appDriver = new AppDriver(app->main);
    driver = new Driver;
    // Replaces AppDriver's command, which would wait in vain for the game's files: in a page, they arrive
    // only after the call has returned.
    driver->add("launch NO",
                [appDriver](const Driver::Words& words)
                {
                    const std::string fault = appDriver->launch(stage::wholeNumber(words[0].number()));
                    return fault.empty() ? stage::Json::record() : throw std::runtime_error(fault);
                });
    appDriver->addCommandsTo(*driver);
    offerAnswers(&answer);
    app->window.run(app->stage);
    return 0;
}
