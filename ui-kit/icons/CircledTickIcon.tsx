import { createIcon, fillOr, fixed } from './createIcon';
import type { IconProps } from './ExtendedSVGIcon';
import { disc, glyph, ring } from './shapes';

const size = { viewBox: '0 0 16 16', width: 16, height: 16 };
const Full = createIcon({
  ...size,
  shapes: [disc(fixed('background'), 8), glyph('tick', fillOr('foreground'), 12, 1.5, 2, 2)],
});
const Empty = createIcon({ ...size, shapes: [ring(fillOr('inactive'), 7.5, 1)] });

export interface CircledTickIconProps extends IconProps {
  enabled?: boolean;
}

export const CircledTickIcon = ({ enabled = true, ...props }: CircledTickIconProps) =>
  enabled ? <Full {...props} /> : <Empty {...props} />;
