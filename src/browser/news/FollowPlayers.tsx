/*
 * Lets a person search the current season's players to follow one, and take players off the list
 * of those followed. The stored interests feed both halves: as a set they thin out the search
 * options, and through `getInboxFilterData` they become the table's rows. Both halves end in
 * `saveInterest`, with `follow` true from the search and false from a row's delete.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetAllPlayerInterests } from '@/api/serverless/hooks';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { NothingHere } from '@/components/layout/NothingHere';
import { Icon, IconButton, Input, spacingOf, theme, View, ViewHeader } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { CardTable } from '@/players/table/CardTable';
import { useAppSelector } from '@/store/hooks';
import { getInboxFilterData } from './followedPlayers';
import { saveInterest } from './saveInterest';
import { useNewsPlayers } from './useNewsPlayers';

/** Whose news the person wants. Those of his own teams count without being here. */
export function FollowPlayers({ onClose }: { onClose: () => void }) {
  // Added to the list's bottom padding, so that the last row can be scrolled clear of the device's
  // bottom edge.
  const { bottom } = useSafeAreaInsets();
  // Undefined as long as the store has no players for this season; the search then gets no
  // options.
  const players = useAppSelector(({ player }) => player.allPlayers[appConfig.currentSeason]);
  const isMantra = useAppSelector(({ strategy }) => strategy.strategyType === 'mantra');
  const [interests, status, refetch] = useGetAllPlayerInterests();
  const findPlayer = useNewsPlayers();

  // An interest can also say `follow: false`, and such a player stays on offer. With a followed
  // and b not, the set is {a} and the search still offers b. Before the interests arrive the set
  // is empty, so nobody is held back.
  const followed = new Set(interests?.flatMap((interest) => (interest.follow ? interest.player_id : [])));
  // Stays undefined until both the interests and `findPlayer` are there. That differs from a table
  // with no rows: undefined draws neither the table nor the "no players" notice, so the notice
  // does not flash up during loading.
  const table = interests && findPlayer && getInboxFilterData(interests, findPlayer);
  // A failure shows just while there are no interests to draw from, so a failed refetch leaves a
  // list that is still held in place. The search may report a change without a player, which is
  // ignored, as is any row event other than `delete`.
  return (
    <View flex1 spacing={3} mx={2} pt={2}>
      <View direction="row" alignItems="center" spacing={1}>
        <View flex1>
          <Input
            type="autocomplete"
            isCardTableModal
            options={players?.filter(({ player_id }) => !followed.has(player_id))}
            optionLabel="name"
            searchBy="name"
            isMantra={isMantra}
            onChange={(_, player) => player && saveInterest({ player_id: player.player_id, follow: true })}
            placeholder={translation.t('search_player_follow_placeholder')}
            icon={<Icon name="search" fontSize={20} color={theme.palette.text.secondary} />}
            size="large"
            fullWidth
            testID="follow-search"
          />
        </View>
        <IconButton p={1} onClick={onClose} aria-label={translation.t('close_button')} testID="follow-close">
          <Icon name="close" fontSize={24} color={theme.palette.text.primary} />
        </IconButton>
      </View>
      <ViewHeader icon={assets.icons.light.binoculars} title={translation.t('followed_players')} />
      {!interests && status === 'rejected' ? <LoadFailure onRetry={refetch} /> : null}
      <View flex1 bottomModal scrollable style={{ paddingBottom: spacingOf(bottom) + 1 }}>
        {table?.rows.length ? (
          <CardTable
            {...table}
            isMantra={isMantra}
            mainId="player_id"
            onRowUpdate={(...[event, player_id]) =>
              event === 'delete' && saveInterest({ player_id, follow: false })
            }
            showHeader={false}
            virtual={false}
            skipOrder
            divider
            fullWidth
            deleteXIcon
          />
        ) : null}
        {table?.rows.length === 0 ? (
          <NothingHere of="people" text={translation.t('no_players_label')} top={24} />
        ) : null}
      </View>
    </View>
  );
}
