/*
 * Logs the world's 'player' in and checks the shared GameData that comes of it: gear, recruiting,
 * the reset award, the split of a star and the copy for screens. GameData is one set of objects
 * for all tests here, so each test calls playGame first, then reads or changes heroes straight on
 * the models.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AwardItem } from '@/conf/item/AwardItem';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { playGame } from '../../../../world/playGame';
import { StarStep } from './StarStep';
import { Warrior } from './Warrior';
import { WarriorClone } from './WarriorClone';

const { warriorData, itemData } = GameData;
// `void` matters: vitest would take a returned mock, which is a function, for a cleanup and call
// it after the test.
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

it('dresses the heroes as they log in, and undresses them for another player', async () => {
  await playGame('player', FightService);
  const major = warriorData.getMajorWarrior();
  expect(warriorData.getRecruitedList()[0]).toBe(major);
  expect(major.gear.equipList.map(({ item }) => item!.getTemplate().name).join()).toBe(
    '白銀冠,白銀袍,白銀符,白銀劍,白銀帶,白銀履',
  );
  expect([major.gear.chainLevel, major.gear.strengthenChainLevel, major.gear.devilStoneList[2].item?.pos]).toEqual([
    2, 2, 101,
  ]);
  expect(major.gear.getSuitWearInfo()).toEqual({ type: 1, count: 3 });
  expect(warriorData.recruitedList.filter((warrior) => warrior.hasFlag(Warrior.FLAG_DEPLOYED)).length).toBe(5);

  Facade.notify('DATA_RESET');
  expect([major.recruited, major.level, major.getForm().fc, warriorData.recruitedList]).toEqual([false, 1, 0, []]);
  expect(major.gear.equipList.some(({ item }) => item)).toBe(false);
  // The hero is emptied in place, not made anew, so a reference taken before the reset still
  // holds.
  expect(warriorData.getWarrior(101)).toBe(major);
});

describe('a hero whom the player lacks', () => {
  it('tells when his card or enough of his fragments have come', async () => {
    await playGame('player');
    const hero = warriorData.getWarrior(227)!;
    const changed = vi.fn();
    hero.on('RECRUITABLE_CHANGE', null, changed);
    warriorData.checkRecruitable();
    expect([hero.canRecruit(), changed.mock.calls.length]).toEqual([false, 0]);
    // The number is set directly on the item, without a push, so the change is found only when
    // checkRecruitable looks again.
    itemData.getItemPack(2).getItemByTemplateId(70300227)!.num = hero.getActiveFragmentNum();
    warriorData.checkRecruitable();
    // The second look finds nothing new and must not raise the event again: one call in all.
    warriorData.checkRecruitable();
    expect([hero.canRecruit(), changed.mock.calls.length]).toEqual([true, 1]);
    expect(warriorData.getShowList().indexOf(hero)).toBeLessThan(
      warriorData.getShowList().indexOf(warriorData.getWarrior(230)!),
    );
  });

  it('joins once, however often the server says so', async () => {
    await playGame('player');
    const hero = warriorData.getWarrior(227)!;
    const before = warriorData.getShowList().length;
    // The second record has to update the hero, not add him again: he ends as one entry at level
    // 2, and the show list keeps its length.
    for (const level of [1, 2]) warriorData.recruit(hero, { templateId: 227, level, formId: 0 });
    expect(warriorData.recruitedList.filter((one) => one === hero).length).toBe(1);
    expect([warriorData.getShowList().length, hero.level, hero.getForm().actived]).toEqual([before, 2, false]);
  });
});

it('gives all experience back in pills when a hero begins anew', async () => {
  await playGame('player');
  const hero = warriorData.getWarrior(216)!;
  // With the two levels below, 44 + 96 + 1356 = 1496 experience is to come back as pills.
  hero.setData({ templateId: 216, level: 3, exp: 1356 });
  // 44 and 96 for the first two levels
  expect(hero.getResetAward()).toEqual([AwardItem.createBy(32000002, 1), AwardItem.createBy(32000001, 4)]);
});

it('parts what a star brings among its ten steps and the rise, and loses nothing', async () => {
  await playGame('player');
  const form = warriorData.getMajorWarrior().getForm();
  const star = form.getWarriorStarTemplate()!;
  const { steps, rise } = StarStep.split(star);
  for (const key of ['hp', 'phyAtt', 'agi'] as const) {
    // A part may lack a key, which then counts as 0. The sum has to match exactly, so whatever
    // rounding leaves over must land in one of the parts.
    const sum = [...steps, rise].reduce((total, step) => total + (step.attributes[key] ?? 0), 0);
    expect([key, sum]).toEqual([key, star[key]]);
  }
});

it('lets a screen play a rise on a copy, which the hero does not notice', async () => {
  await playGame('player');
  const hero = warriorData.getMajorWarrior();
  const copy = new WarriorClone(hero);
  copy.getForm().starStep++;
  copy.getForm().checkStarFlag();
  // With one step taken, index 0 is lit, so the first unlit one is at 1.
  expect(
    copy
      .getForm()
      .starStepAttributeList.map((step) => step.hasFlag(StarStep.FLAG_LIT))
      .indexOf(false),
  ).toBe(1);
  expect([hero.getForm().starStep, copy.getFc(), copy.level]).toEqual([0, hero.getFc(), 60]);
  // Gear is shared, not copied: a change to this piece through the copy would reach the hero too.
  expect(copy.gear.getEquip(601)).toBe(hero.gear.getEquip(601));
});
