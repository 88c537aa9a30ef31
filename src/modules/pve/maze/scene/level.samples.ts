import { GoodsCard } from '@/component';
import { Facade } from '@/core/mvc';
import { Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import type { MazePoint } from '@/model/meta/maze/MazePoint';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { fillPuzzle } from '../../../../../test/smallGames';
import { SettingCmd } from '../../../common/commands';
import { MazeNextLevelCmd } from '../../commands';
import { MazeSceneView } from './MazeSceneView';
import { MazePropItemView } from './panels/MazePropItemView';
import { MazeSceneWarriorIcon } from './panels/MazeSceneWarriorIcon';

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

const shownLevel = (): MazeSceneView => {
  const views = Facade.getMediators().map(({ viewComponent }) => viewComponent);
  return views.find((view) => view instanceof MazeSceneView)!;
};

/** Sends the hero so far from where he stands. */
const walk = (dx: number, dy: number) => () => {
  const view = shownLevel();
  view.pathTo(view.level.role!.x + dx, view.level.role!.y + dy);
};

/** Puts the hero beside the nearest of such points, or below one at a rim, and sends him there. */
const meet = (isMeant: (point: MazePoint) => boolean) => () => {
  const view = shownLevel();
  const point = GameData.mazeData.pointList.find(isMeant)!;
  const hasRoom = view.level.mazeData!.map.findPoint({ x: point.x - 200, y: point.y + 30 });
  const [dx, dy] = hasRoom ? [-150, 30] : [0, 220];
  Object.assign(view.level.role!.roleData!, { x: point.x + dx, y: point.y + dy });
  view.level.role!.place();
  view.level.checkCenter();
  view.pathNpcRole(point);
};

/** Until the fight is won and the spoils lie on the ground. */
const fight = async (game: Game) => {
  await game.tap(await game.waitFor('開始戰鬥'));
  await game.rest(800);
  if (game.text.includes('繼續挑戰')) await game.tap('繼續挑戰');
};

const endFight = async (game: Game) => {
  for (let i = 0; i < 100 && GameData.fightData.fight; i++) {
    await game.pass(1500);
    if (game.text.includes('點擊')) await game.tapAt(360, 1150);
  }
};

const walkToExit = () => shownLevel().pathNpcRole(GameData.mazeData.getExit()!);

/** Closes what shows awards. */
const goOn = (game: Game) => game.tapAt(360, 1150);

/** Hears somebody out, if he has anything to say. Between two lines he takes a breath. */
async function listen(game: Game): Promise<void> {
  for (let i = 0, silence = -8; i < 40 && silence < 3; i++) {
    await game.rest(400);
    const talks = game.text.includes('繼續');
    silence = talks ? 0 : silence + 1;
    if (!talks) continue;
    await game.tapAt(360, Stage.height - 130);
    // Talks go on by the phone's own time.
    await new Promise((done) => setTimeout(done, 500));
  }
}

const isOf = (name: string) => (point: MazePoint) => point.getPointTemplate().name === name;
const toMimic = meet((point) => point.getPointTemplate().collect === 2);

const toProp = (name: string) => (game: Game) =>
  game.tap(game.all(MazePropItemView).find(({ item }) => item instanceof Item && item.getTemplate().name === name)!);

const toTrader = [meet((point) => point.isTrader()), listen, 900];
const buyFirst = (game: Game) => game.tap(game.all(GoodsCard)[0].button);

const clear = (game: Game) => game.press('擊敗本層妖物');
const wound = (game: Game) => game.press('迷宮夥伴全員受傷');

export default {
  marsh: level(TUTORIAL),
  cellar: level(CELLAR),
  guards: level(TUTORIAL, [walk(620, -40), 2400]),
  platform: level(CELLAR, [walk(1620, 0), 5200]),
  banner: level(CELLAR, [() => Facade.notify('MAZE_SHOE_SCENE_NAME'), 1100]),
  exit: level(TUTORIAL, [clear, 2500, walk(2048, -40), 9000, walkToExit, 3000]),
  sealed: level(CELLAR, [toLevel(3), 2500, walk(1024, 0), 9000]),
  resting: level(CELLAR, [toLevel(2), 2500, walk(3072, 0), 12_000, walkToExit, 3000]),
  fight: level(TUTORIAL, [meet((point) => point.isPoint()), 500, fight, 3500]),
  spoils: level(TUTORIAL, [meet((point) => point.isPoint()), 500, fight, endFight, 1300]),
  boss: level(CELLAR, [toLevel(3), 2500, meet((point) => point.isBoss()), 500]),
  box: level(TUTORIAL, [meet((point) => point.isBox()), 2500]),
  waiting: level(CELLAR, [meet((point) => point.isPastBox()), 1500]),
  mimic: level(CELLAR, [toMimic, listen, toMimic, 900]),
  lever: level(CELLAR, [meet(isOf('機關')), 3600]),
  bridge: level(CELLAR, [toLevel(2), 2500, meet(isOf('吊橋')), 2500]),
  opened: level(CELLAR, [toLevel(2), 2500, meet(isOf('石門')), (game) => game.press('迷宮石門已修復'), 800]),
  gate: level(CELLAR, [toLevel(2), 2500, meet(isOf('石門')), 2500]),
  repaired: level(CELLAR, [toLevel(2), 2500, meet(isOf('石門')), '修復石門', (game) => fillPuzzle(game, 9), 1500]),
  spring: level(CELLAR, [wound, meet((point) => point.isSpring()), 1800]),
  altar: level(CELLAR, [meet((point) => point.isAltar()), 2500]),
  trader: level(CELLAR, [meet((point) => point.isTrader()), listen, 900]),
  buying: level(CELLAR, [...toTrader, buyFirst, 900]),
  bought: level(CELLAR, [...toTrader, buyFirst, 900, '確定', 900]),
  restocked: level(CELLAR, [...toTrader, 'refreshBtn', 900, '確定', 900]),
  map: level(CELLAR, [walk(260, 0), 1500, 'mapBtn']),
  revealed: level(CELLAR, [toProp('迷宮輿圖'), '使用', 1500]),
  targets: level(CELLAR, ['questsBg']),
  claimed: level(CELLAR, [clear, 2500, 'questsBg', '領取', 700]),
  cure: level(CELLAR, [wound, (game) => game.tap(game.all(MazeSceneWarriorIcon)[1]), 1500]),
  prop: level(CELLAR, [toProp('出征鼓')]),
  drummed: level(CELLAR, [toProp('出征鼓'), '使用', 1500]),
  bag: level(TUTORIAL, [meet((point) => point.isBox()), 4500, goOn, 1000, 'bagBtn']),
  buffs: level(CELLAR, [meet((point) => point.isAltar()), 2500, '選擇', 2500, 'buffListView']),
  defeated: level(CELLAR, [(game) => game.press('迷宮夥伴全員陣亡'), 500]),
  leaving: level(CELLAR, ['exitBtn']),
  escaped: level(CELLAR, [() => SettingCmd.start(), 'escapeBtn', '確定', 2500]),
  prompt: level(TUTORIAL, [() => MazeNextLevelCmd.start({ yesHandler: () => true })]),
} satisfies Samples;
