import { TextLink } from '@/components/layout/TextLink';
import { Typography, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';

interface SwitchLineProps {
  question: TextKey;
  answer: TextKey;
  uppercase?: boolean;
  onClick: () => void;
  testID: string;
}

/** Leads to the other way of having an account. */
export function SwitchLine({ question, answer, uppercase, onClick, testID }: SwitchLineProps) {
  return (
    <View direction="row" justify="center" alignItems="center" spacing={1}>
      <Typography>{translation.t(question)}</Typography>
      <TextLink
        color="contrast"
        underline={false}
        weight="bold"
        uppercase={uppercase}
        onClick={onClick}
        testID={testID}
      >
        {translation.t(answer)}
      </TextLink>
    </View>
  );
}
