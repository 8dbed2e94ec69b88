/*
 * Holds the lists behind the filter dialog's select fields, pairing each label with the value that
 * goes into the filter. The labels are translated once, when the module is first loaded, so they
 * keep the language of that moment.
 */
import type { LeagueFilter } from '@/api/main/leagueBoard';
import { translation } from '@/i18n';

/** The members of the filter that offer a list; null stands for "any". */
type Choices = Omit<LeagueFilter, 'dateFrom' | 'dateTo' | 'timeFrom' | 'timeTo' | 'callAtQuotaz'>;
/**
 * The dialog takes these names as keys of both the draft and filterOptions.
 */
export type ChoiceName = keyof Choices;

interface Option<Value> {
  name: string;
  value: Value;
}

/**
 * One entry shared by all the lists; its null matches what defaultFilter sets, so it is what a new
 * draft shows.
 */
const any = { name: translation.t('any_label'), value: null };

/**
 * The mapped type demands a list for every choice and checks its values against that member of the
 * filter.
 */
export const filterOptions: { [Name in ChoiceName]: readonly Option<Choices[Name]>[] } = {
  type: [
    any,
    { name: translation.t('classic_mode_label'), value: 'classic' },
    { name: translation.t('mantra_mode_label'), value: 'mantra' },
  ],
  players_list: [
    any,
    { name: translation.t('serie_a_label'), value: 'serie-a' },
    { name: translation.t('league_type_euroleagues'), value: 'euroleghe' },
  ],
  callingMode: [
    any,
    { name: translation.t('free_call'), value: 'chiamata' },
    { name: translation.t('random_call_btn'), value: 'random' },
    { name: translation.t('alphabetical_order'), value: 'alphabetic' },
    { name: translation.t('draft_label'), value: 'draft' },
  ],
  raiseMode: [
    any,
    { name: translation.t('free_label'), value: 'free' },
    { name: translation.t('ordered_call_text'), value: 'ordered' },
  ],
  auctionCredits: [
    any,
    { name: 'da 100 a 499', value: 100 },
    { name: 'da 500 a 999', value: 500 },
    { name: '1000+', value: 1000 },
  ],
  mod: [any, { name: 'Sì Mod', value: 'mod_classic' }, { name: 'No Mod', value: 'no_mod' }],
  teamsNumber: [
    any,
    { name: '6 o meno', value: 6 },
    { name: '8', value: 8 },
    { name: '10', value: 10 },
    { name: '12+', value: 12 },
  ],
};
