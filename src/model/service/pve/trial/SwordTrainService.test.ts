import { expect, it } from 'vitest';
import { COPPER } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Sword } from '@/model/meta/trial/Sword';
import { playGame } from '../../../../../world/playGame';
import { FightService } from '../fight/FightService';
import { SwordTrainService } from './SwordTrainService';

const { swordData, featureData, profile } = GameData;
const service = () => Facade.getService(SwordTrainService);

/** A letter a stage: passed, open or locked, and a capital for the current one. */
const states = () =>
  swordData
    .getSwordsByType(1)
    .map((sword) => {
      const state = sword.pass ? 'p' : sword.unlock ? 'o' : 'l';
      return sword.hasFlag(Sword.FLAG_CURRENT) ? state.toUpperCase() : state;
    })
    .join('');

it.each([
  [0, 23, 'lll'],
  [0, 60, 'Oll'],
  [102, 60, 'pPl'],
  [102, 65, 'ppO'],
  [103, 1, 'ppP'],
])('after stage %i at level %i the stages are %s', async (passed, level, expected) => {
  await playGame('player', SwordTrainService);
  swordData.passedDic[1] = passed;
  profile.level = level;
  service().refreshSwordList();
  expect(states()).toBe(expected);
});

it.each([
  [2, 6000, 'Oll'],
  [3, 12_000, 'pOl'],
])('pays %i waves once, for one attempt', async (waves, copper, after) => {
  const game = await playGame('player', FightService, SwordTrainService);
  const before = game.player.bag.count(COPPER);
  await game.press('trial', '練劍結果 (關卡 勝幾波)', `101 ${waves}`);
  expect(featureData.getFeature(1005010701).displayTipNum).toBe(2);
  for (let tap = 0; tap < 2; tap++) {
    service().receiveAward(101);
    await game.settle();
  }
  expect(game.player.bag.count(COPPER) - before).toBe(copper);
  expect([states(), featureData.getFeature(1005010701).displayTipNum]).toEqual([after, 1]);
});
