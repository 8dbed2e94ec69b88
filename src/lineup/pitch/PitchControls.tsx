import { useState } from 'react';
import { assets } from '@/assets';
import { Button, GroupButtons, Input, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { LineupCriterion } from '../best/LineupPlayer';
import type { FigureSet } from '../card/figures';
import type { FormationModule } from '../modules/pitchLines';
import { OptimiseDialog } from './OptimiseDialog';
import type { ChipValue } from './shownValue';

export interface PitchControlsProps {
  showTitle?: boolean;
  showTeamName?: boolean;
  /** The name of the team whose eleven it is. */
  team?: string;
  /** Lets the person choose the module. */
  showModulo?: boolean;
  /** Lets the person have the best module found, and finds it when the pitch appears. */
  showSmallOttimizza?: boolean;
  /** "center" also names the choice of the module. */
  dropdownPosition?: 'center' | 'flex-start' | 'flex-end' | 'space-between';
  /** What the cards can tell. One tab needs no choice. */
  visualization?: readonly FigureSet[];
  /** What the chips can show over the names: their roles when nothing is offered. */
  showIconSelector?: readonly ChipValue[];
  wrap?: boolean;
}

interface Choices {
  modules: readonly FormationModule[];
  module: FormationModule;
  onModule: (module: FormationModule) => void;
  onOptimise: (criterion: LineupCriterion) => void;
  tab: FigureSet | undefined;
  onTab: (tab: FigureSet) => void;
  value: ChipValue | undefined;
  onValue: (value: ChipValue) => void;
}

/** What stands above the pitch. */
export function PitchControls({
  showTitle = false,
  showTeamName = false,
  team,
  showModulo = true,
  visualization = [],
  showIconSelector = [],
  ...row
}: PitchControlsProps & Choices) {
  const { tab, onTab, value, onValue } = row;
  return (
    <View spacing={1} fullWidth alignItems="center">
      {showTitle ? <Typography variant="h6">{translation.t('default_formation_title')}</Typography> : null}
      {showTeamName ? (
        <Typography variant="h6" align="center" maxLines={1}>
          {team}
        </Typography>
      ) : null}
      {showModulo ? <ModuleRow {...row} /> : null}
      {visualization.length > 1 ? (
        <View px={1} fullWidth alignItems="center">
          <GroupButtons
            buttons={visualization.map((id) => ({ id, label: tabLabel(id) }))}
            value={tab}
            fontSize={12}
            onChange={onTab}
          />
        </View>
      ) : null}
      {showIconSelector.length > 1 ? (
        <GroupButtons
          buttons={showIconSelector.map((id) => ({ id, label: valueLabel(id) }))}
          value={value}
          fontSize={12}
          onChange={onValue}
        />
      ) : null}
    </View>
  );
}

/** The width that "3-4-2-1" needs with the frame, in px. */
const LONGEST_MODULE = 112;

type ModuleRowProps = Pick<PitchControlsProps, 'showSmallOttimizza' | 'dropdownPosition' | 'wrap'> & Choices;

function ModuleRow({
  showSmallOttimizza = true,
  dropdownPosition = 'space-between',
  wrap = true,
  ...choices
}: ModuleRowProps) {
  const [open, setOpen] = useState(false);
  const { modules, module, onModule, onOptimise } = choices;
  const label = translation.t('module_label');

  function optimise(criterion: LineupCriterion) {
    setOpen(false);
    onOptimise(criterion);
  }
  return (
    <View
      direction="row"
      alignItems="center"
      justify={dropdownPosition}
      spacing={1}
      px={1}
      fullWidth
      wrap={wrap}
    >
      {dropdownPosition === 'center' ? <Typography>{label}</Typography> : null}
      <Input
        type="select"
        options={modules}
        value={module}
        onChange={(_, picked) => onModule(picked)}
        placeholder={label}
        minWidth={LONGEST_MODULE}
        testID="pitch-module"
      />
      {showSmallOttimizza ? (
        <>
          <Button
            size="small"
            color="light"
            iconType="image"
            startIcon={assets.icons.dark.rocket}
            onClick={() => setOpen(true)}
          >
            {translation.t('optimize_module_label')}
          </Button>
          <OptimiseDialog open={open} onClose={() => setOpen(false)} onChoose={optimise} />
        </>
      ) : null}
    </View>
  );
}

const tabLabels = {
  stats: 'tab_stats_label',
  stats_5: 'tab_stat_5_label',
  match: 'tab_match_label',
  titolarita: 'tab_starting_label',
} as const;

const tabLabel = (tab: FigureSet) => translation.t(tabLabels[tab]);

function valueLabel(value: ChipValue): string {
  return value === 'icons' ? translation.t('roles_tab_upperC_label') : value.replace('_', ' ').toUpperCase();
}
