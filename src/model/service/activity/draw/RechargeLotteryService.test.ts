/*
 * Plays the rings whose draws come with payments and checks the sums reached, the draws left and
 * the board. A payment is made inside a world step and reaches the data once the game has settled.
 * As with the wheel, a listener that calls takeDraw holds the result back until settleDraw.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { credit } from '../../../../../world/features/shop/payments';
import { playGame } from '../../../../../world/playGame';
import { needRow } from '../../../../../world/sheets';
import { ActivityService } from '../ActivityService';
import { CircleRechargeLotteryService } from './CircleRechargeLotteryService';
import { RechargeLotteryService } from './RechargeLotteryService';

/**
 * Paying for this row adds 990 to the recharged sum.
 */
const PAYS_990 = 1005;
/**
 * Places of the two grand prizes on the board.
 */
const GRAND = [0, 5];
const { rechargeLotteryData: data, featureData } = GameData;

async function start() {
  const game = await playGame('player', ActivityService, ItemService, RechargeLotteryService);
  const service = Facade.getService(RechargeLotteryService);
  const draw = async (times = 1) => {
    // Nothing is awaited between the taps, so the second finds the first still open and is not
    // sent.
    for (let i = 0; i < times; i++) service.lottery();
    await game.settle();
  };
  return { ...game, service, draw };
}

it('asks for the sums of its own ring', async () => {
  const game = await playGame('player', ActivityService, CircleRechargeLotteryService);
  await game.press('activity', '開啟活動 (3001 a1004 r1002 6001-6021)', '3039');
  const sums = GameData.circleRechargeLotteryData.countList.map((tier) => tier.getTemplate().rechargeMoney);
  expect(sums).toEqual([50, 200, 500, 1000]);
});

it('grants the draws of each sum once it is paid', async () => {
  const game = await start();
  const reached = () => data.countList.filter(({ received }) => received).length;
  expect([data.lotteryCount, reached(), featureData.getFeature(5016).displayTipNum]).toEqual([3, 3, 3]);
  game.world.step(() => credit(game.player, needRow('shopItem', PAYS_990), 1));
  await game.settle();
  // 300 and 990 make 1290, which reaches two more sums and brings five more draws.
  expect([data.rechargeMoney, data.lotteryCount, reached()]).toEqual([1290, 8, 5]);
});

it('draws once a tap, and lays out a new board after both grand prizes', async () => {
  const game = await start();
  const gone = () => data.awardList.flatMap(({ prized }, i) => (prized ? i : []));
  const board = data.awardList.map(({ templateId }) => templateId);
  await game.press('rechargeLotteryRO', '下次抽中大獎');
  await game.draw(2);
  // Two taps cost one draw, 3 to 2. Other places may be gone from the start, hence the filter.
  expect([data.lotteryCount, gone().filter((i) => GRAND.includes(i)).length]).toEqual([2, 1]);
  await game.press('rechargeLotteryRO', '下次抽中大獎');
  await game.draw();
  expect([gone(), data.awardList.some(({ templateId }) => board.includes(templateId))]).toEqual([[], false]);
  expect(GRAND.map((i) => data.awardList[i].hornId > 0)).toEqual([true, true]);
  expect(game.shown('AwardResultView.alert').length).toBe(2);
});

it('keeps the draws of a payment that is counted while the ring turns', async () => {
  const game = await start();
  Facade.addNotify('RECHARGE_LOTTERY_DRAW', game, () => game.service.takeDraw());
  await game.draw();
  game.world.step(() => credit(game.player, needRow('shopItem', PAYS_990), 1));
  await game.settle();
  const shown = () => [data.rechargeMoney, data.lotteryCount, data.awardList.filter(({ prized }) => prized).length];
  // 3 draws less 1 plus 5 are 7. The money shows at once, while the board still waits.
  expect(shown()).toEqual([1290, 7, 1]);
  game.service.settleDraw();
  // The payment was also written into the waiting record; otherwise settling would bring back the
  // older sums.
  expect(shown()).toEqual([1290, 7, 2]);
});
