import { useState } from 'react';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useBuyStructure, useGetBRVInfo, useSelectStructure } from '@/api/game/hooks';
import { agreed } from '@/api/game/refusal';
import { orTell } from '@/components/MD';
import { createTurns } from '@/platform/turns';
import type { GameItem, StructureType } from '@/store/records/game';
import { ownedStructure } from '../../shared/ownedStructure';
import { isOwned, type PricedLevel } from './structureRules';

interface Wanted {
  item: GameItem;
  /** The game has agreed, but the manager's record may still name another one. */
  isSaved: boolean;
}

/** One request after the other, so that the last choice is the one that counts. */
const inTurn = createTurns();

/** The manager's structure of a type, and the ways to change it. A choice shows at once, unless the game refuses it. */
export function useChosenStructure(type: StructureType) {
  const selectStructure = useSelectStructure();
  const buyStructure = useBuyStructure();
  const [info] = useGetBRVInfo();
  const [wanted, setWanted] = useState<Wanted>();

  const saved = ownedStructure(info?.items, type);
  if (wanted?.isSaved && wanted.item.item_id === saved?.item_id) setWanted(undefined);

  async function isInUse({ item_id }: GameItem) {
    const now = await readAgain(gameApi.endpoints.getBrvInfo, undefined);
    return ownedStructure(now?.items, type)?.item_id === item_id;
  }
  async function isBought({ level }: PricedLevel) {
    const levels = await readAgain(gameApi.endpoints.getPurchasesByCategory, { type });
    return levels.some((one) => one.level === level && isOwned(one));
  }

  async function select(item: GameItem) {
    setWanted({ item, isSaved: false });
    const send = () => agreed(selectStructure({ item_id: item.item_id, type }).unwrap(), () => isInUse(item));
    const isSaved = await orTell(inTurn(type, send));
    setWanted((now) => (now?.item !== item ? now : isSaved ? { item, isSaved } : undefined));
  }

  /** Fails with the game's reason when it has not sold the level. */
  async function buy(level: PricedLevel, item?: GameItem) {
    const purchase = { type, level: level.level, price: level.cumulatedPrice ?? 0, item_id: item?.item_id };
    const isDone = () => (item ? isInUse(item) : isBought(level));
    const reply = await inTurn(type, () => agreed(buyStructure(purchase).unwrap(), isDone));
    const given = item ?? reply?.item;
    setWanted(given && { item: { ...given, category: level }, isSaved: true });
  }

  return { chosen: wanted?.item ?? saved, select, buy };
}
