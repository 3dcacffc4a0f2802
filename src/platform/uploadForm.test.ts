import busboy from 'busboy';
import fs from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import os from 'node:os';
import path from 'node:path';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';

/*
 * The phone's way to send a form, on this computer's disk and network in place of the phone's.
 */
const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'upload-form-'));

// The factory runs when uploadForm.ts is first loaded further down, by which time folder has its
// value. longestPiece is declared later still, which works because readBytes touches it only
// during a test.
vi.mock('expo-file-system', () => {
  class File {
    path: string;
    constructor(...parts: string[]) {
      this.path = parts.join('/');
    }
    get exists() {
      return fs.existsSync(this.path);
    }
    /**
     * The flag wx makes create fail on a file that already exists instead of emptying it.
     */
    create = () => fs.writeFileSync(this.path, '', { flag: 'wx' });
    delete = () => fs.rmSync(this.path);
    open(mode: string) {
      const handle = fs.openSync(this.path, mode);
      return {
        close: () => fs.closeSync(handle),
        writeBytes: (bytes: Uint8Array) => void fs.writeSync(handle, bytes),
        readBytes: (length: number) => {
          // Records the length asked for, not the bytes that came back, so a single request for
          // the whole file would show even at its end.
          longestPiece = Math.max(longestPiece, length);
          const bytes = new Uint8Array(length);
          return bytes.subarray(0, fs.readSync(handle, bytes));
        },
      };
    }
    static async downloadFileAsync(url: string, to: File) {
      fs.writeFileSync(to.path, Buffer.from(await (await fetch(url)).arrayBuffer()));
      return to;
    }
    async upload(url: string, { headers }: { headers: Record<string, string> }) {
      return fetch(url, { method: 'POST', headers, body: fs.readFileSync(this.path) });
    }
  }
  return { File, FileMode: { ReadOnly: 'r', WriteOnly: 'w' }, Paths: { cache: folder } };
});

/**
 * The extension picks the phone's file rather than uploadForm.web.ts, and importActual passes over
 * any mock of it.
 */
const { postForm } = await vi.importActual<typeof import('@/platform/uploadForm')>('./uploadForm.ts');

let longestPiece = 0;
let parts: unknown[][] = [];
let status = 204;

const server = createServer((request, response) => {
  if (request.method === 'GET') return response.end(content);
  const form = busboy({ headers: request.headers });
  form.on('field', (name, value) => parts.push([name, value]));
  form.on('file', (name, file, { filename, mimeType }) => {
    const chunks: Buffer[] = [];
    file.on('data', chunk => chunks.push(chunk));
    file.on('end', () => parts.push([name, filename, mimeType, Buffer.concat(chunks)]));
  });
  // The answer waits until the whole form is parsed, so parts is complete once the client has its
  // status.
  form.on('close', () => response.writeHead(status).end());
  request.pipe(form);
});
const address = () => `http://localhost:${(server.address() as AddressInfo).port}/`;

beforeAll(() => new Promise<void>(resolve => server.listen(0, resolve)));
afterAll(() => {
  server.close();
  fs.rmSync(folder, { recursive: true });
});
beforeEach(() => {
  parts = [];
  status = 204;
});

const video = { uri: path.join(folder, 'video.mp4'), name: 'First "steps".mp4', type: 'video/mp4' };
/**
 * The bytes repeat only after 251 places (0, 7, 14, and at index 36 252 % 251 = 1), so pieces of a
 * round size that are lost or swapped change the content.
 */
const content = Buffer.from(Array.from({ length: 1_300_000 }, (_, index) => (index * 7) % 251));
fs.writeFileSync(video.uri, content);

test('sends the fields in their order, then the file, without holding the whole of it', async () => {
  const fields = {
    key: 'uploads/${filename}',
    policy: 'eyJ=',
    'x-amz-date': '20240101T000000Z',
    acl: 'private',
  };
  expect(await postForm(address(), fields, video)).toEqual({ status: 204 });
  expect(parts.slice(0, -1)).toEqual(Object.entries(fields));
  expect(parts.at(-1)?.slice(0, 3)).toEqual(['file', 'First %22steps%22.mp4', 'video/mp4']);
  expect(content.equals(parts.at(-1)?.[3] as Buffer)).toBe(true);
  expect(longestPiece).toBeLessThan(content.length);
});

test('a video that the service keeps is fetched first, and leaves nothing behind', async () => {
  await postForm(address(), {}, { ...video, uri: `${address()}kept.mp4` });
  expect(content.equals(parts[0]?.[3] as Buffer)).toBe(true);
  // Paths.cache is this same folder, so a fetched copy that was not deleted would be listed beside
  // video.mp4.
  expect(fs.readdirSync(folder)).toEqual(['video.mp4']);
});

test('a refusal, a dead connection and a missing file reject, and leave nothing behind', async () => {
  status = 403;
  await expect(postForm(address(), {}, video)).rejects.toThrow('403');
  await expect(postForm('http://localhost:9/', {}, video)).rejects.toThrow();
  await expect(postForm(address(), {}, { ...video, uri: `${folder}/gone.mp4` })).rejects.toThrow();
  expect(fs.readdirSync(folder)).toEqual(['video.mp4']);
});
