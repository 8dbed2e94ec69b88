import type { Picture } from '@/assets';
import { Icon, SummaryViewHeader, Typography, type TypographyProps, View } from '@/components/MD';
import { RichText, type TextKey, translation } from '@/i18n';

interface StripHeadingProps {
  icon: Picture;
  /** A text's key, with a highlighted word. */
  title: TextKey;
  highlight: TypographyProps['color'];
  onClick: () => void;
  testID: string;
}

/** Above a row that scrolls sideways: it leads to the page of all that is in there. */
export function StripHeading({ icon, title, highlight, onClick, testID }: StripHeadingProps) {
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      direction="row"
      alignItems="center"
      spacing={0.5}
      flexShrink
      minHeight={44}
      testID={testID}
    >
      <SummaryViewHeader
        size="large"
        icon={icon}
        borderBottom="none"
        capitalizeSummaryText
        title={
          <RichText
            text={translation.t(title)}
            tags={{ highlight: <Typography variant="h6" color={highlight} /> }}
          />
        }
      />
      <Icon name="chevron_right" fontSize={22} />
    </View>
  );
}
