import { serve } from '@hono/node-server';

import { app } from './app';
import { prepareAppFiles } from './appFiles';

const env: Record<string, string | undefined> = process.env;
const port = Number(env['PORT'] ?? 8080);

const logins = [
  ['anna@example.com', 'haslo-anny', 'several accounts of every kind, instalments, unpaid bills'],
  ['piotr@example.com', 'haslo-piotra', 'one prepaid number; also whoever signs in automatically'],
  ['ewa@example.com', 'haslo-ewy', 'one postpaid number, everything paid'],
  ['rodzina@example.com', 'haslo-rodziny', 'own, managed and restricted numbers'],
  ['numery-1000@example.com', 'haslo-numery', '1,000 numbers; also numery-10 and numery-100'],
  ['nowe-urzadzenie@example.com', 'haslo-urzadzenie', 'a code for each new device'],
  ['bez-kontaktu@example.com', 'haslo-kontakt', 'no contact for codes yet'],
  ['nieaktywna@example.com', 'haslo-nieaktywne', 'not activated yet'],
  [
    'pierwszy-raz@example.com',
    'haslo-pierwsze',
    'statutes to accept, a number to add: 600900101, PESEL 90010112349',
  ],
  ['telewizja@example.com', 'haslo-telewizja', 'pay-TV account, consents to give'],
  ['600800101', 'Firma2026', 'a business; also the codes 12345 (ZK5), 4321 (ZK4) and 1234 (PUK)'],
  ['600800201', '12345', 'a business whose customer code has expired'],
] as const;

serve({ fetch: app.fetch, port }, () => {
  console.log(`\nTarvik is at http://localhost:${port}\n`);
  for (const [login, password, what] of logins)
    console.log(`  ${login.padEnd(28)}  ${password.padEnd(17)}  ${what}`);
  console.log('\nOne-time codes appear here when they are sent.\n');
}).on('error', (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE' ? `Port ${port} is taken: set PORT to another one.` : error.message,
  );
  process.exit(1);
});

void prepareAppFiles();
