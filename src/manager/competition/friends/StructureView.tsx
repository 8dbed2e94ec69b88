/*
 * Draws a building's names above its picture, either across the whole line or at half its width.
 * All measures follow from the window's width, so the picture has its size before it has loaded.
 */
import { useWindowDimensions } from 'react-native';
import { Flag, Icon, Image, readableWidth, rgba, Typography, View } from '@/components/MD';
import type { BRVUserItem } from '@/store/records/game';
import { itemCity, itemName } from '../../shared/itemNames';

interface StructureViewProps {
  /**
   * Its category may be missing; the line for it then stays empty.
   */
  item: BRVUserItem;
  /** How many share a line. */
  size: 1 | 2;
  /** Keeps its looks to itself. */
  incognito?: boolean;
}

/** One of another manager's buildings. */
export function StructureView({ item, size, incognito = false }: StructureViewProps) {
  const { category, country, url } = item;
  const city = itemCity(item);
  const name = itemName(item);
  // The 40 is taken off once per line, before the division. From a readable width of 375 a single
  // building gets 335 by about 231, and each of two gets 167.5 by about 115.5. Two of them use up
  // the 335, which leaves nothing for a gap.
  const width = (readableWidth(useWindowDimensions().width) - 40) / size;
  const height = width / 1.45;
  const isLarge = size === 1;
  // The category is left out where the name merely repeats it. The place appears only at the large
  // size and if both country and city are known. Incognito replaces the picture alone: names and
  // place remain readable.
  return (
    <View spacing={1} style={{ width, alignSelf: 'center' }}>
      <View direction="row" alignItems="flex-end" justify="space-between" spacing={1}>
        <View flexShrink>
          {name === category?.name ? null : (
            <Typography variant={isLarge ? 'h7' : 'h8'} color="textSecondary" noWrap>
              {category?.name}
            </Typography>
          )}
          <Typography variant={isLarge ? 'h5' : 'h7'} noWrap>
            {name}
          </Typography>
        </View>
        {isLarge && country && city ? (
          <View direction="row" alignItems="center" spacing={0.5}>
            <Flag country={country} height={12} />
            <Typography noWrap>{city}</Typography>
          </View>
        ) : null}
      </View>
      <View
        centerCenter
        overflowHidden
        borderRadius={3}
        backgroundColor={rgba('black', 0.5)}
        style={{ width, height }}
      >
        {incognito ? (
          <Icon name="question_mark" fontSize={80} color="white" />
        ) : (
          <Image src={url} newLibrary width={width} height={height} resizeMode="contain" />
        )}
      </View>
    </View>
  );
}
