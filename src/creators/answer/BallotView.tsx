import { CircularProgress, View } from '@/components/MD';
import { translation } from '@/i18n';
import { getPlayerProbabili } from '@/players/list/probableStatus';
import type { AdviceData } from '@/store/records/creators';
import type { ProbableLineups } from '@/store/records/seasons';
import { AdvicePlayerCard } from './AdvicePlayerCard';
import { PlayerToPick } from './PlayerToPick';
import { candidatesOf, picksNeeded } from './picksNeeded';
import { useCurrentPlayers } from './useCurrentPlayers';

interface BallotViewProps {
  adviceData: AdviceData;
  selectedPlayers: readonly string[];
  /** Without it the picks can only be read. */
  setSelectedPlayers?: (players: string[]) => void;
  probabili?: ProbableLineups;
  isMantra?: boolean;
}

/** The players among whom a creator chooses whom to field. */
export function BallotView({
  adviceData,
  selectedPlayers,
  setSelectedPlayers,
  probabili,
  isMantra,
}: BallotViewProps) {
  const season = useCurrentPlayers();
  if (!season) return <CircularProgress />;

  const candidates = candidatesOf(adviceData, season);
  const count = picksNeeded({ advice_type: 'ballottaggio', advice_data: adviceData }, candidates.length);

  function press(player_id: string) {
    const others = selectedPlayers.filter((id) => id !== player_id);
    const isPicked = others.length < selectedPlayers.length;
    setSelectedPlayers?.(isPicked || others.length >= count ? others : [...others, player_id]);
  }

  const { t } = translation;
  const playerLabel = t(count === 1 ? 'sing_player_label' : 'pl_players_label');
  return (
    <View spacing={1} fullWidth>
      <PlayerToPick
        isAnswer
        active
        label={t('select_players_view_label', { count, playerLabel })}
        toPick={count}
        selectedPlayers={selectedPlayers.length}
      />
      {candidates.map((player) => (
        <AdvicePlayerCard
          key={player.player_id}
          player={player}
          status={getPlayerProbabili(player, probabili)}
          isSelected={selectedPlayers.includes(player.player_id)}
          updatable={setSelectedPlayers !== undefined}
          onClick={() => press(player.player_id)}
          isMantra={isMantra}
        />
      ))}
    </View>
  );
}
