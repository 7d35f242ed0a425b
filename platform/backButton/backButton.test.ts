/*
 * Checks in which order a back press is offered around. Each handler notes its name when asked,
 * and `press` returns the names, so the result shows both the order and where the press stopped.
 */
import { firstAlert } from '../alert/alertQueue';
import { showSystemAlert } from '../alert/index.web';
import { onBackPress, setBackFallback } from './index.web';

const asked: string[] = [];
const handler = (name: string, takes: boolean) => () => {
  asked.push(name);
  return takes;
};
const press = () => {
  asked.length = 0;
  globalThis.simulatedDevice!.pressBack!();
  return asked.join(' ');
};

test('the newest handler is asked first, the fallback last, and a dialog lets nothing through', () => {
  setBackFallback(handler('navigation', true));
  expect(press()).toBe('navigation');

  const removeOld = onBackPress(handler('old', true));
  // Returns false, so the press goes on to the older handler, which takes it before the fallback.
  const removeNew = onBackPress(handler('new', false));
  expect(press()).toBe('new old');

  showSystemAlert('Brak aktywności');
  expect(press()).toBe('');
  // Answering the only alert empties the queue, which lets presses through again.
  const alert = firstAlert()!;
  alert.press(alert.buttons[0]!);

  removeOld();
  expect(press()).toBe('new navigation');
  removeNew();
});
