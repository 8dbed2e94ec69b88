import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Button, Dialog, Typography, useCloseThen, View } from '@/components/MD';
import { translation } from '@/i18n';

/** In place of the room, for who has no strategy yet. It opens when there is one. */
export function NoStrategy() {
  const { navigate } = useNavigation();
  const [isOpen, setIsOpen] = useState(true);
  const { closeThen, onGone } = useCloseThen(() => setIsOpen(false));
  const createStrategy = () =>
    navigate('Crea Nuova Strategia', { from: 'Asta', createStrategyBtn: true, importFromCreator: true });
  const texts = {
    title: translation.t('no_strategy_text'),
    text: translation.t('auction_strategy_info_text'),
    action: translation.t('go_to_create_strategy_label'),
  };
  return (
    <View flex1 centerCenter spacing={2} px={3}>
      <Typography variant="h5" align="center">
        {texts.title}
      </Typography>
      <Typography align="center">{texts.text}</Typography>
      <Button onClick={createStrategy} testID="no-strategy-create">
        {texts.action}
      </Button>
      <Dialog
        open={isOpen}
        onClose={() => setIsOpen(false)}
        onGone={onGone}
        title={texts.title}
        text={texts.text}
        hideCloseButton
        actionButtonText={texts.action}
        actionClick={() => closeThen(createStrategy)}
        testID="no-strategy"
      />
    </View>
  );
}
