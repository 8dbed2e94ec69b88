import { useState } from 'react';
import { UsernameModal } from '@/auth/UsernameModal';
import { useSaveUsername } from '@/auth/useSaveUsername';
import { Dialog, useTakenAway } from '@/components/MD';
import { translation } from '@/i18n';
import { uuid } from '@/platform/uuid';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AdviceDialogRequest, Numbered } from '@/store/records/requests';
import { closeRequest } from '@/store/slices/appGeneral';
import { selectCurrentUser } from '@/store/slices/auth';
import { AdviceTypeChoice } from './AdviceTypeChoice';
import { type Exchange, playersAskedAbout } from './adviceData';
import { CreateAdvice } from './CreateAdvice';
import { MissingTeam } from './MissingTeam';
import { PlayersEditor } from './PlayersEditor';
import { sendOrKeep } from './sendOrKeep';
import { findUnsent, keepUnsent } from './unsentQuestion';
import { useAskersTeam } from './useAskersTeam';
import { useBallot } from './useBallot';
import { useLeagueRules } from './useLeagueRules';

/** Puts a question to one creator, or to all of them. */
export function CreateAdviceDialog() {
  const request = useAppSelector(({ appGeneral }) => appGeneral.createAdviceDialog);
  // Each question starts afresh.
  return request ? <NewQuestion key={request.number} request={request} /> : null;
}

function NewQuestion({ request }: { request: Numbered<AdviceDialogRequest> }) {
  const { creator, request_type } = request;
  const dispatch = useAppDispatch();
  const [start] = useState(() => findUnsent(request));
  const [ids] = useState(() => start?.ids ?? { id: uuid(), advice_id: uuid() });
  const [adviceType, setAdviceType] = useState(start?.adviceType);
  const [comment, setComment] = useState(start?.comment ?? '');
  const [exchange, setExchange] = useState<Exchange>(start?.exchange ?? [[], []]);
  const asker = useAskersTeam();
  const ballot = useBallot(asker, start?.ballot);
  const { rules } = useLeagueRules();

  const hasUsername = useAppSelector((state) => Boolean(selectCurrentUser(state)?.username));
  const saveUsername = useSaveUsername();
  const [asksForName, setAsksForName] = useState(false);

  const players =
    asker && ballot && adviceType && playersAskedAbout(adviceType, { ...ballot, exchange, team: asker.team });

  const keep = () => keepUnsent({ request, ids, adviceType, comment, exchange, ballot: ballot?.ballot });
  /** Nothing that is on its way is lost with the dialog. */
  const [isSending, setIsSending] = useState(false);
  const isChanged =
    !isSending && (comment !== '' || exchange.flat().length > 0 || ballot?.isChanged === true);
  const decide = useTakenAway(() => {
    if (isChanged) keep();
  });

  function confirm() {
    if (!adviceType || !asker || !players) return;
    if (!hasUsername) return setAsksForName(true);
    const { isMantra, team } = asker;
    const advice_data = { ...rules, ...players, isMantra, season_team_id: team.season_team_id };
    if (start) keepUnsent(undefined);
    setIsSending(true);
    return sendOrKeep({ ...ids, advice_type: adviceType, comment, advice_data }, request, keep).finally(() =>
      setIsSending(false),
    );
  }

  function leave() {
    decide();
    if (start) keepUnsent(undefined);
    dispatch(closeRequest(request.number));
  }
  return (
    <Dialog
      open
      fullScreen
      pxContent={0}
      paddingContainer={0}
      onClose={leave}
      isChanged={isChanged}
      title={
        request_type === 'public'
          ? translation.t('ask_advice_public_label')
          : `${translation.t('ask_advice_private_label').trim()} ${creator?.name ?? ''}`
      }
      noActions={!adviceType}
      hideCloseButton
      actionClick={confirm}
      actionButtonDisabled={!players}
      testID="create-advice"
    >
      {adviceType ? (
        <CreateAdvice comment={comment} setComment={setComment}>
          {asker && ballot ? (
            <PlayersEditor {...{ adviceType, asker, ballot, exchange, setExchange }} />
          ) : (
            <MissingTeam onLeave={keep} />
          )}
        </CreateAdvice>
      ) : (
        <AdviceTypeChoice creator={creator} requestType={request_type} onChoose={setAdviceType} />
      )}
      <UsernameModal
        open={asksForName}
        onClose={() => setAsksForName(false)}
        onConfirm={async (name) => {
          await saveUsername(name);
          setAsksForName(false);
        }}
        title={translation.t('choose_username_label')}
        placeholder={translation.t('enter_username')}
        initialUsername=""
        showError={false}
        testID="create-advice"
      />
    </Dialog>
  );
}
