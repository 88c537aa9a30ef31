import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import type { Item } from '@/model/meta/item/Item';
import type { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { GameUtil } from '@/utils/GameUtil';
import { playGame, playGameIn } from '../../../../../world/playGame';
import { ItemService } from './ItemService';

const MAJOR = 101;
const SECOND = 221;
const THIRD = 223;
const { itemData, warriorData, featureData } = GameData;
const service = () => Facade.getService(ItemService);
const play = () => playGame('player', ItemService, FightService, GameAppService);
const warrior = (id: number) => warriorData.getWarrior(id)!;
const named = (name: string, packs: number[]) =>
  itemData.getItemPacks(packs).flatMap((pack) => pack.getItemList().filter((item) => item.getTemplate().name === name));
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

/** The same numbers in every run. */
function dice(seed: number) {
  return (sides: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % sides;
  };
}

/** What the slots show, and what the worn bags hold: warrior, slot, item. */
function slotsAndPacks() {
  const slots = warriorData.recruitedList.flatMap((one) =>
    [...one.equipList, ...one.devilStoneList, ...one.getSoulEquipCellItem()].flatMap((slot) =>
      slot.item ? [`${one.templateId} ${slot.item.id} ${slot === one.getSlot(slot.item)}`] : [],
    ),
  );
  const packs = itemData
    .getItemPacks([7, 10, 18])
    .flatMap((pack) => pack.getItemList().map((item) => `${item.pos} ${item.id} true`));
  return [slots.sort(), packs.sort()];
}

it('offers devil stones of every tier, and no fragments of them', async () => {
  const game = await play();
  const [bag, slot] = [itemData.getItemPack(9), warrior(MAJOR).getDevilStone(1)!];
  for (const item of bag.getItemList()) bag.removeItem(item);
  slot.item = null;
  const offers = [70900001, 90100104].map((templateId, i) => {
    game.answer(1402, [{ id: 9000 + i, templateId, packIndex: 9, num: 1, instance: {} }]);
    slot.checkAdvantageDevilStone();
    return [slot.hasFlag(WarriorDevilStone.FLAG_SLOT_BETTER_STONE), warriorData.majorCanEquipDevilStone()];
  });
  expect([offers, itemData.getDevilStoneList().some(({ id }) => id === 9000)]).toEqual([
    [
      [false, false],
      [true, true],
    ],
    false,
  ]);
});

it('knows after a lost connection what was reset, taken off and unlocked just before', async () => {
  const game = await playGameIn({ terse: true }, 'player', ItemService);
  const items = Object.values(itemData.itemPackDic).flatMap((pack) => pack.getItemList());
  const raised = items.find((item) => item.pos === MAJOR && item.getEquipStrengthenLevel() > 0)!;
  const worn = items.find((item) => item.pos === MAJOR && item.instance instanceof SoulEquip)!;
  const locked = items.find((item) => item.lock)!;
  const { faults } = game.world;
  for (const method of ['unSoulEquip', 'lockItem']) faults.aim('loseAnswer', method);
  service().unSoulEquip(MAJOR, worn.id);
  service().lockItem(locked.id);
  faults.aim('cutAfter', 'strengthenReset');
  service().strengthenReset(raised.id);
  await game.reconnect();
  expect([raised.getEquipStrengthenLevel(), worn.pos, locked.lock]).toEqual([0, 0, false]);
});

describe('whatever order the records come in, the slots show what the worn bags hold', () => {
  const kinds: [name: string, code: number, free: number, category: (item: Item) => boolean][] = [
    ['equipment', 1406, 6, (item) => item.getTemplate().category === 604],
    ['devil stones', 1410, 9, (item) => item.getTemplate().isDevilStone],
    ['soul equipment', 23202, 17, (item) => item.getTemplate().category === 1501],
  ];
  it.each(kinds)('for %s', async (_, code, free, fits) => {
    const game = await play();
    const roll = dice(code);
    const wearers = [MAJOR, SECOND, THIRD];
    const ids = itemData
      .getItemPacks([free, free + 1])
      .flatMap((pack) => pack.getItemList().filter(fits))
      .map(({ id }) => id);
    while (ids.length < 5) {
      const { templateId } = itemData.getItemById(ids[0])!;
      game.answer(1402, [{ id: 9000 + ids.length, templateId, packIndex: free, num: 1, instance: {} }]);
      ids.push(9000 + ids.length);
    }
    for (let round = 0; round < 60; round++) {
      // Each warrior gets any of the things or none; the others lie in the bag.
      const order = [...ids].sort(() => roll(3) - 1);
      const records = order.flatMap((id, i) => {
        const pos = roll(4) ? (wearers[i] ?? 0) : 0;
        const held = itemData.getItemById(id)!;
        if (held.pos === pos) return [];
        const place = pos || round % 2 ? { pos } : {};
        return [{ id, templateId: held.templateId, ...place, packIndex: pos ? free + 1 : free, instance: { pos: 1 } }];
      });
      records.sort(() => roll(3) - 1);
      const resultList = code === 23202 ? records : records.map((updateVO) => ({ updateVO }));
      game.answer(code, { resultList, newWarriorVO: { templateId: MAJOR } });
      const [slots, packs] = slotsAndPacks();
      const inBag = itemData.getItemPack(free).getItemList();
      const state = [slots, inBag.filter(({ pos }) => pos).length];
      expect(state, `round ${round}: ${JSON.stringify(records)}`).toEqual([packs, 0]);
    }
  });

  it('also where the world answers, in its order and in the opposite one', async () => {
    const game = await play();
    for (const reversed of [false, true]) {
      game.world.faults.reversed = reversed;
      const [sword] = named('白銀劍', [7]);
      const [second] = warrior(SECOND).equipList.filter(({ category }) => category.id === 604);
      const theirs = second.item!;
      service().equip(sword.pos === MAJOR ? SECOND : MAJOR, [sword.id]);
      await game.settle();
      const [slots, packs] = slotsAndPacks();
      expect(slots).toEqual(packs);
      expect(theirs.id === second.item!.id).toBe(false);

      const stone = itemData.getItemPack(9).getItemList()[0];
      service().equipDevilStone(MAJOR, stone.id, 2);
      service().soulEquip(SECOND, itemData.getItemPack(18).getItemList()[0].id);
      await game.settle();
      const [after, held] = slotsAndPacks();
      expect(after).toEqual(held);
    }
  });
});

it('leaves the slots alone when the item goes to a hero whom the player lacks', async () => {
  const game = await play();
  const [sword] = named('白銀劍', [7]);
  const updateVO = { id: sword.id, pos: 230, packIndex: 7 };
  game.answer(1406, { resultList: [{ updateVO }], newWarriorVO: { templateId: 230 } });
  expect([
    warrior(MAJOR).getEquip(604)!.item,
    warrior(230).getEquip(604)!.item,
    itemData.getItemById(sword.id)!.pos,
  ]).toEqual([null, null, 230]);
});

describe('a rise of all equipment', () => {
  it('of a higher grade is told once, with the level before', async () => {
    const game = await play();
    const major = warrior(MAJOR);
    for (const { item } of major.equipList) service().forge(item!.id);
    await game.settle();
    const rises = game.notices.filter(([name]) => name === 'EQUIP_CHAIN_LEVEL_UP').map(([, chain]) => chain);
    expect(rises).toEqual([{ chainLevel: 2, warriorId: MAJOR }]);
    expect([major.chainLevel, major.equipList[0].item!.getTemplate().name]).toEqual([3, '墨玉冠']);
  });

  it('of strengthening is shown in place of the plain success', async () => {
    const game = await play();
    const raised = () => game.notices.map(([name]) => name).filter((name) => name.startsWith('EQUIP_STRENGTHEN'));
    for (const { item } of warrior(MAJOR).equipList) service().strengthen(item!.id, 10);
    await game.settle();
    expect(raised()).toEqual([...Array(5).fill('EQUIP_STRENGTHEN_SUCCESS'), 'EQUIP_STRENGTHEN_LEVEL_UP']);
    const [, { oldTemp, newTemp }] = game.notices.findLast(([name]) => name === 'EQUIP_STRENGTHEN_LEVEL_UP')!;
    expect([oldTemp.level, newTemp.level]).toEqual([2, 3]);

    service().strengthenReset(warrior(MAJOR).equipList[0].item!.id);
    await game.settle();
    expect([raised().length, warrior(MAJOR).strengthenChainLevel]).toEqual([6, 0]);
    expect(game.shown('AwardResultView.alert')[0][0].awardList).toMatchObject([{ id: 10100011, num: 23_000 }]);
  });
});

it('leaves no strengthening on a piece that has passed it on, when the answer leaves out zeros', async () => {
  const game = await playGameIn({ terse: true }, 'player', ItemService, FightService, GameAppService);
  const { item: worn } = warrior(MAJOR).equipList[0];
  const { category } = worn!.getTemplate();
  const better = itemData
    .getItemPack(6)
    .getItemList()
    .find((item) => item.getTemplate().category === category);
  service().equip(MAJOR, [better!.id]);
  await game.settle();
  const levels = [worn, better].map((item) => itemData.getItemById(item!.id)!.getEquipStrengthenLevel());
  expect(levels).toEqual([0, 10]);
});

it('leaves a forged piece to the popup that shows its forging', async () => {
  const game = await play();
  const slot = warrior(MAJOR).equipList[0];
  GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_EQUIP_DETAIL);
  service().forge(slot.item!.id);
  await game.settle();
  expect(slot.item!.getTemplate().name).toBe('白銀冠');
  const [, { item }] = game.notices.find(([name]) => name === 'EQUIP_FORGE_SUCCESS')!;
  service().applyForge(item);
  expect(slot.item!.getTemplate().name).toBe('墨玉冠');
});

