/*
 * Fills the bottom strip of a match day card. `figures` chooses what takes the first two thirds:
 * the next match, the chance of starting, or two averages coloured by their position between the
 * role's bounds. Deployability takes the last third in every case.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, TeamWithColor, TitolaritPerc, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import type { ClassicRole } from '@/store/records/players';
import type { CardPlayer } from './CardPlayer';
import {
  type AverageName,
  averageColors,
  type BoundsByRole,
  deployabilityColors,
  type FigureSet,
  shareOfBounds,
} from './figures';
import { PlayerStat } from './PlayerStat';

interface MatchDayStripProps {
  player: CardPlayer;
  role?: ClassicRole;
  /**
   * 'stats' shows `mv` and `fmv`; any other value without a branch of its own, or none, shows
   * `mv_5` and `fmv_5`.
   */
  figures?: FigureSet;
  minMax?: BoundsByRole;
}

/** What speaks for and against fielding the player on the next match day. */
export function MatchDayStrip({ player, role, figures, minMax }: MatchDayStripProps) {
  // Without a role or bounds for it, `shareOfBounds` gets `undefined` as the bounds, and the
  // colours follow from what it returns.
  const average = (stat: AverageName, label: string) => {
    const share = shareOfBounds(player[stat], stat, role && minMax?.[role]);
    return <PlayerStat player={player} stat={stat} label={label} {...averageColors(share)} />;
  };
  return (
    <PlatformView style={styles.strip}>
      {figures === 'match' || figures === 'titolarita' ? (
        <PlatformView style={styles.wide}>
          {figures === 'match' ? <NextMatch player={player} /> : <Starts player={player} />}
        </PlatformView>
      ) : (
        <>
          {average(figures === 'stats' ? 'mv' : 'mv_5', translation.t('avg_rating_acronym'))}
          {average(figures === 'stats' ? 'fmv' : 'fmv_5', translation.t('fantasy_avg_rating_acronym'))}
        </>
      )}
      <PlayerStat
        player={player}
        stat="deployability"
        label={translation.t('deployability_acronym')}
        {...deployabilityColors(player.deployability)}
      />
    </PlatformView>
  );
}

function NextMatch({ player: { next_match_home_team, next_match_away_team } }: { player: CardPlayer }) {
  // One known team is not enough: both are needed to draw the match.
  if (!next_match_home_team || !next_match_away_team) return <NoMatch />;
  const logo = { logo: 'official', logoSize: 18, noBackground: true, noText: true } as const;
  return (
    <>
      <TeamWithColor {...logo} team={next_match_home_team} />
      <Typography variant="h8" color={darkText}>
        -
      </Typography>
      <TeamWithColor {...logo} team={next_match_away_team} />
    </>
  );
}

function Starts({ player: { titolarita } }: { player: CardPlayer }) {
  // An empty or zero value is also shown as no match.
  return titolarita ? <TitolaritPerc titolarita={titolarita} height={6} onLight /> : <NoMatch />;
}

function NoMatch() {
  return (
    <Typography align="center" fontSize={9} color={darkText}>
      {translation.t('no_match_label')}
    </Typography>
  );
}

/**
 * Stands below the components that use it, which works because they read it only when they render.
 */
const darkText = theme.palette.text.dark.secondary;

/**
 * `wide` has a flex of 2 against 1 for a `PlayerStat`, so deployability keeps its width whatever
 * stands beside it.
 */
const styles = StyleSheet.create({
  strip: {
    height: 25,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: 'white',
  },
  wide: { flex: 2, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
