/*
 * Lays out the header components, the Stepper, the NameLine and the three shapes of ButtonTile
 * with fixed sample data. Only the name of the last pressed tile is state; the rest is static
 * props, so the page can be read from top to bottom without following any data. Icons come in two
 * forms: an image from the assets by default, or a glyph name such as "help" together with
 * iconType="icon".
 */
import { useState } from 'react';
import { assets } from '@/assets';
import { NameLine, Stepper, Typography, theme, View } from '@/components/MD';
import { ButtonTile } from '@/components/MD/ButtonTile/ButtonTile';
import { SummaryViewHeader } from '@/components/MD/SummaryViewHeader/SummaryViewHeader';
import { ViewHeader } from '@/components/MD/ViewHeader/ViewHeader';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * The light set serves the headers and the round tiles, the colored set the squared and long ones.
 * Both are read once when the module loads.
 */
const { light, colored } = assets.icons;
/**
 * Drives both the ViewHeader and the SummaryViewHeader example, so a size added here appears in
 * each. The const assertion keeps the literal types that the size props need, and the entries
 * double as React keys, so they must not repeat.
 */
const sizes = ['xSmall', 'small', 'medium', 'large', 'xLarge', 'xxLarge'] as const;

/**
 * Several examples are chosen for their limits. The Stepper counts from zero, so with three steps
 * currentStep 0 is the first and 2 the last. The two NameLine texts differ only in their final
 * word, so within a width of 120 it is the end of the name that tells the copy from the original.
 */
export default function Headers() {
  // Set by the three squared tiles in the first row and by the long tile with a picture; the other
  // tiles have no onClick and leave it alone. It is displayed in the heading of the squared
  // example, so a press on the long tile changes a text further up the page. The dash stands there
  // until the first press.
  const [pressed, setPressed] = useState('-');
  return (
    <ScrollView>
      <Example title="ViewHeader in every size">
        {sizes.map((size) => (
          <ViewHeader key={size} size={size} title={`Rosa ${size}`} icon={light.users} py={0.5} />
        ))}
      </Example>
      <Example title="ViewHeader: centred without a line, a glyph, a long title, children at the end">
        <ViewHeader title="Probabili formazioni" icon={light.field} align="center" divider={false} />
        <ViewHeader title="Aiuto" iconType="icon" icon="help" divider="solid 2px white" />
        <ViewHeader title="Le statistiche che contano per la prossima giornata" icon={light.graph} />
        <ViewHeader
          title="Lista giocatori"
          size="small"
          iconType="icon"
          icon="list"
          fullWidth={false}
          childrenAlign="flex-end"
        >
          <Typography color="contrast">Filtra</Typography>
        </ViewHeader>
      </Example>
      <Example title="SummaryViewHeader in every size, the last one capitalised">
        {sizes.map((size) => (
          <SummaryViewHeader key={size} size={size} title={`Rosa ${size}`} icon={light.barrier} py={0.5} />
        ))}
        <SummaryViewHeader title="posta in arrivo" iconType="icon" icon="mail" capitalizeSummaryText />
      </Example>
      <Example title="Stepper: the first step and the last">
        <Stepper numSteps={3} currentStep={0} title="Sincronizza Rose" />
        <Stepper numSteps={3} currentStep={2} title="La tua squadra" />
      </Example>
      <Example title="NameLine: an original and its copy">
        <View style={{ width: 120 }}>
          {['Lega degli amici del bar', 'Lega degli amici del bar copia'].map((name) => (
            <NameLine key={name}>{name}</NameLine>
          ))}
        </View>
      </Example>
      <Example title={`ButtonTile "squared", last pressed: ${pressed}`}>
        <View direction="row" spacing={1}>
          {[
            { title: 'Guida all’asta', image: colored.line_up },
            { title: 'Simula la rosa', image: colored.performance },
            { title: 'Budget', image: colored.pie_chart },
          ].map((tile) => (
            <ButtonTile
              key={tile.title}
              {...tile}
              type="squared"
              size="large"
              onClick={() => setPressed(tile.title)}
            />
          ))}
        </View>
        <View direction="row" spacing={1}>
          <ButtonTile
            type="squared"
            width={130}
            title="Palestra"
            image={colored.stadium}
            imageSize={30}
            price={250}
          />
          <ButtonTile
            type="squared"
            title="Amici"
            header="12 / 20"
            textHeight={34}
            backgroundColor="primary"
          />
        </View>
      </Example>
      <Example title={'ButtonTile "long"'}>
        <ButtonTile
          type="long"
          size="large"
          title="Preparazione asta"
          description="Fasce, prezzi e obiettivi: arriva in sala con le idee chiare e un piano di riserva"
          image={colored.gavel}
          backgroundColor="#9FBE47"
          backgroundColor2="#18A75C"
          onClick={() => setPressed('Preparazione asta')}
        />
        <ButtonTile
          type="long"
          title="Come funziona il listone, spiegato bene"
          description="Video, 4 minuti"
          backgroundColor={theme.palette.background.secondary}
        />
      </Example>
      <Example title={'ButtonTile "round"'}>
        <View direction="row" spacing={2}>
          {(['small', 'medium', 'large'] as const).map((size) => (
            <ButtonTile key={size} size={size} title={`Coppe ${size}`} image={light.cup} />
          ))}
        </View>
      </Example>
    </ScrollView>
  );
}
