/*
 * Sets a translated label and a `PriceView` side by side, in the order that `reverse` asks for.
 */
import { PriceView, rgba, Typography, theme, View } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';

interface CreditsLeftProps {
  credits?: number;
  translationKey?: TextKey;
  /** The figure comes first. */
  reverse?: boolean;
}

/** How many credits somebody has, beside what they are. */
export function CreditsLeft({
  credits,
  translationKey = 'credits_remaining',
  reverse = false,
}: CreditsLeftProps) {
  // Made once, then rendered either before or after the figure.
  const label = (
    <Typography variant="body2" color="textSecondary">
      {translation.t(translationKey)}
    </Typography>
  );
  // Credits of -3 get the error colour. For 0, more, or none at all, the colour is undefined,
  // which leaves the choice to `PriceView`.
  return (
    <View direction="row" alignItems="center" spacing={1}>
      {reverse ? null : label}
      <View centerCenter borderRadius={1} minWidth={97} backgroundColor={rgba('white', 0.2)}>
        <PriceView
          price={credits}
          size={20}
          variant="h5"
          spacing={1}
          color={(credits ?? 0) < 0 ? theme.palette.error.focus : undefined}
        />
      </View>
      {reverse ? label : null}
    </View>
  );
}
