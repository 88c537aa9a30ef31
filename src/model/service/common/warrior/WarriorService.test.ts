import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { CallLater } from '@/utils/CallLater';
import { experienceFor, gainExperience } from '../../../../../world/features/warrior/growth';
import { playGame } from '../../../../../world/playGame';
import { WarriorService } from './WarriorService';

const PROTAGONIST = 101;
const [CARD_OWNER, FRAGMENT_OWNER, STRANGER] = [222, 226, 227];
const INK = 221;
const INK_FORM = 22101;
const INK_SECOND_FORM = 22102;

const { warriorData, featureData } = GameData;
const tips = (id: number) => featureData.getFeature(id).displayTipNum;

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
    expect(shown('TipsView.showAlert')).toEqual([['招募該夥伴後才可啟動夥伴形態!']]);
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
  expect(shown('TipsView.showTextTweenEffect')[0][0]).toContain('upgrade_succ');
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

  GameData.profile.getCd(2123).value = 0;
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
    expect(notices).toEqual([
      ['WARRIOR_LEVEL_UP', [false]],
      ['WARRIOR_LEVEL_UP', [true, true]],
    ]);
  });
});

describe('red dots', () => {
  const STAR_SAND = 34000020;
  const AWAKENING = 34000021;
  const COPPER = 10100011;
  const PIECES = 70300221;
  const PILL = 32000003;
  const skills = [1, 2].map((place) => ({ awakenSkillId: INK_FORM * 10 + 1 + place, level: 1 }));
  const awakened = { star: 10, starStep: 10, startAwaken: true };

  const STAR = Warrior.FLAG_STAR_UPGRADE;
  const AWAKEN = Warrior.FLAG_AWAKEN_UPGRADE;
  const SKILL = Warrior.FLAG_AWAKEN_SKILL_UPGRADE;

  /** One hero, with a form and a bag of our choice. */
  async function alone(form: object, goods: Record<number, number>, lineup = [INK]) {
    const { service } = await enterWorld();
    const items = Object.entries(goods).map(([id, num], i) => ({
      id: i + 1,
      templateId: Number(id),
      num,
      packIndex: GameConfig.getItemTemplate(id)!.getItemCategoryTemplate().packIndex,
    }));
    GameData.itemData.setItems(items);
    warriorData.setWarriors([
      { templateId: PROTAGONIST, level: 60 },
      { templateId: INK, level: 10, formList: [{ templateId: INK_FORM, actived: true, ...form }] },
    ]);
    warriorData.setLineup(lineup);
    service.onInitialize();
    while (CallLater.list.length) CallLater.run();
    return warriorData.getWarrior(INK)!;
  }

  it.each([
    ['a step of the star', { star: 3 }, { [STAR_SAND]: 3 }, STAR, 1],
    ['nothing while sand is short', { star: 3 }, { [STAR_SAND]: 2, [COPPER]: 9999, [PIECES]: 99 }, 0, 0],
    ['the next star after the last step', { star: 3, starStep: 10 }, { [COPPER]: 4000, [PIECES]: 40 }, STAR, 1],
    ['the begin of the awakening', { star: 10, starStep: 10 }, {}, AWAKEN, 1],
    [
      'a fire, but no skill before the last stage',
      { ...awakened, awakenSkillVOList: skills },
      { [AWAKENING]: 49 },
      AWAKEN,
      1,
    ],
    ['every skill after it', { ...awakened, awakenStage: 3, awakenSkillVOList: skills }, { [AWAKENING]: 20 }, SKILL, 2],
  ])('mark %s', async (_, form, goods, flags, count) => {
    const hero = await alone(form, goods);
    expect([hero.flags & (STAR | AWAKEN | SKILL), tips(10040103)]).toEqual([flags, count]);
  });

  it('count heroes of the lineup, and forms of all', async () => {
    const goods = { [STAR_SAND]: 3, [PILL]: 99, [GameConfig.getWarriorFormTemplate(INK_SECOND_FORM)!.card]: 1 };
    const hero = await alone({ star: 3 }, goods, []);
    const marks = STAR | Warrior.FLAG_LEVEL_UPGRADE | Warrior.FLAG_ACTIVE_FORM;
    expect(hero.flags & marks).toBe(marks);
    expect([10040103, 1004010101, 1004010104].map(tips)).toEqual([0, 0, 1]);
    expect([warriorData.getWarriorPhoto(INK_FORM)!.hasFlag(1), tips(100403)]).toEqual([true, 1]);
  });

  it('stay as they were while their feature is closed', async () => {
    const hero = await alone({ star: 3 }, { [STAR_SAND]: 3 });
    featureData.disabledFeatures = [10040103];
    featureData.openFeatureList();
    GameData.itemData.setItems([]);
    Facade.getService(WarriorService).checkWarriorStar();
    while (CallLater.list.length) CallLater.run();
    expect(hero.hasFlag(STAR)).toBe(true);
  });

  it('are worked out once for many answers', async () => {
    const { answer, service } = await enterWorld();
    const check = vi.spyOn(service as any, 'doCheckWarriorStar');
    for (let i = 0; i < 5; i++) answer(2802, { templateId: INK, level: 50 });
    answer(2803, [{ templateId: INK, level: 51 }]);
    // The stars, and the cultivation.
    expect(CallLater.list.filter(({ caller }) => caller === service)).toHaveLength(2);
    expect([check.mock.calls.length, warriorData.getWarrior(INK)!.level]).toEqual([0, 51]);
  });
});

it.each([
  [2870, 'upgradeAwakenLevel'],
  [2873, 'upgradeAwakenStage'],
])('goes on after an empty answer %i', async (code, method) => {
  const { answer, notices } = await enterWorld();
  answer(code, null);
  expect(notices).toContainEqual(['REQUEST_REFUSED', { object: 'warriorRO', method, text: '' }]);
});