it('holds the quest back that counts the grade of equipment', async () => {
  await play();
  const { questsData } = GameData;
  service().forge(1);
  expect(questsData.lockStatus).toBe(false);
  questsData.lastQuests = { getTemplate: () => ({ needType: 'warriorEquipGrade' }) } as Quests;
  service().forge(1);
  expect(questsData.lockStatus).toBe(true);
});

describe('soul equipment', () => {
  it.each([
    ['shows what has become of its attributes', { hp: 30, agi: 5 }, 1, []],
    ['is praised when only its level has risen', { hp: 20, agi: 5 }, 0, ['text/effect/new_upgrade_succ@2x.png']],
  ])('%s', async (_, secondAttMap, screens, banners) => {
    const game = await play();
    const [soul] = itemData.getItemPack(18).getItemList();
    soul.getInstance(SoulEquip)!.setData({ strengthenExp: 90, secondAttMap: { hp: 20, agi: 5 } });
    const fc = soul.getFc();
    game.answer(23201, { itemId: soul.id, strengthenLevel: 5, secondAttMap });
    expect(soul.getInstance(SoulEquip)).toMatchObject({ strengthenLevel: 5, strengthenExp: 0 });
    const results = game.opened.filter(([command]) => command === 'SoulEquipStrengthenResultCmd');
    expect(results.length).toBe(screens);
    if (screens)
      expect(results[0][1].soulEquip).toMatchObject({ strengthenLevel: 0, secondAttMap: { hp: 20, agi: 5 } });
    expect(game.shown('TipsView.showTextTweenEffect').map(([url]) => url)).toEqual(banners);
    expect(soul.getFc()).toBeGreaterThan(fc);
  });

  it('shows the skill of a set with its fourth piece', async () => {
    const game = await play();
    const banners = () => game.shown('TipsView.showTextTweenEffect').length;
    const wear = async (id: number) => {
      service().soulEquip(MAJOR, id);
      await game.settle();
    };
    game.player.bag.give([{ id: 150400015, num: 1 }]);
    await game.settle();
    expect(warrior(MAJOR).getSuitWearInfo()!.count).toBe(3);
    await wear(itemData.getItemPack(17).getItemByTemplateId(150400015)!.id);
    expect([warrior(MAJOR).getSuitWearInfo()!.count, banners()]).toEqual([4, 1]);
    await wear(itemData.getItemPack(17).getItemByTemplateId(150100015)!.id);
    expect([warrior(MAJOR).getSuitWearInfo()!.count, banners()]).toEqual([4, 1]);
  });

  it('is forged, washed and taken back to what it was', async () => {
    const game = await play();
    const soul = itemData.getItemPack(17).getItemByTemplateId(150100015)!;
    service().getSoulEquipRest(soul);
    expect(game.shown('TipsView.showAlert')).toEqual([['當前禦魂還未神鑄']]);
    service().soulEquipForge(soul.id);
    await game.settle();
    const { optionSkillId } = soul.getInstance(SoulEquip)!;
    service().soulEquipWash(soul.id);
    await game.settle();
    const { washSkillId } = soul.getInstance(SoulEquip)!;
    expect([soul.getInstance(SoulEquip)!.forge, optionSkillId > 0, washSkillId === optionSkillId]).toEqual([
      true,
      true,
      false,
    ]);
    service().soulEquipSaveWash(soul.id);
    await game.settle();
    expect(soul.getInstance(SoulEquip)!).toMatchObject({ optionSkillId: washSkillId, washSkillId: 0 });
    service().getSoulEquipRest(soul);
    game.shown('AlertView.alertConfirmAwardView')[0][0].yesHandler();
    await game.settle();
    expect(soul.getInstance(SoulEquip)!).toMatchObject({ forge: false, optionSkillId: 0 });
    expect(game.shown('AwardResultView.alert')[0][0].awardList).toMatchObject([
      { id: 160200001 },
      { id: 150100015, num: 1 },
    ]);
  });
});

