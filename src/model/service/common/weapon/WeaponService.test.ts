/*
 * Plays the weapon service against a simulated game world: requests go out through the service,
 * settle lets the answers arrive, and the tests then read heroes, items, dots and opened views.
 * Each test starts from a new login of the same player, so that the numbers expected below rest on
 * that player's bag and heroes. Some tests push an answer directly with game.answer, others log in
 * again to see that the world has kept the same state.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { ItemService } from '@/model/service/common/item/ItemService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { questsOf } from '../../../../../world/features/quests/quests';
import { armOf } from '../../../../../world/features/weapon/arms';
import { playGame } from '../../../../../world/playGame';
import { WeaponService } from './WeaponService';

const [MAJOR, INK, GUARD] = [101, 221, 223];
const STAR_SAND = 32400013;
/** A quest that asks for forged weapons. */
const FORGE_QUEST = 77000310;
/**
 * The two flags that the weapon check sets: one for a weapon worth putting on or raising, one for
 * a worn weapon that was made for another form.
 */
const { FLAG_WEAPON_EQUIP: ADVICE, FLAG_WEAPON_ALREADY_EQUIP: FOREIGN } = Warrior;

const { warriorData, itemData, featureData, profile, uiStatus } = GameData;
const service = () => Facade.getService(WeaponService);
const hero = (id: number) => warriorData.getWarrior(id)!;
const held = (name: string) => itemData.getItemPack(22).getItemListByTemplateId(armOf(name));
/**
 * The first copy that nobody wears and that is not locked, thus one that may serve as fodder.
 */
const free = (name: string) => held(name).find((item) => !item.needInstance(Weapon).warriorTemplateId && !item.lock)!;
const dots = (id: number) => featureData.getFeature(id).displayTipNum;

let game: Awaited<ReturnType<typeof playGame>>;
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  game = await playGame('player', ItemService, WarriorService, FightService, WeaponService);
  await game.settle();
});

/**
 * The notices of the weapon service in the order in which they were raised; those of others are
 * left out.
 */
const raised = () => game.notices.map(([name]) => name).filter((name) => name.startsWith('WEAPON'));

