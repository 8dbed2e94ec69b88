import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { crashReporter } from './crashReporter';
import { writeText } from './documents';
import { downloadName } from './downloadName';
import { isWebAddress, loadableAddress } from './webAddress';

/** Rejects when the person does not get the file. */
export async function downloadAndShareFile(url: string, title: string): Promise<void> {
  if (!isWebAddress(url)) throw new Error('Not a web address');
  const target = new File(Paths.document, downloadName(url, title));
  const { uri } = await File.downloadFileAsync(loadableAddress(url), target, { idempotent: true });
  console.log('The file saved to ', uri);
  await shareAsync(uri, { dialogTitle: title });
}

/** Takes the place of an earlier file of this name. Works in the background and tells nobody how it ended. */
export function shareTextFile(name: string, text: string): void {
  writeText(name, text)
    .then(() => shareAsync(new File(Paths.document, name).uri, { dialogTitle: name }))
    .catch((error) => crashReporter.report('A file could not be shared', error));
}
