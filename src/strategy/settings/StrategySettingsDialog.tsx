import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Accordion, type AccordionProps, Dialog, useCloseThen, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { readCredits } from '../dialogs/elementAction';
import { useIsShown } from '../dialogs/useIsShown';
import { offerCopy } from '../requests';
import { changeCredits, saveStrategy } from '../strategies/saveStrategy';
import { AveragePriceFields } from './AveragePriceFields';
import { keepOnDevice } from './keepOnDevice';
import { saveRoles } from './roles/chosenRoles';
import { RoleSwitches } from './roles/RoleSwitches';
import { useRoleChoices } from './roles/useRoleChoices';
import { StrategyDeletion } from './StrategyDeletion';
import { StrategyFields } from './StrategyFields';
import { changesIn, draftOf, type StrategyDraft } from './strategyDraft';
import { TierNames } from './tiers/TierNames';
import { useTierNames } from './tiers/useTierNames';

interface StrategySettingsDialogProps {
  strategy: Strategy;
  /** Of somebody else's strategy one can change rules and credits, for oneself; for all the rest one needs a copy. */
  isOwn: boolean;
  onClose: () => void;
}

/** Everything about the open strategy that is not about single players. Tier names are saved as they are typed. */
export function StrategySettingsDialog({ strategy, isOwn, onClose }: StrategySettingsDialogProps) {
  const { strategy_id } = strategy;
  const [edited, setEdited] = useState<Partial<StrategyDraft>>({});
  // Whatever is not edited follows the strategy: another phone may change it meanwhile.
  const stored = draftOf(strategy);
  const draft = { ...stored, ...edited };
  const [wrongField, setWrongField] = useState<'name' | 'credits'>();
  const { saveAll: saveTiers, ...tiers } = useTierNames(strategy);
  const roles = useRoleChoices(strategy_id);
  const isShown = useIsShown();
  const isChanged = !shallowEqual(draft, stored) || Object.keys(roles.chosen).length > 0;

  function change(changes: Partial<StrategyDraft>) {
    setEdited((current) => ({ ...current, ...changes }));
    setWrongField(undefined);
  }

  const { closeThen, onGone } = useCloseThen(onClose);
  const askForCopy = () => closeThen(() => offerCopy(strategy_id));

  function confirm() {
    const credits = readCredits(draft.credits);
    const strategy_name = draft.strategy_name.trim();
    if (!strategy_name) return setWrongField('name');
    if (!credits) return setWrongField('credits');
    if (isOwn) return save({ ...draft, strategy_name }, credits);
    keepOnDevice(strategy, draft.strategy_type, credits);
    onClose();
  }

  /** Only credits and roles are waited for: the screens show the rest at once, and take it back if it is refused. */
  async function save(values: StrategyDraft, credits: number) {
    saveStrategy(changesIn(values, strategy));
    saveTiers();
    if (credits !== strategy.credits) await changeCredits(strategy_id, credits);
    if (Object.keys(roles.chosen).length > 0) await saveRoles(strategy_id, roles.chosen);
    if (isShown.current) onClose();
  }

  const section: AccordionProps = {
    capitalizeSummaryText: true,
    ...(!isOwn && { disabled: true, onChange: askForCopy }),
  };
  return (
    <Dialog
      open
      onClose={onClose}
      isChanged={isChanged}
      onGone={onGone}
      title={translation.t('settings_label')}
      actionClick={confirm}
      actionButtonText={translation.t('confirm_changes_label')}
      actionButtonBorderRadius={10}
      actionButtonButtonGradient
      hideCloseButton
      pxContent={0}
      testID="strategy-settings-dialog"
    >
      <View spacing={2}>
        <StrategyFields
          draft={draft}
          onChange={change}
          wrongField={wrongField}
          onNamePress={isOwn ? undefined : askForCopy}
        />
        <View spacing={1}>
          <Accordion {...section} summaryText="Parametri Prezzi Medi" testID="average-price-section">
            <AveragePriceFields rules={draft} onChange={change} />
          </Accordion>
          <Accordion
            {...section}
            summaryText={translation.t('modify_slot_names_label')}
            testID="tier-names-section"
          >
            <TierNames {...tiers} />
          </Accordion>
          <Accordion
            {...section}
            summaryText={translation.t('modify_player_role_text')}
            testID="player-roles-section"
          >
            <RoleSwitches {...roles} />
          </Accordion>
        </View>
        <StrategyDeletion
          strategy_id={strategy_id}
          onPress={isOwn ? undefined : askForCopy}
          closeSettings={onClose}
        />
      </View>
    </Dialog>
  );
}
