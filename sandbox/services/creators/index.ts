/*
 * Ties the paths of the creators service to handlers for experts, documents and the week's advice.
 * The directory in `services/directory.ts` takes this table, puts the service's root before the
 * keys and looks incoming paths up in it. A handler written bare is called with the signed-in
 * account as its second argument, while one wrapped in `anyone` is answered without a sign-in.
 */
import { anyone, type Routes } from '../../http/routes';
import { createRequest, deleteRequest, listMyRequests, listRequests } from './adviceRequests';
import { createResponse, listMyResponses, listResponses, updateResponse } from './adviceResponses';
import {
  deletePrivateDoc,
  listPrivateDocs,
  listPublicVideos,
  savePrivateDoc,
  sendChecklist,
} from './documents';
import {
  countVisitors,
  createExpert,
  listExperts,
  listExpertsOfTheGame,
  listExpertsShort,
  ownCreator,
  updateExpert,
} from './experts';
import { adviceWeek } from './week';

/**
 * Taking `anyone` away from an entry makes its callers send a bearer token, and adding it means
 * the handler can no longer count on an account.
 */
export const creatorsRoutes: Routes = {
  experts: anyone(listExperts),
  experts_small: anyone(listExpertsShort),
  'experts-game': listExpertsOfTheGame,
  'get-creator': ownCreator,
  'create-expert': createExpert,
  'update-expert': updateExpert,
  'get-people-for-creator': countVisitors,
  'creator/public-video': listPublicVideos,
  'creator/private-docs': listPrivateDocs,
  'creator/update-private-doc': savePrivateDoc,
  'creator/documents/scaletta.csv': anyone(sendChecklist),
  'creator/delete-private-doc': deletePrivateDoc,
  'advice/week': adviceWeek,
  'advice-requests': listRequests,
  'advice-requests/mine': listMyRequests,
  'advice-request/create': createRequest,
  'advice-request/delete': deleteRequest,
  'advice-responses': listResponses,
  'advice-responses/mine': listMyResponses,
  'advice-response/create': createResponse,
  'advice-response/update': updateResponse,
};
