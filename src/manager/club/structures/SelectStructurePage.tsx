import { useState } from 'react';
import { useGetBRVCredits, useGetBRVInfo, useGetMedals, useGetPurchasesByCategory } from '@/api/game/hooks';
import type { StructureLevel } from '@/api/game/structures';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { useSearchParamsNative } from '@/components/layout/navigationHooks';
import { LazyLoading, theme, View, ViewHeader } from '@/components/MD';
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
  const type = isStructureType(wantedType) ? wantedType : 'stadium';
  const [info, infoStatus, rereadInfo] = useGetBRVInfo();
  const [medals, medalStatus, rereadMedals] = useGetMedals(fresh);
  const [credits, creditStatus, rereadCredits] = useGetBRVCredits(fresh);
  const [levels, levelStatus, rereadLevels] = useGetPurchasesByCategory({ type }, fresh);
  const isReady = info !== undefined && medals && credits && levels;
  const statuses = [infoStatus, medalStatus, creditStatus, levelStatus];
  const hasFailed = statuses.some((status) => status === 'rejected');
  const reread = () => Promise.all([rereadInfo(), rereadMedals(), rereadCredits(), rereadLevels()]);
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
    >
      <ViewHeader px={2} icon={assets.icons.light.stadium} iconType="image" title={header[type].title} />
      {hasFailed && !isReady ? (
        <LoadFailure onRetry={reread} />
      ) : (
        <LazyLoading flex1 delay={100} loading="circular" ready={Boolean(isReady)}>
          {isReady ? (
            <Structures
              key={type}
              type={type}
              levels={levels}
              medals={medalsHeld(medals)}
              credits={creditsLeft(info, credits)}
              reread={reread}
            />
          ) : null}
        </LazyLoading>
      )}
    </MainLayout>
  );
}

interface StructuresProps {
  type: StructureType;
  levels: readonly StructureLevel[];
  medals: number;
  credits: number;
  reread: () => Promise<unknown>;
}

function Structures({ type, levels, medals, credits, reread }: StructuresProps) {
  const builder = useAppSelector(({ auth }) => builderOf(auth.user?.creator_id));
  const { chosen, select, buy } = useChosenStructure(type);
  const [shownLevel, setShownLevel] = useState<number>();
  const [asked, setAsked] = useState<{ level: number; item_id?: string }>();

  const name = chosen && itemName(chosen);
  const priced = pricedLevels(levels);
  const isShown = ({ level }: StructureLevel) => level === (shownLevel ?? chosen?.category?.level);
  const shown = priced.find(isShown) ?? priced[0];
  const askedLevel = priced.find(({ level }) => level === asked?.level);
  const askedItem = askedLevel?.items.find(({ item_id }) => item_id === asked?.item_id);
  /** Buying may have succeeded although its answer was lost. */
  const isDone = asked?.item_id ? asked.item_id === chosen?.item_id : askedLevel && isOwned(askedLevel);
  if (asked && isDone) setAsked(undefined);

  function ask({ level }: StructureLevel, item?: StructureItem) {
    setAsked({ level, item_id: item?.item_id });
  }

  async function buyAsked() {
    const problem = askedLevel && (await buy(askedLevel, askedItem));
    // What stood here may have been out of date.
    if (problem) void reread();
    return problem;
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
      {askedLevel && !isDone ? (
        <StructureDialog
          type={type}
          level={askedLevel}
          item={askedItem}
          builder={builder}
          medals={medals}
          credits={credits}
          onSelect={(item) => select({ ...item, category: askedLevel })}
          onBuy={buyAsked}
          onClose={() => setAsked(undefined)}
        />
      ) : null}
    </View>
  );
}
