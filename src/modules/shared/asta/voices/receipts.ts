import type { Fantateam } from '@/store/records/auctions';
import type { ChatMessage } from './readMessages';

/** The teams whose members a message is for: those that somebody owns, without the sender's. */
export const readersOf = (message: Pick<ChatMessage, 'user_id'>, teams: readonly Fantateam[]) =>
  teams.flatMap(({ user_id, team_name }) =>
    user_id && user_id !== message.user_id ? { user_id, team_name } : [],
  );

/** Somebody has read it, and no member is missing. */
export const isReadByAll = (message: ChatMessage, teams: readonly Fantateam[]): boolean =>
  Object.keys(message.seenBy).length > 0 &&
  readersOf(message, teams).every(({ user_id }) => user_id in message.seenBy);