describe('wearing', () => {
  it('advises heroes of the line-up, and tells a foreign weapon from a weak one', async () => {
    // The mask drops all other flags, so 0 means neither of the two, and an exact match also
    // proves that they are not set together.
    const advice = () => [MAJOR, INK, GUARD].map((id) => hero(id).flags & (ADVICE | FOREIGN));
    expect(advice()).toEqual([ADVICE, ADVICE, FOREIGN]);
    const sand = { id: STAR_SAND, num: game.player.bag.count(STAR_SAND) };
    // Without the sand INK falls to 0: his flag came from a star he could pay for, not from a
    // better weapon in the bag. GUARD keeps his, for it rests on the form of what he wears.
    game.world.step(() => game.player.bag.take([sand]));
    await game.settle();
    expect(advice()).toEqual([ADVICE, 0, FOREIGN]);
    game.world.step(() => game.player.bag.give([sand]));
    await game.settle();
    expect(advice()).toEqual([ADVICE, ADVICE, FOREIGN]);

    // The one that was made for him, though the foreign one is stronger.
    const advised = hero(GUARD).gear.getWarriorReplaceWeapon()!;
    expect(advised.needInstance(Weapon).getWeaponTemplate()!.formId).toBe(hero(GUARD).formId);
    expect(advised.getFc()).toBeLessThan(hero(GUARD).gear.weaponItem!.getFc());
    // INK and GUARD lose their flags with this answer, as heroes without FLAG_DEPLOYED get
    // neither, whatever they wear.
    game.answer(2303, [MAJOR]);
    await game.settle();
    expect(advice()).toEqual([ADVICE, 0, 0]);
  });

  it('swaps the weapons of two heroes, whose power follows, also after the next login', async () => {
    const [ink, guard] = [hero(INK).gear.weaponItem!, hero(GUARD).gear.weaponItem!];
    const power = hero(INK).getFc();
    service().equip(guard.id, INK);
    // The same wish again while the first is under way; only one call may reach the world.
    service().equip(guard.id, INK);
    await game.settle();
    expect([hero(INK).gear.weaponItem, hero(GUARD).gear.weaponItem]).toEqual([guard, ink]);
    expect(hero(INK).getFc()).not.toBe(power);
    expect(game.calls.filter((call) => call.includes('equip'))).toHaveLength(1);
    expect(raised()).toEqual(['WEAPON_SHOW_REPLACE_RIGHT', 'WEAPON_REPLACE_SUCC']);

    // After the swap this weapon is worn by INK, so he ends with none while GUARD keeps the one he
    // got from him.
    service().unequip(guard);
    await game.settle();
    expect(hero(INK).gear.weaponItem).toBeNull();
    await game.logInAnew();
    expect([hero(INK).gear.weaponItem, hero(GUARD).gear.weaponItem?.id]).toEqual([null, ink.id]);
  });

  it('ends also when the record of the free weapon names no wearer', () => {
    const { id } = hero(INK).gear.weaponItem!;
    // The record has a star but no warriorTemplateId. Merging it alone would leave the old wearer
    // in place, so the service has to clear him first.
    game.answer(1470, { id, instance: { star: 3 } });
    expect(hero(INK).gear.weaponItem).toBeNull();
  });

  it('ends on both sides when the hero takes on a form that the weapon was not made for', async () => {
    // Taken off by hand, so that the flag seen at the end must come from a check made after the
    // change of form.
    hero(INK).setFlag(ADVICE, false);
    Facade.getService(WarriorService).activeForm(22102);
    await game.settle();
    await game.settle();
    expect([hero(INK).gear.weaponItem, hero(INK).hasFlag(ADVICE)]).toEqual([null, true]);
    await game.logInAnew();
    expect(hero(INK).gear.weaponItem).toBeNull();
  });
});

describe('growing', () => {
  it('takes fodder for a star, and a reset returns exactly what all stars have cost', async () => {
    const item = hero(INK).gear.weaponItem!;
    const weapon = item.needInstance(Weapon);
    const fc = item.getFc();
    const fodder = [free('潑墨筆'), free('負山戟'), free('停雲劍')].map(({ id }) => id);
    expect(weapon.getNextStep()).toMatchObject({ sameNum: 0, commonNum: 2 });
    // The step asks for no copy of the same weapon and two of any kind, hence the empty list and
    // the first two of the three ids.
    service().upgradeStar(item.id, [], fodder.slice(0, 2));
    await game.settle();
    expect([weapon.star, item.getFc() > fc, itemData.getItemById(fodder[0])]).toEqual([4, true, null]);

    // Fills upgradeStarConsume, which is read next. It has to come before the reset, as the bag is
    // counted against that list.
    service().getResetAwards();
    await game.settle();
    const returned = weapon.upgradeStarConsume;
    const before = returned.map(({ templateId }) => game.player.bag.count(templateId));
    service().resetWeapon(item.id);
    await game.settle();
    expect(weapon.star).toBe(1);
    const gained = returned.map(({ templateId }, i) => game.player.bag.count(templateId) - before[i]);
    expect(gained).toEqual(returned.map(({ num }) => num));
    const [{ awardList }] = game.shown('AwardResultView.alert')[0] as any;
    // Copies of a weapon are shown one by one: each entry has the number 1, even where the cost
    // names several.
    expect(awardList.filter(({ id }: any) => id === armOf('潑墨筆')).every(({ num }: any) => num === 1)).toBe(true);
  });

  it('keeps the item through a step of quality, and tells its old state from the new one', async () => {
    const item = hero(MAJOR).gear.weaponItem!;
    const others = [free('蒲葉扇'), free('撥珠筆')].map(({ id }) => id);
    service().upgradeColor(item.id, [free('青竹劍').id], others);
    await game.settle();
    // The template changes and the star starts again at 1, but it is the same item object, and the
    // hero still wears it.
    expect([item.templateId, item.needInstance(Weapon).star, hero(MAJOR).gear.weaponItem]).toEqual([
      armOf('寒江劍'),
      1,
      item,
    ]);
    // The old state must have been copied before the record was applied; otherwise both sides
    // would show star 1 and ratio 1. Of the skills only those of the new star are handed over.
    expect(game.opened.at(-1)).toMatchObject([
      'WarriorWeaponResultCmd',
      { oldItem: { star: 6, ratio: 1.7 }, newItem: { star: 1, ratio: 1, skillList: [{ star: 1 }] } },
    ]);
    expect(dots(FeatureId.WEAPON_HANDBOOK)).toBe(3);
  });
});

