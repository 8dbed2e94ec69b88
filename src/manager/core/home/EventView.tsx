/*
 * Stacks layers over the stadium film in a box of fixed height: the event's picture, its day and
 * expert, a prize plate, and the button that leads to the choice of a creator. The event comes
 * from its own hook, whereas canDraw comes from the parent, so the button can be there before or
 * without an event. Without either, the film is all there is.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { useGetEvent } from '@/api/game/hooks';
import { usePageTop } from '@/components/layout/pageTop';
import { Image, PlatformView, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { VideoHome } from './VideoHome';

/** Before the week's creator is drawn: the stadium film, the special event, and the way to the draw. */
export function EventView({ canDraw }: { canDraw: boolean }) {
  const navigation = useNavigation();
  // The texts, the prize plate and the draw button are placed relative to this, so they move down
  // together. With a top of 40 the texts stand at 115, the button at 215, and the plate at 164
  // when there is a button to make room for, or at 200 when there is none.
  const top = usePageTop();
  // Each layer that needs the event checks for it. The plate also asks for prize_url, so an event
  // without a prize picture shows neither of the prize texts.
  const [event] = useGetEvent(undefined);
  return (
    <PlatformView style={styles.box}>
      <VideoHome />
      {event ? (
        <>
          <PlatformView style={styles.image}>
            <Image src={event.image} newLibrary width={200} height={280} resizeMode="contain" />
          </PlatformView>
          <PlatformView style={[styles.texts, { top: top + 75 }]}>
            <Typography fontSize={13} color="textSecondary" align="center">
              {translation.t('special_event_label', { day: event.day })}
            </Typography>
            <Typography variant="h4" color={theme.palette.warning.focus} weight={900} align="center" noWrap>
              {event.expert.name}
            </Typography>
          </PlatformView>
        </>
      ) : null}
      {event?.prize_url ? (
        <PlatformView style={[styles.prize, { top: top + (canDraw ? 124 : 160) }]}>
          <Typography fontSize={12} color="#111">
            {event.prize_text}
          </Typography>
          <Typography fontSize={13} weight={900} color="#111">
            {event.prize_text_secondary}
          </Typography>
          <PlatformView style={styles.prizePicture}>
            <Image src={event.prize_url} newLibrary width={100} height={100} resizeMode="contain" />
          </PlatformView>
        </PlatformView>
      ) : null}
      {canDraw ? (
        <View alignItems="center" style={[styles.draw, { top: top + 175 }]}>
          <Pressable
            role="button"
            onPress={() => navigation.navigate('Scegli Creator')}
            testID="draw-creator"
            style={styles.button}
          >
            <Typography variant="h7" uppercase noWrap>
              {translation.t('extract_creator_title')}
            </Typography>
          </Pressable>
        </View>
      ) : null}
    </PlatformView>
  );
}

/**
 * The prize picture is 100 wide and hangs 50 over the plate's right edge, so it covers the other
 * 50 of the plate; the right padding of 52 keeps the texts clear of it. The plate's own right of
 * 60 leaves 10 between the picture, before its tilt, and the edge of the box.
 */
const styles = StyleSheet.create({
  box: { height: 326 },
  image: { position: 'absolute', left: -30, bottom: 40, opacity: 0.9 },
  texts: { position: 'absolute', left: 16, right: 16 },
  prize: {
    position: 'absolute',
    right: 60,
    maxWidth: 230,
    paddingVertical: 6,
    paddingLeft: 12,
    paddingRight: 52,
    borderRadius: 8,
    backgroundColor: '#E3BD4A',
  },
  prizePicture: { position: 'absolute', right: -50, top: -28, transform: [{ rotate: '6deg' }] },
  /** Above the plate on which the duel stands. */
  draw: { position: 'absolute', left: 0, right: 0 },
  button: {
    width: 230,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: '#03A9F4',
    backgroundColor: '#111E43',
    boxShadow: '0px 0px 12px #03A9F4',
  },
});
