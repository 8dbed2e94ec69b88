import { Image, radiusOf, Typography, View } from '@/components/MD';
import type { AuthUser } from '@/store/slices/auth';

const SIZE = 100;

/** The person's picture, or the e-mail's first letter. */
export function ProfilePicture({ user: { image, email } }: { user: AuthUser }) {
  if (image) return <Image src={image} height={SIZE} style={styles.picture} />;
  return (
    <View centerCenter backgroundColor="info" style={styles.letter}>
      <Typography fontSize={50} uppercase>
        {email.charAt(0)}
      </Typography>
    </View>
  );
}

const styles = {
  picture: { borderRadius: SIZE / 2, borderWidth: 2, borderColor: 'white' },
  letter: { width: SIZE, height: SIZE, borderRadius: radiusOf(SIZE / 2) },
};
