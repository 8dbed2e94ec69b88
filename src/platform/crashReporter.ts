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
};
