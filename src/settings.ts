/**
 * Everything that a deployment sets: addresses, keys, ids and dates, read from `EXPO_PUBLIC_*`
 * variables when the app is bundled. The defaults are the sandbox's (`npm start`).
 */

/**
 * The sandbox serves the web app itself; a phone reaches it at the address that `npm run dev` sets. A phone's release
 * without an address for each service does not start: it would only ever blame the connection.
 */
function sandbox(): string {
  const address = process.env.EXPO_PUBLIC_SANDBOX_URL ?? globalThis.window?.location?.origin;
  if (address) return address;
  const isRelease = typeof __DEV__ !== 'undefined' && !__DEV__;
  if (isRelease) throw new Error('This build lacks the address of a service: see src/settings.ts');
  return 'http://localhost:8090';
}

/** Given such an address, the realtime client never falls back to long polling, which the sandbox lacks. */
const sandboxSocket = () => sandbox().replace(/^http/, 'ws');

/** Noon of the day: the sandbox's season is always under way. */
const daysFromNow = (days: number) =>
  `${new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10)}T12:00:00`;

/** Players and prices: "id:46,id:38". */
const readPurchases = (text: string) =>
  text.split(',').map((purchase) => {
    const [player_id = '', price] = purchase.split(':');
    return { player_id, price: Number(price) };
  });

const gateway = process.env.EXPO_PUBLIC_GATEWAY_URL ?? `${sandbox()}/gateway/`;

/** Real gateways have no such pages. */
const consentPage = (provider: string) =>
  process.env.EXPO_PUBLIC_GATEWAY_URL ? '' : `${gateway}prod/auth/consent/${provider}`;

/** The sandbox's videos are nowhere else; those of real services need no setting to be found. */
const usualVideoPlayer = () =>
  process.env.EXPO_PUBLIC_MAIN_API_URL ? 'https://www.youtube-nocookie.com/embed/' : `${sandbox()}/videos/`;

