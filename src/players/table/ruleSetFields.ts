type MantraPrice = 'quotazione_mantra' | 'diff_quotazione_mantra';

const MANTRA_PRICES: Readonly<Record<string, MantraPrice | undefined>> = {
  quotazione: 'quotazione_mantra',
  diff_quotazione: 'diff_quotazione_mantra',
};

/** The field of a player's record that holds a statistic under the rule set. */
export function statisticField<Id extends string>(statistic: Id, isMantra: boolean): Id | MantraPrice {
  return (isMantra && MANTRA_PRICES[statistic]) || statistic;
}

export function roleAccessor(isMantra: boolean) {
  return isMantra ? 'mantra_roles' : 'role';
}
