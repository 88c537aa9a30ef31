/*
 * Runs each red-dot check of the table in a fresh game and compares two things: the mark on one
 * hero and the number passed to the check's feature. The same check runs with that hero in the
 * line-up, with an empty line-up, and with its feature closed. The rows differ in whom they count:
 * the marked heroes of the line-up, all marked ones, or nobody.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { type Ctor, Facade, type Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { DevilStoneService } from '@/model/service/common/devil/DevilStoneService';
import { EquipService } from '@/model/service/common/gear/EquipService';
import { SoulEquipService } from '@/model/service/common/gear/SoulEquipService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';

const MAJOR = 101;
const { warriorData, featureData } = GameData;
const warrior = (id: number) => warriorData.getWarrior(id)!;
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

describe('red dots', () => {
  const checks: [
    check: string,
    service: Ctor<Service>,
    feature: number,
    flag: number,
    counts: 'lineup' | 'all' | 'none',
  ][] = [
    ['doCheckAdvanceEquip', EquipService, 1004010102, Warrior.FLAG_BETTER_EQUIP, 'lineup'],
    ['doCheckEquipStrengthen', EquipService, 900201, Warrior.FLAG_EQUIP_STRENGTHEN, 'lineup'],
    ['doCheckEquipForge', EquipService, 1004010103, Warrior.FLAG_EQUIP_FORGE, 'lineup'],
    ['doCheckAdvanceDevilStone', DevilStoneService, 1004010105, Warrior.FLAG_BETTER_DEVIL_STONE, 'none'],
    ['doCheckDevilStoneUpgrade', DevilStoneService, 1004010106, Warrior.FLAG_DEVIL_STONE_UPGRADE, 'lineup'],
    ['doCheckSoulEquipTip', SoulEquipService, 10040106, Warrior.FLAG_SOUL_EQUIP, 'lineup'],
    ['doCheckWarriorChain', EquipService, 1004010109, Warrior.FLAG_CHAIN_SKILL, 'all'],
    ['doCheckSoulEquipForgeTip', SoulEquipService, 1004010612, Warrior.FLAG_SOUL_EQUIP_FORGE, 'all'],
  ];
  it.each(checks)('%s marks warriors, and counts those who matter', async (check, owner, featureId, flag, counts) => {
    await playGame('player', ItemService, owner);
    // Stays without a call in the 'none' rows, so that the last call and with it the number are
    // undefined there.
    const counted = vi.spyOn(featureData.getFeature(featureId), 'setTipNum');
    const run = () => {
      // Fetched by name, since the table holds names; the call gives the method its service as
      // this.
      Reflect.get(Facade.getService(owner), check).call(Facade.getService(owner));
      return [warrior(MAJOR).hasFlag(flag), counted.mock.lastCall?.[0]];
    };
    warriorData.setLineup([MAJOR]);
    const [marked, inLineup] = run();
    // Counted only after the first run, which sets the marks. The second run expects the same
    // number, for an empty line-up takes no mark away.
    const all = warriorData.recruitedList.filter((one) => one.hasFlag(flag)).length;
    expect([marked, inLineup]).toEqual([true, { none: undefined, lineup: 1, all }[counts]]);
    warriorData.setLineup([]);
    expect(run()).toEqual([true, { none: undefined, lineup: 0, all }[counts]]);

    // Behind a lock the marks stay as they are, but for soul equipment that can be forged.
    warrior(MAJOR).removeFlag(flag);
    // The mark was taken off just before, so a true below can only come from the run behind the
    // lock.
    GameData.profile.features = GameData.profile.features.filter((id) => id !== featureId);
    featureData.openFeatureList();
    expect(run()[0]).toBe(check === 'doCheckSoulEquipForgeTip');
  });
});
