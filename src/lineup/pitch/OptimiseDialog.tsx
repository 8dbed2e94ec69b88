import { Button, Dialog, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import type { LineupCriterion } from '../best/LineupPlayer';

interface OptimiseDialogProps {
  open: boolean;
  onClose: () => void;
  onChoose: (criterion: LineupCriterion) => void;
}

const choices: readonly [LineupCriterion, TextKey][] = [
  ['is', 'playability_index_btn'],
  ['fmv', 'fantasy_rating_title'],
  ['mv', 'average_rating_short'],
  ['fmv_5', 'fantasy_rating_last_5'],
  ['mv_5', 'average_rating_last_5'],
];

/** Asks by what the best module is to be found. */
export function OptimiseDialog({ open, onClose, onChoose }: OptimiseDialogProps) {
  return (
    <Dialog
      open={open}
      onClose={onClose}
      title={translation.t('optimize_formation_label')}
      subTitle={translation.t('choose_optimization_value_text')}
      hideXClose
      noActions
    >
      <View spacing={1} fullWidth>
        {choices.map(([criterion, text]) => (
          <Button
            key={criterion}
            size="large"
            fullWidth
            uppercase={false}
            onClick={() => onChoose(criterion)}
          >
            {translation.t(text)}
          </Button>
        ))}
      </View>
    </Dialog>
  );
}
