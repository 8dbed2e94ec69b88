import { samplePlayers } from '@/players/list/samplePlayers';
import { rostersByClub } from './clubPlayers';

test('a club’s roster starts with whoever is likeliest to play; without an index that is nobody', () => {
  const [sample] = samplePlayers;
  if (!sample) throw new Error('No sample');
  const player = (name: string, tit_index: number | null | undefined, team_name_short = 'ATA') => ({
    ...sample,
    ...{ name, tit_index, team_name_short },
  });
  const { ATA, ROM, INT } = rostersByClub([
    player('TERZO', undefined),
    player('', 4),
    player('ZOLFANELLI', 4),
    player('BRAMANTI', 0),
    player('ALTROVE', 5, 'ROM'),
    player('ÀNCORA', null),
    player('BELTRAMEI', 4),
    player('SCARPONI', 5),
  ]);
  expect(ATA?.map(({ name }) => name)).toEqual([
    ...['SCARPONI', 'BELTRAMEI', 'ZOLFANELLI', ''],
    ...['BRAMANTI', 'TERZO', 'ÀNCORA'],
  ]);
  expect([ROM?.length, INT]).toEqual([1, undefined]);
});
