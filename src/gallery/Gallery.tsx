/*
 * Shows one page of sample controls at a time under a row of names. The query of the address picks
 * the first page; after that a click changes both the address and the state.
 */
import { useFonts } from 'expo-font';
import { type ComponentType, lazy, Suspense, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CircularProgress, ResProvider, Typography, View } from '@/components/MD';
import { fonts } from '@/platform/fonts';
import { ScrollView } from '@/platform/scrollers';
import { sections } from './sections';

const names = Object.keys(sections) as (keyof typeof sections)[];
/**
 * Made once, outside the component: calling lazy during a render would create a new component type
 * each time and lose the page's state. A page's code loads when it is first shown.
 */
const pages = Object.fromEntries(names.map((name) => [name, lazy(sections[name])])) as Record<
  string,
  ComponentType
>;

/** Every control of the kit in its states, for whoever changes one: `/gallery`, or `/gallery?charts` for one page. */
export function Gallery() {
  useFonts(fonts);
  const [open, setOpen] = useState(() => decodeURIComponent(window.location.search.slice(1)));
  // A name that is not among the sections finds no page, and the area below the names stays blank.
  const Page = pages[open];

  function show(name: string) {
    // Replaces the address without a reload or a new history entry. React does not notice that,
    // hence the state as well.
    window.history.replaceState(null, '', name ? `?${name}` : window.location.pathname);
    setOpen(name);
  }

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <ResProvider value="dark">
          <View flex={1} backgroundColor="primary">
            <ScrollView horizontal style={{ flexGrow: 0 }}>
              {names.map((name) => (
                <View key={name} clickable onClick={() => show(name)} p={1}>
                  <Typography color={name === open ? 'contrast' : 'light'}>{name}</Typography>
                </View>
              ))}
            </ScrollView>
            <Suspense fallback={<CircularProgress />}>{Page ? <Page /> : null}</Suspense>
          </View>
        </ResProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
