/*
 * Shows the statistics views of a player on made-up data: grids of values and rankings, single
 * tiles, season charts, presence icons and heatmaps. Forty forwards supply the bounds that the
 * grids compare with, and thirty invented match days feed both the icons and, joined with matches
 * of the same days, the charts. Everything is computed once when the module loads, without random
 * numbers, so the page gets the same sample data each time. The heatmaps run from no place at all
 * to 3000.
 */
import { Provider } from 'react-redux';
import { assets } from '@/assets';
import { PlayerHeatmap } from '@/browser/player/heatmap/PlayerHeatmap';
import { IconsFill } from '@/browser/player/statistics/IconsFill';
import { PlayerMainCharts } from '@/browser/player/statistics/PlayerMainCharts';
import { PlayerMainSingleStat } from '@/browser/player/statistics/PlayerMainSingleStat';
import { StatsGrid } from '@/browser/player/statistics/StatsGrid';
import { View } from '@/components/MD';
import appConfig from '@/config';
import { ScrollView } from '@/platform/scrollers';
import { createPlayerSeries } from '@/players/charts/createPlayerSeries';
import { getMinMax } from '@/store/records/playerBounds';
import type { GamestatsRow } from '@/store/records/playerFile';
import type { PlayerWithStats } from '@/store/records/players';
import { store } from '@/store/store';
import { Example } from '../Example';

/**
 * Ties the sample together: the bounds are stored and read under this season, and the day rows and
 * the chart series carry it too.
 */
const season = appConfig.currentSeason;

/** Forwards, each a little better than the one before. */
const players = Array.from(
  { length: 40 },
  (_, place): PlayerWithStats => ({
    player_id: `${place}`,
    name: `BASTRELLI ${place}`,
    role: 'A',
    mantra_roles: ['Pc'],
    team_name_short: 'PIS',
    giornate: 38,
    presenze: Math.min(38, place + 5),
    mv: 5.5 + place / 40,
    fmv: 5.8 + place / 15,
    xfmv: 2.1999999,
    gol_fatti: Math.floor(place / 3),
    assist: place % 5,
    amm: Math.floor((40 - place) / 6),
    esp: 0,
    bonus_malus: place - 20,
    penalties: `${place % 4}/4`,
    min_playing_time: 60 * place,
    classic_10_no_mod_median: place / 2,
    perc_classic_10_no_mod: 2 * place,
    quotazione: place,
  }),
);
/**
 * The bounds come from the forty players above and are read for role A, the role they all have.
 * The result may be undefined, and is passed on as such.
 */
const minMax = getMinMax({ [season]: players }, [season])[season]?.A;
/**
 * Props that all the grids share. They are spread first, and each grid adds its own stats, player
 * and type.
 */
const grid = { players, minMax, isMantra: false, title: 'STATISTICHE', icon: assets.icons.light.graph };
/**
 * Sixteen places in two rows of eight names. The last two are empty on purpose, and `pmal`,
 * `perc_purchased` and `fmv_home` are names for which the sample players hold no value.
 */
const stats = [
  ...(['mv', 'fmv', 'xfmv', 'quotazione', 'presenze', 'gol_fatti', 'assist', 'amm'] as const),
  ...(['esp', 'bonus_malus', 'penalties', 'pmal', 'perc_purchased', 'fmv_home', '', ''] as const),
];

/**
 * A cycle of seven, in which four entries count as played: three 'titolare' and one 'entrato'.
 */
const states = ['titolare', 'titolare', 'entrato', 'panchina', 'infortunato', 'titolare', 'squalificato'];
/**
 * The rows belong to player 39, the one whose charts are drawn below. Days count from 1 while the
 * index counts from 0. `no_vote` is set for indexes 2 and 16, thus days 3 and 17, both of them
 * 'entrato' because 14 is a multiple of the cycle's seven.
 */
