import { expect, it } from 'vitest';
import { JADE } from '@/conf/goods';
import { DAY, HOUR } from '@/utils/spans';
import { startWorld } from '../..';
import { missedOf } from './dayQuests';

const [STAMINA, DAILY_POINTS] = [2000, 10100032];
const DAILY = 2;
/** All feasts, and what the points of a day bring beside money. */
const EVERYTHING = { 1: 180, 2: 2, 3: 3, 4: 3, 5: 1 };

async function begin() {
  const world = await startWorld();
  const client = await world.client('player');
  const player = world.player('player', '1');
  const offers = () => Object.fromEntries(missedOf(player).map(({ templateId, findCount }) => [templateId, findCount]));
  /** Lives until midnight, and has plenty of stamina then. */
  const live = async (feasts: number[], points: number) => {
    world.advance(7 * HOUR);
    player.counter(STAMINA).spend(player.counter(STAMINA).left);
    for (const feast of feasts) await client.call('feastRO', 'feast', feast, false);
    player.counter(STAMINA).add(500);
    world.step(() => player.bag.give([{ id: DAILY_POINTS, num: points }]));
    if (points) await client.call('questsRO', 'receiveDailyQuestsAward', DAILY);
    world.advance(5 * HOUR);
  };
  return { world, client, player, offers, live };
}

it.each([
  ['nothing to who has had all of it', [0, 1, 2], 150, {}],
  ['a feast, and the last two awards for his points', [0, 1], 100, { 1: 60, 4: 3, 5: 1 }],
  ['everything to who has taken nothing', [], 0, EVERYTHING],
])('offers %s, however much stamina he has', async (_, feasts, points, offered) => {
  const { offers, live } = await begin();
  await live(feasts, points);
  expect(offers()).toEqual(offered);
});

it('offers all of yesterday to who was away, whatever he had taken before', async () => {
  const { world, player, offers, live } = await begin();
  await live([0, 1, 2], 150);
  player.connection!.close();
  world.advance(2 * DAY);
  await world.client('player');
  expect(offers()).toEqual(EVERYTHING);
});

it('sells each thing once, until midnight', async () => {
  const { world, client, player, offers, live } = await begin();
  await live([], 0);
  const [stamina, jade] = [player.counter(STAMINA).left, player.bag.count(JADE)];
  await client.call('questsRO', 'findRes', [1]);
  await client.call('questsRO', 'findRes', [1]);
  expect([player.counter(STAMINA).left - stamina, jade - player.bag.count(JADE)]).toEqual([180, 180]);
  world.advance(DAY);
  expect(offers()).toEqual(EVERYTHING);
});
