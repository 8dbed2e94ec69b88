import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Button, CircularProgress, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { JoinByLinkDialog } from '../JoinByLinkDialog';
import { useOwnAuctions } from '../useOwnAuctions';
import { StripHeading } from './StripHeading';
import { StripTile } from './StripTile';

/** The person's auctions, and the ways to a further one. */
export function AuctionsStrip({ from }: { from: string }) {
  const { navigate } = useNavigation();
  const { auctions, hasFailed, refetch } = useOwnAuctions();
  const [isJoining, setIsJoining] = useState(false);
  return (
    <View fullWidth>
      <View direction="row" alignItems="center" justify="space-between" px={2} pt={1}>
        <StripHeading
          icon={assets.icons.light.gavel}
          title="your_auctions_label_highlight"
          highlight={theme.palette.primary.focus}
          onClick={() => navigate('Aste')}
          testID="all-auctions"
        />
        <Button
          size="small"
          color="primary"
          gradient
          borderRadius={24}
          uppercase={false}
          startIcon="link"
          onClick={() => setIsJoining(true)}
          testID="join-with-link"
        >
          {translation.t('access_with_link')}
        </Button>
      </View>
      <View direction="row" scrollable px={2}>
        <StripTile
          label={translation.t('create_new_label')}
          icon="add"
          onClick={() => navigate('Crea Nuova Asta', { from })}
          testID="new-auction"
        />
        {auctions?.map(({ fantaleague_id, fantaleague_name = '' }) => (
          <StripTile
            key={fantaleague_id}
            label={fantaleague_name}
            icon="gavel"
            color="primary"
            onClick={() => navigate('Asta', { from, asta: fantaleague_id })}
            testID={`auction-${fantaleague_id}`}
          />
        ))}
        {auctions || hasFailed ? null : (
          <View centerCenter px={3}>
            <CircularProgress />
          </View>
        )}
      </View>
      {!auctions && hasFailed ? <LoadFailure onRetry={refetch} /> : null}
      <JoinByLinkDialog open={isJoining} onClose={() => setIsJoining(false)} />
    </View>
  );
}
