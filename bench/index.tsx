import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { generalApi } from '@/api/main/generalApi';
import { ResProvider } from '@/components/MD';
import { store } from '@/store/store';
import { figures } from './figures';
import { measure, type Times } from './measure';

export interface Measurement extends Times {
  name: string;
  mostTimes?: number;
  mostMs?: number;
}

declare global {
  /** Called by the command that opens this page. */
  var measureFigures: () => Measurement[];
}

function inTheApp(content: ReactElement) {
  return (
    <Provider store={store}>
      <ResProvider value="dark">{content}</ResProvider>
    </Provider>
  );
}

globalThis.measureFigures = () => {
  store.dispatch(generalApi.util.upsertQueryData('getNotificationPref', undefined, ['lineup']));
  return figures.map((figure) => ({
    name: figure.name,
    mostTimes: figure.mostTimes,
    ...measure(figure, inTheApp),
  }));
};
