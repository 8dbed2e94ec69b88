/*
 * Turns a country's name into a code and draws the picture found under it, cut to a rectangle or a
 * circle; without a code nothing is drawn.
 */
import { countryCode, flags, pictureAt } from '@/assets';
import { Image } from '../Image/Image';
import { View } from '../View/View';

interface FlagProps {
  /** The country's English name. Nothing is drawn for one that nobody knows. */
  country?: string | null;
  type?: 'square' | 'round';
  /** In px. */
  height?: number;
}

export function Flag({ country, type = 'square', height = 10 }: FlagProps) {
  const code = countryCode(country);
  if (!code) return null;
  // A square flag is 3:2, so a height of 10 gives a width of 15; a round one needs equal sides.
  const width = type === 'square' ? height * 1.5 : height;
  return (
    <View
      overflow="hidden"
      accessible
      role="img"
      aria-label={country ?? undefined}
      style={{ width, height, borderRadius: type === 'round' ? 1000 : 0 }}
    >
      <Image src={pictureAt(flags, code)} width={width} height={height} />
    </View>
  );
}