describe('red dots', () => {
  const checks: [check: keyof ItemService, feature: number, flag: number, counts: 'lineup' | 'all' | 'none'][] = [
    ['doCheckAdvanceEquip', 1004010102, Warrior.FLAG_BETTER_EQUIP, 'lineup'],
    ['doCheckEquipStrengthen', 900201, Warrior.FLAG_EQUIP_STRENGTHEN, 'lineup'],
    ['doCheckEquipForge', 1004010103, Warrior.FLAG_EQUIP_FORGE, 'lineup'],
    ['doCheckAdvanceDevilStone', 1004010105, Warrior.FLAG_BETTER_DEVIL_STONE, 'none'],
    ['doCheckDevilStoneUpgrade', 1004010106, Warrior.FLAG_DEVIL_STONE_UPGRADE, 'lineup'],
    ['doCheckSoulEquipTip', 10040106, Warrior.FLAG_SOUL_EQUIP, 'lineup'],
    ['doCheckWarriorChain', 1004010109, Warrior.FLAG_CHAIN_SKILL, 'all'],
    ['doCheckSoulEquipForgeTip', 1004010612, Warrior.FLAG_SOUL_EQUIP_FORGE, 'all'],
  ];
  it.each(checks)('%s marks warriors, and counts those who matter', async (check, featureId, flag, counts) => {
    await play();
    const counted = vi.spyOn(featureData.getFeature(featureId), 'setTipNum');
    const run = () => {
      (service()[check] as () => void)();
      return [warrior(MAJOR).hasFlag(flag), counted.mock.lastCall?.[0]];
    };
    warriorData.setLineup([MAJOR]);
    const [marked, inLineup] = run();
    const all = warriorData.recruitedList.filter((one) => one.hasFlag(flag)).length;
    expect([marked, inLineup]).toEqual([true, { none: undefined, lineup: 1, all }[counts]]);
    warriorData.setLineup([]);
    expect(run()).toEqual([true, { none: undefined, lineup: 0, all }[counts]]);

    // Behind a lock the marks stay as they are, but for soul equipment that can be forged.
    warrior(MAJOR).removeFlag(flag);
    GameData.profile.features = GameData.profile.features.filter((id) => id !== featureId);
    featureData.openFeatureList();
    expect(run()[0]).toBe(check === 'doCheckSoulEquipForgeTip');
  });

  it('are counted once for a burst of answers', async () => {
    const game = await play();
    const better = vi.spyOn(service(), 'doCheckAdvanceEquip');
    for (let i = 0; i < 5; i++) game.answer(1402, [{ id: 9000 + i, templateId: 60100006, packIndex: 6, num: 1 }]);
    expect(GameUtil.callLaterList.length).toBeLessThan(12);
    await game.settle();
    expect(better).toHaveBeenCalledTimes(1);
  });
});

it('weighs a devil stone anew when it is put on with another level', async () => {
  const { answer } = await play();
  const [stone] = itemData.getItemPack(9).getItemList();
  const before = stone.getFc();
  const instance = { pos: 1, strengthenLevel: (stone.instance?.strengthenLevel ?? 1) + 1 };
  answer(1410, { resultList: [{ updateVO: { id: stone.id, packIndex: 10, pos: THIRD, instance } }] });
  expect(itemData.getItemById(stone.id)!.getFc()).toBeGreaterThan(before);
});
