/*
 * Plays hawking against a game world that is opened afresh for each test, and compares the
 * client's inn data with what the world's player has left. The first test spends shouts up to the
 * limit; the second lets guests come in and watches the queue and the chairs.
 */
import { beforeEach, expect, it } from 'vitest';
import { InnFeature, YAOHE_ITEM } from '@/conf/inn/InnConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { dotOf, openInn, wasShown } from '../../../../../test/inn';
import { innOf } from '../../../../../world/features/inn/inn';
import { InnHawkingService } from './InnHawkingService';

const [MINUTE, HOUR] = [60_000, 3_600_000];

const { innData } = GameData;
let game: Awaited<ReturnType<typeof openInn>>;
beforeEach(async () => {
  game = await openInn('player');
});

/**
 * Rounded to whole hours, so the minutes slept between shouts don't show: 3 h 59 min still counts
 * as 4.
 */
const ahead = () => Math.round((innData.inn.yaoheFinishTime - DateUtil.now()) / HOUR);
async function shout(auto = false) {
  const hawking = Facade.getService(InnHawkingService);
  hawking.yaohe(auto);
  // Asked again before the answer is here, which must not spend a second shout: one hour is added,
  // not two.
  hawking.yaohe(auto);
  await game.settle();
}

it('adds an hour for each shout, the free ones first, up to four hours', async () => {
  const gongs = game.player.bag.count(YAOHE_ITEM);
  await shout();
  expect([ahead(), game.player.counter(CounterId.YAOHE).left]).toEqual([1, 2]);
  await shout();
  expect([ahead(), wasShown('當前正在吆喝中！')]).toEqual([1, true]);

  // A shout is refused while the last one still goes on, hence the minute. Then two free ones and
  // one item add three hours: 1 + 3 = 4.
  await game.sleep(MINUTE);
  await shout(true);
  expect([ahead(), game.player.bag.count(YAOHE_ITEM)]).toEqual([4, gongs - 1]);
  await game.sleep(MINUTE);
  await shout();
  expect([ahead(), wasShown('吆喝時長累計最多4小時'), dotOf(InnFeature.YAOHE)]).toEqual([4, true, 0]);
});

it('fills the chairs and the queue, but never more', async () => {
  await shout();
  let longest = 0;
  await game.business(MINUTE, () => {
    longest = Math.max(longest, innData.queueList.length);
    return innOf(game.player).fed > 3;
  });
  expect(longest).toBeGreaterThan(3);
  expect(longest).toBeLessThanOrEqual(9);
  const seats = innData.guestList.flatMap(({ innGuestData: stay }) => (stay.isSeated ? stay.pointId : []));
  // A chair taken twice would make the set smaller than the list.
  expect(new Set(seats).size).toBe(seats.length);
});
