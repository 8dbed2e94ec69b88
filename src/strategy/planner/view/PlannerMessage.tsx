/*
 * Centres an optional line of text above one button, both given as translation keys; without a
 * text the button stands alone.
 */
import { Button, Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';

interface PlannerMessageProps {
  text?: TextKey;
  button: TextKey;
  onPress: () => void;
}

/** In place of the planner, with the way on. */
export function PlannerMessage({ text, button, onPress }: PlannerMessageProps) {
  return (
    <View flex={1} centerCenter spacing={2} px={4}>
      {text ? <Typography align="center">{translation.t(text)}</Typography> : null}
      <Button color="primary" onClick={onPress}>
        {translation.t(button)}
      </Button>
    </View>
  );
}
