import { parseISO } from 'date-fns/parseISO';

const WITHOUT_ZONE = /[T ][\d:.]+$/;

/** The services' times are UTC, also those that do not say so. */
export const newsTime = (time: string) => parseISO(WITHOUT_ZONE.test(time) ? `${time}Z` : time);
