/*
 * Serves the chat, the contact forms and the inbox, which share one list of messages in the world.
 * withWriter stands before each handler and turns the token in the address into a writer, and
 * messages are stored and found by that writer. A message sent through a form is therefore
 * answered in the inbox, and chat messages of the same writer show up there too.
 */
import { Hono, type Context } from 'hono';
import { csrf } from 'hono/csrf';
import { html } from 'hono/html';

import { token } from '../access/sessions';
import { readForm, type Env } from '../context';
import type { ContactMessage } from '../records/world';
import { closeLink, page } from './layout';

type Handler = (c: Context<Env>, writer: string) => Response | Promise<Response>;

/**
 * Finds out who writes. Whoever comes without a token is not signed in and gets one, so that nobody reads what another
 * visitor wrote.
 */
const withWriter = (handle: Handler) => (c: Context<Env>) => {
  const { contactTokens, sessions } = c.var.world;
  const given = c.req.query('token');
  // A POST without a token ends here as well: the 303 turns it into a GET and its text is not
  // read. The other query parameters, such as the theme, survive the redirect.
  if (given === undefined) {
    const key = token();
    contactTokens.set(key, { writer: `visitor:${key}` });
    return c.redirect(`?${new URLSearchParams({ ...c.req.query(), token: key }).toString()}`, 303);
  }
  const found = contactTokens.get(given);
  // A token tied to a session stops working once that session is gone from the list. A visitor's
  // token has no session, so this check passes it.
  if (!found || (found.session && !sessions.includes(found.session)))
    return page(c, 'Ta strona wygasła', html`<p>Otwórz ją w aplikacji jeszcze raz.</p>`, 403);
  return handle(c, found.writer);
};

/**
 * The array is new but the messages in it are the stored ones, so changing one changes the world.
 */
const messagesOf = (c: Context<Env>, writer: string) =>
  c.var.world.contactMessages.filter((message) => message.writer === writer);

/**
 * Stores the customer's text together with a ready reply, in that order, since the talk is shown
 * in the order of storing. isRead concerns the reply; what the customer wrote counts as read.
 */
async function receive(c: Context<Env>, writer: string, reply: string, isRead: boolean) {
  const { text } = await readForm(c);
  // A form field can be missing or be a file, and both count as empty. The cut at 2000 repeats the
  // textarea's limit, which a browser enforces but a request need not obey.
  const written = typeof text === 'string' ? text.trim().slice(0, 2000) : '';
  if (written === '') return;
  c.var.world.contactMessages.push(
    { writer, fromCustomer: true, text: written, isRead: true },
    { writer, fromCustomer: false, text: reply, isRead },
  );
}

/**
 * The form names no action, so it posts to the current address and the token goes along in the
 * query.
 */
const form = (label: string, button: string) =>
  html`<form method="post">
      <label for="text">${label}</label>
      <textarea id="text" name="text" rows="3" maxlength="2000" required></textarea>
      <button>${button}</button>
    </form>
    ${closeLink}`;

const talk = (messages: ContactMessage[]) =>
  html`<ul class="talk" aria-live="polite">
    ${messages.map(
      ({ fromCustomer, text }) =>
        html`<li class="${fromCustomer ? 'own' : ''}">
          <b>${fromCustomer ? 'Ty' : 'Zorvo'}</b><br />${text}
        </li>`,
    )}
  </ul>`;

export const chatPage = new Hono<Env>()
  .use(csrf())
  .get(
    '/',
    withWriter((c, writer) =>
      page(c, 'Czat', html`${talk(messagesOf(c, writer))} ${form('Wiadomość', 'Wyślij')}`),
    ),
  )
  .post(
    '/',
    withWriter(async (c, writer) => {
      // The reply is marked read at once because the chat shows it straight after the redirect.
      await receive(c, writer, 'Dziękujemy za wiadomość. Konsultant odpowie za chwilę.', true);
      // Going back by GET to the same address keeps the token and stops a reload from sending the
      // message twice.
      return c.redirect(c.req.url, 303);
    }),
  );

/** A form whose answer comes to the contact inbox. */
export const formPage = (title: string, label: string) =>
  new Hono<Env>()
    .use(csrf())
    .get(
      '/',
      withWriter((c) => page(c, title, form(label, 'Wyślij'))),
    )
    .post(
      '/',
      withWriter(async (c, writer) => {
        // The reply stays unread until the writer opens the inbox. An empty text stores nothing,
        // yet the thank-you page still follows.
        await receive(
          c,
          writer,
          'Dostaliśmy Twoje zgłoszenie. Odpowiemy w ciągu dwóch dni roboczych.',
          false,
        );
        return page(
          c,
          'Dziękujemy',
          html`<p>Odpowiedź znajdziesz w skrzynce kontaktowej.</p>
            ${closeLink}`,
        );
      }),
    );

export const inboxPage = new Hono<Env>().get(
  '/',
  withWriter((c, writer) => {
    const messages = messagesOf(c, writer);
    // Opening the inbox is what marks the replies read; there is no separate request for it.
    for (const message of messages) message.isRead = true;
    return page(
      c,
      'Skrzynka kontaktowa',
      messages.length > 0 ? talk(messages) : html`<p>Tu pojawią się odpowiedzi na Twoje zgłoszenia.</p>`,
    );
  }),
);
