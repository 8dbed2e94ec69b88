import type { ReactNode } from 'react';
import { assets } from '@/assets';
import { Button, Image, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';

interface YoutuberRadioProps {
  headerTitle: string;
  /** The app's logo without one. */
  image?: string | null;
  /** When the creator last published something. */
  lastUpdate?: string;
  isLive?: boolean;
  /** Tells whether the creator is live, and offers to ask him then. */
  showLive?: boolean;
  buttonLiveOnClick?: () => void;
  /** When the person last asked him during a live, in ms. */
  lastRequest?: number;
  children: ReactNode;
  testID?: string;
}

/** In ms, between two questions to one creator during a live. */
const LIVE_PAUSE = 300_000;

/** Somebody to ask, with the ways to do so. */
export function YoutuberRadio({
  headerTitle,
  image,
  lastUpdate,
  isLive = false,
  showLive = false,
  buttonLiveOnClick,
  lastRequest,
  children,
  testID,
}: YoutuberRadioProps) {
  const { success, error, background } = theme.palette;
  const { t } = translation;
  return (
    <View
      alignItems="center"
      spacing={1.2}
      px={1}
      py={1.5}
      minHeight={140}
      borderRadius={theme.borders.borderRadius.card}
      backgroundColor={isLive ? rgba(success.main, 0.1) : 'secondary'}
      border={`solid 2px ${isLive ? success.main : rgba(background.opposite.strong, 0.3)}`}
      style={styles.card}
      testID={testID}
    >
      <Typography variant="body2" weight={700} color="textSecondary" align="center" uppercase noWrap>
        {headerTitle}
      </Typography>
      <View overflowHidden borderRadius={AVATAR} backgroundColor="#eee" style={styles.avatar}>
        <Image
          src={image ?? assets.logo.light.brivolo_logo}
          width={AVATAR}
          height={AVATAR}
          resizeMode="contain"
        />
      </View>
      {lastUpdate ? <LastUpdate date={lastUpdate} /> : null}
      {children}
      {showLive ? (
        <>
          <View direction="row" spacing={0.75} alignItems="center">
            <View borderRadius={5} backgroundColor={isLive ? success.focus : error.main} style={styles.dot} />
            <Typography variant="body3" uppercase>
              {t(isLive ? 'live_now_text' : 'offline_label')}
            </Typography>
          </View>
          <Button
            // A button decides once whether it is locked.
            key={`${isLive} ${lastRequest}`}
            {...cardButton}
            color="success"
            disabled={!isLive}
            withTimer={isLive && lastRequest !== undefined}
            startingWaitingTime={lastRequest}
            waitingMillis={LIVE_PAUSE}
            onClick={buttonLiveOnClick}
            testID={testID && `${testID}-live`}
          >
            {t('live_advice_label')}
          </Button>
        </>
      ) : null}
    </View>
  );
}

/** As "(aggiornata il 24/12)". */
function LastUpdate({ date }: { date: string }) {
  const updated = new Date(date);
  if (Number.isNaN(updated.getTime())) return null;
  const [day, month] = [updated.getDate(), updated.getMonth() + 1].map((part) =>
    String(part).padStart(2, '0'),
  );
  return (
    <Typography variant="body3" color="textSecondary" align="center">
      {`(${translation.t('youtube_radio_aggionata_text').trim()} ${day}/${month})`}
    </Typography>
  );
}

/** As narrow as the card asks, and high enough to hit one of two that stand close together. */
export const cardButton = { size: 'xs', height: 32, fullWidth: true } as const;

/** In px. */
const AVATAR = 50;

const styles = {
  card: { width: 150 },
  avatar: { width: AVATAR, height: AVATAR },
  dot: { width: 10, height: 10 },
};
