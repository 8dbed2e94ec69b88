/*
 * Composes the small match event icons from shared shapes, each as SVG for a 24 by 24 box. Related
 * events share a base and differ in colour or in the thing on it, such as the goal frame of the
 * three penalties. Later parts cover earlier ones.
 */
import { paint } from '../paint';
import { coloured, line, outline, placed } from '../shapes';
import { ball, boot, card, disc, glove, lettering } from '../things';

const frame = (colour: string) => coloured(line('M2 15V3h20v12', 2.6), colour);
/**
 * The thing is drawn over the frame, with its middle at 4.5 + 15 / 2 = 12 across, between the
 * posts at 2 and 22.
 */
const spotKick = (colour: string, thing: string) => frame(colour) + placed(thing, 4.5, 7.5, 15);
const net = `<rect x="1" y="2" width="22" height="18" rx="2" fill="#C41E33"/>
  ${coloured(line('M6.500 3v16M12 3v16M17.500 3v16M2 7.500h20M2 13.500h20', 0.8), '#FFB3B8')}${coloured(line('M1.500 21V2.500h21V21', 2.6), '#FFFFFF')}`;
const tick = line('M6.5 12.5l4 4l7.5-8', 3);
const cross = line('M7.5 7.5l9 9M16.5 7.5l-9 9', 3);

/**
 * Shares its stroke and its span from 6 to 18 with minus, so that the two look like a pair.
 */
export const plus = line('M12 6v12M6 12h12', 3.4);
export const minus = line('M6 12h12', 3.4);

/** What happens in a match, read at the size of a letter. */
export const events: Record<string, string> = {
  assist: boot(paint('info'), '#C8F542'),
  autogol: ball('#FF5F6B', '#5C0716'),
  bonus: disc('success', plus),
  gol_fatto: ball(),
  gol_subito: net + placed(ball('#FFFFFF', '#C41E33'), 4.5, 8, 15),
  injured: `<rect x="1" y="1" width="22" height="22" rx="6" fill="${paint('error')}"/>${coloured(line('M12 6.5v11M6.5 12h11', 4.5), '#FFFFFF')}`,
  malus: disc('error', minus),
  penalty_fatto: spotKick('#2FD17A', ball()),
  penalty_parato: spotKick('#FFB02E', glove(paint('gold'), '#FFFFFF')),
  penalty_sbagliato: spotKick('#FF7A83', disc('error', cross)),
  red_card: card('#E8213A'),
  sub_in: disc('success', outline('arrow-up', 3)),
  sub_out: disc('error', outline('arrow-down', 3)),
  success: disc('success', tick),
  var: `<rect x=".8" y="3.8" width="22.4" height="14.4" rx="3" fill="${paint('night')}" stroke="#FFFFFF" stroke-width="1.6"/>
    <path d="M8 21.5h8" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round"/>${coloured(lettering('VAR', 9, 12, 14.6), '#FFFFFF')}`,
  yellow_card: card(paint('gold')),
};
