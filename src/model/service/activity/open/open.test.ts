/*
 * Plays the activities of the first weeks against a simulated game world and checks what the
 * client's model, dots and windows then show. Every test begins with start, which logs an account
 * in with the services under test and returns helpers for paying, letting days pass and changing
 * the world. A change goes through the world first and the game then settles, so that expectations
 * see the answers already handled. Awards are often asked for twice in one go, to prove that they
 * are paid once.
 */
import { expect, it } from 'vitest';
import { ActivityId } from '@/conf/activity/ActivityId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { MailService } from '@/model/service/common/mail/MailService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { DAY } from '@/utils/spans';
import { lettersOf } from '../../../../../world/features/mail/letters';
import { progress } from '../../../../../world/features/quests/quests';
import { credit, moneyGood } from '../../../../../world/features/shop/payments';
import { lineupOf, setLineup, updateFc } from '../../../../../world/features/warrior/warriors';
import { playGame } from '../../../../../world/playGame';
import { needRow } from '../../../../../world/sheets';
import { ActivityService } from '../ActivityService';
import { TodayRechargeService } from '../welfare/TodayRechargeService';
import { BankService } from './BankService';
import { LimitRechargeService } from './LimitRechargeService';
import { OpenRechargeService } from './OpenRechargeService';
import { OpenTreasureService } from './OpenTreasureService';
import { RevelService } from './RevelService';
import { SevenDaysService } from './SevenDaysService';
import { TowerExchangeService } from './TowerExchangeService';

const [PAYS_30, PAYS_100, CLASSIC, HONOUR] = [1002, 1004, 8101, 8102];
const SUMS = 10003;
const [TOWER, VOUCHER, PILL] = [5019, 10100144, 32000003];
const { profile, openTreasureData, featureData } = GameData;
/**
 * These objects are fetched once for the whole file, so the tests rely on the model filling them
 * anew at a log-in instead of replacing them.
 */
const record = profile.activityData;
const { sevenDays } = record;
const dot = (id: number) => featureData.getFeature(id).displayTipNum;

/**
 * The default account is one that has already played; tests that need a clean start pass 'new'.
 */
async function start(account = 'player') {
  const services = [
    ActivityService,
    TodayRechargeService,
    BankService,
    LimitRechargeService,
    OpenRechargeService,
    OpenTreasureService,
    RevelService,
    SevenDaysService,
    TowerExchangeService,
    ItemService,
    MailService,
    QuestsService,
  ];
  const game = await playGame(account, ...services);
  // Runs the change as one step of the world and waits until the game has settled. Without the
  // wait, an expectation could run before the answers have come in.
  const after = async (change: () => unknown) => {
    game.world.step(change);
    await game.settle();
  };
  const player = game.world.player(account, '1');
  // Credits the payment directly in the world, so no payment window is involved.
  const pay = (good: number) => after(() => credit(player, needRow('shopItem', good), 1));
  const pass = (days: number) => after(() => game.world.advance(days * DAY));
  // Gathers the places for which the map was opened since the start, so the list grows through a
  // test.
  const maps = () => game.opened.filter(([name]) => name === 'OpenTreasureCmd').map(([, place]) => place);
  return { ...game, after, pay, pass, player, maps };
}

/** Lit pieces, those with an open clue, and places without one. */
const map = () =>
  openTreasureData.fragmentList.map((one) => (one.isFinished() ? 'x' : one.isAccepted() ? '?' : '-')).join('');

it('wins the treasure map piece by piece, two clues a day, and pays once', async () => {
  const game = await start();
  const solve = () => game.press('openActivityRO', '完成目前的線索');
  // The string has one sign for each place, counted from 1: here places 1, 3, 7 and 9 are lit, and
  // place 2 has the open clue.
  expect([map(), openTreasureData.hasNewQuest(), dot(5011)]).toEqual(['x?x---x-x', true, 1]);
  await solve();
  expect(map()).toBe('xxx---x?x');
  // Place 2 went from '?' to 'x', so the map opened for 2, and a new clue appeared at place 8.
  expect(game.maps()).toEqual([2]);
  const won = openTreasureData.fragmentMap[2];
  expect([won.showFragment, game.shown('TipsView.showQuestsUpdate')]).toEqual([false, [[3, won]]]);
  // A piece that was just won stays hidden until this call, which lets it be shown.
  openTreasureData.checkFragmentList();
  expect(won.showFragment).toBe(true);

  // Three more rounds light places 8, 4 and 6. Place 5 stays dark without a clue, so the dot goes
  // out until the next day.
  for (let i = 0; i < 3; i++) await solve();
  expect([map(), openTreasureData.hasNewQuest(), dot(5011)]).toEqual(['xxxx-xxxx', false, 0]);
  await game.pass(1);
  expect([map(), openTreasureData.isAllReceive(), dot(5011)]).toEqual(['xxxx?xxxx', true, 1]);
  await solve();
  const jade = game.player.bag.count(JADE);
  // Both requests leave in the same step; 888 jade and a single award window show that the second
  // one paid nothing.
  await game.after(() => [1, 2].map(() => Facade.getService(OpenTreasureService).receiveTreasureAward()));
  expect([record.openTreasureReceived, openTreasureData.isAvailable()]).toEqual([true, false]);
  expect([game.player.bag.count(JADE) - jade, game.shown('AwardResultView.alert').length]).toEqual([888, 1]);
  // Ending the activity clears the mark of the award and empties the list of pieces, hence the
  // empty string.
  await game.press('activity', '結束活動 (編號)', '3005');
  expect([record.openTreasureReceived, map()]).toEqual([false, '']);
});

