import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { play } from '../../../../../test/play';
import { MazeLevelView } from './MazeLevelView';
import { MazePanelsView } from './MazePanelsView';

const CELLAR = 2002;

it('ticks the way out off once the hero has seen it, without any news from the server', async () => {
  const game = await play('player');
  Facade.getService(MazeService).refreshTheMaze(CELLAR, 1);
  await game.settle();
  await game.settle();
  await game.press('開啟傳送陣');
  const panels = game.app.surfaceLayer.addChild(new MazePanelsView(new MazeLevelView()));
  panels.setData(GameData.mazeData);
  panels.showMainUI(false);
  expect(game.text).toContain('找到傳送陣　(0/1)');
  GameData.mazeData.getExit()!.addFlag(MazePoint.FLAG_FOUND);
  game.patience = 10_000;
  await game.until(() => game.text.includes('找到傳送陣　(1/1)'), 'it was never ticked off');
});
