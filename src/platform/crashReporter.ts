import { settings } from '@/settings';
import { reportedError, reportFilters } from './reportRules';

interface Person {
  uid: string;
  email: string;
  username: string | null;
}

/** The reporter is large: a deployment without an address for it never loads it. */
const sentry = settings.crashReporterDsn
  ? import('@sentry/react-native').then((reporter) => {
      reporter.init({ dsn: settings.crashReporterDsn, ...reportFilters });
      return reporter;
    })
  : undefined;

export const crashReporter = {
  identify({ uid, email, username }: Person) {
    sentry?.then((reporter) => reporter.setUser({ id: uid, email, username: username ?? undefined, uid }));
  },

  /**
   * For whatever cost a person something, in the developer's words. Also writes it into the console, where it stays
   * when the device was merely offline.
   */
  report(what: string, error: unknown) {
    console.log(`${what}:`, error);
    const cause = reportedError(what, error);
    if (cause) sentry?.then((reporter) => reporter.captureException(cause, { extra: { what } }));
  },
};
