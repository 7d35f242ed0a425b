/*
 * Describes the icons of the catalogue as data: calls to `createIcon` with shapes, their paints
 * and, where needed, a view box and measures. The helpers at the top hold the repeated cases: a
 * sign on a disc, a plain sign in a box of 36, a sign in a box of 24 and the large sign in a ring.
 * Shapes are listed from back to front, so a disc or ring stands before the sign it carries. Size
 * and offsets of a sign are worked out for its view box, so a change to one calls for a change to
 * the other.
 */
import { base, colorOr, createIcon, fillOr, fixed, palette, textColor } from './createIcon';
import { disc, glyph, onDisc, ring, type GlyphName } from './shapes';

const box24 = { viewBox: '0 0 24 24' };
const box36 = { viewBox: '0 0 36 36' };
const sized36 = { ...box36, width: 36, height: 36 };
/**
 * Takes the caller's `fill` and falls back on the theme's token: `BasketIcon` with the fill
 * blueOne is blueOne in both themes.
 */
const brand = fillOr('contrastGreen');

const discIcon = (name: GlyphName) => createIcon({ ...sized36, shapes: onDisc(name) });
/**
 * States a view box but no width or height, unlike `discIcon`. The signs that warn of something
 * pass a paint of their own in place of `brand`.
 */
const plain36 = (name: GlyphName, paint = brand) =>
  createIcon({ ...box36, shapes: [glyph(name, paint, 36, 2.5)] });
/**
 * The type of `source` is read off `colorOr`, so it follows whatever that function accepts.
 * `ProfileIcon` passes the name of a token; the others keep the white of the palette.
 */
const tabIcon = (name: GlyphName, source: Parameters<typeof colorOr>[0] = palette('white')) =>
  createIcon({ ...box24, shapes: [glyph(name, colorOr(source))] });
/** The large signs of result screens: always of one size. */
const pictogram = (name: GlyphName, paint: typeof base) =>
  createIcon({
    shapes: [ring(paint, 30, 4), glyph(name, paint, 40, 4, 12, 12)],
    fixed: { viewBox: '0 0 64 64', width: 64, height: 64, size: undefined },
  });

/**
 * The view box runs from -9 to 27 in height, so its middle is (18, 9). The sign of 30 starts at
 * (3, -6), and adding 15 to both puts its middle there too.
 */
export const MegaphoneIcon = createIcon({
  width: 36,
  height: 36,
  viewBox: '0 -9 36 36',
  shapes: [glyph('megaphone', base, 30, 2.5, 3, -6)],
});
/**
 * The paint is fixed to the text colour, so a `fill` changes nothing: given redOne, the icon is
 * still darkBlue in the light theme and white in the dark one.
 */
export const OpenUrlIcon = createIcon({
  viewBox: '0 0 18 18',
  shapes: [glyph('open', fixed(textColor), 18, 1.5)],
});
/**
 * The sign is a square of 32 in a box only 24 wide. Starting at -4 it hangs over by 4 on either
 * side, and its middle falls on (12, 18), the middle of the box.
 */
export const DocumentIcon = createIcon({
  viewBox: '0 0 24 36',
  shapes: [glyph('document', fillOr('contrastGreen'), 32, 2.5, -4, 2)],
});
export const KeyboardBackIcon = createIcon({
  viewBox: '0 0 24 18',
  shapes: [glyph('backspace', fixed(textColor), 24, 2, 0, -3)],
});
/**
 * The middle of the sign comes to (7.8, 6.3), close to the middle of the box at (8, 6.5).
 */
export const CheckboxTickIcon = createIcon({
  viewBox: '0 0 16 13',
  shapes: [glyph('tick', base, 20, 2.5, -2.2, -3.7)],
});
/**
 * The disc of radius 56 fills the box of 112, and the tick sits in the middle: 24 + 64 + 24 = 112.
 * All three paints are fixed, so the caller's `fill` has no effect.
 */
export const TickIcon = createIcon({
  viewBox: '0 0 112 112',
  shapes: [
    disc(fixed('foreground'), 56),
    ring(fixed('background'), 38, 4, 56),
    glyph('tick', fixed('background'), 64, 5, 24, 24),
  ],
});
export const DefaultSubscriptionIcon = discIcon('waves');
/**
 * Ring and sign use the same paint, so a `fill` recolours both. The ring reaches the edge of the
 * box: 30 plus half of the line of 4 is 32.
 */
