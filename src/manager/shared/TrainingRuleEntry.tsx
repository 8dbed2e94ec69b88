import { Icon, type PictureSource, Typography, View } from '@/components/MD';
import { RichText, type TextKey, translation } from '@/i18n';

interface TrainingRuleEntryProps {
  icon: PictureSource;
  /** With runs such as "<highlight>crediti</highlight>" and "<dark>così</dark>". */
  textKey?: TextKey;
  values?: Record<string, unknown>;
  /** Behind the other one. */
  text?: string;
  color?: string;
  highlightColor?: string;
  /** In units of 8 px. */
  spacing?: number;
}

/** One rule of the game, behind its icon. */
export function TrainingRuleEntry({
  icon,
  textKey,
  values,
  text,
  color = 'textSecondary',
  highlightColor = 'warning',
  spacing = 2,
}: TrainingRuleEntryProps) {
  const tags = {
    highlight: <Typography weight={700} color={highlightColor} />,
    dark: <Typography color="textSecondary" />,
  };
  return (
    <View direction="row" alignItems="center" spacing={spacing}>
      <Icon src={icon} fontSize={20} />
      <View flex={1}>
        <Typography color={color}>
          {textKey ? <RichText text={translation.t(textKey, values)} tags={tags} /> : null}
          {text}
        </Typography>
      </View>
    </View>
  );
}
