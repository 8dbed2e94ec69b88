import { theme } from '@/components/MD';

export type DifficultyLevel = 'easy' | 'medium' | 'difficult';

const { contrast, colors, error, background } = theme.palette;

export const levelColors: Readonly<Record<DifficultyLevel, string>> = {
  easy: contrast.main,
  medium: colors.yellow[700],
  difficult: error.main,
};

/** How hard a match is for a goalkeeper whose rivals' attack has so many stars. */
export function getDifficultyLevel(attack?: number): DifficultyLevel | undefined {
  if (!attack) return undefined;
  if (attack <= 3) return 'easy';
  return attack <= 4 ? 'medium' : 'difficult';
}

export function getCellColor(attack?: number): string {
  if (attack === undefined || Number.isNaN(attack)) return background.secondary;
  return levelColors[getDifficultyLevel(attack) ?? 'easy'];
}
