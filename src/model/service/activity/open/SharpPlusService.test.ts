/*
 * Plays the service against a simulated server and checks what arrives in GameData.sharpData, the
 * server's total and the feature's tip. A test enters a game of its own, acts through the service
 * or through controls of the simulated world, and then awaits settle before it looks at the
 * result. Expectations rest on the player's prepared state, so several tests first read a value
 * and compare the change with it.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { DAILY_POINTS, JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ActivityService } from '@/model/service/activity/ActivityService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { playGame } from '../../../../../world/playGame';
import { EXCHANGE, SEAL, SHARE, SharpPlusService } from './SharpPlusService';

const OIL = 32400033;

async function enter() {
  const game = await playGame('player', ActivityService, ItemService, QuestsService, FightService, SharpPlusService);
  return { game, data: GameData.sharpData, service: Facade.getService(SharpPlusService) };
}
/**
 * A function, not a value, because the total is read again after the server has changed it.
 */
const total = () => GameData.globalInfo.sharpPlusTotalScore;

it('pays for the points of the server and for the own ones, once each', async () => {
  const { game, data, service } = await enter();
  const [taken, due, next] = data.totalAwardList;
  // The first three awards of the list are expected in three different states, which lets one test
  // cover all of them.
  expect([taken, due, next].map((one) => data.getAwardState(one))).toEqual(['received', 'due', 'unreached']);
  service.receiveTotalAward(due.id);
  service.receiveSingleAward(data.singleAwardList[1].id);
  await game.settle();
  // The own tip falls to 0, so the second of the single awards was the last one due.
  expect([data.getAwardState(due), data.singleTipNum]).toEqual(['received', 0]);
  // Raises the server's total from outside the player, enough for the award that was out of reach
  // before.
  await game.press('activity', '鋒芒他人積分 (千)', '20');
  expect(data.getAwardState(next)).toBe('due');
});

it('strengthens the seal as often as the day has made the player active', async () => {
  const { game, data, service } = await enter();
  // Starts with nothing to seal and with template 1 as the next step, so that what follows comes
  // from the points given.
  expect([data.getCanSealCount(), data.getSealNoFinishTemplate()?.id]).toEqual([0, 1]);
  game.world.player('player', '1').bag.give([{ id: DAILY_POINTS, num: 50 }]);
  await game.settle();
  // The 50 points allow two strengthenings.
  expect(data.typeTipDic[SEAL]).toBe(2);
  const before = [data.singleScore, total()];
  // Two calls without a settle between them: the second finds the first still unanswered, so the
  // count rises to 1 and both scores by 50, not by 100.
  service.strengthenSeal();
  service.strengthenSeal();
  await game.settle();
  expect([data.sealStrongCount, data.singleScore, total()]).toEqual([1, before[0] + 50, before[1] + 50]);
  // Another 50 points bring two more, which makes three together with the one left. The loop
  // settles after each call, so all three are carried out: 1 + 3 = 4, the last step, after which
  // no template remains.
  game.world.player('player', '1').bag.give([{ id: DAILY_POINTS, num: 50 }]);
  for (let i = 0; i < 3; i++) {
    service.strengthenSeal();
    await game.settle();
  }
  expect([data.sealStrongCount, data.getSealTemplate(), data.typeTipDic[SEAL]]).toEqual([4, null, 0]);
});

it('makes up missing goods with jade, and counts only exchanges that remind', async () => {
  const { game, data, service } = await enter();
  // Takes the first and the fourth row; the empty places skip those between.
  const [first, , , iron] = GameConfig.getSheetList('sharpPlusExchange', 'id');
  const tips = data.typeTipDic[EXCHANGE];
  service.exchangeCheckBox(iron.id, false);
  await game.settle();
  // The tip falls by exactly one, so this row was among the possible exchanges before it was
  // silenced.
  expect([data.isReminded(iron), data.typeTipDic[EXCHANGE]]).toEqual([false, tips - 1]);
  // Read before the exchange. Afterwards 200 come in and 16 + 15 = 31 go out, which leaves the
  // player 169 ahead.
  const jade = GameData.itemData.getItemNum(JADE);
  service.exchangeAward(first.id, false);
  await game.settle();
  // Two of the sand and one of the oil are missing; 200 are the award.
  expect([data.getExchangeCount(first), GameData.itemData.getItemNum(JADE)]).toEqual([1, jade + 200 - 16 - 15]);
});

it('lets a payment bring goods, which may make an exchange possible', async () => {
  const { game, data } = await enter();
  // Takes oil away first, so that the goods of the payment make a visible difference to the tip.
  game.world.player('player', '1').bag.take([{ id: OIL, num: 4 }]);
  await game.settle();
  const tips = data.typeTipDic[EXCHANGE];
  await game.press('shop', '買下商品 (id)', '8412');
  expect([GameData.itemData.getItemNum(OIL), data.typeTipDic[EXCHANGE]]).toEqual([49, tips + 2]);
});

it("counts a day's first share, which frees the box", async () => {
  const { game, data, service } = await enter();
  const before = data.shareCount;
  // Two things wait before the first share; one of them is that today has none yet.
  expect(data.typeTipDic[SHARE]).toBe(2);
  service.share();
  await game.settle();
  // A second share on the same day: the count stays at one more than before.
  service.share();
  await game.settle();
  expect([data.shareCount, data.canShareReceived]).toEqual([before + 1, true]);
  service.receiveShareBox();
  await game.settle();
  expect(data.canShareReceived).toBe(false);
});

it("pays for the day's best damage, until midnight brings another boss", async () => {
  const { game, data, service } = await enter();
  const { bossId } = data;
  await game.press('activity', '鋒芒首領傷害 (萬)', '10');
  // The damage set above reaches as far as the award with power 3, so the first award can be
  // taken.
  expect(data.getLastBossAwardTemplate()?.power).toBe(3);
  const [first] = data.getBossAwardTemplateList();
  service.receiveBossAward(first.id);
  await game.settle();
  expect(data.getBossAwardState(first)).toBe('received');
  // A full day is sure to cross midnight, whatever hour the game began at.
  await game.world.advance(24 * 3_600_000);
  await game.settle();
  expect([data.bossId === bossId, data.hurt, data.bossAwardReceiveds]).toEqual([false, 0, []]);
});

it('begins a run with nothing of the last one, whatever the server tells of it', async () => {
  const { game, data } = await enter();
  const { templateId } = data;
  // Shows that there is something to lose; without it the zeros at the end would prove nothing.
  expect([data.singleScore > 0, data.totalReceiveds.length > 0, total() > 0]).toEqual([true, true, true]);
  // The two messages take the activity through a change of status, which makes it start anew. Just
  // templateId may survive that.
  game.answer(1301, { id: 3010, status: 1 });
  game.answer(1301, { id: 3010, status: 2 });
  expect([data.templateId, data.singleScore, data.totalReceiveds, total()]).toEqual([templateId, 0, [], 0]);
});

it('counts what waits as soon as its feature opens', async () => {
  const { game, data } = await enter();
  const { featureData } = GameData;
  const dots = () => featureData.getFeature(FeatureId.SHARP_PLUS).displayTipNum;
  const before = dots();
  // The points arrive while the feature is shut, so the count is skipped. Opening it again must
  // bring the count up to date without another message about points.
  featureData.disabledFeatures = [5013];
  featureData.openFeatureList();
  game.answer(21312, data.singleAwardList.at(-1)!.score);
  await game.settle();
  featureData.disabledFeatures = [];
  featureData.openFeatureList();
  await game.settle();
  expect(dots()).toBeGreaterThan(before);
});
