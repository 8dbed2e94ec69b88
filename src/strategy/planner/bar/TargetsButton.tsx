/*
 * A pill-shaped toggle for the targets filter. It holds no state: isActive sets both its colours
 * and the pressed state given to accessibility, and the caller flips the filter in onPress.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon, pressedState, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { CIRCLE } from './barStyles';

interface TargetsButtonProps {
  isActive: boolean;
  onPress: () => void;
}

export function TargetsButton({ isActive, onPress }: TargetsButtonProps) {
  const { secondary } = theme.palette.background;
  // Ground and ink trade places when active, so the star and the label stay readable on either
  // ground.
  const [ground, ink] = isActive ? ['white', secondary] : [secondary, 'white'];
  return (
    <Pressable
      role="button"
      {...pressedState(isActive)}
      onPress={onPress}
      style={[styles.button, { backgroundColor: ground }]}
    >
      <Icon name="star" fontSize={18} color={ink} />
      <Typography variant="h7" color={ink}>
        {translation.t('objectives_label')}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: CIRCLE,
    paddingHorizontal: 14,
    borderRadius: CIRCLE / 2,
  },
});
