import type { ClubTier } from '@/store/records/seasons';

/** Changes with each season, together with `activeTeams`. */
const teamsLayers: Readonly<Record<ClubTier, readonly string[]>> = {
  top: ['Milan', 'Napoli', 'Inter', 'Lazio', 'Atalanta', 'Roma', 'Juventus'],
  mid: ['Bologna', 'Fiorentina', 'Torino', 'Udinese', 'Genoa', 'Como'],
  low: ['Pisa', 'Sassuolo', 'Lecce', 'Cagliari', 'Parma', 'Verona', 'Cremonese'],
};

const tiers = new Map(
  (['top', 'mid', 'low'] as const).flatMap((tier) => teamsLayers[tier].map((club) => [club, tier] as const)),
);

const tierValues: Readonly<Record<ClubTier, number>> = { top: 1, mid: 0.5, low: 0 };

/** None for a club that does not play in Serie A this season. */
export function getLayerForTeam(club: string | undefined): ClubTier | undefined {
  return club === undefined ? undefined : tiers.get(club);
}

/** From 0 to 1. */
export function getValueForLayer(club: string | undefined): number | undefined {
  const tier = getLayerForTeam(club);
  return tier && tierValues[tier];
}
