/*
 * Makes the icons that show a sign on a disc, 36 by 36 unless the caller says otherwise or the
 * size is fixed. In the plain cases `icon` takes the name of a glyph, lets `onDisc` turn it into
 * shapes with its usual paints, and passes them to `createIcon`. The others name their own paints,
 * or list disc and sign one by one; the disc then has to come first, or it would cover the sign.
 */
import { createIcon } from './createIcon';
import { colorOr, fillOr, fixed } from './paint';
import { disc, glyph, onDisc, ring, type GlyphName } from './shapes';

/**
 * `as const` keeps `size` a pair; as a plain `number[]` it would not fit the type that
 * `createIcon` asks for.
 */
const box = { viewBox: '0 0 36 36', size: [36, 36] } as const;
const icon = (name: GlyphName) => createIcon({ ...box, shapes: onDisc(name) });

export const ChatIcon = icon('chat');
export const CircledBasketIcon = icon('basket');
export const CircledBugIcon = icon('bug');
export const CircledCalendarIcon = icon('calendar');
export const CircledCardIcon = icon('card');
export const CircledDiscountIcon = icon('tag');
export const CircledDocumentIcon = icon('document');
export const CircledHelpIcon = icon('question');
export const CircledHomeIcon = icon('home');
export const CircledLightningIcon = icon('flash');
export const CircledListBulletpoints = icon('bullets');
export const CircledListIcon = icon('list');
export const CircledLocationIcon = icon('pin');
export const CircledMessageIcon = icon('messageDots');
export const CircledPackageIcon = icon('package');
export const CircledPersonIcon = icon('openArms');
export const CircledProfileIcon = icon('person');
export const CircledSettingsIcon = icon('gear');
export const CircledSharingIcon = icon('share');
export const CircledShieldIcon = icon('shield');
export const CircledSpeakerIcon = icon('sound');
export const CircledTickFilledIcon = icon('tick');
export const CircledWarningIcon = icon('triangle');
export const DefaultSubscriptionIcon = icon('waves');
export const FilledDotsIcon = icon('dots');
export const IOSIcon = icon('phoneNotch');
export const KeyIcon = icon('key');
export const MailIcon = icon('mail');
export const MessageIcon = icon('messageLines');
export const PhoneIcon = icon('phone');
export const PinIcon = icon('pinCode');
export const RefreshIcon = icon('refresh');
export const ShopIcon = icon('shop');
export const WebIcon = icon('globe');

const failure = fixed('contrastRed');
const knockedOut = fixed('transparent');

/**
 * With `isSizeFixed` the caller's measures are overwritten: given `size` 12, the icon is still 36
 * by 36.
 */
export const AndroidIcon = createIcon({
  ...box,
  isSizeFixed: true,
  shapes: onDisc('robot', fixed('foreground')),
});
/**
 * The second argument paints the sign, the third the disc. In the light theme the disc is greenOne
 * and the handset darkBlue; in the dark theme they change places.
 */
export const CallIcon = createIcon({
  ...box,
  shapes: onDisc('handset', fixed('background'), fixed('foreground')),
});
export const CircledFailureIcon = createIcon({ ...box, shapes: onDisc('cross', knockedOut, failure) });
/**
 * The paint that takes the caller's `fill` stands in the third place, so `fill` colours the disc
 * and not the arrow.
 */
export const CircledRightArrow = createIcon({
  ...box,
  shapes: onDisc('arrowRight', knockedOut, fillOr('contrastGreen')),
});
export const CircledSwitchIcon = createIcon({ ...box, shapes: onDisc('swap', fillOr('foreground')) });
/**
 * The drawing of 48 is shown at 36, which is 0.75 of its size: the sign of 32 comes out as 24, and
 * its line of 2.7 as about 2.
 */
export const SimIcon = createIcon({
  viewBox: '0 0 48 48',
  size: [36, 36],
  shapes: [disc(fixed('background'), 24), glyph('sim', fillOr('foreground'), 32, 2.7, 8)],
});
export const FailureFullIcon = createIcon({ ...box, shapes: onDisc('alert', knockedOut, failure) });
/**
 * An offset of 6 centres the sign of 24 on the disc: 6 + 24 + 6 = 36.
 */
export const FilledPlayIcon = createIcon({
  ...box,
  shapes: [
    disc(fixed('background'), 18),
    { ...glyph('play', colorOr('foreground'), 24, 2, 6), isSolid: true },
  ],
});

/**
 * Drawn around (18, 9), so that it stays whole and in its place where a tile shows it through "0 0 36 18".
 * In a ready colour there is no telling what the ground is: then a ring stands in for the disc.
 */
export const CircledPercentIcon = createIcon({
  viewBox: '0 -9 36 36',
  size: [36, 36],
  isViewBoxFree: true,
  shapes: [
    disc((props, tokens) => (props.colorValue ? 'none' : fixed('background')(props, tokens)), 18, 18, 9),
    ring(({ colorValue }) => colorValue ?? 'none', 17, 2, 18, 9),
    glyph('percent', colorOr('foreground'), 24, 2, 6, -3),
  ],
});
