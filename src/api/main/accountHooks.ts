import type { QueryOptions } from '../dataHooks';
import { useGetData, useUpdateData } from './generalApi';
import { type MainArgument, methodsName } from './methodsMap';

export const useSignIn = () => useUpdateData(methodsName.SIGN_IN);
export const useUpdateUser = () => useUpdateData(methodsName.UPDATE_USER);
export const useRequestDeleteAccount = () => useUpdateData(methodsName.REQUEST_DELETE_ACCOUNT);
export const useSaveNotificationPreference = () => useUpdateData(methodsName.SAVE_NOTIFICATION_PREF);
export const useUpdateToken = () => useUpdateData(methodsName.UPDATE_TOKEN);
export const useCheckEmail = () => useUpdateData(methodsName.CHECK_EMAIL);
export const useGetAnalytics = () => useUpdateData(methodsName.GET_ANALTICS);
export const useGetFirebaseToken = () => useUpdateData(methodsName.GET_FIREBASE_TOKEN);

export const useGetUserInfo = (options?: QueryOptions) =>
  useGetData(methodsName.GET_USER_INFO, undefined, undefined, options);

export const useGetNotificationPreference = (options?: QueryOptions) =>
  useGetData(methodsName.GET_NOTIFICATION_PREF, undefined, undefined, options);

export const useGetFriendshipLink = (args: MainArgument<'getFriendshipLink'>, options?: QueryOptions) =>
  useGetData(methodsName.GET_FRIENDSHIP_LINK, args, undefined, options);
