/** This season's players by the names in the player file, in capitals. */

export const penaltyTakers: readonly string[] = [
  'HORACKALCZAK',
  'DUNNOCKWICK',
  'MEDVEDARIC',
  'CATTABRELLI',
  'UBALDEGNESI',
  'OLTREVALLI',
  'CALDIRONDELLI',
  'GRANSASSI',
  'MALVESTINI',
  'MEZZADRINI',
  'MAMBOURANE V.',
  'BACCHIRELLI',
  'CRESPANDINI F.',
  'CRESPANDINI G.',
  'SPADERNOTTI',
  'PASTREGNOTTI',
  'PENNYWICK',
  'BRESSANDESI',
  'VENTIMIRI',
  'DRITOMALOLLI',
];

/** Those whom nobody leaves out, with the least that their score may fall to, from 0 to 1. */
export const playerToBoost: Readonly<Record<string, number | undefined>> = {
  GRANSASSI: 0.72,
  BACCHIRELLI: 0.7,
  'CRESPANDINI F.': 0.7,
  MALVESTINI: 0.68,
  OLTREVALLI: 0.66,
  AGNADESI: 0.65,
  TAVERGNINI: 0.65,
  SARPELLINI: 0.64,
  BALVERDI: 0.62,
  BONTEVERINI: 0.6,
};
