import { fieldsOf, textOf, timeOf } from '../records/fields';

export interface ChatMessage {
  /** The database's key. */
  id: string;
  /** The sender's. */
  user_id: string;
  /** The sender's team; empty for a nameless one. */
  username: string;
  text: string;
  /** Server time in ms; null for a message without one. */
  timestamp: number | null;
  /** When each reader's phone showed it, by user id. Anything but a number also stands for a reader. */
  seenBy: Readonly<Record<string, unknown>>;
}

/** A chat's messages by time. What has no text, such as the receipt of a deleted message, is none. */
export function readMessages(value: unknown): ChatMessage[] {
  return Object.entries(fieldsOf(value))
    .flatMap(([id, message]) => {
      const { user_id, username, text, timestamp, seenBy } = fieldsOf(message);
      if (!textOf(text)) return [];
      return {
        id,
        user_id: textOf(user_id) ?? '',
        username: textOf(username) ?? '',
        text: String(text),
        timestamp: timeOf(timestamp),
        seenBy: fieldsOf(seenBy),
      };
    })
    .sort((one, other) => (one.timestamp ?? 0) - (other.timestamp ?? 0));
}
