/*
 * Checks `layerColors` with a table of cases, each a description, the properties of a page and the
 * colours expected from top to bottom. Together the rows fix which property wins when several are
 * given.
 */
import { assets } from '@/assets';
import { type LayerColors, layerColors } from './layerColors';

const picture = assets.background.home_bg;
const pitch = assets.general.football_pitch;
/**
 * Must equal the default of `backgroundColor` in `layerColors`.
 */
const blue = '#15095F';

// Leaving `backgroundColor` out brings in the default blue, which hides picture and `bgColor`, so
// rows about those pass null. An overlay of 0 is a real opacity and gives `rgba(255, 0, 0, 0)`,
// while false leaves 'red' untouched.
test.each<[string, LayerColors, readonly string[]]>([
  ['nothing', {}, [blue, blue]],
  ['a picture alone, which the page’s colour covers', { backgroundImage: picture }, [blue, blue]],
  [
    'a picture without a colour',
    { backgroundImage: picture, backgroundColor: null },
    ['rgba(0,0,0,0)', 'rgba(0,0,0,0)'],
  ],
  ['the pitch', { backgroundImage: pitch, backgroundColor: null }, ['rgba(0,0,0,0.9)', 'rgba(0,0,0,0.7)']],
  [
    'the pitch with colours of the page’s own',
    { backgroundImage: pitch, backgroundColor: null, bgColor: 'red' },
    ['rgba(0,0,0,0.9)', 'rgba(0,0,0,0.7)'],
  ],
  [
    'one colour',
    { backgroundColor: null, bgColor: '#FF0000' },
    ['rgba(255, 0, 0, 0.7)', 'rgba(255, 0, 0, 0.7)'],
  ],
  [
    'two colours, thinner',
    { backgroundColor: null, bgColor: '#FF0000', bgColor2: '#0000FF', backgroundColorOverlay: 0 },
    ['rgba(255, 0, 0, 0)', 'rgba(0, 0, 255, 0)'],
  ],
  [
    'one colour as it is',
    { backgroundColor: null, bgColor: 'red', backgroundColorOverlay: false },
    ['red', 'red'],
  ],
  [
    'a gradient beside every other colour',
    { backgroundColor: 'black', bgColor: 'red', bgGradient: ['gold', 'green', 'navy'] },
    ['gold', 'green', 'navy'],
  ],
])('a page with %s', (_case, props, colors) => {
  expect(layerColors(props)).toEqual(colors);
});
