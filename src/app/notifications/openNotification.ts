import { CommonActions } from '@react-navigation/native';
import { mixpanel_events, trackEvent } from '@/analytics';
import { closePageDialogs } from '@/components/MD';
import { navigationRef } from '@/navigation';
import type { NotificationPayload } from '@/platform/push';
import { closeHosted } from '../host/closeHosted';

/** `initial` marks the notification that started the app. */
export function openNotification({ type, where, text }: NotificationPayload, initial?: true) {
  trackEvent(mixpanel_events.notification_open, {
    notific_text: text,
    notific_type: type,
    where_redirect: where,
    initial,
  });
  if (type === 'navigate' && where) openScreen(where);
}

function openScreen(name: string) {
  if (!navigationRef.isReady() || !isScreen(name)) return;
  closeHosted();
  closePageDialogs();
  const params = name === 'Match Day' ? { type: 'live' } : undefined;
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: !liesUnderRoom(name) }));
}

/** Going back to a page closes what lies over it, which an auction's room must not suffer. */
function liesUnderRoom(name: string): boolean {
  const open = navigationRef.getRootState()?.routes.map((route) => route.name) ?? [];
  return open.lastIndexOf('Asta') > open.lastIndexOf(name);
}

/** "Home" and "Game" are tabs, which the stack opens like screens of its own. */
function isScreen(name: string): boolean {
  return (
    name === 'Home' || name === 'Game' || Boolean(navigationRef.getRootState()?.routeNames.includes(name))
  );
}
