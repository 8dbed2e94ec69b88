import { settings } from '@/settings';

interface Person {
  uid: string;
  email: string;
  username: string | null;
}

/** The reporter is large: a deployment without an address for it never loads it. */
const sentry = settings.crashReporterDsn
  ? import('@sentry/react-native').then((reporter) => {
      reporter.init({ dsn: settings.crashReporterDsn });
      return reporter;
    })
  : undefined;

export const crashReporter = {
  identify({ uid, email, username }: Person) {
    sentry?.then((reporter) => reporter.setUser({ id: uid, email, username: username ?? undefined, uid }));
  },

  /** For whatever cost a person something, in the developer's words. Also writes it into the console. */
  report(what: string, error: unknown) {
    console.log(`${what}:`, error);
    sentry?.then((reporter) => {
      const cause = error instanceof Error ? error : new Error(what);
      reporter.captureException(cause, { extra: { what } });
    });
  },
};
