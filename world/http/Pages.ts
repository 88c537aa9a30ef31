import { createHash } from 'node:crypto';
import { statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { sourceDigest } from '../../tools/digest';
import { versionLine } from '../../tools/versionLine';
import type { Edition } from '../../unversion/edition';
import type { Taste } from '../assets/encodings';
import type { World } from '../game/World';
import { sheetFiles } from '../sheets';
import { Console } from './Console';
import { type File, readWithin } from './files';
import { accepts, respond } from './respond';
import { shellFile } from './shell';
import { isOwnPage } from './visitors';

/** No request is longer. */
const LONGEST = 1 << 20;

export interface PageOptions {
  /** The built client. */
  dist: string;
  /** Draws what the client asks for; null for a path that can be no picture. */
  draw?: (path: string, taste: Taste) => Promise<File | null>;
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
  /** Sheets and drawings are read when the world starts. Some of them follow from the client's code. */
  private readonly sources = sourceDigest(['world', 'src', 'public']);

  /** By the first folder of the path. */
  private readonly routes: Record<string, Route> = {
    '': () => shellFile('index.html'),
    shell: ({ path }) => shellFile(path),
    app: (request) => this.packageFile(request),
    assets: (request) => this.stampedFile(request),
    console: (request) => this.console(request),
  };

  constructor(
    private readonly world: World,
    private readonly options: PageOptions,
  ) {
    this.desk = new Console(world);
    this.built = world.versions.game;
    world.operator.stamp = () => this.stamp();
  }

  async answer(message: IncomingMessage, response: ServerResponse) {
    try {
      await this.find(message, response);
    } catch (fault) {
      // A path that can't be decoded is the sender's mistake.
      const status = fault instanceof URIError ? 400 : 500;
      if (status === 500) this.world.log(`${message.method} ${message.url?.replace(/\?.*/s, '')} failed: ${fault}`);
      await respond(response, status, null);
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
    if (official) {
      response.setHeader('date', new Date(this.world.clock.now()).toUTCString());
      return respond(response, official.status, official);
    }

    const [, folder, path] = decodeURIComponent(pathname).match(/^\/([^/]*)\/?(.*)$/s)!;
    if (message.method === 'POST' && !isOwnPage(message)) return respond(response, 403, null);
    if (folder === 'console' && path === 'log') return this.sendLog(response);
    const file = Object.hasOwn(this.routes, folder) ? await this.routes[folder]({ path, query, host, message }) : null;
    await respond(response, file ? 200 : 404, file);
  }

  /** Changes with all that a file of the asset base could change with, and while the console holds files back. */
  private stamp(): string {
    const builtAt = statSync(join(this.options.dist, 'build.json'), { throwIfNoEntry: false })?.mtimeMs;
    const parts = [this.sources, builtAt, ...this.world.faults.files];
    return createHash('sha1').update(parts.join()).digest('hex').slice(0, 8);
  }

  /** The client puts the entry data's stamp behind each address, so that what comes under the present one lasts. */
  private async stampedFile(request: Request): Promise<File | null> {
    const [, name = ''] = /^[\w.-]+\/(config[\w.]*\.json)$/.exec(request.path) ?? [];
    const sheets = Object.hasOwn(sheetFiles, name) && sheetFiles[name]();
    if (sheets) await this.world.faults.holdFile(request.path);
    const file: File | null = sheets ? { type: 'application/json', body: sheets } : await this.asset(request);
    return file && { ...file, lasts: file.lasts !== false && request.query.has(this.stamp()) };
  }

  /** The app's package, as a phone has it, with the settings of this world. */
  private packageFile(request: Request) {
    const { path, host } = request;
    if (path === 'shell.js') return shellFile('attach.js');
    const [, edition] = path.match(/^unversion\/(android|ios)\.js$/) ?? [];
    if (!edition) return this.asset(request);
    const settings = this.world.operator.editionFor(edition as Edition['name'], host);
    // A mini-game's platform is in the page before the game is.
    const body = `window.edition = ${JSON.stringify(settings)};\nif (top.phone) top.phone.addPlatform(window);`;
    return { type: 'text/javascript', body };
  }

  /** A file of the build, else a drawing. There is one build; the folders of all other versions show it under their names. */
  private async asset({ path, message }: Request): Promise<File | null> {
    const { versions, operator, faults } = this.world;
    await faults.holdFile(path);
    const [, version = '', rest] = path.match(/^([^/]+)(\/.*)$/s) ?? [];
    const known = version === versions.game || operator.servers.some(({ cdn }) => cdn === version);
    const { dist, draw } = this.options;
    const taste = accepts(message.headers.accept, 'image/webp') ? 'webp' : 'ending';
    const file = (await readWithin(dist, known ? this.built + rest : path)) ?? (await draw?.(path, taste)) ?? null;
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
