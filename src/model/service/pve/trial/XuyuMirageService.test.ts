import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../../../world/playGame';
import { FightService } from '../fight/FightService';
import { XuyuMirageService } from './XuyuMirageService';

const { xuyuMirageData: data, warriorData, fightData } = GameData;
const mirage = () => Facade.getService(XuyuMirageService);
const shown = () => data.showTarget.map(({ templateId }) => templateId);
const energies = () => warriorData.recruitedList.map(({ xuyuHp }) => xuyuHp);

async function enter() {
  const game = await playGame('player', FightService, XuyuMirageService);
  const fights = Facade.getService(FightService);
  const send = async (method: string) => {
    fights.rpc('fightRO', method, [fightData.fight!.data.id]);
    await game.settle();
  };
  async function fight(id: number, meanwhile?: () => Promise<void>) {
    mirage().attackTarget(id);
    await game.settle();
    const record = fightData.fight;
    if (!record) return;
    await send('startFight');
    if (!record.receiveResult) await send('quickEnd');
    await meanwhile?.();
    fights.playEnd(record);
    await game.settle();
  }
  return { ...game, fight };
}

it('goes from grade to grade with the wounds of the last fight, until a reset heals everybody', async () => {
  const game = await enter();
  expect([data.passId, shown()]).toEqual([3, [4, 5, 6]]);
  await game.fight(5);
  expect(data.passId).toBe(3);
  await game.fight(4);
  mirage().getNextTarget();
  await game.settle();
  expect([data.passId, shown()]).toEqual([4, [5, 6, 7]]);
  expect(energies().some((hp) => hp < 1)).toBe(true);
  mirage().finishForceEvent(0);
  await game.settle();

  await game.fight(5);
  expect([data.passId, data.receivable, data.getPointAwardCountUnreceived()]).toEqual([5, true, 1]);
  await game.fight(6);
  mirage().getXuyuMirageData();
  await game.settle();
  // Whoever comes back to it finds the box that he has left.
  expect([data.passId, shown()]).toEqual([5, [5, 6, 7]]);
  const before = game.player.bag.count(JADE);
  for (let i = 0; i < 2; i++) {
    mirage().receiveTargetAward();
    mirage().receiveStageAward(1);
  }
  await game.settle();
  // The next one comes into sight once the box is open.
  await game.settle();
  expect([data.receivable, shown(), data.receivedPointAward]).toEqual([false, [6, 7, 8], [1]]);
  expect(game.player.bag.count(JADE)).toBe(before + 15 + 50);

  for (let i = 0; i < 2; i++) mirage().resetXuyuMirageData();
  await game.settle();
  expect([data.passId, data.stage, shown(), new Set(energies())]).toEqual([0, 1, [1, 2, 3], new Set([1])]);
  mirage().allAttack();
  await game.settle();
  expect([data.passId, shown()]).toEqual([5, [6, 7, 8]]);
});

it('brings the awards of passed grades once more to who has bought that, once each and for one run', async () => {
  const game = await enter();
  const jade = game.player.bag.count(JADE);
  for (let i = 0; i < 2; i++) mirage().buyDoubleAward();
  await game.settle();
  expect([data.buyDoubleAward, data.getDoubleCountUnreceived()]).toEqual([true, 3]);
  expect(game.player.bag.count(JADE)).toBe(jade - 50);
  mirage().receiveDoublePointAward(2);
  mirage().receiveDoublePointAward(4);
  await game.settle();
  expect(data.doublePointAwardReceived).toEqual([2]);
  mirage().resetXuyuMirageData();
  await game.settle();
  expect(data.passId).toBe(3);
  for (let i = 0; i < 2; i++) mirage().allReceiveAward();
  await game.settle();
  expect([data.hasDoubleReceive(), data.doublePointAwardReceived]).toEqual([false, [2, 1, 3]]);
  mirage().resetXuyuMirageData();
  await game.settle();
  expect([data.passId, data.buyDoubleAward, data.canBuyDouble()]).toEqual([0, false, false]);
});

it('brings the boxes of the bar once more also when the player has risen to better ones', async () => {
  await enter();
  const boxes = () => data.doubleAwardList.filter((award) => !award.isPointAward()).map(({ templateId }) => templateId);
  const bar = () => data.getStageAwards().map(({ id }) => id);
  expect(boxes()).toEqual(bar());
  data.receivedLevel = 2;
  expect(boxes()).toEqual(bar());
});

it('lets nobody pass who has not answered whoever waits, and takes the price once', async () => {
  const game = await enter();
  const meet = (event: number) => game.press('xuyuMirageRO', '幻境事件 (1 2 3)', String(event));
  const jade = () => game.player.bag.count(JADE);
  const paid = async (ask: () => void) => {
    const before = jade();
    for (let i = 0; i < 2; i++) ask();
    await game.settle();
    return before - jade();
  };
  await meet(1);
  await game.fight(4);
  expect([data.passId, data.getForceEvent()?.id]).toEqual([3, 1]);
  expect(await paid(() => mirage().finishForceEvent(9))).toBe(0);
  expect(data.getForceEvent()?.id).toBe(1);
  expect(await paid(() => mirage().finishForceEvent(2))).toBe(50);
  expect(data.getForceEvent()).toBe(null);

  await meet(3);
  expect(data.getReviveWarriorList()).toHaveLength(1);
  expect(await paid(() => mirage().reviveEvent())).toBe(40);
  expect([data.getReviveWarriorList(), data.getForceEvent()]).toEqual([[], null]);

  await game.fight(4);
  expect(data.getForceEvent()?.id).toBe(1);
  mirage().finishForceEvent(0);
  await game.settle();
  await game.press('xuyuMirageRO', '幻境全滅');
  await meet(2);
  warriorData.recruitedList[0].xuyuHp = 0.8;
  expect(await paid(() => mirage().finishForceEvent(1))).toBe(20);
  expect(energies().slice(0, 2)).toEqual([1, 0]);
});

it('enters the next stage with the reset after a whole one, and keeps the last guard until then', async () => {
  const game = await enter();
  await game.press('xuyuMirageRO', '幻境 (通關到第幾重)', '19');
  expect(shown()).toEqual([20]);
  await game.fight(20);
  mirage().receiveTargetAward();
  await game.settle();
  expect([shown(), data.getStageNext()]).toEqual([[20], null]);
  mirage().resetXuyuMirageData();
  await game.settle();
  expect([data.stage, shown()]).toEqual([2, [21, 22, 23]]);
});

it('counts a won grade once, also when the line breaks before the fight has been shown', async () => {
  const game = await enter();
  await game.fight(4, game.reconnect);
  expect([data.passId, shown()]).toEqual([4, [5, 6, 7]]);
});

it('lets nobody fight whose energy is gone', async () => {
  const game = await enter();
  await game.press('xuyuMirageRO', '幻境全滅');
  expect(data.isSurvive()).toBe(false);
  await game.fight(4);
  expect([fightData.fight, data.passId]).toEqual([null, 3]);
});

it('calls for a reset only when there is something to begin anew', async () => {
  await enter();
  const dots = () => {
    mirage().checkTipNum();
    return GameData.featureData.getFeature(FeatureId.XUYU_MIRAGE).displayTipNum;
  };
  const before = dots();
  data.passId = 0;
  expect([before, dots()]).toEqual([1, 0]);
});
