import { settings } from '@/settings';

/** What the event tile counts down to, in ms since the epoch. */
export const deadline = Date.parse(settings.eventDeadline);

export const managerGameLaunch = new Date(settings.managerGameLaunch);
