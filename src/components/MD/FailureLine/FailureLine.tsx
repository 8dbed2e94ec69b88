import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';

/** Why something could not be done, where the person has asked for it; nothing without a reason. */
export function FailureLine({ children }: { children?: string | false }) {
  return children ? (
    <Typography role="alert" align="center" color={theme.palette.error.focus}>
      {children}
    </Typography>
  ) : null;
}
