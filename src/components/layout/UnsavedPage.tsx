import { type NavigationAction, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { UnsavedQuestion, useHeldPage, useUnsavedForm } from '@/components/MD';

interface UnsavedPageProps {
  /** The person has made something on the page that is saved nowhere yet. */
  isChanged: boolean;
  /** Where the way back leads before it leaves the page. */
  onStepBack?: () => void;
  /** Called with the question: brings what it is about into sight. */
  onAsk?: () => void;
  /** The person gives up what he has made. */
  onDrop?: () => void;
}

/** The browser's way back restores an earlier state as a whole. */
const waysBack = ['GO_BACK', 'POP', 'RESET'];

/** Asks before somebody leaves the page with a form that he has changed. Stands anywhere on that page. */
export function UnsavedPage({ isChanged, onStepBack, onAsk, onDrop }: UnsavedPageProps) {
  const navigation = useNavigation();
  const [held, setHeld] = useState<NavigationAction>();
  useUnsavedForm(isChanged);
  const show = useHeldPage(isChanged || onStepBack !== undefined, (action) => {
    if (onStepBack && waysBack.includes(action.type)) return onStepBack();
    // Only the page itself puts another one in its place: once it is done.
    if (!isChanged || action.type === 'REPLACE') return navigation.dispatch(action);
    show();
    setHeld(action);
    onAsk?.();
  });
  if (!held) return null;
  return (
    <UnsavedQuestion
      onStay={() => setHeld(undefined)}
      onDrop={() => {
        setHeld(undefined);
        onDrop?.();
        navigation.dispatch(held);
      }}
    />
  );
}
