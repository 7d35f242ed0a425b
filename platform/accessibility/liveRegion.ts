/**
 * Reads text aloud through one element that is made at the first call and reused after that. It is
 * clipped to a single pixel, because `display:none` would hide it from screen readers too.
 */
const HIDDEN =
  'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';

let region: HTMLElement | undefined;

/** Screen readers read out what is added to this element. */
export function say(text: string, queue: boolean) {
  if (typeof document === 'undefined') return;
  if (!region) {
    region = document.createElement('div');
    region.style.cssText = HIDDEN;
    region.setAttribute('role', 'status');
    region.setAttribute('aria-live', 'polite');
    document.body.append(region);
  }
  const line = Object.assign(document.createElement('p'), { textContent: text });
  if (queue) region.append(line);
  else region.replaceChildren(line);
  // A sixth queued line pushes out the oldest.
  while (region.childElementCount > 5) region.firstElementChild?.remove();
}