describe('the forge', () => {
  it('works on one weapon at a time until the player has seen it', async () => {
    expect([dots(FeatureId.WEAPON_FORGE), dots(FeatureId.WEAPON_FORGE_LEVELS)]).toEqual([2, 1]);
    // Has the world raise the smith by two levels with the next weapon: he reaches 4, and the dot
    // goes from 1 to 3, one more for each level.
    await game.press('weapon', '下次鍛造連升兩級');
    service().forge(1);
    // Comes before any answer and is turned away by weaponForging, which the first call has set at
    // once.
    service().forge(2);
    await game.settle();
    expect(game.calls.filter((call) => call.includes('forge'))).toHaveLength(1);
    expect(game.opened.at(-1)?.[0]).toBe('WeaponForgeResultCmd');
    expect(questsOf(game.player).held[FORGE_QUEST].num).toBe(1);
    expect([
      profile.commonData.weaponForgeLevel,
      dots(FeatureId.WEAPON_FORGE_LEVELS),
      profile.commonData.weaponForging,
    ]).toEqual([4, 3, true]);
    // Closing the result is what frees the forge; the answer alone has left weaponForging true.
    Facade.notify('WEAPON_FORGE_RESULT_CLOSE', game.opened.at(-1)![1] as any);
    expect([profile.commonData.weaponForging, uiStatus.isLocked()]).toEqual([false, false]);
  });

  it.each(['refuse', 'cutBefore'] as const)('is free again after "%s"', async (fault) => {
    game.world.faults.aim(fault, 'forge');
    service().forge(1);
    await game.settle();
    // A cut request brings neither answer nor refusal, so the forge becomes free only by way of
    // the new connection.
    if (fault === 'cutBefore') await game.reconnect();
    expect([profile.commonData.weaponForging, uiStatus.isLocked()]).toEqual([false, false]);
  });

  it('teaches the smith until his top level', () => {
    // The top level needs 0, which stands for no further level.
    const levels = GameConfig.getSheetList('weaponForgeLevel', 'level');
    expect(levels.map((level) => level.getNeededExp())).toEqual([60, 120, 200, 320, 0]);
  });

  it('pays the award of a level and of a new entry once', async () => {
    const [due] = GameData.weaponData.levelList.filter(({ isDue }) => isDue);
    const photo = warriorData.weaponPhotoData.getPhotoList().find(({ isNew }) => isNew)!;
    // Both taps fall before the first answer. Two awards are shown at the end, one for the level
    // and one for the entry, not four.
    for (let tap = 0; tap < 2; tap++) {
      service().receiveLevelAward(due.getTemplate());
      service().receiveActiveAward(photo);
    }
    await game.settle();
    expect([due.isDue, dots(FeatureId.WEAPON_FORGE_LEVELS), photo.isNew, dots(FeatureId.WEAPON_HANDBOOK)]).toEqual([
      false,
      0,
      false,
      1,
    ]);
    expect(game.shown('AwardResultView.alert')).toHaveLength(2);
  });
});
