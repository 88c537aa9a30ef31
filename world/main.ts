// npm start: the world on this machine, and the address to play in it.
import { existsSync, readFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { setSources } from '@/engine/time/sources';
import { playFolder, root } from '../tools/setup.mjs';
import { startWorld } from '.';
import { handle } from './assets';
import { fileStore, ownFile } from './http/fileStore';
import { findFreePort, serve } from './http/serve';

const HELP = `npm start -- [--port 8080] [--host 0.0.0.0] [--new] [--debug]
  --port   where to listen
  --host   0.0.0.0 lets phones in the same network play, too
  --new    begins a new world; the saved one is set aside
  --debug  plays the debug edition, whose button 試 opens the operators' page`;

function fail(text: string): never {
  console.error(text);
  process.exit(1);
}

function readOptions() {
  try {
    const { values } = parseArgs({
      options: {
        port: { type: 'string', default: process.env.PORT ?? '8080' },
        host: { type: 'string', default: '127.0.0.1' },
        new: { type: 'boolean', default: false },
        debug: { type: 'boolean', default: false },
        help: { type: 'boolean', default: false },
      },
    });
    return values;
  } catch (fault) {
    return fail(`${(fault as Error).message}\n${HELP}`);
  }
}

const { port, host, new: anew, debug, help } = readOptions();
if (!(Number(port) >= 0 && Number(port) < 65536)) fail(`${port} is no port.\n${HELP}`);
if (help) {
  console.log(HELP);
  process.exit();
}

const mark = `${playFolder}/build.json`;
if (!existsSync(mark)) fail('The client is not built yet: npm start');
const build = JSON.parse(readFileSync(mark, 'utf8'));

// The world keeps the time of this machine, which goes on while that sleeps.
setSources({ now: () => Date.now() });

const usual = `${root}.cache/world/save.json`;
const file = await ownFile(usual);
if (file !== usual) console.log(`Another world of this folder is running. This one has its own save: ${file}`);
const store = fileStore(file, console.error);
if (anew) await store.setAside('A new world begins.');
const versions = { game: build.version, engine: build.libversion };
const world = await startWorld({ now: Date.now(), runs: true, versions, store, everyday: true });
world.operator.edition.debugPlatform = debug;

// Each of them may come several times: a terminal tells all its processes, and those above this one hand it on.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => world.stop().then(() => process.exit()));

const { url } = await serve(world, { port: Number(port), host, dist: playFolder, draw: handle }).catch(
  async (fault) => {
    if (fault.code === 'EADDRINUSE') {
      fail(`Port ${port} is in use. Another one: npm start -- --port ${await findFreePort(Number(port) + 1, host)}`);
    }
    return fail(`The world can't listen on ${host}:${port}: ${fault.message}`);
  },
);
console.log(url);
