const longestTitle = 80;

/** A plain file name, whatever the title and the address hold: it never leads to another folder. */
export function downloadName(url: string, title: string): string {
  const name = title
    .replace(/[^\wÀ-ɏ-]+/g, ' ')
    .trim()
    .slice(0, longestTitle);
  const [address = ''] = url.split(/[?#]/);
  const extension = /\.(\w{1,10})[^.]*$/.exec(address)?.[1];
  return [name || 'file', extension].filter(Boolean).join('.');
}
