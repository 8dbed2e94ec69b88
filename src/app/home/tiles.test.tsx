/*
 * Renders the home page's tiles and fading pictures, and checks what can be read or seen in the
 * drawn tree. The tile cases compare the joined text of all elements with a pattern, so they also
 * notice text that should be missing. The fading test moves a fake clock and looks at which
 * picture is fully opaque.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import type { BRVEvent } from '@/store/records/game';
import { FadingPictures } from './FadingPictures';
import { SquaredButton } from './SquaredButton';

type Drawn = ReactTestRendererJSON | string;

/**
 * `toJSON` gives null, one element or an array, depending on how many roots are drawn. This makes
 * a list of each, an empty one for null.
 */
const drawn = () => [screen.toJSON() ?? []].flat() as Drawn[];
const textOf = (element: Drawn): string =>
  typeof element === 'string' ? element : (element.children ?? []).map(textOf).join('');

const event: BRVEvent = {
  ...{
    event_id: 'e',
    type: 'creator',
    title: '',
    day: 18,
    creator_id: 'c',
    image: 'https://a.example/o.webp',
  },
  expert: { name: 'Zia Palmira' },
  brvInfo: { userItem: { item_id: 's', url: 'https://a.example/s.webp' } },
};

// `event: {}` falls back to the title, while `event: null` leaves the tile without text.
test.each<[string, ComponentProps<typeof SquaredButton>, RegExp]>([
  ['its title', { title: 'Guida' }, /^Guida$/],
  ['its event, whatever the size', { title: 'Guida', event }, /^(?!Guida).*18.*Zia Palmira/],
  ['its title for an empty event', { title: 'Guida', event: {}, size: '2x2' }, /^Guida$/],
  ['nothing in the place of an event', { title: 'Guida', event: null, size: '2x2' }, /^$/],
  ['own elements in place of the title', { title: 'Guida', children: <Text>Mia</Text> }, /^Mia$/],
  ['no time below zero', { countDown: true }, /^(0\D+){4}$/],
  [
    'a label and a count',
    { title: 'Guida', banner: true, bannerLabel: 'Nuovo', badge: '3' },
    /^GuidaNuovo3$/,
  ],
  ['no count of nothing', { title: 'Guida', badge: 0 }, /^Guida$/],
])('a tile shows %s', (_, props, text) => {
  render(<SquaredButton {...props} />);
  expect(drawn().map(textOf).join('')).toMatch(text);
});

test('each picture fades into the next, which then stays', () => {
  jest.useFakeTimers();
  render(<FadingPictures pictures={['https://a.example/0', 'https://a.example/1']} />);
  // The digits of the pictures at full opacity; a layer in the middle of its fade is left out.
  const opaque = () =>
    drawn()
      .filter((layer) => typeof layer !== 'string' && StyleSheet.flatten(layer.props.style).opacity === 1)
      .map((layer) => JSON.stringify(layer).match(/example\/(\d)/)?.[1]);

  // The pauses add up, so the looks are at 7, 9, 11, 17, 19 and 21 seconds. Picture 1 is opaque
  // from the second look to the fourth, then picture 0 is back.
  const seen = [7, 2, 2, 6, 2, 2].map((seconds) => {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return opaque();
  });
  expect(seen).toEqual([['0'], ['1'], ['1'], ['1'], ['0'], ['0']]);
  jest.useRealTimers();
});
