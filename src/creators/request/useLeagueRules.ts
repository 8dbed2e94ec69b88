import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type LeagueRules, setLeagueRules } from '@/store/slices/persisted';

/** The selected league's, kept on the phone for its next question. */
export function useLeagueRules() {
  const dispatch = useAppDispatch();
  // Nothing is asked without a league: what is ticked then counts for none.
  const season_id = useAppSelector(({ persisted }) => persisted.season?.season_id) ?? '';
  const saved = useAppSelector(({ persisted }) => persisted.leagueRules?.[season_id]);
  const { imbattibilita = false, modDifesa = false } = saved ?? {};
  const rules = { imbattibilita, modDifesa };
  const toggle = (rule: keyof LeagueRules) => dispatch(setLeagueRules({ season_id, [rule]: !rules[rule] }));
  return { rules, toggle };
}
