/*
 * Draws one clip as a tile with picture, name and description, and hands the clip to onSend when
 * pressed. Whether it can be pressed is decided by the parent; a disabled tile is dimmed to half.
 */
import { StyleSheet } from 'react-native';
import { alpha, PlatformView, Typography, View } from '@/components/MD';
import type { SoundBoardAudio } from '@/store/records/auctions';
import { ClipPicture } from './ClipPicture';

interface SoundChipProps {
  clip: SoundBoardAudio;
  disabled: boolean;
  onSend: (clip: SoundBoardAudio) => void;
}

/**
 * Trims before raising the first letter, so " ciao a tutti" becomes "Ciao a tutti". With the u
 * flag the dot takes a whole code point and does not split an emoji; an empty text stays empty.
 */
const shown = (text: string) => text.trim().replace(/^./u, (first) => first.toUpperCase());

/** Sends its clip. */
export function SoundChip({ clip, disabled, onSend }: SoundChipProps) {
  return (
    <PlatformView style={styles.cell}>
      <View
        clickable={!disabled}
        onClick={() => onSend(clip)}
        role="button"
        aria-disabled={disabled}
        opacity={disabled ? 0.5 : 1}
        direction="row"
        alignItems="center"
        spacing={1}
        px={1}
        backgroundColor="secondary"
        borderRadius={3}
        style={styles.tile}
      >
        <ClipPicture clip={clip} size={40} />
        <PlatformView style={styles.texts}>
          <Typography noWrap fontSize="xs" color="textSecondary">
            {shown(clip.name)}
          </Typography>
          <Typography noWrap fontSize="sm">
            {shown(clip.desc)}
          </Typography>
        </PlatformView>
      </View>
    </PlatformView>
  );
}

/**
 * The cell fills its column, while the tile stops at 180 and is centred in it. A minWidth of 0
 * lets the texts shrink beside the picture, so a long line is cut instead of widening the row.
 */
const styles = StyleSheet.create({
  cell: { paddingHorizontal: 4, paddingBottom: 10 },
  tile: {
    width: '100%',
    maxWidth: 180,
    height: 55,
    alignSelf: 'center',
    borderWidth: 1,
    borderColor: alpha('white', 0.2),
  },
  texts: { flex: 1, minWidth: 0 },
});
