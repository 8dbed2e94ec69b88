/** A packaged picture, the address of a remote one, or a record that holds the address. */
export type PictureSource = number | string | { uri?: string } | null | undefined;

/**
 * The address of a remote picture. In the browser a packaged picture too is a record or a text, but its
 * address is a path on the app's own site.
 */
export function remoteUri(source: PictureSource): string | undefined {
  const uri = typeof source === 'object' ? source?.uri : source;
  return typeof uri === 'string' && !uri.startsWith('/') ? uri : undefined;
}
