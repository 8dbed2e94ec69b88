/*
 * Joins the state of the pack opening to the stack of cards and to the page's button.
 * `usePackOpening` holds the dealt cards, the stack throws them, and a swiped card is handed back
 * to `remove`. A failed loading replaces the stack with a retry, while other problems appear in a
 * dialog over it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import type { AppScreenProps } from '@/navigation';
import { claimRoles } from '@/players/loading/roleSources';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { CardStack } from './CardStack';
import { UnpackingLayout } from './UnpackingLayout';
import { usePackOpening } from './usePackOpening';

/** Deals the players of the manager's packs. */
export function NewUnpackingPage({ navigation, route }: AppScreenProps<'Apri Pacchetti'>) {
  // The empty dependencies keep the callback the same between renders; a new one would make the
  // claim again each time. What `claimRoles` returns serves as the cleanup when the page loses
  // focus.
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const { cards, hasMore, hasFailed, reread, problem, forgetProblem, dealNext, remove } = usePackOpening();
  const stack = useRef<{ throwTop(): void }>(null);

  // Going back asks for focus first, so that a second tap on the way out does not leave the page
  // beneath as well.
  function moveOn() {
    if (cards.length > 1) stack.current?.throwTop();
    else if (hasMore) dealNext();
    else if (navigation.isFocused()) navigation.goBack();
  }
  const ending = hasMore ? 'Apri Prossimo Pacchetto' : 'Chiudi';
  return (
    <UnpackingLayout
      navigation={navigation}
      route={route}
      icon={assets.icons.light.star}
      title="L'ora dello sbusto"
      label={cards.length > 0 ? 'Prossimo Giocatore' : ending}
      onNext={moveOn}
    >
      {hasFailed ? (
        <LoadFailure onRetry={reread} />
      ) : (
        <CardStack ref={stack} cards={cards} onSwipe={remove} />
      )}
      <ProblemDialog problem={problem} onClose={forgetProblem} />
    </UnpackingLayout>
  );
}
