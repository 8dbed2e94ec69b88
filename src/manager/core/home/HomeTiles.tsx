/*
 * Builds a grid of three rows with three tiles from one table of title, picture and action. Most
 * tiles navigate and pass the current route's name as from; the market tile calls the parent's
 * onMarket, and the rules tile only sets a flag in the store, leaving the page where it is.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { assets } from '@/assets';
import { View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppDispatch } from '@/store/hooks';
import { setShowRules } from '@/store/slices/matches';
import { setLastRenewBadge } from '@/store/slices/persisted';
import { BRVButtonFunction } from './BRVButtonFunction';

interface HomeTilesProps {
  /** The team can still be changed as a whole. */
  isNew: boolean;
  /**
   * Called whichever title the tile bears; isNew changes the words, not the action.
   */
  onMarket: () => void;
}

/** The ways to the game's other pages. */
export function HomeTiles({ isNew, onMarket }: HomeTilesProps) {
  const navigation = useNavigation();
  const { name: from } = useRoute();
  const dispatch = useAppDispatch();
  const { general, background } = assets;
  // The visit's time, in milliseconds, is stored before leaving the page.
  function openRenewals() {
    dispatch(setLastRenewBadge(Date.now()));
    navigation.navigate('Riconferme', { from });
  }
  // A title serves as translation key, React key and end of the testID, so it has to be unique
  // within its row. With isNew the second tile's testID is tile-edit_team_label, otherwise
  // tile-market_title. Rows are keyed by their first title.
  const rows = [
    [
      ['medals_title', general.medals, () => navigation.navigate('Medaglie', { from })],
      [isNew ? 'edit_team_label' : 'market_title', general.cash, onMarket],
      ['structure_title', general.track, () => navigation.navigate('Strutture', { from })],
    ],
    [
      ['renewals_title', general.renewals_button, openRenewals],
      ['training_title', general.training_image, () => navigation.navigate('Allenamento', { from })],
      ['team_roster', background.manager_6, () => navigation.navigate('Rosa', { from })],
    ],
    [
      ['results_label', general.calendar_image, () => navigation.navigate('Calendario', { from })],
      ['friends_page_title', general.friend_button, () => navigation.navigate('Amici', { from })],
      ['rules_title', general.rules, () => dispatch(setShowRules(true))],
    ],
  ] as const;
  return (
    <View px={2} spacing={1}>
      {rows.map((row) => (
        <View key={row[0][0]} direction="row" spacing={1}>
          {row.map(([title, image, open]) => (
            <BRVButtonFunction
              key={title}
              title={translation.t(title)}
              image={image}
              onClick={open}
              testID={`tile-${title}`}
            />
          ))}
        </View>
      ))}
    </View>
  );
}
