import { format } from 'date-fns/format';
import { Icon, IconButton, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { HistoryRow } from './historyRows';

interface HistoryRowProps {
  row: HistoryRow;
  /** Takes the purchase back; absent for those who may not. */
  onClick?: () => void;
}

export function StoricoPlayerPurchase({ row, onClick }: HistoryRowProps) {
  const { purchase_id, time, playerName, teamName, price } = row;
  return (
    <View
      direction="row"
      alignItems="center"
      spacing={1}
      py={1}
      minHeight={60}
      testID={`history-${purchase_id}`}
    >
      <View flex={1}>
        <Typography>
          {time ? `${format(time, 'HH:mm')} ` : ''}
          <Strong>{playerName}</Strong>
        </Typography>
        {teamName ? (
          <Typography>
            {translation.t('player_purchased_from')} <Strong>{teamName}</Strong> a <Strong>{price}</Strong>
          </Typography>
        ) : (
          <Typography color="textSecondary">{translation.t('not_purchased_label')}</Typography>
        )}
      </View>
      {onClick ? (
        <IconButton
          backgroundColor={null}
          p={1}
          onClick={onClick}
          aria-label={`${translation.t('remove_purchase_label')}: ${playerName}`}
          testID={`history-delete-${purchase_id}`}
        >
          <Icon name="delete" fontSize="medium" />
        </IconButton>
      ) : null}
    </View>
  );
}

const Strong = ({ children }: { children: string | number }) => (
  <Typography variant="inherit" weight={900}>
    {children}
  </Typography>
);
