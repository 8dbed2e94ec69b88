import { Typography, theme } from '@/components/MD';

/** Nothing while there is no error. */
export function ErrorText({ children }: { children: string | undefined }) {
  if (!children) return null;
  return (
    <Typography color={theme.palette.error.focus} align="center" role="alert" testID="signin-error">
      {children}
    </Typography>
  );
}
