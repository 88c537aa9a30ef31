// npm run assets: puts the pictures, clips, maps, sounds and sheets of the world beside the built scripts, for a plain file server.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { listAssets } from '../world/assets/list';
import { writeAssets, writeSheets } from '../world/assets/write';
import { readLayouts } from './layouts';
import { fail, root } from './setup.mjs';

const dist = join(root, 'dist');
const mark = join(dist, 'build.json');
if (!existsSync(mark)) fail('The client is not built yet: npm run build');

const { version } = JSON.parse(readFileSync(mark, 'utf8'));
await writeSheets(join(dist, version));
const list = listAssets(JSON.stringify(await readLayouts()));
const told = (done: number) => {
  if (done % 1000 === 0 || done === list.length) console.log(`${done} of ${list.length}`);
};
await writeAssets(dist, list, told);
process.exit();
