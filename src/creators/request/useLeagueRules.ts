import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type LeagueRules, setLeagueRules } from '@/store/slices/persisted';

/** The selected league's, kept on the phone for its next question. They cannot be changed without a league. */
export function useLeagueRules() {
  const dispatch = useAppDispatch();
  const season_id = useAppSelector(({ persisted }) => persisted.season?.season_id);
  const saved = useAppSelector(({ persisted }) => persisted.leagueRules?.[season_id ?? '']);
  const { imbattibilita = false, modDifesa = false } = saved ?? {};
  const rules = { imbattibilita, modDifesa };

  const toggle =
    season_id === undefined
      ? undefined
      : (rule: keyof LeagueRules) => dispatch(setLeagueRules({ season_id, [rule]: !rules[rule] }));
  return { rules, toggle };
}
