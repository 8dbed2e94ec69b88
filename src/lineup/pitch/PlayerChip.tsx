import { Pressable, StyleSheet } from 'react-native';
import {
  CircularProgress,
  PlatformView,
  rgba,
  Typography,
  type TypographyProps,
  theme,
} from '@/components/MD';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { BoundsByRole } from '../card/figures';
import { fittingLabel, NAME_MARGIN } from '../card/names';
import { ChipFace } from './ChipFace';
import { faceSize, type PitchType, valueFontSize } from './chipSizes';
import { RoleBadge } from './RoleBadge';
import { type ChipValue, shownValue } from './shownValue';

export interface PlayerChipProps {
  /** The place's role or roles, such as "W/E". */
  role: string;
  player?: PlayerTableRow;
  /** In px. */
  width: number;
  height: number;
  /** The largest that a name may be. */
  nameSize: number;
  pitchWidth: number;
  type: PitchType;
  /** What stands over the name. */
  icon: ChipValue;
  /** Whether the role may be shown. */
  positionIcon?: boolean;
  /** Draws the face under the role or the figure. */
  facesAlways?: boolean;
  teamsLogo?: boolean;
  showBadge?: 'africa';
  minMax?: BoundsByRole;
  textVariant?: TypographyProps['variant'];
  /** Already bought, and of no more interest. */
  purchased?: boolean;
  onPress?: () => void;
}

/** A small mark for a place of the pitch, with its player's name if there is one. */
export function PlayerChip(chip: PlayerChipProps) {
  const { player, width, height, type, facesAlways, purchased, onPress } = chip;
  return (
    <Pressable
      disabled={!onPress}
      onPress={onPress}
      {...(onPress && { role: 'button' })}
      style={[
        styles.chip,
        { width, height },
        player || facesAlways ? styles.aligned : null,
        purchased && styles.purchased,
      ]}
    >
      <ChipMark {...chip} />
      {player?.name ? (
        <PlatformView style={[styles.label, type === 'guida' ? styles.overLines : styles.filledLabel]}>
          <Typography
            uppercase
            align="center"
            variant={chip.textVariant}
            weight={700}
            {...fittingLabel(player.name, width - 2 * NAME_MARGIN, chip.nameSize)}
            color={type === 'guida' ? 'textPrimary' : '#333'}
          >
            {player.name}
          </Typography>
        </PlatformView>
      ) : null}
    </Pressable>
  );
}

function ChipMark(chip: PlayerChipProps) {
  const { player, pitchWidth, type, icon, facesAlways = false } = chip;
  const face = {
    player,
    frameless: type === 'guida',
    teamsLogo: chip.teamsLogo ?? true,
    showBadge: chip.showBadge,
  };
  if (player && icon === 'faces') return <ChipFace {...face} size={50} />;

  const mark = <RoleOrValue {...chip} />;
  if (!facesAlways) return mark;
  return (
    <ChipFace {...face} size={faceSize(type, pitchWidth)}>
      {mark}
    </ChipFace>
  );
}

function RoleOrValue({
  role,
  player,
  width,
  pitchWidth,
  icon,
  positionIcon = true,
  facesAlways,
  minMax,
}: PlayerChipProps) {
  if (!player || icon === 'icons' || icon === 'faces') {
    return positionIcon ? <RoleBadge role={role} size={!facesAlways && width > 90 ? 25 : 20} /> : null;
  }
  if (icon === 'is' && player.deployability === 'loading') return <CircularProgress />;
  const { text, backgroundColor } = shownValue(player, icon, minMax);
  return (
    <PlatformView style={[styles.value, { backgroundColor }]}>
      <Typography color="white" weight={700} fontSize={valueFontSize(pitchWidth)}>
        {text}
      </Typography>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  chip: { alignItems: 'center', justifyContent: 'center', gap: 2 },
  /** Keeps the faces of a row level, however long the names are, with room for the tops of the heads. */
  aligned: { justifyContent: 'flex-start', paddingTop: 14 },
  purchased: { opacity: 0.5 },
  label: { maxWidth: '100%', paddingHorizontal: NAME_MARGIN, borderRadius: 4 },
  /** Keeps the field's lines out of the letters. */
  overLines: { backgroundColor: rgba(theme.palette.background.strong, 0.75) },
  filledLabel: { backgroundColor: rgba('white', 0.9), boxShadow: theme.boxShadows.strong },
  value: {
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: rgba('white', 0.3),
    borderRadius: 6,
  },
});
