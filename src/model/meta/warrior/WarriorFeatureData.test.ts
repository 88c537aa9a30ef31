/*
 * Checks which tabs of a hero's frame show a dot, on features from a played game's data and on
 * heroes built for the purpose.
 */
import { beforeAll, expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../../world/playGame';
import { Warrior } from './Warrior';
import { WarriorFeatureData } from './WarriorFeatureData';

// Vitest runs a function returned from beforeAll as its teardown, so the game stops after the last
// test.
beforeAll(async () => (await playGame('player')).stop);

it.each([
  [10040101, Warrior.FLAG_ACTIVE_FORM, [true, false]],
  [10040101, Warrior.FLAG_DEVIL_STONE_UPGRADE, [true, false]],
  [10040101, Warrior.FLAG_STAR_UPGRADE, [false, false]],
  [10040103, Warrior.FLAG_WARRIOR_GAS, [true, true]],
  [10040104, Warrior.FLAG_BETTER_DEVIL_STONE, [false, false]],
  [1004010105, Warrior.FLAG_BETTER_DEVIL_STONE, [true, false]],
  [10040107, Warrior.FLAG_WEAPON_ALREADY_EQUIP, [true, false]],
])('tab %i with flag %i has a dot for a raised and for an untouched hero: %j', (id, flag, dots) => {
  // Level 2 stands for a raised hero, level 1 for an untouched one; only the star tab, 10040103,
  // expects a dot for both.
  const hasTip = (level: number) => {
    const hero = Object.assign(new Warrior(221), { level, flags: flag });
    return new WarriorFeatureData(GameData.featureData.getFeature(id), hero).hasTip();
  };
  expect([hasTip(2), hasTip(1)]).toEqual(dots);
});

it('leads to where stones are found by the tab of the protagonist alone', () => {
  const { featureData, warriorData } = GameData;
  // The count is set on 1004010401 but read from 10040104, so it must carry up to that tab.
  featureData.getFeature(1004010401).setTipNum(1);
  const tab = featureData.getFeature(10040104);
  const heroes = [warriorData.getMajorWarrior(), new Warrior(221)];
  expect(heroes.map((hero) => new WarriorFeatureData(tab, hero).hasTip())).toEqual([true, false]);
});
