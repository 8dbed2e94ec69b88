import type { ComponentType } from 'react';
import type { AppScreenName, AppScreenProps } from '@/navigation';

export type RegisteredName = Exclude<AppScreenName, 'HomeSkeleton' | 'Home' | 'Game'>;

export interface RegisteredScreen<Props> {
  /** Called when the page is opened for the first time. */
  load: () => Promise<ComponentType<Props>>;
  /** Whoever has no team in the manager game is led to where he makes one. */
  needsTeam?: true;
  /** Made for the home's tabs, whose bar leads on: as a page it needs a way back. */
  isTab?: true;
}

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
  'Gestione Aste': {
    isTab: true,
    load: async () => (await import('@/auctions/tab/ManageAstaPage')).ManageAstaPage,
  },
  Comparatore: {
    load: async () => (await import('@/browser/comparison/ComparisonPage')).ComparisonPage,
  },
  'Serie A': { load: async () => (await import('@/season/serieA/SerieAPage')).SerieAPage },
  Dati: { load: async () => (await import('@/browser/lists/DatiPage')).DatiPage },
  Ottimizza: { load: async () => (await import('@/season/team/OptimizePage')).OptimizePage },
  'BRV Crea': {
    load: async () => (await import('@/manager/core/creation/CreateBRVTeamPage')).CreateBRVTeamPage,
  },
  'Apri Pacchetti': {
    load: async () => (await import('@/manager/competition/rewards/NewUnpackingPage')).NewUnpackingPage,
  },
  Sbusta: { load: async () => (await import('@/manager/competition/rewards/UnpackingPage')).UnpackingPage },
  CapoPalestra: {
    needsTeam: true,
    load: async () => (await import('@/manager/competition/opponent/GymSelection')).GymSelection,
  },
  'Match Amici': {
    load: async () => (await import('@/manager/competition/friends/FriendSelection')).FriendSelection,
  },
  'Iniziamo BRV': {
    load: async () => (await import('@/manager/core/creation/BRVOnboardingPage')).BRVOnboardingPage,
  },
  Mercato: {
    needsTeam: true,
    load: async () => (await import('@/manager/club/market/TransferView')).TransferView,
  },
  Strutture: {
    needsTeam: true,
    load: async () => (await import('@/manager/club/structures/StructuresPage')).StructuresPage,
  },
  Medaglie: { load: async () => (await import('@/manager/club/structures/MedalsPage')).MedalsPage },
  'Seleziona Struttura': {
    load: async () => (await import('@/manager/club/structures/SelectStructurePage')).SelectStructurePage,
  },
  'BRV Formazione': {
    needsTeam: true,
    load: async () => (await import('@/manager/core/lineup/LineupView')).LineupView,
  },
  Allenamento: {
    needsTeam: true,
    load: async () => (await import('@/manager/club/training/TrainingView')).TrainingView,
  },
  BRVTrainingResult: {
    load: async () => (await import('@/manager/club/training/BRVTrainingResult')).BRVTrainingResult,
  },
  'Scegli Creator': {
    load: async () => (await import('@/manager/competition/opponent/ChooseCreatorPage')).ChooseCreatorPage,
  },
  'Match Day': {
    load: async () => (await import('@/manager/competition/matchDay/MatchDayView')).MatchDayView,
  },
  'Recap Giornata': {
    needsTeam: true,
    load: async () => (await import('@/manager/competition/pages/DayRecap')).DayRecap,
  },
  'Brivolo Manager': {
    isTab: true,
    needsTeam: true,
    load: async () => (await import('@/manager/core/home/BrivoloManagerPage')).BrivoloManagerPage,
  },
  'Seleziona Badge': {
    load: async () => (await import('@/manager/core/badges/BadgeSelectorPage')).BadgeSelectorPage,
  },
  RankingTutorial: {
    load: async () => (await import('@/manager/competition/rankings/RankingTutorial')).RankingTutorial,
  },
  BRVUser: { load: async () => (await import('@/manager/competition/friends/BRVUserPage')).BRVUserPage },
  'BRV Ranking': {
    load: async () => (await import('@/manager/competition/rankings/RankingView')).RankingView,
  },
  'Abbinamento Portieri': {
    load: async () => (await import('@/simulation/keepers/GoalKeeperPage')).GoalKeeperPage,
  },
  Amici: { load: async () => (await import('@/manager/competition/friends/FriendPage')).FriendPage },
  Calendario: {
    needsTeam: true,
    load: async () => (await import('@/manager/competition/pages/CalendarPage')).CalendarPage,
  },
  Rosa: {
    needsTeam: true,
    load: async () => (await import('@/manager/competition/pages/TeamPage')).TeamPage,
  },
  Scouting: {
    needsTeam: true,
    load: async () => (await import('@/manager/club/scouting/BRVScoutingPage')).BRVScoutingPage,
  },
  ManagerialChoices: {
    needsTeam: true,
    load: async () =>
      (await import('@/manager/club/choices/BRVManagerialChoicesPage')).BRVManagerialChoicesPage,
  },
  ManagerialChoice: {
    load: async () => (await import('@/manager/club/choices/ManagerialChoice')).ManagerialChoice,
  },
  Riconferme: {
    needsTeam: true,
    load: async () => (await import('@/manager/club/renewals/RenewalsPage')).RenewalsPage,
  },
  Quests: {
    needsTeam: true,
    load: async () => (await import('@/manager/club/quests/QuestPage')).QuestPage,
  },
  Rooms: { load: async () => (await import('@/manager/competition/rooms/BRVPrizesRoom')).BRVPrizesRoom },
  RoomPage: { load: async () => (await import('@/manager/competition/rooms/RoomPage')).RoomPage },
};
