import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FightView } from '@/modules/fight/core/FightView';
import { MINUTE } from '@/utils/spans';
import { type Game, play } from '../../../../../test/play';
import { FinalsNodeView } from '../FinalsNodeView';
import { AreaBattleFinalsGroupView } from './AreaBattleFinalsGroupView';
import { AreaBattlePlayerItemView } from './AreaBattlePlayerItemView';

const { battleData: data } = GameData;

let game: Game;

it('leads from the map of the trials to a challenge, for which the player has to buy one, and back to the hub', async () => {
  game = await play('player', { whole: true, runs: false });
  await game.press('用盡品劍次數');
  await game.tapInTurn('試煉', '跨服', '品劍大會');
  await game.waitForText('我的積分：640');
  const cards = game.all(AreaBattlePlayerItemView);
  const weakest = cards.reduce((a, b) => (a.dataSource!.fc < b.dataSource!.fc ? a : b));
  const { name } = weakest.dataSource!;
  await game.tap(weakest.battleBtn);
  await game.rest();
  await game.tapInTurn('yesBtn', '開始戰鬥', '繼續挑戰');
  await game.tap(FightView.instance!.controls.quickEndBtn!);
  await game.rest(3000);
  await game.tapInTurn('確定');
  await game.waitForText('我的積分：700');
  await game.tapInTurn('戰報');
  expect(game.text).toContain(`您挑戰了[${name}]`);
});

it('shows a bracket that goes on under the eyes of the player, in the group that he has chosen', async () => {
  game = await play('player', { whole: true, runs: false });
  await game.press('賽事階段', '1001 3');
  await game.tapInTurn('feature13001', '前往競猜', '競猜', '靈玉支持');
  expect([data.battleChampinId, game.text.includes('已競猜')]).toEqual([data.championRankList[0].id, true]);
  await game.tapInTurn('closeBtn');

  const page = () => game.all(AreaBattleFinalsGroupView)[0];
  const { tableView } = page();
  const lastTab = tableView.localToGlobal(new Point(tableView.width - 40, tableView.height / 2));
  await game.tapAt(lastTab.x, lastTab.y);
  const seen = () => [page().currentGroup?.groupName, page().titleLabel.text, game.all(FinalsNodeView).length];
  for (const [ms, expected] of [
    [1440 * MINUTE, ['湛盧組', '小組賽', 15]],
    [25 * MINUTE, ['湛盧組', '小組賽', 15]],
    [40 * MINUTE, ['湛盧組', '決賽', 7]],
  ] as const) {
    game.world.advance(ms);
    await game.rest();
    expect(seen()).toEqual(expected);
  }
  await game.reconnect();
  expect(seen()).toEqual(['湛盧組', '決賽', 7]);
});

it('counts down to the next run, and gives way to the hub when that begins', async () => {
  game = await play('player', { runs: false });
  await game.press('結束活動', 'a1001');
  Facade.notify('OPEN_AREA_BATTLE');
  await game.waitForText('距下一屆開啟');
  await game.press('開啟活動', 'a1002');
  expect(game.text).toContain('距下一屆開啟');
  await game.press('開啟活動', 'a1001');
  await game.waitForText('我的排名');
  expect(game.text).not.toContain('距下一屆開啟');
});
