import { parseISO } from 'date-fns/parseISO';
import { settings } from '@/settings';

/** What the event tile counts down to, in ms since the epoch. */
export const deadline = Date.parse(settings.eventDeadline);

/** The same for the manager game, whose home then takes the place of its announcement. */
export const managerGameLaunch = parseISO(settings.managerGameLaunch).getTime();
