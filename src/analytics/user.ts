import { postJson } from '@/platform/http';
import { settings } from '@/settings';
import type { AuthUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { configTracking } from './config';

export function setUserProperties(user: AuthUser): void {
  if (!configTracking.mixpanelEnabled) return;
  const authorization = `Bearer ${store.getState().auth.token}`;
  postJson(`${settings.mainApiUrl}user/set`, user, { authorization }).catch(() => undefined);
}

// Every event names its user by itself, so a sign-in has nothing to announce. The two calls below mark
// where an analytics service that keeps sessions would be told.

export async function initUser(_userId: string): Promise<void> {}

export async function mixpanelLogin(_username: string, _email: string, _created: boolean): Promise<void> {}
