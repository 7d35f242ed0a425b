import type { Context } from 'hono';
import { html } from 'hono/html';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

type Markup = ReturnType<typeof html>;

const style = html`<style>
  :root {
    color-scheme: light;
    --text: #16223a;
    --back: #fff;
    --line: #c3cad6;
    --main: #0b5c43;
    --on-main: #fff;
  }
  :root.dark {
    color-scheme: dark;
    --text: #eef1f6;
    --back: #131a26;
    --line: #4a566c;
    --main: #7fd6b4;
    --on-main: #10231c;
  }
  * {
    box-sizing: border-box;
  }
  body {
    margin: 0 auto;
    max-width: 32rem;
    padding: 24px 16px 48px;
    font:
      1rem/1.5 system-ui,
      sans-serif;
    color: var(--text);
    background: var(--back);
  }
  h1 {
    font-size: 1.5rem;
    line-height: 1.25;
    margin: 0 0 16px;
  }
  label,
  legend {
    display: block;
    margin: 16px 0 4px;
    font-weight: 600;
  }
  input:not([type='radio']),
  textarea {
    width: 100%;
    padding: 12px;
    font: inherit;
    color: inherit;
    background: none;
    border: 1px solid var(--line);
    border-radius: 8px;
  }
  fieldset {
    border: 0;
    margin: 0;
    padding: 0;
  }
  fieldset label {
    font-weight: 400;
    margin: 0;
    padding: 12px 0;
  }
  button,
  .button {
    display: block;
    width: 100%;
    min-height: 48px;
    margin-top: 16px;
    padding: 12px;
    font: inherit;
    font-weight: 600;
    text-align: center;
    text-decoration: none;
    cursor: pointer;
    border-radius: 8px;
    border: 1px solid var(--main);
    color: var(--on-main);
    background: var(--main);
  }
  .quiet {
    color: var(--main);
    background: none;
  }
  :focus-visible {
    outline: 3px solid var(--main);
    outline-offset: 2px;
  }
  dl {
    display: grid;
    grid-template-columns: 1fr auto;
    gap: 8px;
    margin: 0;
    font-variant-numeric: tabular-nums;
  }
  dd {
    margin: 0;
    font-weight: 600;
  }
  ul.talk {
    list-style: none;
    margin: 0;
    padding: 0;
  }
  .talk li {
    border: 1px solid var(--line);
    border-radius: 8px;
    padding: 8px 12px;
    margin: 8px 0;
    overflow-wrap: anywhere;
  }
  .talk .own {
    margin-left: 15%;
  }
</style>`;

const policy =
  "default-src 'none'; style-src 'unsafe-inline'; img-src 'self'; form-action 'self'; base-uri 'none'; frame-ancestors 'self'";

/** A page that the app opens in its web view: small, Polish, in the app's light or dark colours. */
export function page(c: Context, title: string, body: Markup, status: ContentfulStatusCode = 200) {
  c.header('content-security-policy', policy);
  return c.html(
    html`<!doctype html>
      <html lang="pl" class="${c.req.query('theme') === 'dark' ? 'dark' : 'light'}">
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

export const zloty = (amount: number) => `${amount.toFixed(2).replace('.', ',')} zł`;
