/** Serie A's clubs and how strong each is, from 0 to 1. */
export const clubStrengths: Record<string, number> = {
  Atalanta: 0.82,
  Bologna: 0.68,
  Cagliari: 0.36,
  Como: 0.6,
  Cremonese: 0.24,
  Fiorentina: 0.62,
  Genoa: 0.42,
  Inter: 0.96,
  Juventus: 0.84,
  Lazio: 0.7,
  Lecce: 0.28,
  Milan: 0.86,
  Napoli: 0.94,
  Parma: 0.34,
  Pisa: 0.22,
  Roma: 0.78,
  Sassuolo: 0.44,
  Torino: 0.5,
  Udinese: 0.46,
  Verona: 0.3,
};

/**
 * Squads are matched to clubs by position in this list, so reordering or inserting a club moves
 * players between clubs.
 */
export const clubs = Object.keys(clubStrengths);

/**
 * "Parma" gives "PAR"; clubs sharing their first three letters would share a code.
 */
export const teamCode = (club: string) => club.slice(0, 3).toUpperCase();
