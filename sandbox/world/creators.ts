/*
 * Creates the world's content creators from one table of profiles. For each profile `addCreators`
 * writes an account, a user, an expert record, public videos and, unless switched off, private
 * documents. The ids are derived from the profile's code, so other parts can compute them without
 * searching the state, through `creatorAccountId` and `publishersOf`. `creatorPicture` draws the
 * same faces on demand, while the stored portraits come from image files.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { settings as appSettings } from '@/settings';
import { at } from '../../scripts/artwork/scenes/canvas';
import { bust } from '../../scripts/artwork/scenes/creators';
import { people } from '../../scripts/artwork/scenes/creatorsPeople';
import type { Context } from '../context';
import { newUser } from '../state/state';
import { draw } from './game/pictures';
import { demoAccountId } from './leagues';
import { seededId } from './random';

const hour = 3_600_000;
const day = 24 * hour;

interface Profile {
  /**
   * Must be unique: the account id, the email address, the site and the ids of the private
   * documents are built from it, as is the expert id where none is given.
   */
  code: string;
  name: string;
  description: string;
  /** One of the app's own portraits. */
  face: keyof typeof people;
  level: number;
  /**
   * Set where the app's settings already name the creator; otherwise the id is derived from the
   * code.
   */
  expert_id?: string;
  /** Speaks to his followers right now. */
  isLive?: boolean;
  /** What he says of every match day, all of it if absent. */
  opinions?: readonly Opinion[];
  /** Titles; the usual two if absent. */
  videos?: readonly string[];
  /** For those who have his code. */
  hasPrivateDocs?: boolean;
}

/** Whom it pays to field, and how the matches end. */
type Opinion = 'index' | 'forecasts';

const usualVideos = ['Le scommesse da un credito', 'I portieri, a coppie'];

/**
 * The order counts: a profile's place sets its position and the age of its dates. Moving an entry
 * keeps its ids, while changing its code gives it new ones.
 */
const profiles: Profile[] = [
  {
    code: 'radiorigorino',
    name: 'Radio Rigorino',
    description: 'Ogni mattina un quarto d’ora di formazioni, voci dal campo e cambi dell’ultimo minuto.',
    face: 'quintoFischietti',
    level: 4,
    isLive: true,
  },
  {
    code: 'ziapalmira',
    name: 'Zia Palmira',
    description: 'Vince la lega di famiglia da nove anni. Compra difensori, cucina lasagne, non fa sconti.',
    face: 'cesiraTabelloni',
    level: 3,
    // More than a page shows at once.
    videos: [
      ...usualVideos,
      'Chi tira i rigori, squadra per squadra',
      'Cinque difensori che segnano',
      'Quanto vale un assist',
      'Le domande dell’ultimo minuto',
      'L’asta che non dimenticheremo',
    ],
  },
  {
    code: 'ilcalcolatore',
    name: 'Il Calcolatore',
    description: 'Niente simpatie, solo numeri: prezzi medi, rendimenti attesi e scommesse con un senso.',
    face: 'santeBarriera',
    level: 2,
  },
  {
    code: 'gemelliturnover',
    name: 'I Gemelli',
    description: 'Due fratelli, due opinioni, una sola strategia. Specialisti di leghe mantra.',
    face: 'ugoSottoporta',
    level: 1,
  },
  {
    code: 'redazione',
    name: 'Redazione',
    description: 'La strategia di prova con cui si comincia.',
    face: 'nadiaVolata',
    level: 1,
    expert_id: appSettings.houseCreatorIds.editorial,
  },
  {
    code: 'ilcuratore',
    name: 'Il Curatore',
    description: 'Gli indici di schierabilità della casa, giornata per giornata.',
    face: 'ivoCannonetti',
    level: 1,
    expert_id: appSettings.houseCreatorIds.editor,
  },
  {
    code: 'profpagella',
    name: 'Prof Pagella',
    description: 'Rilegge i voti del lunedì con la penna rossa e spiega chi meritava mezzo punto in più.',
    face: 'pinaRimbalzi',
    level: 4,
    videos: ['Che cosa guarda chi dà i voti', 'I sei politici della giornata', 'Ripetizioni di modificatore'],
  },
  {
    code: 'portachiusa',
    name: 'Porta Chiusa',
    description:
      'Ex portiere di provincia. Parla solo di guanti, difese a quattro e zero a zero riusciti bene.',
    face: 'ameliaGuantoni',
    level: 2,
    opinions: ['index'],
    videos: ['Tre porte da chiudere a chiave', 'Il secondo portiere serve davvero?'],
  },
  {
    code: 'djrimpallo',
    name: 'DJ Rimpallo',
    description:
      'Una canzone per ogni gol e una scaletta per ogni asta: si parte lenti, si chiude in volata.',
    face: 'teaDribbloni',
    level: 3,
    opinions: ['forecasts'],
  },
  {
    code: 'nonnotribuna',
    name: 'Nonno Tribuna',
    description: 'Stesso seggiolino dal 1971. Ricorda ogni riserva che ha segnato alla prima presenza.',
    face: 'beppeTraversone',
    level: 2,
    videos: ['Le riserve che non si dimenticano'],
  },
  {
    code: 'vocedicurva',
    name: 'Voce di Curva',
    description: 'Interviste ai cancelli, umori dello spogliatoio e il nome che tutti canteranno a maggio.',
    face: 'lauraSpondini',
    level: 1,
    opinions: ['forecasts'],
  },
  {
    code: 'agenteombra',
    name: 'Agente Ombra',
    description: 'Segue giocatori che nessuno guarda. Se ne parla lui, domani costano il doppio.',
    face: 'marioTacchetto',
    level: 3,
    opinions: [],
    videos: ['Cinque nomi da non dire ad alta voce'],
  },
  {
    code: 'misterbrina',
    name: 'Mister Brina',
    description: 'Allena i ragazzi alle sette del mattino e sa chi corre ancora quando fa freddo.',
    face: 'osvaldoPanchetti',
    level: 2,
    videos: [],
  },
  {
    code: 'datiedadi',
    name: 'Dati e Dadi',
    description: 'Metà statistica, metà fortuna. Apre tra poco: la prima strategia è quasi pronta.',
    face: 'carlaQuintana',
    level: 1,
    opinions: [],
    videos: ['Chi siamo, e quando si comincia'],
    hasPrivateDocs: false,
  },
];

