/*
 * Lets the person pick a club of the match day and shows the line-up of that club below the
 * buttons. `useChosenClub` holds the choice as a match key and a club name, and `choose` gets both
 * from the pressed button. While the choice is changing, an empty block takes the place of
 * `ClubLineup`, which is thereby unmounted; the pitch's figure is therefore kept in state here.
 */
import { useState } from 'react';
import { CircularProgress, View } from '@/components/MD';
import type { FigureSet } from '@/lineup/card/figures';
import type { NextMatch, ProbableLineups } from '@/store/records/seasons';
import { ISSelector } from '../ISSelector';
import { ClubLineup } from './ClubLineup';
import type { ProbabiliProps } from './Probabili';
import { ProbabiliTeamsList } from './ProbabiliTeamsList';
import { useChosenClub } from './useChosenClub';

export interface MatchDayLineupsProps extends ProbabiliProps {
  lineups: ProbableLineups;
  /** By their key; there is at least one. */
  matches: Readonly<Record<string, NextMatch>>;
}

/** One club at a time. */
export function MatchDayLineups({ showSelector, ...props }: MatchDayLineupsProps) {
  const { chosen, isChanging, choose } = useChosenClub(props.matches);
  // Stays as the person goes from club to club.
  const [figures, setFigures] = useState<FigureSet>('titolarita');
  const match = chosen && props.matches[chosen.match];
  // Without a choice, or with one whose key is not among the matches, nothing is drawn, the
  // selector included.
  if (!match) return null;
  return (
    <View spacing={1}>
      {showSelector ? <ISSelector /> : null}
      <ProbabiliTeamsList matches={props.matches} selectedClub={chosen.club} onPress={choose} />
      {isChanging ? (
        <View centerCenter minHeight={550}>
          {props.lite ? <CircularProgress size={30} /> : null}
        </View>
      ) : (
        <ClubLineup
          {...props}
          matchKey={chosen.match}
          match={match}
          club={chosen.club}
          figures={figures}
          onFigures={setFigures}
        />
      )}
    </View>
  );
}
