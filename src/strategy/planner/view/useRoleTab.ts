import { useEffect } from 'react';
import { getRolesMap } from '@/players/roles/roleLabels';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setTabValue } from '@/store/slices/persisted';
import { store } from '@/store/store';

/** The role whose table is shown. A place beyond the rule set's roles leads back to the first one. */
export function useRoleTab() {
  const dispatch = useAppDispatch();
  const strategyType = useAppSelector(({ strategy }) => strategy.strategyType);
  const saved = useAppSelector(({ persisted }) => persisted.tabValue) ?? 0;
  const roles = getRolesMap(strategyType);
  const tab = saved < roles.length ? saved : 0;

  useEffect(() => {
    // In an auction room a strategy's rules are in force only until the auction's are back.
    const isInForce = store.getState().strategy.strategyType === strategyType;
    if (saved !== tab && isInForce) dispatch(setTabValue(tab));
  }, [dispatch, saved, tab, strategyType]);

  return { strategyType, roles, tab, role: roles[tab] ?? 'P' };
}
