/*
 * Collects a plan for a new strategy and creates it, either empty or from a creator's published
 * one. The plan and the chosen creator are local state, while experts and published strategies are
 * loaded and joined into the list of creators. From these the page derives whether this is an
 * import and which strategy is its source, and both steer the form, the button and the call to
 * create. After creation, openNext picks the screen to go to.
 */
import { useState } from 'react';
import { useTrackPage } from '@/analytics';
import { useGetExperts, useGetPublicStrategies } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, FailureLine, LazyLoading, Typography, useAction, View, ViewHeader } from '@/components/MD';
import { AllCreators } from '@/creators/AllCreators';
import { NotPublishedText } from '@/creators/NotPublishedText';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppDispatch } from '@/store/hooks';
import type { Strategy } from '@/store/records/strategies';
import { setUnarchiveModal } from '@/store/slices/appGeneral';
import { creatorsToImportFrom } from './creatorsToImportFrom';
import { type NewStrategy, proposedStrategy } from './NewStrategy';
import { StrategyForm } from './StrategyForm';
import { useCreateStrategy } from './useCreateStrategy';

export function CreateStrategy({ navigation, route }: AppScreenProps<'Crea Nuova Strategia'>) {
  const { from, importFromCreator = false, creator_id } = route.params ?? {};
  const dispatch = useAppDispatch();
  // Passed uncalled, so React runs it for the first render alone and later renders keep what was
  // typed.
  const [plan, setPlan] = useState(proposedStrategy);
  // The route gives only the first choice. Pressing the chosen creator again clears it.
  const [chosenCreator, setChosenCreator] = useState(creator_id);
  // `as const` makes this a tuple, so each result keeps its own type when taken apart below.
  const loads = [useGetExperts(), useGetPublicStrategies()] as const;
  const [[experts], [published]] = loads;
  // While this is set, the import page shows the failure in place of the creators. Creating an
  // empty strategy doesn't depend on it.
  const retry = retryOf(...loads);
  const create = useCreateStrategy({ importFromCreator, onCreated: openNext });
  const { run, running, failure } = useAction();
  useTrackPage('/crea-strategia');

  // Empty until both lists are there; the JSX passes undefined to AllCreators until then, so that
  // loading can be told from an empty list.
  const creators = creatorsToImportFrom(experts, published, creator_id);
  const creator = creators.find(({ expert_id }) => expert_id === chosenCreator);
  // Coming for an import isn't enough: with no creator chosen the same button creates an empty
  // strategy.
  const isImport = importFromCreator && chosenCreator !== undefined;
  // Undefined while loading, and when the chosen creator isn't listed or has published nothing.
  // The button is then disabled for an import, so an empty strategy is never created in place of
  // the wanted one.
  const source = creator && published?.find(({ app_user }) => app_user.creator_id === creator.expert_id);
  const strategy_name = plan.strategy_name.trim();
  // A name of spaces counts as empty, and 0 credits as missing. The trimmed name is also the one
  // sent.
  const isComplete = strategy_name !== '' && plan.credits > 0;

  // By now useCreateStrategy has selected the new strategy, so going back is enough where the
  // screen below shows the selected one.
  function openNext(strategy: Strategy) {
    const { routes, index } = navigation.getState();
    // With routes ["Strategia", "Crea Nuova Strategia"] and index 1, entry 0 matches and the page
    // goes back. At index 0 there is no entry before it, the lookup gives undefined, and the page
    // is replaced.
    const isPlannerBelow = routes[index - 1]?.name === 'Strategia';
    if (from === 'Asta' || isPlannerBelow) navigation.goBack();
    else navigation.replace('Strategia', { from: 'Strategie', strategy });
  }

  return (
    <MainLayout navigation={navigation} hidePrevPage>
      <LazyLoading ready delay={300} loading="circular" flex1>
        <PageColumn gap={24}>
          <ViewHeader title={translation.t('create_new_strategy_title')} divider={false} />
          {importFromCreator && retry ? <LoadFailure onRetry={retry} /> : null}
          {importFromCreator && !retry ? (
            <AllCreators
              experts={experts && published && creators}
              showActive
              selection
              selectedCreator={chosenCreator}
              pxTitle={0}
              pxContent={0}
              onClick={({ expert_id }) =>
                setChosenCreator(expert_id === chosenCreator ? undefined : expert_id)
              }
            />
          ) : null}
          <StrategyForm
            strategy={plan}
            onChange={(change: Partial<NewStrategy>) => setPlan((current) => ({ ...current, ...change }))}
            isImport={isImport}
          />
          <View alignItems="center" spacing={1}>
            <Typography color="textSecondary">{translation.t('or_unarchive_strategy')}</Typography>
            <Button
              variant="outlined"
              color="white"
              startIcon="archive"
              onClick={() => dispatch(setUnarchiveModal(true))}
              testID="unarchive-strategy"
            >
              {translation.t('unarchive_strategy_label')}
            </Button>
          </View>
        </PageColumn>
        <View avoidKeyboard>
          <View p={2} spacing={1}>
            {isImport && creator && !source ? (
              <Typography align="center">
                <NotPublishedText creator={creator} />
              </Typography>
            ) : null}
            <FailureLine>{failure}</FailureLine>
            <Button
              fullWidth
              size="large"
              color={importFromCreator ? 'warning' : 'info'}
              textColor={importFromCreator ? 'black' : undefined}
              disabled={!isComplete || (isImport && !source)}
              loading={running}
              onClick={() => run(() => create({ ...plan, strategy_name }, isImport ? source : undefined))}
              testID="confirm-new-strategy"
            >
              {translation.t(isImport ? 'import_strategy_label' : 'create_empty_strategy_label')}
            </Button>
          </View>
        </View>
      </LazyLoading>
    </MainLayout>
  );
}
