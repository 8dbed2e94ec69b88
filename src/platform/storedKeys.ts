// Everything that the app keeps on the device outside its files. Installed apps hold values under these names, so a
// name is for good.

export type InstallationKey = 'deviceId' | 'prov_id_2024';

/** Edits that are still to be saved, and whose they are: a list for each run of the app. */
export type KeptEditsKey = `waiting_edits${string}`;

/** In the synchronous store. */
export type StorageKey =
  | '@app_language'
  | 'user_id'
  | 'user_email'
  | 'id_24'
  /** The link that started the app, from a restart until it is over. */
  | 'followed_link'
  /** Corrected rosters of an auction, until all of them are saved. */
  | 'started_rosters'
  /** An auction with the teams of an outside league, until its room has the rosters. */
  | 'started_import'
  | KeptEditsKey
  /** Where earlier versions kept the sign-in. */
  | 'auth_tokens'
  /** An auction that the person has begun to put together. */
  | 'new_auction';

/** In the encrypted one. */
export type SecretKey = 'auth_tokens';

/** In the asynchronous one. */
export type AsyncStorageKey =
  /** The state store's saved slices. */
  | 'root'
  /** What tells one installation from another, in analytics and in attribution. */
  | InstallationKey
  /** Somebody has read the first pages to their end. */
  | 'alreadyAccess'
  | 'first_open'
  /** Invitations that wait for their page: to a friendship, an auction, a league; and who recommended the app. */
  | 'friend'
  | 'redirect'
  | 'league'
  | 'ref_2024'
  /** The id of the link that offers one's friendship, and whose it is: "{user id} {link id}". */
  | 'user_friend_id'
  | 'user_friend_id_owner'
  | 'player_version'
  /** Whose players the file of that version holds. */
  | 'player_season'
  | 'player_versions'
  /** Where earlier versions kept the language. */
  | '@app_language';
