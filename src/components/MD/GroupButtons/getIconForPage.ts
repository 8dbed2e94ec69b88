/*
 * Maps the ids of some pages to coloured icons, and gives `undefined` for the rest so that the
 * caller can leave the picture out.
 */
import { assets, type Picture } from '@/assets';

const { colored } = assets.icons;

const icons: Readonly<Record<string, Picture | undefined>> = {
  strategy: colored.giocatori,
  guida: colored.line_up,
  historic: colored.exchange,
  simulate: colored.performance,
  soundboard: colored.music,
  top: colored.ballottaggio,
  chat: colored.email,
};

/** The picture of a page of the auction room. */
export function getIconForPage(tabId: unknown): Picture | undefined {
  // Ids may be numbers or null. `Object.hasOwn` keeps an id such as 'constructor' from finding an
  // inherited member.
  return typeof tabId === 'string' && Object.hasOwn(icons, tabId) ? icons[tabId] : undefined;
}
