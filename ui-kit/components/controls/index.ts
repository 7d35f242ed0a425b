export { announceLater } from './announceLater';
export { AvatarFace } from './avatar/AvatarFace';
export { AvatarStateContext, useAvatarState } from './avatar/avatarState';
export {
  DefaultServiceIcon,
  type AvatarStateManager,
  type DefaultServiceIconProps,
} from './avatar/DefaultServiceIcon';
export { DefaultServiceIconWithState } from './avatar/DefaultServiceIconWithState';
export type { BannerItem, BannerRotatorProps } from './banner/BannerItem';
export { BannerRotator, BannersOnTheWay } from './banner/BannerRotator';
export { bannerSizes, drawerWidth } from './banner/bannerSizes';
export { useDeviceDimensionsInfo } from './banner/useDeviceDimensionsInfo';
export { Glyph } from './Glyph';
export { MultiInput, type MultiInputProps } from './code/MultiInput';
export { PinPad, type PinPadProps } from './code/PinPad';
export { closeConfirmation, confirmDone } from './confirmation';
export { CopySection, type CopySectionProps } from './content/CopySection';
export { CountryPrefixSelector, type CountryPrefixSelectorProps } from './content/CountryPrefixSelector';
export { DocumentRow, type DocumentLink, type DocumentRowProps } from './content/DocumentRow';
export { DocumentTile, type DocumentTileProps } from './content/DocumentTile';
export { Expandable, type ExpandableProps } from './content/Expandable';
export { FlagIcon, flags, type CountryVariant } from './content/flags';
export { IconInformationTile, type IconInformationTileProps } from './content/IconInformationTile';
export { InformationTile, type InformationTileProps } from './content/InformationTile';
export { ServiceTile, type ServiceTileProps } from './content/ServiceTile';
export { ServiceTitle } from './content/ServiceTitle';
export { TextWithAmount, type TextWithAmountProps } from './content/TextWithAmount';
export { AutoCompleteInput, type AutoCompleteInputProps } from './input/AutoCompleteInput';
export type { Suggestion } from './input/SuggestionList';
export { Input } from './input/Input';
export type { InputProps } from './input/InputProps';
export { InvalidMessage } from './input/InvalidMessage';
export { CheckBox, type CheckBoxProps } from './selection/CheckBox';
export { CheckBoxWords } from './selection/CheckBoxWords';
export { CheckboxList, type CheckboxListProps } from './selection/CheckboxList';
export type { CheckboxListItemProps } from './selection/CheckboxListItem';
export { InvalidMessageCheckbox } from './selection/InvalidMessageCheckbox';
export { RadioButton, type RadioButtonProps } from './selection/RadioButton';
export { RadioGroup, type RadioGroupProps } from './selection/RadioGroup';
export { SearchBar, type SearchBarProps } from './selection/SearchBar';
export { SegmentedControl, type SegmentedControlProps } from './selection/SegmentedControl';
export { SegmentedControlItem, type SegmentedControlItemProps } from './selection/SegmentedControlItem';
export { Switch, type SwitchProps } from './selection/Switch';
export { TileGrid, type TileGridProps } from './selection/TileGrid';
