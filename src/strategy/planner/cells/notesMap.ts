import { assets } from '@/assets';
import type { NamedColor, PictureSource } from '@/components/MD';

interface NoteLook {
  color: NamedColor;
  img: PictureSource;
}

const { light } = assets.icons;

const note = (color: NamedColor, img: PictureSource): NoteLook => ({ color, img });

/** How a player's note tags are drawn, in the order in which they are shown; last what stands for a comment. */
export const notesMap: Readonly<Record<string, NoteLook | undefined>> = {
  titolare_scarso: note('info', light.field),
  modificatore: note('info', light.local_police),
  costante: note('info', light.relaiable),
  rigorista: note('success', light.penalty),
  tiratore: note('success', light.freekick),
  pararigori: note('success', light.gloves),
  bonus: note('warning', light.star),
  tanti_gol: note('warning', light.ball),
  assistman: note('warning', light.assist),
  imbattibilità: note('warning', light.imbattibilita),
  scommessa: note('wisdom', light.help),
  affare_nascosto: note('wisdom', light.deal),
  jolly: note('wisdom', light.joker),
  esca: note('wisdom', light.phishing),
  rischio_infortuni: note('error', light.medical),
  cartellini: note('error', light.cards),
  incostante: note('error', light.error),
  subentrante: note('error', light.substitution),
  last_year_contract: note('error', light.contract),
  africa_cup: note('error', light.africa),
  comment: note('info', light.comment),
};

const places = Object.keys(notesMap);

/** The first `most` notes, those first that are no tags: a comment travels among them. */
export function shownNotes(notes: readonly string[], most: number): string[] {
  return notes.slice(0, most).sort((one, other) => places.indexOf(one) - places.indexOf(other));
}
