import { chromium, devices } from '@playwright/test';

import { buildApp } from './buildApp.mjs';
import { findChromium, installChromium } from './chromium.mjs';
import { installPackages, localSettings } from './prepare.mjs';
import { serveBuilt } from './serveBuilt.mjs';
import { stop } from './stop.mjs';

/** Takes the picture at the head of the README: a few screens of a demo customer, side by side. */
const FILE = 'assets/screens.jpg';
const WIDTH = 300;

await installPackages();
if (!installChromium()) stop('The picture needs Chromium: install it, or name its program in CHROMIUM.');
await buildApp('web', 'dist', localSettings);
const address = await serveBuilt('.');

const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
const page = await browser.newPage({ ...devices['Pixel 7'], locale: 'pl-PL' });
const press = (name, role = 'button') => page.getByRole(role, { name, exact: true }).first().click();
const shots = [];
const take = async () => {
  await page.waitForTimeout(1500);
  shots.push((await page.screenshot({ type: 'png' })).toString('base64'));
};

await page.goto(address);
await press('Dalej');
await press(/^Tak/);
await page.getByLabel('Adres e-mail').fill('anna@example.com');
await page.getByLabel('Hasło').fill('haslo-anny');
await press('Zaloguj się');
for (const title of ['Kod PIN', 'Powiadomienia']) {
  await page.getByRole('heading', { name: title, exact: true }).waitFor();
  await press('Nie teraz');
}
await page.getByRole('heading', { name: /^Cześć/ }).waitFor();
await take();
for (const area of [/Płatności/, /Profil/]) {
  await press(area, 'tab');
  await take();
}
await press(/Start/, 'tab');
await press(/600 100 101/);
await take();
await press('Internet');
await take();

await page.setViewportSize({ width: shots.length * (WIDTH + 16) + 16, height: 700 });
await page.setContent(
  `<body style="margin:0;padding:16px;display:flex;gap:16px;background:#e6e6e6;box-sizing:border-box;width:max-content">
    ${shots.map((shot) => `<img width="${WIDTH}" style="border-radius:16px" src="data:image/png;base64,${shot}">`).join('')}
  </body>`,
);
await page.locator('body').screenshot({ path: FILE, type: 'jpeg', quality: 70 });
await browser.close();
console.log(`Written: ${FILE}`);
process.exit();
