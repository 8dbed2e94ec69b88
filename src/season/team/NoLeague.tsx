import { useNavigation } from '@react-navigation/native';
import { Button, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

/** For whoever follows no league yet. */
export function NoLeague() {
  const navigation = useNavigation();
  return (
    <View centerCenter spacing={2} px={3} py={4}>
      <Typography align="center">{translation.t('join_league_text')}</Typography>
      <Button
        color="primary"
        onClick={() => navigation.navigate('Crea Lega', { from: 'Stagione' })}
        testID="create-league"
      >
        {translation.t('create_league_btn')}
      </Button>
    </View>
  );
}
