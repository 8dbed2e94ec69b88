import { Typography, type TypographyProps, View } from '@/components/MD';

interface TextLinkProps extends Omit<TypographyProps, 'onPress'> {
  onClick: () => void;
}

/** A text that can be pressed, with room for a thumb. A button by its role: browsers follow links to addresses only. */
export function TextLink({ onClick, testID, ...text }: TextLinkProps) {
  return (
    <View clickable onClick={onClick} role="button" testID={testID} minHeight={44} centerCenter>
      <Typography color="white" underline align="center" {...text} />
    </View>
  );
}
