/*
 * Draws one level as a square tile that works as a radio button, with a small info button in its
 * corner. It keeps no state: the caller says whether it is selected and decides what a press
 * changes. Label, colour and pictures all come from levelLook.
 */
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, rgba, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { touchRoom } from '@/platform/touchRoom';
import { type CreatorLevel, levelLook } from './creatorLevels';

interface SelectableCreatorLevelProps {
  level: CreatorLevel;
  /** In px. */
  size: number;
  isSelected: boolean;
  /**
   * Called on a press of the selected tile too, which lets the caller undo the selection.
   */
  onClick: (level: CreatorLevel) => void;
  onInfoClick: (level: CreatorLevel) => void;
}

/**
 * Used for both the picture and the touch area, so the two stay in step.
 */
const INFO_SIZE = 24;
/** What the label needs under the medal, on phones that are too narrow for a full one. */
const LABEL_ROOM = 46;

/** One of the levels from which the day's opponent can be drawn. */
export function SelectableCreatorLevel({
  level,
  size,
  isSelected,
  onClick,
  onInfoClick,
}: SelectableCreatorLevelProps) {
  const { label, color, medal, icon } = levelLook(level);
  // A tile of 135 px gets a medal of 135 - 46 = 89; from 146 px upwards it stays at 100.
  const medalSize = Math.min(100, size - LABEL_ROOM);
  // The unselected tile keeps a transparent border, so its content doesn't shift by 4 px when it
  // is selected.
  const look = isSelected
    ? { borderColor: color, backgroundColor: rgba(color, 0.25) }
    : { borderColor: 'transparent', backgroundColor: rgba('white', 0.1) };
  // The two pressables are siblings, not nested, so a press on the info button doesn't select the
  // level. The info button comes second in order to lie on top of the tile.
  return (
    <PlatformView style={[styles.base, { width: size, height: size }]}>
      <Pressable
        role="radio"
        aria-label={label}
        aria-checked={isSelected}
        onPress={() => onClick(level)}
        testID={`creator-level-${level}`}
        style={[styles.tile, look]}
      >
        <Image src={medal} width={medalSize} height={medalSize} resizeMode="contain" />
        <PlatformView style={styles.label}>
          <Typography variant="h7" noWrap>
            {label}
          </Typography>
          <Image src={icon} width={15} height={15} resizeMode="contain" />
        </PlatformView>
      </Pressable>
      <Pressable
        role="button"
        aria-label={translation.t('creators_level_label', { levelName: label })}
        onPress={() => onInfoClick(level)}
        {...touchRoom(INFO_SIZE, INFO_SIZE)}
        testID={`creator-level-info-${level}`}
        style={styles.info}
      >
        <Image src={assets.icons.light.interrogation} width={INFO_SIZE} height={INFO_SIZE} />
      </Pressable>
    </PlatformView>
  );
}

/**
 * The black base lies under the tile's translucent tints and keeps the page's background picture
 * from showing through.
 */
const styles = StyleSheet.create({
  base: { borderRadius: 16, backgroundColor: theme.palette.black.main },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 4,
    borderRadius: 16,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  info: { position: 'absolute', top: 10, left: 10 },
});
