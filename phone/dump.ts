import { startSandbox } from '../sandbox/sandbox';
import { runCommand } from '../scripts/lib/command';
import { temporaryFolder } from '../scripts/lib/temporaryFolder';
import { enter } from './enter';
import { openPhone } from './openPhone';
import type { Node } from './tree';
import { follow } from './wander';

runCommand(async () => {
  const { address } = await startSandbox({ port: 0, dataFolder: temporaryFolder(), log: () => {} });
  const [bundle = '', email = '', ...ways] = process.argv.slice(2);
  const phone = await openPhone({ bundle, system: 'android', address });
  await enter(phone, { email });
  for (const way of ways) await follow(phone, way.split(', '));
  const d = (n: Node, i: string) => {
    const p = phone.placeOf(n);
    console.log(
      `${i}${n.type} ${Math.round(p.x)},${Math.round(p.y)} ${Math.round(p.width)}x${Math.round(p.height)} ${JSON.stringify(n.props).slice(0, 300)}`,
    );
    for (const c of n.children) d(c, `${i} `);
  };
  d(phone.front(), '');
  return 0;
});
