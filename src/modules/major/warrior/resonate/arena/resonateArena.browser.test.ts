/*
 * Plays the tower in a whole game by tapping named parts of the screen, then checks both the
 * visible text and the client's data. The first test fights its way to the next floor and takes
 * the award; the second edits a team and sees what is kept.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { type Game, play } from '../../../../../../test/play';

const AURA = 10100151;
const { resonateArenaData, fightData, featureData } = GameData;
/**
 * A function, so each expectation reads the number of the moment.
 */
const dots = () => featureData.getFeature(FeatureId.RESONANCE_ARENA).displayTipNum;

async function tap(game: Game, ...names: string[]) {
  for (const name of names) {
    // The name must have appeared before the tap, and the game rests after it, so the names have
    // to be given in the order in which the screens open.
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

/** Skips the fight that is being arranged, and closes its result. */
async function fightOut(game: Game) {
  // Kept in a local because fightData.fight is empty once the fight has ended, which the last wait
  // relies on.
  const fight = fightData.fight!;
  const fights = Facade.getService(FightService);
  await game.until(() => fight.receiveResult || fight.actionList.length, 'the fight never began');
  // A fight that already has its result is not asked to end again.
  if (!fight.receiveResult) fights.rpc('fightRO', 'quickEnd', [fight.id]);
  await game.until(() => fight.receiveResult, 'the fight was never decided');
  fights.playEnd(fight);
  await game.until(() => !fightData.fight, 'the fight never ended');
  await game.pass(1500);
}

it('climbs from the main view to the next floor, which brings an award', async () => {
  const game = await play('player', { whole: true, terse: true });
  await game.press('登仙臺通過', '207');
  expect(dots()).toBe(2);
  await tap(game, '主角', '靈氣共鳴', '登仙臺');
  // The count of dots falls from 2 to 1 once the tower has been opened.
  expect([game.text.includes('登仙臺 第2層'), dots()]).toEqual([true, 1]);
  await tap(game, 'point208', '挑戰');
  await game.until(() => game.text.includes('兩場皆勝即可通關'), 'the formation never opened');
  await game.rest();
  await tap(game, 'team2', '開始戰鬥');
  await fightOut(game);
  expect(resonateArenaData.currentPointId).toBe(208);
  expect(game.text).toContain('登仙臺 第3層');

  // Counted beforehand, so that the check below sees just the 500 gained, whatever the bag held.
  const aura = game.player.bag.count(AURA);
  await tap(game, 'btnAward', '領取');
  expect([game.player.bag.count(AURA) - aura, dots()]).toEqual([500, 1]);
});

it('keeps the two teams for it', async () => {
  const game = await play('player', { whole: true });
  await tap(game, '主角', '靈氣共鳴', '登仙臺', 'btnFormation', 'team2', '一鍵下陣', '保存');
  expect(game.text).toContain('陣上至少需要1個夥伴');
  await tap(game, '火', '一鍵上陣', '保存');
  const [, second] = resonateArenaData.fightTeam!.formationList;
  // The first hero of the second team sets the element that the others are compared with.
  expect(second.warriorList.every(({ elementType }) => elementType === second.warriorList[0].elementType)).toBe(true);
  await tap(game, 'backBtn', 'point206');
  expect(game.text).toContain('我的隊伍');
});
