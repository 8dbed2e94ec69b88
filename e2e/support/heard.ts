import type { Page } from '@playwright/test';

interface Node {
  nodeId: string;
  childIds?: string[];
  name?: { value?: string };
  properties?: { name: string; value: { value?: unknown } }[];
}

/** What screen readers say by themselves on this page just now, as the browser hands it to them. */
export async function heard(page: Page): Promise<string> {
  const session = await page.context().newCDPSession(page);
  const { nodes } = (await session.send('Accessibility.getFullAXTree')) as { nodes: Node[] };
  await session.detach();
  const isSpoken = ({ properties = [] }: Node) =>
    properties.some(({ name, value }) => name === 'live' && value.value === 'polite');
  const textOf = ({ childIds = [], name }: Node): string =>
    childIds.length === 0
      ? (name?.value ?? '')
      : nodes
          .filter(({ nodeId }) => childIds.includes(nodeId))
          .map(textOf)
          .join(' ');
  return nodes.filter(isSpoken).map(textOf).join(' ').replace(/\s+/g, ' ');
}
