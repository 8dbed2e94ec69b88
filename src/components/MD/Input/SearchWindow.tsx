/*
 * Shows options in an OptionsWindow under a search field and narrows them as the person types. The
 * typed text is the only state here; on each render it filters the options anew, and picks and
 * closing go straight to the caller's handlers.
 */
import { useState } from 'react';
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { OptionsWindow } from '../Select/OptionsWindow';
import type { KitStyle } from '../styles/KitStyle';
import type { FieldStyle } from '../TextField/fieldLook';
import { TextField, type TextFieldProps } from '../TextField/TextField';
import type { ColorName } from '../theme/palette';
import { View } from '../View/View';
import { fieldFill } from './fieldFill';

/** The field above the list. */
export interface SearchFieldProps {
  searchPlaceholder?: string;
  searchLabel?: string;
  searchSize?: TextFieldProps['size'];
  searchFontSize?: number;
  searchDisabled?: boolean;
  searchBackgroundColor?: ColorName;
  searchInputStyle?: KitStyle<FieldStyle>;
  searchIcon?: TextFieldProps['icon'];
  searchFullWidth?: boolean;
  searchTextAlign?: TextFieldProps['textAlign'];
}

export interface SearchWindowProps<Item> extends SearchFieldProps {
  options: readonly Item[];
  /**
   * Gives the text that is shown, the text that is searched and the ending of an option's test id.
   */
  labelOf: (item: Item) => string;
  isChosen: (item: Item) => boolean;
  onPick: (item: Item) => void;
  onClose: () => void;
  /**
   * Used for the search field when `searchPlaceholder` is empty, and as the window's name when
   * `searchLabel` is unset.
   */
  placeholder?: string;
  sx?: KitStyle<FieldStyle>;
  testID?: string;
}

/** Without capitals and accents, so that "niccolo" finds Niccolò. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** A list to pick from that a typed text narrows. */
export function SearchWindow<Item>({
  options,
  labelOf,
  isChosen,
  onPick,
  onClose,
  ...field
}: SearchWindowProps<Item>) {
  // Autocomplete mounts this window anew at each opening, so a search starts out empty.
  const [search, setSearch] = useState('');
  // Both texts go through `plain`, which splits "ò" into "o" and its accent and drops the accent.
  // Outer spaces are ignored, and an empty search keeps every option, since each text includes the
  // empty one.
  const found = options.filter((option) => plain(labelOf(option)).includes(plain(search.trim())));
  const { testID } = field;
  // With `testID` "it" the window is "it-autocomplete", the search field "it-search-DP" and the
  // option Corsi "it-corsi"; without one that option is just "corsi".
  return (
    <OptionsWindow
      aria-label={field.searchLabel ?? field.placeholder}
      options={found}
      labelOf={labelOf}
      isChosen={isChosen}
      onPick={onPick}
      onClose={onClose}
      testID={testID ? `${testID}-autocomplete` : 'autocomplete-input'}
      testIDOf={(option) => [testID, labelOf(option).toLowerCase()].filter(Boolean).join('-')}
      header={
        <View px={2} pb={1}>
          <TextField
            margin="none"
            value={search}
            onChange={({ value }) => setSearch(value)}
            placeholder={
              field.searchPlaceholder || field.placeholder || startCase(translation.t('search_label'))
            }
            label={field.searchLabel}
            size={field.searchSize}
            fontSize={field.searchFontSize}
            disabled={field.searchDisabled}
            color={fieldFill(field.searchBackgroundColor)}
            icon={field.searchIcon}
            fullWidth={field.searchFullWidth}
            textAlign={field.searchTextAlign}
            style={field.searchInputStyle}
            sx={field.sx}
            testID={testID ? `${testID}-search-DP` : 'search-DP'}
          />
        </View>
      }
    />
  );
}
