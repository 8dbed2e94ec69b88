/*
 * Rewrites replies by walking through each value together with its TypeScript type. The types are
 * read once, by compiling `replyTypes.ts`, and kept for the function that `createSpareReplies`
 * returns. That function finds the type by service and endpoint, lets `spare` thin the reply, and
 * then gives some lists another outer shape.
 */
import path from 'node:path';
import ts from 'typescript';
import { isRecord } from '../http/givenFields';

/** The app's types leave these open, since requests share them. The services always send them. */
const certain = new Set([
  'admin_id',
  'end_current_transfer_market',
  'end_day',
  'fantaleague',
  'fantaleague_name',
  'fantateams',
  'start_current_transfer_market',
  'start_next_transfer_market',
  'user_id',
]);

/** Lists that come by their members' ids. */
const keyed: Readonly<Record<string, string | undefined>> = {
  getSeasons: 'season_id',
  getSeasonPlayerByTeam: 'season_team_id',
};

/**
 * Thins replies out as far as the services may: whatever the app's own types call optional is null in every second
 * record, figures are texts, dates have the form in which databases write them, and nothing is an empty record.
 */
export function createSpareReplies() {
  const { checker, source, replies } = readReplyTypes();

  function memberOf(type: ts.Type, name: string) {
    const member = checker.getPropertyOfType(type, name);
    const found = member
      ? checker.getTypeOfSymbolAtLocation(member, source)
      : checker.getIndexTypeOfType(type, ts.IndexKind.String);
    if (!found) return undefined;
    const present = checker.getNonNullableType(found);
    // Taking null and undefined out of a type gives a different type only if they were in it, so
    // comparing the two tells what is optional.
    return { type: present, isOptional: present !== found && !certain.has(name) };
  }

  function spare(value: unknown, type: ts.Type | undefined, isThin: boolean): unknown {
    if (!type) return value;
    // A union such as `number | string` does not carry this flag, so its figures stay numbers.
    if (typeof value === 'number') return type.flags & ts.TypeFlags.NumberLike ? String(value) : value;
    if (typeof value === 'string') return databaseDate(value);
    if (Array.isArray(value)) {
      const shared = checker.getIndexTypeOfType(type, ts.IndexKind.Number);
      // A tuple has a type per place, a plain list one for all. Even places are thinned, but only
      // within something that is itself thinned.
      return value.map((member, place) =>
        spare(member, memberOf(type, String(place))?.type ?? shared, isThin && place % 2 === 0),
      );
    }
    if (!isRecord(value)) return value;
    return Object.fromEntries(
      Object.entries(value).map(([name, member]) => {
        const { type: known, isOptional } = memberOf(type, name) ?? {};
        return [name, isOptional && isThin ? null : spare(member, known, isThin)];
      }),
    );
  }

  return (service: string, endpoint: string, reply: unknown): unknown => {
    const known = memberOf(replies, service);
    const thin = spare(reply, known && memberOf(known.type, endpoint)?.type, true);
    if (!Array.isArray(thin)) return thin;
    const id = keyed[endpoint];
    // The id is read after thinning, so it must be a field that the types require; a null would
    // become the key.
    if (id) return Object.fromEntries(thin.map((member) => [member[id], member]));
    return service === '/game/' && thin.length === 0 ? {} : thin;
  };
}

export type SpareReplies = ReturnType<typeof createSpareReplies>;

/**
 * `2026-01-02T10:00:00.000Z` becomes `2026-01-02 10:00:00.000+00`; a day without a time stays as
 * it is.
 */
const databaseDate = (text: string) =>
  /^\d{4}-\d\d-\d\dT\d\d:\d\d[\d:.]*(Z|[+-]\d\d:\d\d)?$/.test(text)
    ? text.replace('T', ' ').replace('Z', '+00')
    : text;

function readReplyTypes() {
  const folder = path.join(__dirname, '../..');
  const { config } = ts.readConfigFile(path.join(folder, 'tsconfig.json'), ts.sys.readFile);
  // Only the compiler options are wanted, so the project's own file list is emptied.
  const { options } = ts.parseJsonConfigFileContent({ ...config, include: [], files: [] }, ts.sys, folder);
  const file = path.join(__dirname, 'replyTypes.ts');
  const program = ts.createProgram([file], { ...options, noEmit: true });
  const checker = program.getTypeChecker();
  const source = program.getSourceFile(file);
  // Takes the first interface in the file, so `Replies` must stay ahead of any other.
  const declared = source?.statements.find(ts.isInterfaceDeclaration);
  if (!source || !declared) throw new Error('The types of the replies are missing');
  return { checker, source, replies: checker.getTypeAtLocation(declared.name) };
}
