import { useNavigation, useRoute } from '@react-navigation/native';
import { NothingHere } from '@/components/layout/NothingHere';
import { Button } from '@/components/MD';
import { translation } from '@/i18n';

/** For whoever follows no league yet. */
export function NoLeague() {
  const navigation = useNavigation();
  const { name: from } = useRoute();
  return (
    <NothingHere of="people" text={translation.t('join_league_text')} top={24}>
      <Button
        color="primary"
        onClick={() => navigation.navigate('Crea Lega', { from })}
        testID="create-league"
      >
        {translation.t('create_league_btn')}
      </Button>
    </NothingHere>
  );
}
