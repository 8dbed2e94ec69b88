import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useRef } from 'react';
import { DrawFailure } from '@/components/layout/DrawFailure';
import { Guard } from '@/components/layout/Guard';
import { MainLayout } from '@/components/layout/MainLayout';
import { Inert } from '@/platform/inert';
import { PageBox } from '@/platform/pageBox';

interface Page {
  route: { name: string; params?: object };
  navigation: { goBack(): void; canGoBack(): boolean };
}

type PageWithContent = Page & { children: ReactElement };

interface TitledPage extends PageWithContent {
  options: { title?: string };
}

/** For a stack's `screenLayout`: a page that cannot be drawn leaves the way back. */
export function guardedPage({ route, options, navigation, children }: TitledPage) {
  const wayBack = navigation.canGoBack() ? navigation : undefined;
  return <StackedPage title={options.title}>{guard(children, route, wayBack)}</StackedPage>;
}

function StackedPage({ title, children }: { title?: string; children: ReactElement }) {
  const isOpen = useIsFocused();
  return (
    <PageBox isOpen={isOpen} title={title}>
      {children}
    </PageBox>
  );
}

/** For the `screenLayout` of tabs, whose bar leads on. */
export function guardedTab({ route, children }: PageWithContent) {
  return <Tab>{guard(children, route)}</Tab>;
}

/** The others stand beside the open one, out of sight. */
function Tab({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();
  return <Inert when={!isFocused}>{children}</Inert>;
}

function guard(children: ReactElement, route: Page['route'], navigation?: Page['navigation']) {
  return (
    <Guard
      name={`The page "${route.name}"`}
      fallback={(retry) => <BrokenPage route={route} navigation={navigation} onRetry={retry} />}
    >
      {children}
    </Guard>
  );
}

interface BrokenPageProps extends Pick<Page, 'route'> {
  navigation?: Page['navigation'];
  onRetry: () => void;
}

function BrokenPage({ route, navigation, onRetry }: BrokenPageProps) {
  useReopened(route, onRetry);
  return (
    <MainLayout navigation={navigation} route={route} divider={Boolean(navigation)}>
      <DrawFailure onRetry={onRetry} />
    </MainLayout>
  );
}

/** Calls back when somebody returns to the page, or opens it for something else while he sees it. */
function useReopened({ params }: Page['route'], callback: () => void) {
  const isFocused = useIsFocused();
  const last = useRef({ isFocused, params });
  useEffect(() => {
    const { isFocused: wasFocused, params: earlier } = last.current;
    last.current = { isFocused, params };
    if (isFocused && (!wasFocused || params !== earlier)) callback();
  }, [isFocused, params, callback]);
}
