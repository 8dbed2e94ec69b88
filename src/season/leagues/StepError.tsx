/*
 * Shows its text centred as an alert, or nothing when that is undefined or empty.
 */
import { Typography, theme } from '@/components/MD';

export function StepError({ children }: { children?: string }) {
  return children ? (
    <Typography role="alert" align="center" color={theme.palette.error.focus}>
      {children}
    </Typography>
  ) : null;
}
