import { cutInMiddle } from './middleCut.web';

test.each([
  [22, 'Lega degli amici copia'],
  [15, 'Lega de…i copia'],
  [11, 'Lega…copia'],
  [1, '…'],
])('in a line of %i letters a copy can be told from its original: %s', (room, shown) => {
  expect(cutInMiddle('Lega degli amici copia', (text) => text.length <= room)).toBe(shown);
});
