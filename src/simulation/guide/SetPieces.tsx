import { assets, type Picture } from '@/assets';
import { Icon, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { ClubGuide, GuidePlayer } from '@/store/records/strategies';
import type { PlayersById } from './clubPlayers';
import { playerName } from './playerName';

interface SetPiecesProps {
  record: ClubGuide;
  playersById: PlayersById;
}

/** Who takes them, first choice first. */
export function SetPieces({ record: { rig, pun, corner }, playersById }: SetPiecesProps) {
  const { penalty, freekick } = assets.icons.light;
  const takers = (players: readonly GuidePlayer[] | null | undefined) =>
    (players ?? []).map(({ player_id }) => playerName(playersById[player_id])).join(' - ');
  return (
    <View spacing={1}>
      <SetPiece icon={penalty} label={translation.t('penalties_label')} takers={takers(rig)} />
      <SetPiece icon={freekick} label={translation.t('free_kicks')} takers={takers(pun)} />
      {corner ? (
        <SetPiece icon={freekick} label={translation.t('corner_kicks')} takers={takers(corner)} />
      ) : null}
    </View>
  );
}

function SetPiece({ icon, label, takers }: { icon: Picture; label: string; takers: string }) {
  return (
    <View
      direction="row"
      alignItems="center"
      spacing={1}
      minHeight={44}
      px={1.5}
      py={1}
      borderRadius={5}
      backgroundColor={rgba('white', 0.08)}
    >
      <View direction="row" alignItems="center" spacing={1} minWidth={100}>
        <Icon src={icon} fontSize={22} resizeMode="contain" />
        <Typography variant="h6" uppercase>
          {label}
        </Typography>
      </View>
      <View flex1>
        <Typography align="center" maxLines={2}>
          {takers}
        </Typography>
      </View>
    </View>
  );
}
