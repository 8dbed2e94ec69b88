import { assets } from '@/assets';
import { Button, Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';

interface HeaderSimulationProps {
  onComplete: () => void;
  isCompleting: boolean;
  /** Why the last completion has changed nothing. */
  unchanged?: TextKey;
}

export function HeaderSimulation({ onComplete, isCompleting, unchanged }: HeaderSimulationProps) {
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
        loading={isCompleting}
        onClick={onComplete}
        testID="complete-squad"
      >
        {translation.t('auto_completion_upperC_btn')}
      </Button>
      {unchanged ? (
        <Typography role="status" align="center">
          {translation.t(unchanged)}
        </Typography>
      ) : null}
    </View>
  );
}
