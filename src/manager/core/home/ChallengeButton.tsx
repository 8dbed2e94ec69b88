/*
 * Draws a card for one event: a header with the event's title, a strip with the pictures of its
 * ground and creator, and a full-width button that names the event's expert. The component keeps
 * no state and fetches nothing. The event comes in as a prop, and a press goes straight to the
 * caller's onSfidaClicked, so where it leads is decided outside.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Button, Image, PlatformView, rgba, SummaryViewHeader, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { BRVEvent } from '@/store/records/game';
import { BackPicture } from '../../shared/BackPicture';

interface ChallengeButtonProps {
  event: BRVEvent;
  onSfidaClicked: () => void;
}

/**
 * Both ends of the shade are made from this one colour, at alpha 0 and 0.9, so the fade changes in
 * opacity and not in hue.
 */
const ground = theme.palette.background.general_color;

/** Invites to the special event. */
export function ChallengeButton({ event, onSfidaClicked }: ChallengeButtonProps) {
  return (
    <PlatformView style={styles.card}>
      <BackPicture src={assets.background.event_background} />
      <View px={1.5} py={1}>
        <SummaryViewHeader
          size="small"
          icon={assets.icons.light.calendar}
          iconType="image"
          title={`${translation.t('special_event_title')}: ${event.title}`}
        />
      </View>
      <PlatformView style={styles.strip}>
        <PlatformView style={styles.stadium}>
          <Image src={event.brvInfo.userItem.url} newLibrary width={250} height={180} resizeMode="contain" />
        </PlatformView>
        <PlatformView style={styles.creator}>
          <Image src={event.image} newLibrary width={150} height={150} resizeMode="contain" />
        </PlatformView>
        <LinearGradient
          colors={[rgba(ground, 0), rgba(ground, 0.9)]}
          style={styles.shade}
          pointerEvents="none"
        />
      </PlatformView>
      <View p={1}>
        <Button color="contrast" size="medium" fullWidth onClick={onSfidaClicked} testID="challenge-event">
          {`${translation.t('challenge_label')} ${event.expert.name}`}
        </Button>
      </View>
    </PlatformView>
  );
}

/**
 * The strip is 105 high but its pictures are 180 and 150, so they run on below it, to 160 and 140.
 * The shade starts at 45 (105 + 60 - 120) and ends at 165, past both of them. Change these numbers
 * together, or a picture's lower edge shows under the fade.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: rgba('white', 0.2),
    overflow: 'hidden',
  },
  strip: { height: 105 },
  stadium: { position: 'absolute', left: -20, top: -20 },
  creator: { position: 'absolute', right: 0, top: -10 },
  shade: { position: 'absolute', left: 0, right: 0, bottom: -60, height: 120 },
});
