/*
 * Draws the 14 places after the starters in one of two layouts, chosen by `type`. A match day's
 * lineup shows them in one row of cards in order of place, and a team that is put together shows
 * one `BenchRole` for each role. Both work on the same list of 25 and report a press with the
 * index in that list, so a place means the same here as on the pitch.
 */
import { assets } from '@/assets';
import { View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { type CardMode, CREATION_MODE, LINEUP_MODE } from '@/lineup/card/cardModes';
import type { BoundsByRole, FigureSet } from '@/lineup/card/figures';
import type { FormationModule } from '@/lineup/modules/pitchLines';
import { nameSize } from '@/lineup/pitch/nameSize';
import type { Places } from '@/lineup/pitch/PitchUse';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';
import { BenchPlace } from './BenchPlace';
import { BenchRole, type BenchRoleProps } from './BenchRole';

interface BenchProps {
  /** A team that is put together has its substitutes by role, a match day's lineup in the order of entry. */
  type?: CardMode;
  /**
   * Needed for a team that is put together: without it only the header is drawn. The match day's
   * layout does not use it.
   */
  formation?: FormationModule;
  /** A lineup of 25: the first 11 start. */
  selectedPlayers?: Places;
  /** The role only where it decides who may sit there. */
  onPlayerClicked?: (player: PlayerTableRow | null, position: number, role?: ClassicRole) => void;
  /** Colours the averages on the cards of a match day. */
  minMax?: BoundsByRole;
  /**
   * Used only by the match day's cards; `BenchRole` is not given it.
   */
  selectedFilter?: FigureSet;
  testID?: string;
}

/** Who sits on the bench in the manager game. */
export function Bench({ type, formation, testID, ...cards }: BenchProps) {
  // Measured over the whole bench, so that the names have one size in every role. With no players
  // known the list is empty.
  const fontSize = nameSize(cards.selectedPlayers?.slice(11) ?? [], 'manager', PLACE_WIDTH);
  return (
    <View fullWidth p={1}>
      <ViewHeader
        icon={assets.icons.light.bench}
        title={translation.t('bench_title')}
        size="large"
        divider={false}
      />
      {type === LINEUP_MODE ? <Substitutes {...cards} fontSize={fontSize} /> : null}
      {type === CREATION_MODE && formation ? (
        <View direction="row" wrap spacing={1}>
          {groups.map((position) => (
            <BenchRole
              key={position.role}
              position={position}
              formation={formation}
              type={type}
              fontSize={fontSize}
              selectedPlayers={cards.selectedPlayers}
              onPlayerClicked={cards.onPlayerClicked}
              testID={testID ? `${testID}-${position.role}` : position.role}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

/** In px. */
const PLACE_WIDTH = 91;

/**
 * The order of the roles on the page. `roleExtended` is the key of the same role in the table of
 * formations.
 */
const groups: readonly BenchRoleProps['position'][] = [
  { role: 'P', roleExtended: 'portieri' },
  { role: 'D', roleExtended: 'difensori' },
  { role: 'C', roleExtended: 'centrocampisti' },
  { role: 'A', roleExtended: 'attaccanti' },
];

/**
 * The places 11 to 24, as indexes into the lineup of 25.
 */
const substitutes = Array.from({ length: 14 }, (_, index) => 11 + index);

function Substitutes({
  selectedPlayers = [],
  onPlayerClicked,
  minMax,
  selectedFilter,
  fontSize,
}: Omit<BenchProps, 'type' | 'formation' | 'testID'> & { fontSize: number }) {
  return (
    <View
      direction="row"
      wrap
      justify="center"
      spacing={0.5}
      p={2}
      borderRadius={2}
      backgroundColor="secondary"
    >
      {substitutes.map((place) => {
        // A list shorter than 25 is fine: a place beyond its end counts as empty, and its press
        // reports null.
        const player = selectedPlayers[place] ?? null;
        // The role here is that of whoever sits there. No `wanted` is passed, so a press reports
        // an undefined role and does not limit who may be chosen.
        return (
          <BenchPlace
            key={place}
            managerMode={LINEUP_MODE}
            player={player}
            place={place}
            role={player?.role}
            minHeight={100}
            fontSize={fontSize}
            selectedFilter={selectedFilter}
            minMax={minMax}
            onPlayerClicked={onPlayerClicked}
            testID={`player-index-${place}`}
          />
        );
      })}
    </View>
  );
}
