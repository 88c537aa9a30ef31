import type { IncomingMessage, ServerResponse } from 'node:http';
import { versionLine } from '../../tools/versionLine';
import type { Edition } from '../../unversion/edition';
import type { World } from '../game/World';
import { sheetsAsJson } from '../sheets';
import { Console } from './Console';
import { type File, readWithin } from './files';
import { shellFile } from './shell';
import { isOwnPage } from './visitors';

/** No request is longer. */
const LONGEST = 1 << 20;

export interface PageOptions {
  /** The built client. */
  dist: string;
  /** Draws what the client asks for; null for a path that can be no picture. */
  draw?: (path: string) => Promise<File | null>;
}

interface Request {
  path: string;
  query: URLSearchParams;
  host: string;
  message: IncomingMessage;
}

type Route = (request: Request) => Promise<File | null> | File | null;

const json = (value: unknown): File => ({ type: 'application/json', body: JSON.stringify(value) });

/** Everything that a browser fetches from the world. */
export class Pages {
  private readonly desk: Console;
  private readonly built: string;

  /** By the first folder of the path. */
  private readonly routes: Record<string, Route> = {
    '': () => shellFile('index.html'),
    shell: ({ path }) => shellFile(path),
    app: ({ path, host }) => this.packageFile(path, host),
    assets: ({ path }) =>
      /^[\w.-]+\/config\.json$/.test(path) ? { type: 'application/json', body: sheetsAsJson() } : this.asset(path),
    console: (request) => this.console(request),
  };

  constructor(
    private readonly world: World,
    private readonly options: PageOptions,
  ) {
    this.desk = new Console(world);
    this.built = world.versions.game;
  }

  async answer(message: IncomingMessage, response: ServerResponse) {
    try {
      await this.find(message, response);
    } catch (fault) {
      // A path that can't be decoded is the sender's mistake.
      const status = fault instanceof URIError ? 400 : 500;
      if (status === 500) this.world.log(`${message.method} ${message.url?.replace(/\?.*/s, '')} failed: ${fault}`);
      respond(response, status, null);
    }
  }

  private async find(message: IncomingMessage, response: ServerResponse) {
    const host = message.headers.host ?? '';
    const { pathname, searchParams: query, search } = new URL(message.url ?? '/', 'http://world');
    const address = addressOf(message);
    const official = await this.world.operator.answer({
      path: pathname,
      query,
      rawQuery: search.slice(1),
      host,
      address,
    });
    if (official) return respond(response, official.status, official);

    const [, folder, path] = decodeURIComponent(pathname).match(/^\/([^/]*)\/?(.*)$/s)!;
    if (message.method === 'POST' && !isOwnPage(message)) return respond(response, 403, null);
    if (folder === 'console' && path === 'log') return this.sendLog(response);
    const file = Object.hasOwn(this.routes, folder) ? await this.routes[folder]({ path, query, host, message }) : null;
    respond(response, file ? 200 : 404, file);
  }

  /** The app's package, as a phone has it, with the settings of this world. */
  private packageFile(path: string, host: string) {
    if (path === 'shell.js') return shellFile('attach.js');
    const [, edition] = path.match(/^unversion\/(android|ios)\.js$/) ?? [];
    if (!edition) return this.asset(path);
    const settings = this.world.operator.editionFor(edition as Edition['name'], host);
    // A mini-game's platform is in the page before the game is.
    const body = `window.edition = ${JSON.stringify(settings)};\ntop.phone?.addPlatform(window);`;
    return { type: 'text/javascript', body };
  }

  /** A file of the build, else a drawing. There is one build; the folders of all other versions show it under their names. */
  private async asset(path: string): Promise<File | null> {
    const { versions, operator, faults } = this.world;
    await faults.holdFile(path);
    const [, version = '', rest] = path.match(/^([^/]+)(\/.*)$/s) ?? [];
    const known = version === versions.game || operator.servers.some(({ cdn }) => cdn === version);
    const { dist, draw } = this.options;
    const file = (await readWithin(dist, known ? this.built + rest : path)) ?? (await draw?.(path)) ?? null;
    if (!file || !known || rest !== '/zem.max.js') return file;
    return { ...file, body: String(file.body).replace(versionLine(this.built), () => versionLine(version)) };
  }

  private async console({ path, query, message }: Request): Promise<File | null> {
    if (message.method !== 'POST') return path === 'state' ? json(this.desk.state) : null;
    if (path === 'sign-in') return json({ token: await this.world.operator.token(query.get('account') ?? '') });
    if (path !== 'press') return null;
    const { group, name, value } = JSON.parse(await readBody(message));
    return json(await this.desk.press(String(group), String(name), String(value ?? '')));
  }

  /** Keeps the console told of every new line. */
  private sendLog(response: ServerResponse) {
    const { lines, listeners } = this.world;
    response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    const send = (line: string) => response.write(`data: ${JSON.stringify(line)}\n\n`);
    for (const line of lines) send(line);
    listeners.add(send);
    response.on('close', () => listeners.delete(send));
  }
}

export const addressOf = (message: IncomingMessage) => (message.socket.remoteAddress ?? '').replace(/^::ffff:/, '');

/** Music is read while it plays, and from anywhere: browsers ask for a part of the file then. */
export function respond(response: ServerResponse, status: number, file: File | null) {
  if (response.headersSent) return response.end();
  const body = typeof file?.body === 'string' ? Buffer.from(file.body) : (file?.body ?? Buffer.alloc(0));
  const headers = { 'content-type': file?.type ?? 'text/plain', 'cache-control': 'no-cache', 'accept-ranges': 'bytes' };
  const [, from = '', to] = /^bytes=(\d+)-(\d*)$/.exec(response.req.headers.range ?? '') ?? [];
  const start = Number(from);
  if (status !== 200 || !from || start >= body.length) {
    response.writeHead(status, { ...headers, 'content-length': body.length });
    return response.end(body);
  }
  const part = body.subarray(start, to ? Number(to) + 1 : undefined);
  const place = `bytes ${start}-${start + part.length - 1}/${body.length}`;
  response.writeHead(206, { ...headers, 'content-length': part.length, 'content-range': place });
  response.end(part);
}

async function readBody(message: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of message) {
    length += part.length;
    if (length > LONGEST) throw new Error('too long');
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
}
