import { useEffect } from 'react';
import { useGetDeployability } from '@/api/main/hooks';
import { settings } from '@/settings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { brivoloOpt, setDeployability, setDeployabilityVarno } from '@/store/slices/season';
import { polled } from './polled';

const nothing = {};

/** The table of whoever's index the person follows, and the house editor's. */
export function useDeployability(day: number | undefined) {
  const dispatch = useAppDispatch();
  const ownId = useAppSelector(({ auth }) => auth.user?.creator_id);
  const followed = useAppSelector(({ season }) => season.selectedIS.id);
  const isHouse = followed === brivoloOpt.id;
  const skip = day === undefined;

  const [house] = useGetDeployability(
    { creator_id: settings.houseCreatorIds.editor, day },
    { ...polled, skip },
  );
  useEffect(() => {
    // Of another match day they say nothing.
    dispatch(setDeployabilityVarno(house ?? nothing));
  }, [house, dispatch]);

  const creator_id = ownId || followed;
  const [table, status] = useGetDeployability(
    { creator_id, day },
    { ...polled, skip: skip || (isHouse && !ownId) },
  );
  const values = useAppSelector(({ season }) => season.deployableValues);
  // Never the last creator's under the name of the next: until a table is there, there is none.
  const shown = (isHouse ? values : (table ?? (status === 'rejected' && nothing))) || null;
  useEffect(() => {
    dispatch(setDeployability(shown));
  }, [shown, dispatch]);
}
