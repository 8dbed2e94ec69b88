import { Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';

export function FailureText() {
  return (
    <Typography role="alert" align="center" color={theme.palette.error.focus}>
      {translation.t('action_failed_text')}
    </Typography>
  );
}
