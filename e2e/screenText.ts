import type { Page } from '@playwright/test';

import { expect, goHome } from './journey';

/** An amount as it stands on the screen, for patterns. */
export const zl = String.raw`(-?\d+,\d\d zł)`;

/** Waits until the screen on top matches, and gives what the pattern names. Its lines are joined by a stroke. */
export async function read(page: Page, pattern: string) {
  let found: string[] | null = null;
  await expect(async () => {
    const text = await page.getByRole('main').last().innerText();
    const lines = text.replaceAll('\u00a0', ' ').replace(/\s*\n\s*/g, '|');
    found = new RegExp(pattern).exec(lines);
    expect(found, `${pattern} in ${lines}`).not.toBeNull();
  }).toPass({ timeout: 20_000 });
  return found!.slice(1) as string[];
}

/** Everything that a pattern finds in a text that was read. */
export const findAll = (text: string, pattern: string) =>
  [...text.matchAll(new RegExp(pattern, 'g'))].map(([, ...parts]) => parts as string[]);

export const inGrosz = (text = '') =>
  Math.round(Number(text.replace(/[^\d,.-]/g, '').replace(',', '.')) * 100);

export const sumOf = (amounts: (string | undefined)[]) =>
  amounts.reduce((sum, text) => sum + inGrosz(text), 0);

/** What the places of something say, each by its name, has to be the same. */
export function expectSame(what: string, told: Record<string, unknown>) {
  const values = Object.values(told);
  expect.soft(told, what).toEqual(Object.fromEntries(Object.keys(told).map((place) => [place, values[0]])));
}

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
export const press = (page: Page, name: string | RegExp) => button(page, name).first().click();
export const back = (page: Page) => press(page, 'Wstecz');
export const openArea = (page: Page, name: string) =>
  page.getByRole('tab', { name: new RegExp(`^${name}`) }).click();

export async function openContract(page: Page, name: string) {
  await goHome(page);
  await openArea(page, 'Profil');
  await press(page, 'Dokumenty i umowy');
  await button(page, new RegExp(name)).last().click();
}
