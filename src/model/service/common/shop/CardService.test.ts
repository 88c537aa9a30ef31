/*
 * Checks when the month card and the privilege card show a dot, and how answers change a card. A
 * table tries the limits of the rule on a fixed clock, with the server's answer fed in by hand.
 * One test then plays a whole card month in the game world, and the last looks at the order of
 * notice and change.
 */
import { expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { DAY, MINUTE } from '@/utils/spans';
import { playGame } from '../../../../../world/playGame';
import { CardService } from './CardService';

// Times are offsets from now. With 30 days to a card, one activated 33 days ago ended 3 days ago
// and is still recalled; at 34 days it is too late. The privilege card has its dot at exactly 3
// days left, but not with 1 ms more.
it.each([
  ['an award waits', 910103, { type: 1, level: 1, activateTime: -DAY, receiveTime: -DAY }, 1],
  ['the award was taken today', 910103, { type: 1, level: 1, activateTime: -DAY, receiveTime: 0 }, 0],
  ['the month card ended 3 days ago', 910103, { type: 1, level: 1, activateTime: -33 * DAY }, 1],
  ['the month card ended 4 days ago', 910103, { type: 1, level: 1, activateTime: -34 * DAY }, 0],
  ['the privilege card has 72 hours left', 910104, { type: 2, endTime: 3 * DAY }, 1],
  ['the privilege card has more left', 910104, { type: 2, endTime: 3 * DAY + 1 }, 0],
])('has a dot while something is due: %s', (_, feature, { type, ...times }, dots) => {
  GameConfig.load({ feature: [{ id: 910103 }, { id: 910104 }], monthCard: [{ level: 1, dayNum: 30 }] });
  const game = testGame(CardService);
  const now = DateUtil.now();
  // The clock must stand still: some rows lie exactly on a limit, and a single millisecond would
  // turn their result.
  const clock = vi.spyOn(DateUtil, 'now').mockReturnValue(now);
  GameData.profile.features = [910103, 910104];
  GameData.featureData.openFeatureList();
  // The level is a plain number, so now is not added to it.
  const at = Object.entries(times).map(([name, time]) => [name, name === 'level' ? time : now + time]);
  game.answer(21201, { type, ...Object.fromEntries(at) });
  // The service only queues its checks. They are run by hand here, and splice empties the queue
  // for the next row.
  CallLater.list.splice(0).forEach(({ caller, fn }) => void fn.call(caller));
  expect(GameData.featureData.getFeature(feature).displayTipNum).toBe(dots);
  clock.mockRestore();
});

it('gives the daily award and raises the level once for each tap that counts, and has a dot each day until it ends', async () => {
  const game = await playGame('player', CardService, ItemService);
  const cards = Facade.getService(CardService);
  const dot = () => GameData.featureData.getFeature(FeatureId.MONTH_CARD).displayTipNum;
  game.player.bag.give([{ id: 38000002, num: 150 }]);
  Facade.getService(PaymentService).useToken(7101, 1, 0, false);
  await game.settle();
  expect([game.notices.some(([name]) => name === 'CARD_ACTIVE_SUCC_VIEW'), dot()]).toEqual([true, 1]);
  cards.monthCardReceive();
  await game.settle();
  cards.upgradeMonthCard();
  // Sent before the first upgrade is answered, so it does not count and the level goes from 1 to
  // 2, not 3.
  cards.upgradeMonthCard();
  await game.settle();
  expect([GameData.cardData.cardMap[1].level, dot()]).toEqual([2, 0]);
  const pass = async (time: number) => {
    game.world.advance(time);
    await game.settle();
    await game.settle();
  };
  await pass(DAY);
  expect(dot()).toBe(1);

  // This makes 30 days less a minute since the purchase: the card still runs, and today's award
  // waits.
  await pass(29 * DAY - MINUTE);
  expect(dot()).toBe(1);
  // He has seen it today, so nothing reminds him of buying another.
  GameData.setLocalTipTime('LOCAL_MONTH_CARD_DAY_TIP');
  // From a minute before the end to a minute after it. The reminder for an ended card would now be
  // due, but it has been seen today.
  await pass(2 * MINUTE);
  expect(dot()).toBe(0);
});

it('closes the upgrade before the card changes', () => {
  const game = testGame(CardService);
  const levels: number[] = [];
  Facade.addNotify('CARD_UPGRADE_CLOSE_VIEW', levels, () => levels.push(GameData.cardData.cardMap[1].level));
  game.answer(21202, { type: 1, level: 2 });
  // The same level again is no upgrade, so the view is not told to close twice; the one recorded
  // level is 0, from before the change.
  game.answer(21202, { type: 1, level: 2 });
  expect([levels, GameData.cardData.cardMap[1].level]).toEqual([[0], 2]);
});
