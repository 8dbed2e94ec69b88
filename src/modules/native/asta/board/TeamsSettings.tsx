import { useState } from 'react';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import type { WriteOutcome } from '@/modules/shared/asta/line/Line';
import { isMine } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { useRoom } from '../RoomContext';
import { say } from '../room/say';
import { selectIsSkipped, selectTeam } from './selectTeam';
import { useExpel } from './useExpel';

interface TeamsSettingsProps {
  fantateam_id: string;
  onClose: () => void;
}

/** What the administrator can do with a team. */
export function TeamsSettings({ fantateam_id, onClose }: TeamsSettingsProps) {
  const { line } = useRoom();
  const expelFrom = useExpel();
  const [isExpelling, setIsExpelling] = useState(false);
  const isRandom = useAppSelector(({ asta }) => asta.asta?.asta_mode === 'random');
  const isOrdered = useAppSelector(({ asta }) => asta.asta?.raise_mode === 'ordered');
  const team = useAppSelector((state) => selectTeam(state, fantateam_id));
  const uid = useAppSelector(({ auth }) => auth.user?.uid);
  const isSkipped = useAppSelector((state) => selectIsSkipped(state, fantateam_id));
  const canExpel = Boolean(team?.user_id) && !isMine(team?.user_id, uid);

  const entries = [
    !isRandom && { id: 'assign_turn' as const, value: translation.t('assign_turn') },
    // Whoever is left out does not bid in turn either.
    (!isRandom || isOrdered || isSkipped) && {
      id: 'team_to_skip' as const,
      value: translation.t(isSkipped ? 'back_into_turns' : 'out_of_turns'),
    },
    canExpel && { id: 'kick_team' as const, value: translation.t('expel_from_league') },
  ].filter((entry) => entry !== false);

  function choose(id: (typeof entries)[number]['id']) {
    if (id === 'kick_team') {
      setIsExpelling(true);
      return;
    }
    tellWhenUndone(
      id === 'assign_turn'
        ? line.updateTurn(fantateam_id)
        : line.updateTeamsToSkip(fantateam_id, !selectIsSkipped(store.getState(), fantateam_id)),
    );
    onClose();
  }

  async function expel() {
    if (team) await expelFrom(team);
    onClose();
  }
  return (
    <Dialog
      open
      onClose={onClose}
      hideXClose
      title={translation.t('team_setup_label')}
      subTitle={team?.team_name}
      type="list"
      list={entries}
      onListElementClicked={choose}
      noActions
      testID="team-settings"
    >
      <Dialog
        open={isExpelling && canExpel}
        onClose={() => setIsExpelling(false)}
        title={translation.t('are_you_sure_label')}
        text={translation.t('confirm_player_expel_text')}
        actionClick={expel}
        testID="expel"
      />
    </Dialog>
  );
}

/** The menu does not wait for the answer, but a change that never went out is not to look like one that did. */
async function tellWhenUndone(change: Promise<WriteOutcome>) {
  const outcome = await change;
  if (outcome !== 'dropped' && outcome !== 'open') return;
  say(translation.t('connection_issues_text'));
}
