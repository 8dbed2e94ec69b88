import { Anton_400Regular } from '@expo-google-fonts/anton/400Regular';
import { Teko_600SemiBold } from '@expo-google-fonts/teko/600SemiBold';

/** The fonts that ship with the app, by the names under which texts ask for them. */
export const fonts = {
  'Teko-SemiBold': Teko_600SemiBold,
  Teko: Teko_600SemiBold,
  'teko-semi_bold': Teko_600SemiBold,
  Anton: Anton_400Regular,
  anton: Anton_400Regular,
};
