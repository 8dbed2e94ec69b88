/*
 * Puts together the symbol of a statistic, in which an icon shrinks from 28 or 29 to 22 px as soon
 * as something stands beside it.
 */
import { Icon, Typography, theme, View } from '@/components/MD';
import type { StatisticEntry } from '@/players/catalogue/advancedStats';

interface StatsIconProps {
  item: StatisticEntry;
}

/** What stands for a statistic: a short text and up to two icons. */
export function StatsIcon({ item: { textIcon, textIconSmaller, icon, icon2 } }: StatsIconProps) {
  return (
    <View direction="row" centerCenter spacing={0.5}>
      {textIcon ? (
        <Typography variant={textIconSmaller ? 'h7' : 'h5'} color={strong}>
          {textIcon}
        </Typography>
      ) : null}
      <PictureOrGlyph icon={icon} size={icon2 || textIcon ? BESIDE_ANOTHER : 28} />
      <PictureOrGlyph icon={icon2} size={icon || textIcon ? BESIDE_ANOTHER : 29} />
    </View>
  );
}

function PictureOrGlyph({ icon, size }: { icon: StatisticEntry['icon']; size: number }) {
  if (!icon) return null;
  // A string names a glyph, which takes the colour of the text; anything else is the source of a
  // picture, which is given no colour.
  if (typeof icon === 'string') return <Icon name={icon} fontSize={size} color={strong} />;
  return <Icon src={icon} fontSize={size} />;
}

const { strong } = theme.palette.text;
/** In px. */
const BESIDE_ANOTHER = 22;
