/*
 * Holds the decisions put to a manager and picks one for a match day. `choiceOf` takes the
 * remainder of the day by the length of the table, so the four entries repeat in order: day 24
 * gives 24 % 4 = 0, the builder, and day 25 the sponsor. Adding an entry changes the choice of
 * most days: with five, day 24 would give the last one. The table holds only data; nothing here
 * applies an effect.
 */
import type { BRVChoice, ChoiceOption } from '@/api/game/challenges';
import type { StructureType } from '@/store/records/game';
import type { Subject } from './scenePictures';

/** What an option does. The app only knows the first two. */
type Effect = 'EXTRA_PACKS' | 'RANDOM_FACILITY_UPGRADE' | 'EXTRA_CREDITS' | 'EXTRA_REWARDS';

/**
 * Which of the optional fields an option needs depends on its `type`: the upgrades name a
 * `structure`, the others a `category_bonus_value`. The compiler doesn't check this pairing, so a
 * new entry has to keep it. `price` can be absent, as with both sponsors.
 */
export interface Option extends Pick<ChoiceOption, 'title' | 'description' | 'price'> {
  /**
   * Narrower than a plain string, so a misspelt effect in the table fails to compile.
   */
  type: Effect;
  picture: Subject;
  /** Packs, rewards or credits. */
  category_bonus_value?: number;
  /** What gets another level. */
  structure?: StructureType;
}

/**
 * Picks the texts from the API's own types, so that a change there shows up here. `choice_text`
 * sits on the outer record and the rest in its `choice_data`; this table keeps them flat, side by
 * side.
 */
type Choice = Pick<BRVChoice, 'choice_text'> &
  Pick<BRVChoice['choice_data'], 'type' | 'title' | 'description' | 'credits_cost'> & {
    picture: Subject;
    /**
     * One entry is enough, as in the birthday, whose type is `reward`.
     */
    choices: Option[];
  };

/** They come again and again, one a match day. */
const choices: readonly Choice[] = [
  {
    type: 'choice',
    title: 'Il costruttore',
    picture: 'crane',
    description: 'Una ditta del posto ci offre un cantiere a metà prezzo. Da dove cominciamo?',
    credits_cost: 2,
    choices: [
      {
        type: 'RANDOM_FACILITY_UPGRADE',
        title: 'Tribuna nuova',
        picture: 'stand',
        description: 'Lo <highlight>stadio</highlight> cresce di un livello.',
        structure: 'stadium',
        price: 8,
      },
      {
        type: 'RANDOM_FACILITY_UPGRADE',
        title: 'Campetto',
        picture: 'smallPitch',
        description: 'Le <highlight>giovanili</highlight> crescono di un livello.',
        structure: 'youth',
        price: 10,
      },
    ],
  },
  {
    type: 'choice',
    title: 'Lo sponsor',
    picture: 'sponsor',
    description: 'Due aziende vogliono il loro nome sulla nostra maglia. Con chi firmiamo?',
    choices: [
      {
        type: 'EXTRA_CREDITS',
        title: 'Pastificio',
        picture: 'pasta',
        description: 'Paga subito <highlight>{{value}} crediti</highlight>.',
        category_bonus_value: 6,
      },
      {
        type: 'EXTRA_PACKS',
        title: 'Edicola',
        picture: 'newsstand',
        description: 'Ci regala <highlight>{{value}} pacchetti</highlight> di carte.',
        category_bonus_value: 2,
      },
    ],
  },
  {
    type: 'reward',
    title: 'Il compleanno',
    picture: 'cake',
    description: 'Oggi il club compie gli anni e i tifosi hanno preparato una sorpresa.',
    choice_text: 'Scarta il regalo',
    choices: [
      {
        type: 'EXTRA_PACKS',
        title: 'Regalo dei tifosi',
        picture: 'gift',
        description: 'Dentro c’è <highlight>{{value}} pacchetto</highlight> di carte.',
        category_bonus_value: 1,
      },
    ],
  },
  {
    type: 'choice',
    title: 'Il viaggio',
    picture: 'coach',
    description: 'Il nostro uomo di fiducia parte domani. Che cosa gli chiediamo di portare?',
    choices: [
      {
        type: 'EXTRA_REWARDS',
        title: 'Un cimelio',
        picture: 'relic',
        description: 'Torna con <highlight>{{value}} ricompensa</highlight> per il baule.',
        category_bonus_value: 1,
        price: 4,
      },
      {
        type: 'EXTRA_PACKS',
        title: 'Figurine',
        picture: 'cards',
        description: 'Torna con <highlight>{{value}} pacchetti</highlight> di carte.',
        category_bonus_value: 3,
        price: 9,
      },
      {
        type: 'EXTRA_CREDITS',
        title: 'Niente',
        picture: 'piggyBank',
        description: 'Resta a casa e risparmi <highlight>{{value}} credito</highlight>.',
        category_bonus_value: 1,
      },
    ],
  },
];

/** The match day's. */
export const choiceOf = (day: number) => choices[day % choices.length];
