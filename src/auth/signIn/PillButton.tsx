import { Button, type ButtonProps, CircularProgress, radiusOf, View } from '@/components/MD';

const HEIGHT = 47;

/** As wide as the page. A spinner stands in its place while `busy`. */
export function PillButton({ busy = false, ...button }: ButtonProps & { busy?: boolean }) {
  if (busy) {
    return (
      <View centerCenter minHeight={HEIGHT}>
        <CircularProgress size="small" />
      </View>
    );
  }
  return <Button {...button} size="large" fullWidth borderRadius={radiusOf(HEIGHT / 2)} />;
}
