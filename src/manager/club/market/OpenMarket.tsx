/*
 * Lets the manager fill the day's transfer places and sends the whole new pairs on for
 * confirmation. The saved transfers and the local choices are merged into slots on each render,
 * and credits, picker, leave warning and button all work from those slots. A press on a side
 * changes the local choices, which leads to new slots. Nothing is saved here: onConfirm passes the
 * transfers to the parent.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BRVTransfers } from '@/api/game/team';
import { UnsavedPage } from '@/components/layout/UnsavedPage';
import { Button, PlatformView, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { CreditsHeader } from '../../shared/CreditsHeader';
import { SingleTransfer } from './SingleTransfer';
import {
  canConfirm,
  creditsChange,
  newTransfers,
  type Pair,
  type Side,
  slotsOf,
  TRANSFERS_PER_DAY,
} from './slots';
import type { MarketRecords } from './useMarketRecords';
import { usePicker } from './usePicker';

/**
 * While isConfirming is set, the leave warning is off; otherwise it would step in when the page
 * goes back after saving.
 */
interface OpenMarketProps extends MarketRecords {
  /** The person is asked whether he means it, and leaves the page once it is done. */
  isConfirming: boolean;
  /**
   * Gets the new pairs without those saved before.
   */
  onConfirm: (transfers: BRVTransfers) => void;
}

/** Up to three players go, and as many come. */
export function OpenMarket({
  transfers,
  roster,
  credits,
  players,
  isConfirming,
  onConfirm,
}: OpenMarketProps) {
  // The market stays mounted behind the other tabs, so the leave warning first switches back to
  // the tab with the unsaved choices.
  const navigation = useNavigation<AppScreenProps<'Mercato'>['navigation']>();
  // Holds what was chosen by place, which isn't the final layout: slotsOf moves a choice when a
  // saved transfer has taken its place.
  const [chosen, setChosen] = useState<readonly (Pair | undefined)[]>([]);
  const { bottom } = useSafeAreaInsets();
  const slots = slotsOf(transfers, chosen);
  const difference = creditsChange(slots, players);
  // With 5 credits, releasing somebody worth 20 and buying for 25 gives a difference of -5 and
  // leaves 0.
  const left = credits + difference;
  const pick = usePicker({ players, roster, slots, credits: left });

  // The change is applied to the merged slots, not to the raw choices, so that place means what is
  // on the screen. If a saved pair has pushed the choice from place 0 to 1, a press on 1 has to
  // alter that choice.
  function choose(place: number, side: Side, player_id?: string) {
    setChosen((current) =>
      slotsOf(transfers, current).map((slot, index) =>
        index === place ? { ...slot, [side]: player_id } : slot,
      ),
    );
  }
  // A filled side is emptied by the press, an empty one opens the picker. Replacing a player
  // therefore takes two presses.
  function press(place: number, side: Side) {
    if (slots[place]?.[side]) choose(place, side);
    else pick(place, side, (player_id) => choose(place, side, player_id));
  }
  return (
    <View flex1 scrollable>
      <UnsavedPage
        isChanged={
          !isConfirming && slots.some((slot) => !slot.isLocked && (slot.old_players || slot.new_players))
        }
        onAsk={() => navigation.setParams({ tab: 'transfer' })}
      />
      <View backgroundColor="black" spacing={2} px={1} py={2} testID="market-open">
        <CreditsHeader
          title={translation.t('market_title')}
          dailyDrops={slots.filter(({ isLocked }) => !isLocked).length}
          totalDrops={TRANSFERS_PER_DAY}
          credits={left}
          difference={difference}
        />
        <Typography variant="h5" align="center">
          {translation.t('daily_releases_label')}
        </Typography>
        {slots.map(({ old_players = '', new_players = '', isLocked }, place) => (
          <SingleTransfer
            // biome-ignore lint/suspicious/noArrayIndexKey: a transfer is known by its place
            key={place}
            oldPlayer={players[old_players]}
            newPlayer={players[new_players]}
            finalized={isLocked}
            onClick={(side) => press(place, side)}
            testID={`transfer-${place}`}
          />
        ))}
      </View>
      <PlatformView style={[styles.foot, { paddingBottom: FOOT_MARGIN + bottom }]}>
        <Button
          size="large"
          fullWidth
          color="contrast"
          endIcon="check"
          disabled={!canConfirm(slots, left)}
          onClick={() => onConfirm(newTransfers(transfers, slots))}
          testID="confirm-transfers"
        >
          {translation.t('confirm_releases_label')}
        </Button>
      </PlatformView>
    </View>
  );
}

/** In px. */
const FOOT_MARGIN = 16;

/**
 * The paddingBottom given inline wins over this padding: an inset of 34 makes it 16 + 34 = 50.
 */
const styles = StyleSheet.create({
  foot: {
    padding: FOOT_MARGIN,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: rgba('white', 0.4),
  },
});
