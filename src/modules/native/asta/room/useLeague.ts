import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { isShut } from '@/api/isShut';
import { generalApi } from '@/api/main/generalApi';
import { useGetCurrentFantaleague } from '@/api/main/hooks';
import { translation } from '@/i18n';
import { isMine } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { Fantaleague } from '@/store/records/auctions';
import { closeDialogs } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { say } from './say';

const isMemberOf = (league: Fantaleague, uid?: string): boolean =>
  isMine(league.admin_id, uid) || Boolean(league.fantateams?.some(({ user_id }) => isMine(user_id, uid)));

/** For the lists of the person's leagues, after one has been lost. */
const readLeaguesAgain = () => store.dispatch(generalApi.util.invalidateTags(['Fantaleagues']));

/** The league as the services hold it. Its record tells whether the person takes part or only watches. */
export function useLeague(fantaleague_id: string, { skip }: { skip: boolean }) {
  const uid = useAppSelector(({ auth }) => auth.user?.uid);
  const load = useGetCurrentFantaleague({ fantaleague_id }, { refetchOnMountOrArgChange: true, skip });
  const [record] = load;
  const isClosed = useAppSelector((state) =>
    isShut(generalApi.endpoints.getFantaleague.select({ fantaleague_id })(state).error),
  );
  /** Nobody knows then whether he still belongs to it. */
  const needsSignIn = useAppSelector((state) => {
    const { error } = generalApi.endpoints.getFantaleague.select({ fantaleague_id })(state);
    return Boolean(state.auth.isExpired && error && 'status' in error && error.status === 401);
  });
  const isMember = record ? isMemberOf(record, uid) : undefined;
  useLostLeague(fantaleague_id, isMember);
  useClosedLeague(isClosed, record !== undefined);
  return { load, isMember, isClosed, needsSignIn };
}

/** Whoever is put out of the league may go on watching, but has to know why his controls are gone. */
function useLostLeague(fantaleague_id: string, isMember: boolean | undefined) {
  const joined = useRef<string>(undefined);
  useEffect(() => {
    if (isMember) joined.current = fantaleague_id;
    if (isMember !== false || joined.current !== fantaleague_id) return;
    joined.current = undefined;
    readLeaguesAgain();
    say(translation.t('auction_lost_text'));
  }, [fantaleague_id, isMember]);
}

/** Whoever may not even watch any more is led out of the open room, also from under another page. */
function useClosedLeague(isClosed: boolean, isOpen: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isClosed) return;
    readLeaguesAgain();
    if (!isOpen) return;
    if (navigation.isFocused()) store.dispatch(closeDialogs());
    say(translation.t('auction_gone_text'));
    // Without its target the way back closes the page on top.
    navigation.dispatch({ ...CommonActions.goBack(), target: navigation.getState()?.key });
  }, [isClosed, isOpen, navigation]);
}
