import { useNavigation } from '@react-navigation/native';
import { useGetFantaLeagues } from '@/api/main/hooks';
import { Button, View } from '@/components/MD';
import { ComingPage } from '../navigation/ComingPage';

/** Leads into the person's own auctions; everything else about them is still to come. */
export function AuctionsTab({ route }: { route: { name: string } }) {
  const { navigate } = useNavigation();
  const [leagues = []] = useGetFantaLeagues();
  return (
    <ComingPage title={route.name}>
      <View spacing={1} fullWidth>
        {leagues.map(({ fantaleague_id, fantaleague_name }) => (
          <Button
            key={fantaleague_id}
            fullWidth
            color="primary"
            onClick={() => navigate('Asta', { asta: fantaleague_id, from: route.name })}
            testID={`auction-${fantaleague_id}`}
          >
            {fantaleague_name ?? ''}
          </Button>
        ))}
      </View>
    </ComingPage>
  );
}
