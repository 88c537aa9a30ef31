import { expect, it, onTestFinished } from 'vitest';
import { DAY, SECOND } from '@/utils/spans';
import { startWorld } from '../..';
import { needRow, row } from '../../sheets';
import { lettersOf } from '../mail/letters';
import { credit } from './payments';

/** For NT$290: the first two awards of each event. */
const PACK = 8101;

it.each([
  ['who is there at midnight', 4, false, 1],
  ['who is there at the end of the event', 7, false, 1],
  ['who comes on the next day', 4, true, 1],
  ['who comes when the event has begun anew', 4, true, 10],
])('sends what a day of payments has left by letter, once, to one %s', async (_, day, isAway, days) => {
  const world = await startWorld({ everyday: true });
  onTestFinished(() => world.stop());
  const client = await world.client('new');
  const player = world.player('new', '1');
  player.profile.name = '小滿';
  // A new server is in its fourth day.
  world.advance((day - 4) * DAY + world.clock.untilMidnight() - SECOND / 2);
  world.step(() => credit(player, needRow('shopItem', PACK), 1));
  await client.call('commonActivityRO', 'receiveTodayFirstRechargeAward', 1);
  await client.call('openActivityRO', 'receiveOpenRecharge', day * 10 + 1);
  if (isAway) client.close();
  world.advance(days * DAY);
  if (isAway) await world.client('new');
  world.advance(DAY);
  const sent = lettersOf(player).filter(({ title }) => /^(今日|開服)儲值/.test(title));
  expect(sent.map(({ attachment }) => attachment).sort((a, b) => a.length - b.length)).toEqual([
    row('openRecharge', day * 10 + 2)!.awards,
    row('todayFirstRecharge', 2)!.awards,
  ]);
});