export const NoInternetLargeIcon = createIcon({
  viewBox: '0 0 64 64',
  shapes: [ring(fillOr('contrastRed'), 30, 4), glyph('wifiOff', fillOr('contrastRed'), 36, 3.5, 14, 14)],
});
export const NoInternetIcon = plain36('wifiOff', fillOr('contrastRed'));
export const CircledShieldIcon = discIcon('shield');
export const CircledDocumentIcon = discIcon('document');
export const ArrowForwardIcon = createIcon({
  ...box24,
  defaultFill: 'contrastGreen',
  shapes: [glyph('arrowRight', base)],
});
export const ArrowBackwardIcon = createIcon({
  ...box24,
  defaultFill: 'contrastGreen',
  shapes: [glyph('arrowLeft', base)],
});
export const StopIcon = createIcon({ ...box24, shapes: [glyph('pause', fillOr('background'), 24, 4)] });
export const PlayIcon = createIcon({
  ...box24,
  shapes: [{ ...glyph('play', fillOr('background')), solid: true }],
});
export const BasketIcon = plain36('basket');
/**
 * The box is 2 narrower than the sign, so the sign starts at -1 to stay in the middle: -1 + 18 =
 * 17, half of 34.
 */
export const CardIcon = createIcon({ viewBox: '0 0 34 36', shapes: [glyph('card', brand, 36, 2.5, -1)] });
export const CalendarIcon = plain36('calendar');
export const FailureIcon = pictogram('alert', fillOr('contrastRed'));
export const ErrorIcon = pictogram('cross', fillOr('contrastRed'));
/**
 * The box is wider than it is high, but the icon is square. By the usual SVG rule the drawing is
 * fitted whole: 24 / 32 = 0.75, so it is 19.5 high, with 2.25 left free above and below.
 */
export const EInvoiceIcon = createIcon({
  viewBox: '0 0 32 26',
  width: 24,
  height: 24,
  shapes: [glyph('invoice', fillOr('foreground'), 28, 2.5, 2, -1)],
});
/**
 * Fixed, unlike `FailureIcon` and `ErrorIcon`, which let the caller's `fill` replace their red.
 */
export const SuccessIcon = pictogram('tick', fixed('contrastGreen'));
export const PinIcon = discIcon('pinCode');
export const KeyIcon = discIcon('key');
export const RefreshIcon = discIcon('refresh');
/**
 * The middle is given as 9: radius 8 plus half of the line of 1.5 makes 8.75, which leaves 0.25
 * free on each side.
 */
export const CircledMinusIcon = createIcon({
  width: 18,
  height: 18,
  shapes: [ring(fillOr('error'), 8, 1.5, 9), glyph('minus', fillOr('error'), 18, 1.5)],
});
export const CircledAddIcon = createIcon({
  width: 18,
  height: 18,
  shapes: [ring(fillOr('default'), 8, 1.5, 9), glyph('plus', fillOr('default'), 18, 1.5)],
});
export const CircledHomeIcon = discIcon('home');
export const CircledListBulletpoints = discIcon('bullets');
export const FailureFullIcon = createIcon({
  ...sized36,
  shapes: onDisc('alert', fixed('transparent'), fixed('contrastRed')),
});
export const CallIcon = createIcon({
  ...sized36,
  shapes: onDisc('handset', fixed('background'), fixed('foreground')),
});
export const FilledDotsIcon = discIcon('dots');
export const FilledPlayIcon = createIcon({
  ...sized36,
  shapes: [
    disc(fixed('background'), 18),
    { ...glyph('play', fixed('foreground'), 24, 2, 6, 6), solid: true },
  ],
});
export const MessageIcon = discIcon('messageLines');
export const ShopIcon = discIcon('shop');
export const WarningIcon = plain36('triangle', fillOr('warning'));
/**
 * The ring reaches 16 + 1.25 = 17.25 from the middle at 18, so its line is not cut off by the box.
 */
export const CircledDotsIcon = createIcon({
  ...box36,
  shapes: [ring(brand, 16, 2.5, 18), glyph('dots', brand, 24, 3, 6, 6)],
});
export const CircledCalendarIcon = discIcon('calendar');
export const DollarIcon = plain36('money');
export const InformationSmallIcon = createIcon({
  viewBox: '0 0 10 10',
  shapes: [glyph('info', fixed('background'), 10, 1)],
});
export const CircledProfileIcon = discIcon('person');
export const CircledSettingsIcon = discIcon('gear');
export const CircledWarningIcon = discIcon('triangle');
export const MailIcon = discIcon('mail');
export const ChatIcon = discIcon('chat');
/**
 * A source can also be a function of the theme's component tokens: this green comes from the
 * tokens of `Typography`, not from those of the icons.
 */
