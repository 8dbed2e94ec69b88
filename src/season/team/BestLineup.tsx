/*
 * Shows the best eleven of a roster on a pitch and sums up its values underneath. The formation
 * and the criterion live here as state: the pitch reports changes to both through its callbacks,
 * and each change renders the component again. `fieldedPlayers` then picks the eleven anew, and
 * the recap reads its figures from that same pick, so it follows what was chosen on the pitch.
 */
import { useState } from 'react';
import { PlatformView, useViewport } from '@/components/MD';
import appConfig from '@/config';
import type { LineupCriterion } from '@/lineup/best/LineupPlayer';
import { LINEUP_MODE } from '@/lineup/card/cardModes';
import type { FormationModule } from '@/lineup/modules/pitchLines';
import { Formazione } from '@/lineup/pitch/Formazione';
import { unwrap } from '@/plain/rows';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { useAppSelector } from '@/store/hooks';
import { fieldedPlayers, lineupPool, lineupValue } from './lineup';
import { RecapTeamValues } from './RecapTeamValues';

interface BestLineupProps {
  roster: readonly PlayerTableRow[];
  isMantra: boolean;
}

/** Until the pitch has found a better one. */
const FIRST_MODULE: FormationModule = '3-4-3';
/**
 * Kept outside the component, so the pitch gets the same array on each render.
 */
const figures = ['stats', 'stats_5', 'match', 'titolarita'] as const;
/** In px. */
const WIDE_WINDOW = 550;
const WIDEST_PITCH = 500;

/** The best eleven that a roster allows on the next match day, and what it promises. */
export function BestLineup({ roster, isMantra }: BestLineupProps) {
  const { width } = useViewport();
  // Undefined as long as the store has no bounds for the current season.
  const bounds = useAppSelector(({ player }) => player.min_max?.[appConfig.currentSeason]);
  const [criterion, setCriterion] = useState<LineupCriterion>('is');
  // Starts from the same module that the pitch gets as `moduloDefault`, so both agree before the
  // first report.
  const [module, setModule] = useState(FIRST_MODULE);
  const pool = lineupPool(roster, isMantra);
  // The pitch and `fieldedPlayers` share this lookup and the pool, so they work from the same
  // players.
  const byId = unwrap(roster, 'player_id');
  const fielded = fieldedPlayers(pool, byId, isMantra, module, criterion);
  return (
    <>
      <PlatformView style={{ width: '100%', maxWidth: WIDEST_PITCH, alignSelf: 'center' }}>
        <Formazione
          players={pool}
          playersList={byId}
          isMantra={isMantra}
          type=""
          textVariant="body3"
          managerMode={LINEUP_MODE}
          visualization={figures}
          defaultVisualization="stats"
          filterPlayers={false}
          minMax={bounds}
          minPitchWidth={width > WIDE_WINDOW ? WIDEST_PITCH : width}
          moduloDefault={FIRST_MODULE}
          onFormazioneChanged={(_, chosen) => setModule(chosen)}
          defaultIconSeleced={criterion}
          onIconSelected={(value) => {
            // 'icons' and 'faces' are no criteria for a lineup. Choosing one of them leaves the
            // last criterion, and with it the eleven, as it was.
            if (value !== 'icons' && value !== 'faces') setCriterion(value);
          }}
        />
      </PlatformView>
      <RecapTeamValues getValue={(field, mode) => lineupValue(fielded, field, mode)} />
    </>
  );
}
