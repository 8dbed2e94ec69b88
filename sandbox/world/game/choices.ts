import type { BRVChoice, ChoiceOption } from '@/api/game/challenges';
import type { StructureType } from '@/store/records/game';

/** What an option does. The app only knows the first two. */
type Effect = 'EXTRA_PACKS' | 'RANDOM_FACILITY_UPGRADE' | 'EXTRA_CREDITS' | 'EXTRA_REWARDS';

export interface Option extends Pick<ChoiceOption, 'title' | 'description' | 'price'> {
  type: Effect;
  /** Packs, rewards or credits. */
  category_bonus_value?: number;
  /** What gets another level. */
  structure?: StructureType;
}

type Choice = Pick<BRVChoice, 'choice_text'> &
  Pick<BRVChoice['choice_data'], 'type' | 'title' | 'description' | 'credits_cost'> & { choices: Option[] };

/** They come again and again, one a match day. */
const choices: readonly Choice[] = [
  {
    type: 'choice',
    title: 'Il costruttore',
    description: 'Una ditta del posto ci offre un cantiere a metà prezzo. Da dove cominciamo?',
    credits_cost: 2,
    choices: [
      {
        type: 'RANDOM_FACILITY_UPGRADE',
        title: 'Tribuna nuova',
        description: 'Lo <highlight>stadio</highlight> cresce di un livello.',
        structure: 'stadium',
        price: 8,
      },
      {
        type: 'RANDOM_FACILITY_UPGRADE',
        title: 'Campetto',
        description: 'Le <highlight>giovanili</highlight> crescono di un livello.',
        structure: 'youth',
        price: 10,
      },
    ],
  },
  {
    type: 'choice',
    title: 'Lo sponsor',
    description: 'Due aziende vogliono il loro nome sulla nostra maglia. Con chi firmiamo?',
    choices: [
      {
        type: 'EXTRA_CREDITS',
        title: 'Pastificio',
        description: 'Paga subito <highlight>{{value}} crediti</highlight>.',
        category_bonus_value: 6,
      },
      {
        type: 'EXTRA_PACKS',
        title: 'Edicola',
        description: 'Ci regala <highlight>{{value}} pacchetti</highlight> di carte.',
        category_bonus_value: 2,
      },
    ],
  },
  {
    type: 'reward',
    title: 'Il compleanno',
    description: 'Oggi il club compie gli anni e i tifosi hanno preparato una sorpresa.',
    choice_text: 'Scarta il regalo',
    choices: [
      {
        type: 'EXTRA_PACKS',
        title: 'Regalo dei tifosi',
        description: 'Dentro c’è <highlight>{{value}} pacchetto</highlight> di carte.',
        category_bonus_value: 1,
      },
    ],
  },
  {
    type: 'choice',
    title: 'Il viaggio',
    description: 'Il nostro uomo di fiducia parte domani. Che cosa gli chiediamo di portare?',
    choices: [
      {
        type: 'EXTRA_REWARDS',
        title: 'Un cimelio',
        description: 'Torna con <highlight>{{value}} ricompensa</highlight> per il baule.',
        category_bonus_value: 1,
        price: 4,
      },
      {
        type: 'EXTRA_PACKS',
        title: 'Figurine',
        description: 'Torna con <highlight>{{value}} pacchetti</highlight> di carte.',
        category_bonus_value: 3,
        price: 9,
      },
      {
        type: 'EXTRA_CREDITS',
        title: 'Niente',
        description: 'Resta a casa e risparmi <highlight>{{value}} credito</highlight>.',
        category_bonus_value: 1,
      },
    ],
  },
];

/** The match day's. */
export const choiceOf = (day: number) => choices[day % choices.length];
