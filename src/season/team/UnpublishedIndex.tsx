import { NothingHere } from '@/components/layout/NothingHere';
import { View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { ISSelector } from '../ISSelector';

interface UnpublishedIndexProps {
  /** The page has the chips of the indexes already. */
  hasChips: boolean;
}

/** In place of the pitch, for whoever follows a creator without any scores for the next match day. */
export function UnpublishedIndex({ hasChips }: UnpublishedIndexProps) {
  const { name } = useAppSelector(({ season }) => season.selectedIS);
  return (
    <View spacing={2} pb={2} testID="unpublished-index">
      <NothingHere of="match" text={translation.t('index_not_published_text', { name })} top={24} />
      {hasChips ? null : <ISSelector showLabel={false} />}
    </View>
  );
}
