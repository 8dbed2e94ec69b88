import { downloadName } from './downloadName';

/** A browser keeps its downloads where the person finds them; what it cannot save it opens in a new tab. */
export function downloadAndShareFile(url: string, title: string): void {
  const link = document.createElement('a');
  link.href = url;
  // Creators write these addresses: "javascript:" would run in this page.
  if (!/^https?:$/.test(link.protocol)) {
    console.error('Download error: ', new Error('Not a web address'));
    return;
  }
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
