/*
 * Runs ElementPointService in a simulated game and checks the tier data, jade and red dots that
 * result. Each test builds its game with enter(), whose beat() carries one guard from the attack
 * to the end of the fight. settle() has to be awaited before results are read, because the answers
 * and the deferred recount of the dots come later.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DAY } from '@/utils/spans';
import { playGame } from '../../../../../world/playGame';
import { FightService } from '../fight/FightService';
import { ElementPointService } from './ElementPointService';

const { elementPointData: data, fightData, featureData } = GameData;
const elements = () => Facade.getService(ElementPointService);
const dots = () => featureData.getFeature(FeatureId.ELEMENT_TOWER).displayTipNum;

async function enter() {
  const game = await playGame('player', FightService, ElementPointService);
  // Takes the dot of the local tip out of the count, so the numbers below come from awards alone.
  GameData.setLocalTipTime('TIPTIME_ELEMENT_POINT');
  const fights = Facade.getService(FightService);
  const send = async (method: string) => {
    fights.rpc('fightRO', method, [fightData.fight!.data.id]);
    await game.settle();
  };
  /** Fights a guard, or sees him flee. */
  async function beat(id: number) {
    elements().attack(id);
    await game.settle();
    const record = fightData.fight;
    // No fight record after an attack means that the guard fled, so there is nothing to play out.
    if (!record) return;
    await send('startFight');
    if (!record.receiveResult) await send('quickEnd');
    fights.playEnd(record);
    await game.settle();
  }
  return { ...game, beat };
}

it('opens the next tier when all five guards have fallen and the box was opened', async () => {
  const game = await enter();
  const jade = game.player.bag.count(JADE);
  await game.beat(7101);
  expect(data.getBattleElementTier()!.passPoint).toEqual([7101]);
  await game.beat(7102);
  // That one flees, and whoever has waited for his fight goes on.
  expect([game.opened.at(-1), game.notices.some(([name]) => name === 'FIGHT_ERROR')]).toEqual([
    ['ElementFastAttackCmd', 7102],
    true,
  ]);
  for (const id of [7103, 7104, 7105]) await game.beat(id);
  // The award for everybody is waiting too, as the last test shows, but it counts only when
  // nothing else does. The 1 is the box alone.
  expect([data.getBattleElementTier()!.receive(), dots()]).toEqual([true, 1]);
  // The second call comes before the first is answered and must not move the tier on twice.
  for (let i = 0; i < 2; i++) elements().receivePassAward(1);
  await game.settle();
  expect([data.currentTier, data.elementTierMap[1]!.receivePass, data.getNextBigAwardFloor()!.id]).toEqual([
    2,
    true,
    2,
  ]);
  expect(game.player.bag.count(JADE)).toBe(jade);
  // The data is loaded afresh here, so this shows that the server has moved on as well, not just
  // the client.
  await game.reconnect();
  expect([data.currentTier, data.getBattleElementTier()!.passPoint]).toEqual([2, []]);
});

it('begins a tier anew at midnight that was not finished', async () => {
  const game = await enter();
  await game.beat(7101);
  await game.world.advance(DAY);
  await game.settle();
  expect(data.getBattleElementTier()!.passPoint).toEqual([]);
});

it('shows a red dot as soon as the trial opens', async () => {
  const game = await enter();
  // Cleared by hand, so that the 1 below can only come from the recount that opening the features
  // sets off.
  featureData.getFeature(FeatureId.ELEMENT_TOWER).setTipNum(0);
  featureData.openFeatureList();
  await game.settle();
  expect(dots()).toBe(1);
});

it('pays everybody once for a tier that somebody has passed first', async () => {
  const game = await enter();
  const jade = game.player.bag.count(JADE);
  expect([data.elementTierRecordMap[1]!.checkAvailable(), dots()]).toEqual([true, 1]);
  // Asked twice, paid once: the jade rises by 50, not by 100.
  for (let i = 0; i < 2; i++) elements().receiveElementTierAllAward(1);
  await game.settle();
  expect([game.player.bag.count(JADE), data.elementTierRecordMap[1]!.checkAvailable(), dots()]).toEqual([
    jade + 50,
    false,
    0,
  ]);
});
