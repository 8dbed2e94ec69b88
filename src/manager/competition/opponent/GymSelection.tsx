/*
 * Renders the screen as an empty MainLayout over the card background, with no state and no content
 * of its own.
 */
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import type { AppScreenProps } from '@/navigation';

/** Nothing but its ground so far. */
export function GymSelection({ navigation }: AppScreenProps<'CapoPalestra'>) {
  return (
    <MainLayout
      navigation={navigation}
      backgroundImage={assets.background.card_background}
      backgroundColor={null}
    />
  );
}
