/*
 * Draws one entry of the introduction: a heading and a rich text, with the picture in the height
 * that they leave. The entry's flags decide how the picture is fitted and whether it casts a
 * shadow.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, Typography, useViewport, View } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import { BackPicture } from '../../shared/BackPicture';
import type { IntroductionPage } from './onboardingPages';

/** In px. */
const NARROW = 400;

/** One page of what awaits a new manager. */
export function Introduction({ title, text, tags, picture, isCover, hasShadow }: IntroductionPage) {
  // The limit itself counts as wide: a viewport of 399 gets the `h5` heading and text of 16, one
  // of 400 gets `h4` and 18.
  const isNarrow = useViewport().width < NARROW;
  return (
    <View flex1 spacing={2}>
      <View alignItems="center" spacing={1} px={2}>
        <Typography variant={isNarrow ? 'h5' : 'h4'} uppercase align="center" role="heading">
          {translation.t(title)}
        </Typography>
        <Typography fontSize={isNarrow ? 16 : 18} color="textSecondary" align="center">
          <RichText text={text} tags={tags} />
        </Typography>
      </View>
      <PlatformView style={[styles.picture, isCover && styles.cover, hasShadow && styles.shadow]}>
        <BackPicture src={picture} resizeMode={isCover ? 'cover' : 'contain'} />
      </PlatformView>
    </View>
  );
}

/**
 * `flex: 1` gives the picture the remaining height, which `cover` caps at 500; what reaches past
 * the box is cut off.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, overflow: 'hidden' },
  cover: { maxHeight: 500 },
  shadow: { filter: 'drop-shadow(2px 2px 10px rgba(0, 0, 0, 0.5))' },
});
