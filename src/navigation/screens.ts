import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { BRVChoice, PrizeRoom } from '@/api/game/challenges';
import type { Expert } from '@/store/records/creators';
import type { NextMatch } from '@/store/records/seasons';
import type { Strategy } from '@/store/records/strategies';

/** The title of the page that opens another one: its back control leads there. */
type From = { from?: string } | undefined;

/** The signed-in pages. Links and notifications name them too, so a name stays what it is. */
export type AppScreens = {
  HomeSkeleton: undefined;
  /** The home's first tab and the manager game's, from wherever they are opened. */
  Home: undefined;
  Game: undefined;
  Profilo: undefined;
  Creator: { creator?: Expert; from?: string } | undefined;
  Contattaci: undefined;
  newsInboxPage: { type?: string; from?: string } | undefined;
  AllCreators: From;
  'Join League': From;
  profilePage: undefined;
  'Crea Nuova Asta': From;
  'Trova Revidazurid': undefined;
  'Crea Asta Da Zero': From;
  Aste: undefined;
  Strategie: undefined;
  Leghe: From;
  'Crea Lega': { type?: string; from?: string } | undefined;
  'Crea Nuova Strategia':
    | {
        type?: string;
        importFromCreator?: boolean;
        creator_id?: string;
        createStrategyBtn?: boolean;
        from?: string;
      }
    | undefined;
  Strategia: { strategy?: Strategy; from?: string } | undefined;
  /** Both are a `fantaleague_id`, and `asta_id` goes before `asta`. Without either the last auction opens again. */
  Asta: { asta?: string; asta_id?: string; from?: string } | undefined;
  'Aste Live': undefined;
  /** `lega` is the `season_id` to select. */
  Stagione: { lega?: string; from?: string } | undefined;
  Creators: From;
  'Join Asta': From;
  Guida: From;
  Simulazione: From;
  Budget: From;
  Tutorial: From;
  MatchTimeline: undefined;
  LiveMatch: { match?: NextMatch } | undefined;
  'Video Tutorial': { title?: string; url?: string; preview?: string; from?: string } | undefined;
  'Tutorial Iniziale': { tutorial?: string; from?: string } | undefined;
  Probabili: From;
  Consigli: From;
  'Gestione Aste': undefined;
  Comparatore: From;
  'Serie A': undefined;
  Dati: undefined;
  Ottimizza: { showISSelector?: boolean; showSeasonSelector?: boolean; from?: string } | undefined;
  'BRV Crea': { fromMercato?: boolean; from?: string } | undefined;
  /** The player packs; "Sbusta" has the rewards. */
  'Apri Pacchetti': From;
  Sbusta: { double?: boolean; from?: string } | undefined;
  CapoPalestra: undefined;
  'Match Amici': { double?: boolean; from?: string } | undefined;
  'Iniziamo BRV': From;
  Mercato: { from?: string; tab?: 'transfer' | 'listone' | 'collection' } | undefined;
  Strutture: From;
  Medaglie: From;
  'Seleziona Struttura': { type?: string; from?: string } | undefined;
  'BRV Formazione': { extracted?: boolean } | undefined;
  Allenamento: From;
  BRVTrainingResult: undefined;
  'Scegli Creator': { double?: boolean; from?: string } | undefined;
  'Match Day': { type?: string; day?: number | string; from?: string } | undefined;
  'Recap Giornata': undefined;
  'Brivolo Manager': undefined;
  'Seleziona Badge': From;
  RankingTutorial: undefined;
  BRVUser: { user_id?: string; creator_id?: string; email?: string } | undefined;
  'BRV Ranking': From;
  'Abbinamento Portieri': undefined;
  Amici: From;
  Calendario: From;
  Rosa: From;
  Scouting: undefined;
  ManagerialChoices: undefined;
  ManagerialChoice: { day?: number; choice?: BRVChoice } | undefined;
  Riconferme: From;
  Quests: undefined;
  Rooms: undefined;
  RoomPage: { room?: PrizeRoom; canSubscribe?: boolean } | undefined;
};

export type AppScreenName = keyof AppScreens;
export type AppScreenProps<Name extends AppScreenName> = NativeStackScreenProps<AppScreens, Name>;

declare global {
  namespace ReactNavigation {
    /** What `useNavigation` and `navigationRef` know. */
    interface RootParamList extends AppScreens {}
  }
}
