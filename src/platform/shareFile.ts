import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { crashReporter } from './crashReporter';
import { downloadName } from './downloadName';

/** Works in the background and tells nobody how it ended. */
export function downloadAndShareFile(url: string, title: string): void {
  const target = new File(Paths.document, downloadName(url, title));
  File.downloadFileAsync(url, target, { idempotent: true }).then(
    ({ uri }) => {
      console.log('The file saved to ', uri);
      return shareAsync(uri, { dialogTitle: title }).catch((error) =>
        crashReporter.report('A file could not be shared', error),
      );
    },
    (error) => crashReporter.report('A file could not be had', error),
  );
}
