import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Button, LazyLoading, PlatformView, useViewport } from '@/components/MD';
import { translation } from '@/i18n';
import { getFormazionePlayers } from '@/lineup/best/getFormazionePlayers';
import { Formazione } from '@/lineup/pitch/Formazione';
import { selectPlayersById } from '@/modules/shared/asta/selectors';
import { FlashList } from '@/platform/FlashList';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFormazioniDefault } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { bestFormations } from './bestFormations';

const OPENING_DELAY_MS = 300;
/** Of one team's pitch, in px. */
const LEAST_WIDTH = 200;

/** The best eleven that each team can field with the players whom it has bought so far. */
export function TeamsLineup() {
  const dispatch = useAppDispatch();
  const { width } = useViewport();
  const purchases = useAppSelector((state) => state.purchases.purchases);
  const summaries = useAppSelector(({ asta }) => asta.teamPurchasesInfo);
  const fantateams = useAppSelector(({ asta }) => asta.asta?.fantateams) ?? [];
  const isMantra = useAppSelector(({ asta }) => asta.asta?.asta_type === 'mantra');
  const players = useAppSelector(selectPlayersById);
  const formations = useAppSelector(({ persisted }) => persisted.formazioniDefault) ?? {};

  const teams = fantateams.filter(({ fantateam_id }) => summaries?.[fantateam_id]);
  const playersOf = (id: string) =>
    getFormazionePlayers(purchases, players, id, isMantra, summaries?.[id]?.positions);

  function optimise() {
    const squads = Object.fromEntries(teams.map(({ fantateam_id: id }) => [id, playersOf(id)]));
    dispatch(setFormazioniDefault({ formazioniDefault: bestFormations(formations, squads, players) }));
  }
  return (
    <LazyLoading flex1 ready={purchases !== null} delay={OPENING_DELAY_MS} loading="circular">
      <FlashList
        data={teams}
        numColumns={Math.max(1, Math.floor(width / (2 * LEAST_WIDTH)))}
        keyExtractor={({ fantateam_id }) => fantateam_id}
        ListHeaderComponent={
          <PlatformView style={styles.header}>
            <Button
              fullWidth
              color="secondary"
              iconType="image"
              startIcon={assets.icons.light.football_field_in_perspective}
              iconSize={18}
              onClick={optimise}
            >
              {translation.t('optimize_formations_btn')}
            </Button>
          </PlatformView>
        }
        renderItem={({ item: team }) => (
          <PlatformView style={styles.team}>
            <Formazione
              key={team.fantateam_id}
              mode="faces"
              type=""
              facesAlways
              teamsLogo={false}
              dropdownPosition="center"
              showTeamName
              fullScreen
              showSmallOttimizza={false}
              team={team.team_name}
              myFantaTeam={team}
              players={playersOf(team.fantateam_id)}
              playersList={players}
              isMantra={isMantra}
              moduloDefault={formations[team.fantateam_id]}
              onFormazioneChanged={rememberFormation}
            />
          </PlatformView>
        )}
      />
    </LazyLoading>
  );
}

function rememberFormation(fantateam_id: string | undefined, formation: string) {
  if (!fantateam_id) return;
  const { formazioniDefault } = store.getState().persisted;
  store.dispatch(
    setFormazioniDefault({ formazioniDefault: { ...formazioniDefault, [fantateam_id]: formation } }),
  );
}

const styles = StyleSheet.create({
  header: { width: '100%', maxWidth: 400, alignSelf: 'center', padding: 8 },
  team: { minWidth: LEAST_WIDTH, paddingBottom: 16 },
});