export const CopyIcon = createIcon({
  ...box24,
  shapes: [
    glyph(
      'copy',
      fillOr(({ Typography }) => Typography.contrastGreenTwo),
    ),
  ],
});
export const CircledMessageIcon = discIcon('messageDots');
/**
 * Disc and sign share the middle (18, 9): the sign of 24 starts at (6, -3), and half of 24 is 12.
 */
export const CircledPercentIcon = createIcon({
  width: 36,
  height: 36,
  viewBox: '0 -9 36 36',
  shapes: [disc(fixed('background'), 18, 18, 9), glyph('percent', colorOr('foreground'), 24, 2, 6, -3)],
});
export const SmileIcon = createIcon({ ...sized36, shapes: [glyph('smile', fillOr('background'), 36, 2.5)] });
export const GriefIcon = createIcon({ ...sized36, shapes: [glyph('grief', fillOr('background'), 36, 2.5)] });
export const CircledBugIcon = discIcon('bug');
export const CircledSpeakerIcon = discIcon('sound');
export const PaymentIcon = tabIcon('wallet');
export const HelpIcon = tabIcon('help');
export const CircledRightArrow = createIcon({
  ...sized36,
  shapes: onDisc('arrowRight', fixed('transparent'), brand),
});
export const CircledPackageIcon = discIcon('package');
/**
 * The middle of the sign is (2 + 16, -1 + 16) = (18, 15), the middle of the box of 36 by 30.
 */
export const CampaignIcon = createIcon({
  viewBox: '0 0 36 30',
  shapes: [glyph('megaphone', fillOr(palette('backgroundBlack')), 32, 2.5, 2, -1)],
});
export const CircledLightningIcon = discIcon('flash');
export const CircledListIcon = discIcon('list');
export const CircledSwitchIcon = createIcon({ ...sized36, shapes: onDisc('swap', fillOr('foreground')) });
export const BlankCircle = createIcon({
  viewBox: '0 0 16 16',
  width: 16,
  height: 16,
  shapes: [ring(brand, 7.5, 1)],
});
export const CircledHelpIcon = discIcon('question');
/**
 * A sign of 24 in a box of 20: the outer 2 units on each side fall outside, so the cross looks
 * larger in its box.
 */
export const CrossIcon = createIcon({
  viewBox: '0 0 20 20',
  shapes: [glyph('cross', fixed(textColor), 24, 2, -2, -2)],
});
export const CircledLocationIcon = discIcon('pin');
export const NotificationIcon = createIcon({
  ...sized36,
  shapes: [glyph('bell', fillOr('foreground'), 36, 2.5)],
});
export const ChatMessageIcon = createIcon({ ...box24, shapes: [glyph('message', colorOr('background'))] });
export const LoadingIcon = pictogram('wait', fixed('warning'));
export const CircledCardIcon = discIcon('card');
export const CircledSharingIcon = discIcon('share');
export const CircledTickFilledIcon = createIcon({ ...sized36, shapes: onDisc('tick') });
export const CircledDiscountIcon = discIcon('tag');
export const CircledFailureIcon = createIcon({
  ...sized36,
  shapes: onDisc('cross', fixed('transparent'), fixed('contrastRed')),
});
export const PhoneIcon = discIcon('phone');
export const AndroidIcon = createIcon({ shapes: onDisc('robot'), fixed: { ...sized36, size: undefined } });
export const IOSIcon = discIcon('phoneNotch');
export const ProfileIcon = tabIcon('person', 'contrastGreen');
export const SubscriptionsIcon = tabIcon('grid');
export const HomeIcon = tabIcon('home');
export const LeftArrow = createIcon({
  viewBox: '0 0 16 16',
  width: 16,
  height: 16,
  shapes: [glyph('arrowLeft', fixed(textColor), 16, 1.5)],
});

export const ClusterIcon = createIcon({ ...box24, shapes: [glyph('cluster', fixed('contrastGreen'))] });
export const MarkerIcon = createIcon({ ...box24, shapes: [glyph('pin', fixed('contrastGreen'))] });
/**
 * The glyph is `chevronRight`: whatever the name says, the icon points to the right.
 */
export const LeftChevronIcon = createIcon({
  viewBox: '0 0 8 13',
  width: 8,
  height: 13,
  shapes: [glyph('chevronRight', base, 16, 2, -4.2, -1.5)],
});
export const CloseIcon = createIcon({ ...box24, width: 24, height: 24, shapes: [glyph('cross', base)] });
