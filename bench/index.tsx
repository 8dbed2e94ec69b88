/*
 * Puts one function on the page's global object, which runs all the measurements and returns them
 * as one list. The drawn figures come first; then the player file is fetched once, and its text
 * serves the three measurements that parse it. The bids come last, as the only ones that wait for
 * a server while they measure.
 */
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { generalApi } from '@/api/main/generalApi';
import { ResProvider } from '@/components/MD';
import { store } from '@/store/store';
import { measureBids, measureSale } from './auction';
import { measureElevens } from './elevens';
import { figures } from './figures';
import { measure, type Times } from './measure';
import { measurePlayers, readPlayerFile } from './players';

/**
 * A limit is either a multiple of the baseline or a time in ms. A measurement may also come
 * without one.
 */
export interface Measurement extends Times {
  name: string;
  mostTimes?: number;
  mostMs?: number;
}

declare global {
  /** Called by the command that opens this page. */
  var measureFigures: () => Promise<Measurement[]>;
}

/**
 * Wraps the measured part and its baseline alike, so the cost of the providers is in both times.
 */
function inTheApp(content: ReactElement) {
  return (
    <Provider store={store}>
      <ResProvider value="dark">{content}</ResProvider>
    </Provider>
  );
}

globalThis.measureFigures = async () => {
  store.dispatch(generalApi.util.upsertQueryData('getNotificationPref', undefined, ['lineup']));
  const drawn = figures.map((figure) => ({
    name: figure.name,
    mostTimes: figure.mostTimes,
    ...measure(figure, inTheApp),
  }));
  const text = await readPlayerFile();
  return [
    ...drawn,
    ...measurePlayers(text),
    ...measureElevens(text),
    measureSale(text),
    ...(await measureBids()),
  ];
};
