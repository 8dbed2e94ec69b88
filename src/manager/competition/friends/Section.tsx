/*
 * Draws a rounded box with a title above its children. The title is exported by itself for
 * FriendSections, which paints its boxes line by line and cannot wrap them in a Section.
 */
import type { ReactNode } from 'react';
import { assets } from '@/assets';
import { PlatformView, rgba, SummaryViewHeader, View } from '@/components/MD';

interface SectionProps {
  title: string;
  children?: ReactNode;
}

/** One box of a page about friends. */
export function Section({ title, children }: SectionProps) {
  return (
    <View borderRadius={3} backgroundColor={rgba('white', 0.08)} p={1.5} spacing={1.5}>
      <SectionTitle title={title} />
      {children}
    </View>
  );
}

export const SectionTitle = ({ title, testID }: { title: string; testID?: string }) => (
  <PlatformView testID={testID}>
    <SummaryViewHeader size="small" justify="center" icon={assets.icons.light.heart} title={title} />
  </PlatformView>
);
