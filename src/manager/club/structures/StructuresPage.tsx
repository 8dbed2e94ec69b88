/*
 * Shows the manager's stadium, youth and hq structures, the number of his medals and the
 * achievements that go with them. The page makes three requests and gives them to Loaded, whose
 * child passes the replies on to Overview, with the medals already turned into a count. Overview
 * looks up the owned structure of each type, and a tap on one goes back up through onOpen, which
 * navigates to the page where that type is chosen.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { useGetAchievements, useGetBRVInfo, useGetMedals } from '@/api/game/hooks';
import type { Achievement } from '@/api/game/structures';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { Image, PlatformView, rgba, spacingOf, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import type { BRVInfo, StructureType } from '@/store/records/game';
import { AchievementView } from '../../shared/AchievementView';
import { medalsHeld } from '../../shared/medalsHeld';
import { ownedStructure } from '../../shared/ownedStructure';
import { StructureSelectedButton } from '../../shared/StructureSelectedButton';
import { header } from '../../shared/structureTexts';

/** The manager's structures, and what his medals open up. */
export function StructuresPage({ navigation, route }: AppScreenProps<'Strutture'>) {
  useTrackPage('/brv-strutture');
  // The order must match the parameters of the child of Loaded below: info, medals, achievements.
  // With "as const" this is a tuple, so each reply keeps its own type. Only the medals are asked
  // for again whenever the page mounts, even if a reply is cached.
  const loads = [
    useGetBRVInfo(),
    useGetMedals({ refetchOnMountOrArgChange: true }),
    useGetAchievements(),
  ] as const;
  // Both names are route names, so they have to change together with the navigator's.
  const open = (type: StructureType) =>
    navigation.navigate('Seleziona Struttura', { from: 'Strutture', type });
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundImage={assets.general.structures_header}
      backgroundImageHeight={200}
      withoutBottomSafeArea
    >
      <PlatformView
        style={{
          flex: 1,
          overflow: 'hidden',
          borderTopLeftRadius: 20,
          borderTopRightRadius: 20,
          backgroundColor: theme.palette.black.main,
        }}
      >
        <Loaded of={loads} flex1 delay={200}>
          {(info, medals, achievements) => (
            <Overview info={info} achievements={achievements} medals={medalsHeld(medals)} onOpen={open} />
          )}
        </Loaded>
      </PlatformView>
    </MainLayout>
  );
}

interface OverviewProps {
  /** None for somebody without a team. */
  info: BRVInfo | null;
  achievements: readonly Achievement[];
  medals: number;
  onOpen: (type: StructureType) => void;
}

function Overview({ info, achievements, medals, onOpen }: OverviewProps) {
  // The layout leaves out the bottom safe area, so the inset is added to the padding of the
  // scrolled content. The list can run down to the edge of the screen, and its last entry can
  // still be scrolled clear of it.
  const { bottom } = useSafeAreaInsets();
  // The type serves for the look-up, the key and the navigation, the second entry only for
  // display. Without "as const" the types would widen to string, which onOpen does not accept.
  const structures = [
    ['stadium', 'Stadio'],
    ['youth', header.youth.short],
    ['hq', header.hq.short],
  ] as const;
  // Achievements whose condition_value is 0 or missing are left out. The keys of the others join
  // type, level and name, so two that agree in all three would clash.
  return (
    <View scrollable flex1>
      <View
        fullWidth
        maxWidth={theme.breakpoints.values.md}
        pb={4 + spacingOf(bottom)}
        style={{ alignSelf: 'center' }}
      >
        <View direction="row" justify="space-evenly" py={2}>
          {structures.map(([type, name]) => {
            // When there is no such structure, the button has neither picture nor level but can
            // still be tapped.
            const item = ownedStructure(info?.items, type);
            return (
              <StructureSelectedButton
                key={type}
                type={name}
                url={item?.url}
                level={item?.category?.level}
                onClick={() => onOpen(type)}
                testID={`open-${type}`}
              />
            );
          })}
        </View>
        <View direction="row" centerCenter spacing={1} py={1} backgroundColor={rgba('white', 0.1)}>
          <Image src={assets.icons.colored.medal_empty} width={24} height={24} resizeMode="contain" />
          <Typography variant="h6" weight={700} color={theme.palette.warning.focus} testID="medals-held">
            {medals}
          </Typography>
          <Typography>{translation.t('current_medals_Title')}</Typography>
        </View>
        {achievements.map((item) =>
          item.condition_value ? (
            <AchievementView key={`${item.type}-${item.level}-${item.name}`} item={item} medals={medals} />
          ) : null,
        )}
      </View>
    </View>
  );
}
