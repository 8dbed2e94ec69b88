import { Dialog, type DialogProps, Input, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { ProbableLineups } from '@/store/records/seasons';
import type { AuthUser } from '@/store/slices/auth';
import type { AdviceEntry } from '../rules/adviceRecords';
import { AdviceLineupView } from './AdviceLineupView';
import { AskerHeader } from './AskerHeader';
import { AskerNotes } from './AskerNotes';
import { BallotView } from './BallotView';
import { Comment } from './Comment';
import { ExchangeView } from './ExchangeView';
import { candidatesOf, picksNeeded } from './picksNeeded';
import { useAnswer } from './useAnswer';
import { useCurrentPlayers } from './useCurrentPlayers';

interface AdviceResponseDialogProps {
  /** Nothing while the window is closed. */
  adviceRequest?: AdviceEntry;
  /** The request's place, and the list in which it has that; both are handed back. */
  index?: number;
  fromList?: string;
  /**
   * Nothing is handed over when the person leaves. After an answer it is called as it was given when the person
   * confirmed, so that it knows the list from before.
   */
  onClose: (isNew?: boolean, index?: number, fromList?: string, advice_id?: string) => void;
  day: number;
  user: AuthUser;
  /** The creator's `expert_id`, or the user's id. */
  user_id: string;
  /** The person may answer, or change the answer; else he reads. */
  updatable: boolean;
  /** The creator's `expert_id`. */
  isCreator?: string | null;
  probabili?: ProbableLineups;
}

/** A request for advice with its answer: creators write it here, and who has asked reads it. */
export function AdviceResponseDialog({
  adviceRequest: request,
  index,
  fromList,
  onClose,
  day,
  user,
  user_id,
  updatable,
  isCreator,
  probabili,
}: AdviceResponseDialogProps) {
  const season = useCurrentPlayers();
  const { draft, isChanged, change, forget, send } = useAnswer({
    request,
    day,
    user_id,
    user,
    onSent: (isNew) => onClose(isNew, index, fromList, request?.advice_id),
  });

  function leave() {
    forget();
    onClose();
  }

  if (!request) return <Dialog open={false} />;

  const { advice_type, advice_data, response, comment } = request;
  const { isMantra } = advice_data;
  const candidates = season && candidatesOf(advice_data, season).map(({ player_id }) => player_id);
  // Who has left the season's list cannot be seen, and so not taken back.
  const picks = draft.players.filter((player) => !candidates || candidates.includes(player));
  const needed = picksNeeded(request, candidates?.length ?? 0);
  const pick = updatable ? (players: string[]) => change({ players }) : undefined;
  const { t } = translation;

  const isShown = candidates && (advice_type !== 'formazione' || probabili);
  const tradeButtons: DialogProps = {
    actionButtonText: t('exchange_label'),
    actionClick: () => send({ exchange: true }),
    closeButtonText: 'No',
    closeButtonColor: 'error',
    closeButtonVariant: 'contained',
    onSecondButtonClick: () => send({ exchange: false }),
  };
  const confirm = t('confirm_answer_label');
  const isShort = picks.length < needed;
  const pickButton: DialogProps = {
    // A squad is too long for anybody to see how many of it are picked.
    actionButtonText:
      isShort && advice_type === 'formazione' ? `${confirm} ${picks.length}/${needed}` : confirm,
    actionClick: () => send({ players: picks }),
    actionButtonDisabled: !isShown || isShort,
    hideCloseButton: true,
  };

  return (
    <Dialog
      open
      onClose={leave}
      isChanged={updatable && isChanged}
      aria-label={request.app_user.username ?? undefined}
      header={<AskerHeader request={request} isCreator={Boolean(isCreator)} probabili={probabili} />}
      bodyKey={request.advice_id}
      noPadding
      noActions={!updatable}
      actionButtonColor="success"
      {...(advice_type === 'scambio' ? tradeButtons : pickButton)}
      testID="advice"
    >
      <View spacing={2} px={1} fullWidth>
        <AskerNotes comment={comment} advice_data={advice_data} />
        {advice_type === 'ballottaggio' ? (
          <BallotView
            adviceData={advice_data}
            selectedPlayers={picks}
            setSelectedPlayers={pick}
            probabili={probabili}
            isMantra={isMantra}
          />
        ) : null}
        {advice_type === 'scambio' ? (
          <ExchangeView
            adviceData={advice_data}
            doExchange={response?.response_data.exchange}
            isMantra={isMantra}
          />
        ) : null}
        {advice_type === 'formazione' ? (
          <AdviceLineupView
            players={(advice_data.players ?? []).flat()}
            probabili={probabili}
            isMantra={isMantra}
            selectedRows={picks}
            setSelectedRows={pick}
          />
        ) : null}
        {updatable ? (
          <Input
            multiline
            fullWidth
            height={90}
            style={{ paddingTop: 1, paddingBottom: 1 }}
            label={t('comment_input_label')}
            value={draft.comment}
            onChange={({ value }) => change({ comment: value })}
            testID="advice-comment"
          />
        ) : null}
        {!updatable && response?.comment ? (
          <Comment label={t('creator_comment_label')}>{response.comment}</Comment>
        ) : null}
      </View>
    </Dialog>
  );
}
