import { type ReactNode, useRef } from 'react';
import { View as PlatformView, Pressable, StyleSheet } from 'react-native';
import { translation } from '@/i18n';
import { choiceKeys } from '@/platform/choiceKeys';
import { FlatList } from '@/platform/scrollers';
import { rgba } from '../colors/shades';
import { Icon } from '../Icon/Icon';
import { NameLine } from '../NameLine/NameLine';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { Overlay } from './Overlay';

interface OptionsWindowProps<Item> {
  options: readonly Item[];
  labelOf: (option: Item) => string;
  isChosen: (option: Item) => boolean;
  onPick: (option: Item) => void;
  onClose: () => void;
  /** What is picked. */
  'aria-label'?: string;
  testID?: string;
  testIDOf?: (option: Item) => string;
  /** Stands above the list, such as a search field. */
  header?: ReactNode;
}

const ROW_HEIGHT = 44;

/** A list to pick from, in a window over everything else. It stays open until the caller takes it away. */
export function OptionsWindow<Item>({
  options,
  labelOf,
  isChosen,
  onPick,
  onClose,
  'aria-label': label,
  testID,
  testIDOf,
  header,
}: OptionsWindowProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const chosenIndex = options.findIndex(isChosen);

  function showChosen() {
    if (chosenIndex < 0) return;
    list.current?.scrollToIndex({ index: chosenIndex, viewPosition: 0.5, animated: false });
  }
  return (
    <Overlay aria-label={label} onClose={onClose} backdrop={rgba('black', 0.5)}>
      <PlatformView testID={testID} style={styles.window} {...choiceKeys}>
        {header}
        <FlatList
          role="radiogroup"
          data={options}
          keyExtractor={(_, index) => String(index)}
          ref={list}
          onLayout={showChosen}
          getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
          ListEmptyComponent={
            <Typography align="center" color="textSecondary" role="status" sx={styles.none}>
              {translation.t('no_option_label')}
            </Typography>
          }
          renderItem={({ item, index }) => (
            <Pressable
              role="radio"
              aria-checked={index === chosenIndex}
              testID={testIDOf?.(item)}
              onPress={() => onPick(item)}
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            >
              <NameLine fontSize="lg" color="textPrimary" style={styles.label}>
                {labelOf(item)}
              </NameLine>
              {index === chosenIndex ? <Icon name="check" fontSize={20} color="contrast" /> : null}
            </Pressable>
          )}
        />
      </PlatformView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  window: {
    margin: 'auto',
    width: '90%',
    minHeight: 200,
    maxHeight: '90%',
    paddingVertical: 16,
    borderWidth: 3,
    borderRadius: 16,
    borderColor: theme.palette.inputBorderColor,
    backgroundColor: theme.palette.background.primary,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
    borderRadius: 32,
    outlineOffset: -2,
  },
  pressed: { backgroundColor: rgba('white', 0.1) },
  label: { flex: 1 },
  none: { padding: 1 },
});
