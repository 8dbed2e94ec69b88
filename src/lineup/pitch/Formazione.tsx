import { memo, useEffect, useState } from 'react';
import { compare, PlatformView, useViewport } from '@/components/MD';
import type { PlayerStrategy } from '@/store/records/strategies';
import type { PlayersById } from '../best/arrangeMantra';
import type { LineupCriterion } from '../best/LineupPlayer';
import type { CardMode } from '../card/cardModes';
import type { FigureSet } from '../card/figures';
import {
  type FormationModule,
  pitchImageProportionFlat,
  pitchImageProportionProsp,
} from '../modules/pitchLines';
import { bestModuleOf } from './bestPlayers';
import { type PitchType, WIDEST_PITCH } from './chipSizes';
import type { FormazionePlayerProps } from './FormazionePlayer';
import { modulesOf } from './modulesOf';
import { Pitch } from './Pitch';
import { PitchControls, type PitchControlsProps } from './PitchControls';
import type { PitchPlayers, PitchUse } from './PitchUse';
import { pitchRows } from './pitchRows';
import type { ChipValue } from './shownValue';

type PassedOnProps = Pick<
  FormazionePlayerProps,
  | 'textVariant'
  | 'positionIcon'
  | 'facesAlways'
  | 'teamsLogo'
  | 'showBadge'
  | 'minMax'
  | 'isStrategyMantra'
  | 'credits'
  | 'onPlayerClicked'
  | 'testID'
>;

export interface FormazioneProps extends PitchUse, PitchControlsProps, PassedOnProps {
  players?: PitchPlayers | null;
  /** By `player_id`: the roles in which a mantra squad may be fielded. */
  playersList?: PlayersById;
  type?: PitchType;
  managerMode?: CardMode;
  /** The module that is shown at first, and again whenever another one is given. */
  moduloDefault?: FormationModule;
  onFormazioneChanged?: (fantateam_id: string | undefined, module: FormationModule) => void;
  myFantaTeam?: { fantateam_id: string };
  defaultIconSeleced?: ChipValue;
  /** Told by what the eleven is chosen from now on. */
  onIconSelected?: (value: ChipValue) => void;
  defaultVisualization?: FigureSet;
  onVisualizationChange?: (tab: FigureSet) => void;
  /** Without anything above the pitch. */
  empty?: boolean;
  /** In px. */
  minPitchWidth?: number;
  minPitchHeight?: number;
  /** Fills the width that there is; with `maxHeight`, as far as the pitch is no higher. */
  fullScreen?: boolean;
  maxHeight?: number;
  /** Free mantra places name first the role that they prefer. */
  filterPlayers?: boolean;
  /** The ids of players who are bought already. */
  purchasedPlayers?: readonly string[];
  playerStrategyList?: Readonly<Record<string, PlayerStrategy | undefined>>;
}

/** The one pitch of the app: a team's eleven in its module, and what can be chosen about it. */
export const Formazione = memo(function Formazione(props: FormazioneProps) {
  const { isMantra = false, formazioneTipo, classicTipo, mode, players, playersList = {} } = props;
  const { showModulo = true, showSmallOttimizza = true, showIconSelector = [], type = 'new' } = props;
  const use = { isMantra, formazioneTipo, classicTipo, mode };
  const modules = modulesOf(use);
  const [module, setModule] = useModule(props, modules);
  /** By what the module is found, until the person has chosen for himself. */
  const [foundBy, setFoundBy] = useState<LineupCriterion | null>('is');
  const [value, setValue] = useState(props.defaultIconSeleced);
  const [tab, setTab] = useState(props.defaultVisualization);
  const [pitchWidth, measure] = usePitchWidth(props);

  const criterion = value === 'icons' || value === 'faces' ? undefined : value;
  const rows = pitchRows(use, module, { ...props, criterion });

  function changeModule(changed: FormationModule) {
    props.onFormazioneChanged?.(props.myFantaTeam?.fantateam_id, changed);
    setModule(changed);
  }
  function changeValue(changed: ChipValue) {
    setValue(changed);
    props.onIconSelected?.(changed);
  }
  function changeTab(changed: FigureSet) {
    setTab(changed);
    props.onVisualizationChange?.(changed);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: news of the players may come after the pitch
  useEffect(() => {
    if (!showModulo || !showSmallOttimizza || !foundBy) return;
    const best = players && bestModuleOf(players, playersList, isMantra, foundBy);
    if (!best) return;
    changeValue(foundBy);
    changeModule(best);
  }, [players, foundBy]);

  return (
    <PlatformView onLayout={measure} style={{ width: '100%', alignItems: 'center', gap: 8 }}>
      {props.empty ? null : (
        <PitchControls
          {...props}
          modules={modules}
          module={module}
          onModule={(chosen) => {
            setFoundBy(null);
            changeModule(chosen);
          }}
          onOptimise={setFoundBy}
          tab={tab}
          onTab={changeTab}
          value={value}
          onValue={(chosen) => {
            setFoundBy(null);
            changeValue(chosen);
          }}
        />
      )}
      <Pitch
        use={use}
        module={module}
        rows={rows}
        type={type}
        pitchWidth={pitchWidth}
        minPitchHeight={props.minPitchHeight ?? 476}
        managerMode={props.managerMode}
        tabValue={tab}
        icon={(showIconSelector.length > 0 && value) || 'icons'}
        textVariant={props.textVariant ?? 'body3'}
        positionIcon={props.positionIcon}
        facesAlways={props.facesAlways}
        teamsLogo={props.teamsLogo}
        showBadge={props.showBadge}
        minMax={props.minMax}
        isStrategyMantra={props.isStrategyMantra}
        credits={props.credits}
        onPlayerClicked={props.onPlayerClicked}
        testID={props.testID}
        ownOf={({ player }) => ({
          purchased: player && props.purchasedPlayers?.includes(player.player_id),
          playerStrategy: player && props.playerStrategyList?.[player.player_id],
        })}
      />
    </PlatformView>
  );
}, compare);

/** The module that was chosen last, by the person or the caller, as long as the table has it. */
function useModule(
  { moduloDefault, formazioneTipo }: FormazioneProps,
  modules: readonly FormationModule[],
): [FormationModule, (module: FormationModule) => void] {
  const [chosen, choose] = useState(moduloDefault);
  const [given, setGiven] = useState(moduloDefault);
  if (given !== moduloDefault) {
    setGiven(moduloDefault);
    if (moduloDefault) choose(moduloDefault);
  }
  const wanted = (formazioneTipo && moduloDefault) || chosen;
  return [modules.find((module) => module === wanted) ?? modules[0] ?? '', choose];
}

/** Never wider than what surrounds the pitch. */
function usePitchWidth({ minPitchWidth, fullScreen, maxHeight, type }: FormazioneProps) {
  const window = useViewport();
  const [room, setRoom] = useState<number>();
  const wanted = (!fullScreen && minPitchWidth) || window.width;
  const proportion = type === 'flat' ? pitchImageProportionFlat : pitchImageProportionProsp;
  const highest = fullScreen && maxHeight ? maxHeight * proportion : Number.POSITIVE_INFINITY;
  const measure = ({ nativeEvent }: { nativeEvent: { layout: { width: number } } }) =>
    setRoom(nativeEvent.layout.width);
  return [Math.min(wanted, room || wanted, highest, WIDEST_PITCH), measure] as const;
}
