/*
 * Sends the request to join and reports the outcome. A press runs join through useAction, which
 * supplies the loading state and the failure text, and the result decides between onJoined and
 * onFailed.
 */
import { Button, Typography, theme, useAction, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { FindFantaLeague } from '@/store/records/auctions';
import { takesMembers } from '../list/boardLeague';
import { useMemberships } from '../useMemberships';

interface JoinLeagueButtonProps {
  /** Undefined until it has come. */
  league: FindFantaLeague | undefined;
  onJoined?: () => void;
  onFailed?: () => void;
}

/** Makes the person a member, or says why that cannot be. */
export function JoinLeagueButton({ league, onJoined, onFailed }: JoinLeagueButtonProps) {
  const { join } = useMemberships();
  const { run, running, failure } = useAction();
  // A league that has not come yet does not count as closed: the button is disabled, but no notice
  // is shown.
  const isClosed = league !== undefined && !takesMembers(league);

  async function press() {
    if (!league) return;
    const hasJoined = await run(() => join(league));
    if (hasJoined) onJoined?.();
    else onFailed?.();
  }

  // Being closed outranks an earlier failure: when the parent reads the league again after one and
  // finds it full, the notice says so.
  const notice = isClosed ? translation.t('league_closed_text') : failure;
  return (
    <View alignItems="center" spacing={1} px={3} pt={2}>
      {notice ? (
        <Typography role="alert" align="center" color={theme.palette.warning.light}>
          {notice}
        </Typography>
      ) : null}
      <Button
        color="info"
        gradient
        borderRadius={100}
        height={44}
        minWidth={200}
        size={14}
        uppercase={false}
        loading={running}
        disabled={!league || isClosed}
        onClick={press}
        testID="join-league"
      >
        {translation.t('join_league_label')}
      </Button>
    </View>
  );
}
