import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { theme } from '../theme/theme';

type CircularProgressProps = Omit<ActivityIndicatorProps, 'style'>;

export function CircularProgress({
  size = 20,
  color = theme.palette.text.secondary,
  ...indicatorProps
}: CircularProgressProps) {
  return <ActivityIndicator {...indicatorProps} size={size} color={color} />;
}
