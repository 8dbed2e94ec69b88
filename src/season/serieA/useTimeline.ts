import { useAppSelector } from '@/store/hooks';
import type { NextMatch } from '@/store/records/seasons';

/** A match as it has been heard of live; nothing before that. */
export const useTimeline = ({ home_team, away_team }: Pick<NextMatch, 'home_team' | 'away_team'>) =>
  useAppSelector(({ matches }) => matches.matchTimeline?.[`${home_team}_${away_team}`]);
