/*
 * Builds an empty phone for one run of a test and leads the app through the sign-in form, up to
 * the home screen if asked.
 */
import type { TestInfo } from '@playwright/test';

import type { Phone } from './modules';
import type { App } from './phone';

/**
 * The retry is part of the world's name, so a repeated test does not meet what its failed run
 * left.
 */
export const newPhone = (operator: string, { testId, retry }: TestInfo): Phone => ({
  operator,
  world: `${testId}-${retry}`,
  disk: new Map(),
  secrets: new Map(),
});

export async function signIn(app: App, login: string, password: string) {
  await app.press('Zaloguj się w inny sposób');
  await app.press('Dalej');
  await app.press(/^Tak/);
  await app.type(/^Adres e-mail/, login);
  await app.type(/^Hasło/, password);
  await app.press('Zaloguj się');
}

/** As far as the home screen, without a PIN and without messages. */
export async function openHome(app: App, login = 'anna@example.com', password = 'haslo-anny') {
  await signIn(app, login, password);
  await app.press('Nie teraz');
  await app.press('Nie teraz');
}
