/*
 * Draws one transfer as a row: the player who goes, the exchange sign and the player who comes.
 * Both sides are built from the same settings and report a press with their side's name. The
 * balance between them appears once both players are there. A finalized row is dimmed and takes no
 * presses.
 */
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Coin, Icon, PlatformView, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { TRANSFER_MODE } from '@/lineup/card/cardModes';
import { SinglePlayer } from '@/lineup/card/SinglePlayer';
import { signed } from '../../shared/matchSides';
import type { MarketPlayer } from './marketPlayers';
import type { Side } from './slots';

interface SingleTransferProps {
  /**
   * Left out while that side is empty, which shows the label and the empty size instead.
   */
  oldPlayer?: MarketPlayer;
  newPlayer?: MarketPlayer;
  /** Confirmed: it cannot be changed any more. */
  finalized: boolean;
  /**
   * Tells just the side; the parent adds the place.
   */
  onClick: (side: Side) => void;
  /**
   * Both sides derive their own from it, such as transfer-0-old and transfer-0-new.
   */
  testID: string;
}

const EMPTY_SIZE = 87;
const veil = rgba('black', 0.3);

/** A player who goes and the one who takes his place. */
export function SingleTransfer({ oldPlayer, newPlayer, finalized, onClick, testID }: SingleTransferProps) {
  // Shared by both sides, so that an empty place looks the same left and right.
  const usual = {
    managerMode: TRANSFER_MODE,
    emptySize: EMPTY_SIZE,
    showLabel: true,
    backgroundColor: veil,
  } as const;
  // Gives undefined instead of a handler for a finalized row.
  const press = (side: Side) => (finalized ? undefined : () => onClick(side));
  return (
    <PlatformView style={[styles.row, finalized && styles.locked]} testID={testID}>
      <SinglePlayer
        {...usual}
        player={oldPlayer}
        role={oldPlayer?.role}
        label={translation.t('acquire_player_label')}
        textColor="warning"
        onClick={press('old_players')}
        testID={`${testID}-old`}
      />
      <View centerCenter spacing={0.5}>
        <Icon src={assets.icons.colored.exchange} fontSize={32} />
        {oldPlayer && newPlayer ? (
          <Balance value={(oldPlayer.actual_fvm ?? 0) - (newPlayer.actual_fvm ?? 0)} />
        ) : null}
      </View>
      <SinglePlayer
        {...usual}
        player={newPlayer}
        role={newPlayer?.role}
        label={translation.t('release_player_label')}
        textColor="contrast"
        onClick={press('new_players')}
        testID={`${testID}-new`}
      />
    </PlatformView>
  );
}

/**
 * Seen from the manager's credits: releasing 20 and buying 25 gives -5, in the error colour, while
 * 0 counts as fine. A player without a price enters as 0, so buying for 25 against him gives -25.
 */
function Balance({ value }: { value: number }) {
  return (
    <View direction="row" centerCenter spacing={0.5}>
      <Typography weight={700} color={value < 0 ? 'error' : 'contrast'}>
        {signed(value)}
      </Typography>
      <Coin size={10} />
    </View>
  );
}

/**
 * A style list skips false, so the locked style applies to finalized rows alone.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    padding: 8,
    borderRadius: 12,
    backgroundColor: rgba('white', 0.2),
  },
  locked: { opacity: 0.5 },
});
