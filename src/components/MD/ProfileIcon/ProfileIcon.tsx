import { settings } from '@/settings';
import { Image } from '../Image/Image';
import { getRandomGradient } from '../statisticColors/getRandomGradient';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';
import { View } from '../View/View';

interface ProfileIconProps {
  name?: string | null;
  image?: string | null;
  /** In px. */
  size?: number;
}

/** What accounts without a picture of their own have. */
const NO_PICTURE = `${settings.siteUrl}/assets/thumbnails/user.png`;

/** A person's picture, or the first two letters of the name. */
export function ProfileIcon({ name, image, size = 40 }: ProfileIconProps) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  if (image && image !== NO_PICTURE) return <Image src={image} width={size} height={size} style={circle} />;

  const [first = '', second = ''] = name ?? '';
  return (
    <View
      centerCenter
      // The name usually stands beside it.
      aria-hidden
      backgroundColor={theme.palette.background.tertiary}
      gradient={getRandomGradient(name)}
      style={{ width: size, height: size }}
      borderRadius={size}
    >
      <Typography variant="h7">{(first + second).toUpperCase()}</Typography>
    </View>
  );
}
