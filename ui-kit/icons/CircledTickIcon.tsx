/*
 * Shows a tick on a disc, or an empty ring when `enabled` is false.
 */
import { createIcon } from './createIcon';
import type { IconProps } from './ExtendedSVGIcon';
import { fillOr, fixed } from './paint';
import { disc, glyph, ring } from './shapes';

const box = { viewBox: '0 0 16 16', size: [16, 16] } as const;
const Ticked = createIcon({
  ...box,
  shapes: [disc(fixed('background'), 8), glyph('tick', fillOr('foreground'), 12, 1.7, 2)],
});
/**
 * Radius 7.5 plus half of the line of 1 makes 8, so the ring just fits the box of 16.
 */
const Empty = createIcon({ ...box, shapes: [ring(fillOr('inactive'), 7.5, 1)] });

export interface CircledTickIconProps extends IconProps {
  enabled?: boolean;
}

export const CircledTickIcon = ({ enabled = true, ...props }: CircledTickIconProps) =>
  enabled ? <Ticked {...props} /> : <Empty {...props} />;
