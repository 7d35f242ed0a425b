/*
 * Draws a map that can be dragged, pinched, wheeled and moved with the arrow keys. Gestures,
 * buttons and the ref's animateTo all set the region asked for; fit makes the current one from it
 * for the window's size, and lift shifts that one for drawing alone. Land, markers and the
 * customer's position are placed by the shifted view, while the parent hears of the unshifted
 * region once the hand rests.
 */
import { useEffect, useImperativeHandle, useRef, useState, type PointerEvent } from 'react';
import { Pressable, Text, View, type ViewStyle } from 'react-native';

import { getLastKnownPosition, type Position } from '@/platform/location';

import { Land } from './Land';
import type { MapProps } from './types';
import { fit, pan, placeIn, zoom, type Size, type Spot } from './view';

/**
 * Pixels that a press may stray: 4 is still a press on a marker, 5 is a drag.
 */
const SLACK = 5;
const STEP = 80;
/**
 * The land moves against the arrow, as it does under a finger: ArrowRight pushes it 80 pixels to
 * the left, which shows more of the east.
 */
const arrows: Partial<Record<string, [x: number, y: number]>> = {
  ArrowLeft: [STEP, 0],
  ArrowRight: [-STEP, 0],
  ArrowUp: [0, STEP],
  ArrowDown: [0, -STEP],
};

const zooms = [
  { sign: '+', factor: 2, name: 'in' },
  { sign: '−', factor: 0.5, name: 'out' },
] as const;

/** What a marker takes, with its name. */
const room: Size = { width: 100, height: 60 };

const dot: ViewStyle = {
  position: 'absolute',
  width: 16,
  height: 16,
  borderRadius: 8,
  borderWidth: 3,
  borderColor: 'white',
  backgroundColor: '#1a73e8',
};
const button: ViewStyle = {
  width: 44,
  height: 44,
  borderRadius: 22,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
  boxShadow: '0 1px 4px #0004',
};

interface Point {
  x: number;
  y: number;
}

/** How far two fingers are from each other. */
function getSpread(fingers: Map<number, Point>) {
  const [first, second] = fingers.values();
  // At least 1, since drag divides by it. Fingers that go from 100 to 150 pixels apart give a
  // factor of 1.5.
  return first && second ? Math.max(Math.hypot(first.x - second.x, first.y - second.y), 1) : 1;
}

interface DrawingProps extends MapProps {
  size: Size;
  /** How far above the middle of the window the middle of the region lies. */
  lift?: number;
}

export function Drawing(props: DrawingProps) {
  const { ref, region, markers, onRegionChange, showsPosition, mapStyle, zoomNames, size, lift = 0 } = props;
  const [given, setGiven] = useState(region);
  const [asked, setAsked] = useState(region);
  const [position, setPosition] = useState<Position | null>(null);
  const [hand, setHand] = useState<{ x: number; y: number; moved: boolean } | null>(null);
  // A new region from the parent replaces whatever the customer had moved to. It is compared by
  // identity, so the parent must pass the same object for as long as it means no change.
  if (given !== region) {
    setGiven(region);
    setAsked(region);
  }
  const current = fit(asked, size);
  const view = lift ? pan(current, size, 0, -lift) : current;
  const at = placeIn(view, size);

  useImperativeHandle(ref, () => ({ animateTo: setAsked }), []);

  // The newest callback is kept here so that a parent which passes a new function on each render
  // sets off no report. The effect below stands before the reporting one because effects run in
  // that order.
  const report = useRef(onRegionChange);
  useEffect(() => {
    report.current = onRegionChange;
  });
  // A press that has not moved yet counts as rest as well, so tapping a marker reports nothing.
  const isResting = !hand?.moved;
  useEffect(() => {
    // Runs after the first render too, so the parent learns the fitted region without any gesture.
    if (isResting) report.current(fit(asked, size));
  }, [asked, size, isResting]);

  useEffect(() => {
    // Without a position, or when asking fails, there is just no dot.
    if (showsPosition) getLastKnownPosition().then(setPosition, () => undefined);
  }, [showsPosition]);

  const fingers = useRef(new Map<number, Point>());
  const drag = ({ clientX: x, clientY: y, currentTarget, pointerId }: PointerEvent) => {
    // Must be measured before the finger's new place is stored: the pinch is the ratio of the two
    // spreads.
    const before = getSpread(fingers.current);
    // A mouse that only hovers has no entry and must not get one, or it would count as a finger.
    if (fingers.current.has(pointerId)) fingers.current.set(pointerId, { x, y });
    if (fingers.current.size > 1) {
      setAsked(zoom(current, getSpread(fingers.current) / before));
      setHand({ x, y, moved: true });
      return;
    }
    if (!hand || (!hand.moved && Math.hypot(x - hand.x, y - hand.y) < SLACK)) return;
    // Only now: a press that does not move belongs to the marker below it.
    currentTarget.setPointerCapture(pointerId);
    // Pans by the way since the last event, as hand moves along with the pointer; measured from
    // the start of the drag, earlier steps would be added again.
    setAsked(pan(current, size, x - hand.x, y - hand.y));
    setHand({ x, y, moved: true });
  };

  const letGo = ({ pointerId }: PointerEvent) => {
    fingers.current.delete(pointerId);
    // When one of two fingers lifts, the other moves nothing until it is pressed again.
    setHand(null);
  };

  const places = markers.map((marker) => ({ ...marker, ...at(marker.longitude, marker.latitude) }));
  const me = position && at(position.longitude, position.latitude);
  // Space that city names must leave free: 100 by 60 for a marker with its name, and the dot's own
  // 16 by 16 for the position.
  const taken: Spot[] = places.map((place) => ({ ...place, ...room }));
  if (me) taken.push({ ...me, width: 16, height: 16 });
  return (
    <div
      style={{ position: 'absolute', inset: 0, overflow: 'hidden', touchAction: 'none', userSelect: 'none' }}
      onPointerDown={({ clientX: x, clientY: y, pointerId }) => {
        fingers.current.set(pointerId, { x, y });
        setHand({ x, y, moved: false });
      }}
      onPointerMove={drag}
      onPointerUp={letGo}
      onPointerCancel={letGo}
      onWheel={({ deltaY }) => setAsked(zoom(current, deltaY < 0 ? 1.25 : 0.8))}
      onKeyDown={({ key }) => arrows[key] && setAsked(pan(current, size, ...arrows[key]))}
    >
      <Land view={view} size={size} taken={taken} mapStyle={mapStyle} />
      {me && <View style={[dot, { left: me.x - 8, top: me.y - 8 }]} />}
      {places.map(({ id, x, y, title, picture, onPress }) => (
        <Pressable
          key={id}
          role="button"
          aria-label={title}
          onPress={onPress}
          // Moved from the corner: where it stands near the edge, its name would wrap.
          style={{
            position: 'absolute',
            left: 0,
            top: 0,
            transform: `translate(${x.toFixed(1)}px, ${y.toFixed(1)}px) translate(-50%, -50%)`,
          }}
        >
          {picture}
        </Pressable>
      ))}
      <View style={{ position: 'absolute', top: 16, right: 16, gap: 8 }}>
        {zooms.map(({ sign, factor, name }) => (
          <Pressable
            key={sign}
            role="button"
            aria-label={zoomNames[name]}
            onPress={() => setAsked(zoom(current, factor))}
            style={button}
          >
            <Text style={{ fontSize: 20, color: '#16324f' }}>{sign}</Text>
          </Pressable>
        ))}
      </View>
    </div>
  );
}
