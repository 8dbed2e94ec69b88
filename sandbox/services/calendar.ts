import { anyone, type Routes } from '../http/routes';

export const calendarRoutes: Routes = {
  /** One season runs here, whichever code the app asks for. */
  'calendario/next-matches': anyone(({ context: { season } }) => {
    const day = season.nextDay();
    const matches = day === 0 ? [] : season.matches(day);
    return { day, nextMatches: matches.map((match) => ({ ...match, pronostici: {} })) };
  }),
};
