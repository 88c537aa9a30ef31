/** Plays the boards of the small games with the finger, for samples and tests. */
import { OneTouchBoard, PuzzleBoard } from '@/component';
import type { PuzzleViewItem } from '@/component/game/PuzzleViewItem';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { Point, pointer, type Sprite } from '@/engine';
import { GameAppService } from '@/model/service/common/account/GameAppService';
import { NoticeViewMediator } from '@/modules/login/server/NoticeViewMediator';
import type { Game } from './play';
import type { Sample } from './sample';

/** At the small game with this number, before the login. */
export const beforeLogin = (smallGameId: number): Sample => ({
  account: 'traveller',
  from: 'login',
  async open(game) {
    await game.until(() => Facade.hasMediator(NoticeViewMediator), 'the news never came');
    Facade.removeMediatorByType(NoticeViewMediator);
    Object.assign(ClientConfig, { smallGameId, skipSmallGame: false });
    Facade.getService(GameAppService).loadConfig();
  },
});

export const middleOf = (node: Sprite) => node.localToGlobal(new Point(node.width / 2, node.height / 2));

/** Pulls something to a point of the stage, upwards first. */
export async function pull(game: Game, node: Sprite, to: Point): Promise<void> {
  const from = middleOf(node);
  pointer.down(from.x, from.y);
  pointer.move(from.x, from.y - 20);
  await game.pass(40);
  pointer.move(to.x, to.y);
  await game.pass(40);
  pointer.up(to.x, to.y);
  await game.pass(60);
}

/** Brings so many pieces to their cells, beginning with those that wait first. */
export async function fillPuzzle(game: Game, pieces: number): Promise<void> {
  const [board] = game.all(PuzzleBoard);
  for (let i = 0; i < pieces; i++) {
    const [{ num }] = board.puzzleList.array;
    await pull(game, board.puzzleList.getCell(0) as PuzzleViewItem, middleOf(board.gridList[num - 1]));
  }
}

/** The points of a stroke that draws the whole figure. */
function wayThrough({ pointList, lineList }: OneTouchBoard): number[] {
  const portAt = ({ x, y }: { x: number; y: number }) =>
    pointList.findIndex(({ vector2f }) => vector2f.x === x && vector2f.y === y);
  const lines = lineList.map(({ line }) => [portAt(line.getPointA()), portAt(line.getPointB())]);
  const goOn = (way: number[], left: number[][]): number[] | null => {
    if (!left.length) return way;
    for (const line of left) {
      if (!line.includes(way.at(-1)!)) continue;
      const end = line[0] === way.at(-1) ? line[1] : line[0];
      const found = goOn(
        [...way, end],
        left.filter((one) => one !== line),
      );
      if (found) return found;
    }
    return null;
  };
  for (const { port } of pointList) {
    const way = goOn([port], lines);
    if (way) return way;
  }
  throw new Error('no stroke draws this figure');
}

/** Draws so many lines of the figure, or from point to point. With `holds` the finger stays down on its way to the next point. */
export async function drawFigure(game: Game, steps: number | number[], holds = false): Promise<void> {
  const [board] = game.all(OneTouchBoard);
  const way = typeof steps === 'number' ? wayThrough(board).slice(0, steps + 1) : steps;
  const places = way.map((port) => board.pointList[port].localToGlobal(new Point()));
  pointer.down(places[0].x, places[0].y);
  for (const { x, y } of places.slice(1)) {
    pointer.move(x, y);
    await game.pass(40);
  }
  const { x, y } = places.at(-1)!;
  if (holds) pointer.move(x + 60, y - 74);
  else pointer.up(x, y);
  await game.pass(40);
}
