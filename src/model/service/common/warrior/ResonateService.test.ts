/*
 * Runs ResonateService together with SkillService and FosterService in the world of meetHeroes. A
 * test sends requests through the service, waits with settle for the answers and then compares
 * GameData, the notices and the red dots. The first group covers the upgrade and the formations,
 * the second a hero's way into a platform slot and out again. Steps within a test build on each
 * other, so their order matters.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FOSTER_VALUES, Warrior } from '@/model/meta/warrior/Warrior';
import { meetHeroes } from '../../../../../test/meetHeroes';
import { FosterService } from './FosterService';
import { ResonateService } from './ResonateService';
import { SkillService } from './SkillService';

const [INK, PAPER, SWORDSMAN] = [221, 213, 225];
const [METAL, WATER] = [1, 3];
const [AURA, PEARL] = [10100151, 34000023];

const { warriorData, resonateData, resonateTroughData, featureData } = GameData;
const hero = (id: number) => warriorData.getWarrior(id)!;
const tips = (id: number) => featureData.getFeature(id).displayTipNum;
const service = () => Facade.getService(ResonateService);
const enter = () => meetHeroes(SkillService, FosterService, ResonateService);

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

describe('the resonance', () => {
  it('rises once until its popup has closed, but at once after a refusal', async () => {
    const { settle, world } = await enter();
    // The first tap is refused, which sets lastOperateTime back to 0, so the second passes at
    // once. The third falls into the pause that the second began and is dropped.
    world.faults.aim('refuse', 'upgradeResonate');
    for (let tap = 0; tap < 3; tap++) {
      service().resonateUpgrade();
      await settle();
    }
    expect(GameData.profile.commonData.getResonateLevel()).toBe(9);
    expect(resonateData.getResonateByType(WATER)!.isOpen()).toBe(true);
    // One for a level that can be paid, and three for resonances with both an empty position and a
    // free form.
    expect(tips(FeatureId.RESONANCE_LEVEL)).toBe(1 + 3);
  });

  it('rises once, however late the answer is', async () => {
    const { settle, world, calls } = await enter();
    world.faults.aim('loseAnswer', 'upgradeResonate');
    service().resonateUpgrade();
    await settle();
    // The pause of 5000 ms is over after 6000, so it can't be what keeps the count of calls at
    // one.
    vi.setSystemTime(Date.now() + 6000);
    service().resonateUpgrade();
    expect(calls.filter(([, method]) => method === 'upgradeResonate')).toHaveLength(1);
  });

  it('lets a form stand once, and empties a position without a flight', async () => {
    const { settle, notices, logInAnew, answer } = await enter();
    const metal = () => resonateData.getResonateByType(METAL)!;
    const place = (pos: number, formId: number) => {
      service().changeResonateFormation(METAL, pos, formId);
      return settle();
    };
    const fc = hero(INK).getFc();
    await place(1, 21301);
    await place(2, 22501);
    // The form already stands at position 1, so this moves it: 1 becomes empty and 3 is taken.
    await place(3, 21301);
    await place(2, 0);
    expect(metal().positionList.map(({ warriorForm }) => warriorForm?.templateId ?? 0)).toEqual([0, 0, 21301, 0, 0]);
    // Four changes but three notices, since emptying position 2 leaves no form to announce.
    expect(notices.filter(([name]) => name === 'RESONATE_CHANGE_POS')).toHaveLength(3);
    expect(metal().getTypeAttrAdv()[0]).toContain('+2%');
    expect(hero(INK).getFc()).toBeGreaterThan(fc);
    await logInAnew();
    expect(metal().formationPos).toEqual([0, 0, 21301, 0, 0]);
    // The answer names position 5 alone. That 3 is empty afterwards is the work of
    // setResonateFormation.
    answer(30060, { type: METAL, pos: 5, formId: 21301, warriorId: PAPER });
    expect(metal().formationPos).toEqual([0, 0, 0, 0, 21301]);
  });
});

describe('the platform', () => {
  it('returns what a hero has cost, lends him the lowest levels of the best five, and takes them back', async () => {
    const { settle, player, change, shown } = await enter();
    const swordsman = hero(SWORDSMAN);
    const pearls = player.bag.count(PEARL);
    service().openResonateTrough();
    Facade.getService(FosterService).foster(swordsman);
    await settle();
    expect(player.bag.count(PEARL)).toBe(pearls - 1);

    service().addTroughWarrior(1, SWORDSMAN);
    await settle();
    // The pearl spent on cultivation is back, and the list of returned goods has opened one award
    // popup.
    expect([player.bag.count(PEARL), shown('AwardResultView.alert').length]).toEqual([pearls, 1]);
    expect(swordsman).toMatchObject({ troughPosId: 1, talentLevel: 3, fosterLevel: 2 });
    expect(FOSTER_VALUES.filter(({ field }) => swordsman[field] > 0)).toEqual([]);
    expect(swordsman.hasFlag(Warrior.FLAG_FOSTER | Warrior.FLAG_TALENT_UPGRADE)).toBe(false);

    await change(PAPER, { talentLevel: 9 });
    // The lowest talent level among the lending heroes went from 3 to 4, and the hero in the slot
    // follows it.
    expect(swordsman.talentLevel).toBe(4);
    expect(resonateTroughData.warriorList).not.toContain(swordsman);

    service().downResonateTrough(1);
    await settle();
    expect(swordsman).toMatchObject({ troughPosId: 0, talentLevel: 0, fosterLevel: 0 });
    // Out of the slot he has a next layer of his own again, so the dot that was dark in the slot
    // returns.
    expect(swordsman.hasFlag(Warrior.FLAG_FOSTER)).toBe(true);
  });

  it('has a dot for what can be paid and for a free slot, but not for one that waits', async () => {
    const { settle, leave } = await enter();
    const dots = [];
    for (const step of [
      () => leave(AURA, 1300),
      () => service().openResonateTrough(),
      () => service().addTroughWarrior(1, SWORDSMAN),
      () => service().downResonateTrough(1),
      () => service().finishTroughCold(1),
    ]) {
      await step();
      await settle();
      dots.push(tips(FeatureId.RESONANCE_TROUGH));
    }
    // In turn: the opening can be paid; a slot is free; the slot is taken; it is cooling; it is
    // free again.
    expect(dots).toEqual([1, 1, 0, 0, 1]);
  });
});
