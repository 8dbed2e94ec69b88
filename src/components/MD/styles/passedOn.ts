/** The properties that a control leaves to the platform element underneath. */
export function passedOn<Rest extends object>(ownNames: Readonly<Record<string, true>>, props: object): Rest {
  const rest: Record<string, unknown> = {};
  for (const name in props) {
    if (ownNames[name] !== true) rest[name] = props[name as keyof typeof props];
  }
  return rest as Rest;
}
