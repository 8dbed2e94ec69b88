/*
 * Draws the tiles that structures are picked from: a square with a picture, and below it the city
 * and the name. The state shows in the square: its ground marks the chosen one, a faded picture
 * one that is not found, and a price and a padlock lie over its corners. The surprise tile shares
 * the square but has only an icon. Neither tile keeps state, and a tap calls onClick even when the
 * structure is locked or not found.
 */
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Flag, Icon, Image, PlatformView, PriceView, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { GameItem, StructureType } from '@/store/records/game';
import { structurePicture } from '../../shared/gamePictures';
import { itemCity, itemName } from '../../shared/itemNames';

/**
 * The picture gets 87 - 8 = 79, which leaves 4 on each side, or 2 within the border of a chosen
 * tile.
 */
const SIDE = 87;
const CHOSEN = '#3CAEEE';

interface StructureTileProps {
  item: GameItem;
  type: StructureType;
  isChosen: boolean;
  isFound: boolean;
  /** Its level takes more medals. */
  isLocked: boolean;
  /**
   * Neither a missing price nor 0 draws a label.
   */
  price?: number;
  onClick: () => void;
}

/** A structure that can be chosen. */
export function StructureTile({
  item,
  type,
  isChosen,
  isFound,
  isLocked,
  price,
  onClick,
}: StructureTileProps) {
  const city = itemCity(item);
  // Being chosen outranks being found: the ground is then the same either way, and only the
  // picture still fades to 0.3 for one that is not found.
  const ground = isChosen ? styles.chosen : { backgroundColor: rgba('white', isFound ? 1 : 0.2) };
  // The row of the city keeps its height of 14 without a city, so the names of neighbouring tiles
  // start level.
  return (
    <View
      clickable
      onClick={onClick}
      role="radio"
      aria-checked={isChosen}
      aria-label={itemName(item)}
      spacing={0.5}
      testID={`structure-${item.item_id}`}
      style={{ width: SIDE }}
    >
      <PlatformView style={[styles.square, ground]}>
        <PlatformView style={{ opacity: isFound ? 1 : 0.3 }}>
          <Image
            src={structurePicture(type, item.item_id, 'thumb')}
            newLibrary
            width={SIDE - 8}
            height={SIDE - 8}
            resizeMode="contain"
          />
        </PlatformView>
        {price ? (
          <View backgroundColor="secondary" borderRadius={1} px={0.5} style={styles.price}>
            <PriceView price={price} size="small" />
          </View>
        ) : null}
        {isLocked ? (
          <View centerCenter backgroundColor="secondary" borderRadius={3} style={styles.lock}>
            <Icon src={assets.icons.light.padlock_solid} fontSize={12} />
          </View>
        ) : null}
      </PlatformView>
      <View direction="row" alignItems="center" spacing={0.5} minHeight={14}>
        {city ? (
          <>
            <Flag country={item.country} height={8} />
            <View flexShrink>
              <Typography variant="body3" color="textSecondary" noWrap>
                {city}
              </Typography>
            </View>
          </>
        ) : null}
      </View>
      <Typography variant="body2" maxLines={2}>
        {itemName(item)}
      </Typography>
    </View>
  );
}

/** Whichever structure the game will give. */
export function SurpriseTile({ onClick }: { onClick: () => void }) {
  // A button and not a radio, as this tile has no chosen state to announce.
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      aria-label={translation.t('select_label')}
      testID="structure-surprise"
    >
      <PlatformView style={[styles.square, { backgroundColor: rgba('white', 0.4) }]}>
        <Icon src={assets.icons.dark.help} fontSize={48} color={theme.palette.text.primary} />
      </PlatformView>
    </View>
  );
}

/**
 * The price and the lock are placed absolutely, so the picture stays centred whether they are
 * drawn or not.
 */
const styles = StyleSheet.create({
  square: { width: SIDE, height: SIDE, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: rgba(CHOSEN, 0.5), borderWidth: 2, borderColor: CHOSEN },
  price: { position: 'absolute', right: 4, bottom: 4 },
  lock: { position: 'absolute', left: 4, top: 4, width: 20, height: 20 },
});
