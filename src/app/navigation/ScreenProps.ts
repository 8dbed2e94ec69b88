import type { AppScreenName, AppScreenProps } from '@/navigation';

/** What the stack gives to a screen, whichever it is. */
export type ScreenProps = Pick<AppScreenProps<AppScreenName>, 'navigation' | 'route'>;
