export { Accordion, type AccordionProps } from './Accordion/Accordion';
export { ActionButton } from './ActionButton/ActionButton';
export { BottomModal, type BottomModalProps } from './BottomModal/BottomModal';
export { SheetBackdrop } from './BottomModal/SheetBackdrop';
export { SheetCloseButton } from './BottomModal/SheetCloseButton';
export { Button, type ButtonProps } from './Button/Button';
export { ButtonTile, type ButtonTileProps } from './ButtonTile/ButtonTile';
export { Checkbox, type CheckboxProps } from './Checkbox/Checkbox';
export { CheckboxWithLabel } from './CheckboxWithLabel/CheckboxWithLabel';
export { Chip, type ChipProps } from './Chip/Chip';
export { ChipsFilter, type ChipsFilterProps } from './ChipsFilter/ChipsFilter';
export { CircularProgress } from './CircularProgress/CircularProgress';
export { Coin } from './Coin/Coin';
export { CoinBadge } from './CoinBadge/CoinBadge';
export { ConfirmModal, type ConfirmModalProps } from './ConfirmModal/ConfirmModal';
export { CountDown } from './CountDown/CountDown';
export {
  type DecomposedColor,
  decomposeColor,
  getColorFromString,
  hexToRgb,
  hslToRgb,
  recomposeColor,
} from './colors/decompose';
export { getContrastRatio, getContrastText, getLuminance } from './colors/luminance';
export { alpha, clamp, darken, emphasize, fillUnder, lighten, rgba } from './colors/shades';
export { compare } from './compare';
export { Dialog, UnsavedQuestion } from './Dialog/Dialog';
export type { DialogProps } from './Dialog/DialogProps';
export { failureText } from './Dialog/failureText';
export { orTell } from './Dialog/orTell';
export { guardTaps, TapGuard, TIME_TO_SEE } from './Dialog/TapGuard';
export { useHasUnsavedForm, useUnsavedForm } from './Dialog/unsavedForms';
export { useAction } from './Dialog/useAction';
export { useCloseThen } from './Dialog/useCloseThen';
export { useHeldPage } from './Dialog/useHeldPage';
export { closePageDialogs } from './Dialog/useLeftPage';
export { useTakenAway } from './Dialog/useTakenAway';
export { FailureLine } from './FailureLine/FailureLine';
export { Flag } from './Flag/Flag';
export { GroupButton } from './GroupButtons/GroupButton';
export { type ButtonEntry, GroupButtons, type GroupButtonsProps } from './GroupButtons/GroupButtons';
export { getIconForPage } from './GroupButtons/getIconForPage';
export { choicesFirst } from './GroupButtons/lateReports';
export { type GlyphName, Icon, type IconProps } from './Icon/Icon';
export { IconButton, type IconButtonProps } from './IconButton/IconButton';
export { Image, type ImageProps } from './Image/Image';
export type { PictureSource } from './Image/pictureSource';
export type { InputHandle } from './Input/Autocomplete';
export { Input, type InputProps } from './Input/Input';
export { LazyLoading } from './LazyLoading/LazyLoading';
export { Logo } from './Logo/Logo';
export { MatchCountDown } from './MatchCountDown/MatchCountDown';
export { MenuItem } from './MenuItem/MenuItem';
export { NameLine } from './NameLine/NameLine';
export { changeAmount } from './NumberSelector/changeAmount';
export { NumberSelector, type NumberSelectorProps } from './NumberSelector/NumberSelector';
export { PlayerImage } from './PlayerImage/PlayerImage';
export { PriceView, type PriceViewProps } from './PriceView/PriceView';
export { ProfileIcon } from './ProfileIcon/ProfileIcon';
export { Rating } from './Rating/Rating';
export { ResultMatchIcon } from './ResultMatchIcon/ResultMatchIcon';
export { RoleIcon } from './RoleIcon/RoleIcon';
export { Select, type SelectProps } from './Select/Select';
export type {
  ExclusiveFilter,
  FilterDescriptor,
  FilterToggle,
  SliderFilter,
  ToggleFilter,
} from './SelectionFilters/FilterDescriptor';
export { SelectionFilter } from './SelectionFilters/SelectionFilter';
export { SelectionFilters } from './SelectionFilters/SelectionFilters';
export { Slider } from './Slider/Slider';
export { Stepper } from './Stepper/Stepper';
export { SummaryViewHeader } from './SummaryViewHeader/SummaryViewHeader';
export { Switch, type SwitchProps } from './Switch/Switch';
export { SwitchEntry } from './Switch/SwitchEntry';
export { buildColor } from './statisticColors/buildColor';
export { getRandomGradient } from './statisticColors/getRandomGradient';
export { parseBorderRadius, parseBorders } from './styles/borders';
export { buildStyle } from './styles/buildStyle';
export { getLineHeight } from './styles/getLineHeight';
export { transformStringDirectionGradientIntoArray } from './styles/gradientDirection';
export type { KitBoxStyle, KitStyle } from './styles/KitStyle';
export { mergeObjects } from './styles/mergeObjects';
export { processStyle, radiusOf, spacingOf } from './styles/processStyle';
export { TeamWithColor } from './TeamWithColor/TeamWithColor';
export { type TextChange, TextField, type TextFieldProps } from './TextField/TextField';
export { TitolaritPerc } from './TitolaritPerc/TitolaritPerc';
export { ToggleButton } from './ToggleButtonGroup/ToggleButton';
export { ToggleButtonGroup } from './ToggleButtonGroup/ToggleButtonGroup';
export { Tooltip } from './Tooltip/Tooltip';
export { Transition } from './Transition/Transition';
export { useDelay } from './Transition/useDelay';
export { oneLine } from './Typography/oneLine';
export { Typography, type TypographyProps } from './Typography/Typography';
export { boxShadow, pxToRem } from './theme/boxShadow';
export {
  type ColorMode,
  type ColorName,
  getPalette,
  mainColor,
  type NamedColor,
  type Palette,
  shadeOf,
} from './theme/palette';
export { ResProvider, useRes } from './theme/ResProvider';
export { type BreakpointName, theme } from './theme/theme';
export type { FontSizeName, TextVariant } from './theme/typography';
export { VideoEmbed } from './VideoEmbed/VideoEmbed';
export { youtubeParser } from './VideoEmbed/youtubeParser';
export { PlatformView } from './View/PlatformView';
export { readableWidth } from './View/readableWidth';
export { pressedState } from './View/semantics';
export { useViewport } from './View/useViewport';
export { View } from './View/View';
export type { ViewProps } from './View/ViewProps';
export { ViewHeader } from './ViewHeader/ViewHeader';
