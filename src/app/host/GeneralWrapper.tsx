/*
 * Runs the app-wide hooks of a signed-in session and hosts its dialogs, background code,
 * notifications and snackbar. Dialogs are driven by the store: each member has a host that stays
 * mounted and draws nothing until its member is set. The two larger parts are imported once the
 * app is idle. When the wrapper unmounts, open dialog requests are cleared from the store.
 */
import { useEffect } from 'react';
import { useGetNewsArticles } from '@/browser/news/useGetNewsArticles';
import { useEnhancePlayers } from '@/browser/picker/useEnhancePlayers';
import { Guard } from '@/components/layout/Guard';
import { useAppDispatch } from '@/store/hooks';
import { closeDialogs, dialogMembers } from '@/store/slices/appGeneral';
import { useFreshPlan } from '@/strategy/rereadPlan';
import { useOwnStrategies } from '@/strategy/strategies/useOwnStrategies';
import { usePlayerStrategy } from '@/strategy/values/usePlayerStrategy';
import { Notification } from '../notifications';
import { AppSnackbar } from './AppSnackbar';
import { dialogs } from './dialogs';
import { HostedDialog } from './HostedDialog';
import { IdleCode } from './IdleCode';
import { UpdateAppDialog } from './UpdateAppDialog';
import { useFetchedDialogs } from './useFetchedDialogs';
import { useKeptEdits } from './useKeptEdits';
import { useLiveValues } from './useLiveValues';
import { useRemoteConfig } from './useRemoteConfig';
import { useSeason } from './useSeason';
import { useServerClock } from './useServerClock';

/**
 * Both loaders live outside the component because `IdleCode` needs the same function on each
 * render. The dynamic import keeps their modules from being loaded along with this one.
 */
const loadSeasonData = async () => (await import('@/season/SeasonData')).SeasonData;
const loadGame = async () => (await import('@/manager/core/GameWrapper')).GameWrapper;

/** Does what must work for a signed-in person on every screen. Draws nothing but the dialogs. */
export function GeneralWrapper() {
  useRemoteConfig();
  useLiveValues();
  useServerClock();
  usePlayerStrategy();
  useOwnStrategies();
  useFreshPlan();
  useGetNewsArticles();
  useEnhancePlayers();
  useSeason();
  useFetchedDialogs();
  useKeptEdits();
  useForgottenRequests();
  return (
    <>
      {dialogMembers.map((member) => (
        <HostedDialog key={member} member={member} load={dialogs[member]} />
      ))}
      <IdleCode name="season data" load={loadSeasonData} />
      <IdleCode name="manager game" load={loadGame} />
      {/* Has to cover the app also when nothing can be loaded. */}
      <UpdateAppDialog />
      <Guard name="notifications" fallback={() => null}>
        <Notification />
      </Guard>
      <AppSnackbar />
    </>
  );
}

/** What somebody left open when the sign-in ended is not for the next person. */
function useForgottenRequests() {
  const dispatch = useAppDispatch();
  // The effect does nothing when it mounts; the dispatch is its cleanup. As `dispatch` stays the
  // same between renders, it runs only on unmount. `void` drops the action, since a cleanup
  // returns nothing.
  useEffect(() => () => void dispatch(closeDialogs()), [dispatch]);
}
