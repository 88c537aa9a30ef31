import type { ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { tmpdir } from 'node:os';
import { expect, it } from 'vitest';
import { Raster } from './raster';
import { RasterFonts } from './rasterFonts';

it.each<[NodeJS.Signals, isOver: boolean]>([
  ['SIGINT', false],
  ['SIGKILL', true],
])('goes on drawing when an idle worker has got a %s', async (signal, isOver) => {
  const raster = new Raster(new RasterFonts(tmpdir()));
  const draw = () => raster.draw('<svg xmlns="http://www.w3.org/2000/svg" width="4" height="4"/>');
  await draw();
  const [worker]: ChildProcess[] = Reflect.get(raster, 'idle');
  worker.kill(signal);
  if (isOver) await once(worker, 'exit');
  expect((await draw()).length).toBeGreaterThan(0);
  expect(worker.connected).toBe(!isOver);
  worker.kill('SIGKILL');
});
