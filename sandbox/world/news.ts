/*
 * Fills the news with a fixed set of stories, each dated relative to the sandbox clock. addNews
 * picks the players a story is about with bestPlayer, writes their names into the text templates,
 * and lets tellerOf turn the article into a social post if a creator tells it. The creators must
 * already be in the state when addNews runs, because names, pictures and video links are read from
 * there at that moment. Each run replaces the whole list of articles.
 */
import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import type { ClassicRole } from '@/store/records/players';
import type { Context } from '../context';
import type { StoredArticle } from '../state/news';
import { worldPlayers } from './players';
import { seededId } from './random';

/**
 * Title and body are templates here; addNews fills in the names.
 */
interface Story extends Pick<StoredArticle, 'title' | 'body'> {
  /**
   * Counted back from the clock when addNews runs.
   */
  hoursAgo: number;
  /** Club and role: the story is about the best such players, whom the texts name "{1}" and "{2}". */
  about?: [club: string, role: ClassicRole][];
  /** The creator who tells it. */
  teller?: string;
  /** Of the creator's public videos. */
  video?: number;
  /** He tells it under a picture on the photo network. */
  photo?: boolean;
}

/**
 * Kept from newest to oldest: addNews does not sort, so the articles come out in this order.
 */
const stories: Story[] = [
  {
    hoursAgo: 2,
    about: [['Napoli', 'A']],
    title: '{1} torna in gruppo',
    body: 'Seduta intera con i compagni: {1} è pronto per la prossima giornata e punta a una maglia dal primo minuto.',
  },
  {
    hoursAgo: 5,
    about: [
      ['Inter', 'C'],
      ['Inter', 'D'],
    ],
    title: 'Rotazioni in vista: {1} e {2} rischiano la panchina',
    body: 'Tre partite in otto giorni. Il tecnico pensa di far riposare {1} e di gestire {2}, uscito stanco dall’ultima gara.',
  },
  {
    hoursAgo: 9,
    title: 'Le notifiche ora si scelgono una per una',
    body: 'Dal profilo decidi che cosa vuoi sapere: formazioni, gol, notizie sui giocatori che osservi.',
  },
  {
    hoursAgo: 14,
    about: [['Milan', 'A']],
    teller: 'radiorigorino',
    video: 0,
    title: 'Perché {1} è il colpo di gennaio',
    body: 'Dieci minuti per capire quanto spendere e con chi metterlo in coppia.',
  },
  {
    hoursAgo: 20,
    about: [['Atalanta', 'P']],
    title: 'Fastidio alla spalla per {1}',
    body: 'Il portiere ha lasciato l’allenamento in anticipo. Gli esami di domani diranno se {1} potrà giocare.',
  },
  {
    hoursAgo: 28,
    about: [['Roma', 'C']],
    title: 'Sarà {1} a battere i rigori',
    body: 'Cambia la gerarchia dal dischetto: dopo gli ultimi errori la scelta è caduta su {1}.',
  },
  {
    hoursAgo: 41,
    about: [['Lecce', 'D']],
    title: 'Un turno di stop per {1}',
    body: 'Era diffidato e ha preso l’ammonizione di troppo: {1} salta la prossima giornata.',
  },
  {
    hoursAgo: 52,
    about: [['Como', 'A']],
    teller: 'ilcalcolatore',
    title: 'I numeri di {1} non mentono',
    body: 'Tira da posizioni migliori di quanto dica la classifica dei marcatori. I gol arriveranno.',
  },
  {
    hoursAgo: 60,
    about: [['Parma', 'C']],
    teller: 'gemelliturnover',
    photo: true,
    title: '{1}, la scommessa su cui siamo d’accordo',
    body: 'Succede una volta l’anno: per un credito lo prendiamo tutti e due.',
  },
  {
    hoursAgo: 70,
    about: [['Juventus', 'D']],
    title: '{1} si riprende la fascia',
    body: 'Due cross vincenti in amichevole e tanta corsa: {1} torna titolare.',
  },
  {
    hoursAgo: 96,
    about: [
      ['Torino', 'A'],
      ['Torino', 'C'],
    ],
    title: 'L’intesa tra {1} e {2} funziona',
    body: 'Quattro gol nelle ultime tre partite, tutti nati da un passaggio di {2} per {1}.',
  },
  {
    hoursAgo: 130,
    about: [['Bologna', 'C']],
    title: 'Affaticamento per {1}',
    body: 'Niente lesioni, ma lo staff non vuole correre rischi: {1} lavora a parte fino a venerdì.',
  },
  {
    hoursAgo: 180,
    title: 'Il confronto tra giocatori è più veloce',
    body: 'Si apre in un attimo anche con le statistiche di più stagioni.',
  },
  {
    hoursAgo: 240,
    about: [['Lazio', 'P']],
    teller: 'ziapalmira',
    title: '{1}, il portiere che metterei in tutte le squadre',
    body: 'Costa il giusto, para i rigori e ha un calendario gentile. Fidatevi della zia.',
  },
  {
    hoursAgo: 300,
    about: [['Genoa', 'A']],
    title: 'Prima doppietta stagionale per {1}',
    body: 'Un tap-in e un sinistro all’incrocio: {1} si sblocca e chiede spazio.',
  },
  {
    hoursAgo: 400,
    about: [['Fiorentina', 'C']],
    title: 'Rinnovo vicino per {1}',
    body: 'La firma è attesa entro la fine del mese: {1} resta un punto fermo del centrocampo.',
  },
  {
    hoursAgo: 560,
    about: [['Udinese', 'D']],
    title: '{1} operato al menisco',
    body: 'Intervento riuscito. {1} tornerà in campo tra circa sei settimane.',
  },
  {
    hoursAgo: 720,
    title: 'È arrivata la guida all’asta',
    body: 'Titolari, rigoristi e scommesse di tutte le squadre, in un posto solo.',
  },
];

