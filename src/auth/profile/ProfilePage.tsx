import { useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import { View } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { InfoSection } from './InfoSection';
import { MainProfileInfo } from './MainProfileInfo';
import { accountInfo, generalInfo, offersRemoval } from './profileSettings';
import { RemovalRow } from './RemovalRow';

interface ProfilePageProps {
  /** Where the page is not one of the home's tabs, it needs a way back. */
  navigation?: { goBack(): void };
}

export function ProfilePage({ navigation }: ProfilePageProps) {
  const user = useAppSelector(selectCurrentUser);
  useTrackPage('/profilo');

  return (
    <MainLayout navigation={navigation} divider={false} withoutBottomSafeArea={!navigation}>
      <View scrollable divider spacing={2} px={2} py={2} testID="profile-settings-page">
        {user && <MainProfileInfo user={user} />}
        <InfoSection info={generalInfo} />
        <InfoSection info={accountInfo}>
          {user && (offersRemoval || user.state === 'deleting') && <RemovalRow />}
        </InfoSection>
      </View>
    </MainLayout>
  );
}
