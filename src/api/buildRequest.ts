import type { FetchArgs } from '@reduxjs/toolkit/query/react';
import type { EndpointEntry } from './endpoint';

export type BuildRequest = (entry: EndpointEntry, argument: unknown) => FetchArgs;

/** How a client turns the arguments of its two kinds of endpoints into requests. */
export interface RequestForms {
  query: BuildRequest;
  mutation: BuildRequest;
}

/** `encodeURIComponent` leaves these five as they are; servers read them safely only when escaped. */
function encode(value: unknown): string {
  return encodeURIComponent(String(value)).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}

export const inBody: BuildRequest = ({ url, method = 'POST' }, argument) => ({ url, method, body: argument });

const inQueryText: BuildRequest = (entry, argument) => {
  if (entry.method !== 'GET') return inBody(entry, argument);
  const text = Object.entries(argument ?? {})
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encode(value)}`)
    .join('&');
  return { url: text ? `${entry.url}?${text}` : entry.url, method: 'GET' };
};

/** Like `inQueryText`, but the elements of the field `tags` become segments of the path. */
const inPathAndQueryText: BuildRequest = (entry, argument) => {
  if (entry.method !== 'GET') return inBody(entry, argument);
  const { tags = [], ...fields } = (argument ?? {}) as { tags?: readonly unknown[] };
  const url = [entry.url, ...tags.map(encode)].join('/');
  return inQueryText({ ...entry, url }, fields);
};

export const mainRequests: RequestForms = { query: inPathAndQueryText, mutation: inQueryText };
export const otherRequests: RequestForms = { query: inQueryText, mutation: inBody };
