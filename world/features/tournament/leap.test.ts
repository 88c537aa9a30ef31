import { expect, it, onTestFinished, vi } from 'vitest';
import { DAY } from '@/utils/spans';
import { startWorld } from '../..';

it('lets the tournaments go on whose runs are half over after a leap in time', async () => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  await world.client('player');
  const log = vi.spyOn(world, 'log');
  world.advance(200 * DAY);
  expect(log.mock.calls.flat().filter((line) => line.includes('failed'))).toEqual([]);
});
