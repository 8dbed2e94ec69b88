/** The engine's own parse error quotes the text, which may hold tokens and must not reach a log. */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Error('Invalid JSON');
  }
}
