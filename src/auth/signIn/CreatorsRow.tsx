import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { useGetExpertsSmall } from '@/api/main/hooks';
import { Image, LazyLoading, Typography, View } from '@/components/MD';

const COLUMN = 90;
const PICTURE = 70;

/** Slides to its end and back for as long as it is there. */
export function CreatorsRow() {
  const [creators = []] = useGetExpertsSmall();
  const { width } = useWindowDimensions();
  const slide = {
    from: { transform: [{ translateX: 0 }] },
    to: { transform: [{ translateX: width - COLUMN * creators.length }] },
  };
  return (
    <View minHeight={PICTURE + 20} style={{ width }}>
      <LazyLoading ready={creators.length > 0}>
        <Animated.View style={[styles.row, { animationName: slide }]}>
          {creators.map(({ name, profile_image }) => (
            <View key={name} alignItems="center" spacing={0.5} style={styles.column}>
              <View overflowHidden style={styles.picture}>
                <Image src={profile_image} width="100%" height="100%" />
              </View>
              <Typography variant="h8" fontSize={9} noWrap>
                {name}
              </Typography>
            </View>
          ))}
        </Animated.View>
      </LazyLoading>
    </View>
  );
}

const styles = {
  ...StyleSheet.create({
    column: { width: COLUMN },
    picture: {
      width: PICTURE,
      height: PICTURE,
      borderRadius: PICTURE / 2,
      borderWidth: 2,
      borderColor: 'white',
      backgroundColor: 'white',
    },
  }),
  row: {
    flexDirection: 'row',
    animationDuration: '20s',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
} as const;
