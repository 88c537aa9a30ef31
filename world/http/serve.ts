import { createServer, type IncomingMessage, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { type ServerOptions, WebSocketServer } from 'ws';
import type { Frame } from '../game/framing';
import type { World } from '../game/World';
import { gmFile } from './gmPages';
import { addressOf, type PageOptions, Pages } from './Pages';
import { respond } from './respond';
import { isOwnHost, isOwnPage } from './visitors';

/** No call of a client is longer. */
const LONGEST = 1 << 20;

export interface ServeOptions extends PageOptions {
  port?: number;
  /** Other machines reach the world only when this is not the machine itself. */
  host?: string;
}

export interface Served {
  url: string;
  close(): Promise<void>;
}

/** Opens the world to browsers: its pages, the operator's addresses, the assets and the game server, on one port. */
export async function serve(world: World, options: ServeOptions): Promise<Served> {
  const { port = 0, host = '127.0.0.1' } = options;
  const pages = new Pages(world, options);
  const server = createSite(host, (message, response) => pages.answer(message, response));
  const ownPort = () => (server.address() as AddressInfo).port;
  const gate: ServerOptions = {
    maxPayload: LONGEST,
    verifyClient: ({ req }: { req: IncomingMessage }) => isOwnHost(req, host) && isOwnPage(req, ownPort()),
  };
  const sockets = letIn(world, new WebSocketServer({ ...gate, server }));
  await new Promise<void>((done, fail) => {
    // The socket server passes on the errors of the server below it.
    sockets.once('error', fail);
    server.listen(port, host, done);
  });
  const older = await openOlderServers(world, { ...gate, host });
  const gm = await openGmSite(port && port + 1, host);
  world.operator.gmPort = (gm.address() as AddressInfo).port;

  return {
    url: `http://${nameOf(host)}:${ownPort()}/`,
    async close() {
      for (const { clients } of [sockets, ...older]) for (const socket of clients) socket.terminate();
      for (const other of older) other.close();
      for (const site of [server, gm]) {
        site.closeAllConnections();
        await new Promise((done) => site.close(done));
      }
    },
  };
}

function createSite(host: string, answer: RequestListener): Server {
  return createServer((message, response) =>
    isOwnHost(message, host) ? answer(message, response) : respond(response, 403, null),
  );
}

/** Connects the world with whoever opens a socket. With a version, that is what the clients are greeted with. */
function letIn(world: World, sockets: WebSocketServer, version?: string): WebSocketServer {
  return sockets.on('connection', (socket, message) => {
    const wire = { send: (frame: Frame) => socket.send(frame), close: () => socket.close() };
    const connection = world.accept(wire, addressOf(message), version);
    socket.on('message', (data: Buffer, binary) =>
      connection?.receive(binary ? new Uint8Array(data) : data.toString()),
    );
    socket.on('close', () => connection?.lost());
    socket.on('error', () => connection?.lost());
  });
}

/** A server of another game version has a port of its own, since the version comes before the login. */
async function openOlderServers(world: World, options: ServerOptions): Promise<WebSocketServer[]> {
  const versions = new Set(world.operator.servers.flatMap(({ cdn }) => cdn ?? []));
  return Promise.all(
    [...versions].map(async (version) => {
      const sockets = letIn(world, new WebSocketServer({ ...options, port: 0 }), version);
      await new Promise((done) => sockets.once('listening', done));
      world.operator.ports.set(version, (sockets.address() as AddressInfo).port);
      return sockets;
    }),
  );
}

/** The operators' site has an origin of its own, as a real one has: on the port that is wished for, or else on any. */
async function openGmSite(port: number, host: string): Promise<Server> {
  const site = createSite(host, ({ url = '' }, response) =>
    gmFile(url.replace(/\?.*/s, '')).then(
      (file) => respond(response, file ? 200 : 404, file),
      () => respond(response, 500, null),
    ),
  );
  try {
    await new Promise<void>((done, fail) => site.once('error', fail).listen(port, host, done));
    return site;
  } catch (fault) {
    if (!port) throw fault;
    return openGmSite(0, host);
  }
}

/** The first port from this one on that nobody listens on. */
export async function findFreePort(port: number, host: string): Promise<number> {
  const site = createServer();
  const isFree = await new Promise((done) =>
    site.once('error', () => done(false)).listen(port, host, () => done(true)),
  );
  site.close();
  return isFree ? port : findFreePort(port + 1, host);
}

/** What to type into a browser; for a world that is open to the network, on a phone as well. */
function nameOf(host: string): string {
  if (host === '127.0.0.1') return 'localhost';
  if (host !== '0.0.0.0') return host;
  const outside = Object.values(networkInterfaces()).flatMap((addresses) => addresses ?? []);
  return outside.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';
}
