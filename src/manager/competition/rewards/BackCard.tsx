/*
 * Sets the logo in the middle of a card frame, for the side seen before the turn.
 */
import { assets } from '@/assets';
import { Logo, View } from '@/components/MD';
import { CardFrame } from './CardFrame';

/** A card that is still closed. */
export function BackCard() {
  return (
    <CardFrame background={assets.background.card_background}>
      <View flex1 centerCenter>
        <Logo height={40} />
      </View>
    </CardFrame>
  );
}
