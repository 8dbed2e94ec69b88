/*
 * Lists the levels of each structure type from the lowest up, with the price, running cost, medals
 * and bonus of each and the structures it offers. The bonus type belongs to the whole structure
 * type, while its value changes with the level. Keying the table by structure type makes a missing
 * one a compile error. The drawings in structurePictures.ts run in the same order, five for the
 * stadium and three each for the others. A level number past the end of those lists shows the bare
 * island, so a new level here needs a drawing there.
 */
import type { StructureCategory, StructureType } from '@/store/records/game';

interface Level {
  /**
   * Names the level itself; the structures that belong to it have their own names in the items.
   */
  name: string;
  /**
   * The scale depends on the bonus type, so values compare only within one: the stadium climbs
   * from 0.5 to 2.5 in steps of 0.5, the headquarters from 1.1 to 1.3.
   */
  bonus_value: number;
  /**
   * Zero on the lowest level of each type, as are its medals, yet even that level has a recurring
   * price of 2.
   */
  price: number;
  /** Each season. */
  recurring_price: number;
  /** It takes so many. */
  medals: number;
  /**
   * Read by position, so a country can't be given without a city before it. Some entries have a
   * name alone, like the first of each youth level.
   */
  items: readonly (readonly [name: string, city?: string, country?: string])[];
}

/** What can be built, from the ground up. */
export const structureLevels: Record<
  StructureType,
  Pick<StructureCategory, 'bonus_type'> & { levels: readonly Level[] }
> = {
  stadium: {
    bonus_type: 'match_points_home',
    levels: [
      {
        name: 'Campo di quartiere',
        bonus_value: 0.5,
        price: 0,
        recurring_price: 2,
        medals: 0,
        items: [
          ['Nome', 'Città', 'Italy'],
          ['Campo del Mulino', 'Valdicenere', 'Italy'],
          ['Prato delle Oche', 'Borgolento', 'Italy'],
        ],
      },
      {
        name: 'Campo comunale',
        bonus_value: 1,
        price: 12,
        recurring_price: 4,
        medals: 1,
        items: [
          ['Arena dei Tigli', 'Collechiaro', 'Italy'],
          ['Comunale Pineta', 'Marinalta', 'Italy'],
          ['Campo Fornace Vecchia', 'Terrabruna', 'Italy'],
        ],
      },
      {
        name: 'Stadio di provincia',
        bonus_value: 1.5,
        price: 18,
        recurring_price: 6,
        medals: 2,
        items: [
          ['Parco Lanterna', 'Portosereno', 'Italy'],
          ['Lindenwiese', 'Auenbruck', 'Germany'],
          ['Stadio dei Tre Ponti', 'Acquaviola', 'Italy'],
        ],
      },
      {
        name: 'Stadio nazionale',
        bonus_value: 2,
        price: 25,
        recurring_price: 9,
        medals: 4,
        items: [
          ['Estadio Mirasol', 'Villaluna', 'Spain'],
          ['Harbour Lane', 'Wexcombe', 'England'],
          ['Arena Scirocco', 'Capoventoso', 'Italy'],
        ],
      },
      {
        name: 'Tempio del calcio',
        bonus_value: 2.5,
        price: 40,
        recurring_price: 12,
        medals: 6,
        items: [
          ['Stade des Glycines', 'Rocbrune', 'France'],
          ['Estádio das Marés', 'Portobravo', 'Portugal'],
          ['Arena Aurora', 'Roccastella', 'Italy'],
        ],
      },
    ],
  },
  youth: {
    bonus_type: 'youth',
    levels: [
      {
        name: 'Scuola calcio',
        bonus_value: 19,
        price: 0,
        recurring_price: 2,
        medals: 0,
        items: [['Scuola calcio'], ['Pulcini del Cortile', 'Borgolento', 'Italy']],
      },
      {
        name: 'Primavera',
        bonus_value: 20,
        price: 15,
        recurring_price: 5,
        medals: 2,
        items: [['Primavera'], ['Vivaio dei Pini', 'Marinalta', 'Italy']],
      },
      {
        name: 'Accademia',
        bonus_value: 21,
        price: 25,
        recurring_price: 8,
        medals: 4,
        items: [['Accademia'], ['Cantera del Faro', 'Villaluna', 'Spain']],
      },
    ],
  },
  hq: {
    bonus_type: 'points_factor',
    levels: [
      {
        name: 'Ufficio',
        bonus_value: 1.1,
        price: 0,
        recurring_price: 2,
        medals: 0,
        items: [['Ufficio'], ['Retrobottega del Bar', 'Terrabruna', 'Italy']],
      },
      {
        name: 'Sede',
        bonus_value: 1.2,
        price: 15,
        recurring_price: 5,
        medals: 1,
        items: [['Sede'], ['Casa Ottanta', 'Collechiaro', 'Italy']],
      },
      {
        name: 'Palazzo',
        bonus_value: 1.3,
        price: 25,
        recurring_price: 8,
        medals: 5,
        items: [['Palazzo'], ['Torre Meridiana', 'Roccastella', 'Italy']],
      },
    ],
  },
};
