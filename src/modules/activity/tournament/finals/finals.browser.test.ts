import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { ResListView } from '@/modules/common/main/ResListView';
import { FightView } from '@/modules/fight/core/FightView';
import { UniversalFormationView } from '@/modules/major/formation/UniversalFormationView';
import { play } from '../../../../../test/play';
import { FinalsWaitCmd } from '../../commands';
import { FinalsWaitView } from './FinalsWaitView';

const [FIRST_GAME, NEXT_GAME, ROUND] = [251_000, 220_000, 1_200_000];

it('leads a finalist from the map of the trials through his match, game by game, and on to its records', async () => {
  const game = await play('player', { whole: true, runs: false });
  await game.press('賽事階段', '1001 4');
  await game.tapInTurn('試煉', '跨服', '品劍大會');
  await game.waitForText('第1局　即將開戰');
  expect(game.all(ResListView)).toEqual([]); // it would cover the names of both sides
  game.world.advance(FIRST_GAME);
  await game.waitForText('32強賽 第1局');
  await game.tapInTurn('quickEndBtn', 'confirmBtn');
  await game.waitForText('第2局　即將開戰');
  await game.tapInTurn('myRecordBtn', '查看', '觀看');
  await game.waitForText('32強賽 第1局');
  await game.tapInTurn('quickEndBtn', 'confirmBtn');
  await game.waitForText('比賽進行中...');
  await game.tapInTurn('closeBtn', 'closeBtn', 'backBtn', '戰績');
  expect(GameData.battleData.finalsRound).toBeNull();
  await game.waitForText('進行中　對手');
});

it.each([
  ['a finalist who has lost his match', true],
  ['whoever has watched somebody else', false],
])('leads %s back to the bracket', async (_, isOwn) => {
  const game = await play('player', { whole: true, runs: false });
  await game.press('賽事階段', '1001 4');
  await game.press('品劍大會決賽必敗');
  await game.tapInTurn('試煉', '跨服', '品劍大會');
  await game.waitForText('第1局　即將開戰');
  if (!isOwn) {
    await game.tapInTurn('backBtn');
    Facade.getService(BattleService).watchFinals(16);
    await game.waitForText('第1局　即將開戰');
  }
  const { index } = GameData.battleData.finalsRound!.data;
  for (const ms of [FIRST_GAME, NEXT_GAME, NEXT_GAME]) {
    if (GameData.battleData.finalsTree.search(index)!.winnerId) break;
    game.world.advance(ms);
    await game.waitForText('32強賽 第');
    const { controls, moralePanel } = FightView.instance!;
    expect([!controls.giveUpBtn, moralePanel.visible]).toEqual([isOwn, isOwn]);
    const { speedUpBtn, quickEndBtn } = controls;
    expect(speedUpBtn!.x - quickEndBtn!.x).toBeLessThan(2 * quickEndBtn!.width);
    await game.tapInTurn('quickEndBtn', 'confirmBtn');
    await game.rest();
  }
  await game.waitForText('小組賽');
  expect([game.all(FinalsWaitView), GameData.battleData.finalsRound]).toEqual([[], null]);
});

it.each([
  ['潛龍會', '必敗', '1004 4', ['試煉', '跨服']],
  ['三才縱橫', '必勝', '1014 6', ['更多']],
])('leads from a decided match of %s (%s) back to its bracket', async (name, outcome, stage, way) => {
  const game = await play('player', { whole: true, runs: false });
  await game.press('賽事階段', stage);
  await game.press(`${name}決賽${outcome}`);
  await game.tapInTurn(...way, name);
  for (const [number, ms] of [FIRST_GAME, NEXT_GAME].entries()) {
    await game.waitForText(`第${number + 1}局　即將開戰`);
    game.world.advance(ms);
    await game.waitForText(`32強賽 第${number + 1}局`);
    await game.tapInTurn('quickEndBtn', 'confirmBtn');
  }
  await game.waitForText('小組賽');
  await game.rest();
  expect(game.all(FinalsWaitView)).toEqual([]);
});

it('stays away when its match is gone before it could open', async () => {
  const game = await play('player', { whole: true, runs: false });
  FinalsWaitCmd.start({ activityId: 1001 });
  await game.rest();
  expect(game.all(FinalsWaitView)).toEqual([]);
});

it('shows a finalist the line-up that he has just saved', async () => {
  const game = await play('player', { whole: true, runs: false });
  await game.press('賽事階段', '1001 4');
  await game.tapInTurn('試煉', '跨服', '品劍大會', 'attFormBtn');
  const { left } = GameData.battleData.finalsRound!;
  const { length } = left.formation.warriorList;
  // One takes the cell of another.
  for (const hero of [213, 225]) {
    await game.tap(game.all(UniversalFormationView)[0].getWarriorViewByTemplateId(hero)!);
    await game.rest();
  }
  await game.tapInTurn('保存');
  await game.until(() => !game.all(UniversalFormationView).length);
  expect(game.text).toContain('謝停雲');
  await game.tapInTurn('attFormBtn', '一鍵上陣', '保存');
  await game.waitForText('保存成功');
  await game.rest();
  expect(left.formation.warriorList.length).toBeGreaterThan(length);
  await game.tapInTurn('attFormBtn');
});

it('takes a winner on to his match of the next round as soon as that begins', async () => {
  const game = await play('player', { whole: true, runs: false });
  await game.press('賽事階段', '1001 4');
  await game.press('品劍大會決賽必勝');
  await game.tapInTurn('試煉', '跨服', '品劍大會');
  for (const [number, ms] of [FIRST_GAME, NEXT_GAME].entries()) {
    await game.waitForText(`第${number + 1}局　即將開戰`);
    game.world.advance(ms);
    await game.waitForText(`32強賽 第${number + 1}局`);
    await game.tapInTurn('quickEndBtn', 'confirmBtn');
  }
  await game.waitForText('晉級');
  game.world.advance(ROUND - FIRST_GAME - NEXT_GAME);
  await game.waitForText('第1局　即將開戰');
});

it('crowns who wins the final, whatever signs stand in his name', async () => {
  const game = await play('player', { whole: true, runs: false });
  game.player.profile.name = '<b>甲</b>';
  await game.press('賽事階段', '1001 3');
  await game.press('品劍大會決賽必勝');
  await game.press('賽事階段', '1001 5');
  await game.press('下一輪');
  await game.tapInTurn('試煉', '跨服', '品劍大會');
  for (const [number, ms] of [FIRST_GAME, NEXT_GAME, NEXT_GAME].entries()) {
    await game.waitForText(`第${number + 1}局　即將開戰`);
    game.world.advance(ms);
    await game.waitForText(`決賽 第${number + 1}局`);
    await game.tapInTurn('quickEndBtn', 'confirmBtn');
  }
  await game.waitForText('奪魁');
  expect(game.text).toContain('<b>甲</b>');
});

it.each([
  [1001, '品劍大會'],
  [1004, '潛龍會'],
])(
  'leads a finalist who waits at the bracket of %i into his match once, and shows the bracket again after a reconnect',
  async (id, name) => {
    const game = await play('player', { whole: true, runs: false });
    await game.press('賽事階段', `${id} 3`);
    await game.tapInTurn('試煉', '跨服', name);
    await game.waitForText('小組賽');
    await game.press('賽事階段', `${id} 4`);
    await game.waitForText('第1局　即將開戰');
    await game.tapInTurn('backBtn');
    await game.reconnect();
    await game.tapInTurn('戰績');
    await game.waitForText('決賽戰績');
    expect([GameData.battleData.finalsRound, GameData.dragonData.finalsRound]).toEqual([null, null]);
  },
);
