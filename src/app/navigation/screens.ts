/*
 * Ties the name of each page to its title, a loader for its component and flags on how it may be
 * opened. The keys also steer navigation: the router of the home's tabs looks a name up here and,
 * if it is a key, leaves a navigate action to the stack. Adding or removing a key can therefore
 * change where an action ends, not just which pages exist. The loaders share one form: they import
 * a module when called and hand out one named export of it.
 */
import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n';
import type { AppScreenName, AppScreenProps } from '@/navigation';

/**
 * These three names have no page of their own to load: the stack's router turns each into a step
 * back to the home, with a tab chosen for "Home" and "Game". Left out here, they are also not held
 * back by the tabs' router.
 */
export type RegisteredName = Exclude<AppScreenName, 'HomeSkeleton' | 'Home' | 'Game'>;

/**
 * Props ties the loaded component to the props of its route. Both flags can only be true or
 * absent, so a page without the trait leaves the flag out instead of setting it to false.
 */
export interface RegisteredScreen<Props> {
  /** In the browser's tab, and for screen readers. */
  title: TextKey;
  /** Called when the page is opened for the first time. */
  load: () => Promise<ComponentType<Props>>;
  /** Whoever has no team in the manager game is led to where he makes one. */
  needsTeam?: true;
  /** Made for the home's tabs, whose bar leads on: as a page it needs a way back. */
  isTab?: true;
}

/**
 * Built from the names themselves, so a new name in AppScreenName does not compile until it has an
 * entry here. Each entry is checked against its own route: what Asta loads must accept
 * AppScreenProps<'Asta'>, not just the props of some page.
 */
type Registry = { [Name in RegisteredName]: RegisteredScreen<AppScreenProps<Name>> };

