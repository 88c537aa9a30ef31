import { expect, it, onTestFinished, vi } from 'vitest';
import { DAY } from '@/utils/spans';
import { startWorld } from '../..';
import { Console } from '../../http/Console';
import { lettersOf } from '../mail/letters';

const SEALS = 10100056;

it('lets the tournaments go on whose runs are half over after a leap in time', async () => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  await world.client('player');
  const log = vi.spyOn(world, 'log');
  world.advance(200 * DAY);
  expect(log.mock.calls.flat().filter((line) => line.includes('failed'))).toEqual([]);
});

it('pays the days of the preliminaries by letter or by hand, and never both', async () => {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  const client = await world.client('player');
  const player = world.player('player', '1');
  await new Console(world).press('tournament', '賽事階段 (編號 階段)', '1014 4');
  await new Console(world).press('activity', '結束活動 (編號)', 'a1014');
  const letter = lettersOf(player).find(({ title }) => title === '三才縱橫獎勵');
  // The days have brought 290, and three tiers the rest.
  expect(letter?.attachment).toContainEqual({ id: SEALS, num: 1190 });
  const owned = player.bag.count(SEALS);
  await client.call('apexRO', 'receiveDayPreAward', 0);
  expect(player.bag.count(SEALS)).toBe(owned);
});
