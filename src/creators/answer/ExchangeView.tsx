import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { CircularProgress, Icon, PlatformView, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AdviceData } from '@/store/records/creators';
import type { PlayerWithStats } from '@/store/records/players';
import { AdvicePlayerCard } from './AdvicePlayerCard';
import { useCurrentPlayers } from './useCurrentPlayers';

interface ExchangeViewProps {
  /** Its players are two lists: what the asker gives and what he would get. */
  adviceData: AdviceData;
  /** The creator's answer, if there is one. */
  doExchange?: boolean;
  isMantra?: boolean;
}

/** Whether to trade players for others. */
export function ExchangeView({ adviceData, doExchange, isMantra }: ExchangeViewProps) {
  const allPlayers = useCurrentPlayers();
  if (!allPlayers) return <CircularProgress />;

  const [given = nobody, gotten = nobody] = (adviceData.players ?? []) as string[][];
  const side = { allPlayers, isMantra };
  const isAnswered = doExchange !== undefined;
  return (
    <View
      fullWidth
      alignItems="center"
      spacing={1}
      p={1}
      borderRadius={theme.borders.borderRadius.card}
      gradient={isAnswered && (doExchange ? 'success' : 'error')}
    >
      {isAnswered ? <Verdict doExchange={doExchange} /> : null}
      <SideTitle>{translation.t('exchange_my_players_label')}</SideTitle>
      <ExchangeOfferSide players={given} {...side} />
      <PlatformView style={styles.badge}>
        <View gradient="wisdom" centerCenter borderRadius={100} style={{ width: 36, height: 36 }}>
          <Icon src={assets.icons.colored.scambio} fontSize={20} resizeMode="contain" />
        </View>
      </PlatformView>
      <SideTitle>{translation.t('exchange_their_players_label')}</SideTitle>
      <ExchangeOfferSide players={gotten} {...side} />
    </View>
  );
}

/** Leaves an empty card in the place of a side that is missing. */
const nobody = [''];

function Verdict({ doExchange }: { doExchange: boolean }) {
  return (
    <View
      direction="row"
      centerCenter
      spacing={1}
      px={2}
      py={1}
      backgroundColor={rgba('black', 0.5)}
      borderRadius={theme.borders.borderRadius.card}
    >
      <Icon name={doExchange ? 'check' : 'close'} />
      <Typography variant="h5" uppercase>
        {translation.t(doExchange ? 'exchange_label' : 'do_not_trade_label')}
      </Typography>
    </View>
  );
}

const SideTitle = ({ children }: { children: string }) => (
  <Typography variant="h7" uppercase align="center">
    {children}
  </Typography>
);

interface ExchangeOfferSideProps {
  players?: readonly string[];
  allPlayers: readonly PlayerWithStats[];
  isMantra?: boolean;
}

/** What one of the two gives; who has left the season's list keeps an empty place. */
export function ExchangeOfferSide({ players, allPlayers, isMantra }: ExchangeOfferSideProps) {
  if (!players) return null;
  return (
    <View fullWidth alignItems="center" spacing={0.5}>
      {players.map((player_id) => (
        <AdvicePlayerCard
          key={player_id}
          type="exchange"
          player={allPlayers.find((player) => player.player_id === player_id)}
          showCheckbox={false}
          isMantra={isMantra}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ badge: { marginVertical: 4 } });
