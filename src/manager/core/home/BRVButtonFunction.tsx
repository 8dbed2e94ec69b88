import { Pressable, StyleSheet } from 'react-native';
import { type PictureSource, PlatformView, rgba, Typography } from '@/components/MD';
import { BackPicture } from '../../shared/BackPicture';
import { useIsNarrow } from '../../shared/useIsNarrow';

interface BRVButtonFunctionProps {
  title: string;
  image: PictureSource;
  onClick: () => void;
  testID: string;
}

/** Leads to one of the game's pages. */
export function BRVButtonFunction({ title, image, onClick, testID }: BRVButtonFunctionProps) {
  const fontSize = useIsNarrow() ? 10 : 12;
  return (
    <Pressable onPress={onClick} role="button" testID={testID} style={styles.tile}>
      <BackPicture src={image} />
      <PlatformView style={styles.label}>
        <Typography variant="h8" weight={400} fontSize={fontSize} uppercase align="center" maxLines={2}>
          {title}
        </Typography>
      </PlatformView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    height: 85,
    justifyContent: 'flex-end',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: rgba('white', 0.3),
    overflow: 'hidden',
  },
  label: { paddingVertical: 4, paddingHorizontal: 2, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
