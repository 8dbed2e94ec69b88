import { useEffect } from 'react';
import { useGetNewsArticles } from '@/browser/news/useGetNewsArticles';
import { useEnhancePlayers } from '@/browser/picker/useEnhancePlayers';
import { Guard } from '@/components/layout/Guard';
import { useAppDispatch } from '@/store/hooks';
import { closeDialogs, dialogMembers } from '@/store/slices/appGeneral';
import { useFreshPlan } from '@/strategy/rereadPlan';
import { usePlayerStrategy } from '@/strategy/values/usePlayerStrategy';
import { Notification } from '../notifications';
import { AppSnackbar } from './AppSnackbar';
import { dialogs } from './dialogs';
import { HostedDialog } from './HostedDialog';
import { IdleSeasonData } from './IdleSeasonData';
import { UpdateAppDialog } from './UpdateAppDialog';
import { useFetchedDialogs } from './useFetchedDialogs';
import { useLiveValues } from './useLiveValues';
import { useRemoteConfig } from './useRemoteConfig';
import { useSeason } from './useSeason';

/** Does what must work for a signed-in person on every screen. Draws nothing but the dialogs. */
export function GeneralWrapper() {
  useRemoteConfig();
  useLiveValues();
  usePlayerStrategy();
  useFreshPlan();
  useGetNewsArticles();
  useEnhancePlayers();
  useSeason();
  useFetchedDialogs();
  useForgottenRequests();
  return (
    <>
      {dialogMembers.map((member) => (
        <HostedDialog key={member} member={member} load={dialogs[member]} />
      ))}
      <Guard name="season data" fallback={() => null}>
        <IdleSeasonData />
      </Guard>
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
  useEffect(() => () => void dispatch(closeDialogs()), [dispatch]);
}
