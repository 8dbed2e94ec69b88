import { useRef, useState } from 'react';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { gameApi } from '@/api/game/gameApi';
import { useBuyStructure, useGetBRVInfo, useSelectStructure } from '@/api/game/hooks';
import { refusalOf } from '@/api/game/refusal';
import { failureText } from '@/components/MD';
import { useAppDispatch } from '@/store/hooks';
import type { GameItem, StructureType } from '@/store/records/game';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { ownedStructure } from '../../shared/ownedStructure';
import { problemOf } from '../../shared/problemOf';
import { isOwned, type PricedLevel } from './structureRules';

interface Wanted {
  item: GameItem;
  /** The game has agreed, but the manager's record may still name another one. */
  isSaved: boolean;
}

/** The manager's structure of a type, and the ways to change it. A choice shows at once, unless the game refuses it. */
export function useChosenStructure(type: StructureType) {
  const dispatch = useAppDispatch();
  const selectStructure = useSelectStructure();
  const buyStructure = useBuyStructure();
  const [info] = useGetBRVInfo();
  const [wanted, setWanted] = useState<Wanted>();
  /** One request after the other, so that the last choice is the one that counts. */
  const line = useRef<Promise<unknown>>(Promise.resolve());

  const saved = ownedStructure(info?.items, type);
  if (wanted?.isSaved && wanted.item.item_id === saved?.item_id) setWanted(undefined);

  function inLine<Result>(send: () => Promise<Result>): Promise<Result> {
    const result = line.current.then(send);
    line.current = result;
    return result;
  }

  async function isInUse({ item_id }: GameItem) {
    const now = await readAgain(gameApi.endpoints.getBrvInfo, undefined);
    return ownedStructure(now?.items, type)?.item_id === item_id;
  }
  async function isBought({ level }: PricedLevel) {
    const levels = await readAgain(gameApi.endpoints.getPurchasesByCategory, { type });
    return levels.some((one) => one.level === level && isOwned(one));
  }

  function select(item: GameItem) {
    setWanted({ item, isSaved: false });
    return inLine(async () => {
      const reply = selectStructure({ item_id: item.item_id, type }).unwrap();
      const problem = await problemOf(carriedOut(reply, () => isInUse(item)));
      setWanted((now) => {
        if (now?.item !== item) return now;
        return problem ? undefined : { item, isSaved: true };
      });
      if (problem) dispatch(setShowSnackbar({ message: problem, failed: true }));
    });
  }

  /** Gives the reason for which the game has not sold the level, if there is one. */
  function buy(level: PricedLevel, item?: GameItem) {
    return inLine(async () => {
      const purchase = { type, level: level.level, price: level.cumulatedPrice ?? 0, item_id: item?.item_id };
      try {
        const reply = await carriedOut(buyStructure(purchase).unwrap(), () =>
          item ? isInUse(item) : isBought(level),
        );
        const refusal = refusalOf(reply);
        const given = item ?? reply?.item;
        if (!refusal && given) setWanted({ item: { ...given, category: level }, isSaved: true });
        return refusal;
      } catch (error) {
        return failureText(error);
      }
    });
  }

  return { chosen: wanted?.item ?? saved, select, buy };
}
