/*
 * Takes the invited league's id from storage, reads that league, and shows its rules above a
 * button for joining. Storage is looked at when the page gains focus and whenever pending actions
 * are announced. A successful join goes back to the previous page, and a failed one reads the
 * league again. The button is keyed by the id, so a new invitation does not inherit the failure of
 * the last.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isShut } from '@/api/isShut';
import { useGetFindFantaLeague } from '@/api/main/auctionHooks';
import { generalApi } from '@/api/main/generalApi';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { NothingHere } from '@/components/layout/NothingHere';
import { PageColumn } from '@/components/layout/PageColumn';
import { CircularProgress, PlatformView, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { onPendingActions } from '@/links';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { nameOf } from '../list/boardLeague';
import { FindFantaLeagueRules } from '../rules/FindFantaLeagueRules';
import { JoinLeagueButton } from './JoinLeagueButton';
import { takePendingLeague } from './takePendingLeague';

/** Shows the public league that somebody was invited to, and lets him join it. */
export function JoinLeaguePage({ navigation, route }: AppScreenProps<'Join League'>) {
  const invited = useInvitedLeague();
  // The query and the selector below must share these arguments, or they would look at different
  // cache entries. The empty id is never requested, because skip holds the query back.
  const asked = { find_fanta_league_id: invited ?? '' };
  const [league, status, readAgain] = useGetFindFantaLeague(asked, {
    skip: !invited,
    refetchOnMountOrArgChange: true,
  });
  // Tells a refusal from other failures: a refusal is shown as an invalid invitation, the others
  // offer a retry.
  const isRefused = useAppSelector((state) =>
    isShut(generalApi.endpoints.getFindFantaLeague.select(asked)(state).error),
  );
  // Null is an answer without a league; undefined only means that none has come yet.
  const isInvalid = isRefused || league === null;
  return (
    <MainLayout navigation={navigation} route={route}>
      <PageColumn gap={16}>
        <View pt={2}>
          <Typography role="heading" variant="h4" align="center">
            {translation.t('search_league_title')}
          </Typography>
        </View>
        {league ? (
          <>
            <Typography role="heading" variant="h5" align="center">
              {nameOf(league)}
            </Typography>
            <FindFantaLeagueRules league={league} />
          </>
        ) : null}
        {!league && status === 'pending' ? <CircularProgress /> : null}
        {isInvalid ? <NothingHere of="auction" text={translation.t('invalid_invite_text')} top={24} /> : null}
        {!league && status === 'rejected' && !isInvalid ? <LoadFailure onRetry={readAgain} /> : null}
      </PageColumn>
      <PlatformView style={styles.foot}>
        <JoinLeagueButton
          key={invited}
          league={league ?? undefined}
          // The person may have left meanwhile.
          onJoined={() => navigation.isFocused() && navigation.goBack()}
          onFailed={readAgain}
        />
      </PlatformView>
    </MainLayout>
  );
}

/** Another invitation may come while the page is open. */
function useInvitedLeague(): string | undefined {
  const isFocused = useIsFocused();
  const [id, setId] = useState<string>();
  useEffect(() => {
    // Without focus the page leaves the invitation in storage, and the effect runs again once
    // focus returns.
    if (!isFocused) return;
    const take = async () => {
      const invited = await takePendingLeague();
      // Taking empties the storage, so a later look usually finds nothing; the league already
      // shown then has to stay.
      if (invited) setId(invited);
    };
    take();
    // What this returns becomes the effect's cleanup, run when the page loses focus or unmounts.
    return onPendingActions(take);
  }, [isFocused]);
  return id;
}

const styles = { foot: { paddingBottom: 16 } };
