import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { copyFileSync, mkdirSync, mkdtempSync, readdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { WebSocket } from 'ws';
import { playFolder, root } from '../tools/setup.mjs';
import { Client } from './game/Client';

const [PILLS, PILL] = [201002, 32000001];

/** These find their folder by their own place. */
const OWN = ['tools/run.mjs', 'tools/setup.mjs', 'world/main.ts'];

/** A folder with everything from this one but its build and its saves. */
function makeFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'evening-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const build = join(folder, relative(root, playFolder));
  for (const made of [build, join(folder, 'tools'), join(folder, 'world')]) mkdirSync(made, { recursive: true });
  writeFileSync(join(build, 'build.json'), '{ "version": "1.0.0", "libversion": "1.0.0" }');
  const inside = ['tools', 'world'].flatMap((name) => readdirSync(join(root, name)).map((file) => `${name}/${file}`));
  for (const name of ['node_modules', 'package.json', 'src', 'tsconfig.json', ...inside]) {
    const put = OWN.includes(name) ? copyFileSync : symlinkSync;
    put(join(root, name), join(folder, name));
  }
  return folder;
}

/** Starts the game as `npm start` does, and logs a player in. */
async function begin(folder: string) {
  // A group of its own, as a terminal gives each command.
  const game = spawn(process.execPath, ['tools/run.mjs', 'world/main.ts', '--port', '0'], {
    cwd: folder,
    detached: true,
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  onTestFinished(() => void (game.exitCode ?? tellAll(game, 'SIGKILL')));
  let printed = '';
  for (const stream of [game.stdout, game.stderr]) stream.on('data', (text) => (printed += text));
  await Promise.race([once(game.stdout, 'data'), once(game, 'close')]);
  expect(printed).toMatch(/^http/m);
  const [url] = printed.match(/^http.*/m)!;
  const token = async (account: string) => {
    const answer = await fetch(`${url}console/sign-in?account=${account}`, { method: 'POST' });
    return (await answer.json()).token;
  };
  const client = await new Client({ operator: { token } }, new WebSocket(url.replace('http', 'ws'))).login();
  /** Ctrl+C */
  const end = async () => {
    tellAll(game, 'SIGINT');
    expect(await once(game, 'close'), printed).toEqual([0, null]);
  };
  return { client, end };
}

const tellAll = (game: ChildProcess, signal: NodeJS.Signals) => process.kill(-game.pid!, signal);

it('ends with Ctrl+C when it has saved, and goes on from there', async () => {
  const folder = makeFolder();
  const first = await begin(folder);
  await first.client.call('shopRO', 'buy', PILLS, 50);
  await first.end();
  const { client, end } = await begin(folder);
  const { items } = client.last(1008);
  expect(items.filter(({ templateId }: { templateId: number }) => templateId === PILL)).toMatchObject([{ num: 50 }]);
  await end();
});
