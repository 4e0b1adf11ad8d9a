using SDL;
using Stage.Device;
using static SDL.SDL3;

namespace Stage.Drawing;

/// <summary>Tells the player why the game can't go on: on the terminal, and in a box of its own where there is none.</summary>
public static unsafe class ErrorBox
{
    public static void Show(string title, string message)
    {
        Log.Notice(message);
        if (!Console.IsInputRedirected || !Console.IsOutputRedirected || !Console.IsErrorRedirected)
            return;
        // Without this library the usual box would end the program before anyone sees it.
        if (SystemLibraries.Lack("libXrandr.so.2"))
            ShowPlainly(title, message);
        else
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);
    }

    /// <summary>Shows the message in a window, until someone closes it, clicks or presses a key.</summary>
    static void ShowPlainly(string title, string message)
    {
        const int letter = SDL_DEBUG_TEXT_FONT_CHARACTER_SIZE, margin = 3 * letter;
        SDL_Window* window;
        SDL_Renderer* renderer;
        SDL_SetHint(SDL_HINT_RENDER_DRIVER, "software"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) || !SDL_CreateWindowAndRenderer(title, message.Length * letter + 2 * margin, letter + 2 * margin, 0, &window, &renderer))
            return;
        SDL_Event news;
        do
        {
            SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
            SDL_RenderClear(renderer);
            SDL_SetRenderDrawColor(renderer, 255, 255, 255, 255);
            SDL_RenderDebugText(renderer, margin, margin, message);
            SDL_RenderPresent(renderer);
        }
        while (SDL_WaitEvent(&news) && news.Type is not (SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN));
    }
}
