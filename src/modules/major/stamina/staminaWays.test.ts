import { expect, it } from 'vitest';
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeastItem } from '@/model/meta/activity/FeastItem';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { DateUtil } from '@/utils/DateUtil';
import { HOUR } from '@/utils/spans';
import { playGame } from '../../../../world/playGame';
import { byFeast, byPurchase, staminaCounter } from './staminaWays';

const { STATUS_EXPIRED: MISSED, STATUS_RECEIVABLE: DUE, STATUS_NEXT: NEXT, STATUS_RECEIVED: TAKEN } = FeastItem;

it.each([
  ['counts missed and due meals', 3, [MISSED, DUE, NEXT], true, /^當前可領取120體力$/],
  ['counts down to the next meal', 5, [TAKEN, NEXT, NEXT], true, /^(01:00:00|00:59:59)後可領取$/],
  ['closes when all are taken', 5, [TAKEN, TAKEN, TAKEN], false, /後開啟$/],
  ['closes after the last meal', 19, [MISSED, MISSED, MISSED], false, /^[45].*後開啟$/],
])('the row of the feasts %s', async (_, hours, states, isOpen, state) => {
  const game = await playGame('player', ItemService);
  const launchTime = DateUtil.now() - hours * HOUR;
  await game.press('activity', '開啟活動 (3001 a1004 r1002 6001-6021)', '1001');
  const running = { launchTime, stopTime: launchTime + 18 * HOUR, isRunning: () => true };
  Object.assign(GameData.activityData.getActivity(ActivityId.FEAST)!, running);
  GameData.profile.activityData.feasts.feastItemList = states.map((feastStatus, feastIndex) =>
    Object.assign(new FeastItem(), { feastStatus, feastIndex }),
  );
  expect(byFeast()).toMatchObject({ isOpen, state: expect.stringMatching(state) });
});

it('keeps the last price in sight when all purchases are made', async () => {
  await playGame('new', ItemService);
  staminaCounter().setCd({ buyCount: 3, buyTime: DateUtil.now() });
  expect(byPurchase()).toMatchObject({ state: '購買次數：0', action: { num: 100 } });
});
