import { translation } from '@/i18n';
import type { StructureType } from '@/store/records/game';

const textsOf = (type: StructureType) => ({
  get title() {
    return translation.t(`${type}_title`);
  },
  get short() {
    return translation.t(`${type}_short_title`);
  },
  /** What the bonus follows. */
  get description() {
    return translation.t(`${type}_description`);
  },
});

/** What each structure is called, in the language of the moment. */
export const header = { stadium: textsOf('stadium'), youth: textsOf('youth'), hq: textsOf('hq') };

export const isStructureType = (type: unknown): type is StructureType =>
  typeof type === 'string' && Object.hasOwn(header, type);

const bonuses: Readonly<Record<string, string | undefined>> = {
  match_points_home: 'Bonus Fattore Casa',
  youth: 'Sconto Under',
  points_factor: 'Moltiplicatore Punti',
};

/** What the bonus of a structure, or of a badge, is good for. */
export const getBonusDescription = (bonus_type = ''): string =>
  bonuses[bonus_type] ?? 'Bonus Contro i Capi Palestra';
