import { downloadName } from './downloadName';
import { isWebAddress, loadableAddress } from './webAddress';

/**
 * A browser keeps its downloads where the person finds them; what it cannot save it opens in a new tab. It does not tell
 * how either ended.
 */
export async function downloadAndShareFile(url: string, title: string): Promise<void> {
  if (!isWebAddress(url)) throw new Error('Not a web address');
  const link = document.createElement('a');
  link.href = loadableAddress(url);
  link.download = downloadName(url, title);
  link.target = '_blank';
  link.rel = 'noopener';
  link.click();
}

export function shareTextFile(name: string, text: string): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([text]));
  link.download = name;
  link.click();
  // The browser may read the address only after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
