type Properties = Record<string, unknown>;

export interface View {
  tag: number;
  kind: string;
  properties: Properties;
  /** By this the renderer knows where an event belongs. */
  target: unknown;
  children: View[];
}

const copy = (view: View, properties: Properties = {}, children = [...view.children]): View => ({
  ...view,
  properties: { ...view.properties, ...properties },
  children,
});

const list = (views: View[]): View[] => views.flatMap((view) => [view, ...list(view.children)]);

/** What the app draws, in place of the phone's views. */
export function createScreen(onKeyboard: (isOpen: boolean) => void) {
  let drawn: View[] = [];
  let dispatch: (target: unknown, event: string, details: object) => void;
  const placed = new Set<number>();
  const texts = new Set<string>();
  let focused: View | undefined;

  const send = (view: View, event: string, details: object = {}) =>
    dispatch(view.target, event, { target: view.tag, ...details });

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

  /** Some views wait to hear where they lie before they draw anything. */
  function place(view: View) {
    if (!placed.has(view.tag)) {
      placed.add(view.tag);
      const frame = { x: 0, y: 0, width: 360, height: 780 };
      if (view.kind === 'RNCSafeAreaProvider')
        send(view, 'topInsetsChange', { frame, insets: { top: 24, right: 0, bottom: 0, left: 0 } });
      if (view.properties['onLayout']) send(view, 'topLayout', { layout: frame });
    }
    view.children.forEach(place);
  }

  return {
    views: () => list(drawn),
    seen: () => [...texts].join('\n'),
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
      cloneNodeWithNewChildrenAndProps: (view: View, properties: Properties) => copy(view, properties, []),
      appendChild: (view: View, child: View) => void view.children.push(child),
      createChildSet: (): View[] => [],
      appendChildToSet: (views: View[], child: View) => void views.push(child),
      completeRoot(_root: number, views: View[]) {
        drawn = views;
        list(views).forEach(({ properties: { text } }) => typeof text === 'string' && texts.add(text));
        setTimeout(() => views.forEach(place));
      },
      dispatchCommand(view: View, command: string) {
        if (command === 'focus') focus(view);
        if (command === 'blur' && focused?.tag === view.tag) focus(undefined);
      },
      measureInWindow: (_view: View, tell: (...frame: number[]) => void) => tell(0, 0, 360, 780),
      // Every event is drawn before the next one comes.
      unstable_DiscreteEventPriority: 2,
      unstable_getCurrentEventPriority: () => 2,
    },
  };
}
