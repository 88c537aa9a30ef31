import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { Point, pointer, type Sprite, type TextInput } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { UniversalFormationCmd, UniversalRenameCmd } from '../commands';
import { UniversalFormationView } from './UniversalFormationView';
import { UniversalGroupListViewItem } from './UniversalGroupListViewItem';

const { formationData, fightData } = GameData;
const LINEUP = { 101: 0, 221: 1, 223: 2, 216: 3, 213: 4 };
const SECOND = { 223: 1, 205: 0, 101: 4, 216: 7 };

const cellsOf = (list: readonly { templateId: number; pos: number }[]) =>
  Object.fromEntries(list.map(({ templateId, pos }) => [templateId, pos]));
const saved = (id: number) => cellsOf(formationData.getPreinstallFormation(id)!.warriorList);
const rowOf = (game: Game, name: string) =>
  game.all(UniversalGroupListViewItem).find((row) => row.nameLabel.text === name)!;
const times = (game: Game, text: string) => game.text.split(text).length - 1;

async function tapAll(game: Game, ...nodes: (string | Sprite)[]) {
  for (const node of nodes) {
    await game.rest();
    await game.tap(typeof node === 'string' ? await game.waitFor(node) : node);
  }
}

/** From the feet of a figure to a cell, or beside the field. */
async function drag(game: Game, view: UniversalFormationView, from: number, to?: number) {
  const feet = (node: Sprite) => node.localToGlobal(new Point());
  const [start, end] = [
    feet(view.attViewMap.get(from)!),
    to === undefined ? new Point(40, 760) : feet(view.attGridList[to]),
  ];
  pointer.down(start.x, start.y - 30);
  game.wait(100);
  pointer.move(end.x, end.y);
  game.wait(100);
  pointer.up(end.x, end.y);
  await game.rest();
}

async function openPresets(type?: number) {
  const game = await play();
  return { game, view: await game.open<number | undefined, UniversalFormationView>(UniversalFormationCmd, type) };
}

it('edits the line-up from the roster, saves it with one message, and the next fight finds it', async () => {
  const game = await play('player', { whole: true });
  await tapAll(game, 'feature1004', '陣容', '保存');
  const [view] = game.all(UniversalFormationView);
  expect(game.text).toContain('陣型未做修改');
  await drag(game, view, 0);
  expect(game.text).toContain('主角不能下陣');
  await drag(game, view, 4, 8);
  await drag(game, view, 3, 0);
  await drag(game, view, 2);
  await tapAll(game, view.getWarriorViewByTemplateId(201)!);
  const edited = { 216: 0, 221: 1, 201: 2, 101: 3, 213: 8 };
  expect([view.getWarriorMap(), saved(0)]).toEqual([edited, LINEUP]);

  await tapAll(game, '保存');
  expect([times(game, '保存成功'), saved(0), GameData.teamSkillData.skillMap[100001].isUse()]).toEqual([
    1,
    edited,
    true,
  ]);
  await tapAll(game, 'backBtn');
  await game.press('佈陣', '普通');
  expect(cellsOf(fightData.fight!.attacker.warriorList)).toEqual(edited);
});

it('asks before edits are left, and keeps them when their save is refused or cut off', async () => {
  const { game, view } = await openPresets();
  await tapAll(game, '一鍵上陣', 'formation2', '不保存');
  expect([view.getWarriorMap(), saved(0)]).toEqual([SECOND, LINEUP]);

  await tapAll(game, '一鍵上陣', '一鍵上陣');
  expect(game.text).toContain('上陣人數已達上限！');
  const filled = view.getWarriorMap();
  game.world.faults.aim('refuse', 'savePreinstallFormation');
  await tapAll(game, 'backBtn', '保存');
  await game.reconnect();
  expect([view.destroyed, view.getWarriorMap(), saved(2)]).toEqual([false, filled, SECOND]);

  await tapAll(game, 'formation3', '保存');
  expect([view.formationId, saved(2)]).toEqual([3, filled]);
  await tapAll(game, view.getWarriorViewByTemplateId(221)!, 'startBtn');
  expect(game.text).toContain('主角必須上陣');

  // What closes the editor takes its question along.
  await tapAll(game, 'backBtn');
  const asked = () => game.text.includes('是否保存編組');
  expect(asked()).toBe(true);
  Facade.removeMediator(Facade.getMediators().find(({ viewComponent }) => viewComponent === view)!);
  await game.rest();
  expect(asked()).toBe(false);
});

it('opens the list for a locked preset, and edits or employs one from there', async () => {
  const { game, view } = await openPresets();
  await tapAll(game, 'formation5');
  await game.rest();
  await tapAll(game, rowOf(game, '編組二').useBtn);
  expect([saved(0), view.getWarriorMap(), times(game, '保存成功')]).toEqual([SECOND, SECOND, 0]);
  await tapAll(game, '全部');
  await game.rest();
  await tapAll(game, rowOf(game, '速攻').editBtn);
  expect(view.formationId).toBe(1);
});

it('copies a preset into the default of a type, where fights of that type begin', async () => {
  const { game } = await openPresets(2);
  await tapAll(game, '編組列表');
  await game.rest();
  await tapAll(game, rowOf(game, '編組二').useBtn, '保存', 'backBtn');
  await game.press('開始戰鬥', '3 0');
  expect([cellsOf(fightData.fight!.attacker.warriorList), saved(0)]).toEqual([SECOND, LINEUP]);
});

it('puts a preset on the field of a fight that is being arranged', async () => {
  const game = await play();
  await game.press('佈陣', '普通');
  await tapAll(game, '編組列表');
  await game.rest();
  await tapAll(game, rowOf(game, '編組二').useBtn);
  expect([cellsOf(fightData.fight!.attacker.warriorList), game.shows('groupList')]).toEqual([SECOND, false]);
});

it.each([
  ['', '', '陣型名稱不能為空'],
  ['速攻', '速攻', '陣型名稱沒有改變'],
  ['ab天地玄黃', 'ab天地玄', '修改成功'],
  ['abcdefg𠮷', 'abcdefg', '修改成功'],
])('renames a preset to "%s"', async (typed, kept, message) => {
  const game = await play();
  await game.open(UniversalRenameCmd, 1);
  const input = game.find<TextInput>('txtInput');
  input.text = typed;
  input.event('input');
  await game.tap('renameBtn');
  expect([game.text.includes(message), formationData.getPreinstallFormation(1)!.getName()]).toEqual([
    true,
    kept || '速攻',
  ]);
});
