import type { Context } from 'hono';
import { html } from 'hono/html';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import { style } from './style';

type Markup = ReturnType<typeof html>;

const policy =
  "default-src 'none'; style-src 'unsafe-inline'; img-src 'self'; font-src 'self'; form-action 'self'; base-uri 'none'; frame-ancestors 'self'";

/** A page that the app opens in its web view: small, Polish, in the app's light or dark colours. The app follows the
 * device; where its address names no theme, so does the page. */
export function page(c: Context, title: string, body: Markup, status: ContentfulStatusCode = 200) {
  c.header('content-security-policy', policy);
  return c.html(
    html`<!doctype html>
      <html lang="pl" class="${c.req.query('theme') ?? ''}">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${title}</title>
          ${style}
        </head>
        <body>
          <main>
            <h1>${title}</h1>
            ${body}
          </main>
        </body>
      </html>`,
    status,
  );
}

/** The app closes its web view when the page's address comes to hold this. */
export const closeLink = html`<a class="button quiet" href="#close">Zamknij</a>`;
