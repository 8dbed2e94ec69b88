/*
 * Shows one tab's cards as a grid of four columns with a heading for each role. The season's
 * players come from the store and the found ones from the game; only when both are there does
 * collectionItems merge them into one flat list. Until then a loader stands in, or a failure with
 * a retry for the part that is lacking. Pressing a card opens that player through the store.
 */
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { useGetUnlockedPlayers } from '@/api/game/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { LazyLoading, RoleIcon, Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { unwrap } from '@/plain/rows';
import { FlashList } from '@/platform/FlashList';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { getRoleFromPosition } from '@/players/roles/roleLabels';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPlayerModal } from '@/store/slices/appGeneral';
import { PlayerCard } from '../../shared/PlayerCard';
import { type CollectionItem, collectionItems } from './collectionItems';

/**
 * Also the span of a heading and the divisor of a card's width, so all three change together.
 */
const COLUMNS = 4;
/** In px, at both sides of the grid and around its cards. */
const BESIDE_CARDS = 120;
/** In credits, whatever the market says. */
const CARD_PRICE = 10;
/**
 * The opacity of cards still to be found; they appear only in the tabs of the clubs.
 */
const FAINT = 0.2;

/** The cards that the manager has found, or all of a club. */
export function CollectionPlayerList({ filter }: { filter: string }) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const players = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  const isMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  const [unlocked, status, reread] = useGetUnlockedPlayers();
  // An empty list of found cards is not the same as none loaded: it still gives items, namely the
  // headings with their notes.
  const items = players && unlocked ? collectionItems(players, unlocked, filter) : undefined;
  const playerMap = unwrap(players, 'player_id');

  // The failure shows only if there are no players at all; those already in the store stay visible
  // even when marked as missing. The found cards follow the same rule below, with a retry of their
  // own.
  if (!players && isMissing) return <LoadFailure onRetry={checkPlayers} />;
  if (!unlocked && status === 'rejected') return <LoadFailure onRetry={reread} />;
  // A window of 400 px gives each card (400 - 120) / 4 = 70 px. Headings and cards are told apart
  // by getItemType, so that FlashList reuses a view only for an item of its own kind. A role and a
  // player's id serve as keys in the same list and must not coincide.
  return (
    <LazyLoading flex1 loading="circular" delay={500} ready={items !== undefined}>
      <FlashList
        data={items}
        numColumns={COLUMNS}
        keyExtractor={(item) => (item.type === 'heading' ? item.role : item.player.player_id)}
        getItemType={({ type }) => type}
        overrideItemLayout={(layout, { type }) => {
          // FlashList reads the span from the object it passes in, so it is set in place and not
          // returned. A heading fills the row, which makes the cards after it start a new one.
          layout.span = type === 'heading' ? COLUMNS : 1;
        }}
        contentContainerStyle={styles.grid}
        renderItem={({ item }) =>
          item.type === 'heading' ? (
            <Heading {...item} />
          ) : (
            <Pressable
              role="button"
              aria-label={item.player.name}
              onPress={() => dispatch(setPlayerModal({ player: item.player, isMantra: false }))}
              style={styles.card}
              testID={`card-${item.player.player_id}`}
            >
              <PlayerCard
                item={item.player}
                playerMap={playerMap}
                price={CARD_PRICE}
                onTop
                width={(width - BESIDE_CARDS) / COLUMNS}
                completeOpacity={item.isUnlocked ? 1 : FAINT}
              />
            </Pressable>
          )
        }
      />
    </LazyLoading>
  );
}

/**
 * Gets the heading item's fields spread as props. An empty role keeps its title and shows a note
 * in place of cards.
 */
function Heading({ role, isEmpty }: Extract<CollectionItem, { type: 'heading' }>) {
  return (
    <View spacing={1} py={2}>
      <View direction="row" alignItems="center" spacing={1}>
        <RoleIcon position={role} size={30} fontSize={16} />
        <Typography variant="h6">{getRoleFromPosition(role, true)}</Typography>
      </View>
      {isEmpty ? <Typography color="textSecondary">{translation.t('no_cards_label')}</Typography> : null}
    </View>
  );
}

/**
 * The grid's padding takes 40 of the 120 px in BESIDE_CARDS, which leaves 20 px around the card in
 * each column. Changing the padding means changing that number too.
 */
const styles = StyleSheet.create({
  grid: { paddingHorizontal: 20 },
  card: { alignItems: 'center', paddingVertical: 8 },
});
