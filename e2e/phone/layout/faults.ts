/*
 * Looks through a laid-out screen for texts and controls that a customer could not see, read or
 * reach, and returns one line of text for each fault. The walk goes from parent to child and hands
 * down a place: the position, the reachable area, the nearest surface and the layer. Each text or
 * control is checked against it on the way. Overlaps are looked for at the end, when the ink of
 * all texts is known.
 */
import type { Box, View } from '../view';
import type { Window } from '../window';
import { isModal } from './layout';

interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

interface Place {
  x: number;
  y: number;
  /** What a customer can see, or scroll to. */
  reach: Area;
  /** The nearest parent with a colour or a border. */
  surface?: Area;
  /** Texts of one layer must not cover each other. */
  layer: number;
  isScrolled: boolean;
}

const SLACK = 1;
/** A word of this length has room in every line, however large it is. */
const SHORT = 9;

/**
 * Areas that do not meet give a right below the left or a bottom above the top, so callers have to
 * compare the sides before they use the result.
 */
const share = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

const isInside = (inner: Area, outer: Area) =>
  inner.left >= outer.left - SLACK &&
  inner.top >= outer.top - SLACK &&
  inner.right <= outer.right + SLACK &&
  inner.bottom <= outer.bottom + SLACK;

const labelOf = ({ kind, properties, children }: View): string =>
  kind === 'RCTRawText'
    ? String(properties['text'])
    : ((properties['accessibilityLabel'] as string | undefined) ?? children.map(labelOf).join(''));

/**
 * The top byte of a colour is its opacity. 0x00FFFFFF gives 0 and is no surface, while 0xFFFFFFFF
 * gives 255.
 */
const hasSurface = ({ backgroundColor, borderWidth }: View['properties']) =>
  (typeof backgroundColor === 'number' && backgroundColor >>> 24 > 0) || Number(borderWidth) > 0;

/** What the phone shows of a box: of a stack the upper screen, of a pager the page that is open. */
function shownIn({ view, children }: Box, pageOf: (pager: View) => number): Box[] {
  if (view.kind === 'RNCViewPager') return children.slice(pageOf(view), pageOf(view) + 1);
  if (view.kind === 'RNSScreenStack') {
    const isClear = (screen: Box) => /^transparent/.test(String(screen.view.properties['stackPresentation']));
    // Starts at the last screen that is not transparent, since those above it let it show through.
    // Of two opaque screens and a transparent one, the second and third remain. If all are
    // transparent, the search gives -1 and the whole stack is kept.
    return children.slice(
      Math.max(
        children.findLastIndex((screen) => !isClear(screen)),
        0,
      ),
    );
  }
  return children.filter(
    ({ view: { properties } }) => properties['display'] !== 'none' && properties['opacity'] !== 0,
  );
}

/** Where a box lies in the window, given where its parent does. */
function placeOf({ view, left, top }: Box, x: number, y: number) {
  if (isModal(view)) return { x: 0, y: 0 };
  const steps = (view.properties['transform'] ?? []) as Record<string, number>[];
  const moved = (name: string) => steps.reduce((sum, step) => sum + (Number(step[name]) || 0), 0);
  return { x: x + left + moved('translateX'), y: y + top + moved('translateY') };
}

/** Texts and controls that a customer cannot see, read or reach. */
export function findFaults(boxes: Box[], pageOf: (pager: View) => number, window: Window) {
  const faults: string[] = [];
  const inks: { ink: Area; text: string; layer: number }[] = [];
  const all = { left: 0, top: 0, right: window.width, bottom: window.height };
  // In a window 800 high with insets of 24 and 48, this runs from 24 to 752.
  const free = { ...all, top: window.insets.top, bottom: window.height - window.insets.bottom };
  let layers = 0;

  function check({ view, width, height, lines = [], parted = [] }: Box, place: Place, frame: Area) {
    const { properties } = view;
    const text = labelOf(view).trim();
    const isText = view.kind === 'RCTText' && text !== '';
    if (!isText && properties['onClick'] !== true && view.kind !== 'AndroidTextInput') return;
    const report = (fault: string) => faults.push(`${text}: ${fault}`);
    if (width < SLACK || height < SLACK) return void report('has no size');
    if (!isInside(frame, place.reach)) report('out of reach');
    else if (!place.isScrolled && !isInside(frame, free)) report('covered by the system');
    if (!isText) return;

    // No limit, or a limit of 0, counts as endless.
    const most = Number(properties['numberOfLines']) || Infinity;
    const needed = lines.slice(0, most).reduce((sum, line) => sum + line.height, 0);
    if (needed > height + SLACK) report('cut below');
    if (lines.length > most) report(`shortened to ${most} of ${lines.length} lines`);
    const short = parted.filter((word) => word.length <= SHORT);
    if (short.length > 0) report(`parted: ${short.join(', ')}`);
    // The ink is the widest line, not the whole box. In a box of 100 with a widest line of 60,
    // centred text starts at 20 and right-aligned text at 40.
    const widest = Math.min(width, Math.max(...lines.map((line) => line.width)));
    const rest =
      { center: (width - widest) / 2, right: width - widest }[String(properties['textAlign'])] ?? 0;
    const left = frame.left + rest;
    const ink = { left, top: frame.top, right: left + widest, bottom: frame.top + Math.min(height, needed) };
    if (place.surface && !isInside(ink, place.surface)) report('beside its surface');
    inks.push({ ink, text, layer: place.layer });
  }

  function walk(box: Box, parent: Place) {
    const { view, width, height, children } = box;
    const { properties } = view;
    // A copy, so that changes made for this box reach its children but not its siblings.
    const place = { ...parent, ...placeOf(box, parent.x, parent.y) };
    const frame = { left: place.x, top: place.y, right: place.x + width, bottom: place.y + height };
    // Such a box may lie over others by design. Its own layer keeps its texts from being compared
    // with those beneath.
    if (isModal(view) || properties['position'] === 'absolute')
      Object.assign(place, { surface: undefined, layer: ++layers });
    if (isModal(view)) Object.assign(place, { reach: frame, isScrolled: false });
    check(box, place, frame);
    // Set after the check, because a box is measured against the surface of its parent and not its
    // own.
    if (hasSurface(properties)) place.surface = frame;
    if (/ScrollView$/.test(view.kind)) {
      // Scrolling brings the whole content into reach: a view 600 high with content of 1500
      // reaches 1500 down from its top. Without children the view stands in for its content.
      const [content = box] = children;
      place.reach = /Horizontal/.test(view.kind)
        ? { ...frame, right: place.x + Math.max(width, content.left + content.width) }
        : { ...frame, bottom: place.y + Math.max(height, content.top + content.height) };
      Object.assign(place, { surface: undefined, layer: ++layers, isScrolled: true });
    } else if (properties['overflow'] === 'hidden') place.reach = share(place.reach, frame);
    shownIn(box, pageOf).forEach((child) => walk(child, place));
  }

  boxes.forEach((box) => walk(box, { x: 0, y: 0, reach: all, layer: 0, isScrolled: false }));
  // Compares each pair of texts once. An overlap counts only in the same layer and when it is more
  // than 2 both across and down, so lines that merely touch pass.
  inks.forEach((one, position) => {
    for (const other of inks.slice(position + 1)) {
      const { left, top, right, bottom } = share(one.ink, other.ink);
      if (one.layer === other.layer && right - left > 2 && bottom - top > 2)
        faults.push(`${one.text}: under "${other.text}"`);
    }
  });
  return faults;
}
