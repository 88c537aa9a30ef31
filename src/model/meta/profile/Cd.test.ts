/*
 * Checks the counters of limited uses against a faked clock: how uses refill by interval, day or
 * week, what further ones cost, how many VIP allows, and when listeners are told. Each test begins
 * with the same small sheets and dropped game data, and moves the clock itself where time must
 * pass. The daily reminder of `GameData` is tested here too.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { testGame } from '@/core/mvc/testing';
import { GameData } from '@/model/meta/GameData';
import { CdService } from '@/model/service/common/profile/CdService';
import { DateUtil } from '@/utils/DateUtil';
import { DAY, HOUR } from '@/utils/spans';

/** Wednesday, noon. */
const NOON = Date.UTC(2024, 4, 1, 12);

beforeEach(() => {
  vi.useFakeTimers({ now: NOON, toFake: ['Date'] });
  DateUtil.init(NOON, NOON, 0);
  GameConfig.load({
    cd: [
      { id: 1, max: 5, interval: HOUR, prices: [10, 20, 40] },
      { id: 2, max: 5, prices: [10] },
      { id: 3, max: 5, cycle: 2, prices: [] },
    ],
    privilegeCard: [{ id: 1, cd: 1, kind: 2, value: 2 }],
    vip: [
      { id: 0, buyCounts: { 1: 1 } },
      { id: 1, buyCounts: { 1: 1 } },
      { id: 2, name: 'VIP2', buyCounts: { 1: 4 } },
    ],
  });
  GameData.drop();
});
afterEach(() => vi.useRealTimers());

// Columns: name, counter, stored value, start time, then the expected uses left and next refill.
// In the first row 2.5 hours add 2 uses to the stored 1, and the next is due 3 hours after the
// start.
it.each([
  ['refills by the hour', 1, 1, NOON - 2.5 * HOUR, 3, NOON + HOUR / 2],
  ['refills up to the maximum', 1, 1, NOON - 9 * HOUR, 5, 0],
  ['keeps what is above the maximum', 1, 8, NOON - 9 * HOUR, 8, 0],
  ['counts within the day', 2, 1, NOON - HOUR, 1, NOON + 12 * HOUR],
  ['starts anew after midnight', 2, 1, NOON - DAY, 5, 0],
  ['counts a day that has just begun for the server', 2, 1, NOON + 12.1 * HOUR, 1, NOON + 12 * HOUR],
  ['counts within the week', 3, 1, NOON - 2 * DAY, 1, NOON + 4.5 * DAY],
  ['starts anew on Monday', 3, 1, NOON - 3 * DAY, 5, 0],
])('%s', (_, templateId, value, startTime, left, next) => {
  GameData.profile.setCd([{ templateId, value, startTime }]);
  const cd = GameData.profile.getCd(templateId);
  expect([cd.getValue(), cd.getNextUpdateTime()]).toEqual([left, next]);
});

it('sells further uses at rising prices, as many as VIP allows', () => {
  const cd = GameData.profile.getCd(1);
  cd.setCd({ buyCount: 1, buyTime: NOON - HOUR });
  // With one bought, the sum starts at the second price; past the end of the list the last price
  // repeats.
  expect([cd.getBuyCount(), cd.getPriceByBuyCount(3)]).toEqual([1, 20 + 40 + 40]);
  // VIP 1 allows no more than VIP 0, so the search goes on to VIP2.
  expect([cd.getVipBuyCount(), cd.getVipLimitTemplate()?.name]).toEqual([1, 'VIP2']);
  vi.setSystemTime(NOON + DAY);
  expect([cd.getBuyCount(), cd.getPriceByBuyCount(3)]).toEqual([0, 10 + 20 + 40]);
});

it('names what the next VIP level adds, with and without the card that adds to all levels', () => {
  const cd = GameData.profile.getCd(1);
  const terms = () => [cd.getVipBuyCount(), cd.getVipLimitGain()];
  const before = terms();
  // One mocked answer is enough: only the buy count asks for the card (1 + 2), while the gain
  // stays 4 - 1.
  vi.spyOn(GameData.cardData, 'isActivate').mockReturnValueOnce(true);
  expect([before, terms()]).toEqual([
    [1, 3],
    [3, 3],
  ]);
});

it('reminds once a day of the server', () => {
  expect(GameData.checkLocalTipTime('TIP')).toBe(true);
  GameData.setLocalTipTime('TIP');
  expect(GameData.checkLocalTipTime('TIP')).toBe(false);
  vi.setSystemTime(NOON + 12 * HOUR);
  expect(GameData.checkLocalTipTime('TIP')).toBe(true);
});

it('tells open screens when a use has come back', () => {
  const game = testGame(CdService);
  game.answer(1530, { templateId: 1, value: 1, startTime: NOON - HOUR / 2 });
  game.play();
  const cd = GameData.profile.getCd(1);
  const redrawn = vi.fn();
  cd.onUpdate(redrawn, redrawn);
  // The steps end 1, 11, 31 and 36 minutes in. The use is due after 30, so only the third brings
  // news; a counter's first check just remembers its uses.
  for (const minutes of [1, 10, 20, 5]) {
    vi.setSystemTime(Date.now() + minutes * 60_000);
    DateUtil.tick();
  }
  expect([cd.getValue(), redrawn.mock.calls.length]).toEqual([2, 1]);
});
