import type { Request } from './requestRule';

/** In bytes. Browsers refuse requests that may outlive their page once the bodies of all of them exceed 64 KB. */
const MOST_AT_ONCE = 60_000;

let underWay = 0;

/** Has mutations arrive although the browser's page is closed meanwhile, as long as there is room for their bodies. */
export function outlivingRequests(send: Request): Request {
  return async (request, api, extraOptions) => {
    if (api.type === 'query') return send(request, api, extraOptions);
    const size = new TextEncoder().encode(JSON.stringify(request.body)).length;
    if (underWay + size > MOST_AT_ONCE) return send(request, api, extraOptions);
    underWay += size;
    try {
      return await send({ ...request, keepalive: true }, api, extraOptions);
    } finally {
      underWay -= size;
    }
  };
}
