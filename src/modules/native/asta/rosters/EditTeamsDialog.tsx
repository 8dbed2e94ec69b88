import { deepEqual } from 'fast-equals';
import { useState } from 'react';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, Dialog, Input, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { noEdits } from '@/modules/shared/asta/rosters/editor/RosterEdits';
import { rostersOf } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSavedSelectedRules } from '@/store/slices/persisted';
import { openSave, unfinishedSave } from './openSave';
import { RosterEditorContext } from './RosterEditorContext';
import { RELEASE_RULES, releaseRule } from './releaseRules';
import { cutOffEdits } from './startedSave';
import { TeamSections } from './TeamSections';
import { useRosterFacts } from './useRosterFacts';

interface EditTeamsProps {
  onClose: () => void;
}

/** The administrator corrects the rosters: first the rule by which credits come back, then the teams. */
export function EditTeamsDialog({ onClose }: EditTeamsProps) {
  const dispatch = useAppDispatch();
  const league_id = useAppSelector(({ asta }) => asta.asta?.fantaleague_id);
  const savedRule = useAppSelector(({ persisted }) => persisted.savedSelectedRules?.id);
  const [save, setSave] = useState(() => unfinishedSave(league_id));
  const [cutOff] = useState(() => (save ? null : cutOffEdits()));
  const [isSaving, setIsSaving] = useState(false);
  const [isRuleSet, setIsRuleSet] = useState(Boolean(save ?? cutOff));
  const [ruleId, setRuleId] = useState(releaseRule(savedRule).id);
  const [edits, setEdits] = useState(cutOff ?? noEdits);
  const { facts, hasFailed, retry } = useRosterFacts();
  const rosters = save?.rosters ?? (facts && rostersOf(facts, edits));

  /** What is being saved is not lost with the dialog. */
  const isChanged =
    !save && facts !== null && !deepEqual(rostersOf(facts, edits).teams, rostersOf(facts, noEdits).teams);

  function confirmRule() {
    const { id, name } = releaseRule(ruleId);
    dispatch(setSavedSelectedRules({ id, name }));
    setIsRuleSet(true);
  }

  async function confirmRosters() {
    if (!rosters || !facts) return;
    const current = save ?? openSave(rosters, facts.league);
    setSave(current);
    setIsSaving(true);
    await current.finish().catch((error) => {
      setIsSaving(false);
      setSave(unfinishedSave(league_id));
      throw error;
    });
    onClose();
  }

  const frame = {
    open: true,
    onClose: isSaving ? undefined : onClose,
    backgroundImage: assets.background.card_background,
    hideCloseButton: true,
    actionButtonText: translation.t('confirm_dialog_upperC_btn'),
  };
  if (!isRuleSet) {
    return (
      <Dialog
        {...frame}
        title={translation.t('release_rules')}
        actionClick={confirmRule}
        testID="release-rules"
      >
        <View alignItems="center">
          <Input
            type="select"
            minWidth={250}
            options={RELEASE_RULES}
            optionLabel="name"
            valueLabel="id"
            value={ruleId}
            onChange={(_, id) => setRuleId(id)}
            placeholder={translation.t('release_rules')}
            testID="release-rule"
          />
        </View>
      </Dialog>
    );
  }
  return (
    <Dialog
      {...frame}
      isChanged={isChanged}
      saveChanges={confirmRosters}
      fullScreen
      title={translation.t('edit_team_release_players')}
      actionClick={confirmRosters}
      actionButtonDisabled={!rosters}
      testID="edit-teams"
    >
      {rosters && facts ? (
        <RosterEditorContext
          value={{
            rosters,
            league: facts.league,
            players: facts.players,
            rule: releaseRule(ruleId),
            edit: save ? null : setEdits,
          }}
        >
          {(save || cutOff) && !isSaving ? (
            <Typography align="center" role="status" sx={{ paddingBottom: 1 }}>
              {translation.t('rosters_unfinished_text')}
            </Typography>
          ) : null}
          <TeamSections />
        </RosterEditorContext>
      ) : hasFailed ? (
        <LoadFailure onRetry={retry} />
      ) : (
        <View flex={1} centerCenter>
          <CircularProgress />
        </View>
      )}
    </Dialog>
  );
}