it('opens the map for a clue that was won in a fight only after the fight', async () => {
  const game = await start();
  // An empty object will do, as it is enough here that the fight is not null.
  GameData.fightData.fight = {} as typeof GameData.fightData.fight;
  await game.press('openActivityRO', '完成目前的線索');
  expect(game.maps()).toEqual([]);
  GameData.fightData.fight = null;
  // The end of the fight alone does not open the map; the engine's clock has to move on as well.
  clock.advance(200);
  expect(game.maps()).toEqual([2]);
});

it('pays twice a day for what was paid on it', async () => {
  const game = await start('new');
  await game.pay(PAYS_30);
  GameData.setLocalTipTime('LOCAL_OPEN_RECHARGE');
  Facade.getService(OpenRechargeService).checkTip();
  const [small, large] = [41, 42];
  // After one payment the small award can be taken and the large one cannot. Of three requests,
  // the repeated one and the large one therefore bring nothing.
  await game.after(() =>
    [small, small, large].map((id) => Facade.getService(OpenRechargeService).receiveOpenRecharge(id)),
  );
  expect([record.openRechargeReceived, game.shown('AwardResultView.alert').length]).toEqual([[small], 1]);
  await game.pay(PAYS_100);
  await game.pay(PAYS_30);
  await game.after(() => Facade.getService(OpenRechargeService).receiveOpenRecharge(large));
  // A new day needs a payment of its own, while the awards taken on the day before stay in the
  // list.
  await game.pass(1);
  await game.pay(PAYS_30);
  await game.after(() => Facade.getService(OpenRechargeService).receiveOpenRecharge(51));
  expect(record.openRechargeReceived).toEqual([small, large, 51]);
  // The same list after a fresh log-in shows that it is kept in the world and not just in the
  // client.
  await game.logInAnew();
  expect(record.openRechargeReceived).toEqual([small, large, 51]);
});

it('adds up payments from the first on, also when their sum is told before it', async () => {
  const game = await start('new');
  expect([featureData.isFeatureOpen(SUMS), GameData.activityData.isActivityRunning(ActivityId.LIMIT_RECHARGE)]).toEqual(
    [false, true],
  );
  // The answers are fed in by hand to force the unusual order. The sum alone must leave the
  // feature closed, and the time of the first payment then opens it.
  game.answer(31201, 30);
  expect(featureData.isFeatureOpen(SUMS)).toBe(false);
  game.answer(1041, { 1: game.world.clock.now() });
  await game.settle();
  expect([featureData.isFeatureOpen(SUMS), dot(SUMS) > 0]).toEqual([true, true]);
});

it('sells one tier of the bank, and pays day by day, also after its activity', async () => {
  const game = await start();
  // One sign for each of the seven days: 'x' was taken, '!' can be taken, '-' is neither.
  const days = () =>
    record.bank.bankGiftList.map(({ available, received }) => (received ? 'x' : available ? '!' : '-')).join('');
  await game.pay(CLASSIC);
  // One tier shuts out the other, so the world refuses the second purchase by throwing.
  expect(() => moneyGood(game.player, HONOUR, 1)).toThrow('已購買');
  expect([record.bank.bankId, days()]).toEqual([CLASSIC, '!------']);
  await game.press('activity', '結束活動 (編號)', '3015');
  await game.pass(1);
  // A day after the purchase, days 1 and 2 are due. The second request for 2 and the early one for
  // 3 pay nothing, which leaves two award windows.
  await game.after(() => [1, 2, 2, 3].map((day) => Facade.getService(BankService).bankReceiveAward(day)));
  expect([days(), game.shown('AwardResultView.alert').length]).toEqual(['xx-----', 2]);
});

it('sells the bank again in the next run, to whoever has joined late as soon as he has got everything', async () => {
  const game = await start();
  const { bank } = record;
  const take = (...days: number[]) =>
    game.after(() => days.map((day) => Facade.getService(BankService).bankReceiveAward(day)));
  const offers = () => [bank.bankId, featureData.isFeatureOpen(24001)];
  // The run that is on has three more days.
  await game.pass(2);
  await game.pay(CLASSIC);
  // The day of the purchase is day 1, so five days later day 6 is due and six awards can be taken.
  await game.pass(5);
  await take(1, 2, 3, 4, 5, 6);
  expect(offers()).toEqual([CLASSIC, true]);
  await game.pass(1);
  // The seventh award sets bankId back to 0, and just that makes room for the next tier.
  await take(7);
  expect(offers()).toEqual([0, true]);
  await game.pay(HONOUR);
  expect(offers()).toEqual([HONOUR, true]);
});

