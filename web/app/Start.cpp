// Opens the app in a page.

#include "app/PageApp.h"

#include <exception>

int main()
{
    try
    {
        // The app is never deleted, since it renders frames after main() has returned.
        auto* const app = new PageApp;
        app->window.run(app->stage);
        return 0;
    }
    catch (const std::exception& error)
    {
        stage::Window::showMessage("Kestrel", error.what());
        return 1;
    }
}
