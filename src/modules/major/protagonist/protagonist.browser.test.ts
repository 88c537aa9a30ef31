import { expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { WarriorContext } from '@/model/meta/warrior/WarriorContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { type Game, play } from '../../../../test/play';
import { InnCmd } from '../../common/commands';
import { MajorCmd, MajorUpgradeCmd } from '../commands';
import { MajorUpgradeView } from './levelup/MajorUpgradeView';
import { MajorInfoView } from './MajorInfoView';
import { MajorView } from './MajorView';
import { MajorSkillReplaceViewItem } from './skills/MajorSkillReplaceViewItem';
import { MajorSkillView } from './skills/MajorSkillView';
import { getLimitConditionText } from './team/conditions';
import { TeamSkillInfoView } from './team/TeamSkillInfoView';

const { majorSkillData, teamSkillData, warriorData, featureData, uiStatus, profile } = GameData;

async function tapAll(game: Game, ...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    await game.rest();
  }
}

async function fromMainView(...names: string[]) {
  const game = await play('player', { whole: true });
  await tapAll(game, 'feature1003', ...names);
  return game;
}

it('stays for its own button, follows a feature to its tab, and leaves for the scene', async () => {
  const game = await fromMainView('feature1003');
  expect(game.text).toContain(String(warriorData.getMajorWarrior().getForm().hp));
  Facade.getService(FeatureService).openFeature(FeatureId.MAJOR_SKILLS);
  await game.waitFor('當前使用');
  expect([game.all(MajorView).length, featureData.selectedNavigate]).toEqual([1, 1003]);
  await tapAll(game, 'feature1001');
  expect([game.all(MajorView).length, featureData.selectedNavigate]).toEqual([0, 1001]);
});

it('stacks the buttons of the features that are open, and leads guides to them', async () => {
  const game = await play('new');
  await game.open(MajorCmd);
  const [view] = game.all(MajorInfoView);
  const places = () => [view.elfBtn, view.artifactBtn, view.careerBtn].map(({ visible, y }) => visible && y);
  await game.press('主角升級', '15');
  expect(places()).toEqual([false, false, -100]);
  expect([17102, 17202, 15603].map((id) => view.getGuideTarget(id))).toEqual([view.careerBtn, null, null]);
  await game.press('主角升級', '10');
  expect(places()).toEqual([-100, -200, -300]);
});

it('learns, raises, wears, replaces and takes off skills by taps', async () => {
  const game = await fromMainView('feature100302', '春風療傷', '學習');
  const worn = () => majorSkillData.getSkillEquipListByType(1).map(({ skill }) => skill?.getTemplate().name);
  const offer = (name: string) =>
    game.all(MajorSkillReplaceViewItem).find((row) => row.nameLabel.text === name)!.button;
  const [tab] = game.all(MajorSkillView);
  expect([game.shows('learnBtn'), game.text.includes('千山暮雪')]).toEqual([false, false]);
  expect([12004, 11904].map((id) => tab.getGuideTarget(id)?.dataSource)).toMatchObject([
    { skillId: 110002 },
    { pos: 3 },
  ]);

  await tapAll(game, '穿雲劍', '升級');
  expect(game.text).toContain('0/90');
  await game.tap('升級');
  expect(game.text).toContain('熟練度不足，戰鬥中使用該技能並獲勝可獲取');

  await tapAll(game, 'closeBtn', 'skillPos3');
  await game.tap(offer('春風療傷'));
  await tapAll(game, 'skillPos1');
  expect(game.find('unequipBtn').disabled).toBe(true);
  await tapAll(game, '替換');
  await game.tap(offer('穿雲劍'));
  await tapAll(game, 'skillPos2', '卸下');
  expect(worn()).toEqual(['穿雲劍', undefined, '春風療傷', undefined]);
  expect(game.text).toContain('燎原火');

  await tapAll(game, '燎原火', '學習');
  await game.waitFor('獲取途徑');
});

it.each([
  ['and flies it to his button', true],
  ['without a button to fly to', false],
])('announces a skill that is taught, %s', async (_case, whole) => {
  const game = await play('player', { whole });
  await game.press('傳授技能');
  const okBtn = await game.waitFor('okBtn');
  await game.pass(1500);
  const goesOn = vi.spyOn(Facade.getService(QuestsStoryService), 'checkQuestsAndDrama');
  await game.tap(okBtn);
  expect([game.shows('okBtn'), goesOn.mock.calls.length]).toEqual([false, whole ? 0 : 1]);
  await game.pass(3000);
  expect(goesOn).toHaveBeenCalled();
});

