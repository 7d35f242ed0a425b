import { html } from 'hono/html';

/** The app's colours and sizes, for pages that must stay small. */
export const style = html`<style>
  @font-face {
    font-family: Qenta;
    src: url(/operator/pages/fonts/Regular.otf);
  }
  @font-face {
    font-family: Qenta;
    font-weight: 600 700;
    src: url(/operator/pages/fonts/Bold.otf);
  }
  :root {
    color-scheme: light dark;
    --text: light-dark(#00283d, #fff);
    --back: light-dark(#fff, #00283d);
    --line: light-dark(#5b7682, #b6b6b6);
    --main: light-dark(#00283d, #13fb76);
    --on-main: light-dark(#13fb76, #00283d);
  }
  :root.light {
    color-scheme: light;
  }
  :root.dark {
    color-scheme: dark;
  }
  body {
    max-width: 32rem;
    margin: 0 auto;
    padding: 24px 16px 48px;
    font-family: Qenta, system-ui, sans-serif;
    line-height: 1.5;
    color: var(--text);
    background: var(--back);
  }
  h1 {
    line-height: 1.25;
  }
  label,
  legend {
    display: block;
    padding: 12px 0 4px;
  }
  fieldset {
    margin: 0;
    padding: 0;
    border: 0;
  }
  [type='tel'],
  [type='email'],
  textarea,
  button,
  .button {
    box-sizing: border-box;
    width: 100%;
    padding: 12px;
    font: inherit;
    color: inherit;
    background: none;
    border: 1px solid var(--line);
    border-radius: 8px;
  }
  button,
  .button {
    display: block;
    margin-top: 16px;
    font-weight: 600;
    text-align: center;
    text-decoration: none;
    color: var(--on-main);
    background: var(--main);
    border-color: var(--main);
    border-radius: 24px;
    cursor: pointer;
  }
  .quiet {
    color: var(--text);
    background: none;
  }
  :focus-visible {
    outline: 3px solid #0067df;
    outline-offset: 2px;
  }
  dl {
    display: grid;
    grid-template-columns: 1fr auto;
    gap: 8px;
    font-variant-numeric: tabular-nums;
  }
  .talk {
    padding: 0;
    list-style: none;
  }
  .talk li {
    margin: 8px 15% 8px 0;
    padding: 8px 12px;
    overflow-wrap: anywhere;
    border: 1px solid var(--line);
    border-radius: 8px;
  }
  .talk .own {
    margin: 8px 0 8px 15%;
  }
</style>`;
