/*
 * Describes a cast of invented portraits as plain data, without drawing anything. Each record
 * names a skin, a hairstyle, clothes, paints and optional extras, and the names point into the
 * tables of looks. Those tables are imported as types only, so this module loads none of their
 * markup, yet a style renamed there stops the types from matching here.
 */
import type { Paint } from '../paint';
import type { beards, clothes, gear, glasses, hairs, hats } from './creatorsLooks';

/**
 * Three tones each, from light to dark. The constant assertion keeps them as read-only tuples, so
 * their order and number are part of the type.
 */
export const skins = {
  fair: ['#F2C9AC', '#C98F72', '#8F5A48'],
  rosy: ['#E8B48F', '#B87C5A', '#804E3C'],
  olive: ['#D19A6C', '#9C683F', '#6B432B'],
  tan: ['#B1764B', '#7D4E2E', '#54321F'],
  dark: ['#86522F', '#57321B', '#3A2012'],
} as const;

export const BLACK = '#1E1633';
export const BROWN = '#5A3018';
const CHESTNUT = '#8F4A22';
const BLOND = '#F2BE52';
const RED = '#D9572B';
const GREY = '#C9C9D8';
const PINK = '#FF7CC4';
const BLUE = '#3F6FF0';

/**
 * An extra that is left out stays absent from the record, so a reader has to treat each one as
 * possibly undefined.
 */
interface Extras {
  beard?: keyof typeof beards;
  glasses?: keyof typeof glasses;
  hat?: keyof typeof hats;
  gear?: keyof typeof gear;
  smile?: 'open' | 'wide';
}

/**
 * The hair colour is a plain string, while the clothes and the wall take a Paint, so the compiler
 * checks the last two but not the first. A bald person still has to pass a hair colour, although
 * that style has no parts to paint.
 */
function person(
  skin: keyof typeof skins,
  hair: keyof typeof hairs,
  hairColour: string,
  wears: keyof typeof clothes,
  colour: Paint,
  wall: Paint,
  extras: Extras = {},
) {
  // The extras are spread last, but their type shares no key with the required fields, so they add
  // to the record without replacing anything.
  return { skin, hair, hairColour, wears, colour, wall, ...extras };
}

/**
 * Derived from the function, so a field added to its result or to the extras reaches this type
 * without a second edit.
 */
export type Person = ReturnType<typeof person>;

/**
 * The check against Person keeps each key literal, so other code can name a person and have the
 * name verified.
 */
export const people = {
  albaBranzino: person('fair', 'long', RED, 'tee', 'secondary', 'wisdom', { smile: 'wide' }),
  ameliaGuantoni: person('olive', 'ponytail', BROWN, 'jersey', 'success', 'warning', { hat: 'headband' }),
  beppeTraversone: person('rosy', 'short', GREY, 'polo', 'info', 'success', { beard: 'moustache' }),
  brunoZollina: person('olive', 'bald', BLACK, 'hoodie', 'fuksia', 'info', {
    beard: 'full',
    gear: 'headset',
    smile: 'wide',
  }),
  carlaQuintana: person('tan', 'curly', BLACK, 'tee', 'warning', 'secondary', {
    glasses: 'round',
    smile: 'open',
  }),
  cesiraTabelloni: person('fair', 'bun', GREY, 'polo', 'wisdom', 'fuksia', { glasses: 'square' }),
  dinoSferzi: person('dark', 'buzz', BLACK, 'jersey', 'error', 'contrast', {
    gear: 'microphone',
    smile: 'open',
  }),
  dorianoParastinchi: person('rosy', 'quiff', CHESTNUT, 'hoodie', 'success', 'primary', { beard: 'goatee' }),
  elviraMontebo: person('dark', 'afro', BLACK, 'tee', 'contrast', 'fuksia', { smile: 'wide' }),
  ettoreRimessa: person('fair', 'short', BLOND, 'hoodie', 'primary', 'warning', { hat: 'cap' }),
  fiammaSorteggi: person('rosy', 'bob', PINK, 'tee', 'night', 'secondary', { gear: 'headphones' }),
  fulvioRasoterra: person('tan', 'curly', BROWN, 'polo', 'error', 'info', { beard: 'full' }),
  ginaPalombella: person('olive', 'wavy', CHESTNUT, 'tee', 'fuksia', 'success', { smile: 'open' }),
  ivoCannonetti: person('fair', 'bald', GREY, 'polo', 'warning', 'wisdom', {
    glasses: 'round',
    beard: 'moustache',
  }),
  lauraSpondini: person('rosy', 'long', BLOND, 'jersey', 'info', 'error', { gear: 'microphone' }),
  marioTacchetto: person('olive', 'quiff', BLACK, 'tee', 'success', 'contrast', {
    glasses: 'sun',
    smile: 'wide',
  }),
  nadiaVolata: person('tan', 'braids', BLACK, 'hoodie', 'contrast', 'primary'),
  osvaldoPanchetti: person('rosy', 'short', BROWN, 'hoodie', 'secondary', 'fuksia', {
    hat: 'beanie',
    beard: 'full',
  }),
  pinaRimbalzi: person('fair', 'bob', BLACK, 'polo', 'error', 'info', { glasses: 'square', smile: 'open' }),
  quintoFischietti: person('dark', 'short', BLACK, 'tee', 'primary', 'success', {
    beard: 'goatee',
    gear: 'headset',
    smile: 'wide',
  }),
  ritaCornerini: person('olive', 'curly', RED, 'hoodie', 'info', 'warning', { smile: 'wide' }),
  santeBarriera: person('tan', 'buzz', BROWN, 'jersey', 'wisdom', 'secondary', {
    beard: 'full',
    glasses: 'square',
  }),
  teaDribbloni: person('fair', 'bun', BLUE, 'tee', 'error', 'contrast', {
    gear: 'headphones',
    smile: 'open',
  }),
  ugoSottoporta: person('rosy', 'quiff', RED, 'jersey', 'primary', 'info', { smile: 'open' }),
  vandaCrossetti: person('dark', 'long', BROWN, 'polo', 'secondary', 'wisdom', { glasses: 'round' }),
  zenoMurales: person('olive', 'wavy', BLACK, 'hoodie', 'warning', 'error', {
    hat: 'beanie',
    beard: 'goatee',
    smile: 'wide',
  }),
} satisfies Record<string, Person>;
