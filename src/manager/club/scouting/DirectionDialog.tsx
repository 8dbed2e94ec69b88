/*
 * Shows a dialog for picking one scouting direction, where `kind` decides both the title and which
 * of the three contents appears. The current directions come in as props and a pick goes back out
 * through `onChange`, so the dialog holds no state of its own.
 */
import type { ScoutDirections } from '@/api/game/development';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { PriceContent, RoleContent, TeamContent } from './DirectionContents';
import type { DirectionKind } from './scoutRules';

const titles = { role: 'select_role', price: 'select_price_range', team: 'select_team' } as const;

interface DirectionDialogProps {
  /** What is to be chosen; nothing keeps the dialog closed. */
  kind: DirectionKind | undefined;
  directions: ScoutDirections;
  onChange: (directions: ScoutDirections) => void;
  onClose: () => void;
}

export function DirectionDialog({ kind, directions, onChange, onClose }: DirectionDialogProps) {
  const { role, price, team } = directions;
  function choose(change: Partial<ScoutDirections>) {
    // The old directions are spread first, so a pick replaces one field: choosing role 'D' while
    // the price is '50-100' leaves that price in place.
    onChange({ ...directions, ...change });
    onClose();
  }
  return (
    <Dialog
      open={kind !== undefined}
      title={kind && translation.t(titles[kind])}
      onClose={onClose}
      noActions
      testID="direction"
    >
      {kind === 'role' ? <RoleContent selected={role} onClick={(value) => choose({ role: value })} /> : null}
      {kind === 'price' ? (
        <PriceContent selected={price} onClick={(value) => choose({ price: value })} />
      ) : null}
      {kind === 'team' ? <TeamContent selected={team} onClick={(value) => choose({ team: value })} /> : null}
    </Dialog>
  );
}
