/*
 * Shows the creators' medals in a three-column list divided by section headers. The experts and
 * the manager's medals are loaded together, and `medalList` merges them with the manager's own
 * creator id into one flat list of headers and medals. `isHeader` then tells the two apart
 * wherever the list needs a key, an item type, a width or an element. Pressing a medal opens the
 * page of the user behind that creator.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { useGetMedals } from '@/api/game/hooks';
import { useGetExpertsGame } from '@/api/main/hooks';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { Image, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { FlashList } from '@/platform/FlashList';
import { useAppSelector } from '@/store/hooks';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { medalPicture } from '../../shared/gamePictures';
import { type CreatorMedal, isHeader, medalList } from './medalList';

/**
 * Also the span of a section header, so that it fills a whole row.
 */
const COLUMNS = 3;
/** In px. */
const GRID_WIDTH = 340;
/**
 * The full height, used from a window width of 340 upwards.
 */
const MEDAL_HEIGHT = 145;

/** The creators' medals, in colour where the manager has won them. */
export function MedalsPage({ navigation, route }: AppScreenProps<'Medaglie'>) {
  useTrackPage('/brv-medaglie');
  // The order matters: the render function below receives the replies in the same positions. The
  // medals are fetched anew on each mount, so one won elsewhere shows up.
  const loads = [useGetExpertsGame(), useGetMedals({ refetchOnMountOrArgChange: true })] as const;
  const ownCreatorId = useAppSelector(({ auth }) => auth.user?.creator_id);
  // Drives both the medal size and the side padding. At 500 the grid is centred with (500 - 340) /
  // 2 = 80 on each side; below 340 the padding stops at 0 and the medals shrink instead.
  const { width } = useWindowDimensions();
  /** A narrower window shows smaller medals, whole. */
  const medalHeight = MEDAL_HEIGHT * Math.min(1, width / GRID_WIDTH);
  // The layout leaves the bottom inset out, so the list adds it to its own padding: an inset of 34
  // gives 66. Content can scroll to the edge and the last row still ends above it.
  const { bottom } = useSafeAreaInsets();

  // Both ids travel along, as the owner's user id and the creator's id are separate values.
  const open = ({ owner_id, expert_id }: CreatorMedal) =>
    navigation.navigate('BRVUser', { user_id: owner_id, creator_id: expert_id });
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundImage={assets.background.background_medal}
      withoutBottomSafeArea
    >
      <Loaded of={loads} flex1 delay={100}>
        {(creators, medals) => (
          <FlashList
            data={medalList(creators, medals, ownCreatorId)}
            numColumns={COLUMNS}
            keyExtractor={(entry, index) => (isHeader(entry) ? entry.title : `${entry.expert_id}${index}`)}
            getItemType={(entry) => (isHeader(entry) ? 'sectionHeader' : 'row')}
            overrideItemLayout={(layout, entry) => {
              // Medals take one column each, and a header takes all three, so the medals after it
              // begin on a new row.
              layout.span = isHeader(entry) ? COLUMNS : 1;
            }}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{
              paddingHorizontal: Math.max(0, (width - GRID_WIDTH) / 2),
              paddingBottom: 32 + bottom,
            }}
            ListHeaderComponent={
              <View py={2}>
                <Typography variant="h5" align="center">
                  {translation.t('medals_title_text')}
                </Typography>
              </View>
            }
            renderItem={({ item, index }) =>
              isHeader(item) ? (
                <SectionHeader title={translation.t(item.title)} isFirst={index === 0} />
              ) : (
                <Medal medal={item} height={medalHeight} onClick={() => open(item)} />
              )
            }
          />
        )}
      </Loaded>
    </MainLayout>
  );
}

/**
 * The line above separates a section from the one before it, so the first header goes without.
 */
function SectionHeader({ title, isFirst }: { title: string; isFirst: boolean }) {
  return (
    <View
      direction="row"
      centerCenter
      spacing={1}
      py={2}
      borderTop={isFirst ? undefined : `1px solid ${rgba('white', 0.2)}`}
    >
      <Typography variant="h6">{title}</Typography>
      <Image src={assets.icons.color.blue_diamond} width={16} height={16} resizeMode="contain" />
    </View>
  );
}

interface MedalProps {
  medal: CreatorMedal;
  /** In px. */
  height: number;
  onClick: () => void;
}

/**
 * The tile is 16 px higher than its badge, 161 for a full-size one, and the name is laid over the
 * foot of it. A medal not yet won stays pressable and is merely shown grey and faint.
 */
function Medal({ medal, height, onClick }: MedalProps) {
  const { expert_id, name, level, unlocked } = medal;
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      aria-label={name}
      alignItems="center"
      testID={`medal-${expert_id}`}
      style={{ height: height + 16 }}
    >
      <CreatorBadge
        src={medalPicture(expert_id)}
        height={height}
        level={level}
        shadow={unlocked}
        opacity={unlocked ? 1 : 0.4}
        grayscale={unlocked ? 0 : 1}
        resizeMode="contain"
      />
      <View style={styles.name}>
        <Typography align="center" noWrap color={unlocked ? undefined : 'textSecondary'}>
          {name}
        </Typography>
      </View>
    </View>
  );
}

/**
 * Absolute placement keeps the name from adding to the tile's height, and fixing both sides bounds
 * its width so that `noWrap` has an edge to cut at.
 */
const styles = StyleSheet.create({
  name: { position: 'absolute', left: 2, right: 2, bottom: 5 },
});
