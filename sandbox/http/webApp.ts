/*
 * Serves the files of a built web app to GET and HEAD requests, with index.html for a path without
 * an extension that matches no file. The path is decoded, resolved within the folder, given its
 * headers and sent, gzipped where that pays and the client accepts it. Files with a hashed name
 * may be cached for a year, and their gzipped form stays in memory; the rest is asked for again.
 */
import { readFile, realpath, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import path from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { Refusal } from './replies';

const compress = promisify(gzip);

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
/**
 * The ^ binds to text alone; the other words match anywhere, as svg does in image/svg+xml.
 */
const gainsFromGzip = /^text|json|svg|ttf|otf|wasm/;
/** The bundler writes a hash of the content into these names. */
const hashedName = /[.-][0-9a-f]{16,}\.\w+$/;

async function fileInside(folder: string, relative: string): Promise<string | undefined> {
  try {
    const root = await realpath(folder);
    const file = await realpath(path.join(root, relative));
    // Both are real paths, so a link is judged by where it leads. The separator keeps siblings
    // out: with the root /a/web, the file /a/web-old/x does not start with /a/web/.
    return file.startsWith(root + path.sep) && (await stat(file)).isFile() ? file : undefined;
  } catch {
    return undefined;
  }
}

function decoded(pathname: string): string {
  try {
    return decodeURIComponent(pathname);
  } catch {
    throw new Refusal(400, 'The path cannot be read');
  }
}

/** The built web app. Its router makes pages of the paths that are no files. */
export function createWebApp(folder: string) {
  // Holds promises rather than buffers, so that requests arriving during a compression share it.
  const compressed = new Map<string, Promise<Buffer>>();

  function gzipped(file: string, content: Buffer): Promise<Buffer> {
    // Without a hash the content may change under the same name, and a kept copy would be stale.
    if (!hashedName.test(file)) return compress(content);
    const known = compressed.get(file) ?? compress(content);
    compressed.set(file, known);
    return known;
  }

  return async function serve(pathname: string, request: IncomingMessage, response: ServerResponse) {
    if (request.method !== 'GET' && request.method !== 'HEAD') throw new Refusal(404, 'No such endpoint');
    // /join-asta may be a page of the router, while a missing /gone.js gets a 404 instead of HTML.
    const isPage = path.extname(pathname) === '';
    const file =
      (await fileInside(folder, decoded(pathname))) ?? (isPage && (await fileInside(folder, 'index.html')));
    if (!file) throw new Refusal(404, isPage ? 'The web app is not built yet' : 'No such file');

    const contentType = contentTypes[path.extname(file)] ?? 'application/octet-stream';
    response.setHeader('Content-Type', contentType);
    response.setHeader(
      'Cache-Control',
      hashedName.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    const content = await readFile(file);
    if (!gainsFromGzip.test(contentType)) return response.end(content);

    // Set before the choice, so that the plain answer carries it too and a cache keeps the two
    // forms apart.
    response.setHeader('Vary', 'Accept-Encoding');
    if (!/\bgzip\b/.test(String(request.headers['accept-encoding']))) return response.end(content);
    response.setHeader('Content-Encoding', 'gzip');
    return response.end(await gzipped(file, content));
  };
}