/** Every signed-in page but the home. */
export const screens: Registry = {
  Profilo: {
    title: 'profile_label',
    // The import stands inside the function, so listing a page here does not run its module. The
    // parentheses matter: the export is read from the awaited module, not from the promise. If the
    // import fails, the promise rejects, and whoever called load has to deal with it.
    load: async () => (await import('@/auth/profile/ProfileScreen')).ProfileScreen,
  },
  Creator: {
    title: 'creators_title',
    // One letter apart from Creators and with the same title, yet a route of its own. Swapping the
    // two keys would still give valid names.
    load: async () => (await import('@/creators/directory/CreatorPage')).CreatorPage,
  },
  Contattaci: { title: 'contact_us', load: async () => (await import('../help/ContactPage')).ContactPage },
  newsInboxPage: {
    title: 'news_title',
    load: async () => (await import('@/browser/news/NewsInboxPage')).NewsInboxPage,
  },
  AllCreators: {
    title: 'creator_page_title',
    load: async () => (await import('@/creators/directory/AllCreatorsPage')).AllCreatorsPage,
  },
  'Join League': {
    title: 'enter_league_label',
    // The key is the exact string that an action has to carry, space included: 'JoinLeague' would
    // not be found by the lookup in the tabs' router.
    load: async () => (await import('@/auctions/board/join/JoinLeaguePage')).JoinLeaguePage,
  },
  profilePage: {
    title: 'profile_label',
    // Profilo and BRVUser bear the same title but load other components. Titles are not unique
    // here, so a page can be identified by its key only.
    load: async () => (await import('@/auth/profile/ProfilePage')).ProfilePage,
  },
  'Crea Nuova Asta': {
    title: 'create_auction_label',
    load: async () => (await import('@/auctions/entry/CreaAstaPage')).CreaAstaPage,
  },
  'Trova Revidazurid': {
    title: 'search_league_title',
    load: async () => (await import('@/auctions/board/FindFantaPage')).FindFantaPage,
  },
  'Crea Asta Da Zero': {
    title: 'create_auction_from_scratch_cap',
    load: async () => (await import('@/auctions/creation/CreaAstaFromScratch')).CreaAstaFromScratch,
  },
  Aste: {
    title: 'your_auctions_label',
    load: async () => (await import('@/auctions/list/AstaList')).AstaList,
  },
  Strategie: {
    title: 'strategies_page_title',
    load: async () => (await import('@/strategy/list/StrategyList')).StrategyList,
  },
  Leghe: {
    title: 'leagues_page_title',
    load: async () => (await import('@/season/leagues/SeasonList')).SeasonList,
  },
  'Crea Lega': {
    title: 'crea_lega_label',
    load: async () => (await import('@/season/leagues/SyncLeague')).SyncLeague,
  },
  'Crea Nuova Strategia': {
    title: 'create_new_strategy_title',
    load: async () => (await import('@/strategy/creation/CreateStrategy')).CreateStrategy,
  },
  Strategia: {
    title: 'strategy_label',
    // The module's name differs from that of the page, which is no obstacle: what counts is the
    // export picked from it.
    load: async () => (await import('@/strategy/plannerScreens')).StrategyPage,
  },
  Asta: {
    title: 'auction_label',
    // The stack's router knows this key as the auction's room and keeps a single one open. With l1
    // open, a call for l2 goes back to that page and then replaces it; a call for l1, or for no
    // particular auction, only goes back. Renaming the key means changing the constant there as
    // well.
    load: async () => (await import('@/modules/native/asta/AstaPage')).AstaPage,
  },
  'Aste Live': {
    title: 'live_auction_title',
    load: async () => (await import('@/auctions/live/AsteLivePage')).AsteLivePage,
  },
  Stagione: {
    title: 'season_page_title',
    load: async () => (await import('@/season/dashboard/SeasonDashboard')).SeasonDashboard,
  },
  Creators: {
    title: 'creators_title',
    // The routing tests also have a tab of this name. Since the name is a key here, navigate opens
    // the page, and the tab is reached by a jump.
    load: async () => (await import('@/creators/directory/CreatorsPage')).CreatorsPage,
  },
  'Join Asta': {
    title: 'auction_label',
    // Titled like Asta but not subject to the rule of the single room, which compares the name
    // 'Asta' alone. It can therefore lie above an open room, and is closed when somebody goes back
    // to that room.
    load: async () => (await import('@/auctions/join/JoinAstaPage')).JoinAstaPage,
  },
  Guida: {
    title: 'auction_guide_title',
    load: async () => (await import('@/simulation/guideScreens')).GuidaPage,
  },
  Simulazione: {
    title: 'simulate_auction_title',
    load: async () => (await import('@/simulation/SimulazionePage')).SimulazionePage,
  },
  Budget: {
    title: 'manage_budget_title',
    load: async () => (await import('@/simulation/BudgetPage')).BudgetPage,
  },
  Tutorial: {
    title: 'tutorial_brivolo_title',
    load: async () => (await import('../help/TutorialPage')).TutorialPage,
  },
  MatchTimeline: {
    title: 'match_page_title',
    load: async () => (await import('@/season/serieA/MatchTimelinePage')).MatchTimelinePage,
  },
  LiveMatch: {
    title: 'match_page_title',
    load: async () => (await import('@/season/serieA/LiveMatchPage')).LiveMatchPage,
  },
  'Video Tutorial': {
    title: 'tutorials_label',
    load: async () => (await import('../help/TutorialVideo')).TutorialVideo,
  },
  'Tutorial Iniziale': {
    title: 'tutorial_brivolo_title',
    // Shares its title with Tutorial, while the component comes from another module.
    load: async () => (await import('../help/Tutorial')).Tutorial,
  },
  Probabili: {
    title: 'probable_lineups_title',
    load: async () => (await import('@/season/dashboard/TeamsPage')).TeamsPage,
  },
  Consigli: {
    title: 'advice_page_title',
    load: async () => (await import('@/creators/AdvicePage')).AdvicePage,
  },
  'Gestione Aste': {
    title: 'auction_tab',
    isTab: true,
    // The flag changes nothing about routing: as the name is a key here, a navigate action to it
    // is left to the stack like any other page's.
    load: async () => (await import('@/auctions/tab/ManageAstaPage')).ManageAstaPage,
  },
  Comparatore: {
    title: 'comparator_label',
    load: async () => (await import('@/browser/comparison/ComparisonPage')).ComparisonPage,
  },
  'Serie A': {
    title: 'serie_a_title',
    load: async () => (await import('@/season/serieA/SerieAPage')).SerieAPage,
  },
  Dati: { title: 'data_label', load: async () => (await import('@/browser/lists/DatiPage')).DatiPage },
  Ottimizza: {
    title: 'recommended_formation_label',
    load: async () => (await import('@/season/team/OptimizePage')).OptimizePage,
  },
  'BRV Crea': {
    title: 'create_team_btn',
    // Has no needsTeam, so the entry does not demand a team before a page whose title is about
    // creating one.
    load: async () => (await import('@/manager/core/creation/CreateBRVTeamPage')).CreateBRVTeamPage,
  },
  'Apri Pacchetti': {
    title: 'packs_page_title',
    load: async () => (await import('@/manager/competition/rewards/NewUnpackingPage')).NewUnpackingPage,
  },
  Sbusta: {
    title: 'new_reward_title',
    load: async () => (await import('@/manager/competition/rewards/UnpackingPage')).UnpackingPage,
  },
  CapoPalestra: {
    title: 'creator_highlight',
    needsTeam: true,
    load: async () => (await import('@/manager/competition/opponent/GymSelection')).GymSelection,
  },
  'Match Amici': {
    title: 'challenge_your_friends_text',
    load: async () => (await import('@/manager/competition/friends/FriendSelection')).FriendSelection,
  },
  'Iniziamo BRV': {
    title: 'welcome_asta_cap_title',
    load: async () => (await import('@/manager/core/creation/BRVOnboardingPage')).BRVOnboardingPage,
  },
  Mercato: {
    needsTeam: true,
    title: 'market_title',
    // The routers read no more than the keys of this registry. needsTeam therefore does not
    // redirect an action: the stack still receives Mercato, and the demand for a team has to be
    // met where the page is shown.
    load: async () => (await import('@/manager/club/market/TransferView')).TransferView,
  },
  Strutture: {
    needsTeam: true,
    title: 'structure_title',
    load: async () => (await import('@/manager/club/structures/StructuresPage')).StructuresPage,
  },
  Medaglie: {
    title: 'medals_title',
    load: async () => (await import('@/manager/club/structures/MedalsPage')).MedalsPage,
  },
  'Seleziona Struttura': {
    title: 'structure_title',
    load: async () => (await import('@/manager/club/structures/SelectStructurePage')).SelectStructurePage,
  },
  'BRV Formazione': {
    needsTeam: true,
    title: 'lineup_label',
    load: async () => (await import('@/manager/core/lineup/LineupView')).LineupView,
  },
  Allenamento: {
    needsTeam: true,
    title: 'training_title',
    load: async () => (await import('@/manager/club/training/TrainingView')).TrainingView,
  },
  BRVTrainingResult: {
    title: 'training_completed_label',
    load: async () => (await import('@/manager/club/training/BRVTrainingResult')).BRVTrainingResult,
  },
  'Scegli Creator': {
    title: 'select_gym_leader_category',
    load: async () => (await import('@/manager/competition/opponent/ChooseCreatorPage')).ChooseCreatorPage,
  },
  'Match Day': {
    title: 'match_page_title',
    load: async () => (await import('@/manager/competition/matchDay/MatchDayView')).MatchDayView,
  },
  'Recap Giornata': {
    title: 'day_recap_page_title',
    needsTeam: true,
    load: async () => (await import('@/manager/competition/pages/DayRecap')).DayRecap,
  },
  'Brivolo Manager': {
    title: 'game_eng_tab',
    isTab: true,
    needsTeam: true,
    // The two flags are independent of each other, and this entry carries both.
    load: async () => (await import('@/manager/core/home/BrivoloManagerPage')).BrivoloManagerPage,
  },
  'Seleziona Badge': {
    title: 'badge_rewards_title',
    load: async () => (await import('@/manager/core/badges/BadgeSelectorPage')).BadgeSelectorPage,
  },
  RankingTutorial: {
    title: 'ranking_rules_title',
    load: async () => (await import('@/manager/competition/rankings/RankingTutorial')).RankingTutorial,
  },
  BRVUser: {
    title: 'profile_label',
    load: async () => (await import('@/manager/competition/friends/BRVUserPage')).BRVUserPage,
  },
  'BRV Ranking': {
    title: 'ranking_title',
    load: async () => (await import('@/manager/competition/rankings/RankingView')).RankingView,
  },
  'Abbinamento Portieri': {
    title: 'goalkeeper_pairing_title',
    load: async () => (await import('@/simulation/keepers/GoalKeeperPage')).GoalKeeperPage,
  },
  Amici: {
    title: 'friends_page_title',
    load: async () => (await import('@/manager/competition/friends/FriendPage')).FriendPage,
  },
  Calendario: {
    needsTeam: true,
    title: 'callendar_title',
    load: async () => (await import('@/manager/competition/pages/CalendarPage')).CalendarPage,
  },
  Rosa: {
    title: 'team_roster',
    needsTeam: true,
    load: async () => (await import('@/manager/competition/pages/TeamPage')).TeamPage,
  },
  Scouting: {
    needsTeam: true,
    title: 'scouting_title',
    load: async () => (await import('@/manager/club/scouting/BRVScoutingPage')).BRVScoutingPage,
  },
  ManagerialChoices: {
    needsTeam: true,
    title: 'managerial_choices_title',
    load: async () =>
      (await import('@/manager/club/choices/BRVManagerialChoicesPage')).BRVManagerialChoicesPage,
  },
  ManagerialChoice: {
    title: 'managerial_choices_title',
    // needsTeam counts for one entry, not for a group of related pages: ManagerialChoices has it,
    // this one does not.
    load: async () => (await import('@/manager/club/choices/ManagerialChoice')).ManagerialChoice,
  },
  Riconferme: {
    needsTeam: true,
    title: 'renewals_title',
    load: async () => (await import('@/manager/club/renewals/RenewalsPage')).RenewalsPage,
  },
  Quests: {
    title: 'quest_title',
    needsTeam: true,
    load: async () => (await import('@/manager/club/quests/QuestPage')).QuestPage,
  },
  Rooms: {
    title: 'rooms_title',
    load: async () => (await import('@/manager/competition/rooms/BRVPrizesRoom')).BRVPrizesRoom,
  },
  RoomPage: {
    title: 'rooms_title',
    // Despite its name this is not the room that the stack's router guards, so opening it neither
    // closes nor replaces an open Asta.
    load: async () => (await import('@/manager/competition/rooms/RoomPage')).RoomPage,
  },
};
