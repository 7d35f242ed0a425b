import { Hono, type Context } from 'hono';
import { csrf } from 'hono/csrf';
import { html } from 'hono/html';

import { readForm, type Env } from '../context';
import { closeLink, page } from './layout';

export interface ContactMessage {
  /** The customer's login; empty for somebody who is not signed in. */
  owner: string;
  fromCustomer: boolean;
  text: string;
  isRead: boolean;
}

const messagesOf = (c: Context<Env>) => {
  const owner = c.var.world.contactTokens.get(c.req.query('token') ?? '') ?? '';
  return { owner, messages: c.var.world.contactMessages.filter((message) => message.owner === owner) };
};

async function receive(c: Context<Env>, reply: string, isRead: boolean) {
  const { text } = await readForm(c);
  const { owner } = messagesOf(c);
  const written = typeof text === 'string' ? text.trim().slice(0, 2000) : '';
  if (written === '') return;
  c.var.world.contactMessages.push(
    { owner, fromCustomer: true, text: written, isRead: true },
    { owner, fromCustomer: false, text: reply, isRead },
  );
}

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
  .get('/', (c) => page(c, 'Czat', html`${talk(messagesOf(c).messages)} ${form('Wiadomość', 'Wyślij')}`))
  .post('/', async (c) => {
    await receive(c, 'Dziękujemy za wiadomość. Konsultant odpowie za chwilę.', true);
    return c.redirect(c.req.url, 303);
  });

/** A form whose answer comes to the contact inbox. */
export const formPage = (title: string, label: string) =>
  new Hono<Env>()
    .use(csrf())
    .get('/', (c) => page(c, title, form(label, 'Wyślij')))
    .post('/', async (c) => {
      await receive(c, 'Dostaliśmy Twoje zgłoszenie. Odpowiemy w ciągu dwóch dni roboczych.', false);
      return page(
        c,
        'Dziękujemy',
        html`<p>Odpowiedź znajdziesz w skrzynce kontaktowej.</p>
          ${closeLink}`,
      );
    });

export const inboxPage = new Hono<Env>().get('/', (c) => {
  const { messages } = messagesOf(c);
  for (const message of messages) message.isRead = true;
  return page(
    c,
    'Skrzynka kontaktowa',
    messages.length > 0 ? talk(messages) : html`<p>Tu pojawią się odpowiedzi na Twoje zgłoszenia.</p>`,
  );
});
