import { useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import { NothingHere } from '@/components/layout/NothingHere';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, CircularProgress, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { InvitedLeague } from './InvitedLeague';
import { useInvitation } from './useInvitation';

/** Lets whoever has followed a friend's link pick a team of his league, and leads him into the room. */
export function JoinAstaPage({ navigation, route }: AppScreenProps<'Join Asta'>) {
  useTrackPage('/join-asta');
  const invitation_id = useInvitation();
  const invalid = (
    <NothingHere of="auction" text={translation.t('invalid_invite_text')}>
      <Button color="primary" onClick={() => navigation.navigate('HomeSkeleton')} testID="join-go-home">
        {translation.t('home_nav_label')}
      </Button>
    </NothingHere>
  );

  return (
    <MainLayout navigation={navigation} route={route}>
      <PageColumn>
        <View fullWidth maxWidth={500} py={2} style={{ alignSelf: 'center' }}>
          {invitation_id === undefined ? (
            <View centerCenter py={6}>
              <CircularProgress />
            </View>
          ) : null}
          {invitation_id ? (
            <InvitedLeague
              key={invitation_id}
              invitation_id={invitation_id}
              invalid={invalid}
              openRoom={(asta) => navigation.replace('Asta', { from: translation.t('home_nav_label'), asta })}
            />
          ) : null}
          {invitation_id === null ? invalid : null}
        </View>
      </PageColumn>
    </MainLayout>
  );
}
