/*
 * Answers GET and HEAD requests from the built app's folder, compressed as the browser accepts it.
 * An address becomes a path, the path an entry in a shared map, and the entry a body in one
 * encoding; whatever has no file goes to the next handler. Preparing fills the same map
 * beforehand, so the first visitor need not wait for brotli.
 */
import { createHash } from 'node:crypto';
import { readFile, readdir, stat } from 'node:fs/promises';
import { extname, join, normalize, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import { createMiddleware } from 'hono/factory';

const folder = resolve('dist');

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
};
/**
 * The image formats and woff2 that are missing here are compressed already.
 */
const compressible = new Set(['.html', '.js', '.css', '.json', '.svg', '.ttf', '.otf', '.ico']);

const encoders = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, {
      params: { [constants.BROTLI_PARAM_QUALITY]: 9, [constants.BROTLI_PARAM_SIZE_HINT]: content.length },
    }),
  gzip: (content: Buffer) => promisify(gzip)(content, { level: 9 }),
  identity: (content: Buffer) => Promise.resolve(content),
};
type Encoding = keyof typeof encoders;

interface AppFile {
  modified: number;
  etag: string;
  content: Buffer;
  /** Each form is made once, when it is first asked for. */
  encoded: Partial<Record<Encoding, Promise<Buffer>>>;
}

/**
 * Keyed by full path; an entry holds as long as the file's modification time stays the same.
 */
const files = new Map<string, AppFile>();

async function load(path: string) {
  const found = await stat(path).catch(() => undefined);
  if (!found?.isFile()) return undefined;
  const known = files.get(path);
  if (known?.modified === found.mtimeMs) return known;
  const content = await readFile(path);
  // 22 characters of base64url carry 132 bits of the hash, plenty to tell versions apart.
  const etag = createHash('sha256').update(content).digest('base64url').slice(0, 22);
  // A changed file gets a whole new entry, so compressed forms of the old content go with it.
  const file: AppFile = { modified: found.mtimeMs, etag, content, encoded: {} };
  files.set(path, file);
  return file;
}

/** The file of an address inside the app's folder; an address without a file name is a screen of the app. */
function fileOf(address: string) {
  try {
    // Decoding comes first, so that encoded dots are resolved too. At the root they lead no
    // higher: /a/%2e%2e/../x.js becomes /x.js.
    const path = normalize(decodeURIComponent(address));
    if (path.includes('\0')) return undefined;
    return join(folder, extname(path) === '' ? 'index.html' : path);
  } catch {
    // Malformed escapes such as %zz make the decoding throw; they count as no file.
    return undefined;
  }
}

/**
 * Brotli wins where both are named; without the header the content goes out as it is.
 */
const acceptedEncoding = (header = ''): Encoding =>
  /\bbr\b/.test(header) ? 'br' : /\bgzip\b/.test(header) ? 'gzip' : 'identity';

/**
 * The promise is stored, not its result, so requests that arrive during the compression share one
 * run.
 */
const encode = (file: AppFile, encoding: Encoding) =>
  (file.encoded[encoding] ??= encoders[encoding](file.content));

/** Compresses the scripts ahead of the first visitor. */
export async function prepareAppFiles() {
  // Without a built folder the list is empty and nothing is prepared.
  const names = await readdir(folder, { recursive: true }).catch(() => []);
  for (const name of names.filter((one) => extname(one) === '.js')) {
    const file = await load(join(folder, name));
    if (file) await encode(file, 'br');
  }
}

// React Native draws with styles that it writes into the page.
const policy = [
  "default-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob: https:",
  "font-src 'self' data:",
  "frame-src 'self' https:",
  "object-src 'none'",
  "base-uri 'self'",
  "form-action 'self'",
  "frame-ancestors 'self'",
].join('; ');

/** Serves the built app as a real web server would: small, and cached for good where the name holds a hash. */
export const appFiles = createMiddleware(async (c, next) => {
  const path = c.req.method === 'GET' || c.req.method === 'HEAD' ? fileOf(c.req.path) : undefined;
  // The separator matters: without it a neighbouring folder such as dist-old would pass as well.
  const file = path?.startsWith(folder + sep) ? await load(path) : undefined;
  if (!path || !file) return next();

  const extension = extname(path);
  const encoding = compressible.has(extension)
    ? acceptedEncoding(c.req.header('accept-encoding'))
    : 'identity';
  // The encoding is part of the tag, since each form has different bytes.
  const etag = `"${file.etag}-${encoding}"`;
  // A name with 32 hex digits before a dot is cached for a year; others are checked by their tag
  // each time.
  const headers = {
    'content-type': types[extension] ?? 'application/octet-stream',
    'cache-control': /[.-][\da-f]{32}\./.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    vary: 'accept-encoding',
    etag,
    ...(extension === '.html' && { 'content-security-policy': policy }),
  };
  if (c.req.header('if-none-match') === etag) return c.body(null, 304, headers);

  const body = await encode(file, encoding);
  return c.body(new Uint8Array(body), 200, {
    ...headers,
    ...(encoding !== 'identity' && { 'content-encoding': encoding }),
    'content-length': String(body.length),
  });
});
