/*
 * Draws a title, announced as a header, with the notice below it in the app's usual layout.
 */
import { ComingNotice } from '@/components/layout/DevelopmentView';
import { MainLayout } from '@/components/layout/MainLayout';
import { Typography, View } from '@/components/MD';

interface ComingPageProps {
  title: string;
  /**
   * Its presence sets the frame: with it there is a divider and the bottom safe area is kept,
   * without it neither.
   */
  navigation?: { goBack(): void };
  route?: { params?: object };
}

/** Stands for a page whose feature is still to come. */
export function ComingPage({ title, navigation, route }: ComingPageProps) {
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      divider={Boolean(navigation)}
      withoutBottomSafeArea={!navigation}
    >
      <View flex1 pt={2}>
        <Typography variant="h4" align="center" accessibilityRole="header">
          {title}
        </Typography>
        <ComingNotice />
      </View>
    </MainLayout>
  );
}
