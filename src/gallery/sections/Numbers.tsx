/*
 * Shows NumberSelector with different limits, affixes and states. Each example runs through the
 * local Stepper, which holds the value and lists the amounts that the selector reports, so it is
 * visible when and with what it calls back.
 */
import { useState } from 'react';
import { Typography, View } from '@/components/MD';
import { NumberSelector, type NumberSelectorProps } from '@/components/MD/NumberSelector/NumberSelector';
import { ScrollView } from '@/platform/scrollers';
import { Example } from '../Example';

/**
 * The title is also the React key, so two examples can't share one.
 */
const examples: [title: string, props: NumberSelectorProps][] = [
  ['from 1 to 30', { value: 30, min: 1, max: 30 }],
  ['credits, in steps of 10 from 1', { value: 5, min: 1, max: 10000, step: 10, preAppend: '$' }],
  ['a share of the budget', { value: 40, min: 0, max: 100, append: '%', maxWidth: 160 }],
  ['no typing', { value: 8, manuallySelectNumber: false }],
  ['inactive', { value: 8, isActive: false }],
  ['with an error', { value: 812, max: 1000, preAppend: '$', error: true }],
];

export default function Numbers() {
  return (
    <ScrollView>
      {examples.map(([title, props]) => (
        <Example key={title} title={title}>
          <Stepper {...props} />
        </Example>
      ))}
      <Example title="full width, no background">
        <View direction="row">
          <Stepper value={100000} fullwidth noBackground />
        </View>
      </Example>
    </ScrollView>
  );
}

function Stepper(props: NumberSelectorProps) {
  // The value prop is only the starting point; afterwards this state rules, and it is passed after
  // the spread so that it replaces props.value.
  const [value, setValue] = useState(props.value);
  const [reports, setReports] = useState<number[]>([]);

  function change(amount: number) {
    setValue(amount);
    // The updater form keeps both entries when two reports arrive before the next render. The full
    // history is kept, but only the last eight are displayed.
    setReports((earlier) => [...earlier, amount]);
  }
  return (
    <>
      <NumberSelector {...props} value={value} onChange={change} />
      {reports.length > 0 ? (
        <Typography variant="caption" color="textSecondary">
          Reported: {reports.slice(-8).join(', ')}
        </Typography>
      ) : null}
    </>
  );
}
