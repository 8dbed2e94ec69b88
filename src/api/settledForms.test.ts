import { settleForms } from './settledForms';

const evening = '2026-12-24T19:30:00.000Z';
const ms = Date.parse(evening);

test.each<[what: string, sent: object, settled: object]>([
  ['a date in ms', { end_date: ms }, { end_date: evening }],
  ['a date in ms as text', { end_date: `${ms}` }, { end_date: evening }],
  [
    'a date as mails have it',
    { completed_at: 'Thu, 24 Dec 2026 19:30:00 GMT' },
    { completed_at: '2026-12-24T19:30:00Z' },
  ],
  ['a time that there is not', { redeemed_at: 0, replaced_at: 1e16 }, {}],
  ['a date inside a list', { quests: [{ replaceable_at: ms }] }, { quests: [{ replaceable_at: evening }] }],
  ['the start of a live, which goes back as it came', { last_live_time: `${ms}` }, { last_live_time: ms }],
  ['null for a live that is over', { last_live_time: null, name: null }, { last_live_time: null }],
  ['figures and other texts', { points: '12', title: '12' }, { points: 12, title: '12' }],
])('%s takes the form that the app reads', (_, sent, settled) => {
  settleForms(sent);
  expect(sent).toEqual(settled);
});
