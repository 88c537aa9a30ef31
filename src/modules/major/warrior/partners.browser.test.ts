import { afterEach, describe, expect, it, vi } from 'vitest';
import { WarriorFeatureTab } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { pointer, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { FightResultViewStrongerItem } from '@/modules/fight/result/FightResultViewStrongerItem';
import { DateUtil } from '@/utils/DateUtil';
import { type Game, play } from '../../../../test/play';
import { warriorOf } from '../../../../world/features/warrior/warriors';
import { MailCmd } from '../../common/commands';
import {
  EquipChainCmd,
  EquipDetailCmd,
  EquipStrengthenCmd,
  PartnerCmd,
  WarriorInfoCmd,
  WarriorPhotoInfoCmd,
  WarriorRecruitCmd,
  WarriorResetLearnCmd,
} from '../commands';
import { EquipView } from './equip/EquipView';
import { WarriorFormView } from './form/WarriorFormView';
import { PhotoInfoView } from './handbook/PhotoInfoView';
import { WarriorRecruitView } from './recruit/WarriorRecruitView';
import { PartnerView } from './roster/PartnerView';
import { WarriorListViewItem } from './roster/WarriorListViewItem';
import { WarriorInfoView } from './WarriorInfoView';

const [INK, HERBALIST, FROST, STRANGER] = [221, 216, 222, 227];
const SMALL_PILL = 32000001;

const { warriorData, featureData, uiStatus } = GameData;
const hero = (id: number) => warriorData.getWarrior(id)!;
const cards = (game: Game) => game.all(WarriorListViewItem).map((card) => card.dataSource!);
const openFeature = (id: number, context?: unknown) => Facade.getService(FeatureService).openFeature(id, context);

afterEach(() => void vi.restoreAllMocks());

async function openRoster(account = 'player') {
  const game = await play(account, { whole: true });
  await tap(game, 'feature1004');
  return game;
}

async function openFrame(id: number, request: Partial<WarriorInfoContext> = {}) {
  const game = await play();
  await game.open(WarriorInfoCmd, Object.assign(new WarriorInfoContext(hero(id)), request));
  return { game, view: game.all(EquipView)[0] };
}

async function tap(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

async function tapCard(game: Game, id: number) {
  const list = game.find('listView');
  list.scrollTo(list.array.indexOf(hero(id)));
  await game.rest();
  await tap(game, `warrior${id}`);
}

async function swipe(game: Game, way: number) {
  pointer.down(360, 500);
  for (const share of [0.5, 1]) {
    game.wait(20);
    pointer.move(360 + way * share, 500);
  }
  pointer.up(360 + way, 500);
  await game.rest();
}

it('lets the player recruit, raise, dress and change a hero by taps from the main view', async () => {
  const game = await openRoster();
  expect(game.text).toContain('14/35');
  await tap(game, '水');
  expect(new Set(cards(game).map((warrior) => warrior.getElementType()))).toEqual(new Set([3]));

  await tapCard(game, FROST);
  await game.waitFor('霜娘子願與你同行');
  await game.rest();
  await game.tapAt(360, 60);
  // She is his fifth orange hero, so he is told of rebirth.
  await game.rest();
  await tap(game, 'okBtn');
  expect([game.all(WarriorRecruitView), warriorData.showRecruit]).toEqual([[], false]);
  expect(game.text).toContain('15/35');
  // The card was spent, and the fragments were kept.
  expect([game.player.bag.count(50100222), game.player.bag.count(70300222)]).toEqual([0, 50]);

  await tapCard(game, FROST);
  await tap(game, 'fastDressBtn');
  expect(game.text).toContain('夥伴等級達到5級開啟一鍵穿裝');
  await tap(game, 'upgradeBtn', 'upgradeTen', 'upgradeOne', `pill${SMALL_PILL}`);
  expect(warriorOf(game.player, FROST).level).toBe(12);
  await game.rest(3000);
  expect(game.all(EquipView)[0].bottomView.bar).toMatchObject({ level: 12, exp: warriorOf(game.player, FROST).exp });
  await tap(game, 'fastDressBtn');
  expect([game.shows('upgradeTen'), hero(FROST).gear.equipList.every(({ item }) => item)]).toEqual([false, true]);

  await game.press('夥伴碎片', '22202 10');
  await tap(game, 'formBtn', 'form22202', '啟動');
  expect(warriorOf(game.player, FROST).formId).toBe(22202);
  await tap(game, 'form22201', '切換', 'backBtn', 'backBtn');
  expect([hero(FROST).formId, game.all(WarriorInfoView), game.all(PartnerView).length]).toEqual([22201, [], 1]);
  await tap(game, 'feature1001');
  expect([game.all(PartnerView), featureData.selectedNavigate]).toEqual([[], 1001]);
});

describe('the roster', () => {
  it('shows whom the player lacks, follows his fragments, and sends him to a source', async () => {
    const game = await openRoster();
    await tapCard(game, STRANGER);
    await tap(game, 'closeBtn');
    await game.press('夥伴碎片', `${STRANGER} 5`);
    expect(game.text).toContain('15/60');
    await tapCard(game, STRANGER);
    const startPath = vi.spyOn(Facade.getService(QuestsPathService), 'startPath');
    await tap(game, '召喚');
    expect(startPath.mock.calls[0]).toEqual(['warriorLottery', null]);
  });

  it('is reached by a quest path from a frame, by a link, and from a lost fight', async () => {
    const game = await openRoster();
    await tapCard(game, INK);
    Facade.getService(QuestsPathService).startPath('partner');
    await game.rest();
    expect([game.all(WarriorInfoView), uiStatus.navigatorFlag.visible]).toEqual([[], true]);
    Stage.root.event('escape');
    expect([game.all(PartnerView), featureData.selectedNavigate]).toEqual([[], 1001]);
    await game.open(PartnerCmd, 2);
    expect(game.shows('listView')).toBe(true);

    await tap(game, 'feature1001');
    await game.press('失敗結果', '14 0');
    await game.pass(3000);
    await game.tap(game.all(FightResultViewStrongerItem).find((way) => way.dataSource?.featureId === 10040101)!);
    await game.waitFor('fastDressBtn');
    expect(game.all(EquipView)[0].warrior.isMajor()).toBe(true);
  });

  it.each([
    [11401, ['feature1004', `warrior${FROST}`]],
    [11701, ['feature1004', 'warrior221', 'upgradeBtn', 'upgradeTen']],
    [11801, ['feature1004', 'warrior101', 'fastDressBtn']],
  ])('is on the way of guide %i, which ends with its last step', async (guide, way) => {
    const game = await play('player', { whole: true, height: 1580 });
    GameData.profile.simpleData.guide[guide] = 0;
    GuideView.check();
    const pointed: string[] = [];
    for (await game.rest(); GuideView.current() && pointed.length < 6; await game.rest(1500)) {
      pointed.push(GuideView.lastGuideTarget!.name);
      await game.tap(GuideView.lastGuideTarget!);
      await game.rest();
    }
    expect([pointed, GameData.profile.simpleData.guide[guide]]).toEqual([way, 1]);
  });

  it('begins no guide while there is nothing to do at its end', async () => {
    const game = await play('player', { whole: true });
    await game.world.step(() => game.player.bag.take([1, 2, 3].map((i) => ({ id: 32000000 + i, num: 50 }))));
    await game.rest();
    GameData.profile.simpleData.guide[11701] = 0;
    GuideView.check();
    expect(GuideView.current()).toBeNull();
  });

  it('carries the revel button at its stages, as the equipment tab does at its own', async () => {
    const game = await openRoster();
    const seen = async () => {
      const inRoster = game.shows('feature2300101');
      await tapCard(game, INK);
      const inTab = game
        .all(EquipView)[0]
        .contains(game.shows('feature2300101') ? game.find('feature2300101') : game.app);
      await tap(game, 'backBtn');
      return [inRoster, inTab];
    };
    await game.press('結束活動', '3014');
    await game.press('開啟活動', '3014');
    for (let stage = 1001; stage < 1004; stage++) await game.press('活動下一階段', '3014');
    expect(await seen()).toEqual([false, true]);
    await game.press('活動下一階段', '3014');
    expect(await seen()).toEqual([true, false]);
    await game.press('結束活動', '3014');
    expect(await seen()).toEqual([false, false]);
  });
});

describe('the show of a new partner', () => {
  it('runs each handler once, however it goes, and shows one who has joined meanwhile', async () => {
    const game = await play();
    const [first, second] = [vi.fn(), vi.fn()];
    WarriorRecruitCmd.start(230, first);
    await game.waitFor('玄機願與你同行');
    WarriorRecruitCmd.start(230, second, false, 23002);
    await game.rest();
    for (let i = 0; i < 12; i++) await game.rest(1000);
    expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0]);
    expect(game.text).toContain('玄機·推命');
    await game.open(MailCmd);
    expect([first.mock.calls.length, second.mock.calls.length, game.all(WarriorRecruitView)]).toEqual([1, 1, []]);
  });

  it.each([
    [true, false, 1],
    [false, false, 0],
    [true, true, 0],
  ])('with showReset %s and the lesson seen %s tells of resetting %i times', async (showReset, seen, times) => {
    const game = await play();
    const lesson = vi.spyOn(WarriorResetLearnCmd, 'start');
    GameData.profile.simpleData.showResetWarrior = seen;
    warriorData.recruit(hero(FROST), { templateId: FROST });
    WarriorRecruitCmd.start(INK, null, false, 0, showReset);
    await game.waitFor('墨君願與你同行');
    await game.open(MailCmd);
    expect(lesson).toHaveBeenCalledTimes(times);
  });
});