/** A file to download; its path is that of the sandbox itself. */
export const checklist = {
  path: '/main/creator/documents/scaletta.csv',
  content: 'Momento;Chi chiamare\nInizio;Chi non ti interessa\nMetà;I titolari sicuri\nFine;Le scommesse\n',
};

export const creatorCount = profiles.length;

/**
 * An absent list counts as both opinions, an empty one as none. For `forecasts` that takes in
 * Radio Rigorino, who has no list, and DJ Rimpallo, who names it, but neither Porta Chiusa, who
 * only has `index`, nor Agente Ombra with `[]`.
 */
export const publishersOf = (opinion: Opinion) =>
  profiles.filter(({ opinions }) => opinions?.includes(opinion) ?? true).map(expertId);

/**
 * The account and the expert are two ids from the same code, kept apart by the prefixes `account/`
 * and `creator/`. Users go by the first, the creators' own tables by the second.
 */
export const creatorAccountId = (code: string) => seededId(`account/${code}`);

function expertId({ code, expert_id = seededId(`creator/${code}`) }: Profile): string {
  // The default in the parameters has done the work: a given id wins, and only without one is the
  // code seeded.
  return expert_id;
}

/** Within the address itself, so that it also shows where no server can be reached. */
function portrait({ face }: Profile): string {
  // Resolved from this folder and not from the working directory. The read is synchronous and
  // throws if there is no image for the face, which would stop `addCreators` halfway through the
  // profiles.
  const file = path.join(__dirname, `../../src/assets/creators/${face}.jpg`);
  return `data:image/jpeg;base64,${readFileSync(file, 'base64')}`;
}

/** The same face without its wall, as tall as the players' cartoons. */
export function creatorPicture(id: string): string {
  // Searched by the computed expert id, as profiles don't store one in general. An unknown id
  // still gets a picture of 100 by 140, only with nothing on it.
  const profile = profiles.find((one) => expertId(one) === id);
  return draw(100, 140, profile ? at(bust(people[profile.face]), -10, 18, 1.2) : '');
}

/** They sign in with the demo password, as everybody in this world. */
export function addCreators({ state, clock }: Context) {
  // Everybody shares the demo account's hashed password, so that account has to exist first.
  // Without it the creators still become users and experts, but get no account to sign in with.
  const { password } = state.accounts[demoAccountId] ?? {};
  profiles.forEach((profile, place) => {
    const { code, name, description, level, isLive, videos = usualVideos, hasPrivateDocs = true } = profile;
    const id = creatorAccountId(code);
    const expert_id = expertId(profile);
    const profile_image = portrait(profile);
    // The hash is copied along with its settings, so nothing has to be hashed again for each
    // creator.
    if (password) state.accounts[id] = { id, email: `${code}@brivolo.example`, password };
    state.users[id] = newUser(id, {
      username: name,
      role: 'creator',
      creator_id: expert_id,
      profile_image,
    });

    const site = `https://${code}.example`;
    // All times count back from the sandbox's clock. Who is live began a quarter of an hour ago;
    // the others were last live one day more than their place, so Zia Palmira, at place 1, was
    // live two days ago, was updated one day ago and stands at position 2.
    state.creators.experts[expert_id] = {
      expert_id,
      owner_id: id,
      name,
      profile_image,
      position: place + 1,
      description,
      socials: [
        { name: 'website', link: site },
        { name: 'telegram', link: `${site}/canale` },
      ],
      codes: [code],
      is_live: isLive ? 'live' : null,
      last_live_time: clock.now() - (isLive ? hour / 4 : (place + 1) * day),
      last_update: new Date(clock.now() - place * day).toISOString(),
      level,
    };
    // Numbered from 1 behind at most nine characters of the code: Radio Rigorino's first video
    // ends in `radiorigo-1`.
    state.creators.publicVideos[expert_id] = videos.map((title, part) => ({
      title,
      link: `${site}/watch?v=${code.slice(0, 9)}-${part + 1}`,
    }));
    // Ends only this profile's turn, not the loop, so whatever every creator needs has to stand
    // above it.
    if (!hasPrivateDocs) return;
    // A list and not a table by id: a second run on the same state would add these again, where
    // the records above are merely overwritten. The video's number 9 stays clear of the public
    // ones, as the longest list has seven.
    state.creators.privateDocs.push(
      {
        id: seededId(`creator/${code}/video`),
        creator_id: expert_id,
        type: 'video',
        title: 'Prima dell’asta: la scaletta delle chiamate',
        link: `${site}/watch?v=${code.slice(0, 9)}-9`,
      },
      {
        id: seededId(`creator/${code}/checklist`),
        creator_id: expert_id,
        type: 'file',
        title: 'Scaletta dell’asta',
        link: checklist.path,
      },
      {
        id: seededId(`creator/${code}/note`),
        creator_id: expert_id,
        type: 'file',
        title: 'Promemoria per la serata',
        description: 'Chiama presto chi non ti interessa, tieni da parte un decimo dei crediti per la fine.',
      },
    );
  });
}
