import { type GlyphName, Icon, rgba, TextField, type TextFieldProps } from '@/components/MD';

interface EntryFieldProps extends Omit<TextFieldProps, 'icon' | 'onChange'> {
  icon: GlyphName;
  onChangeText: (text: string) => void;
}

/** The pill-shaped field of the sign-in pages. */
export function EntryField({ icon, onChangeText, ...field }: EntryFieldProps) {
  return (
    <TextField
      {...field}
      fullWidth
      margin="none"
      height={48}
      fontSize={16}
      borderRadius={12}
      icon={<Icon name={icon} fontSize={15} />}
      autoCapitalize="none"
      onChange={({ value }) => onChangeText(value)}
      sx={{ backgroundColor: rgba('white', 0.08) }}
    />
  );
}

export function EmailField(props: Omit<EntryFieldProps, 'icon'>) {
  return (
    <EntryField
      {...props}
      icon="email"
      keyboardType="email-address"
      textContentType="emailAddress"
      autoComplete="email"
    />
  );
}

interface PasswordFieldProps extends Omit<EntryFieldProps, 'icon'> {
  /** Lets a password manager make one up, in place of offering what it has stored. */
  isNew?: boolean;
}

export function PasswordField({ isNew = false, ...props }: PasswordFieldProps) {
  return (
    <EntryField
      {...props}
      icon="lock"
      secureTextEntry
      autoComplete={isNew ? 'new-password' : 'current-password'}
    />
  );
}
