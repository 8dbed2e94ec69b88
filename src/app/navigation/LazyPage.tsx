import type { ComponentType } from 'react';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { useCode } from '@/components/layout/useCode';
import { CircularProgress, LazyLoading, View } from '@/components/MD';
import type { ScreenProps } from './ScreenProps';

interface LazyPageProps extends ScreenProps {
  load: () => Promise<ComponentType<ScreenProps>>;
}

/** Shorter loads show an empty frame and no spinner. In ms. */
const UNNOTICED = 300;

/** A page whose code may still have to be fetched. */
export function LazyPage({ load, ...props }: LazyPageProps) {
  const { Code: Page, hasFailed, retry } = useCode(load);
  if (Page) return <Page {...props} />;
  return (
    <MainLayout navigation={props.navigation} route={props.route}>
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
