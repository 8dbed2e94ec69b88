/*
 * Answers requests for pictures and for gzipped player files. A picture is drawn from the last
 * part of the address, whereas a player file is built from its season and version and then kept in
 * `files`. The route table is partly generated from `structureTypes` and `seasons`, so a new entry
 * in either brings its own routes.
 */
import path from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { SeasonCode } from '@/store/records/players';
import type { Call } from '../http/call';
import { RawReply, Refusal } from '../http/replies';
import { anyone, type Routes } from '../http/routes';
import { creatorPicture } from '../world/creators';
import { badgePicture } from '../world/game/badgePictures';
import { structureTypes } from '../world/game/catalogue';
import { medalPicture, medalsPicture } from '../world/game/medalPictures';
import { prizePicture, roomPicture } from '../world/game/roomPictures';
import { missionPicture, scenePicture } from '../world/game/scenePictures';
import { achievementPicture, structurePicture } from '../world/game/structurePictures';
import { cartoon } from '../world/players/cartoon';
import { playerFile } from '../world/players/playerFile';
import { endYearOf, seasons } from '../world/players/seasonCodes';
import { daysInVersion, newestVersion } from '../world/players/versions';

const compress = promisify(gzip);
/** Of every season the version asked for last. */
const files = new Map<SeasonCode, { version: number; content: Promise<Buffer> }>();

/**
 * Stores the promise rather than the finished buffer, so calls that arrive during compression
 * share one run. Asking for another version of the same season replaces the entry: after 3 and
 * then 4, a call for 3 compresses again.
 */
function compressedFile(season: SeasonCode, version: number): Promise<Buffer> {
  const known = files.get(season);
  if (known?.version === version) return known.content;
  const content = compress(JSON.stringify(playerFile(season, daysInVersion(version))));
  files.set(season, { version, content });
  return content;
}

async function sendPlayerFile({ url, context }: Call, season: SeasonCode) {
  // An address that does not fit the pattern gives NaN, which fails both comparisons below and so
  // ends in the 404. "/version_12.gz" gives 12.
  const version = Number(/\/version_(\d+)\.gz$/.exec(url.pathname)?.[1]);
  const isPublished = version >= 1 && version <= newestVersion(season, context.season);
  // Refusing before `compressedFile` keeps unpublished versions from being built or pushing a
  // published one out of `files`.
  if (!isPublished) throw new Refusal(404, 'No such player file');
  return new RawReply(200, 'application/gzip', await compressedFile(season, version));
}

/** Drawn anew at each call. They are SVGs: nobody goes by the ending of an address. */
const picture = (draw: (id: string) => string) =>
  anyone(({ url }) => new RawReply(200, 'image/svg+xml', draw(path.basename(url.pathname, '.webp'))));

/** The host of pictures and player files. */
export const contentRoutes: Routes = {
  'cartoon/*': picture(cartoon),
  'creators/*': picture(creatorPicture),
  'stemma/webp/*': picture(badgePicture),
  'stemma/thumb/*': picture(badgePicture),
  'medals/webp/*': picture(medalPicture),
  'medals/*': picture(medalPicture),
  'scenes/*': picture(scenePicture),
  'missions/*': picture(missionPicture),
  'assets/icons/colored/*': picture(medalsPicture),
  ...Object.fromEntries(
    structureTypes.flatMap((type) =>
      ['webp', 'thumb'].map((size) => [`${type}/${size}/*`, picture(structurePicture)]),
    ),
  ),
  'achievements/*': picture(achievementPicture),
  'rooms/webp/*': picture(roomPicture),
  'prizes/webp/*': picture(prizePicture),
  ...Object.fromEntries(
    seasons.map((season) => [
      `players/serie_a/${endYearOf(season)}/*`,
      anyone((call) => sendPlayerFile(call, season)),
    ]),
  ),
};
