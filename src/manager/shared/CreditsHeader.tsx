/*
 * Puts a page's title and its daily count on the left and a `CreditsCounter` on the right. Props
 * that are renamed or get another default here are taken out by name; the others travel in
 * `figure` to the counter untouched.
 */
import { assets } from '@/assets';
import { Icon, type PictureSource, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { CreditsCounter, type CreditsFigureProps } from './CreditsCounter';

interface CreditsHeaderProps extends CreditsFigureProps {
  /**
   * Without it the heading's icon is left out, too.
   */
  title?: string;
  icon?: PictureSource;
  /** How many of the `totalDrops` operations are left today. */
  dailyDrops?: number;
  /**
   * Needed whenever `dailyDrops` is given, as both are printed in one text.
   */
  totalDrops?: number;
  dailyDropsLabel?: string;
  showCredits?: boolean;
  /**
   * Has a name of its own because `title` is the page's heading here. Left undefined, it lets the
   * default of `CreditsCounter` apply; the same goes for the icon and its size.
   */
  creditsTitle?: string;
  creditsIcon?: PictureSource;
  creditsIconSize?: number;
}

/** What a page is about and how much can still be done on it, beside the manager's credits. */
export function CreditsHeader({
  title,
  icon = assets.icons.light.sync_player,
  dailyDrops,
  totalDrops,
  dailyDropsLabel = translation.t('daily_drops_label'),
  showCredits = true,
  creditsTitle,
  creditsIcon,
  creditsIconSize,
  differenceWeight = 900,
  containerBackgroundColor = 'secondary',
  ...figure
}: CreditsHeaderProps) {
  // Only undefined hides the daily count: with 0 of 5 left, the row still says 0/5. `figure` is
  // spread first, so the props named after it take precedence.
  return (
    <View direction="row" maxWidth="100%" px={2} spacing={1} alignItems="center" justify="space-between">
      <View spacing={0.5} flexShrink>
        {title ? (
          <View direction="row" alignItems="center" spacing={1}>
            <Icon src={icon} fontSize={20} />
            <Typography variant="h5">{title}</Typography>
          </View>
        ) : null}
        {dailyDrops === undefined ? null : (
          <View direction="row" alignItems="center" spacing={0.5} wrap>
            <Typography variant="body2" color="textSecondary">
              {dailyDropsLabel}
            </Typography>
            <Typography variant="h7" weight={900} color="warning" testID="daily-drops">
              {`${dailyDrops}/${totalDrops}`}
            </Typography>
          </View>
        )}
      </View>
      {showCredits ? (
        <CreditsCounter
          {...figure}
          title={creditsTitle}
          icon={creditsIcon}
          iconSize={creditsIconSize}
          differenceWeight={differenceWeight}
          containerBackgroundColor={containerBackgroundColor}
        />
      ) : null}
    </View>
  );
}
