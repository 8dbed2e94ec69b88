/** A league's name as the outside platform writes it in addresses. */
export function getLegaSlug(name?: string | null): string {
  return (name ?? '').toLowerCase().replaceAll(' -', '-').replaceAll(' ', '-').replaceAll("'", '-');
}
