import { Pressable, type ViewStyle } from 'react-native';

interface ChartTargetProps {
  /** What a screen reader says in place of the drawing. */
  label: string;
  onShow: () => void;
  /** In px of the chart. */
  place: Pick<ViewStyle, 'left' | 'top' | 'width' | 'height'>;
}

/** An invisible button over an element of a chart. */
export function ChartTarget({ label, onShow, place }: ChartTargetProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPressIn={onShow}
      onPress={onShow}
      style={[{ position: 'absolute' }, place]}
    />
  );
}
