/*
 * Draws one dialog that explains a player's score, driven entirely by the `appGeneral` slice: one
 * field says whether it is open, another holds the request. The row inside the request is turned
 * into ranked reasons by `explanationLines` and into an absence text by `absenceText`. Closing
 * dispatches the action that also opens the dialog, with no data, so it vanishes because the store
 * changed.
 */
import { Dialog, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { absenceText } from '@/players/table/absence';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { DeploymentExplanation } from '@/store/records/requests';
import { setOpenDeploymentModal } from '@/store/slices/appGeneral';
import { explanationLines } from './explanationLines';
import { ReasonLine } from './ReasonLine';

const noReasonTexts = ['no_starting_index_available', 'explanation_of_starting_text'] as const;

/** Explains the score of the player that any screen asks about with `setOpenDeploymentModal`. */
export function DeploymentOverviewModal() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ appGeneral }) => appGeneral.openDeploymentModal);
  const request = useAppSelector(({ appGeneral }) => appGeneral.deploymentModalData);
  // A request marked `isCreatorValues` draws nothing here: the cast below takes `data` for a
  // player row.
  if (!isOpen || !request || request.isCreatorValues) return null;

  const { data: row } = request as DeploymentExplanation<PlayerTableRow>;
  const lines = explanationLines(row);
  // An absence takes the place of the reasons, however many there are. The two general texts
  // depend on the reasons alone, so a player without any who is absent gets them above his
  // absence.
  const absence = absenceText(row);
  return (
    <Dialog
      open
      onClose={() => dispatch(setOpenDeploymentModal({ isOpen: false, modalData: null }))}
      title={translation.t('index_explanation_label')}
      noActions
      testID="deployability"
    >
      <View spacing={1} divider={theme.palette.elements.divider.primary}>
        {lines.length > 0
          ? null
          : noReasonTexts.map((key) => (
              <Typography key={key} fontSize={16}>
                {translation.t(key)}
              </Typography>
            ))}
        {absence ? (
          <Typography fontSize={16} align="center">
            {absence}
          </Typography>
        ) : (
          lines.map((line) => <ReasonLine key={line.sentence} line={line} />)
        )}
      </View>
    </Dialog>
  );
}
