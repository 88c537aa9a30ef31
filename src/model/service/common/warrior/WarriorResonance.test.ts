import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FOSTER_VALUES, Warrior } from '@/model/meta/warrior/Warrior';
import { EquipService } from '@/model/service/common/gear/EquipService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { pushWarrior, warriorOf } from '../../../../../world/features/warrior/warriors';
import { playGameIn } from '../../../../../world/playGame';
import { SkillService } from './SkillService';
import { WarriorService } from './WarriorService';

const [INK, PAPER, SWORDSMAN] = [221, 213, 225];
const [METAL, WATER] = [1, 3];
const [AURA, PEARL] = [10100151, 34000023];
const [LEVEL_TAB, TROUGH_TAB] = [10030701, 10030703];
const FULL = { fosterAtt: 100, fosterHp: 100, fosterPhyDef: 100, fosterMagDef: 100, fosterAgi: 100 };

const { warriorData, resonateData, resonateTroughData, featureData } = GameData;
const hero = (id: number) => warriorData.getWarrior(id)!;
const tips = (id: number) => featureData.getFeature(id).displayTipNum;

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

async function enterWorld() {
  const game = await playGameIn(
    { terse: true },
    'player',
    FightService,
    ItemService,
    EquipService,
    SkillService,
    WarriorService,
  );
  const { world, player, settle } = game;
  const onServer = async (change: () => void) => {
    await world.step(change);
    await settle();
  };
  return {
    ...game,
    service: Facade.getService(WarriorService),
    change: (id: number, fields: object) =>
      onServer(() => {
        Object.assign(warriorOf(player, id), fields);
        pushWarrior(player, id);
      }),
    leave: (id: number, num: number) => onServer(() => player.bag.take([{ id, num: player.bag.count(id) - num }])),
  };
}

describe('cultivation', () => {
  it.each([
    ['a value can rise', {}, 1, true],
    ['the pearls have run out', {}, 0, false],
    ['he is below the level of the dot', { level: 9 }, 1, false],
    ['he can break through', FULL, 0, true],
    ['he is too low to break through', { ...FULL, level: 29 }, 1, false],
    ['he is at the top', { fosterLevel: 20 }, 1, false],
    ['he stands in a slot', { troughPosId: 1 }, 1, false],
  ])('marks a hero or not when %s', async (_, fields, pearls, isMarked) => {
    const { change, leave } = await enterWorld();
    await change(INK, fields);
    await leave(PEARL, pearls);
    expect(hero(INK).hasFlag(Warrior.FLAG_FOSTER)).toBe(isMarked);
  });

  it('shows a breakthrough whose screen has closed before the answer, and holds no update back', async () => {
    const { service, change, settle, opened } = await enterWorld();
    await change(INK, FULL);
    const [fc, drawn] = [hero(INK).getFc(), vi.fn()];
    hero(INK).onUpdate(null, drawn);
    service.fosterUpgrade(hero(INK));
    service.fosterUpgrade(hero(INK));
    await settle();
    expect(hero(INK)).toMatchObject({ fosterLevel: 4, fosterAtt: 0 });
    expect(hero(INK).getFc()).toBeGreaterThan(fc);
    expect(drawn).toHaveBeenCalled();
    expect(opened.at(-1)).toEqual(['WarriorFosterResultCmd', hero(INK)]);
  });
});

describe('the resonance', () => {
  it('rises once until its popup has closed, but at once after a refusal', async () => {
    const { service, settle, world } = await enterWorld();
    world.faults.aim('refuse', 'upgradeResonate');
    for (let tap = 0; tap < 3; tap++) {
      service.resonateUpgrade();
      await settle();
    }
    expect(GameData.profile.commonData.getResonateLevel()).toBe(9);
    expect(resonateData.getResonateByType(WATER)!.isOpen()).toBe(true);
    expect(tips(LEVEL_TAB)).toBe(1 + 3);
  });

  it('lets a form stand once, and empties a position without a flight', async () => {
    const { service, settle, notices, logInAnew, answer } = await enterWorld();
    const metal = () => resonateData.getResonateByType(METAL)!;
    const place = (pos: number, formId: number) => {
      service.changeResonateFormation(METAL, pos, formId);
      return settle();
    };
    const fc = hero(INK).getFc();
    await place(1, 21301);
    await place(2, 22501);
    await place(3, 21301);
    await place(2, 0);
    expect(metal().positionList.map(({ warriorForm }) => warriorForm?.templateId ?? 0)).toEqual([0, 0, 21301, 0, 0]);
    expect(notices.filter(([name]) => name === 'RESONATE_CHANGE_POS')).toHaveLength(3);
    expect(metal().getTypeAttrAdv()[0]).toContain('+2%');
    expect(hero(INK).getFc()).toBeGreaterThan(fc);
    await logInAnew();
    expect(metal().formationPos).toEqual([0, 0, 21301, 0, 0]);
    answer(30060, { type: METAL, pos: 5, formId: 21301, warriorId: PAPER });
    expect(metal().formationPos).toEqual([0, 0, 0, 0, 21301]);
  });
});

