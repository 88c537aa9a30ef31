import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';
import { SoulEquipService } from './SoulEquipService';

const MAJOR = 101;
const { itemData, warriorData } = GameData;
const service = () => Facade.getService(SoulEquipService);
const play = () => playGame('player', ItemService, SoulEquipService);
const warrior = (id: number) => warriorData.getWarrior(id)!;
beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

describe('soul equipment', () => {
  it.each([
    ['shows what has become of its attributes', { hp: 30, agi: 5 }, 1, []],
    ['is praised when only its level has risen', { hp: 20, agi: 5 }, 0, ['new_upgrade_succ']],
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
    expect(game.shown('TipsView.showTextTweenEffect').map(([name]) => name)).toEqual(banners);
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
    expect(warrior(MAJOR).gear.getSuitWearInfo()!.count).toBe(3);
    await wear(itemData.getItemPack(17).getItemByTemplateId(150400015)!.id);
    expect([warrior(MAJOR).gear.getSuitWearInfo()!.count, banners()]).toEqual([4, 1]);
    await wear(itemData.getItemPack(17).getItemByTemplateId(150100015)!.id);
    expect([warrior(MAJOR).gear.getSuitWearInfo()!.count, banners()]).toEqual([4, 1]);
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
