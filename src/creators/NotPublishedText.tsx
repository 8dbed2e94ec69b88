import { Typography } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import type { Expert } from '@/store/records/creators';

/** Within a text: the creator has no strategy that can be opened. */
export function NotPublishedText({ creator: { name } }: { creator: Pick<Expert, 'name'> }) {
  return (
    <RichText
      text={translation.t('auction_not_available_description', { name })}
      tags={{ highlight: <Typography variant="inherit" weight="700" color="contrast" /> }}
    />
  );
}
