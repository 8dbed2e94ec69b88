/*
 * Shows the board as one scrolling list: the toolbar and the person's own leagues stand in its
 * header, and the leagues of others are its rows. The board hook owns the leagues, the search text
 * and the selection, while the page itself keeps only the applied filter and the open dialog. A
 * tap on a card selects its league, which opens the sheet at the foot. The sheet is keyed by the
 * league's id, so choosing another league starts a fresh one instead of carrying state over.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { LeagueFilter } from '@/api/main/leagueBoard';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { NothingHere } from '@/components/layout/NothingHere';
import { CircularProgress, ConfirmModal, SummaryViewHeader, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { FlashList } from '@/platform/FlashList';
import { ListCell } from '@/platform/ListCell';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { JoinByLinkDialog } from '../JoinByLinkDialog';
import { useFindFantaLeaguesListFull } from '../useFindFantaLeaguesListFull';
import { BoardToolbar } from './BoardToolbar';
import { FindFantaLeaguesFilterDialog } from './filter/FindFantaLeaguesFilterDialog';
import type { BoardLeague } from './list/boardLeague';
import { LeagueCard } from './list/LeagueCard';
import { LeagueSheet } from './sheet/LeagueSheet';
import { useFreshBoard } from './useFreshBoard';
import { useLostLeague } from './useLostLeague';

/**
 * The names that BoardToolbar passes to onOpen; one state holds them, so at most one of the three
 * dialogs is open.
 */
type BoardDialog = 'filter' | 'creation' | 'link';

/** Where people find a league among strangers, and what they do in those that they have joined. */
export function FindFantaPage({ navigation }: AppScreenProps<'Trova Revidazurid'>) {
  const user = useAppSelector(selectCurrentUser);
  // The layout leaves out the bottom inset, so the list adds it to its own padding: an inset of 34
  // gives 58, and the last card can still be scrolled clear of the system's bar.
  const { bottom } = useSafeAreaInsets();
  // Null means a board without a filter. The board starts that way, even though the dialog already
  // shows its default choices, until the person applies them.
  const [filter, setFilter] = useState<LeagueFilter | null>(null);
  const board = useFindFantaLeaguesListFull(user, filter);
  const [dialog, setDialog] = useState<BoardDialog>();
  const closeDialog = () => setDialog(undefined);
  const { selectedLeague, setSelectedLeague } = board;
  // Both hooks run on every render, with an undefined league while none is selected; they cannot
  // move into a condition.
  useFreshBoard(selectedLeague, board.refresh);
  useLostLeague(selectedLeague, board.myLeagues);

  // Used for both groups of leagues. Selection is compared by id, because the person's own leagues
  // are copied into new objects on each render and would never equal the selected one.
  const card = (league: BoardLeague) => (
    <LeagueCard
      key={league.find_fanta_league_id}
      league={league}
      isSelected={league.find_fanta_league_id === selectedLeague?.find_fanta_league_id}
      onPress={() => {
        // The copy on the card opens the sheet at once, before the refresh that follows.
        setSelectedLeague(league);
        board.refresh();
      }}
    />
  );
  return (
    // The sheet stands on the window's edge, and keeps its own content above the system's bar.
    <MainLayout navigation={navigation} withoutBottomSafeArea>
      <FlashList
        data={board.leaguesList ?? []}
        CellRendererComponent={ListCell}
        keyExtractor={({ find_fanta_league_id }) => find_fanta_league_id}
        extraData={selectedLeague?.find_fanta_league_id}
        renderItem={({ item }) => card(item)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ ...column, paddingBottom: 24 + bottom }}
        ListHeaderComponent={
          <View spacing={2} pt={2} pb={1.5}>
            <Typography role="heading" variant="h4" align="center">
              {translation.t('search_league_title')}
            </Typography>
            <BoardToolbar search={board.search} onSearch={board.setSearch} onOpen={setDialog} />
            {board.retry ? <LoadFailure onRetry={board.retry} /> : null}
            {board.myLeagues?.length ? (
              <View>
                <SummaryViewHeader title={translation.t('yours_league')} size="small" mb={1.5} />
                {board.myLeagues.map((league) => card({ ...league, isIscritto: true }))}
              </View>
            ) : null}
            <SummaryViewHeader title={translation.t('other_leagues')} size="small" />
          </View>
        }
        ListEmptyComponent={<NoLeagues board={board} />}
      />
      {selectedLeague ? (
        <LeagueSheet
          key={selectedLeague.find_fanta_league_id}
          league={selectedLeague}
          onClose={() => setSelectedLeague(undefined)}
        />
      ) : null}
      <FindFantaLeaguesFilterDialog
        open={dialog === 'filter'}
        onClose={closeDialog}
        onApply={(wanted) => {
          // Null after a reset. The dialog does not close itself when it applies, so that happens
          // here.
          setFilter(wanted);
          closeDialog();
        }}
      />
      <ConfirmModal
        open={dialog === 'creation'}
        onClose={closeDialog}
        image={assets.general.track}
        title={translation.t('create_league_dialog_title')}
        body={translation.t('create_league_dialog_text')}
        showButtons={false}
      />
      <JoinByLinkDialog open={dialog === 'link'} onClose={closeDialog} />
    </MainLayout>
  );
}

/**
 * Stands in for the rows of other people's leagues only, so it can appear below a filled list of
 * own leagues.
 */
function NoLeagues({ board }: { board: ReturnType<typeof useFindFantaLeaguesListFull> }) {
  // The header already shows the failure with its retry button. This check comes first, so that
  // neither a spinner nor the empty text contradicts it.
  if (board.retry) return null;
  if (board.isReading) return <CircularProgress />;
  return <NothingHere of="people" text="Nessuna lega trovata" top={24} />;
}

/**
 * Keeps the content centred and no wider than the md breakpoint on large windows.
 */
const column = {
  width: '100%',
  maxWidth: theme.breakpoints.values.md,
  alignSelf: 'center',
  paddingHorizontal: 16,
} as const;
