/*
 * Shows the save button with a countdown to the deadline, or a text in its place once that has
 * passed. The parent decides about the lateness and does the saving; the deadline read here only
 * feeds the countdown.
 */
import { Button, MatchCountDown, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

interface SaveLineupButtonProps {
  /** The day's first match has begun. */
  isTooLate: boolean;
  isSaving: boolean;
  /**
   * Has no effect once it is too late, as there is no button then.
   */
  disabled: boolean;
  onClick: () => void;
}

/** Says how long the lineup can be saved, or that it is too late. */
export function SaveLineupButton({ isTooLate, isSaving, disabled, onClick }: SaveLineupButtonProps) {
  const deadline = useAppSelector(({ matches }) => matches.currentDay?.end_current_transfer_market);
  const color = theme.palette.text.oppositeSecondary;
  // Comes before `isSaving`: a save still running at the deadline loses its loading button to the
  // text.
  if (isTooLate) {
    return (
      <View centerCenter minHeight={48}>
        <Typography color="textSecondary" align="center">
          {translation.t('lineup_too_late_text')}
        </Typography>
      </View>
    );
  }
  // With no deadline known the label stands alone in the middle.
  return (
    <Button
      color="contrast"
      size="large"
      fullWidth
      loading={isSaving}
      disabled={disabled}
      onClick={onClick}
      testID="save-formation-LV"
    >
      <View direction="row" alignItems="center" justify={deadline ? 'flex-end' : 'center'} spacing={1} flex1>
        <Typography variant="h6" color={color} noWrap>
          {translation.t('save_formation_btn')}
        </Typography>
        {deadline ? <MatchCountDown date={deadline} variant="h7" minWidth={18} textColor={color} /> : null}
      </View>
    </Button>
  );
}
