/*
 * Shows the three scouting directions as a row of square boxes, each with its chosen value, a plus
 * sign or a lock. The scout's level decides through `isOpenAt` which boxes can be pressed, and a
 * press asks the parent to open the selection for that kind. The values are prepared in one record
 * keyed by kind, and the boxes are drawn in the order of `directionKinds`. Nothing is stored here;
 * the parent passes the choices and the ends of the price range.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import type { ScoutDirections } from '@/api/game/development';
import {
  Icon,
  PlatformView,
  PriceView,
  RoleIcon,
  readableWidth,
  rgba,
  TeamWithColor,
  Typography,
} from '@/components/MD';
import { translation } from '@/i18n';
import { mapTeams } from '@/store/records/teams';
import { type DirectionKind, directionKinds, isOpenAt } from './scoutRules';

interface ScoutingSettingsProps {
  /** The scout's. */
  level: number;
  roleSelected: ScoutDirections['role'];
  priceSelected: ScoutDirections['price'];
  teamSelected: ScoutDirections['team'];
  /**
   * The lower end, or the whole text for a range such as '100+', which has no dash to split at.
   */
  priceFrom?: string;
  /** Nothing for a range without an upper end. */
  priceTo?: string;
  onOpenSelection: (kind: DirectionKind) => void;
}

/** What the scout is to look for, as far as his level lets him heed it. */
export function ScoutingSettings({
  level,
  roleSelected,
  priceSelected,
  teamSelected,
  priceFrom,
  priceTo,
  onOpenSelection,
}: ScoutingSettingsProps) {
  // Sizes inside the boxes follow the window. If `readableWidth` gives 408, the room is 300, icons
  // and logos measure 50 and the role's font is 30.
  const room = readableWidth(useWindowDimensions().width) - 108;
  const size = room / 6;
  // A team without an entry in `mapTeams` gives no club, and its box then looks unchosen.
  const club = mapTeams[teamSelected];
  // An unset direction has to be null here: `DirectionBox` falls back to the plus sign with `??`,
  // and an element that merely draws nothing would suppress it.
  const values: Record<DirectionKind, ReactNode> = {
    role: roleSelected ? <RoleIcon position={roleSelected} size={size} fontSize={room / 10} /> : null,
    price: priceSelected ? <PriceRange from={priceFrom} to={priceTo} /> : null,
    team: club ? <TeamWithColor team={club} logo="official" noText noBackground logoSize={size} /> : null,
  };
  return (
    <PlatformView style={styles.settings}>
      <Typography variant="h6" align="center">
        {translation.t('scouting_settings')}
      </Typography>
      <PlatformView style={styles.row}>
        {directionKinds.map((kind) => (
          <DirectionBox
            key={kind}
            kind={kind}
            isOpen={isOpenAt(level, kind)}
            onClick={() => onOpenSelection(kind)}
          >
            {values[kind]}
          </DirectionBox>
        ))}
      </PlatformView>
    </PlatformView>
  );
}

interface DirectionBoxProps {
  kind: DirectionKind;
  /**
   * False shows a lock in place of any chosen value and disables the press.
   */
  isOpen: boolean;
  onClick: () => void;
  /** The chosen value. */
  children: ReactNode;
}

/**
 * With a level of 1 the role box is open, since its index 0 is below 1, while price at index 1 and
 * team at index 2 stay locked.
 */
function DirectionBox({ kind, isOpen, onClick, children }: DirectionBoxProps) {
  const title = translation.t(`scouting_${kind}`);
  return (
    <PlatformView style={styles.column}>
      <Typography align="center">{title}</Typography>
      <Pressable
        onPress={onClick}
        disabled={!isOpen}
        role="button"
        aria-label={title}
        testID={`direction-${kind}`}
        style={[styles.box, isOpen ? styles.open : styles.locked]}
      >
        {isOpen ? (children ?? <AddBadge />) : <Icon name="lock" fontSize={30} color="white" />}
      </Pressable>
    </PlatformView>
  );
}

function AddBadge() {
  return (
    <PlatformView style={styles.add}>
      <Icon name="add" fontSize={24} color="white" />
    </PlatformView>
  );
}

/**
 * '25-50' arrives as two ends and gets the line with a dot at each end beside the two prices.
 * '100+' has no `to`, so the line is left out and one price stands alone. The prices double as
 * keys, which requires the two ends to differ.
 */
function PriceRange({ from, to }: { from?: string; to?: string }) {
  return (
    <PlatformView style={styles.range}>
      {to ? (
        <PlatformView style={styles.line}>
          <PlatformView style={styles.end} />
          <PlatformView style={styles.stroke} />
          <PlatformView style={styles.end} />
        </PlatformView>
      ) : null}
      <PlatformView style={styles.prices}>
        {[from, to].map((price) =>
          price ? <PriceView key={price} price={price} size="medium" color="black" endIcon /> : null,
        )}
      </PlatformView>
    </PlatformView>
  );
}

/**
 * The columns share the row equally and `aspectRatio: 1` makes each box as high as it is wide, so
 * the boxes need no size from the window.
 */
const styles = StyleSheet.create({
  settings: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 4 },
  box: { aspectRatio: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  open: { backgroundColor: 'white', boxShadow: `0px 4px 12px ${rgba('black', 0.5)}` },
  locked: { backgroundColor: '#333', opacity: 0.5 },
  add: { padding: 8, borderRadius: 100, backgroundColor: '#222' },
  range: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  prices: { gap: 8 },
  line: { alignItems: 'center' },
  end: { width: 7, height: 7, borderRadius: 7, backgroundColor: '#222' },
  stroke: { width: 1, height: 24, backgroundColor: '#222' },
});
