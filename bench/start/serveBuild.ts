import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from '../../tools/build';
import { startWorld } from '../../world';
import { handle, whenShrunk } from '../../world/assets';
import { whenRepacked } from '../../world/http/respond';
import { type Served, serve } from '../../world/http/serve';
import { Phone } from './Phone';

/** The minified build in a new world, as a player gets it who is not the first: the files of the start are made and packed. */
export async function serveBuild(): Promise<Served> {
  const dist = mkdtempSync(join(tmpdir(), 'start-'));
  const { version, libversion } = await build({ out: dist });
  const world = await startWorld({ versions: { game: version, engine: libversion } });
  const served = await serve(world, { dist, draw: handle });
  const first = await Phone.open();
  await first.visit(served.url).finally(() => first.close());
  await Promise.all([whenShrunk(), whenRepacked()]);
  return {
    url: served.url,
    async close() {
      await served.close();
      await world.stop();
      rmSync(dist, { recursive: true });
    },
  };
}
