import { Icon, Image, type PictureSource, PlatformView, Tooltip, View } from '@/components/MD';
import { openLink } from '@/links';

interface SocialIconProps {
  /** A link's glyph stands for the networks that have none. */
  image?: PictureSource;
  /** The network's. */
  name: string;
  link: string;
  /** In px. */
  size?: number;
}

/** Leads to somebody's page in a social network. */
export function SocialIcon({ image, name, link, size = 30 }: SocialIconProps) {
  return (
    <View centerCenter style={{ width: size, height: size }}>
      <Tooltip title={name || link} onPress={() => openLink(link)}>
        <PlatformView role="img" aria-label={`immagine social ${name}`}>
          {image ? (
            <Image src={image} width={25} height={25} resizeMode="contain" />
          ) : (
            <Icon name="link" fontSize={25} />
          )}
        </PlatformView>
      </Tooltip>
    </View>
  );
}
