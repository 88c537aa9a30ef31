import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { MazeData } from '@/model/meta/maze/MazeData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { playGame } from '../../../../../../world/playGame';
import { MazeMarks } from './MazeMarks';

const CELLAR = 2002;

it('marks what the hero has seen, and elsewhere only what a prop has revealed', async () => {
  const game = await playGame('player', MazeService);
  Facade.getService(MazeService).refreshTheMaze(CELLAR, 1);
  await game.settle();
  await game.settle();
  const { mazeData } = GameData;
  const marks = new MazeMarks();
  const shown = () => {
    marks.follow(mazeData, 0.1);
    const names = marks.children.map(({ name }) => /mark_(\w+)/.exec(name)![1]);
    return names.filter((name, i) => names.indexOf(name) === i).sort();
  };
  expect(shown()).toEqual(['altar']);
  mazeData.addFlag(MazeData.FLAG_MONSTERS);
  expect(shown()).toEqual(['altar', 'monster']);
  mazeData.addFlag(MazeData.FLAG_BOXES);
  mazeData.getExit()!.addFlag(MazePoint.FLAG_FOUND);
  expect(shown()).toEqual(['altar', 'box', 'exit', 'monster']);
  for (const monster of mazeData.pointList.filter((point) => point.isAlive())) monster.addFlag(MazePoint.FLAG_DONE);
  expect(shown()).toEqual(['altar', 'box', 'exit']);
});
