import { expect, it, onTestFinished, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';
import { credit } from '../../../../../world/features/shop/payments';
import { playGame } from '../../../../../world/playGame';
import { needRow, sheetsAsJson } from '../../../../../world/sheets';
import { ActivityService } from '../ActivityService';
import { ContactService } from './ContactService';
import { ContinuousRechargeService } from './ContinuousRechargeService';
import { DailyLotteryService } from './DailyLotteryService';
import { FortuneCatService } from './FortuneCatService';
import { MilestoneService } from './MilestoneService';
import { SnapshotService } from './SnapshotService';
import { TodayRechargeService } from './TodayRechargeService';

const [PAYS_30, PAYS_100] = [1002, 1004];
const record = GameData.profile.activityData;
const { recharge, consume, single, login } = GameData.milestoneData;
const dots = (...ids: number[]) => ids.map((id) => GameData.featureData.getFeature(id).displayTipNum);
const tiers = () => recharge.tiers.map(({ received, available }) => (received ? 'taken' : available ? 'due' : '-'));

async function start(account = 'player') {
  const game = await playGame(
    account,
    ActivityService,
    ContactService,
    ContinuousRechargeService,
    DailyLotteryService,
    FortuneCatService,
    MilestoneService,
    SnapshotService,
    TodayRechargeService,
    ItemService,
    ShopService,
  );
  const player = game.world.player(account, '1');
  const after = async (change: () => unknown) => {
    game.world.step(change);
    await game.settle();
  };
  // A beginner has no centre of benefits yet.
  if (account === 'new') await after(() => player.changeProfile({ level: 6 }));
  const pay = (good: number) => after(() => credit(player, needRow('shopItem', good), 1));
  const popups = () => game.shown('AwardResultView.alert');
  return { ...game, after, pay, popups, milestones: Facade.getService(MilestoneService) };
}

it('fills the milestones by paying, spending jade and logging in', async () => {
  const game = await start('new');
  expect([dots(5002, 29001, 29002, 29003), GameData.commonActivityData.weChatTemplate?.account]).toEqual([
    [0, 0, 0, 1],
    '霽山錄渡口',
  ]);
  await game.pay(PAYS_100);
  await game.pay(PAYS_30);
  await game.after(() => game.player.bag.take([{ id: JADE, num: 200 }]));
  await game.after(() => game.world.advance(DAY));
  expect([recharge, single, consume, login].map(({ progress }) => progress)).toEqual([130, 100, 200, 2]);
  expect(dots(5002, 29001, 29002, 29003, 5007)).toEqual([1, 1, 1, 1, 4]);
});

it('knows what is reached before it announces the tiers, and claims each once', async () => {
  const game = await start();
  const announced: string[] = [];
  recharge.onUpdate(announced, () => announced.push(tiers().join(' ')));
  onTestFinished(() => void recharge.offAllCaller(announced));
  await game.after(() => game.milestones.getTiers(recharge));
  expect(announced).toEqual(['taken due - - -']);
  await game.after(() => [300102, 300102].map((id) => game.milestones.receive(recharge, id)));
  expect([announced.at(-1), game.shown('AwardResultView.alert').length, game.shown('TipsView.showAlert')]).toEqual([
    'taken taken - - -',
    1,
    [],
  ]);
  await game.press('activity', '里程碑進度 (活動 數值)', '3001 3000');
  expect(announced.at(-1)).toBe('taken taken due due -');
});

it('reminds once a day of tiers that are left', async () => {
  const game = await start('new');
  GameData.setLocalValue('TIPTIME_TOTAL_RECHARGE', 0);
  await game.after(() => game.milestones.getTiers(recharge));
  expect(dots(5002)).toEqual([1]);
  GameData.setLocalTipTime('TIPTIME_TOTAL_RECHARGE');
  game.milestones.checkTip();
  await game.settle();
  expect(dots(5002)).toEqual([0]);
  // The server needn't say anything for that.
  vi.setSystemTime(Date.now() + DAY);
  DateUtil.tick();
  expect(dots(5002)).toEqual([1]);
});

it('has the tiers as the server has them after a claim that was cut off, and none of the last run', async () => {
  const game = await start();
  await game.after(() => game.milestones.getTiers(recharge));
  game.world.faults.aim('loseAnswer', 'receiveTotalRecharge');
  await game.after(() => game.milestones.receive(recharge, 300102));
  await game.reconnect();
  expect(tiers().join(' ')).toBe('taken taken - - -');
  await game.after(() => game.world.advance(14 * DAY));
  expect([tiers(), recharge.progress]).toEqual([[], 0]);
});

it("keeps the day's payments and snapshots over a login, and renews only what a new day renews", async () => {
  const game = await start();
  await game.pay(PAYS_30);
  await game.after(() => game.player.changeProfile({ level: 61 }));
  await game.logInAnew();
  expect(record).toMatchObject({ todayRecharge: 30, today: { level: 60, openDay: 41 } });
  const updated = vi.fn();
  record.onUpdate(updated, updated);
  Facade.getService(SnapshotService).checkDailyActivity();
  expect(updated).not.toHaveBeenCalled();

  await game.after(() => game.world.advance(DAY));
  Facade.getService(SnapshotService).checkDailyActivity();
  const nextDay = { todayRecharge: 0, today: { level: 61, openDay: 42 }, week: { level: 60 }, month: { openDay: 41 } };
  expect(record).toMatchObject(nextDay);
  await game.logInAnew();
  expect(record).toMatchObject(nextDay);
});

it("counts the dots of today's recharge and of the continuous one", async () => {
  const game = await start();
  GameConfig.load({
    ...JSON.parse(sheetsAsJson()),
    todayFirstRecharge: [30, 100].map((grade, i) => ({ id: i + 1, grade })),
    continuousRecharge: [1, 2, 3].map((id) => ({ id, stage: 1, rechargeDay: id })),
  });
  await game.pay(PAYS_30);
  record.setData({ continuousStage: 1, continuousDay: 1, continuousAwards: [] });
  await game.after(() => Facade.getService(ContinuousRechargeService).checkTip());
  expect(dots(30001, 1010104)).toEqual([1, 1]);
  await game.after(() => [game.answer(46211, 7), game.answer(46211, 1), game.answer(46212, 1)]);
  expect([dots(30001, 1010104), record.todayFirstRechargeReceives]).toEqual([[0, 0], [1]]);
});

it('pays for what was paid today, and hides the entry once all was taken', async () => {
  const game = await start();
  const isOpen = () => GameData.featureData.isFeatureOpen(30001);
  expect([isOpen(), dots(30001)]).toEqual([true, [0]]);
  await game.pay(105);
  expect(dots(30001)).toEqual([1]);
  for (const id of [1, 2, 3])
    await game.after(() => Facade.getService(TodayRechargeService).receiveTodayFirstRechargeAward(id));
  expect([isOpen(), game.popups().length]).toEqual([false, 3]);
  await game.after(() => game.world.advance(DAY));
  expect(isOpen()).toBe(true);
});

it('draws from the daily wheel, and counts the draws of a period', async () => {
  const game = await start();
  await game.after(() => [1, 2].map(() => Facade.getService(DailyLotteryService).dailyLottery()));
  // Nobody shows the wheel.
  expect([record.dailyLottery.dailyLotteryCount, game.popups().length, dots(FeatureId.DAILY_LOTTERY)]).toEqual([
    1,
    1,
    [0],
  ]);
  for (let i = 0; i < 2; i++) {
    await game.press('activity', '補滿抽獎次數');
    await game.after(() => Facade.getService(DailyLotteryService).dailyLottery());
  }
  expect(dots(FeatureId.DAILY_LOTTERY)).toEqual([1]);
  const redraw = vi.fn();
  record.dailyLottery.onUpdate(redraw, redraw);
  await game.after(() => Facade.getService(DailyLotteryService).receiveDailyLotteryProgress(1));
  expect([record.dailyLottery.dailyLotteryReceiveds, dots(FeatureId.DAILY_LOTTERY)]).toEqual([[1], [0]]);
  expect(redraw).toHaveBeenCalled();
  // The server is 41 days old: the 43rd begins the next week.
  await game.after(() => game.world.advance(DAY));
  expect(record.dailyLottery.dailyLotteryCount).toBe(3);
  await game.after(() => game.world.advance(DAY));
  expect([
    record.dailyLottery.dailyLotteryCount,
    record.dailyLottery.dailyLotteryReceiveds,
    dots(FeatureId.DAILY_LOTTERY),
  ]).toEqual([0, [], [1]]);
  await game.logInAnew();
  expect(record.dailyLottery.dailyLotteryCount).toBe(0);
});

it("unlocks the fortune cat's draws by payments and the VIP level", async () => {
  const game = await start();
  const won: number[] = [];
  Facade.addNotify('FORTUNE_CAT_RESULT', won, ({ data }) => void won.push(data));
  expect([record.fortuneCat.fortuneCatTotal, dots(31011)]).toEqual([2, [1]]);
  const { bag } = game.player;
  const jade = { id: JADE, num: bag.count(JADE) };
  await game.after(() => game.world.step(() => bag.take([jade])));
  expect(dots(31011)).toEqual([0]);
  await game.after(() => game.world.step(() => bag.give([jade])));
  expect(dots(31011)).toEqual([1]);

  for (let i = 0; i < 3; i++) await game.after(() => Facade.getService(FortuneCatService).fortuneCat());
  expect([won.length, record.fortuneCat.fortuneCatNum, dots(31011)]).toEqual([2, 2, [0]]);
  await game.pay(105);
  expect([record.fortuneCat.fortuneCatRechargeMoney, record.fortuneCat.fortuneCatTotal]).toEqual([990, 2]);
  await game.after(() => game.world.advance(DAY));
  expect([record.fortuneCat.fortuneCatNum, record.fortuneCat.fortuneCatRechargeMoney, dots(31011)]).toEqual([
    0,
    0,
    [1],
  ]);
  Facade.removeAllNotify(won);
});
