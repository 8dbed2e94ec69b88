import { type GlyphName, Icon, IconButton, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

interface MatchSelectorProps {
  selectedDay: number;
  onForward: () => void;
  onBackward: () => void;
}

export const LAST_DAY = 38;

const nameOf = (day: number) => `${translation.t('matchday_label')} ${day}`;

/** Leafs through the season's match days. */
export function MatchSelector({ selectedDay, onForward, onBackward }: MatchSelectorProps) {
  return (
    <View direction="row" centerCenter spacing={2} py={1}>
      <Arrow icon="arrow_back_ios" day={selectedDay - 1} onClick={onBackward} />
      <Typography variant="h6" uppercase align="center" style={styles.day}>
        {nameOf(selectedDay)}
      </Typography>
      <Arrow icon="arrow_forward_ios" day={selectedDay + 1} onClick={onForward} />
    </View>
  );
}

interface ArrowProps {
  icon: GlyphName;
  /** Where it leads. */
  day: number;
  onClick: () => void;
}

/** Out of sight where the season ends; its place stays. */
function Arrow({ icon, day, onClick }: ArrowProps) {
  const isBeyond = day < 1 || day > LAST_DAY;
  return (
    <IconButton
      disabled={isBeyond}
      onClick={onClick}
      aria-hidden={isBeyond}
      aria-label={nameOf(day)}
      style={[styles.arrow, isBeyond && styles.hidden]}
    >
      <Icon name={icon} fontSize={18} />
    </IconButton>
  );
}

const styles = {
  // Wide enough for two figures, so that the arrows stay under the thumb.
  day: { minWidth: 130 },
  arrow: { width: 36, height: 36 },
  hidden: { opacity: 0 },
} as const;
