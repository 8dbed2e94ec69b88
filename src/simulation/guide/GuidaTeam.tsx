import { StyleSheet, useWindowDimensions } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useGetGuida, useGetPlayerStrategyFilterByPlayer } from '@/api/main/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { LazyLoading, PlatformView, rgba, SummaryViewHeader, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { FlatList } from '@/platform/scrollers';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { isCurrentSeasonLoaded } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import type { TeamCode } from '@/store/records/teams';
import { ClubReport } from './ClubReport';
import { boughtOf, rosterOf, selectPlayersById } from './clubPlayers';
import { GuidaRow } from './GuidaRow';
import type { GuideRules } from './GuideRules';
import { guideWidth } from './guideWidth';

interface GuidaTeamProps {
  team: TeamCode;
  rules: GuideRules;
}

const nobody: readonly string[] = [];

/** One club's tab: what the guide says about it, and all its players. */
export function GuidaTeam({ team, rules }: GuidaTeamProps) {
  const { isAsta, isMantra, mod, participants, period, strategyCredits } = rules;
  const width = guideWidth(useWindowDimensions().width);
  const [guide, status, refetch] = useGetGuida({ season: appConfig.nextSeason });
  const record = guide?.find((one) => one.team === team);

  const hasPlayers = useAppSelector(isCurrentSeasonLoaded);
  const arePlayersMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  const playersById = useAppSelector(selectPlayersById);
  const roster = useAppSelector((state) => rosterOf(state, team));
  const bought = useAppSelector((state) => (isAsta ? boughtOf(state, team) : nobody), shallowEqual);
  const strategy_id = useAppSelector(({ strategy }) => strategy.strategy?.strategy_id) ?? '';
  const [playerStrategies] = useGetPlayerStrategyFilterByPlayer({ strategy_id }, { skip: !strategy_id });

  if (!record?.starters && status !== 'pending' && status !== 'uninitialized') {
    const text = guide && translation.t('guide_not_out_text');
    return <LoadFailure text={text} onRetry={refetch} />;
  }
  if (!hasPlayers && arePlayersMissing) return <LoadFailure onRetry={checkPlayers} />;
  return (
    <PlatformView style={[styles.column, { width }]} testID={`guide-${team}`}>
      <LazyLoading
        flex1
        ready={hasPlayers && Boolean(record?.starters)}
        delay={OPENING_DELAY_MS}
        loading="circular"
      >
        {record ? (
          // No FlashList: it would draw all players before it knows how long the report above them is.
          <FlatList
            data={roster}
            initialNumToRender={1}
            windowSize={3}
            keyExtractor={({ player_id }) => player_id}
            showsVerticalScrollIndicator={false}
            ListHeaderComponent={
              <>
                <ClubReport
                  record={record}
                  playersById={playersById}
                  bought={bought}
                  playerStrategies={playerStrategies}
                  isMantra={isMantra}
                  strategyCredits={strategyCredits}
                />
                {roster ? (
                  <View px={1.5} pt={2}>
                    <SummaryViewHeader
                      icon={assets.icons.light.barrier}
                      title={translation.t('team_roster')}
                    />
                  </View>
                ) : null}
              </>
            }
            ListFooterComponent={roster ? <PlatformView style={styles.end} /> : null}
            renderItem={({ item, index }) => (
              <GuidaRow
                player={item}
                index={index}
                purchased={bought.includes(item.player_id)}
                playerStrategy={playerStrategies?.[item.player_id]}
                isMantra={isMantra}
                mod={mod}
                participants={participants}
                period={period}
              />
            )}
          />
        ) : null}
      </LazyLoading>
    </PlatformView>
  );
}

/** Lets the tab come into view before its many pictures are drawn. */
const OPENING_DELAY_MS = 50;

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'center' },
  end: { borderTopWidth: 1, borderTopColor: rgba('white', 0.2), marginBottom: 24 },
});
