import { useNavigation } from '@react-navigation/native';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, Typography, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { followOnInstagram } from '@/links';
import { FAQ } from './FAQ';

export function ContactPage() {
  const navigation = useNavigation();
  useTrackPage('/FAQ');

  return (
    <MainLayout navigation={navigation} hidePrevPage>
      <PageColumn>
        <View alignItems="center" spacing={2} pb={4}>
          <ViewHeader
            title={translation.t('help_eng_label')}
            iconType="icon"
            icon="help"
            divider={false}
            size="medium"
            align="center"
          />
          <Typography align="center" selectable>
            {translation.t('contact_us_for_problems_text')}
          </Typography>
          <Button
            iconType="image"
            startIcon={assets.icons.social.light.instagram}
            iconSize={20}
            onClick={followOnInstagram}
            testID="instagram-button"
          >
            {translation.t('brivolo_instagram_label')}
          </Button>
        </View>
        <FAQ noPadding />
      </PageColumn>
    </MainLayout>
  );
}
