import { useEffect } from 'react';
import { useGetDeployability } from '@/api/main/hooks';
import { settings } from '@/settings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { brivoloOpt, setDeployability, setDeployabilityVarno } from '@/store/slices/season';
import type { RootState } from '@/store/store';
import { polled } from './polled';

const nothing = {};

/** Whose own table is shown: a creator's is always his own. None for whoever follows the house. */
export const followedCreator = ({ auth, season }: RootState): string | undefined =>
  auth.user?.creator_id || (season.selectedIS.id === brivoloOpt.id ? undefined : season.selectedIS.id);

/** The table of whoever's index the person follows, and the house editor's. */
export function useDeployability(day: number | undefined) {
  const dispatch = useAppDispatch();
  const creator_id = useAppSelector(followedCreator);
  const isHouse = useAppSelector(({ season }) => season.selectedIS.id === brivoloOpt.id);
  const skip = day === undefined;

  const [house] = useGetDeployability(
    { creator_id: settings.houseCreatorIds.editor, day },
    { ...polled, skip },
  );
  useEffect(() => {
    // Of another match day they say nothing.
    dispatch(setDeployabilityVarno(house ?? nothing));
  }, [house, dispatch]);

  const [table, status] = useGetDeployability(
    { creator_id: creator_id ?? '', day },
    { ...polled, skip: skip || !creator_id },
  );
  const values = useAppSelector(({ season }) => season.deployableValues);
  // Never the last creator's under the name of the next: until a table is there, there is none.
  const shown = (isHouse ? values : (table ?? (status === 'rejected' && nothing))) || null;
  useEffect(() => {
    dispatch(setDeployability(shown));
  }, [shown, dispatch]);
}
