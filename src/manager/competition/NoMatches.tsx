import { NothingHere } from '@/components/layout/NothingHere';
import { translation } from '@/i18n';

/** For somebody who has played none. */
export const NoMatches = () => <NothingHere of="match" text={translation.t('no_match_label')} />;
