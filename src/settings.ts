/**
 * Everything that a deployment sets: addresses, keys, ids and dates, read from `EXPO_PUBLIC_*`
 * variables when the app is bundled. The defaults are the sandbox's (`npm start`).
 */

/** The sandbox serves the web app itself; a phone reaches it at the address that `npm run dev` sets. */
const sandbox =
  process.env.EXPO_PUBLIC_SANDBOX_URL ??
  (typeof window !== 'undefined' && window.location?.origin
    ? window.location.origin
    : 'http://localhost:8090');

/** Given such an address, the realtime client never falls back to long polling, which the sandbox lacks. */
const sandboxSocket = sandbox.replace(/^http/, 'ws');

const gateway = process.env.EXPO_PUBLIC_GATEWAY_URL ?? `${sandbox}/gateway/`;

export const settings = {
  /** Roots of the HTTP services, each ending in "/". */
  mainApiUrl: process.env.EXPO_PUBLIC_MAIN_API_URL ?? `${sandbox}/main/`,
  gameApiUrl: process.env.EXPO_PUBLIC_GAME_API_URL ?? `${sandbox}/game/`,
  serverlessUrl: process.env.EXPO_PUBLIC_SERVERLESS_URL ?? `${sandbox}/serverless/`,
  contentUrl: process.env.EXPO_PUBLIC_CONTENT_URL ?? `${sandbox}/content/`,
  remoteConfigUrl: process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL ?? `${sandbox}/remote-config/`,

  /** Sign-in, registration and token refresh live under the gateway's stage "prod", without a final "/". */
  authUrl: `${gateway}prod`,

  /** The web app that invitation links open, and the public site whose "/app/" path carries short links. */
  siteUrl: process.env.EXPO_PUBLIC_SITE_URL ?? sandbox,
  appSiteUrl: process.env.EXPO_PUBLIC_APP_SITE_URL ?? `${sandbox}/site`,

  season: {
    current: process.env.EXPO_PUBLIC_CURRENT_SEASON ?? 's_24_25',
    played: process.env.EXPO_PUBLIC_SEASON ?? 's_24_25',
    next: process.env.EXPO_PUBLIC_NEXT_SEASON ?? 's_25_26',
  },
  /** Local date and time, "YYYY-MM-DD hh:mm", until which iOS shows the account-removal entry. */
  showDate: process.env.EXPO_PUBLIC_SHOW_DATE ?? '2025-08-01 22:00',

  realtime: {
    apiKey: process.env.EXPO_PUBLIC_REALTIME_API_KEY ?? 'sandbox',
    authDomain: process.env.EXPO_PUBLIC_REALTIME_AUTH_DOMAIN ?? 'localhost',
    projectId: process.env.EXPO_PUBLIC_REALTIME_PROJECT_ID ?? 'brivolo',
    storageBucket: process.env.EXPO_PUBLIC_REALTIME_STORAGE_BUCKET ?? '',
    messagingSenderId: process.env.EXPO_PUBLIC_REALTIME_SENDER_ID ?? '',
    appId: process.env.EXPO_PUBLIC_REALTIME_APP_ID ?? 'sandbox',
    measurementId: process.env.EXPO_PUBLIC_REALTIME_MEASUREMENT_ID ?? '',
    defaultUrl: process.env.EXPO_PUBLIC_REALTIME_URL ?? `${sandboxSocket}/?ns=brivolo`,
    /** "{index}" stands for 0 to 19, the number that a league's `db` field holds. */
    auctionUrl: process.env.EXPO_PUBLIC_REALTIME_AUCTION_URL ?? `${sandboxSocket}/?ns=brivolo-asta-{index}`,
    matchUrl: process.env.EXPO_PUBLIC_REALTIME_MATCH_URL ?? `${sandboxSocket}/?ns=brivolo-match`,
    audioUrl: process.env.EXPO_PUBLIC_REALTIME_AUDIO_URL ?? `${sandboxSocket}/?ns=brivolo-audio`,
  },

  /** The strategy that everybody who signs in for the first time gets a copy of. */
  demoStrategyId: process.env.EXPO_PUBLIC_DEMO_STRATEGY_ID ?? '9cfa3131-cbfc-4570-9c3d-9679be00d616',
  /** The product's own creators, whom lists of creators leave out. */
  houseCreatorIds: {
    editor: process.env.EXPO_PUBLIC_HOUSE_EDITOR_ID ?? '41e40f02-9c15-4e0e-9a63-2e62e7a84d4b',
    editorial: process.env.EXPO_PUBLIC_HOUSE_EDITORIAL_ID ?? 'bd3630d8-3f12-466f-9c5f-e44258f2f4d6',
  },
  /** Where people write for help. */
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'supporto@brivolo.example',
  /** The embedded video player's address but for the video's id. */
  videoPlayerUrl: process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL ?? 'https://www.youtube-nocookie.com/embed/',

  /** Browser only: who hands links and push notifications to the open page; "" for nobody. */
  deviceEventsUrl: process.env.EXPO_PUBLIC_DEVICE_EVENTS_URL ?? `${sandboxSocket}/control/events`,

  /** Without an address no crash reports are sent, and the reporter is not even loaded. */
  crashReporterDsn: process.env.EXPO_PUBLIC_CRASH_REPORTER_DSN ?? '',

  identity: {
    region: process.env.EXPO_PUBLIC_IDENTITY_REGION ?? 'eu-south-1',
    identityPoolId:
      process.env.EXPO_PUBLIC_IDENTITY_POOL_ID ?? 'eu-south-1:00000000-0000-4000-8000-000000000000',
    userPoolId: process.env.EXPO_PUBLIC_USER_POOL_ID ?? 'eu-south-1_sandbox00',
    userPoolWebClientId: process.env.EXPO_PUBLIC_USER_POOL_CLIENT_ID ?? 'sandboxsandboxsandboxsand0',
    oauthDomain: process.env.EXPO_PUBLIC_OAUTH_DOMAIN ?? 'localhost',
    oauthRedirect: process.env.EXPO_PUBLIC_OAUTH_REDIRECT ?? 'brivolo://',
    accountScope: process.env.EXPO_PUBLIC_OAUTH_ACCOUNT_SCOPE ?? 'account.admin',
  },
} as const;
