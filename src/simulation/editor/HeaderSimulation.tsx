import { assets } from '@/assets';
import { Button, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

export function HeaderSimulation({ onComplete }: { onComplete: () => void }) {
  return (
    <View spacing={1.5} pt={1.5}>
      <Typography variant="h5" align="center" role="heading">
        {translation.t('auction_simulation_and_budget')}
      </Typography>
      <Typography color="textSecondary" align="center">
        {translation.t('simulation_screen_description_mobile')}
      </Typography>
      <Button
        fullWidth
        color="secondary"
        iconType="image"
        startIcon={assets.icons.light.sync_player}
        iconSize={18}
        onClick={onComplete}
        testID="complete-squad"
      >
        {translation.t('auto_completion_upperC_btn')}
      </Button>
    </View>
  );
}
