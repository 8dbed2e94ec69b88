/*
 * Draws one picture through a load error and several changes of address, once for each of the two
 * ways Image can draw a remote picture.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image, type ImageProps } from './Image';

const packaged = 7;
const shown = () => screen.getByTestId('picture').props.source;
const picture = (props: Omit<ImageProps, 'height'>) => <Image testID="picture" height={40} {...props} />;
const remote = (name: string) => ({ uri: `https://pictures.test/${name}` });

test.each([false, true])('a failed picture gives way to its placeholder (newLibrary %s)', (newLibrary) => {
  const { rerender } = render(picture({ src: remote('a'), placeholder: packaged, newLibrary }));
  expect(shown()).toEqual([remote('a')]);
  fireEvent(screen.getByTestId('picture'), 'error', { nativeEvent: {} });
  const placeholder = shown();
  expect(placeholder).not.toEqual([remote('a')]);

  // The same address drawn again keeps the placeholder, since the failure is remembered by
  // address.
  rerender(picture({ src: remote('a'), placeholder: packaged, newLibrary }));
  expect(shown()).toEqual(placeholder);

  // Another address clears the failure, so `a` is tried afresh afterwards.
  rerender(picture({ src: remote('b'), placeholder: packaged, newLibrary }));
  expect(shown()).toEqual([remote('b')]);
  rerender(picture({ src: remote('a'), placeholder: packaged, newLibrary }));
  expect(shown()).toEqual([remote('a')]);
});
