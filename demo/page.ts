/*
 * Wraps a title and some markup in a complete HTML page and returns it as a `Response`. The title
 * comes first and gives back a template tag, which hands its strings and values on to `html`. The
 * result is a promise, and `no-store` keeps the page out of caches.
 */
import { html } from 'hono/html'

/**
 * It passes through `html` as a value and is escaped. Keep quotes, `&` and angle brackets out: a
 * style element does not turn entities back into characters.
 */
const style = `
  * { box-sizing: border-box }
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #f2f5f7; color: #1d2b36;
    font: 16px/1.5 system-ui, sans-serif }
  main { width: min(360px, calc(100vw - 32px)); padding: 28px; border-radius: 18px; background: #fff;
    box-shadow: 0 8px 30px #1d2b3618 }
  h1 { margin: 0 0 12px; font-size: 21px; line-height: 1.25 }
  p { margin: 0 0 16px; color: #566573; overflow-wrap: anywhere }
  input, button, .button { display: block; width: 100%; margin-top: 12px; padding: 13px; border-radius: 12px;
    border: 1px solid #cdd6dd; font: inherit; text-align: center; text-decoration: none; color: inherit }
  button, .button.first { border-color: #0c6b74; background: #0c6b74; color: #fff; font-weight: 600; cursor: pointer }`

/** A small page with a title: page('Title')`<p>${anything}</p>`. What is filled in is escaped. */
export const page =
  (title: string) =>
  async (...body: Parameters<typeof html>) =>
    new Response(
      String(
        await html`<!doctype html>
          <html lang="en">
            <meta charset="utf-8" />
            <meta name="viewport" content="width=device-width, initial-scale=1" />
            <title>${title}</title>
            <style>
              ${style}
            </style>
            <main>
              <h1>${title}</h1>
              ${html(...body)}
            </main>
          </html>`,
      ),
      { headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' } },
    )
