import { useState } from 'react';
import { Button, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { NoStrategyDialog, useCreateFirstStrategy } from '@/strategy/NoStrategyDialog';

/** In place of the room, for who has no strategy yet. It opens when there is one. */
export function RoomWithoutStrategy() {
  const [isOpen, setIsOpen] = useState(true);
  const createStrategy = useCreateFirstStrategy();
  return (
    <View flex1 centerCenter spacing={2} px={3}>
      <Typography variant="h5" align="center">
        {translation.t('no_strategy_text')}
      </Typography>
      <Typography align="center">{translation.t('auction_strategy_info_text')}</Typography>
      <Button onClick={createStrategy} testID="no-strategy-create">
        {translation.t('go_to_create_strategy_label')}
      </Button>
      <NoStrategyDialog open={isOpen} onClose={() => setIsOpen(false)} />
    </View>
  );
}
