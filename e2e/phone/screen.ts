/*
 * Plays the native side of React Native's renderer: it keeps the tree that the app draws, and
 * sends events back to it. The renderer builds views through the manager and hands over a finished
 * tree in completeRoot, after which the views are laid out and told their places. Taps and
 * commands go the other way, through send, which needs the event handler to be registered first.
 * Frames, pages and focus are remembered by tag, because a view is replaced by a copy whenever it
 * changes.
 */
import { runInNewContext } from 'node:vm';

import type { Box, View } from './view';
import type { Window } from './window';

type Properties = View['properties'];

/**
 * The copy keeps tag and target, but has its own list of children, so appending to it leaves the
 * earlier tree as it was.
 */
const copy = (view: View, properties: Properties = {}, children = [...view.children]): View => ({
  ...view,
  properties: { ...view.properties, ...properties },
  children,
});

/**
 * A parent comes before its descendants, so a search from the end meets the innermost match first.
 */
const list = (views: View[]): View[] => views.flatMap((view) => [view, ...list(view.children)]);

/** Where nothing is laid out, each view fills the window. */
const fill = (views: View[], window: Window): Box[] =>
  views.map((view) => {
    const { width, height } = window;
    return { view, left: 0, top: 0, width, height, children: fill(view.children, window) };
  });

/** What the app draws, in place of the phone's views. */
export function createScreen(
  onKeyboard: (isOpen: boolean) => void,
  window: Window,
  layOut = (views: View[]) => fill(views, window),
) {
  let drawn: View[] = [];
  let dispatch: (target: unknown, event: string, details: object) => void;
  const told = new Map<number, string>();
  const frames = new Map<number, number[]>();
  const pages = new Map<number, number>();
  const texts = new Set<string>();
  const visited: string[] = [];
  let focused: View | undefined;

  const send = (view: View, event: string, details: object = {}) =>
    dispatch(view.target, event, { target: view.tag, ...details });

  // Views are compared by tag, since a redrawn field is another object. The old field loses focus
  // before the new one gains it, and the keyboard is reported only when it opens or closes: going
  // from one field to another says nothing about it.
  function focus(view: View | undefined) {
    const last = focused;
    focused = view;
    if (last && last.tag !== view?.tag) send(last, 'topBlur');
    if (view && last?.tag !== view.tag) send(view, 'topFocus');
    if (Boolean(last) !== Boolean(view)) onKeyboard(Boolean(view));
  }

  /** A finger on a view. A field that it touches gets the keyboard. */
  function tap(view: View) {
    const touch = { identifier: 0, timestamp: performance.now(), pageX: 1, pageY: 1 };
    send(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    send(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    if (view.kind === 'AndroidTextInput') focus(view);
  }

  /** Some views wait to hear where they lie before they draw anything. They hear it again when they move. */
  function place({ view, left, top, width, height, children }: Box, pageX = 0, pageY = 0) {
    const [x, y] = [pageX + left, pageY + top];
    // Stored before any event goes out, so that a handler that measures the view gets the new
    // frame.
    frames.set(view.tag, [left, top, width, height, x, y]);
    const frame = [left, top, width, height].join();
    // The comparison uses the place within the parent. A view at 10 in a parent that moves from 0
    // to 50 hears nothing, though its place on the page changes from 10 to 60.
    if (told.get(view.tag) !== frame) {
      told.set(view.tag, frame);
      if (view.kind === 'RNCSafeAreaProvider')
        send(view, 'topInsetsChange', { frame: { x: 0, y: 0, width, height }, insets: window.insets });
      if (view.properties['onLayout'])
        send(view, 'topLayout', { layout: { x: left, y: top, width, height } });
    }
    children.forEach((child) => place(child, x, y));
  }

  return {
    views: () => list(drawn),
    boxes: () => layOut(drawn),
    /** The page that a pager shows. */
    pageOf: ({ tag, properties }: View) => pages.get(tag) ?? Number(properties['initialPage'] ?? 0),
    closeKeyboard: () => focus(undefined),
    /** Where the app has led web pages. */
    visited,
    seen: () => [...texts].join('\n'),
    // Emptying the drawn tree also calls off a placement still waiting from completeRoot, as its
    // views are no longer the drawn ones.
    clear: () => {
      drawn = [];
      texts.clear();
    },
    send,
    tap,
    /** The renderer's own interface. */
    manager: {
      registerEventHandler: (handler: typeof dispatch) => (dispatch = handler),
      createNode: (
        tag: number,
        kind: string,
        _root: number,
        properties: Properties,
        target: unknown,
      ): View => ({
        tag,
        kind,
        properties: { ...properties },
        target,
        children: [],
      }),
      cloneNode: (view: View) => copy(view),
      cloneNodeWithNewProps: copy,
      cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, {}, children),
      // Starts without children, unlike cloneNodeWithNewProps, which keeps them.
      cloneNodeWithNewChildrenAndProps: (view: View, properties: Properties) => copy(view, properties, []),
      appendChild: (view: View, child: View) => void view.children.push(child),
      createChildSet: (): View[] => [],
      appendChildToSet: (views: View[], child: View) => void views.push(child),
      completeRoot(_root: number, views: View[]) {
        drawn = views;
        list(views).forEach(({ properties: { text } }) => typeof text === 'string' && texts.add(text));
        // Placing waits until the renderer has finished its call, since the events can make it
        // draw again. If a newer tree has come by then, this one is skipped.
        setTimeout(() => views === drawn && layOut(views).forEach((box) => place(box)));
      },
      dispatchCommand(view: View, command: string, [given]: unknown[] = []) {
        // The beginning is enough, so setPageWithoutAnimation counts as well.
        if (command.startsWith('setPage')) pages.set(view.tag, Number(given));
        // The script sees a location whose assign merely notes the address, so nothing is loaded.
        if (command === 'injectJavaScript')
          runInNewContext(String(given), {
            location: { assign: (address: string) => visited.push(address) },
          });
        if (command === 'focus') focus(view);
        // A late blur of a field that has already lost focus must not close the keyboard of the
        // next one.
        if (command === 'blur' && focused?.tag === view.tag) focus(undefined);
      },
      // Passes left, top, width, height and then the place on the page. For a view not yet placed
      // it passes nothing, whereas measureInWindow passes zeros.
      measure: ({ tag }: View, tell: (...frame: number[]) => void) => tell(...(frames.get(tag) ?? [])),
      measureInWindow({ tag }: View, tell: (...frame: number[]) => void) {
        const [, , width = 0, height = 0, x = 0, y = 0] = frames.get(tag) ?? [];
        tell(x, y, width, height);
      },
      // Every event is drawn before the next one comes.
      unstable_DiscreteEventPriority: 2,
      unstable_getCurrentEventPriority: () => 2,
    },
  };
}
