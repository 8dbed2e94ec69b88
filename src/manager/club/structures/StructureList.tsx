/*
 * Lays out one level: its name and bonus as a heading, then a wrapping row with a tile for each
 * item. A tap is passed up with the level, the item and whether it counts as found, so the parent
 * decides what follows. Levels 4 and 5 end with a surprise tile, which passes the level alone.
 */
import { Typography, theme, View } from '@/components/MD';
import { getBonusDescription } from '../../shared/structureTexts';
import { StructureTile, SurpriseTile } from './StructureTile';
import { isFound, type PricedLevel, type StructureItem } from './structureRules';

interface StructureListProps {
  data?: PricedLevel;
  /** The one that is shown as chosen. */
  selectedItem?: { item_id: string };
  /** How many the manager holds. */
  medals: number;
  /** Everything is open to creators who keep their stadium. */
  isCreator: boolean;
  /** Without an item for whichever the game will give. */
  onItemClicked: (level: PricedLevel, item?: StructureItem, found?: boolean) => void;
}

const surpriseLevels = [4, 5];

/** The structures of a level. */
export function StructureList({ data, selectedItem, medals, isCreator, onItemClicked }: StructureListProps) {
  if (!data) return null;
  const { name, bonus_type, bonus_value, cumulatedPrice, condition_value = 0 } = data;
  return (
    <View spacing={2} px={2}>
      <View>
        <Typography variant="h5">{name}</Typography>
        <Typography color="textSecondary">
          {getBonusDescription(bonus_type)}{' '}
          <Typography color={theme.palette.warning.focus}>{bonus_value}</Typography>
        </Typography>
      </View>
      <View direction="row" wrap spacing={2}>
        {data.items.map((item) => {
          // One flag for both uses: it sets the look of the tile and goes along with the tap.
          const found = isCreator || isFound(item);
          // An item without a category gets the level as one, since the tile is given no level of
          // its own. The padlock compares strictly: with a condition_value of 3, 2 medals lock the
          // tile and 3 do not.
          return (
            <StructureTile
              key={item.item_id}
              item={{ ...item, category: item.category ?? data }}
              type={data.type}
              isChosen={item.item_id === selectedItem?.item_id}
              isFound={found}
              isLocked={condition_value > medals && !isCreator}
              price={cumulatedPrice}
              onClick={() => onItemClicked(data, item, found)}
            />
          );
        })}
        {surpriseLevels.includes(data.level) ? <SurpriseTile onClick={() => onItemClicked(data)} /> : null}
      </View>
    </View>
  );
}
