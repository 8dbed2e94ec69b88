const SHARED = /<script src="[^"]*\/__common-[^"]*"[^>]*><\/script>/;

/** Lets the page start without the code that only its later pages share: they wait for it by themselves. */
export function sharedScriptLast(page: string): string {
  const [script] = page.match(SHARED) ?? [];
  return script ? page.replace(script, '').replace('</body>', `${script}\n</body>`) : page;
}
