import { announce } from '@/platform/accessibility';

const DELAY = 1000;

/** Speaks once the screen reader has said what the press itself changed. */
export const announceLater = (text: string) => setTimeout(() => announce(text, { queue: true }), DELAY);
