/*
 * Plays GuTowerService in the test game that playTower builds and checks stars, challenges left,
 * floor locks, awards and red dots. The helper fight() asks for the line-up of a point, turns it
 * into fight parameters and lets the fight run out. The expected numbers rest on the state the
 * player begins with, such as five challenges and a star already won at point 1.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GuTower } from '@/model/meta/trial/GuTower';
import { playTower } from '../../../../../test/towers';
import { FightService } from '../fight/FightService';
import { GuTowerService } from './GuTowerService';

const FIGHT = 41;
const { guTowerData, fightData, featureData, profile } = GameData;
const towers = () => Facade.getService(GuTowerService);
const fights = () => Facade.getService(FightService);
const dots = () => featureData.getFeature(FeatureId.GU_TOWER).displayTipNum;
const left = () => profile.getCd(CounterId.GU_TOWER).getValue();
const enter = () => playTower(GuTowerService);
const floor = (id: number) => guTowerData.guTowerMap[id]!;

/** Asks for the line-up of a point, and fights as it is. */
async function fight(game: Awaited<ReturnType<typeof enter>>, pointId: number) {
  towers().getGuTowerFormation(pointId);
  await game.settle();
  const { attacker } = game.opened('GuTowerFightFormationCmd').at(-1) as FightRecord;
  // Asking for a line-up must not make its record the current fight; that is left to startFight.
  expect(fightData.fight).toBeNull();
  // NPCs are named by warriorId with type 2, the player's own warriors by templateId with type 1.
  // Everyone keeps the position that was offered.
  const warriorList = attacker.warriorList.map((one) => ({
    warriorId: one.isNpc() ? one.warriorId : one.templateId,
    type: one.isNpc() ? 2 : 1,
    position: one.pos,
  }));
  fights().startFight(new FightParamsContext(FIGHT, { templateId: pointId, warriorList }));
  return game.fightOut();
}

it('counts a challenge only for the first star, and leads on to the next point', async () => {
  const game = await enter();
  await fight(game, 4);
  // The first star at point 4 costs one of five challenges, which leaves 4, and point 5 is next.
  expect([left(), floor(1).getPointStar(4) > 0, floor(1).getCurrAttackId()]).toEqual([4, true, 5]);
  expect(game.raised('GU_TOWER_SHOW_TWEEN')).toEqual([true]);
  // Point 4 has its star by now, so fighting there again leaves the count at 4.
  await fight(game, 4);
  expect(left()).toBe(4);
  // The last point of floor 1: its first star reports the floor as passed and takes the lock off
  // floor 2.
  await fight(game, 5);
  expect([game.raised('GU_TOWER_PASS_ALERT'), floor(2).hasFlag(GuTower.FLAG_LOCKED)]).toEqual([[1], false]);
});

it('tells of no passed floor after a lost fight for the last point', async () => {
  const game = await enter();
  // Handed in directly, without a fight. The current point is 5 but only point 4 has stars, so the
  // alert carries -1 instead of floor 1.
  game.answer(44631, { templateId: 1, currentPointId: 5, pointStarMap: { 4: 3 } });
  expect(game.raised('GU_TOWER_PASS_ALERT')).toEqual([-1]);
});

it('refuses a line-up that stands on closed cells or leaves its ally behind', async () => {
  const game = await enter();
  const start = async (templateId: number, ...cells: number[]) => {
    // The same warrior fills each cell, because these cases turn on the positions alone.
    const warriorList = cells.map((position) => ({ warriorId: 101, type: 1, position }));
    fights().startFight(new FightParamsContext(FIGHT, { templateId, warriorList }));
    await game.settle();
    return game.shown('TipsView.showAlert').at(-1);
  };
  expect(await start(2, 0)).toEqual(['當前位置不可上陣']);
  expect(await start(3, 4)).toEqual(['被保護對象不能改變位置']);
  // Both line-ups were turned down before a fight came into being.
  expect(fightData.fight).toBeNull();
});

it('pays all awards that the stars of a floor have reached, once', async () => {
  const game = await enter();
  expect(dots()).toBe(2);
  // One request for floor 1 pays 11 and 12 together. The repeated 12 and the call for 13 send
  // nothing more, and 13 stays out of the received list.
  for (const id of [11, 12, 12, 13]) towers().receiveGuTowerProgressAward(id);
  await game.settle();
  expect(game.calls.filter(([, method]) => method === 'receiveGuTowerProgressAward')).toEqual([
    ['trialRO', 'receiveGuTowerProgressAward', 1],
  ]);
  expect([floor(1).pointAwardReceiveds, dots()]).toEqual([[11, 12], 1]);
});

it('asks for no line-up without a challenge, except where a star was won', async () => {
  const game = await enter();
  // Spent on the server's side, so the client learns of it only once the game has settled.
  game.world.step(() => game.player.counter(CounterId.GU_TOWER).spend(5));
  await game.settle();
  towers().getGuTowerFormation(4);
  expect(game.shown('TipsView.showAlert')).toEqual([['今日挑戰次數已用盡']]);
  // Point 1 already has a star, so its line-up opens with no challenge left. The single opening
  // counted below also shows that the request for point 4 opened none.
  towers().getGuTowerFormation(1);
  await game.settle();
  expect(game.opened('GuTowerFightFormationCmd')).toHaveLength(1);
});
