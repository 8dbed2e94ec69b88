import type { TextKey } from '@/i18n';
import type { GamestatsRow } from '@/store/records/playerFile';

export type PresenceColor = 'success' | 'warning' | 'secondary' | 'error' | 'grey';
type Presence = Pick<GamestatsRow, 'state' | 'no_vote'>;

/** How a player took part in a match; grey for whoever has no rating from it. */
export function presenceColor(row: Presence | undefined): PresenceColor {
  switch (row?.state) {
    case 'titolare':
      return 'success';
    case 'entrato':
      return row.no_vote ? 'grey' : 'warning';
    case 'infortunato':
      return 'secondary';
    case 'squalificato':
      return 'error';
    default:
      return 'grey';
  }
}

interface LegendEntry {
  color: PresenceColor;
  label: TextKey;
  count: number;
}

/** A substitute without a rating counts as a substitute and as somebody without a rating. */
export function presenceLegend(rows: readonly Presence[]): LegendEntry[] {
  const inState = (name: string) => rows.filter(({ state }) => state === name).length;
  const unrated = rows.filter((row) => presenceColor(row) === 'grey').length;
  return [
    { color: 'success', label: 'legend_starter_label', count: inState('titolare') },
    { color: 'warning', label: 'legend_sub_label', count: inState('entrato') },
    { color: 'secondary', label: 'injured_cap_label', count: inState('infortunato') },
    { color: 'error', label: 'legend_disqualified_label', count: inState('squalificato') },
    { color: 'grey', label: 'legend_no_vote_label', count: unrated },
  ];
}
