import { Typography, theme } from '@/components/MD';

/** Why something could not be done, where the person has asked for it. */
export function FailureLine({ children }: { children?: string }) {
  return children ? (
    <Typography role="alert" align="center" color={theme.palette.error.focus}>
      {children}
    </Typography>
  ) : null;
}