const days = Array.from({ length: 30 }, (_, index): GamestatsRow => {
  const state = states[index % states.length];
  // Decides whether the day gets a vote or null. Votes run from 5 to 8 in half steps: index 1
  // gives 5 + (3 % 7) / 2 = 6.5, while index 3 is 'panchina' and gives null.
  const hasPlayed = state === 'titolare' || state === 'entrato';
  return {
    player_id: '39',
    season,
    day: index + 1,
    state,
    no_vote: index % 14 === 2 ? 1 : null,
    vote: hasPlayed ? 5 + ((index * 3) % 7) / 2 : null,
    gol_fatti: index % 5 === 0 ? 1 : 0,
    amm: index % 4 === 1 ? 1 : 0,
    quotazione: 12 + ((index * 5) % 7),
  };
});
/**
 * Built from the same days, so that each row finds its match. Results vary with the day: day 1
 * ends 1-1, day 2 ends 2-0 and day 3 ends 0-1.
 */
const matches = days.map(({ day }) => ({
  day,
  home_team: 'Pisa',
  away_team: 'Lecce',
  home_result: day % 3,
  away_result: day % 2,
}));
/**
 * Needs both lists above. The fallback gives the charts an empty series when none could be made.
 */
const series = createPlayerSeries(days, matches, season, 'PIS', false) ?? [];

/** Scattered over the attacking half, most of them before the goal. */
function places(count: number) {
  // A count of 0 gives an empty array, the case of a heatmap without places.
  return Array.from({ length: count }, (_, index) => {
    // Each place turns 2.4 radians further, and the power of 1.5 draws the distances, which stay
    // below 1, towards the centre at (75, 50). Index 0 lies exactly there. Index 1 has the
    // distance 0.414 ** 1.5, about 0.27, and lands near (70.3, 58.6). So x stays between 51 and
    // 99, and y between 2 and 98.
    const [turn, distance] = [index * 2.4, ((index * 0.414) % 1) ** 1.5];
    return { x: 75 + 24 * distance * Math.cos(turn), y: 50 + 48 * distance * Math.sin(turn), count: 1 };
  });
}

/**
 * Picks players by position, which is also their strength: `mv` is 6.4 for 36, 6.0 for 20 and
 * about 5.5 for 1. Player 39 has 38 appearances, player 0 just 5. An index without a player draws
 * nothing.
 */
export default function PlayerStatistics() {
  return (
    <Provider store={store}>
      <ScrollView>
        <Example title="Values of a good, a middling and a weak player; two empty places">
          {[players[36], players[20], players[1]].map((player) =>
            player ? (
              <StatsGrid key={player.name} {...grid} stats={stats} player={player} type="allStats" />
            ) : null,
          )}
        </Example>
        <Example title="His place among the forwards: the best, and one who has hardly played">
          {[players[39], players[0]].map((player) =>
            player ? (
              <StatsGrid key={player.name} {...grid} stats={stats} player={player} type="ranking" />
            ) : null,
          )}
        </Example>
        <Example title="Tiles of their own: never coloured, without a value, empty">
          <View direction="row">
            <PlayerMainSingleStat id="mv" name="Xfmv" value={7.4} min={5} max={7} skipColor />
            <PlayerMainSingleStat id="mv" name="Media Voto" value={null} />
            <PlayerMainSingleStat />
          </View>
        </Example>
        <Example title="Charts of the season">
          {players[39] ? <PlayerMainCharts player={players[39]} series={series} /> : null}
        </Example>
        <Example title="Presence, with and without numbers and legend">
          <IconsFill series={days} max={30} size={30} fontSize={16} showNumber legend />
          <IconsFill series={days} max={12} />
        </Example>
        {[0, 1, 300, 3000].map((count) => (
          <Example key={count} title={`Heatmap of ${count} places`}>
            <PlayerHeatmap
              heatmapData={{ points: places(count) }}
              pitchImage={assets.general.pitch_3}
              width={312}
            />
          </Example>
        ))}
      </ScrollView>
    </Provider>
  );
}
