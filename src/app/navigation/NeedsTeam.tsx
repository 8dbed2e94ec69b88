import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useHasNoTeam } from '../tabs/useHasNoTeam';

interface NeedsTeamProps {
  children: ReactNode;
  /** Leads to where a team is made. */
  beginTeam: () => void;
}

/** A page of the manager game that shows nothing to somebody without a team: he is led on as soon as he sees it. */
export function NeedsTeam({ children, beginTeam }: NeedsTeamProps) {
  const isFocused = useIsFocused();
  const hasNoTeam = useHasNoTeam();
  const begin = useEffectEvent(beginTeam);
  useEffect(() => {
    if (hasNoTeam && isFocused) begin();
  }, [hasNoTeam, isFocused]);
  return hasNoTeam ? null : children;
}