export const settings = {
  /** Roots of the HTTP services, each ending in "/". */
  mainApiUrl: process.env.EXPO_PUBLIC_MAIN_API_URL ?? `${sandbox()}/main/`,
  gameApiUrl: process.env.EXPO_PUBLIC_GAME_API_URL ?? `${sandbox()}/game/`,
  serverlessUrl: process.env.EXPO_PUBLIC_SERVERLESS_URL ?? `${sandbox()}/serverless/`,
  contentUrl: process.env.EXPO_PUBLIC_CONTENT_URL ?? `${sandbox()}/content/`,
  /** Of a creator without a medal of his own. */
  usualMedalUrl: process.env.EXPO_PUBLIC_USUAL_MEDAL_URL ?? `${sandbox()}/content/medals/Medal-1-min.png`,
  remoteConfigUrl: process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL ?? `${sandbox()}/remote-config/`,

  /** Sign-in, registration and token refresh live under the gateway's stage "prod", without a final "/". */
  authUrl: `${gateway}prod`,

  /** The web app that invitation links open, and the public site whose "/app/" path carries short links. */
  siteUrl: process.env.EXPO_PUBLIC_SITE_URL ?? sandbox(),
  appSiteUrl: process.env.EXPO_PUBLIC_APP_SITE_URL ?? `${sandbox()}/site`,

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
    defaultUrl: process.env.EXPO_PUBLIC_REALTIME_URL ?? `${sandboxSocket()}/?ns=brivolo`,
    /** "{index}" stands for 0 to 19, the number that a league's `db` field holds. */
    auctionUrl: process.env.EXPO_PUBLIC_REALTIME_AUCTION_URL ?? `${sandboxSocket()}/?ns=brivolo-asta-{index}`,
    matchUrl: process.env.EXPO_PUBLIC_REALTIME_MATCH_URL ?? `${sandboxSocket()}/?ns=brivolo-match`,
    audioUrl: process.env.EXPO_PUBLIC_REALTIME_AUDIO_URL ?? `${sandboxSocket()}/?ns=brivolo-audio`,
  },

  /** The picture of the manager game's scout, among those of the players. */
  scoutPicture: process.env.EXPO_PUBLIC_SCOUT_PICTURE ?? 'scout.webp',

  /** What the home's event tile counts down to. */
  eventDeadline: process.env.EXPO_PUBLIC_EVENT_DEADLINE ?? '2024-08-02T11:00:00Z',
  /** When the manager game opens, on the device's own clock: in the sandbox before its season began. */
  managerGameLaunch: process.env.EXPO_PUBLIC_MANAGER_GAME_LAUNCH ?? daysFromNow(-200),
  /** Until when new managers may put a team together, on the device's own clock. */
  managerTeamDeadline: process.env.EXPO_PUBLIC_MANAGER_TEAM_DEADLINE ?? daysFromNow(60),
  /** When the manager game's market opens again after the season's last match day, on the device's own clock. */
  managerMarketReopening: process.env.EXPO_PUBLIC_MANAGER_MARKET_REOPENING ?? daysFromNow(90),
  /**
   * When the manager game's renewals close and when its next season begins, on the device's own clock. The remote
   * configuration goes before them.
   */
  managerRenewalsEnd: process.env.EXPO_PUBLIC_MANAGER_RENEWALS_END ?? daysFromNow(60),
  managerNextSeason: process.env.EXPO_PUBLIC_MANAGER_NEXT_SEASON ?? daysFromNow(90),

  /** The `fantaleague_id` of the public live auction. */
  liveAuctionId: process.env.EXPO_PUBLIC_LIVE_AUCTION_ID ?? 'd133342b-d976-4b94-bdd5-32efff493831',

  /** The strategy that everybody who signs in for the first time gets a copy of. */
  demoStrategyId: process.env.EXPO_PUBLIC_DEMO_STRATEGY_ID ?? '9cfa3131-cbfc-4570-9c3d-9679be00d616',
  /**
   * What the league of everybody's first sign-in has sold already, team by team: players of the season's file, each
   * with his price.
   */
  demoPurchases: readPurchases(
    process.env.EXPO_PUBLIC_DEMO_PURCHASES ??
      [
        '1bef666d-d305-4795-af71-2e946eb6ab0e:46',
        '577f57ff-e7d2-4e89-b64f-44777eaa54e2:38',
        'e8f602c5-a7bc-4d3a-a98b-a317bc211efa:41',
        '0d6a0457-3960-4978-9ac1-bb4d171755eb:18',
        '36aefe1e-18af-4824-9091-ef98f30c9778:65',
        '749247cd-79ed-44d6-a376-50afab6e25a0:100',
        '00e56d59-48b5-4952-8df4-895bc7f1049e:198',
        '5962a9f4-ed65-4dcd-9fee-75cc293bc475:10',
      ].join(),
  ),
  /** Whom the comparison shows until somebody picks players of his own: players of the season's file. */
  comparedExamples: (
    process.env.EXPO_PUBLIC_COMPARED_EXAMPLES ??
    '1b0d7ac9-3030-4864-96a8-20aa778d0c8a,40110c6d-390f-4b3f-8437-8904dba504b0'
  ).split(','),
  /** The product's own creators, whom lists of creators leave out. */
  houseCreatorIds: {
    editor: process.env.EXPO_PUBLIC_HOUSE_EDITOR_ID ?? '41e40f02-9c15-4e0e-9a63-2e62e7a84d4b',
    editorial: process.env.EXPO_PUBLIC_HOUSE_EDITORIAL_ID ?? 'bd3630d8-3f12-466f-9c5f-e44258f2f4d6',
  },
  /** The creators who build in the manager game as any manager does; the others keep the stadium that they have. */
  freeCreatorIds: (
    process.env.EXPO_PUBLIC_FREE_CREATOR_IDS ??
    '41e40f02-9c15-4e0e-9a63-2e62e7a84d4b,bd3630d8-3f12-466f-9c5f-e44258f2f4d6,d748c016-2389-4525-a34f-80928196df88'
  ).split(','),
  /** The app's page in Apple's store. */
  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL ?? 'https://apps.apple.com/app/id0000000000',
  /** Where people write for help. */
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'supporto@brivolo.example',
  privacyPolicyUrl: process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL ?? `${sandbox()}/site/privacy`,
  termsOfServiceUrl: process.env.EXPO_PUBLIC_TERMS_OF_SERVICE_URL ?? `${sandbox()}/site/terms`,
  /** Where a person adds another Google account to those that the system knows. */
  googleAddAccountUrl:
    process.env.EXPO_PUBLIC_GOOGLE_ADD_ACCOUNT_URL ?? 'https://accounts.google.com/AddSession',
  /** Pages where a person signs in with Google and Apple, for whatever lacks a client of theirs; "" for none. */
  signInPages: {
    google: process.env.EXPO_PUBLIC_GOOGLE_SIGN_IN_PAGE ?? consentPage('google'),
    apple: process.env.EXPO_PUBLIC_APPLE_SIGN_IN_PAGE ?? consentPage('apple'),
  },
  /**
   * Google's OAuth clients: every phone asks for the one of type "web", an iPhone by its own. Android's is known by the
   * app's signature. Whoever lacks one shows the page.
   */
  googleClientId: {
    web: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB ?? '',
    ios: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS ?? '',
  },
  /** Whether iPhones ask Apple's own client; otherwise they show the page. */
  hasAppleClient: process.env.EXPO_PUBLIC_APPLE_CLIENT === 'true',
  /** The embedded video player's address but for the video's id. */
  videoPlayerUrl: process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL ?? usualVideoPlayer(),
  /** The tutorials' videos there, in the order of their list. */
  tutorialVideoIds: (
    process.env.EXPO_PUBLIC_TUTORIAL_VIDEO_IDS ?? 't01,t02,t03,t04,t05,t06,t07,t08,t09,t10,t11,t12'
  ).split(','),
  /** The account's name, which the Instagram app asks for, and its page on the web. */
  instagramAccount: process.env.EXPO_PUBLIC_INSTAGRAM_ACCOUNT ?? 'brivolo.example',
  instagramUrl: process.env.EXPO_PUBLIC_INSTAGRAM_URL ?? 'https://www.instagram.com/brivolo.example/',

  /**
   * Browser only: who plays the phone's system and hands links and notifications to the open page. The page's own
   * address may then play them too, which lets any web page act for the person: only builds for the sandbox set it,
   * and beside real services it has no effect.
   */
  deviceEventsUrl: process.env.EXPO_PUBLIC_MAIN_API_URL ? '' : process.env.EXPO_PUBLIC_DEVICE_EVENTS_URL,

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
