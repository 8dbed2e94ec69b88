import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { Picture } from '@/assets';
import { assets } from '@/assets';
import type { GlyphName } from '@/components/MD';
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import type { Room } from '@/modules/shared/asta/room/Room';
import type { AppScreens } from '@/navigation';
import type { AuctionLeague, RoomState } from '@/store/records/auctions';
import { EditTeamsDialog } from '../rosters/EditTeamsDialog';
import { AuctionSettingsDialog } from '../settings/AuctionSettingsDialog';
import { ExportDialog } from './ExportDialog';
import { HistoryDialog } from './HistoryDialog';
import { InviteDialog } from './InviteDialog';
import { LeaveDialog } from './LeaveDialog';
import { ResetUnsoldDialog } from './ResetUnsoldDialog';
import { TeamNamesDialog } from './TeamNamesDialog';
import { TeamOrderDialog } from './TeamOrderDialog';
import { toggleAuction } from './toggleAuction';

export interface MenuScene {
  league: AuctionLeague;
  isAdministrator: boolean;
  state: RoomState | null;
  /** Of the player in play; empty when this phone's list lacks him. */
  playerName: string;
  /** Players whom nobody took: no search finds them. */
  hasUnsold: boolean;
}

export interface MenuDialogProps {
  onClose: () => void;
}

interface EntryLook {
  id: string;
  label: (scene: MenuScene) => string;
  icon: (scene: MenuScene) => { name: GlyphName } | { src: Picture };
  isOffered: (scene: MenuScene) => boolean;
}

export interface MenuTools {
  room: Room;
  navigation: Pick<NativeStackNavigationProp<AppScreens>, 'replace'>;
}

/** An entry opens a dialog over the menu, or closes the menu and does what its label said when it was pressed. */
export type MenuEntry = EntryLook &
  ({ Dialog: ComponentType<MenuDialogProps> } | { act: (tools: MenuTools, scene: MenuScene) => unknown });

const { light } = assets.icons;

const isDrawn = ({ league }: MenuScene) => league.asta_mode === 'random' || league.asta_mode === 'alphabetic';
const named = (label: string, { playerName }: MenuScene) => `${label} ${startCase(playerName)}`;

/** In the order in which the menu shows them. */
const entries: readonly MenuEntry[] = [
  {
    id: 'pause',
    label: ({ league }) =>
      translation.t(league.auction_running ? 'pause_auction_label' : 'resume_auction_label'),
    icon: ({ league }) => ({ name: league.auction_running ? 'pause' : 'play_arrow' }),
    isOffered: ({ isAdministrator }) => isAdministrator,
    act: (_, { league }) => toggleAuction(league),
  },
  {
    id: 'settings',
    label: () => translation.t('auction_settings_label'),
    icon: () => ({ name: 'settings' }),
    isOffered: ({ isAdministrator }) => isAdministrator,
    Dialog: AuctionSettingsDialog,
  },
  {
    id: 'names',
    label: ({ isAdministrator }) =>
      translation.t(isAdministrator ? 'team_names_credits_label' : 'edit_team_name'),
    icon: () => ({ src: light.barrier }),
    isOffered: () => true,
    Dialog: TeamNamesDialog,
  },
  {
    id: 'releases',
    label: () => translation.t('release_players_label'),
    icon: () => ({ src: light.coin }),
    isOffered: ({ isAdministrator }) => isAdministrator,
    Dialog: EditTeamsDialog,
  },
  {
    id: 'invite',
    label: () => translation.t('invite_friends_to_auction_label'),
    icon: () => ({ src: light.users }),
    isOffered: ({ isAdministrator, league }) => isAdministrator && Boolean(league.invitation_id),
    Dialog: InviteDialog,
  },
  {
    id: 'order',
    label: () => translation.t('change_call_turn_label'),
    icon: () => ({ src: light.shield }),
    isOffered: ({ isAdministrator }) => isAdministrator,
    Dialog: TeamOrderDialog,
  },
  {
    id: 'export',
    label: () => translation.t('export_teams_label'),
    icon: () => ({ src: light.download }),
    isOffered: ({ isAdministrator }) => isAdministrator,
    Dialog: ExportDialog,
  },
  {
    id: 'reopen',
    label: (scene) => named(translation.t('reopen_auction_for_label'), scene),
    icon: () => ({ src: light.sync_player }),
    isOffered: ({ isAdministrator, state }) => isAdministrator && state === 'confirm',
    act: ({ room }) => room.handleReopenAsta(),
  },
  {
    id: 'discard',
    label: (scene) => named(translation.t('discard_label'), scene),
    icon: () => ({ name: 'fast_forward' }),
    isOffered: (scene) => scene.isAdministrator && scene.state === 'running' && isDrawn(scene),
    act: ({ room }) => room.handleSkipPlayer(),
  },
  {
    id: 'cancel',
    label: (scene) => named(translation.t('cancel_call'), scene),
    icon: () => ({ name: 'clear' }),
    isOffered: ({ isAdministrator, state }) =>
      isAdministrator && (state === 'running' || state === 'confirm'),
    act: ({ room }) => room.handleCancelPlayer(),
  },
  {
    id: 'reset-unsold',
    label: () => translation.t('reset_unbought_players_label'),
    icon: () => ({ name: 'auto_delete' }),
    isOffered: (scene) => scene.isAdministrator && (scene.hasUnsold || isDrawn(scene)),
    Dialog: ResetUnsoldDialog,
  },
  {
    id: 'history',
    label: ({ isAdministrator }) => translation.t(isAdministrator ? 'edit_purchases' : 'auction_history_btn'),
    icon: () => ({ src: light.history }),
    isOffered: () => true,
    Dialog: HistoryDialog,
  },
  {
    id: 'new',
    label: () => translation.t('new_auction'),
    icon: () => ({ src: light.add }),
    isOffered: () => true,
    act: ({ navigation }) => navigation.replace('Crea Nuova Asta', { from: 'Aste' }),
  },
  {
    id: 'leave',
    label: ({ isAdministrator }) =>
      translation.t(isAdministrator ? 'eliminate_auction_label' : 'leave_auction_label'),
    icon: () => ({ src: light.bin }),
    // Whoever joined through a public league leaves it there.
    isOffered: ({ league }) => !league.league_id,
    Dialog: LeaveDialog,
  },
];

export const menuEntries = (scene: MenuScene) => entries.filter(({ isOffered }) => isOffered(scene));
