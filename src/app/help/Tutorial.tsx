import type { AppScreenProps } from '@/navigation';
import { TutorialPage } from './TutorialPage';
import { WelcomePage } from './WelcomePage';
import { welcomeTexts } from './welcomeTexts';

/** Greets whoever opens a section for the first time. A key that no section has leads to all tutorials. */
export function Tutorial(props: AppScreenProps<'Tutorial Iniziale'>) {
  const tutorial = props.route.params?.tutorial ?? '';
  const texts = welcomeTexts[tutorial];
  return texts ? <WelcomePage {...props} tutorial={tutorial} texts={texts} /> : <TutorialPage />;
}
