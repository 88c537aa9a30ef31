import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { Command, Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { EquipService } from '@/model/service/common/gear/EquipService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { meetHeroes } from '../../../../../test/meetHeroes';
import { experienceFor, gainExperience } from '../../../../../world/features/warrior/growth';
import { playGame } from '../../../../../world/playGame';
import { WarriorService } from './WarriorService';

const PROTAGONIST = 101;
const [CARD_OWNER, FRAGMENT_OWNER, STRANGER] = [222, 226, 227];
const INK = 221;
const INK_FORM = 22101;
const INK_SECOND_FORM = 22102;

const { warriorData } = GameData;

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

async function enterWorld(account = 'player') {
  const game = await playGame(account, FightService, ItemService, WarriorService);
  const service = Facade.getService(WarriorService);
  return { ...game, service, raised: () => game.notices.map(([name]) => name) };
}

describe('recruiting', () => {
  it('brings a hero by his card once, and pieces of him after that', async () => {
    const { service, settle, opened, shown, raised, player } = await enterWorld();
    const hero = warriorData.getWarrior(CARD_OWNER)!;
    const { length } = warriorData.recruitedList;
    const card = hero.template.card;

    service.useWarriorCard(card);
    await settle();
    expect(hero).toMatchObject({ recruited: true, level: 1 });
    expect(warriorData.recruitedList.at(-1)).toBe(hero);
    expect(warriorData.unrecruitedList).not.toContain(hero);
    expect(warriorData.showRecruit).toBe(true);
    expect(opened.at(-1)).toMatchObject(['WarriorRecruitCmd', { warriorId: CARD_OWNER, showReset: true }]);
    expect(raised()).toContain('WARRIOR_RECRUIT');

    player.bag.give([{ id: card, num: 1 }]);
    service.useWarriorCard(card, false, 1, true);
    await settle();
    expect(warriorData.recruitedList).toHaveLength(length + 1);
    expect(shown('TipsView.showTip')[0][0]).toBe('重複獲得霜娘子·凝霜，轉換為霜娘子碎片*50');
  });

  it('brings a hero for his pieces, and nobody for too few', async () => {
    const { service, settle, shown, calls } = await enterWorld();
    for (const id of [FRAGMENT_OWNER, STRANGER]) service.useWarriorFragment(id);
    service.useWarriorCard(warriorData.getWarrior(STRANGER)!.template.card);
    await settle();
    expect(warriorData.getWarrior(FRAGMENT_OWNER)!.recruited).toBe(true);
    expect(warriorData.getWarrior(STRANGER)!.recruited).toBe(false);
    expect(shown('TipsView.showAlert')).toEqual([['厲青鋒不足'], ['厲青鋒碎片不足']]);
    expect(calls).toHaveLength(2);
  });

  it('counts a hero once whom the server tells of twice', async () => {
    const game = await enterWorld();
    const { length } = warriorData.recruitedList;
    game.answer(2801, { warrior: { templateId: INK }, show: false });
    game.answer(2801, { warrior: { templateId: 999 }, show: true });
    expect([warriorData.recruitedList.length, warriorData.showRecruit]).toEqual([length, false]);
  });
});

describe('forms', () => {
  it('unlocks a form and takes it on', async () => {
    const { service, settle, shown } = await enterWorld();
    const hero = warriorData.getWarrior(INK)!;

    service.activeForm(INK_SECOND_FORM);
    await settle();
    await settle();
    expect([hero.formId, hero.getForm().actived]).toEqual([INK_SECOND_FORM, true]);
    expect(shown('TipsView.showAlert')).toEqual([['切換成功！']]);
    service.changeForm(INK_SECOND_FORM);
    await settle();
    expect(shown('TipsView.showAlert')).toHaveLength(1);
  });

  it('shows the protagonist in it where he stands', async () => {
    const { answer } = await enterWorld();
    const { pveData, profile } = GameData;
    const scene = pveData.getScene(1005)!;
    pveData.currScene = scene;
    scene.setPlayerList([{ id: profile.id, x: 300, y: 400 }], profile.id);
    const { formList } = warriorData.getMajorWarrior()!;
    for (const form of formList) {
      answer(2831, form.templateId);
      expect(scene.role!.bodyAssets).toBe(form.getFormTemplate().actualAssets);
    }
  });

  it('shows him as weak as he is without the weapon that was made for his other form', async () => {
    const { service, settle, logInAnew } = await enterWorld();
    const attack = () => warriorData.formMap[INK_FORM].magAtt;
    const armed = attack();
    service.activeForm(INK_SECOND_FORM);
    await settle();
    await settle();
    const bare = attack();
    expect(bare).toBeLessThan(armed);
    await logInAnew();
    expect(attack()).toBe(bare);
  });

  it('opens the screen of the forms for the first card, and wants the hero before', async () => {
    const { service, settle, shown, calls } = await enterWorld();
    const open = vi.spyOn(Facade.getService(FeatureService), 'openFeature').mockReturnValue();
    const card = (formId: number) => GameConfig.getWarriorFormTemplate(formId)!.card;
    service.useWarriorFormCard(card(INK_SECOND_FORM), 1);
    expect(open).toHaveBeenCalledWith(1004010104, warriorData.formMap[INK_SECOND_FORM]);
    service.useWarriorFormCard(card(22202), 1);
    expect(shown('TipsView.showAlert')).toEqual([['招募該夥伴後才可啟動夥伴形態！']]);
    expect(calls).toEqual([]);

    service.activeForm(INK_SECOND_FORM);
    await settle();
    service.useWarriorFormCard(card(INK_SECOND_FORM), 1);
    expect(calls.at(-1)).toEqual(['warriorRO', 'useWarriorFormCard', card(INK_SECOND_FORM), 1]);
  });
});

it('advances the handbook as far as the form has stars', async () => {
  const { service, settle, shown, raised } = await enterWorld();
  const photo = warriorData.getWarriorPhoto(warriorData.getMajorWarrior().formId)!;
  expect(photo).toMatchObject({ recruited: true, order: 1 });
  for (let order = 2; order <= 4; order++) {
    service.upgradeWarriorPhoto(photo.formId);
    await settle();
  }
  expect([photo.order, photo.getForm().star]).toEqual([3, 3]);
  expect(shown('TipsView.showAlert')).toEqual([['主角·布衣升至4星可進階']]);
  expect(shown('TipsView.showTextTweenEffect')[0][0]).toBe('upgrade_succ');
  expect(raised().filter((name) => name === 'WARRIOR_PHOTO_UPDATE')).toHaveLength(2);
});

it('takes a form or an entry of the handbook for unlocked once the server tells of it', async () => {
  const { answer } = await enterWorld();
  const photo = warriorData.getWarriorPhoto(INK_SECOND_FORM)!;
  answer(2830, { templateId: INK_SECOND_FORM, star: 3 });
  answer(2860, { formId: INK_SECOND_FORM, order: 1 });
  expect([photo.getForm().actived, photo.recruited]).toEqual([true, true]);
});

it('lets a hero begin anew, the first time a day for nothing', async () => {
  const { service, settle, shown, notices, player } = await enterWorld();
  const jade = player.bag.count(JADE);
  for (const id of [INK, 223]) service.warriorReset(id);
  await settle();
  const hero = warriorData.getWarrior(INK)!;
  expect([hero.level, hero.exp, jade - player.bag.count(JADE)]).toEqual([1, 0, 50]);
  expect(notices.filter(([name]) => name === 'WARRIOR_RESET').map(([, warrior]) => warrior.templateId)).toEqual([
    INK,
    223,
  ]);
  expect(shown('AwardResultView.alert')[0][0].awardList.length).toBeGreaterThan(0);

  GameData.profile.getCd(CounterId.WARRIOR_RESETS).value = 0;
  GameData.itemData.setItems([]);
  service.warriorReset(216);
  expect(shown('TipsView.showAlert')).toEqual([['靈玉不足']]);
});

describe('experience', () => {
  const grow = async (levels: number, fighting: boolean) => {
    const game = await enterWorld();
    if (fighting) GameData.fightData.fight = new FightRecord();
    game.notices.length = 0;
    game.world.step(() => gainExperience(game.player, PROTAGONIST, experienceFor(game.player, levels)));
    await game.settle();
    return game;
  };

  it.each([
    ['raises nobody when it is too little', 0, false, 0, []],
    ['raises the protagonist by a level', 1, false, 1, ['MajorUpgradeCmd']],
    ['raises him by several levels at once', 3, false, 1, ['MajorUpgradeCmd']],
    ['is celebrated after the fight', 2, true, 1, []],
  ])('%s', async (_, levels, fighting, told, popups) => {
    const { raised, opened } = await grow(levels, fighting);
    expect([warriorData.getMajorWarrior().level, GameData.profile.level]).toEqual([60 + levels, 60 + levels]);
    expect(raised().filter((name) => name === 'PROFILE_LEVEL_UP')).toHaveLength(told);
    expect(opened.slice(3).map(([name]) => name)).toEqual(popups);
  });

  it('is celebrated once nothing else is', async () => {
    const { answer, opened, service } = await enterWorld();
    warriorData.showRecruit = true;
    answer(2804, { templateId: PROTAGONIST, level: 61, exp: 0, oldLevelStrengthen: 80 });
    expect([opened.at(-1)![0], GameData.uiStatus.hasPopupFlag(256)]).toEqual(['PveSceneCmd', true]);
    warriorData.showRecruit = false;
    service.checkShowLevelUpgrade();
    service.checkShowLevelUpgrade();
    expect(opened.slice(3)).toMatchObject([
      ['MajorUpgradeCmd', { oldLevel: 60, newLevel: 61, oldLevelStrengthen: 80 }],
    ]);
  });

  it.each<[string, (is: boolean) => void]>([
    ['fight', (is) => (GameData.fightData.fight = is ? new FightRecord() : null)],
    ['talk', (is) => (GameData.questsData.dialogue = is ? DialogueContext.create([1]) : null)],
  ])('is celebrated after a %s, also one that begins before the card is here', async (_, play) => {
    const { answer } = await enterWorld();
    const cards: Command[] = [];
    vi.spyOn(Command, 'opener').mockImplementation((card) => cards.push(card));
    const arrive = (shown = vi.fn()) => {
      cards.at(-1)!.turn!(shown);
      return shown.mock.calls.length;
    };
    answer(2804, { templateId: PROTAGONIST, level: 61, exp: 0 });
    play(true);
    expect(arrive()).toBe(0);
    clock.advance(2000);
    expect([cards.length, GameData.uiStatus.hasPopupFlag(256)]).toEqual([1, false]);
    play(false);
    clock.advance(1000);
    expect([cards.length, arrive()]).toEqual([2, 1]);
  });

  it('outlasts a reconnect, and holds nothing back when a new login has taken its celebration away', async () => {
    const { answer, logInAnew, reconnect } = await enterWorld();
    warriorData.showRecruit = true;
    answer(2804, { templateId: PROTAGONIST, level: 61, exp: 0 });
    await reconnect();
    expect([warriorData.majorUpgradeContext?.newLevel, GameData.uiStatus.hasPopupFlag(256)]).toEqual([61, true]);
    await logInAnew();
    expect([warriorData.majorUpgradeContext, GameData.uiStatus.hasPopupFlag(256)]).toEqual([null, false]);
  });

  it('of a partner tells whether he has reached a level', async () => {
    const { answer, notices } = await enterWorld();
    const { level } = warriorData.getWarrior(INK)!;
    notices.length = 0;
    answer(2804, { templateId: INK, level, exp: 9 });
    answer(2804, { templateId: INK, level: level + 1, exp: 0, upgradeTen: true });
    answer(2804, { templateId: 999, level: 2, exp: 0 });
    expect(notices.filter(([name]) => name === 'WARRIOR_LEVEL_UP')).toEqual([
      ['WARRIOR_LEVEL_UP', [false]],
      ['WARRIOR_LEVEL_UP', [true, true]],
    ]);
  });
});

it('gives the form in use the attributes that come with its hero, also after a change of his equipment', async () => {
  const { answer } = await meetHeroes(EquipService);
  const { luck } = warriorData.getWarrior(INK)!.getForm();
  answer(2802, { templateId: INK, hp: 5000, phyAtt: 70, luck });
  expect(warriorData.getWarrior(INK)!.getForm()).toMatchObject({ hp: 5000, phyAtt: 70, luck, magAtt: 0 });
  answer(1406, { newWarriorVO: { templateId: INK, hp: 6000, phyAtt: 80 } });
  expect(warriorData.getWarrior(INK)!.getForm()).toMatchObject({ hp: 6000, phyAtt: 80, luck: 0 });
});
