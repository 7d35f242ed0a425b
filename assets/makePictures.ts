// Draws the app's icons and start pictures from its sign:
//   node --import tsx assets/makePictures.ts "$(which chromium)"
import { chromium } from '@playwright/test';

import { signPath } from '../ui-kit/icons/logoPaths';

const mint = '#13FB76';
const green = '#00AB5D';
const navy = '#00283D';

interface Picture {
  name: string;
  side: number;
  color: string;
  ground?: string;
  /** How much of the side the sign's own square takes. */
  share: number;
}

/**
 * A share above 1 makes the sign's square larger than the picture, and the svg cuts off what
 * sticks out. Without a ground the picture stays transparent around the sign.
 */
const pictures: Picture[] = [
  { name: 'icon', side: 1024, color: mint, ground: navy, share: 0.7 },
  { name: 'adaptive-icon', side: 1024, color: mint, share: 0.42 },
  { name: 'adaptive-icon-monochrome', side: 1024, color: '#FFFFFF', share: 0.42 },
  { name: 'notification', side: 96, color: '#FFFFFF', share: 1 },
  { name: 'favicon', side: 96, color: green, share: 1.08 },
  { name: 'splash', side: 512, color: green, share: 1 },
  { name: 'splash-dark', side: 512, color: mint, share: 1 },
];

async function drawAll() {
  const browser = await chromium.launch({ executablePath: process.argv[2], args: ['--no-sandbox'] });
  for (const { name, side, color, ground = 'transparent', share } of pictures) {
    const page = await browser.newPage({ viewport: { width: side, height: side } });
    // The sign's own square is 32 units wide, so this turns units into pixels: 1024 × 0.7 / 32 =
    // 22.4 for the icon.
    const scale = (side * share) / 32;
    // Half of what the square leaves free, which puts it in the middle: 153.6 pixels for the icon,
    // −3.84 for the favicon.
    const edge = (side * (1 - share)) / 2;
    await page.setContent(
      `<body style="margin:0;background:${ground}"><svg width="${side}" height="${side}" style="display:block">
      <path transform="translate(${edge} ${edge}) scale(${scale})" fill="${color}" d="${signPath}"/></svg>`,
    );
    // Without `omitBackground` the browser would put white behind a transparent ground. The path
    // is relative, so the script has to run from the folder that holds `assets`.
    await page.screenshot({ path: `assets/${name}.png`, omitBackground: true });
    await page.close();
  }
  await browser.close();
}

void drawAll();
