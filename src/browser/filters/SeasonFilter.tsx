/*
 * Offers the choice between all players and the released ones, and below it the league. The first
 * choice is handed to the parent through `onChange`, which decides when it takes effect. The
 * league goes straight to the persisted slice and so changes at once.
 */
import { useGetSeasons } from '@/api/main/hooks';
import { GroupButtons, Select, View } from '@/components/MD';
import { translation } from '@/i18n';
import { latestFirst } from '@/plain/rows';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PlayerFilters } from '@/store/records/requests';
import { setSeason } from '@/store/slices/persisted';

type PlayerSelection = PlayerFilters['playerSelection'];

interface SeasonFilterProps {
  selected: PlayerSelection;
  /**
   * Not called when the button pressed is the one already selected.
   */
  onChange: (selection: PlayerSelection) => void;
}

/** Everybody, or those whom no team of the person's league has; and which league that is. */
export function SeasonFilter({ selected, onChange }: SeasonFilterProps) {
  const dispatch = useAppDispatch();
  const [leagues] = useGetSeasons();
  const league = useAppSelector(({ persisted }) => persisted.season?.season_id);
  // Empty until the leagues have arrived. The league choice is drawn only from two options up, as
  // one league leaves nothing to choose.
  const options = latestFirst(leagues ?? {});

  // The store keeps the whole league record, so the id is looked up first. An unknown id changes
  // nothing, and the selected league is never replaced by `undefined`.
  function chooseLeague(id: string) {
    const chosen = options.find(({ season_id }) => season_id === id);
    if (chosen) dispatch(setSeason(chosen));
  }
  return (
    <View spacing={2}>
      <View alignItems="center">
        <GroupButtons
          buttons={[
            { id: 'tutti', label: translation.t('all_upperC_label'), testID: 'all' },
            { id: 'svincolati', label: translation.t('unassigned_upperC_label'), testID: 'released' },
          ]}
          value={selected}
          onChange={(next) => next !== selected && onChange(next)}
          bottomWidth={140}
        />
      </View>
      {options.length > 1 ? (
        <View direction="row">
          <Select
            fullWidth
            size="large"
            options={options}
            optionLabel="name"
            valueLabel="season_id"
            value={league}
            onChange={(_, id) => chooseLeague(id)}
            testID="filter-league"
          />
        </View>
      ) : null}
    </View>
  );
}
