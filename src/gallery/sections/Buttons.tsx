import { ScrollView } from 'react-native';
import { Button, CircularProgress, View } from '@/components/MD';
import { Example } from '../Example';

export default function Buttons() {
  return (
    <ScrollView>
      {(['contained', 'outlined', 'text'] as const).map((variant) => (
        <Example key={variant} title={variant}>
          <View direction="row" spacing={1} wrap>
            <Button variant={variant}>Conferma</Button>
            <Button variant={variant} startIcon="add" color="success">
              Aggiungi
            </Button>
            <Button variant={variant} disabled>
              Ferma
            </Button>
            <Button variant={variant} loading>
              Attesa
            </Button>
          </View>
        </Example>
      ))}
      <Example title="CircularProgress">
        <CircularProgress />
      </Example>
    </ScrollView>
  );
}
