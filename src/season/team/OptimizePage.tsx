import { useFocusEffect } from '@react-navigation/native';
import { MainLayout } from '@/components/layout/MainLayout';
import { Icon, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { followLeague } from '../followLeague';
import { MyTeam } from './MyTeam';

/** The best eleven of one's own team. */
export function OptimizePage({ navigation, route }: AppScreenProps<'Ottimizza'>) {
  useFocusEffect(followLeague);
  const { showSeasonSelector, showISSelector } = route.params ?? {};
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
      customButtonAction={() => (
        <View
          clickable
          onClick={() => navigation.navigate('Crea Lega', { from: route.name })}
          role="button"
          direction="row"
          alignItems="center"
          spacing={0.5}
          px={1}
          minHeight={44}
          testID="new-league"
        >
          <Icon name="add" fontSize={20} />
          <Typography variant="h7" capitalize>
            {translation.t('new_label')}
          </Typography>
        </View>
      )}
    >
      <View flex1 scrollable testID="optimize-page">
        <MyTeam showSeasonSelector={showSeasonSelector} showISSelector={showISSelector} />
      </View>
    </MainLayout>
  );
}
