import type { BuildResult } from '../../tools/build';
import { type LocalWorld, startWorld, type WorldOptions } from '../../world';
import { handle, whenShrunk } from '../../world/assets';
import { whenRepacked } from '../../world/http/respond';
import { type Served, type ServeOptions, serve } from '../../world/http/serve';
import { Phone } from './Phone';

export interface ServedBuild extends Served {
  world: LocalWorld;
}

type Build = Pick<BuildResult, 'version' | 'libversion'> & Pick<ServeOptions, 'dist' | 'draw'>;

/** A build in a new world. */
export async function serveBuild(
  { version, libversion, dist, draw = handle }: Build,
  options?: WorldOptions,
): Promise<ServedBuild> {
  const world = await startWorld({ ...options, versions: { game: version, engine: libversion } });
  const { url, close } = await serve(world, { dist, draw });
  return { url, world, close: () => close().then(() => world.stop()) };
}

/** The same as a player gets it who is not the first: the files of the start are made and packed. */
export async function serveVisited(build: Build, options?: WorldOptions): Promise<ServedBuild> {
  const served = await serveBuild(build, options);
  const first = await Phone.open();
  await first.visit(served.url).finally(() => first.close());
  await Promise.all([whenShrunk(), whenRepacked()]);
  return served;
}
