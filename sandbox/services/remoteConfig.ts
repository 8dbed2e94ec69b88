import { anyone, type Routes } from '../http/routes';

const day = 86_400_000;

/** Date and time as a clock on the wall here shows it: the app reads these texts in local time. */
function localTime(time: number): string {
  const shifted = time - new Date(time).getTimezoneOffset() * 60_000;
  return new Date(shifted).toISOString().slice(0, 19);
}

export const remoteConfigRoutes: Routes = {
  '/': anyone(({ context: { season } }) => ({
    goalkeeper_release_date: localTime(season.start() - 30 * day),
    renewals_date: localTime(season.end() + 30 * day),
    next_year_date: localTime(season.end() + 60 * day),
  })),
};
