/*
 * An autocomplete field for one side of a pair. It is controlled: the player shown comes from the
 * parent, and a pick goes back through onChange without being kept here. The options come from the
 * store and can be narrowed by role and by club.
 */
import { clubsFilter, roleFilter } from '@/browser/pickerFilters';
import { Input, rgba, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import { useIsNarrow } from '../player/header/useIsNarrow';

interface PlayerSelectorProps {
  player?: PlayerWithStats | null;
  isMantra: boolean;
  /**
   * Null stands for nobody on this side.
   */
  onChange: (player: PlayerWithStats | null) => void;
  testID: string;
}

/** Picks one side's player among those of the current season, whatever season the side shows. */
export function PlayerSelector({ player, isMantra, onChange, testID }: PlayerSelectorProps) {
  // Undefined until the season is loaded, and handed to the field as it is.
  const players = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  // A narrow screen goes without the search icon, which leaves more of the field to the name.
  const isNarrow = useIsNarrow();
  return (
    <View flex1>
      <Input
        type="autocomplete"
        isCardTableModal
        options={players}
        optionLabel="name"
        value={player}
        onChange={(_, picked) => onChange(picked)}
        placeholder={startCase(translation.t('select_players_label'))}
        filterOptions={[roleFilter(isMantra), clubsFilter()]}
        isMantra={isMantra}
        icon={isNarrow ? undefined : 'search'}
        cancelButtonVisible
        backgroundColor={rgba('black', 0.5)}
        fullWidth
        testID={testID}
      />
    </View>
  );
}
