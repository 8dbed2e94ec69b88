import type { ComponentType } from 'react';
import { useGetNewsArticles } from '@/browser/news/useGetNewsArticles';
import { PlayerPicker } from '@/browser/picker/PlayerPicker';
import { useEnhancePlayers } from '@/browser/picker/useEnhancePlayers';
import { PlayerInfoDialog } from '@/browser/player/PlayerInfoDialog';
import { CloneModal } from '@/strategy/archive/CloneModal';
import { UnarchiveModal } from '@/strategy/archive/UnarchiveModal';
import { UpdatePlayerInfoModals } from '@/strategy/UpdatePlayerInfoModals';
import { usePlayerStrategy } from '@/strategy/values/usePlayerStrategy';
import { Notification } from '../notifications';
import { AppSnackbar } from './AppSnackbar';
import { NotAvailableDialog } from './NotAvailableDialog';
import { UpdateAppDialog } from './UpdateAppDialog';
import { useLiveValues } from './useLiveValues';
import { useRemoteConfig } from './useRemoteConfig';
import { useSeason } from './useSeason';

/** What any screen opens through the store. Each decides by itself whether it shows; later ones lie on top. */
const hosted = {
  PlayerPicker,
  PlayerInfoDialog,
  UpdatePlayerInfoModals,
  UpdateAppDialog,
  Notification,
  UnarchiveModal,
  CloneModal,
  NotAvailableDialog,
  AppSnackbar,
} satisfies Record<string, ComponentType>;

/** Does what must work for a signed-in person on every screen. Draws nothing but the dialogs. */
export function GeneralWrapper() {
  useRemoteConfig();
  useLiveValues();
  usePlayerStrategy();
  useGetNewsArticles();
  useEnhancePlayers();
  useSeason();
  return Object.entries(hosted).map(([name, Hosted]) => <Hosted key={name} />);
}
