import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { UIStatus } from '@/model/meta/UIStatus';
import { ItemService } from '@/model/service/common/item/ItemService';
import { CallLater } from '@/utils/CallLater';
import { playGame, playGameIn } from '../../../../../world/playGame';
import { EquipService } from './EquipService';

const MAJOR = 101;
const { itemData, warriorData } = GameData;
const service = () => Facade.getService(EquipService);
const play = () => playGame('player', ItemService, EquipService);
const warrior = (id: number) => warriorData.getWarrior(id)!;
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

describe('a rise of all equipment', () => {
  it('of a higher grade is told once, with the level before', async () => {
    const game = await play();
    const major = warrior(MAJOR);
    for (const { item } of major.gear.equipList) service().forge(item!.id);
    await game.settle();
    const rises = game.notices.filter(([name]) => name === 'EQUIP_CHAIN_LEVEL_UP').map(([, chain]) => chain);
    expect(rises).toEqual([{ chainLevel: 2, warriorId: MAJOR }]);
    expect([major.gear.chainLevel, major.gear.equipList[0].item!.getTemplate().name]).toEqual([3, '墨玉冠']);
  });

  it('of strengthening is shown in place of the plain success', async () => {
    const game = await play();
    const raised = () => game.notices.map(([name]) => name).filter((name) => name.startsWith('EQUIP_STRENGTHEN'));
    for (const { item } of warrior(MAJOR).gear.equipList) service().strengthen(item!.id, 10);
    await game.settle();
    expect(raised()).toEqual([...Array(5).fill('EQUIP_STRENGTHEN_SUCCESS'), 'EQUIP_STRENGTHEN_LEVEL_UP']);
    const [, { oldTemp, newTemp }] = game.notices.findLast(([name]) => name === 'EQUIP_STRENGTHEN_LEVEL_UP')!;
    expect([oldTemp.level, newTemp.level]).toEqual([2, 3]);

    service().strengthenReset(warrior(MAJOR).gear.equipList[0].item!.id);
    await game.settle();
    expect([raised().length, warrior(MAJOR).gear.strengthenChainLevel]).toEqual([6, 0]);
    expect(game.shown('AwardResultView.alert')[0][0].awardList).toMatchObject([{ id: 10100011, num: 23_000 }]);
  });
});

it('leaves no strengthening on a piece that has passed it on, when the answer leaves out zeros', async () => {
  const game = await playGameIn({ terse: true }, 'player', ItemService, EquipService);
  const { item: worn } = warrior(MAJOR).gear.equipList[0];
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
  const slot = warrior(MAJOR).gear.equipList[0];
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

it('counts its red dots once for a burst of answers', async () => {
  const game = await play();
  const better = vi.spyOn(service(), 'doCheckAdvanceEquip');
  for (let i = 0; i < 5; i++) game.answer(1402, [{ id: 9000 + i, templateId: 60100006, packIndex: 6, num: 1 }]);
  expect(CallLater.list.length).toBeLessThan(12);
  await game.settle();
  expect(better).toHaveBeenCalledTimes(1);
});
