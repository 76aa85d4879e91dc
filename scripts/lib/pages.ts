/*
 * Makes a request listener that serves built web pages and their files from several folders. The
 * root address gives the phone frame, a folder's name gives its index.html, and any other path is
 * looked up as a file in the folders. What matches nothing gets a 404, and an error raised on the
 * way a 500 with its text.
 */
import fs from 'node:fs';
import type { RequestListener, ServerResponse } from 'node:http';
import path from 'node:path';

const contentTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.gif': 'image/gif',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
};

function sendFile(response: ServerResponse, file: string) {
  const extension = path.extname(file);
  response.writeHead(200, {
    'Content-Type': contentTypes[extension] ?? 'application/octet-stream',
    // Everything but the pages carries a hash in its name.
    'Cache-Control': extension === '.html' ? 'no-store' : 'max-age=86400',
  });
  fs.createReadStream(file).pipe(response);
}

function fileIn(folder: string, address: string) {
  const file = path.join(folder, decodeURIComponent(address));
  // The join has already resolved any "..", so the prefix shows whether the file still lies in the
  // folder. The separator keeps "/dist/web-old" from passing for "/dist/web". Folders and missing
  // files give undefined.
  return file.startsWith(folder + path.sep) && fs.statSync(file, { throwIfNoEntry: false })?.isFile()
    ? file
    : undefined;
}

/** Serves each built page under "/" + its name, and at "/" the app in a phone's frame. */
export function servePages(
  folders: Record<string, string>,
  beforePage?: (name: string) => Promise<void> | undefined,
): RequestListener {
  return async (request, response) => {
    try {
      const { pathname } = new URL(request.url ?? '/', 'http://localhost');
      if (pathname === '/') return sendFile(response, path.join(__dirname, 'phone.html'));

      const page = pathname.slice(1);
      // Looks at own keys alone, so "/constructor" is not taken for a page.
      if (Object.hasOwn(folders, page)) {
        // Awaited before the file is read, so a caller can use it to bring the page up to date.
        await beforePage?.(page);
        return sendFile(response, path.join(folders[page], 'index.html'));
      }

      // The folders are asked in their given order, and the first that has the file wins.
      const file = Object.values(folders)
        .map(folder => fileIn(folder, pathname))
        .find(Boolean);
      if (file) return sendFile(response, file);
      response.writeHead(404).end();
    } catch (error) {
      response.writeHead(500, { 'Content-Type': 'text/plain; charset=utf-8' }).end(String(error));
    }
  };
}
