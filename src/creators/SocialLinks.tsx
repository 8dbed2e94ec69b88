/*
 * Lays out a creator's social pages in a wrapping row, with the picture that `pictureAt` finds
 * under each network's name.
 */
import { assets, pictureAt } from '@/assets';
import { View } from '@/components/MD';
import type { Expert } from '@/store/records/creators';
import { SocialIcon } from './SocialIcon';

/** A creator's pages elsewhere. */
export function SocialLinks({ socials }: Pick<Expert, 'socials'>) {
  return (
    <View direction="row" wrap spacing={2}>
      {socials?.map((social) => {
        // Entries that are empty or have no link are skipped.
        if (!social?.link) return null;
        const { name, link } = social;
        const image = pictureAt(assets.icons.social.light, name);
        return <SocialIcon key={`${name} ${link}`} image={image} name={name} link={link} />;
      })}
    </View>
  );
}
