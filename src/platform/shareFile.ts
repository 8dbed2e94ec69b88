import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { crashReporter } from './crashReporter';
import { writeText } from './documents';
import { downloadName } from './downloadName';

const share = (uri: string, title: string) =>
  shareAsync(uri, { dialogTitle: title }).catch((error) =>
    crashReporter.report('A file could not be shared', error),
  );

/** Works in the background and tells nobody how it ended. */
export function downloadAndShareFile(url: string, title: string): void {
  const target = new File(Paths.document, downloadName(url, title));
  File.downloadFileAsync(url, target, { idempotent: true }).then(
    ({ uri }) => {
      console.log('The file saved to ', uri);
      return share(uri, title);
    },
    (error) => crashReporter.report('A file could not be had', error),
  );
}

/** Takes the place of an earlier file of this name. Works in the background and tells nobody how it ended. */
export function shareTextFile(name: string, text: string): void {
  writeText(name, text).then(
    () => share(new File(Paths.document, name).uri, name),
    (error) => crashReporter.report('A file could not be written', error),
  );
}
