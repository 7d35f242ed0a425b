/*
 * Serves what needs no customer: fonts, sample documents and pictures for the app, and the
 * operator's public web pages. Names from the address are looked up in the data modules, and an
 * unknown document or offer gets a 404 page. Pictures differ: an unknown name still gets a
 * drawing, so the app has something to show for any product.
 */
import { readFile } from 'node:fs/promises';

import { Hono } from 'hono';
import { html } from 'hono/html';

import type { Env } from '../context';
import { bannerText } from '../data/banners';
import { statutes } from '../data/documents';
import { offers } from '../data/offers';
import { closeLink, page } from './layout';

/** A banner fills whatever room the app has for it; a product keeps its shape. */
const picture = (name: string) => {
  // A name with a banner text gets the banner; any other gets the outline of a phone. The inner
  // drawing covers its space and is cropped evenly: in a 300 by 300 space, 720 by 360 becomes 600
  // by 300 and loses 150 on each side. Long texts can therefore lose their ends in narrow spaces.
  const text = bannerText(name);
  return text
    ? html`<svg xmlns="http://www.w3.org/2000/svg">
        <svg viewBox="0 0 720 360" preserveAspectRatio="xMidYMid slice">
          <rect width="720" height="360" fill="#0b5c43" />
          <circle cx="610" cy="90" r="150" fill="#128463" />
          <text
            x="360"
            y="192"
            text-anchor="middle"
            fill="#fff"
            font-family="system-ui, sans-serif"
            font-size="26"
            font-weight="700"
          >
            ${text}
          </text>
        </svg>
      </svg>`
    : html`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">
        <rect x="18" y="6" width="28" height="52" rx="5" fill="none" stroke="#00ab5d" stroke-width="3" />
        <path d="M28 50h8" stroke="#00ab5d" stroke-width="3" stroke-linecap="round" />
      </svg>`;
};

/**
 * The pattern in the font's path lets through Regular.otf and Bold.otf alone, so the file name
 * built from it is one of two. Another face needs a change there as well as a file.
 */
export const documentPages = new Hono<Env>()
  .get('/fonts/:face{(Regular|Bold)\\.otf}', async (c) => {
    // Read from disk on each request, relative to the working directory; the browser may then keep
    // it for an hour.
    const font = await readFile(`assets/fonts/qenta/otf/Qenta_Text-${c.req.param('face')}`);
    return c.body(new Uint8Array(font), 200, { 'content-type': 'font/otf', 'cache-control': 'max-age=3600' });
  })
  .get('/documents/:name', (c) => {
    const name = c.req.param('name');
    // hasOwn rather than a plain lookup, because a name such as "toString" exists on every
    // ordinary object and would pass for a document.
    if (!Object.hasOwn(statutes, name)) return page(c, 'Nie ma takiego dokumentu', html``, 404);
    return page(
      c,
      statutes[name as keyof typeof statutes],
      html`<p>To przykładowy dokument lokalnego operatora. Prawdziwą treść publikuje Zorvo.</p>`,
    );
  })
  .get('/images/:name{.+\\.svg}', async (c) => {
    // Cuts off ".svg", which the route guarantees: "phone.svg" becomes "phone". The await is there
    // because html may give a promise instead of a finished string.
    const svg = await picture(c.req.param('name').slice(0, -4));
    // Without this content type the browser would not draw the answer as an image.
    return c.body(svg.toString(), 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' });
  });

/** The operator's own web pages, which the app opens from banners and help. */
export const websitePages = new Hono<Env>()
  .get('/offer/:name', (c) => {
    // Becomes false for a name that is not an offer's own key, which leads to the 404 page below.
    const offer = Object.hasOwn(offers, c.req.param('name')) && offers[c.req.param('name')];
    return offer
      ? page(c, offer.title, html`<p>${offer.text}</p>`)
      : page(c, 'Nie ma takiej oferty', html``, 404);
  })
  .get('/udogodnienia', (c) =>
    page(
      c,
      'Udogodnienia w aplikacji',
      html`<p>
          Aplikacja działa z czytnikiem ekranu, klawiaturą i dużą czcionką. W salonach pomagamy w języku
          migowym.
        </p>
        ${closeLink}`,
    ),
  )
  .get('/tarvik', (c, next) =>
    // The same address without a theme is the app's own link.
    c.req.query('theme') === undefined
      ? next()
      : page(
          c,
          'Najczęściej zadawane pytania',
          html`<h2>Jak sprawdzę, ile zostało mi internetu?</h2>
            <p>Otwórz numer na stronie głównej aplikacji.</p>
            <h2>Gdzie zapłacę fakturę?</h2>
            <p>W zakładce Płatności.</p>
            ${closeLink}`,
        ),
  );
