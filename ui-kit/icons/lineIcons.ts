/*
 * Turns named glyphs into icon components by passing a view box, sometimes a size, and a list of
 * shapes to `createIcon`. Small helpers hold the settings that a family of icons shares, and the
 * remaining icons spell theirs out. The paint given to a shape decides how much say the caller
 * has: `fixed` ignores the props, `fillOr` heeds `fill`, and `colorOr` heeds `colorValue` before
 * `fill`. Paints are functions of props and theme tokens, so no colour is settled when this module
 * loads.
 */
import { createIcon } from './createIcon';
import { colorOr, fillOr, fixed, palette, type Paint, type Source } from './paint';
import { disc, glyph, inRing, ring, type GlyphName } from './shapes';

const box24 = { viewBox: '0 0 24 24' };
const box36 = { viewBox: '0 0 36 36' };
const base = colorOr('foreground');
const brand = fillOr('contrastGreen');
const alarm = fillOr('contrastRed');

const small = (name: GlyphName, paint: Paint) => createIcon({ ...box24, shapes: [glyph(name, paint)] });
/**
 * The glyph grid of 24 is scaled by 36 / 24 = 1.5 to fill the box, with a line of 2.5 in place of
 * the default 2.
 */
const large = (name: GlyphName, paint: Paint) =>
  createIcon({ ...box36, shapes: [glyph(name, paint, 36, 2.5)] });

// Tab bar and drawer
const tab = (name: GlyphName, source: Source = palette('white')) => small(name, colorOr(source));
export const HelpIcon = tab('help');
export const HomeIcon = tab('home');
export const PaymentIcon = tab('wallet');
/**
 * A plain string is a role of the icon tokens, so this default changes with the theme, while the
 * `palette('white')` of its neighbours stays white in both.
 */
export const ProfileIcon = tab('person', 'contrastGreen');
export const SubscriptionsIcon = tab('grid');

// Result screens
const result = (name: GlyphName, paint: Paint) =>
  createIcon({ viewBox: '0 0 64 64', size: [64, 64], isSizeFixed: true, shapes: inRing(name, paint) });
export const ErrorIcon = result('cross', alarm);
export const FailureIcon = result('alert', alarm);
export const LoadingIcon = result('wait', fixed('warning'));
export const SuccessIcon = result('tick', fixed('contrastGreen'));
/**
 * Same drawing as the result signs, but without their set size and `isSizeFixed`.
 */
export const NoInternetLargeIcon = createIcon({ viewBox: '0 0 64 64', shapes: inRing('wifiOff', alarm) });
export const TickIcon = createIcon({
  viewBox: '0 0 112 112',
  shapes: [
    disc(fixed('foreground'), 56),
    ring(fixed('background'), 38, 4, 56),
    glyph('tick', fixed('background'), 64, 5, 24),
  ],
});

// Tiles and rows
export const BasketIcon = large('basket', brand);
export const CalendarIcon = large('calendar', brand);
export const DollarIcon = large('money', brand);
export const NoInternetIcon = large('wifiOff', alarm);
export const WarningIcon = large('triangle', fillOr('warning'));
/**
 * The glyph's square of 36 starts at -1 in a box 34 wide, so one unit falls outside on either
 * side.
 */
export const CardIcon = createIcon({
  viewBox: '0 0 34 36',
  shapes: [glyph('card', brand, 36, 2.5, -1, 0)],
});
export const CircledDotsIcon = createIcon({
  ...box36,
  shapes: [ring(brand, 16, 2.5, 18), glyph('dots', brand, 24, 2, 6)],
});
export const BarCodeIcon = createIcon({
  viewBox: '0 0 20 20',
  size: [20, 20],
  shapes: [glyph('barCode', fixed(palette('greenOne')), 20, 2)],
});
/**
 * A square of 32 from x = -4 overhangs the width of 24 by 4 on both sides; from y = 2 it leaves 2
 * above and below.
 */
export const DocumentIcon = createIcon({
  viewBox: '0 0 24 36',
  shapes: [glyph('document', brand, 32, 2.5, -4, 2)],
});
export const DownloadIcon = createIcon({
  viewBox: '0 0 32 26',
  size: [36, 36],
  shapes: [glyph('download', fillOr('foreground'), 28, 2.5, 2, -1)],
});
export const EInvoiceIcon = createIcon({
  viewBox: '0 0 32 26',
  size: [24, 24],
  shapes: [glyph('invoice', fillOr('foreground'), 28, 2.5, 2, -1)],
});
export const NotificationIcon = createIcon({
  ...box36,
  size: [36, 36],
  shapes: [glyph('bell', fillOr('foreground'), 36, 2.5)],
});
export const CampaignIcon = createIcon({
  viewBox: '0 0 36 30',
  shapes: [glyph('megaphone', fillOr(palette('backgroundBlack')), 32, 2.5, 2, -1)],
});
/** Drawn around (18, 9), so that it stays whole and in its place where a tile shows it through "0 0 36 18". */
export const MegaphoneIcon = createIcon({
  viewBox: '0 -9 36 36',
  size: [36, 36],
  isViewBoxFree: true,
  shapes: [glyph('megaphone', base, 32, 2.5, 2, -7)],
});

/**
 * Takes its default from the `background` role, which is the reverse of `foreground` in both
 * themes.
 */
const face = (name: GlyphName) =>
  createIcon({ ...box36, size: [36, 36], shapes: [glyph(name, colorOr('background'), 36, 2.5)] });
export const GriefIcon = face('grief');
export const SmileIcon = face('smile');

export const ClusterIcon = small('cluster', fixed('contrastGreen'));
export const MarkerIcon = small('pin', fixed('contrastGreen'));
