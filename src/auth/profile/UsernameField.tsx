import { Input, Typography, theme, View } from '@/components/MD';
import type { useUsername } from './useUsername';

interface UsernameFieldProps {
  username: ReturnType<typeof useUsername>;
  placeholder: string;
  label?: string;
}

export function UsernameField({ username, ...field }: UsernameFieldProps) {
  const { text, change, checking, error } = username;
  return (
    <View fullWidth spacing={0.5}>
      <Input
        {...field}
        fullWidth
        height={48}
        fontSize={16}
        value={text}
        onChange={({ value }) => change(value)}
        loading={checking}
        borderColor={error && theme.palette.error.main}
        aria-invalid={Boolean(error)}
        autoCapitalize="none"
      />
      {/* Keeps its line while there is no error, so that nothing moves under the thumb. */}
      <View minHeight={16}>
        <Typography variant="body2" role="alert" color={theme.palette.error.focus}>
          {error}
        </Typography>
      </View>
    </View>
  );
}
