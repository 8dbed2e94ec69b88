import type { Call } from '../http/call';
import { Refusal } from '../http/replies';
import { anyone, type Routes } from '../http/routes';
import { lookUp } from '../state/state';

export const smartLinkRoutes: Routes = {
  'smart-link/create': anyone((call) => createSmartLink(call, linkId(call), call.fields.data)),
  'smart-link/get-data': anyone(resolveSmartLink),
};

/** The app finds an id in a pasted link by these characters. */
function linkId(call: Call): string {
  const id = call.requiredText('id');
  if (!/^[0-9a-f-]+$/.test(id)) throw new Refusal(400, '"id" is no link id');
  return id;
}

/** What a link stands for never changes: whoever made it has already sent it to others. */
export function createSmartLink({ context, origin }: Call, id: string, data: unknown) {
  const { smartLinks } = context.state;
  if (lookUp(smartLinks, id) === undefined) smartLinks[id] = data;
  return { link: `${origin}/site/app/${id}` };
}

/** Where the site sends whoever opens a short link: into the app, as a phone that has it does. */
export function appOpenedBy(pathname: string): string | undefined {
  const [, id] = pathname.match(/^\/site\/app\/([0-9a-f-]+)$/) ?? [];
  return id && `/?link=${encodeURIComponent(`brivolo://smart-link?id=${id}`)}`;
}

function resolveSmartLink(call: Call) {
  const data = lookUp(call.context.state.smartLinks, call.requiredText('id'));
  if (data === undefined) throw new Refusal(404, 'No such link');
  return { data };
}
