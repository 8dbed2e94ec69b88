import { useSavedData } from '@/store/useSavedData';

/** What matters to an answer and no league's record tells. Kept on the phone for the next question. */
export function useLeagueRules() {
  const [saved, save] = useSavedData(['imbattibilita', 'modDifesa']);
  const rules = {
    imbattibilita: saved.imbattibilita === 'imbattibilita',
    modDifesa: saved.modDifesa === 'modDifesa',
  };
  return {
    rules,
    toggleImbattibilita: () => save('imbattibilita', rules.imbattibilita ? undefined : 'imbattibilita'),
    toggleModDifesa: () => save('modDifesa', rules.modDifesa ? null : 'modDifesa'),
  };
}