/**
 * Two entries with the same club and role in one story would both give the same player.
 */
function bestPlayer([club, role]: [club: string, role: ClassicRole]) {
  // filter returns a new array, so the sort leaves the shared worldPlayers in its order. On equal
  // quality the player listed first wins.
  const [best] = worldPlayers
    .filter((player) => player.club === club && player.role === role)
    .sort((one, other) => other.quality - one.quality);
  // A misspelt club or an unfilled role stops the setup here instead of leaving a gap in the text.
  if (!best) throw new Error(`${club} has no ${role}`);
  return best;
}

/**
 * Returns only the fields that differ from an ordinary article. Without a teller that is nothing,
 * and the type chosen in addNews stands.
 */
function tellerOf({ creators }: Context['state'], { teller, video, photo }: Story): Partial<StoredArticle> {
  if (!teller) return {};
  // An unknown code does not fail: the article is still social, but has no creator name, picture
  // or video link.
  const expert = Object.values(creators.experts).find(({ codes }) => codes?.includes(teller));
  // Compared with undefined because 0 is a valid index, the creator's first video.
  const link =
    video === undefined ? undefined : creators.publicVideos[expert?.expert_id ?? '']?.[video]?.link;
  // A missing link leaves out social_type as well. If a story had both a video and a photo, the
  // later spread would make it instagram while keeping the link.
  return {
    type: 'social',
    creatorName: expert?.name,
    creatorImage: expert?.profile_image,
    ...(link && { social_type: 'youtube', link }),
    ...(photo && { social_type: 'instagram' }),
  };
}

export function addNews({ state, clock }: Context) {
  state.news.articles = stories.map((story) => {
    // In the order of about, which the numbers in the templates rely on.
    const players = (story.about ?? []).map(bestPlayer);
    // Placeholders count from 1 and the array from 0, so "{2}" takes players[1]. A number with no
    // player behind it is replaced by nothing. Names are lowercased first, so that capitals inside
    // a stored name do not survive.
    const fillIn = (text: string) =>
      text.replace(/\{(\d)\}/g, (_, place) =>
        capitalizeFirstLetter(players[Number(place) - 1]?.name.toLowerCase() ?? ''),
      );
    // There are 3,600,000 milliseconds in an hour, so a story with hoursAgo 2 is dated 7,200,000
    // before now.
    const created_at = new Date(clock.now() - story.hoursAgo * 3_600_000).toISOString();
    // The id comes from the title before names are filled in, so it does not depend on who the
    // best player is, and titles must differ between stories. The teller's fields are spread last
    // because their type has to override the one set here.
    return {
      id: seededId(`news/${story.title}`),
      type: players.length > 0 ? 'news' : 'brivolo_update',
      title: fillIn(story.title),
      body: fillIn(story.body),
      players: players.map(({ player_id }) => ({ player_id })),
      created_at,
      createdAt: created_at,
      ...tellerOf(state, story),
    };
  });
}
