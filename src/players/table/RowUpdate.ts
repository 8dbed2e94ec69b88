import type { Advice } from './cells/advice';

/** What a person does to a row by a button in it: its name, and what it is about. */
export type RowUpdate =
  | [event: 'delete', player_id: string]
  | [
      event: 'update_deployability_advise',
      change: {
        /** The creator's entry for the player, if he has one. */
        deployability_id?: string;
        player_id: string;
        advise: Advice | null;
      },
    ];
