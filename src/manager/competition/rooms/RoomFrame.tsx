import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { PrizeRoom } from '@/api/game/challenges';
import { MainLayout } from '@/components/layout/MainLayout';
import { Image, PlatformView, readableWidth, rgba, Typography, theme, View } from '@/components/MD';
import { serverText } from '@/i18n';
import { roomColor } from './roomColor';

const page = theme.palette.background.general_color;
const fade = [rgba(page, 0), page] as const;

/** Under the room's name its prize stands behind whatever is told about it. */
export function RoomFrame({ room, children }: { room: PrizeRoom; children: ReactNode }) {
  const navigation = useNavigation();
  const window = useWindowDimensions();
  const width = readableWidth(window.width);
  const prizeEnd = Math.min(1, width / window.height);
  const [firstPrize] = room.prizes;
  return (
    <MainLayout
      navigation={navigation}
      backgroundImage={room.image_url}
      bgGradient={[rgba(page, 0.2), page, page]}
      gradientLocations={[0, 0.5, 1]}
    >
      <View direction="row" centerCenter spacing={1} px={1} minHeight={40} backgroundColor={roomColor(room)}>
        {firstPrize ? (
          <Image src={firstPrize.image_url} newLibrary width={30} height={30} resizeMode="contain" />
        ) : null}
        <View flexShrink>
          <Typography variant="h7" color="black" uppercase noWrap role="heading">
            {serverText(room.name)}
          </Typography>
        </View>
      </View>
      <PlatformView style={styles.body}>
        <PlatformView style={[styles.prize, { height: window.height / 2 }]} pointerEvents="none">
          <Image
            src={room.image_prize_url}
            newLibrary
            width={width}
            height={width / 2}
            resizeMode="contain"
          />
          <LinearGradient
            colors={fade}
            locations={[0.6 * prizeEnd, prizeEnd]}
            style={StyleSheet.absoluteFill}
          />
        </PlatformView>
        {children}
      </PlatformView>
    </MainLayout>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  prize: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
});
