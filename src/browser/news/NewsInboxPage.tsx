/*
 * Puts the inbox together: a row of controls above the list of news, and a sheet for choosing
 * whose news to follow. The chips write the choice between new and archived to the store, and the
 * list reads it from there, so no props join the two. The sheet is governed by local state
 * instead. Leaving the page sets the choice back to the new news.
 */
import { useEffect, useState } from 'react';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, Chip, LazyLoading, SummaryViewHeader, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setArchivedSelected } from '@/store/slices/news';
import { DisplayNewsList } from './DisplayNewsList';
import { FollowSheet } from './FollowSheet';

/** In px. */
const CONTROL_HEIGHT = 37;

/**
 * Two versions of the same pictures: a selected chip takes the dark one and the others the light
 * one, so a chip's `picture` has to exist in both.
 */
const { light, dark } = assets.icons;

/** Where the person reads the news and says whose news count. */
export function NewsInboxPage({ navigation, route }: AppScreenProps<'newsInboxPage'>) {
  useTrackPage('/news');
  const dispatch = useAppDispatch();
  // Stays true while the sheet slides down, since `onClose` comes when it is gone. Setting it to
  // false sooner would unmount the sheet before its animation ends.
  const [isFollowing, setIsFollowing] = useState(false);

  // Does its work in the cleanup, so it acts on leaving and not on arriving. The choice lives in
  // the store and would otherwise outlast the page: the next visit would open on the archive.
  useEffect(
    () => () => {
      dispatch(setArchivedSelected(false));
    },
    [dispatch],
  );

  // The sheet is a sibling after the layout, which lets it cover the header and the controls too,
  // and mounting it is what brings it up.
  return (
    <>
      <MainLayout navigation={navigation} route={route}>
        <LazyLoading ready delay={200} loading="circular" flex1>
          <View
            pt={1}
            pb={1}
            spacing={1.5}
            fullWidth
            maxWidth={theme.breakpoints.values.md}
            style={styles.centred}
          >
            <SummaryViewHeader
              size="small"
              mx={2}
              icon={light.barrier}
              title={translation.t('filter_news_label')}
            />
            <Controls onFollow={() => setIsFollowing(true)} />
          </View>
          <DisplayNewsList />
        </LazyLoading>
      </MainLayout>
      {isFollowing ? <FollowSheet onClose={() => setIsFollowing(false)} /> : null}
    </>
  );
}

function Controls({ onFollow }: { onFollow: () => void }) {
  const dispatch = useAppDispatch();
  // An unset choice counts as the new news, the same default that the list uses, so chip and list
  // agree from the start.
  const isArchive = useAppSelector(({ news }) => news.archivedSelected ?? false);
  const toRead = useAppSelector(({ news }) => news.followedPlayersNewsToRead);
  // One flag decides both, so exactly one chip is selected. The first badge counts the news to
  // read of followed players and is undefined until the store has them; the archive has a fixed 0.
  // The ids matter beyond the keys: the press compares them with "archived", and the test ids are
  // made from them.
  const views = [
    { id: 'new', isSelected: !isArchive, label: 'new_news_label', picture: 'eye', count: toRead?.length },
    { id: 'archived', isSelected: isArchive, label: 'archieved_news_label', picture: 'barrier', count: 0 },
  ] as const;
  // Scrolls sideways when the labels are too long for the screen, while the minimum width lets the
  // follow button stretch over what is left on a wide one.
  return (
    <View direction="row" spacing={0.5} px={2} overflow="auto" style={{ minWidth: '100%' }}>
      {views.map(({ id, isSelected, label, picture, count }) => (
        <Chip
          key={id}
          label={translation.t(label)}
          isSelected={isSelected}
          onClick={() => dispatch(setArchivedSelected(id === 'archived'))}
          iconSrc={(isSelected ? dark : light)[picture]}
          badgeValue={count}
          iconSize={16}
          height={CONTROL_HEIGHT}
          fontSize={theme.typography.size.sm}
          testID={`inbox-${id}`}
        />
      ))}
      <Button
        iconType="image"
        startIcon={light.binoculars}
        iconSize={14}
        color={theme.specific.roles.P}
        uppercase={false}
        size="small"
        height={CONTROL_HEIGHT}
        borderRadius={30}
        flex1
        onClick={onFollow}
        testID="inbox-follow"
      >
        {translation.t('follow_player_title')}
      </Button>
    </View>
  );
}

/**
 * `as const` keeps "center" a literal type; as a plain string it would not be accepted as an
 * alignment.
 */
const styles = { centred: { alignSelf: 'center' } } as const;
