import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from '../../tools/build';
import { type LocalWorld, startWorld, type WorldOptions } from '../../world';
import { handle, whenShrunk } from '../../world/assets';
import { whenRepacked } from '../../world/http/respond';
import { type Served, serve } from '../../world/http/serve';
import { Phone } from './Phone';

export interface ServedBuild extends Served {
  world: LocalWorld;
}

/** The minified build in a new world, as a player gets it who is not the first: the files of the start are made and packed. */
export async function serveBuild(options: { exposed?: string[]; world?: WorldOptions } = {}): Promise<ServedBuild> {
  const dist = mkdtempSync(join(tmpdir(), 'start-'));
  const { version, libversion } = await build({ out: dist, exposed: options.exposed });
  const world = await startWorld({ ...options.world, versions: { game: version, engine: libversion } });
  const served = await serve(world, { dist, draw: handle });
  const first = await Phone.open();
  await first.visit(served.url).finally(() => first.close());
  await Promise.all([whenShrunk(), whenRepacked()]);
  return {
    url: served.url,
    world,
    async close() {
      await served.close();
      await world.stop();
      rmSync(dist, { recursive: true });
    },
  };
}
