import { assets } from '@/assets';
import type { NamedColor, PictureSource } from '@/components/MD';

/** The tags that a player can be given, in the order in which they are offered. */
export const NOTES = {
  TIT_SCARS: 'titolare_scarso',
  MODIFICATORE: 'modificatore',
  COSTANTE: 'costante',
  RIGORISTA: 'rigorista',
  TIRATORE: 'tiratore',
  PARARIGORI: 'pararigori',
  BONUS: 'bonus',
  GOL: 'tanti_gol',
  ASSIST: 'assistman',
  IMBATTIBILITA: 'imbattibilità',
  SCOMMESSA: 'scommessa',
  NASCOSTO: 'affare_nascosto',
  JOLLY: 'jolly',
  ESCA: 'esca',
  INFORTUNI: 'rischio_infortuni',
  CARTELLINI: 'cartellini',
  INCOSTANTE: 'incostante',
  SUBENTRANTE: 'subentrante',
  LAST_YEAR_CONTRACT: 'last_year_contract',
  AFRICA: 'africa_cup',
} as const;

interface NoteLook {
  color: NamedColor;
  img: PictureSource;
  /** What the tag is called where its id would not do. */
  name?: string;
}

const { light } = assets.icons;

const note = (color: NamedColor, img: PictureSource, name?: string): NoteLook => ({ color, img, name });

/** How notes are drawn, in the order in which they are shown; last what stands for a comment. */
export const notesMap: Readonly<Record<string, NoteLook | undefined>> = {
  [NOTES.TIT_SCARS]: note('info', light.field, 'titolarissimo'),
  [NOTES.MODIFICATORE]: note('info', light.local_police),
  [NOTES.COSTANTE]: note('info', light.relaiable),
  [NOTES.RIGORISTA]: note('success', light.penalty),
  [NOTES.TIRATORE]: note('success', light.freekick),
  [NOTES.PARARIGORI]: note('success', light.gloves),
  [NOTES.BONUS]: note('warning', light.star),
  [NOTES.GOL]: note('warning', light.ball, 'tanti gol'),
  [NOTES.ASSIST]: note('warning', light.assist),
  [NOTES.IMBATTIBILITA]: note('warning', light.imbattibilita),
  [NOTES.SCOMMESSA]: note('wisdom', light.help),
  [NOTES.NASCOSTO]: note('wisdom', light.deal, 'affare nascosto'),
  [NOTES.JOLLY]: note('wisdom', light.joker),
  [NOTES.ESCA]: note('wisdom', light.phishing),
  [NOTES.INFORTUNI]: note('error', light.medical, 'rischio infortuni'),
  [NOTES.CARTELLINI]: note('error', light.cards),
  [NOTES.INCOSTANTE]: note('error', light.error),
  [NOTES.SUBENTRANTE]: note('error', light.substitution),
  [NOTES.LAST_YEAR_CONTRACT]: note('error', light.contract, 'contratto in scadenza'),
  [NOTES.AFRICA]: note('error', light.africa, 'coppa africa'),
  comment: note('info', light.comment),
};

const places = Object.keys(notesMap);

/** The first `most` notes, those first that are no tags: a comment travels among them. */
export function shownNotes(notes: readonly string[], most: number): string[] {
  return notes.slice(0, most).sort((one, other) => places.indexOf(one) - places.indexOf(other));
}
