import { toQR } from 'toqr';

import { margin, pdfAnswer, rows, type Sheet } from './pdf';

export interface ESimProfile {
  qrCodeLink: string;
  pin: string;
  puk: string;
  simCardNumber: string;
}

/** A seventh of the drawing may be unreadable. The library names no levels that can be imported. */
const levelM = 0;

function drawCode(sheet: Sheet, text: string, side: number) {
  const cells = toQR(text, levelM);
  const inRow = Math.sqrt(cells.length);
  const size = side / inRow;
  const { y } = sheet;
  for (const at of cells.keys())
    if (cells[at]) sheet.rect(margin + (at % inRow) * size, y + Math.floor(at / inRow) * size, size, size);
  sheet.fill('black');
  sheet.y = y + side;
}

/** What somebody needs to put the eSIM into a phone, also without the app. */
export const eSimPdf = (msisdn: string, { qrCodeLink, pin, puk, simCardNumber }: ESimProfile) =>
  pdfAnswer(`esim${msisdn}.pdf`, `eSIM ${msisdn}`, (sheet) => {
    sheet.fontSize(16).text('Twoja karta eSIM', margin, 110).fontSize(11).moveDown();
    rows(sheet, [
      ['Numer telefonu', msisdn.replace(/^48(...)(...)(...)$/, '$1 $2 $3')],
      ['Numer karty', simCardNumber],
      ['PIN', pin],
      ['PUK', puk],
      ['Kod aktywacyjny', qrCodeLink],
    ]);
    sheet
      .moveDown()
      .font('regular')
      .text('Zeskanuj kod telefonem, w którym włączysz eSIM:', margin)
      .moveDown();
    drawCode(sheet, qrCodeLink, 200);
  });
