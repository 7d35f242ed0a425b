/*
 * Lets a help article arrive broken several times and asks for it again until it can be read. The
 * form beneath must keep its choice, and nothing of the broken content may turn up in the console.
 */
import { expect, signInUpToOffers, test } from './journey';

const path = '/api/v2/content/account-info-help';

test('help that arrives broken can be asked for again, and the form goes on where it was', async ({
  page,
  operator,
}) => {
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await signInUpToOffers(page, 'bez-numeru@example.com', 'haslo-numer');
  await press('Nie teraz');
  await page.getByRole('radio').last().click();
  await press('Dalej');
  await page.getByRole('radio', { name: 'Numer konta klienta' }).click();

  // JSON with an unexpected type, text that is not JSON, and over a million characters (6 ×
  // 170,000).
  for (const content of ['{"type":"SECRET"}', '[SECRET', 'SECRET'.repeat(170_000)]) {
    await operator.answer({ method: 'GET', path, status: 200, times: 1, body: { content } });
  }
  await press('Gdzie znajdę te numery?');
  // Opening the help uses up the first broken answer and two retries the others, so the third gets
  // the ordinary article.
  for (let tries = 0; tries < 3; tries++) {
    // Listening starts before the press, or a quick answer could be missed.
    const answer = page.waitForResponse((response) => response.url().endsWith(path));
    await press('Spróbuj ponownie');
    await answer;
  }
  await expect(page.getByRole('heading', { name: 'Gdzie znajdę te numery?' })).toBeVisible();
  await press('Wstecz');
  await expect(page.getByRole('radio', { name: 'Numer konta klienta' })).toBeChecked();
  expect(logged.join()).not.toContain('SECRET');
});
