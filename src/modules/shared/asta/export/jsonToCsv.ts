type Cell = string | number | null | undefined;

/**
 * Spreadsheets take a text for a formula by its first character. An escaped quote ends the cell for them, so what
 * follows a separator within the text counts, too.
 */
const withoutFormulas = (text: string) => text.replace(/(^|[,;])(?=\s*[=+@-])/g, "$1'");

/** Null becomes an empty text, an absent value leaves the cell empty. */
function cellOf(value: Cell): string {
  if (value === undefined) return '';
  return JSON.stringify(typeof value === 'number' ? value : withoutFormulas(value ?? ''));
}

/** A table for spreadsheets: the names of the first row's members, then the rows' values as JSON. */
export function jsonToCsv(rows: readonly Readonly<Record<string, Cell>>[]): string {
  const columns = Object.keys(rows[0] ?? {});
  const lines = rows.map((row) => columns.map((column) => cellOf(row[column])));
  return [columns, ...lines].map((cells) => cells.join(',')).join('\r\n');
}
