import { Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { ClassicRole } from '@/store/records/players';
import { PlayerToPick } from '../answer/PlayerToPick';
import { getMaxPlayersToPickPerRole } from '../rules/getMaxPlayersToPickPerRole';

interface AdviceBallotPlayerToPickProps {
  /** Of the players in doubt; counts in a classic league. */
  position: ClassicRole;
  value: number;
  /** How many players are in doubt. */
  selected: number;
  isMantra: boolean;
  onChange: (count: number) => void;
}

const MANTRA_COUNTS = [1, 2, 3, 4, 5];

/** Asks how many of the players the creator is to pick. */
export function AdviceBallotPlayerToPick({
  position,
  value,
  selected,
  isMantra,
  onChange,
}: AdviceBallotPlayerToPickProps) {
  const counts = isMantra ? MANTRA_COUNTS : getMaxPlayersToPickPerRole(position);
  return (
    <View spacing={1}>
      <Typography variant="h6" capitalize>
        {translation.t('players_to_select_question')}
      </Typography>
      <View direction="row" wrap spacing={1} role="radiogroup">
        {counts.map((count) => (
          <PlayerToPick
            key={count}
            toPick={count}
            max={selected}
            value={value}
            active={count < selected}
            clickable={count < selected}
            onClick={() => onChange(count)}
            testID={`advice-to-select-${count}`}
          />
        ))}
      </View>
    </View>
  );
}
