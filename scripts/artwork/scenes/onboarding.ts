/*
 * Composes the onboarding slides, each with a glow, a two-line headline, a phone showing a drawn
 * screen and some things in front of it. `slides` holds what is the same in every language, and
 * the texts come from `screenTexts`. At the end each language is combined with each slide, which
 * gives twelve drawings under names built from index and language.
 */
import type { Drawing, Drawings } from '../drawing';
import { at, box, faded, glow, oval, slant, words } from './canvas';
import {
  adviceScreen,
  auctionScreen,
  gameScreen,
  lineupScreen,
  type ScreenTexts,
  screenTexts,
  statisticsScreen,
  strategyScreen,
} from './onboardingScreens';
import { people, portrait } from './people';
import { ball, coin, gavel, medal, metals, pile, shirt, solidIcon, trophy } from './props';
import { scene } from './scene';

/** The phone's screen is 220 by 440. */
const phone = (screen: string) => `
  ${faded(oval(110, 452, 118, 12, glow('#05022A', '#05022A00')), 0.8)}
  ${box(-9, -9, 238, 458, slant('#B9AEFF', '#5C4BD0', '#2B1F8F'), 34)}${box(-6, -6, 232, 452, '#0B0433', 31)}
  <clipPath id="screen"><rect width="220" height="440" rx="25"/></clipPath>
  <g clip-path="url(#screen)">${box(0, 0, 220, 440, '#190E66')}${screen}</g>
  ${box(78, 5, 64, 13, '#0B0433', 6.5)}`;

interface Slide {
  /**
   * A hex colour of six digits: `slide` appends two more for the opacity, so no other notation
   * works here.
   */
  light: string;
  /**
   * Receives the whole set of texts for a language and returns markup in the phone's own units.
   */
  screen: (texts: ScreenTexts) => string;
  /** What stands out of the phone, in front of it. */
  things: string;
}

/**
 * The order matters, as the index picks the title from `screenTexts` and becomes part of the name.
 * The things are placed in the slide's 360 by 620 units, not in those of the phone.
 */
const slides: Slide[] = [
  {
    light: '#7C66FF',
    screen: strategyScreen,
    things: `${at(pile(5), 44, 560, 0.9)}${at(pile(3), 84, 570, 0.9)}${at(coin(), 322, 196, 0.5, 12)}${at(coin(), 34, 250, 0.32, -14)}`,
  },
  {
    light: '#A24BFF',
    screen: auctionScreen,
    things: `${at(gavel, 298, 548, 0.98)}${at(coin(), 40, 220, 0.42, -12)}${at(coin(), 62, 540, 0.3, 10)}`,
  },
  {
    light: '#2FC3D8',
    screen: lineupScreen,
    things: `${at(ball, 48, 540, 0.82, 14)}${at(shirt('#7C66FF', '#C8F542', '10'), 314, 214, 0.74, 10)}`,
  },
  {
    light: '#EB4CA1',
    screen: adviceScreen,
    things: `${at(portrait(people[4], '#14687E', '#C8F542'), 42, 236, 0.62)}${at(portrait(people[3], '#5C2BE8', '#C8F542'), 318, 452, 0.7)}
      ${at(solidIcon('heart', '#FF7CC4', 34), 322, 216, 1, 12)}${at(solidIcon('star', '#FFE680', 30), 42, 520, 1, -12)}`,
  },
  {
    light: '#258CF4',
    screen: statisticsScreen,
    things: `${at(solidIcon('chart-pie-2', '#C8F542', 66), 318, 214, 1, 8)}${at(ball, 44, 548, 0.6, 20)}${at(solidIcon('star', '#FFE680', 34), 320, 540, 1, 14)}`,
  },
  {
    light: '#A24BFF',
    screen: gameScreen,
    things: `${at(trophy, 318, 566, 0.86)}${at(medal(metals.violet, solidIcon('bolt', '#FFFFFF', 40)), 44, 230, 0.6, -10)}${at(medal(metals.gold, solidIcon('star', '#FFFFFF', 40)), 40, 556, 0.62, 8)}`,
  },
];

/** Sized so that the longest line keeps clear of both edges. */
function headline([first, second]: readonly [string, string]): string {
  // Lines of up to 15 characters keep the full 43; with 16 the size falls to 42.5. Two empty lines
  // divide by zero, which gives infinity, and the limit still holds.
  const size = Math.min(43, 680 / Math.max(first.length, second.length));
  const look = { font: 'Anton', anchor: 'middle', spacing: 0.6 } as const;
  return `${words(first, 180, 50, size, look)}${words(second, 180, 50 + size * 1.24, size, { ...look, fill: '#C8F542' })}`;
}

function slide(
  { light, screen, things }: Slide,
  texts: ScreenTexts,
  title: readonly [string, string],
): Drawing {
  // Scaled by 0.9363 the screen is about 206 wide, so starting at 77 puts its middle at 180, the
  // middle of the slide. The things come last in order to overlap the phone.
  return scene(
    360,
    620,
    `${oval(180, 350, 156, 250, glow(`${light}AA`, `${light}44`, `${light}00`))}
     ${headline(title)}
     ${at(phone(screen(texts)), 77, 132, 0.9363)}${things}`,
    3.25,
    { quality: 54 },
  );
}

const languages = ['it', 'en'] as const;

/** `onboarding`, `onboarding_1` and so on, those in English with `_en`; their ground is the page's own. */
export const onboardingSlides: Drawings = Object.fromEntries(
  languages.flatMap((language) =>
    slides.map((entry, index) => {
      const texts = screenTexts[language];
      // A slide without a title of its own would get two empty lines instead of failing.
      const title = texts.titles[index] ?? ['', ''];
      // Index 0 counts as false and adds no number, so the fourth English slide becomes
      // `onboarding_3_en`.
      const key = `onboarding${index ? `_${index}` : ''}${language === 'en' ? '_en' : ''}`;
      return [key, slide(entry, texts, title)];
    }),
  ),
);
