/*
 * Holds the colour roles of the kit's components in one table, where a leaf is a pair: the light
 * value first, the dark one second. `pick` walks the table twice, once per theme, and yields two
 * objects of the same shape with single values for leaves. The `Tokens` type performs the same
 * walk for the compiler, so a role added to the table appears in both themes and in the types
 * without further work. Leaves are names of palette colours, not the colours themselves; whoever
 * draws looks them up in `colorValues`.
 */
import type { ColorName } from './colorValues';

/** A role's value in the light and in the dark theme. */
type Pair = readonly [light: ColorName | number, dark: ColorName | number];
/**
 * Refers to itself, so roles may nest to any depth, as in `Avatar.buttons.save.text`.
 */
interface TokenTable {
  readonly [role: string]: Pair | TokenTable;
}

/**
 * The test for two numbers must come first: such a pair is also a `Pair`, and would otherwise be
 * typed as a colour name. What is no pair is taken for a nested table and walked in turn.
 */
type Tokens<Table> = {
  readonly [Role in keyof Table]: Table[Role] extends readonly [number, number]
    ? number
    : Table[Role] extends Pair
      ? ColorName
      : Tokens<Table[Role]>;
};

/**
 * These shared pairs give a meaning one place to change, and an edit reaches whichever roles use
 * the name. `paper` is `ink` reversed and `onAccent` is `accent` reversed, so text in one stays
 * readable on a ground in the other.
 */
const ink = ['darkBlue', 'white'] as const;
const paper = ['white', 'darkBlue'] as const;
const accent = ['darkBlue', 'greenOne'] as const;
const onAccent = ['greenOne', 'darkBlue'] as const;
const brand = ['greenTwo', 'greenOne'] as const;
const link = ['greenThree', 'greenOne'] as const;
const alarm = ['redTwo', 'redOne'] as const;
const line = ['darkBlue20', 'white20'] as const;
/**
 * Differs from `line` only in the dark theme, where it names `grey` instead of `white20`. Both are
 * white at an opacity of 0.2, since the hex alpha 33 is 51 / 255.
 */
const faint = ['darkBlue20', 'grey'] as const;
const none = ['transparent', 'transparent'] as const;
/**
 * This pair and the two below repeat one colour, for parts that look alike in both themes.
 */
const navy = ['darkBlue', 'darkBlue'] as const;
const mint = ['greenOne', 'greenOne'] as const;
const pale = ['dividerLight', 'dividerLight'] as const;

/**
 * Only the main colour varies between users of this set. The type parameter keeps the exact pair
 * passed in, rather than widening it to any `Pair`.
 */
const typography = <Color extends Pair>(color: Color) => ({
  color,
  contrastGreen: brand,
  contrastGreenTwo: ['greenFive', 'greenOne'] as const,
  contrastRed: alarm,
});

/**
 * Used for two buttons in the table, so a change here alters both; to set them apart, give one its
 * own entry.
 */
const outlinedButton = {
  background: paper,
  border: accent,
  color: accent,
  disabled: {
    background: ['white', 'transparent'],
    border: ['darkBlue30', 'greenOne30'],
    color: ['darkBlue30', 'greenOne30'],
  },
} as const;

/**
 * `as const` keeps the pairs as two-element tuples, which `Tokens` relies on to recognise them.
 * `satisfies` rejects a misspelt colour or a pair with a side missing, yet leaves the precise role
 * names in `typeof table`; a plain type annotation would lose them.
 */
