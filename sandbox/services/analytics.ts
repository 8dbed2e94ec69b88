/*
 * Collects what clients report in the context's observations: messages and attribution logs pile
 * up in order of arrival, user properties are kept by account.
 */
import { anyone, type Routes } from '../http/routes';

/** On the serverless API. */
export const analyticsRoutes: Routes = {
  message: anyone((call) => {
    call.context.observations.events.push(call.fields);
  }),
  'analytics/check-attribution': anyone(({ context }) => ({ data: context.observations.attribution })),
  'analytics/save-attribution-log': anyone((call) => {
    call.context.observations.attributionLogs.push(call.fields);
  }),
};

/** On the main API. */
export const userPropertiesRoutes: Routes = {
  'user/set': (call, account) => {
    // Replaces the earlier properties as a whole, without merging.
    call.context.observations.userProperties[account.id] = call.fields;
  },
};
