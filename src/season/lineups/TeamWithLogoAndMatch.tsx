/*
 * Shows a club's logo beside its name and its last results. The logo is drawn without its own text
 * because the name stands next to it as a heading, and the row is at least 60 high, which leaves
 * room for the logo of 50.
 */
import { TeamWithColor, Typography, View } from '@/components/MD';
import { LastResults } from '@/players/table/cells/LastResults';
import type { LastMatchResult } from '../serieA/getResultLastNMatch';

interface TeamWithLogoAndMatchProps {
  /** The club's long name. */
  team: string;
  /** The newest first. */
  lastResults: readonly LastMatchResult[];
}

export function TeamWithLogoAndMatch({ team, lastResults }: TeamWithLogoAndMatchProps) {
  return (
    <View direction="row" alignItems="center" spacing={1} minHeight={60} px={1}>
      <TeamWithColor team={team} logo="official" logoSize={50} noBackground noText />
      <View spacing={0.5}>
        <Typography variant="h3" role="heading" sx={{ lineHeight: 1 }}>
          {team}
        </Typography>
        <LastResults results={lastResults} />
      </View>
    </View>
  );
}
