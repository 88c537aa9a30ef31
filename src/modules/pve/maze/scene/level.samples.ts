import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { MazeNextLevelCmd } from '../../commands';
import type { MazeSceneView } from './MazeSceneView';

const [TUTORIAL, CELLAR] = [2001, 2002];

/** In the first level of a maze, once the clouds have gone. */
const level = (maze: number, taps: Step[] = [], more: Sample = {}): Sample => ({
  from: 'scene',
  async open(game: Game) {
    Facade.getService(MazeService).refreshTheMaze(maze, 1);
    await game.waitFor('exitBtn');
  },
  taps: [1200, ...taps],
  allow: { leftBehind: 'it takes the place of the scene' },
  ...more,
});

const toLevel = (level: number) => (game: Game) => game.press('迷宮第幾層', String(level));

const shownLevel = () => Facade.getMediators().at(-1)!.viewComponent as MazeSceneView;

/** Sends the hero so far from where he stands. */
const walk = (dx: number, dy: number) => () => {
  const view = shownLevel();
  view.pathTo(view.role!.x + dx, view.role!.y + dy);
};

const walkToExit = () => shownLevel().pathNpcRole(GameData.mazeData.getExit()!);

export default {
  marsh: level(TUTORIAL),
  cellar: level(CELLAR),
  guards: level(TUTORIAL, [walk(620, -40), 2400]),
  platform: level(CELLAR, [walk(1620, 0), 5200]),
  exit: level(TUTORIAL, [walk(2048, -40), 9000, walkToExit, 3000]),
  sealed: level(CELLAR, [toLevel(3), 2500, walk(1024, 0), 9000]),
  resting: level(CELLAR, [toLevel(2), 2500, walk(3072, 0), 12_000, walkToExit, 3000]),
  barred: level(CELLAR, [toLevel(2), 2500, walk(1024, -900), 6000]),
  leaving: level(CELLAR, ['exitBtn']),
  prompt: level(TUTORIAL, [() => MazeNextLevelCmd.start({ yesHandler: () => true })]),
} satisfies Samples;
