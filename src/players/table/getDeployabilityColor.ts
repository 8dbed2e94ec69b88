import { darken, theme } from '@/components/MD';
import { cellTiers } from '@/components/MD/statisticColors/buildColor';

const { palette } = theme;
const [lowPastel, middlePastel, highPastel] = cellTiers;

/** The colour of a deployability score out of 10, also as rows hold it; "-" and "loading" have one of their own. */
export function getDeployabilityColor(
  value: string | number | null | undefined,
  darker = true,
  pastel = false,
): string {
  const shade = (color: string, coefficient: number) => (darker ? darken(color, coefficient) : color);
  const score = Number.parseFloat(String(value));
  if (score >= 7) return pastel ? highPastel : shade(palette.success.main, 0.3);
  if (score >= 6) return pastel ? middlePastel : shade(palette.warning.main, 0.2);
  if (score < 6) return pastel ? lowPastel : shade(palette.error.main, 0.3);
  return pastel ? palette.text.light.secondary : palette.background.primary;
}
