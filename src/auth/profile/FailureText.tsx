import { Typography, theme } from '@/components/MD';

/** Nothing while nothing has failed. */
export function FailureText({ children }: { children: string | undefined }) {
  return children ? (
    <Typography role="alert" align="center" color={theme.palette.error.focus}>
      {children}
    </Typography>
  ) : null;
}
