import type { ReactNode } from 'react';
import { assets } from '@/assets';
import { rgba, SummaryViewHeader, View } from '@/components/MD';

interface SectionProps {
  title: string;
  children?: ReactNode;
  testID?: string;
}

/** One box of a page about friends. */
export function Section({ title, children, testID }: SectionProps) {
  return (
    <View borderRadius={3} backgroundColor={rgba('white', 0.08)} p={1.5} spacing={1.5} testID={testID}>
      <SummaryViewHeader size="small" justify="center" icon={assets.icons.light.heart} title={title} />
      {children}
    </View>
  );
}