const table = {
  AppCheckbox: {
    background: none,
    color: ink,
    icon: link,
    border: ink,
    disabled: { border: none, background: none, color: faint, icon: link },
    active: { border: ['darkBlue20', 'greenOne'] },
    invalid: { background: none, color: alarm, border: alarm, icon: link },
  },
  AppInput: {
    color: ink,
    selection: ink,
    outline: ink,
    focus: { color: paper, selection: paper, outline: ['blueTwo', 'blueOne'] },
    disabled: { color: faint, selection: faint, outline: faint },
    invalid: { color: alarm, selection: ink, outline: alarm },
  },
  BannerRotator: {
    Arrow: { color: accent, background: paper },
    Pagination: { color: accent, Dot: { background: accent, border: accent } },
  },
  BottomTabs: {
    bar: { active: link, background: paper, inactive: ink, separator: ['darkBlue20', 'darkBlue'] },
    indicator: brand,
  },
  Expandable: { color: ink, icon: ink },
  ExtendedSvgIcon: {
    error: alarm,
    warning: ['yellowTwo', 'yellowOne'],
    foreground: onAccent,
    background: accent,
    transparent: paper,
    inactive: ['greyFour', 'white'],
    default: brand,
    contrastGreen: brand,
    contrastRed: ['redTwo', 'redTwo'],
    header: ink,
  },
  InformationTile: {
    background: accent,
    icon: onAccent,
    _typography: typography(onAccent),
    header: typography(onAccent),
    content: typography(paper),
  },
  SevraBoxInformationTile: {
    background: ['darkBlue', 'yellowOne'],
    icon: ['yellowTwo', 'darkBlue'],
    _typography: typography(paper),
    header: typography(paper),
    content: typography(paper),
  },
  LinkButton: {
    background: link,
    color: link,
    border: link,
    disabled: { background: ['greenOne30', 'greenOne30'] },
  },
  LoadingSpinner: { background: navy, color: brand },
  Logo: { color: brand },
  MultiInput: {
    color: ink,
    outline: ink,
    selection: ink,
    disabled: { color: ink, outline: ink, selection: ink },
    focus: { color: paper, outline: ['greenTwo', 'greenTwo'], selection: navy },
    invalid: { color: alarm, outline: alarm, selection: ink },
  },
  PinPad: { Dot: { background: brand, border: brand } },
  PrimaryButton: {
    background: accent,
    border: accent,
    color: onAccent,
    disabled: { background: ['darkBlue30', 'greenOne30'], border: none, color: paper },
  },
  ProgressBar: { progress: accent, remaining: line },
  RadioButton: {
    iconBorder: ink,
    color: ['white', 'white'],
    icon: accent,
    border: ['darkBlue20', 'white'],
    frame: { active: accent, inactive: faint },
  },
  RootAppView: { background: paper },
  ScrollContainer: { background: paper },
  InformationButton: outlinedButton,
  SecondaryButton: outlinedButton,
  SegmentedControl: {
    active: { background: accent, border: accent, color: onAccent },
    inactive: { background: paper, border: accent, color: ink },
    border: accent,
  },
  Separator: { background: line },
  Skeleton: {
    stroke: ink,
    background: ink,
    foreground: ['darkBlueThree', 'darkBlueThree'],
    border: ink,
    fill: none,
    opacity: [0.2, 0.2],
  },
  Table: { border: line },
  Tile: { border: line, error: alarm, separator: line, Group: { border: line, separator: line } },
  SystemAlert: { overlay: ['black50', 'black50'], background: paper, border: line },
  Toast: {
    background: paper,
    border: ['darkBlue', 'white50'],
    notificationBackground: accent,
    notificationText: paper,
  },
  Typography: typography(ink),
  DocumentRow: { typography: navy },
  AutoCompleteInput: { background: paper, border: ['darkBlue20', 'darkBlueTwo'] },
  Avatar: {
    background: navy,
    iconBackground: mint,
    unselectedBackgroundColor: pale,
    modal: { overlay: ['darkBlue90', 'white50'], content: paper, iconBackground: accent, title: ink },
    buttons: { cancel: { background: pale, text: navy }, save: { background: mint, text: navy } },
  },
} as const satisfies TokenTable;

/** The colours of every component, by role. */
export type ComponentTokens = Tokens<typeof table>;
/**
 * Short names for single branches, derived from the table so that they follow its changes.
 */
export type ButtonTokens = ComponentTokens['PrimaryButton'];
export type InputTokens = ComponentTokens['AppInput'];
export type CheckboxTokens = ComponentTokens['AppCheckbox'];
export type IconTokens = ComponentTokens['ExtendedSvgIcon'];
export type InformationTileTokens = ComponentTokens['InformationTile'];
export type TypographyTokens = ComponentTokens['Typography'];

/**
 * Arrays occur in the table only as pairs, so being an array is enough to tell a leaf from a
 * nested table.
 */
const isPair = (value: Pair | TokenTable): value is Pair => Array.isArray(value);

/**
 * Rebuilds the table level by level, keeping role names and their order. With `theme` 0,
 * `PrimaryButton.disabled.background` becomes `darkBlue30`; with 1 it becomes `greenOne30`.
 * Numbers pass through in the same way, so `Skeleton.opacity` stays 0.2. The source table is not
 * changed.
 */
const pick = (tokens: TokenTable, theme: 0 | 1): object =>
  Object.fromEntries(
    Object.entries(tokens).map(([role, value]) => [role, isPair(value) ? value[theme] : pick(value, theme)]),
  );

/**
 * `Object.fromEntries` forgets the exact keys, so the casts restore them. The compiler cannot
 * check this step: it holds as long as `pick` and `Tokens` treat leaves and nested tables alike.
 */
export const lightTokens = pick(table, 0) as ComponentTokens;
export const darkTokens = pick(table, 1) as ComponentTokens;
