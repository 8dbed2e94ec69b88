import type { ComponentType } from 'react';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { useCode } from '@/components/layout/useCode';
import { CircularProgress, LazyLoading, View } from '@/components/MD';

interface FrameProps {
  /** Absent for a tab, whose bar leads on. */
  navigation?: { goBack(): void };
  route?: { params?: object };
}

interface LazyPageProps<Props> {
  load: () => Promise<ComponentType<Props>>;
  /** What the page is given. */
  given: Props;
}

/** Shorter loads show an empty frame and no spinner. In ms. */
const UNNOTICED = 300;

/** A page whose code may still have to be fetched. */
export function LazyPage<Props extends FrameProps>({ load, given }: LazyPageProps<Props>) {
  const { Code: Page, hasFailed, retry } = useCode(load);
  if (Page) return <Page {...given} />;
  const { navigation, route } = given;
  return (
    <MainLayout navigation={navigation} route={route} divider={Boolean(navigation)}>
      {hasFailed ? <LoadFailure onRetry={retry} /> : <Spinner />}
    </MainLayout>
  );
}

function Spinner() {
  return (
    <LazyLoading ready delay={UNNOTICED} flex1>
      <View flex1 centerCenter>
        <CircularProgress size="large" />
      </View>
    </LazyLoading>
  );
}
