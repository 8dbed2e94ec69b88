/*
 * Shows the platform's spinner with a translated label that callers may replace, since their props
 * are spread after it; size and colour have defaults.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { translation } from '@/i18n';
import { theme } from '../theme/theme';

type CircularProgressProps = Omit<ActivityIndicatorProps, 'style'>;

export function CircularProgress({
  size = 20,
  color = theme.palette.text.secondary,
  ...indicatorProps
}: CircularProgressProps) {
  return (
    <ActivityIndicator
      aria-label={translation.t('loading_label')}
      {...indicatorProps}
      size={size}
      color={color}
    />
  );
}