describe('the platform', () => {
  it('returns what a hero has cost, lends him the lowest levels of the best five, and takes them back', async () => {
    const { service, settle, player, change, shown } = await enterWorld();
    const swordsman = hero(SWORDSMAN);
    const pearls = player.bag.count(PEARL);
    service.openResonateTrough();
    service.foster(swordsman);
    await settle();
    expect(player.bag.count(PEARL)).toBe(pearls - 1);

    service.addTroughWarrior(1, SWORDSMAN);
    await settle();
    expect([player.bag.count(PEARL), shown('AwardResultView.alert').length]).toEqual([pearls, 1]);
    expect(swordsman).toMatchObject({ troughPosId: 1, talentLevel: 3, fosterLevel: 2 });
    expect(FOSTER_VALUES.filter(({ field }) => swordsman[field] > 0)).toEqual([]);
    expect(swordsman.hasFlag(Warrior.FLAG_FOSTER | Warrior.FLAG_TALENT_UPGRADE)).toBe(false);

    await change(PAPER, { talentLevel: 9 });
    expect(swordsman.talentLevel).toBe(4);
    expect(resonateTroughData.warriorList).not.toContain(swordsman);

    service.downResonateTrough(1);
    await settle();
    expect(swordsman).toMatchObject({ troughPosId: 0, talentLevel: 0, fosterLevel: 0 });
    expect(swordsman.hasFlag(Warrior.FLAG_FOSTER)).toBe(true);
  });

  it('has a dot for what can be paid and for a free slot, but not for one that waits', async () => {
    const { service, settle, leave } = await enterWorld();
    const dots = [];
    for (const step of [
      () => leave(AURA, 1300),
      () => service.openResonateTrough(),
      () => service.addTroughWarrior(1, SWORDSMAN),
      () => service.downResonateTrough(1),
      () => service.finishTroughCold(1),
    ]) {
      await step();
      await settle();
      dots.push(tips(TROUGH_TAB));
    }
    expect(dots).toEqual([1, 1, 0, 0, 1]);
  });
});

describe('an answer may leave out what is 0', () => {
  const form = () => hero(INK).getForm();
  const trough = () => resonateTroughData.getResonateTroughById(1)!;
  const skill = () => GameData.majorSkillData.getMajorSkill(110002)!;
  it.each<[what: string, code: number, before: () => object, answer: object, read: () => unknown]>([
    ['experience after a level', 2804, () => hero(INK), { templateId: INK, level: 50 }, () => hero(INK).exp],
    ['talent', 2821, () => hero(INK), { templateId: INK, talentLevel: 9 }, () => hero(INK).talentExp],
    ['the place of a skill', 2503, skill, [{ skillId: 110002 }], () => skill().pos],
    ['the fires of a new stage', 2873, form, { templateId: 22101, awakenStage: 1 }, () => form().awakenLevel],
    ['the nodes of a new level', 44510, form, { formId: 22101, gasLevel: 1 }, () => form().gasStage],
    ['who stands in a slot', 44465, trough, { templateId: 1 }, () => trough().warriorId],
  ])('%s', async (_, code, before, answer, read) => {
    const game = await enterWorld();
    Object.assign(before(), { exp: 9, talentExp: 9, awakenLevel: 9, gasStage: 9, pos: 2, warriorId: PAPER });
    game.answer(code, answer);
    expect(read()).toBe(0);
  });
});

it('gives the form in use the attributes that come with its hero, also after a change of his equipment', async () => {
  const { answer } = await enterWorld();
  const { luck } = hero(INK).getForm();
  answer(2802, { templateId: INK, hp: 5000, phyAtt: 70, luck });
  expect(hero(INK).getForm()).toMatchObject({ hp: 5000, phyAtt: 70, luck, magAtt: 0 });
  answer(1406, { newWarriorVO: { templateId: INK, hp: 6000, phyAtt: 80 } });
  expect(hero(INK).getForm()).toMatchObject({ hp: 6000, phyAtt: 80, luck: 0 });
});
