import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { decodeSegment } from '../paths';
import { type Answer, content } from './route';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** A file of the built web app. A path without a file ending is one of its screens. */
export async function serveFolder(folder: string, path: string): Promise<Answer> {
  // Normalised from the root, ".." cannot leave the folder.
  const file = join(folder, normalize(`/${decodeSegment(path)}`));
  const isScreen = !/\.[a-z]\w*$/i.test(path);
  const wanted = isScreen ? join(folder, 'index.html') : file;
  const isThere = await stat(wanted).then(
    (found) => found.isFile(),
    () => false,
  );
  if (!isThere) return { status: 404 };
  return content(TYPES[extname(wanted)] ?? 'application/octet-stream', await readFile(wanted));
}
