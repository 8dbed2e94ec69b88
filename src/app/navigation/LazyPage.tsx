import { type ComponentType, useEffect, useState } from 'react';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { CircularProgress, LazyLoading, View } from '@/components/MD';
import { crashReporter } from '@/platform/crashReporter';
import type { ScreenProps } from './ScreenProps';

type Load = () => Promise<ComponentType<ScreenProps>>;

interface LazyPageProps extends ScreenProps {
  load: Load;
}

/** Shorter loads show an empty frame and no spinner. In ms. */
const UNNOTICED = 300;

const loadedPages = new Map<Load, ComponentType<ScreenProps>>();

/** A page whose code may still have to be fetched. */
export function LazyPage({ load, ...props }: LazyPageProps) {
  const [Page, setPage] = useState(() => loadedPages.get(load));
  const [failed, setFailed] = useState(false);

  async function fetchPage() {
    setFailed(false);
    try {
      const page = await load();
      loadedPages.set(load, page);
      setPage(() => page);
    } catch (error) {
      crashReporter.report('A page’s code could not be had', error);
      setFailed(true);
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once; after a failure the person decides
  useEffect(() => {
    if (!Page) fetchPage();
  }, []);

  if (Page) return <Page {...props} />;
  return (
    <MainLayout navigation={props.navigation} route={props.route}>
      {failed ? <LoadFailure onRetry={fetchPage} /> : <Spinner />}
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
