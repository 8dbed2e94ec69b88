/*
 * Offers the choices of role, price and team for a scout's directions, each as an OptionGrid with
 * its own values, row length and text for no preference.
 */
import type { ScoutDirections } from '@/api/game/development';
import { TeamWithColor } from '@/components/MD';
import { rolesMapFlat } from '@/players/roles/roles';
import type { ClassicRole } from '@/store/records/players';
import { activeTeams, mapTeams } from '@/store/records/teams';
import { type DirectionContentProps, OptionGrid } from './OptionGrid';

/**
 * The empty string is taken out of the type, so it cannot be listed among the ranges; anyKey names
 * that choice instead.
 */
type PriceRange = Exclude<ScoutDirections['price'], ''>;

const priceRanges: readonly PriceRange[] = ['0-25', '25-50', '50-100', '100+'];

export function RoleContent(props: DirectionContentProps<ClassicRole>) {
  return <OptionGrid {...props} values={rolesMapFlat} perRow={2} anyKey="any_role" />;
}

export function PriceContent(props: DirectionContentProps<PriceRange>) {
  return <OptionGrid {...props} values={priceRanges} perRow={2} anyKey="any_price" />;
}

export function TeamContent(props: DirectionContentProps<string>) {
  // The values are team codes, and mapTeams turns each into the name and the logo. The caller's
  // props are spread first, so those set here win.
  return (
    <OptionGrid
      {...props}
      values={activeTeams}
      perRow={4}
      anyKey="any_team"
      nameOf={(code) => mapTeams[code]}
      draw={(code) => <TeamWithColor team={mapTeams[code]} logo="official" noText noBackground />}
    />
  );
}
