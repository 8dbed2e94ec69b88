import { reportedError, reportFilters } from './reportRules';

test.each([
  ['an error as it is', new TypeError('odd'), 'odd'],
  ['a refused query by its status', { status: 500, data: { email: 'a@b.example' } }, 'It was lost: 500'],
  ['nothing of an offline query', { status: 'FETCH_ERROR', error: 'TypeError: Failed to fetch' }, undefined],
  ['nothing of an offline request', new TypeError('Network request failed'), undefined],
  ['nothing of an offline phone', new Error('fetch failed: Unable to resolve host'), undefined],
])('a report tells %s', (_case, error, message) => {
  expect(reportedError('It was lost', error)?.message).toBe(message);
});

test('neither a report nor the console lines with it carry what opens a door', () => {
  const invitation = '0b6c5a3e-1f0d-4a3c-9d8e-2f4b6a7c8d9e';
  const value = `Refused (401) for anna.b@c.example with eyJhbGciOi.eyJzdWIi.x-Y_z on ${invitation}`;
  const harmless = 'Refused (401) for … with … on …';
  const event = { type: undefined, user: { id: 'u' }, exception: { values: [{ type: 'Error', value }] } };
  expect(reportFilters.beforeSend(event)).toEqual({
    ...event,
    exception: { values: [{ type: 'Error', value: harmless }] },
  });
  const data = { logger: 'console', arguments: [{ token: 'x' }] };
  expect(reportFilters.beforeBreadcrumb({ category: 'console', message: value, data })).toEqual({
    category: 'console',
    message: harmless,
    data: { logger: 'console' },
  });
});
