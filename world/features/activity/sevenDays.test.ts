import { expect, it, onTestFinished } from 'vitest';
import { DAY } from '@/utils/spans';
import { startWorld } from '../..';

const TAKEN = 46301;

it.each([
  ['begins on the sixth day and comes every day', 6, 1],
  ['begins on the first day and comes every second day', 1, 2],
])('pays the gifts of the seven days one by one, and once, to who %s', async (_, first, every) => {
  const world = await startWorld({ everyday: true });
  onTestFinished(() => world.stop());
  world.advance((first - 1) * DAY);
  const client = await world.client('new');
  const take = async (gift: number) => {
    const answers = await client.call('commonActivityRO', 'receiveSevenDayLogin', gift);
    return answers.some(([code]) => code === TAKEN);
  };
  for (const gift of [1, 2, 3, 4, 5, 6, 7]) {
    expect([await take(gift + 1), await take(gift), await take(gift)]).toEqual([false, true, false]);
    world.advance(every * DAY);
  }
  expect(await take(1)).toBe(false);
});
