import { createHash } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { File } from './files';

const FOR_GOOD = 'max-age=31536000, immutable';

const TEXT = /^text\/|json|svg/;
/** Shorter texts fit into one packet as they are. */
const WORTH_PACKING = 1000;

const brotli = (body: Buffer, level: number) =>
  promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: level } });

/** The best first. Browsers take that only over https and from this machine. */
const PACKERS: Record<string, (body: Buffer) => Promise<Buffer>> = {
  br: (body) => brotli(body, 5),
  gzip: (body) => promisify(gzip)(body, { level: 9 }),
};

/** The texts that were packed last, by their tags. */
const packed = new Map<string, Promise<Buffer>>();
const MOST_PACKED = 500;

let repacking: Promise<unknown> = Promise.resolve();

/** Waits until all texts that were asked for so far are as small as they get. */
export const whenRepacked = () => repacking;

/** Sends a file in as few bytes as the browser can take, and none when it has the file already. */
export async function respond(response: ServerResponse, status: number, file: File | null): Promise<void> {
  if (response.headersSent) return void response.end();
  const { headers } = response.req;
  const plain = Buffer.isBuffer(file?.body) ? file.body : Buffer.from(file?.body ?? '');
  response.setHeader('content-type', file?.type ?? 'text/plain');
  if (status !== 200 || !file) {
    response.setHeader('cache-control', 'no-store');
    return send(response, status, plain);
  }

  const isText = TEXT.test(file.type);
  const packing = isText && plain.length >= WORTH_PACKING ? findPacking(headers['accept-encoding']) : undefined;
  const digest = createHash('sha1').update(plain).digest('base64url').slice(0, 16);
  // A text may be packed in several ways. Parts of music are kept only under a tag that stands for their very bytes.
  const tag = packing ? `W/"${digest}-${packing}"` : `"${digest}"`;
  response.setHeader('etag', tag);
  response.setHeader('cache-control', file.lasts ? FOR_GOOD : 'no-cache');
  if (isText) response.setHeader('vary', 'accept-encoding');
  else if (file.type.startsWith('image/')) response.setHeader('vary', 'accept');

  if (headers['if-none-match']?.includes(tag)) return void response.writeHead(304).end();
  if (!packing) return sendPart(response, plain);
  const body = await pack(plain, packing, tag);
  response.setHeader('content-encoding', packing);
  send(response, 200, body);
}

/** Whether a header like "gzip, br;q=0" asks for something. */
export const accepts = (header = '', name: string) =>
  header.split(',').some((entry) => entry.split(';')[0].trim() === name && !/;\s*q=0(\.0*)?\s*$/.test(entry));

const findPacking = (header?: string) => Object.keys(PACKERS).find((name) => accepts(header, name));

function pack(body: Buffer, packing: string, tag: string): Promise<Buffer> {
  const known = packed.get(tag);
  if (known) return known;
  if (packed.size > MOST_PACKED) packed.clear();
  const quick = PACKERS[packing](body);
  packed.set(tag, quick);
  // The highest level saves another eighth, but takes seconds: that is for all who ask later.
  if (packing === 'br') {
    const repack = async () => packed.set(tag, Promise.resolve(await brotli(body, 11)));
    repacking = repacking.then(repack).catch((error) => console.warn('A text stays large', error));
  }
  return quick;
}

/** Music is read while it plays, and from anywhere: browsers ask for a part of the file then. */
function sendPart(response: ServerResponse, body: Buffer): void {
  response.setHeader('accept-ranges', 'bytes');
  const [, from = '', to] = /^bytes=(\d+)-(\d*)$/.exec(response.req.headers.range ?? '') ?? [];
  const start = Number(from);
  const part = body.subarray(start, to ? Number(to) + 1 : undefined);
  const isPart = from && part.length;
  if (isPart) response.setHeader('content-range', `bytes ${start}-${start + part.length - 1}/${body.length}`);
  send(response, isPart ? 206 : 200, isPart ? part : body);
}

function send(response: ServerResponse, status: number, body: Buffer): void {
  response.writeHead(status, { 'content-length': body.length }).end(body);
}
