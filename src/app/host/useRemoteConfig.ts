import { useEffect } from 'react';
import { isoDate } from '@/plain/dates';
import { requestJson } from '@/platform/http';
import { settings } from '@/settings';
import { useAppSelector } from '@/store/hooks';
import { setGoalkeeperRelease, setNextYearDate, setRenewalsDate } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** Local dates and times. */
const defaults = {
  renewals_date: settings.managerRenewalsEnd,
  next_year_date: settings.managerNextSeason,
  goalkeeper_release_date: '2025-07-07T00:00:00',
};
type RemoteConfig = Record<keyof typeof defaults, string>;

/** In ms; screens that count down to one of the dates wait for it. */
const LONGEST_WAIT = 10_000;

/** At the start, and whenever the app comes back to the front: phones keep it alive for weeks. */
export function useRemoteConfig() {
  const isInFront = useAppSelector(({ api }) => api.config.focused);
  useEffect(() => {
    if (isInFront) loadRemoteConfig();
  }, [isInFront]);
}

async function loadRemoteConfig() {
  try {
    const published = await requestJson<Partial<RemoteConfig>>(settings.remoteConfigUrl, {
      timeout: LONGEST_WAIT,
    });
    const dates = Object.entries(published ?? {}).filter(([key, date]) => key in defaults && date);
    if (dates.length === 0) console.log('The remote configuration has none of the dates');
    keep({ ...defaults, ...Object.fromEntries(dates.map(([key, date]) => [key, isoDate(date)])) });
  } catch (error) {
    console.log('The remote configuration is out of reach:', error);
    // An earlier sign-in may have had more luck.
    if (!store.getState().appGeneral.renewalsDate) keep(defaults);
  }
}

function keep(config: RemoteConfig) {
  for (const [key, value] of Object.entries(config)) console.log(key, value);
  store.dispatch(setRenewalsDate(config.renewals_date));
  store.dispatch(setNextYearDate(config.next_year_date));
  store.dispatch(setGoalkeeperRelease(config.goalkeeper_release_date));
}
