import { StyleSheet } from 'react-native';
import { Icon, Image, type PictureSource, PlatformView, Tooltip, Typography } from '@/components/MD';
import { openLink } from '@/links';

interface SocialIconProps {
  /** A link's glyph stands for the networks that have none. */
  image?: PictureSource;
  /** The network's; its mark alone would not tell it. */
  name: string;
  link: string;
}

/** Leads to somebody's page in a social network. */
export function SocialIcon({ image, name, link }: SocialIconProps) {
  return (
    <Tooltip title={name || link} onPress={() => openLink(link)}>
      <PlatformView role="img" aria-label={`immagine social ${name}`} style={styles.link}>
        {image ? (
          <Image src={image} width={22} height={22} resizeMode="contain" />
        ) : (
          <Icon name="link" fontSize={22} />
        )}
        <Typography variant="h8" uppercase>
          {name}
        </Typography>
      </PlatformView>
    </Tooltip>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 30 },
});
