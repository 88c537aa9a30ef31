// The game from a plain folder, as an operator's file server has it: built scripts, and the files that `npm run assets` lists.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { Phone } from '../bench/start/Phone';
import { build } from '../tools/build';
import { readLayouts } from '../tools/layouts';
import { startWorld } from '../world';
import { listAssets } from '../world/assets/list';
import { writeAssets } from '../world/assets/write';
import { readWithin } from '../world/http/files';
import { serve } from '../world/http/serve';

it('finds there all that it asks for until the player stands in his scene', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'folder-'));
  const { version, libversion } = await build({ out: folder });
  const list = new Set(listAssets(JSON.stringify(await readLayouts())));
  const missing: string[] = [];
  // To write all of them takes many minutes, so each is written when it is first asked for.
  const draw = async (path: string) => {
    if (list.has(path)) await writeAssets(folder, [path]);
    const file = await readWithin(folder, path);
    if (!file) missing.push(path);
    return file;
  };
  const world = await startWorld({ versions: { game: version, engine: libversion } });
  const served = await serve(world, { dist: folder, draw });
  const phone = await Phone.open();
  onTestFinished(async () => {
    await phone.close();
    await served.close();
    await world.stop();
    rmSync(folder, { recursive: true });
  });
  const { faults } = await phone.visit(served.url);
  expect([missing, faults]).toEqual([[], []]);
}, 600_000);
