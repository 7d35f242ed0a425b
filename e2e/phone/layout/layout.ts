/*
 * Turns a tree of views into boxes with positions and sizes, by way of Yoga. Each view gets a node
 * that carries its style, while texts and input fields also get a measure function that the engine
 * calls when it needs their size. Building goes down the tree first, then one calculation runs
 * from a root of its own for each top view, and finish reads the results back into boxes. These
 * results live in the nodes, so they must be read before the nodes are freed.
 */
import type { Node, Yoga } from 'yoga-layout/load';

import type { Box, View } from '../view';
import type { Window } from '../window';
import { styleNode } from './style';
import { breakText, runsOf } from './text';

export const isModal = ({ kind }: View) => kind === 'RCTModalHostView';
const isHeader = ({ kind }: View) => kind === 'RNSScreenStackHeaderConfig';
/** What sizes and fills itself. */
const isLeaf = ({ kind }: View) => /^(RNSVGSvgView|AndroidTextInput|RCTImageView|RNCWebView)/.test(kind);

/** Lays views out with the phone's own engine, and texts with the app's typefaces. */
export function createLayout(yoga: Yoga, window: Window) {
  const config = yoga.Config.create();
  config.setPointScaleFactor(3);
  // As React Native does.
  config.setErrata(yoga.ERRATA_ALL);

  // With no font size and a scale of 1, this is 14 * 1.2 = 16.8, rounded up to 17.
  const lineOf = ({ properties }: View) =>
    Math.ceil(Number(properties['fontSize'] ?? 14) * window.fontScale * 1.2);

  /** Like on Android, a text of several lines takes all the width that it may, and an empty one has a line. */
  function measureText(view: View) {
    const runs = runsOf(view, window.fontScale);
    const most = Number(view.properties['numberOfLines']) || Infinity;
    // Rounded up to the thirds that the scale factor of 3 gives: 50.1 becomes 151 / 3, about
    // 50.33. Rounding down could leave too little room for the longest line.
    const widest =
      Math.ceil(Math.max(0, ...breakText(runs, Infinity).lines.map(({ width }) => width)) * 3) / 3;
    return (room: number) => {
      const lines = breakText(runs, room).lines.slice(0, most);
      const height = lines.reduce((sum, line) => sum + line.height, 0);
      return { width: Math.min(widest, room), height: height || lineOf(view) };
    };
  }

  const measureField = (view: View) => (room: number) => ({
    width: Math.min(100, room),
    height: lineOf(view) * (Number(view.properties['numberOfLines']) || 1),
  });

  function build(view: View): { node: Node; finish: () => Box } {
    const node = yoga.Node.create(config);
    styleNode(yoga, node, view.properties);
    // Set after the style, so that the window's size wins over whatever the view says.
    if (isModal(view)) {
      node.setPositionType(yoga.POSITION_TYPE_ABSOLUTE);
      node.setWidth(window.width);
      node.setHeight(window.height);
    }
    const isText = view.kind === 'RCTText';
    // Yoga refuses children under a node that has a measure function, so a text keeps its parts to
    // itself.
    const parts = isText || isLeaf(view) ? [] : view.children.filter((child) => !isHeader(child));
    const children = parts.map(build);
    children.forEach((child, position) => node.insertChild(child.node, position));
    if (isText || view.kind === 'AndroidTextInput') {
      const measure = isText ? measureText(view) : measureField(view);
      node.setMeasureFunc((room, mode) => {
        // Without a limit the engine passes no usable number, hence Infinity.
        const size = measure(mode === yoga.MEASURE_MODE_UNDEFINED ? Infinity : room);
        return mode === yoga.MEASURE_MODE_EXACTLY ? { ...size, width: room } : size;
      });
    }
    const finish = () => {
      const { left, top, width, height } = node.getComputedLayout();
      const inside = children.map((child) => child.finish());
      // Half a pixel is lost where the engine rounds.
      const text = isText && breakText(runsOf(view, window.fontScale), width + 0.5);
      // For other views text is false, and spreading it adds nothing.
      return { view, left, top, width, height, children: inside, ...text };
    };
    return { node, finish };
  }

  return (views: View[]): Box[] =>
    views.map((view) => {
      const root = yoga.Node.create(config);
      const { node, finish } = build(view);
      root.insertChild(node, 0);
      root.calculateLayout(window.width, window.height, yoga.DIRECTION_LTR);
      const box = finish();
      root.freeRecursive();
      return box;
    });
}
