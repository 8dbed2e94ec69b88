import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n';
import type { AppScreenName, AppScreenProps } from '@/navigation';

export type RegisteredName = Exclude<AppScreenName, 'HomeSkeleton' | 'Game'>;

export type RegisteredScreen<Props> =
  /** Its code is fetched when it is opened for the first time. */
  | { load: () => Promise<ComponentType<Props>> }
  /** Its feature is still to come; until then the page has only this title. */
  | { coming: TextKey };

type Registry = { [Name in RegisteredName]: RegisteredScreen<AppScreenProps<Name>> };

/** Every signed-in page but the home. */
export const screens: Registry = {
  Profilo: { load: async () => (await import('@/auth/profile/ProfileScreen')).ProfileScreen },
  Creator: { load: async () => (await import('@/creators/directory/CreatorPage')).CreatorPage },
  Contattaci: { load: async () => (await import('../help/ContactPage')).ContactPage },
  newsInboxPage: { load: async () => (await import('@/browser/news/NewsInboxPage')).NewsInboxPage },
  AllCreators: { load: async () => (await import('@/creators/directory/AllCreatorsPage')).AllCreatorsPage },
  'Join League': {
    load: async () => (await import('@/auctions/board/join/JoinLeaguePage')).JoinLeaguePage,
  },
  profilePage: { load: async () => (await import('@/auth/profile/ProfilePage')).ProfilePage },
  'Crea Nuova Asta': { load: async () => (await import('@/auctions/entry/CreaAstaPage')).CreaAstaPage },
  'Trova Revidazurid': { load: async () => (await import('@/auctions/board/FindFantaPage')).FindFantaPage },
  'Crea Asta Da Zero': {
    load: async () => (await import('@/auctions/creation/CreaAstaFromScratch')).CreaAstaFromScratch,
  },
  Aste: { load: async () => (await import('@/auctions/list/AstaList')).AstaList },
  Strategie: { load: async () => (await import('@/strategy/list/StrategyList')).StrategyList },
  Leghe: { load: async () => (await import('@/season/leagues/SeasonList')).SeasonList },
  'Crea Lega': { load: async () => (await import('@/season/leagues/SyncLeague')).SyncLeague },
  'Crea Nuova Strategia': {
    load: async () => (await import('@/strategy/creation/CreateStrategy')).CreateStrategy,
  },
  Strategia: { load: async () => (await import('@/strategy/plannerScreens')).StrategyPage },
  Asta: { load: async () => (await import('@/modules/native/asta/AstaPage')).AstaPage },
  'Aste Live': { load: async () => (await import('@/auctions/live/AsteLivePage')).AsteLivePage },
  Stagione: { load: async () => (await import('@/season/dashboard/SeasonDashboard')).SeasonDashboard },
  Creators: { load: async () => (await import('@/creators/directory/CreatorsPage')).CreatorsPage },
  'Join Asta': { load: async () => (await import('@/auctions/join/JoinAstaPage')).JoinAstaPage },
  Guida: { load: async () => (await import('@/simulation/guideScreens')).GuidaPage },
  Simulazione: { load: async () => (await import('@/simulation/SimulazionePage')).SimulazionePage },
  Budget: { load: async () => (await import('@/simulation/BudgetPage')).BudgetPage },
  Tutorial: { load: async () => (await import('../help/TutorialPage')).TutorialPage },
  MatchTimeline: { load: async () => (await import('@/season/serieA/MatchTimelinePage')).MatchTimelinePage },
  LiveMatch: { load: async () => (await import('@/season/serieA/LiveMatchPage')).LiveMatchPage },
  'Video Tutorial': { load: async () => (await import('../help/TutorialVideo')).TutorialVideo },
  'Tutorial Iniziale': { load: async () => (await import('../help/Tutorial')).Tutorial },
  Probabili: { load: async () => (await import('@/season/dashboard/TeamsPage')).TeamsPage },
  Consigli: { load: async () => (await import('@/creators/AdvicePage')).AdvicePage },
  'Gestione Aste': { load: async () => (await import('@/auctions/tab/ManageAstaPage')).ManageAstaPage },
  Comparatore: {
    load: async () => (await import('@/browser/comparison/ComparisonPage')).ComparisonPage,
  },
  'Serie A': { load: async () => (await import('@/season/serieA/SerieAPage')).SerieAPage },
  Dati: { load: async () => (await import('@/browser/lists/DatiPage')).DatiPage },
  Ottimizza: { load: async () => (await import('@/season/team/OptimizePage')).OptimizePage },
  'BRV Crea': { coming: 'create_your_team_label' },
  Sbusta: { coming: 'extract_creator_title' },
  CapoPalestra: { coming: 'select_gym_leader_category' },
  'Match Amici': { coming: 'challenge_a_friend_btn' },
  'Iniziamo BRV': { coming: 'start_label' },
  Mercato: { coming: 'market_title' },
  Strutture: { coming: 'structure_title' },
  Medaglie: { coming: 'medals_title' },
  'Seleziona Struttura': { coming: 'renew_structures_title' },
  'BRV Formazione': { coming: 'insert_formation_title' },
  Allenamento: { coming: 'training_title' },
  BRVTrainingResult: { coming: 'training_completed_label' },
  'Scegli Creator': { coming: 'creator_page_title' },
  'Match Day': { coming: 'matchday_label' },
  'Recap Giornata': { coming: 'results_label' },
  'Brivolo Manager': { coming: 'game_eng_tab' },
  'Seleziona Badge': { coming: 'badge_rewards_title' },
  RankingTutorial: { coming: 'ranking_rules_title' },
  BRVUser: { coming: 'profile_label' },
  'BRV Ranking': { coming: 'ranking_title' },
  'Abbinamento Portieri': {
    load: async () => (await import('@/simulation/keepers/GoalKeeperPage')).GoalKeeperPage,
  },
  Amici: { coming: 'friends_page_title' },
  Calendario: { coming: 'callendar_title' },
  Rosa: { coming: 'team_roster' },
  Scouting: { coming: 'scouting_title' },
  ManagerialChoices: { coming: 'managerial_choices_title' },
  ManagerialChoice: { coming: 'managerial_choices_title' },
  Riconferme: { coming: 'renewals_title' },
  Quests: { coming: 'quest_title' },
  Rooms: { coming: 'rooms_title' },
  RoomPage: { coming: 'rooms_title' },
};
