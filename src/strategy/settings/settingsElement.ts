import type { Season } from '@/store/records/seasons';
import type { ActionElement, ActionRequest, ElementAction } from '../dialogs/elementAction';

export type SettingsDialogId =
  'update_fasce' | 'update_pmal' | 'update_roles' | 'update_lega_name' | 'delete_lega' | ElementAction;

export interface SettingsEntry {
  /** The text shown. */
  value: string;
  id: SettingsDialogId | 'creator';
  testID?: string;
}

/** What the settings are about, and who does what they cannot do themselves. */
export type SettingsElement = { ownerId: string } & (
  | (ActionElement & {
      /** Does what was confirmed. A rejected promise leaves the dialog open, with what was typed. */
      handleActionClick: (request: ActionRequest) => Promise<unknown>;
    })
  | {
      elementType: 'season';
      element: Season;
      /** Deletes the league and closes the settings. A rejected promise leaves the question open. */
      onActionComplete: (confirmed: 'delete_season') => Promise<unknown>;
    }
);
