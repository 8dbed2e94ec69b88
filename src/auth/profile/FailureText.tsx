import { failureText, Typography, theme } from '@/components/MD';

interface FailureTextProps {
  /** What the action was rejected with. */
  reason?: unknown;
}

export function FailureText({ reason }: FailureTextProps) {
  return (
    <Typography role="alert" align="center" color={theme.palette.error.focus}>
      {failureText(reason)}
    </Typography>
  );
}
