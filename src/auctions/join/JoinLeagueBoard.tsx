import { useWindowDimensions } from 'react-native';
import { Button, FailureLine, Logo, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Fantateam } from '@/store/records/auctions';

interface JoinLeagueBoardProps {
  leagueName: string;
  availableTeams: readonly Fantateam[];
  /** A `fantateam_id`. */
  teamSelected?: string;
  onTeamSelected: (fantateam_id: string) => void;
  handleClickJoinLeague: (fantateam_id: string) => void;
  loading: boolean;
  /** Why the last attempt did not lead into the league. */
  failure?: string;
}

const PER_ROW = 3;
/** In px: of the column that holds the teams. */
const WIDEST = 500;

/** The teams that nobody has taken yet, for the person to pick his. */
export function JoinLeagueBoard({
  leagueName,
  availableTeams,
  teamSelected,
  onTeamSelected,
  handleClickJoinLeague,
  loading,
  failure,
}: JoinLeagueBoardProps) {
  const { width } = useWindowDimensions();
  const chipWidth = (Math.min(width, WIDEST) - 70) / PER_ROW;
  const isFree = availableTeams.some(({ fantateam_id }) => fantateam_id === teamSelected);
  return (
    <View spacing={3}>
      <Logo />
      <Typography variant="h6" align="center">
        {`${translation.t('invited_to_online_auction_text')} ${leagueName}`}
      </Typography>
      {availableTeams.length ? (
        <View spacing={1} role="radiogroup" aria-label={translation.t('select_a_team_label')}>
          <Typography variant="subtitle2" weight={400}>
            {translation.t('select_a_team_label')}
          </Typography>
          {rowsOf(availableTeams).map((row) => (
            <View key={row[0]?.fantateam_id} direction="row" divider spacing={1}>
              {row.map(({ fantateam_id, team_name }) => (
                <TeamChip
                  key={fantateam_id}
                  name={team_name}
                  width={chipWidth}
                  isSelected={fantateam_id === teamSelected}
                  onClick={() => !loading && onTeamSelected(fantateam_id)}
                />
              ))}
            </View>
          ))}
        </View>
      ) : (
        <Typography align="center" color="textSecondary">
          {translation.t('league_teams_taken_text')}
        </Typography>
      )}
      {/* Without a team to pick, what went wrong with one no longer helps. */}
      <FailureLine>{availableTeams.length ? failure : undefined}</FailureLine>
      <Button
        fullWidth
        size="large"
        color="success"
        startIcon="check"
        oppositeColor
        disabled={!isFree}
        loading={loading}
        onClick={() => teamSelected && handleClickJoinLeague(teamSelected)}
        testID="join-league"
      >
        {translation.t('participate_btn')}
      </Button>
    </View>
  );
}

const rowsOf = <Item,>(items: readonly Item[]) =>
  Array.from({ length: Math.ceil(items.length / PER_ROW) }, (_, row) =>
    items.slice(row * PER_ROW, (row + 1) * PER_ROW),
  );

interface TeamChipProps {
  name: string;
  /** In px. */
  width: number;
  isSelected: boolean;
  onClick: () => void;
}

function TeamChip({ name, width, isSelected, onClick }: TeamChipProps) {
  return (
    <View
      clickable
      onClick={onClick}
      role="radio"
      aria-checked={isSelected}
      gradient={isSelected ? 'primary' : 'light'}
      borderRadius={theme.borders.borderRadius.xxl}
      centerCenter
      px={1}
      style={{ width, height: 44 }}
    >
      <Typography noWrap align="center" color={isSelected ? 'light' : 'black'}>
        {name}
      </Typography>
    </View>
  );
}