describe('the frame', () => {
  it('pages by arrows and by swipes of more than 100, and its dots follow the hero', async () => {
    const { game, view } = await openFrame(101);
    const { warriorList } = view;
    const shown = () => [view.warrior, game.all(WarriorFeatureTab)[0].dataSource!.warrior];
    await swipe(game, -100);
    expect(shown()).toEqual([warriorList[0], warriorList[0]]);
    await swipe(game, -101);
    expect(shown()).toEqual([warriorList[1], warriorList[1]]);
    await tap(game, 'leftBtn', 'leftBtn');
    expect(shown()).toEqual([warriorList.at(-1), warriorList.at(-1)]);
    expect(view.bottomView.bar.level).toBe(view.warrior.level);
  });

  it('keeps its page for a tab without one', async () => {
    const { game, view } = await openFrame(INK);
    const [frame] = Facade.getMediators().filter(({ command }) => command instanceof WarriorInfoCmd);
    vi.spyOn(frame as unknown as { hasPage(): boolean }, 'hasPage').mockReturnValue(false);
    await tap(game, 'feature10040102');
    expect([game.text.includes('功能尚未開放'), game.all(EquipView)]).toEqual([true, [view]]);
  });

  it.each([
    [WarriorInfoContext.FORGE, EquipDetailCmd],
    [WarriorInfoContext.STRENGTHEN, EquipStrengthenCmd],
    [WarriorInfoContext.CHAIN, EquipChainCmd],
  ])('does what it was opened for (%i) once', async (type, command) => {
    const start = vi.spyOn(command, 'start').mockImplementation(() => {});
    const game = await play();
    openFeature(
      1004010103,
      Object.assign(new WarriorInfoContext(hero(INK)), { type, equip: hero(INK).gear.getEquip(601) }),
    );
    await game.waitFor('fastDressBtn');
    const [frame] = Facade.getMediators().filter(({ command }) => command instanceof WarriorInfoCmd);
    (frame as unknown as { createTabView(): void }).createTabView();
    expect([start.mock.calls.length, game.all(EquipView)[0].warrior]).toEqual([1, hero(INK)]);
  });

  it('fills the bar level by level, and says at its end that the protagonist has stopped it', async () => {
    const { game, view } = await openFrame(INK, { type: WarriorInfoContext.LEVEL });
    const levels: number[] = [];
    view.on('EXP_LEVEL', null, (level: number) => levels.push(level));
    await game.tap('upgradeTen');
    expect(game.text).not.toContain('已停止升級');
    await game.until(() => !view.bottomView.bar.isRunning);
    await game.rest(100);
    expect([levels, game.find('upgradeOne').disabled]).toEqual([[57, 58, 59, 60], true]);
    expect(game.text).toContain('夥伴等級不能超過主角等級，已停止升級');
  });

  it('shows the level that the server has kept when the line broke, and can go on', async () => {
    const { game, view } = await openFrame(HERBALIST, { type: WarriorInfoContext.LEVEL });
    game.world.faults.aim('loseAnswer', 'upgradeWarriorLevel');
    await tap(game, 'upgradeOne', 'upgradeOne');
    await game.reconnect();
    expect(view.bottomView.bar.level).toBe(49);
    await tap(game, 'upgradeOne');
    expect(hero(HERBALIST).level).toBe(50);
  });

  it('sets the bar anew for a reset and for a level of the protagonist', async () => {
    const { game, view } = await openFrame(101);
    await game.press('主角升級', '1');
    expect(view.bottomView.bar.level).toBe(61);
    await game.open(WarriorInfoCmd, new WarriorInfoContext(hero(INK)));
    Facade.getService(ProfileService).rpc('warriorRO', 'warriorReset', [INK]);
    await game.rest();
    expect(game.all(EquipView)[0].bottomView.bar.level).toBe(1);
  });

  it('dresses only in what is stronger, and tells the gain', async () => {
    const { game } = await openFrame(INK);
    const before = hero(INK).gear.equipList.map(({ item }) => item?.getFc() ?? 0);
    await game.tap('fastDressBtn');
    await game.rest(300);
    expect(game.text).toMatch(/生命：\+\d+/);
    const gains = hero(INK).gear.equipList.map(({ item }, i) => Math.sign(item!.getFc() - before[i]));
    expect(new Set(gains)).toEqual(new Set([0, 1]));
    await game.tap('fastDressBtn');
    expect(game.text).toContain('沒有更好的裝備可穿戴');
  });
});