it('marks the tabs of the revel that are new today or have something to take', async () => {
  const game = await start();
  const dots = () => [2300101, 2300102, 2300103, 2300104].map(dot);
  const seeAll = () =>
    [2300101, 2300102, 2300103, 2300104].map((id) => Facade.getService(RevelService).seeRevelTab(id));
  expect(dots()).toEqual([1, 1, 1, 1]);
  // Looking at the tabs removes the mark for being new. The second tab keeps its dot because
  // something can still be taken there.
  await game.after(seeAll);
  expect(dots()).toEqual([0, 1, 0, 0]);
  await game.after(() => [2, 2].map((id) => Facade.getService(RevelService).receiveShareQuests(id)));
  expect([dots(), game.shown('AwardResultView.alert').length]).toEqual([[0, 0, 0, 0], 1]);
  // More progress on a common goal makes a further award ready, so the dot of the second tab comes
  // back.
  await game.press('openActivityRO', '全服目標進度 (編號 增加)', '4 60');
  expect(dots()).toEqual([0, 1, 0, 0]);
});

it("pays a stage's rank by letter, and gives the next stage's quests", async () => {
  const game = await start();
  const letters = () =>
    GameData.mailData.mailList.filter(({ title }) => title.startsWith('狂歡')).map(({ title }) => title);
  const quests = (stage: number) => GameData.questsData.getRevelQuestsList(stage).length;
  expect([letters(), quests(1004)]).toEqual([[], 3]);
  // Moving on swaps the three quests of stage 1004 for three of stage 1005 and sends a single
  // letter for the finished rank.
  await game.press('activity', '活動下一階段 (編號)', '3014');
  expect([letters(), quests(1004), quests(1005)]).toEqual([['狂歡裝備榜獎勵'], 0, 3]);
  expect(game.notices).toContainEqual(['REVEL_QUESTS_FC_UPDATE', undefined]);
});

it('knows from the start of the revel on how strong the player is, and whether he counts for its goals', async () => {
  const game = await start();
  // The revel is ended and opened again while the player is logged in, so that its start itself is
  // tested.
  await game.press('activity', '結束活動 (編號)', '3014');
  await game.press('activity', '開啟活動 (3001 a1004 r1002 6001-6021)', '3014');
  const { player } = game;
  const reached = () => GameData.shareQuestsData.shareQuestsMap[1]!.num;
  expect(record.revelScore).toBe(player.profile.fc);
  const before = reached();
  await game.after(() => {
    // Cutting the lineup to its first entry lowers the player's strength. He then no longer counts
    // for goal 1, whose number falls by one.
    setLineup(player, lineupOf(player).slice(0, 1));
    updateFc(player);
  });
  expect([record.revelScore, reached()]).toEqual([player.profile.fc, before - 1]);
});

it('gives a new player seven days, and sends what he has left there when they end', async () => {
  const game = await start('new');
  expect([record.sevenDaysType, sevenDays.today, sevenDays.getTabs(1).length]).toEqual([1, 1, 1]);
  // Two purchases are tried, and just 1011 goes through.
  await game.after(() => [1011, 1021].map((id) => Facade.getService(SevenDaysService).buy(id)));
  expect(sevenDays.bought).toEqual([1011]);
  await game.press('openActivityRO', '目標積分增加 (n)', '30');
  // With these points 101 can be taken and 102 cannot, so the second award is still open when the
  // days end.
  await game.after(() => [101, 102].map((id) => Facade.getService(SevenDaysService).take(id)));
  expect(sevenDays.taken).toEqual([101]);
  await game.pass(1);
  await game.press('openActivityRO', '目標積分增加 (n)', '20');
  // A quest that he never hands in has the last ten points for the second award.
  await game.after(() => progress(game.player, 'innShout'));
  // One day has passed already, so six more make seven: the type, the points and the quests are
  // all emptied.
  await game.pass(6);
  expect([record.sevenDaysType, sevenDays.getPoints(), sevenDays.rules.getQuests(201)]).toEqual([0, 0, []]);
  await game.pass(1);
  const letters = lettersOf(game.player).filter(({ title }) => title === '七日目標獎勵');
  // The letter holds what was left of the awards, with both goods in one attachment.
  expect(letters.map(({ attachment }) => attachment)).toEqual([
    [
      { id: JADE, num: 30 },
      { id: PILL, num: 5 },
    ],
  ]);
});

it('calls for an exchange of tower vouchers as soon as they suffice', async () => {
  const game = await start();
  const { player } = game;
  // All vouchers are taken away first, so that the reminder starts out unaffordable and the dot is
  // 0.
  await game.after(() => player.bag.take([{ id: VOUCHER, num: player.bag.count(VOUCHER) }]));
  await game.after(() => Facade.getService(TowerExchangeService).remindTowerExchange(1, true));
  expect(dot(TOWER)).toBe(0);
  // The test calls nothing on the service here; the change in the bag alone has to light the dot.
  await game.after(() => player.bag.give([{ id: VOUCHER, num: 20 }]));
  expect(dot(TOWER)).toBe(1);
});
