import type { QueryOptions } from '../dataHooks';
import { useGetGameData, useUpdateGameData } from './gameApi';
import { gameMethodsName } from './gameMethodsMap';

export const useSaveBRVTeam = () => useUpdateGameData(gameMethodsName.SAVE_BRV_TEAM);
export const useSaveBRVLineup = () => useUpdateGameData(gameMethodsName.SAVE_BRV_LINEUP);
export const useSaveTransfers = () => useUpdateGameData(gameMethodsName.SAVE_TRANSFERS);
export const useCheckUsername = () => useUpdateGameData(gameMethodsName.CHECK_USERNAME);
export const useUpdateBrvInfo = () => useUpdateGameData(gameMethodsName.UPDATE_BRV_INFO);

export const useGetBRVTeam = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_TEAM, undefined, undefined, options);

export const useGetLastLineup = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_LAST_LINEUP, undefined, undefined, options);

export const useGetCurrentTransfers = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_CURRENT_TRANSFERS, undefined, undefined, options);

export const useGetUsedPlayers = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_USED_PLAYERS, undefined, undefined, options);

export const useGetBRVCredits = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_CREDITS, undefined, undefined, options);

export const useGetMaxCredits = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_MAX_CREDITS, undefined, undefined, options);

export const useGetPlayersPrices = (options?: QueryOptions) =>
  useGetGameData(
    gameMethodsName.GET_PLAYERS_PRICES,
    undefined,
    [{ type: 'unwrap', key: 'player_id' }],
    options,
  );

export const useGetBRVInfo = (options?: QueryOptions) =>
  useGetGameData(gameMethodsName.GET_BRV_INFO, undefined, undefined, options);
