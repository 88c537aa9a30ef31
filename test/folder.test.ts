// The game from a plain folder, as an operator's file server has it: built scripts, and the files that `npm run assets` lists.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { Phone } from '../bench/start/Phone';
import { serveBuild } from '../bench/start/serveBuild';
import { buildOnce } from '../tools/buildOnce';
import { readLayouts } from '../tools/layouts';
import { entryFor, listAssets } from '../world/assets/list';
import { writeAssets } from '../world/assets/write';
import { readWithin } from '../world/http/files';

it('finds there all that it asks for until the player stands in his scene', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'folder-'));
  const built = await buildOnce();
  const list = new Set(listAssets(JSON.stringify(await readLayouts())));
  const missing: string[] = [];
  const written = new Map<string, Promise<void>>();
  // To write all of them takes many minutes, so each is written when it is first asked for. An image comes with the list of
  // its name, and may be asked for before that.
  const draw = async (path: string) => {
    const entry = entryFor(list, path);
    if (entry && !written.has(entry)) written.set(entry, writeAssets(folder, [entry]));
    if (entry) await written.get(entry);
    const file = await readWithin(folder, path);
    if (!file) missing.push(path);
    return file;
  };
  const served = await serveBuild({ ...built, draw });
  const phone = await Phone.open();
  onTestFinished(async () => {
    await phone.close();
    await served.close();
    rmSync(folder, { recursive: true });
  });
  const { faults } = await phone.visit(served.url);
  expect([missing, faults]).toEqual([[], []]);
}, 600_000);
