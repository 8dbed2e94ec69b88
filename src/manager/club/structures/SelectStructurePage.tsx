/*
 * Lets the manager browse the levels of one structure type, buy a level or an item, and select the
 * item to be shown. The page takes the type from the route and loads info, medals, credits and
 * levels; `Structures` then works on those replies. A pressed level changes what the list shows,
 * while a pressed entry is remembered in `asked` and opens the dialog. Buying and selecting go
 * through `useChosenStructure`, and a failed purchase makes all four replies load again.
 */
import { useState } from 'react';
import { useGetBRVCredits, useGetBRVInfo, useGetMedals, useGetPurchasesByCategory } from '@/api/game/hooks';
import type { StructureLevel } from '@/api/game/structures';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { useSearchParamsNative } from '@/components/layout/navigationHooks';
import { theme, View, ViewHeader } from '@/components/MD';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import type { StructureType } from '@/store/records/game';
import { creditsLeft } from '../../shared/creditsLeft';
import { structurePicture } from '../../shared/gamePictures';
import { itemCity, itemName } from '../../shared/itemNames';
import { medalsHeld } from '../../shared/medalsHeld';
import { header, isStructureType } from '../../shared/structureTexts';
import { LevelRow } from './LevelRow';
import { SelectedStructure } from './SelectedStructure';
import { StructureDialog } from './StructureDialog';
import { StructureList } from './StructureList';
import { builderOf, isOwned, pricedLevels, type StructureItem } from './structureRules';
import { useChosenStructure } from './useChosenStructure';

/** Another phone may have bought something since. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };

/** The manager buys the levels of a structure, and chooses what it looks like. */
export function SelectStructurePage({ navigation, route }: AppScreenProps<'Seleziona Struttura'>) {
  const [params] = useSearchParamsNative(route);
  const wantedType = params.get('type');
  // A missing or unknown type in the route falls back to the stadium, so the lookups in `header`
  // have a valid key.
  const type = isStructureType(wantedType) ? wantedType : 'stadium';
  // The replies reach the render function in this order. Each entry carries its refetch function
  // in third place, which is what `reread` picks out.
  const loads = [
    useGetBRVInfo(),
    useGetMedals(fresh),
    useGetBRVCredits(fresh),
    useGetPurchasesByCategory({ type }, fresh),
  ] as const;
  // `Structures` is keyed by type, so moving to another type starts with no shown level and no
  // open dialog, instead of carrying over a level number from the previous structure.
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
    >
      <ViewHeader px={2} icon={assets.icons.light.stadium} iconType="image" title={header[type].title} />
      <Loaded of={loads} flex1 delay={100}>
        {(info, medals, credits, levels) => (
          <Structures
            key={type}
            type={type}
            levels={levels}
            medals={medalsHeld(medals)}
            credits={creditsLeft(info, credits)}
            reread={() => loads.map(([, , reread]) => reread())}
          />
        )}
      </Loaded>
    </MainLayout>
  );
}

interface StructuresProps {
  type: StructureType;
  levels: readonly StructureLevel[];
  medals: number;
  credits: number;
  /**
   * Starts the reloads without waiting for them.
   */
  reread: () => void;
}

function Structures({ type, levels, medals, credits, reread }: StructuresProps) {
  const builder = useAppSelector(({ auth }) => builderOf(auth.user?.creator_id));
  const { chosen, select, buy } = useChosenStructure(type);
  // Undefined until a level is pressed, and until then the page follows the chosen structure's
  // level. After a press on 3, level 3 stays shown even if a level 2 item is then selected.
  const [shownLevel, setShownLevel] = useState<number>();
  // Holds the level number and item id rather than the objects, so that after a reload the dialog
  // shows the current price and state.
  const [asked, setAsked] = useState<{ level: number; item_id?: string }>();

  // When the item's name equals its category's name, the level is withheld from
  // `SelectedStructure` so the same words do not stand there twice.
  const name = chosen && itemName(chosen);
  const priced = pricedLevels(levels);
  const isShown = ({ level }: StructureLevel) => level === (shownLevel ?? chosen?.category?.level);
  // If no level matches, as when nothing is chosen yet, the first one is shown. An empty list
  // leaves this undefined.
  const shown = priced.find(isShown) ?? priced[0];
  // Looked up again on each render. If a reload no longer contains the level, this becomes
  // undefined and the dialog disappears.
  const askedLevel = priced.find(({ level }) => level === asked?.level);
  // Stays undefined when the level itself was asked for, and the dialog and `buy` then receive no
  // item.
  const askedItem = askedLevel?.items.find(({ item_id }) => item_id === asked?.item_id);

  // An item opens the dialog whether or not its level is owned, since it may be there to be
  // selected. A press on the level alone does nothing once that level is bought.
  function ask(level: StructureLevel, item?: StructureItem) {
    // The catalogue may still be on its way after a purchase.
    const isBought = isOwned(level) || level.level === chosen?.category?.level;
    // The game gives nothing away twice.
    if (!item && isBought) return;
    // A new object on each press, even for the same entry. `onClose` compares by identity, so a
    // late close from an earlier request cannot shut a newer one.
    setAsked({ level: level.level, item_id: item?.item_id });
  }

  async function buyAsked() {
    // If the level has vanished from the list in the meantime, this finishes without buying
    // anything.
    try {
      if (askedLevel) await buy(askedLevel, askedItem);
    } catch (problem) {
      // What stood here may have been out of date.
      reread();
      // Passed on so that the dialog, which called `onBuy`, still learns that the purchase failed.
      throw problem;
    }
  }
  return (
    <View scrollable flex1>
      <View
        spacing={3}
        py={2}
        fullWidth
        maxWidth={theme.breakpoints.values.md}
        style={{ alignSelf: 'center' }}
      >
        <SelectedStructure
          level={chosen?.category?.name === name ? undefined : chosen?.category?.name}
          name={name}
          city={chosen && itemCity(chosen)}
          country={chosen?.country}
          url={structurePicture(type, chosen?.item_id)}
          description={header[type].description}
          value={shown?.bonus_value}
        />
        <LevelRow levels={priced} chosen={shown?.level} onChoose={setShownLevel} />
        <StructureList
          data={shown}
          selectedItem={chosen}
          medals={medals}
          isCreator={builder === 'creator'}
          onItemClicked={ask}
        />
      </View>
      {askedLevel ? (
        <StructureDialog
          type={type}
          level={askedLevel}
          item={askedItem}
          builder={builder}
          medals={medals}
          credits={credits}
          onSelect={(item) => select({ ...item, category: askedLevel })}
          onBuy={buyAsked}
          // By then the person may have asked for another one.
          onClose={() => setAsked((now) => (now === asked ? undefined : now))}
        />
      ) : null}
    </View>
  );
}
