import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { WebSocketServer } from 'ws';
import type { Frame } from '../game/framing';
import type { World } from '../game/World';
import { sheetsAsJson } from '../sheets';
import { Console } from './Console';
import { type File, readWithin } from './files';
import { entryPage, shellFile } from './shell';

/** No call and no request of a client is longer. */
const LONGEST = 1 << 20;

export interface ServeOptions {
  port?: number;
  /** Other machines reach the world only when this is not the machine itself. */
  host?: string;
  /** The built client. */
  dist: string;
  /** Draws what the client asks for; null for a path that can be no picture. */
  draw?: (path: string) => Promise<File | null>;
}

export interface Served {
  url: string;
  close(): Promise<void>;
}

type Route = (request: Incoming) => Promise<File | null> | File | null;

interface Incoming {
  path: string;
  query: URLSearchParams;
  host: string;
  message: IncomingMessage;
}

const json = (value: unknown): File => ({ type: 'application/json', body: JSON.stringify(value) });

/** Opens the world to browsers: its pages, the operator's addresses, the assets and the game server, on one port. */
export async function serve(world: World, { port = 0, host = '127.0.0.1', dist, draw }: ServeOptions): Promise<Served> {
  const desk = new Console(world);
  const built = world.versions.game;

  /** There is one build; the folders of all other versions show the same. */
  function readBuild(path: string) {
    const [, version, rest] = path.match(/^([^/]+)(\/.*)$/s) ?? [];
    const known = version === world.versions.game || world.operator.servers.some(({ cdn }) => cdn === version);
    return readWithin(dist, known ? built + rest : path);
  }

  /** By the first folder of the path. */
  const routes: Record<string, Route> = {
    '': () => shellFile('index.html'),
    shell: ({ path }) => shellFile(path),

    /** The app's package, as a phone has it: start pages with the settings of this world. */
    async app({ path, host }) {
      if (path === 'shell.js') return shellFile('attach.js');
      const [, edition] = path.match(/^unversion\/(android|ios)\.js$/) ?? [];
      if (!edition) return (await readBuild(path)) ?? (await entryPage(path)) ?? (await draw?.(path)) ?? null;
      const settings = world.operator.editionFor(edition as 'android' | 'ios', host);
      return { type: 'text/javascript', body: `window.edition = ${JSON.stringify(settings)};` };
    },

    async assets({ path }) {
      if (/^[\w.-]+\/config\.json$/.test(path)) return { type: 'application/json', body: sheetsAsJson() };
      return (await readBuild(path)) ?? (await draw?.(path)) ?? null;
    },

    async console({ path, query, message }) {
      if (message.method !== 'POST') return path === 'state' ? json(desk.state) : null;
      const account = query.get('account') ?? '';
      if (path === 'sign-in') return json({ token: await world.operator.token(account) });
      if (path !== 'press') return null;
      const { group, name, value } = JSON.parse(await readBody(message));
      return json(await desk.press(String(group), String(name), String(value ?? '')));
    },
  };

  async function answer(message: IncomingMessage, response: ServerResponse) {
    const host = message.headers.host ?? '';
    const url = new URL(message.url ?? '/', 'http://world');
    const query = url.searchParams;
    const address = addressOf(message);
    const request = { path: url.pathname, query, rawQuery: url.search.slice(1), host, address };
    const official = await world.operator.answer(request);
    if (official) return respond(response, official.status, official);

    const [, folder, path] = decodeURIComponent(url.pathname).match(/^\/([^/]*)\/?(.*)$/s)!;
    if (message.method === 'POST' && !isOwnPage(message)) return respond(response, 403, null);
    if (folder === 'console' && path === 'log') return sendLog(response);
    const file = Object.hasOwn(routes, folder) ? await routes[folder]({ path, query, host, message }) : null;
    respond(response, file ? 200 : 404, file);
  }

  /** Keeps the page told of every new line. */
  function sendLog(response: ServerResponse) {
    response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    const send = (line: string) => response.write(`data: ${JSON.stringify(line)}\n\n`);
    for (const line of world.lines) send(line);
    world.listeners.add(send);
    response.on('close', () => world.listeners.delete(send));
  }

  const server = createServer((message, response) => {
    answer(message, response).catch((fault) => {
      if (!(fault instanceof URIError)) world.log(`${message.method} ${pathOf(message)} failed: ${fault}`);
      respond(response, fault instanceof URIError ? 400 : 500, null);
    });
  });

  /** A game server's sockets; with a version, they greet their clients with it. */
  function listen(sockets: WebSocketServer, version?: string) {
    sockets.on('connection', (socket, message) => {
      const wire = { send: (frame: Frame) => socket.send(frame), close: () => socket.close() };
      const connection = world.accept(wire, addressOf(message), version);
      socket.on('message', (data: Buffer, binary) =>
        connection?.receive(binary ? new Uint8Array(data) : data.toString()),
      );
      socket.on('close', () => connection?.lost());
      socket.on('error', () => connection?.lost());
    });
    return sockets;
  }
  const sockets = [listen(new WebSocketServer({ server, maxPayload: LONGEST }))];

  await new Promise<void>((done, fail) => {
    server.once('error', fail);
    // The socket server passes on the errors of the server below it.
    sockets[0].once('error', fail);
    server.listen(port, host, done);
  });

  for (const { cdn } of world.operator.servers) {
    if (!cdn) continue;
    const older = listen(new WebSocketServer({ port: 0, host, maxPayload: LONGEST }), cdn);
    await new Promise((done) => older.once('listening', done));
    world.operator.ports.set(cdn, (older.address() as AddressInfo).port);
    sockets.push(older);
  }

  return {
    url: `http://${nameOf(host)}:${(server.address() as AddressInfo).port}/`,
    async close() {
      for (const { clients } of sockets) for (const socket of clients) socket.terminate();
      for (const older of sockets.slice(1)) older.close();
      server.closeAllConnections();
      await new Promise((done) => server.close(done));
    },
  };
}

function respond(response: ServerResponse, status: number, file: File | null) {
  if (response.headersSent) return response.end();
  response.writeHead(status, { 'content-type': file?.type ?? 'text/plain', 'cache-control': 'no-cache' });
  response.end(file?.body);
}

/** What to type into a browser; for a world that is open to the network, on a phone as well. */
function nameOf(host: string): string {
  if (host === '127.0.0.1') return 'localhost';
  if (host !== '0.0.0.0') return host;
  const outside = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  return outside.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';
}

const pathOf = (message: IncomingMessage) => (message.url ?? '/').replace(/\?.*/s, '');

const addressOf = (message: IncomingMessage) => (message.socket.remoteAddress ?? '').replace(/^::ffff:/, '');

/** Another site that is open in the same browser has no say here. */
const isOwnPage = ({ headers }: IncomingMessage) => !headers.origin || headers.origin === `http://${headers.host}`;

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
