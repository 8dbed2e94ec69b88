/*
 * Shows Tooltip, Accordion and MenuItem with short, long and element content. The components look
 * after their own opening here: the page passes no open state to them. The one piece of state
 * records what the disabled accordion reports. A tall block at the end pushes one more tooltip to
 * the foot of the page, to show it where little room is left beneath.
 */
import { useState } from 'react';
import { Icon, Typography, View } from '@/components/MD';
import { Accordion } from '@/components/MD/Accordion/Accordion';
import { MenuItem } from '@/components/MD/MenuItem/MenuItem';
import { Tooltip } from '@/components/MD/Tooltip/Tooltip';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * Long enough to need several lines. It is used in a tooltip near the top, in the first accordion
 * and in the tooltip at the foot of the page, so the same text can be compared in the three
 * places.
 */
const rule =
  'Il budget si divide tra i ruoli in percentuale: la somma non supera mai 100, e i crediti che avanzano restano al ruolo successivo.';

/**
 * The tooltips in the first row are spread by space-between, which puts the first and the last
 * against the two edges, where a bubble centred on its anchor has the least room.
 */
export default function Menus() {
  // The second argument of the disabled accordion's onChange, undefined until the first press. It
  // appears in brackets in the heading and is not handed back to the accordion, so it has no
  // influence on whether that one opens.
  const [step, setStep] = useState<number>();
  return (
    <ScrollView>
      <Example title="Tooltip: at both edges, with a long text, with an element, without a title">
        <View direction="row" justify="space-between" alignItems="center">
          <Tooltip title="Infortunato">
            <Icon name="medical_services" color="error" />
          </Tooltip>
          <Tooltip title={rule}>
            <Typography underline>Come si divide?</Typography>
          </Tooltip>
          <Tooltip title="">
            <Typography color="textSecondary">Niente</Typography>
          </Tooltip>
          <Tooltip
            title={
              <View p={2} direction="row" spacing={1} alignItems="center">
                <Icon name="star" color="contrast" />
                <Typography>Capitano</Typography>
              </View>
            }
          >
            <Icon name="star" color="contrast" />
          </Tooltip>
        </View>
      </Example>
      <Example title="Accordion">
        <Accordion summaryText="Ripartizione del budget" icon="pie_chart" iconType="icon" testID="budget">
          <View p={1}>
            <Typography>{rule}</Typography>
          </View>
        </Accordion>
        <Accordion summaryText="Fasce" defaultExpanded capitalizeSummaryText backgroundColor="secondary">
          <View p={1}>
            <Typography>Top, semi-top, titolari, scommesse.</Typography>
          </View>
        </Accordion>
      </Example>
      <Example title={`Accordion, disabled: reports the press only${step ? ` (${step})` : ''}`}>
        <Accordion
          disabled
          noBackground
          border="solid 1px white"
          summaryText="Strategia di un altro"
          onChange={(_, next) => setStep(next)}
        >
          <Typography>Chiuso</Typography>
        </Accordion>
      </Example>
      <Example title="MenuItem">
        <View backgroundColor="light" borderRadius={2} p={1}>
          <MenuItem value="s_24_25" />
          <MenuItem value="s_23_24" style={{ backgroundColor: '#D9D4FA' }} />
        </View>
      </Example>
      <View style={{ height: 400 }} justify="flex-end" p={2}>
        <Tooltip title={rule}>
          <Typography>In fondo alla pagina</Typography>
        </Tooltip>
      </View>
    </ScrollView>
  );
}