it('pages through the team skills, and unlocks one by the group that is chosen', async () => {
  const game = await fromMainView('feature100303', '渡江雙劍', 'leftBtn');
  const [view] = game.all(TeamSkillInfoView);
  expect(view.skill.skillId).toBe(100004);
  await tapAll(game, 'rightBtn');
  pointer.down(560, 400);
  for (const x of [500, 300]) pointer.move(x, 400);
  pointer.up(300, 400);
  await game.pass(1000);
  expect([view.skill.skillId, view.selectGroup, view.getGuideTarget(12104)]).toEqual([100002, 2, game.find('group1')]);
  await tapAll(game, 'group1');
  await game.tap('啟動');
  expect(game.text).toContain('尚未招募霜娘子');
  await tapAll(game, 'group4', '啟動');
  expect([view.skill.level, view.selectGroup, view.upgradeBtn.label]).toEqual([1, 4, '升級']);
  await tapAll(game, '下級預覽');
  expect(game.text).toContain('280%');
  await tapAll(game, 'closeBtn', 'backBtn');
  expect(game.text).toContain('使用中');
});

it('tells the first thing that keeps a team skill locked', async () => {
  await play();
  const lock = (id: number) => getLimitConditionText(teamSkillData.skillMap[id]);
  expect([100002, 100003, 100004].map(lock)).toEqual(['可解鎖', '需完成任務[半件蓑衣]', '主角·布衣星級不足(3/5)']);
  GameData.dramaData.finished[20000020] = true;
  warriorData.getMajorWarrior().getForm().star = 5;
  expect([100003, 100004].map(lock)).toEqual(['需要合擊譜(50/60)', '合擊技夥伴未招募或星級未達標']);
});

it('activates, wears and colours titles, which the scene shows, and leads to those that lack', async () => {
  const game = await fromMainView(
    'feature100304',
    '啟動',
    '佩戴',
    '後段',
    '啟動',
    '佩戴',
    'colorBtn',
    '胭脂',
    '使用',
    'closeBtn',
  );
  expect([profile.warriorTitle, profile.warriorTitleColor]).toEqual([{ 1: 201, 3: 401 }, 32300003]);
  expect(game.text).toContain('月下聽簫少俠');
  await tapAll(game, '獲取');
  expect(game.text).toMatch(/稱號：(宗師|過客)/);
  await tapAll(game, 'closeBtn', 'backBtn', 'feature1001');
  expect(game.text).toContain('月下聽簫少俠');
});

it('shows a level-up that comes during another after it, and then ends the fight that brought it', async () => {
  const game = await play('player', { whole: true });
  const levels = () => game.all(MajorUpgradeView).map(({ data }) => [data.oldLevel, data.newLevel]);
  await game.press('主角升級', '3');
  await game.pass(2000);
  expect(game.text).toContain('150/120');

  const [popup] = game.all(MajorUpgradeView);
  let ended = 0;
  warriorData.majorUpgradeContext = { ...popup.data, oldLevel: 63, newLevel: 64, handler: () => ended++ };
  Facade.notify('CLOSE_AWARD_VIEW');
  await game.rest();
  expect(levels()).toEqual([[60, 63]]);
  await game.tapAt(360, 1200);
  await game.pass(2000);
  expect([levels(), ended, uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP)]).toEqual([[[63, 64]], 0, true]);
  await game.pass(11_000);
  expect([levels(), ended, uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP)]).toEqual([[], 1, false]);
});

it('lets nothing go on, and nothing wait, when the player logs out under a level-up and a new skill', async () => {
  const game = await play();
  let ended = 0;
  await game.press('傳授技能');
  await game.open(MajorUpgradeCmd, new WarriorContext(59, 60, warriorData.getMajorWarrior(), 0, () => ended++));
  await game.waitFor('okBtn');
  Facade.notify('LOGOUT');
  expect([Facade.getMediators(), ended, uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP)]).toEqual([[], 0, false]);
});

it('keeps a level-up that is shown while the next scene comes', async () => {
  const game = await play('player', { whole: true });
  await game.press('主角升級', '1');
  await game.until(() => game.all(MajorUpgradeView).length);
  await game.open(InnCmd);
  expect(game.all(MajorUpgradeView)).toHaveLength(1);
});

it('shows the level-up of a victory before the fight ends', async () => {
  const game = await play('player', { whole: true });
  await game.press('勝利結果', '14 1 1');
  for (let i = 0; i < 40 && !game.all(MajorUpgradeView).length; i++) await game.pass(1000);
  await game.pass(2000);
  expect([game.text.includes('61級'), !!GameData.fightData.fight]).toEqual([true, true]);
  await game.tapAt(360, 1200);
  await game.pass(2000);
  expect([game.all(MajorUpgradeView), GameData.fightData.fight]).toEqual([[], null]);
});
