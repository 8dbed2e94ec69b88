/*
 * Shows buttons in three variants, each plain, with an icon, disabled and loading, then one button
 * per palette colour and a spinner. No button has a press handler, so only the appearance can be
 * tried here.
 */
import { Button, CircularProgress, View } from '@/components/MD';
import { namedColors } from '@/components/MD/theme/palette';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * Taken from the palette, so a colour added there appears without a change here. A transparent
 * button would show no colour, hence the filter.
 */
const colors = Object.keys(namedColors).filter((name) => name !== 'transparent');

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
      <Example title="every colour">
        <View direction="row" spacing={1} wrap>
          {colors.map((color) => (
            <Button key={color} color={color}>
              {color}
            </Button>
          ))}
        </View>
      </Example>
      <Example title="CircularProgress">
        <CircularProgress />
      </Example>
    </ScrollView>
  );
}