it("opens the forms on the one that is given, else on the protagonist's, and leads to the fragments that lack", async () => {
  const game = await play();
  openFeature(FeatureId.WARRIOR_FORMS);
  await game.waitFor('changeBtn');
  const [view] = game.all(WarriorFormView);
  expect(view.currentForm.templateId).toBe(10101);
  openFeature(FeatureId.WARRIOR_FORMS, warriorData.formMap[22302]);
  await game.rest();
  expect(game.text).toContain('50/100');
  await tap(game, '獲取');
  expect([game.text.includes('獲取途徑'), view.destroyed]).toEqual([true, false]);
});

describe('the handbook', () => {
  it('advances an entry as far as its stars, makes all heroes stronger, and goes on to the next that waits', async () => {
    const game = await openRoster();
    const power = hero(INK).getFc();
    await tap(game, 'feature100403', 'photo10101', 'upgradeBtn', 'upgradeBtn', 'upgradeBtn');
    expect(warriorData.getWarriorPhoto(10101)!.order).toBe(3);
    expect(game.text).toContain('主角·布衣升至4星可進階');
    expect(hero(INK).getFc()).toBeGreaterThan(power);
    await game.press('形態星級', '10101 10');
    await tap(game, ...Array(7).fill('upgradeBtn'));
    expect([game.shows('upgradeBtn'), game.text.includes('已滿階')]).toEqual([false, true]);
    game.find('photoPanel').scrollTo(0, 0);
    // News of the heroes leave the grid where it is.
    warriorData.update();
    await game.rest();
    expect(game.shows('photo22101')).toBe(false);
    await tap(game, 'backBtn');
    expect([game.shows('photo22101'), game.text.includes('滿階')]).toEqual([true, true]);
  });

  it('pages within the filter, and each entry shows its own form', async () => {
    const game = await openRoster();
    await tap(game, 'feature100403', '水', 'photo22101', 'rightBtn');
    const [page] = game.all(PhotoInfoView);
    expect([page.photo.formId, hero(INK).formId, game.shows('getBtn')]).toEqual([22102, 22101, true]);
    expect(page.showcase.banner.visible && game.text).toContain('墨君·驚濤');
    await tap(game, 'rightBtn', 'getBtn');
    // A first form comes with its hero's card.
    expect(page.photo.getCard()).toBe(50100222);
  });

  it('hides its controls until the next tap, and gives the resources back however it closes', async () => {
    const game = await play('player', { whole: true });
    await game.open(WarriorPhotoInfoCmd);
    const state = () => [
      game.shows('backBtn'),
      uiStatus.resFlag.visible,
      !uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_FULL_SHOW_DRAWING),
    ];
    await tap(game, 'hideBtn');
    expect(state()).toEqual([false, false, false]);
    await swipe(game, -300);
    expect([state(), game.all(PhotoInfoView)[0].photo.formId]).toEqual([[true, true, true], 10101]);
    await tap(game, 'hideBtn');
    Stage.root.event('escape');
    expect(state()).toEqual([false, true, true]);
  });

  it('reports time and taps, and counts anew for each entry', async () => {
    const game = await play();
    const check = vi.spyOn(Facade.getService(AchieveService), 'clientCheck');
    const last = (key: string) => check.mock.calls.findLast(([name]) => name === key)?.slice(1);
    await game.open(WarriorPhotoInfoCmd);
    await game.tapAt(360, 600);
    await game.tapAt(360, 600);
    vi.spyOn(DateUtil, 'now').mockReturnValue(DateUtil.now() + 120_000);
    await game.rest(1000);
    expect([last('photoClickCount'), last('photoPigHand')]).toEqual([[2, [10101]], undefined]);
    expect(last('photoMajorStayTime')![0]).toBeGreaterThan(1);
    await tap(game, 'rightBtn', 'rightBtn', 'rightBtn');
    await game.tapAt(360, 600);
    expect([last('photoPigHand'), last('photoSelectSexStayTime')![1]]).toEqual([[1], [20101]]);
    expect(last('photoSelectSexStayTime')![0]).toBeLessThan(1);
  });
});
