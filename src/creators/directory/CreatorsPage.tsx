import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTrackPage } from '@/analytics';
import { useGetExperts } from '@/api/main/hooks';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, readableWidth, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { followOnInstagram } from '@/links';
import { FlashList } from '@/platform/FlashList';
import { withoutHouseCreators } from '../houseCreators';
import { CreatorTile } from './CreatorTile';

interface CreatorsPageProps {
  /** Where the page is not one of the home's tabs, it needs a way back. */
  navigation?: { goBack(): void };
}

/** Everybody whom people can follow. */
export function CreatorsPage({ navigation }: CreatorsPageProps) {
  useTrackPage('/creators');
  return (
    <MainLayout navigation={navigation} divider={false} withoutBottomSafeArea={!navigation}>
      <View alignItems="center" spacing={1.5} px={2} py={2}>
        <Typography variant="h4" uppercase align="center" role="heading">
          {translation.t('creator_page_title')}
        </Typography>
        <Button
          color="secondary"
          iconType="image"
          startIcon={assets.icons.social.light.instagram}
          iconSize={12}
          onClick={followOnInstagram}
          testID="creators-instagram"
        >
          {translation.t('follow_on_instagram_label')}
        </Button>
      </View>
      <Grid />
    </MainLayout>
  );
}

const COLUMNS = 3;
/** What the creators' project is called, and so the way back from their pages. */
const PROJECT = 'Dorov Azuzeraz';
/** What the tiles leave free of the window's width, in px. */
const FREE_WIDTH = 60;

function Grid() {
  const { navigate } = useNavigation();
  const { width } = useWindowDimensions();
  return (
    <Loaded of={[useGetExperts()]} flex1>
      {(experts) => (
        <FlashList
          data={withoutHouseCreators(experts)}
          keyExtractor={({ expert_id }) => expert_id}
          numColumns={COLUMNS}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.grid}
          renderItem={({ item: creator }) => (
            <View alignItems="center">
              <CreatorTile
                creator={creator}
                width={(readableWidth(width) - FREE_WIDTH) / COLUMNS}
                onClick={() => navigate('Creator', { creator, from: PROJECT })}
              />
            </View>
          )}
        />
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  grid: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    // Below, the tab bar's middle button stands out of the bar.
    paddingBottom: 40,
  },
});
