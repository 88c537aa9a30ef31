import { expect, it } from 'vitest';
import { OneTouchBoard, PuzzleBoard } from '@/component';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { pointer } from '@/engine';
import { CONTEST_TOKEN } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { drawFigure, fillPuzzle, middleOf, pull } from '../../../../test/smallGames';
import { FishTeamListViewMediator } from '../../major/career/fisher/team/FishTeamListViewMediator';
import { ContestFlipCmd, ContestOneTouchCmd, ContestPuzzleCmd } from '../commands';
import { ContestViewMediator } from './ContestViewMediator';
import { ContestFlipView } from './game/ContestFlipView';
import { ContestFlipViewItem } from './game/ContestFlipViewItem';
import { ContestFlipViewMediator } from './game/ContestFlipViewMediator';

const OPEN = '開啟活動';
/** Until the board opens, and the time of a round. */
const [COUNT, ROUND] = [6200, 62_000];

const tokens = () => GameData.itemData.getItemNum(CONTEST_TOKEN);
const creels = (game: Game) => game.all(ContestFlipViewItem);
const start = async (game: Game, ms: number) => {
  await game.tap(await game.waitFor('開始遊戲'));
  await game.pass(ms);
};
async function pairAll(game: Game): Promise<void> {
  await game.until(() => GameData.contestData.contestFlipInfo.isStatus('STATUS_WAIT_TURN'));
  for (let fish = 1; fish <= 8; fish++) {
    for (const creel of creels(game).filter(({ templateId }) => templateId === fish)) await game.tap(creel);
  }
}
async function during(activity: 'a1007' | 'a1010'): Promise<Game> {
  const game = await play();
  await game.press('結束活動', 'a1005');
  await game.press(OPEN, activity);
  return game;
}

it('leads from the main view to two rounds of the creels, each of which pays', async () => {
  const game = await showSample({ from: 'scene', taps: ['feature31004', '翻魚簍'] });
  const before = tokens();
  for (const round of [1, 2]) {
    await start(game, 0);
    await pairAll(game);
    await game.waitForText('挑戰成功');
    expect(tokens()).toBe(before + 30 * round);
    expect(game.text).not.toContain('獲得');
    await game.pass(1500);
    await game.tapAt(360, 1240);
    await game.waitForText('獲得');
    await game.pass(1500);
    await game.tapAt(360, 1240);
    await game.rest();
  }
  expect(GameData.profile.getCd(CounterId.CONTEST_PAIRS).getValue()).toBe(3);
  await game.tap('backBtn');
  expect(Facade.hasMediator(ContestViewMediator)).toBe(true);
});

it('walks to where the contest is held', async () => {
  const game = await showSample({ from: 'scene', taps: ['feature31004', '參加比拼', '前往比拼'] });
  expect(Facade.hasMediator(ContestViewMediator)).toBe(false);
  await game.until(() => Facade.hasMediator(FishTeamListViewMediator));
});

it('lets creels with other fish close again, while the next one opens already', async () => {
  const game = await play();
  await game.open(ContestFlipCmd);
  await start(game, 1500);
  const [first, ...others] = creels(game);
  const wrong = others.filter(({ templateId }) => templateId !== first.templateId);
  for (const creel of [first, wrong[0]]) await game.tap(creel);
  await game.tap(wrong[1]);
  expect([first, wrong[0], wrong[1]].map(({ isTurn }) => isTurn)).toEqual([true, true, true]);
  await game.pass(900);
  expect([first, wrong[0], wrong[1]].map(({ isTurn }) => isTurn)).toEqual([false, false, true]);
});

it('asks before a round is left, and begins anew the next time', async () => {
  const game = await play();
  await game.open(ContestFlipCmd);
  await start(game, 1500);
  await game.tap(creels(game)[0]);
  await game.tapInTurn('backBtn', '取消');
  expect(game.all(ContestFlipView)).toHaveLength(1);
  await game.tapInTurn('backBtn', '確定');
  expect(game.all(ContestFlipView)).toHaveLength(0);
  await game.open(ContestFlipCmd);
  expect([GameData.contestData.contestFlipInfo.openingList, creels(game).some(({ isTurn }) => isTurn)]).toEqual([
    [],
    false,
  ]);
});

it('ends the round once when the time is up, with the question that was open', async () => {
  const game = await play();
  await game.open(ContestFlipCmd);
  const before = tokens();
  await start(game, 1500);
  await game.tap('backBtn');
  await game.pass(ROUND);
  expect(game.text).toContain('挑戰失敗');
  expect(game.text).not.toContain('是否退出');
  expect([tokens(), Facade.hasMediator(ContestFlipViewMediator)]).toEqual([before, true]);
});

it('moves pieces by the rules of the board', async () => {
  const game = await during('a1007');
  await game.open(ContestPuzzleCmd);
  await start(game, COUNT);
  const [board] = game.all(PuzzleBoard);
  const waiting = () => board.puzzleList.array.map(({ num }: { num: number }) => num);
  const lying = () => board.gridList.map((grid) => grid.getPutBlockNum());
  const [a, b] = waiting();
  const piece = (cell: number) => board.gridList[cell].getChildAt(1);
  await pull(game, board.puzzleList.getCell(0)!, middleOf(board.gridList[0]));
  // A piece that waits finds the cell taken.
  await pull(game, board.puzzleList.getCell(0)!, middleOf(board.gridList[0]));
  expect([lying()[0], waiting()[0]]).toEqual([a, b]);
  await pull(game, board.puzzleList.getCell(0)!, middleOf(board.gridList[4]));
  // Two on the board change places.
  await pull(game, piece(0), middleOf(board.gridList[4]));
  expect([lying()[0], lying()[4]]).toEqual([b, a]);
  // Beside the board it waits again, before all others.
  await pull(game, piece(4), middleOf(board.trayBox));
  expect([lying()[4], waiting()[0], waiting().length]).toEqual([0, a, 8]);
});

it('drops a piece that is being dragged when the time is up, and closes the whole picture by a tap or with the contest', async () => {
  const game = await during('a1007');
  await game.open(ContestPuzzleCmd);
  await start(game, COUNT);
  const [board] = game.all(PuzzleBoard);
  const cell = middleOf(board.puzzleList.getCell(0)!);
  pointer.down(cell.x, cell.y);
  pointer.move(cell.x, cell.y - 200);
  await game.pass(ROUND);
  pointer.up(cell.x, cell.y - 200);
  expect(game.text).toContain('挑戰失敗');
  expect(board.puzzleList.array).toHaveLength(9);
  await game.tapAt(360, 1240);
  await game.pass(1000);

  await start(game, COUNT);
  await fillPuzzle(game, 9);
  await game.waitForText('拼圖完成');
  await game.pass(1500);
  await game.tapAt(360, 1260);
  await game.pass(1500);
  expect(GameData.contestData.puzzleId).toBe(3302);
  expect(board.gridList[0].getPutBlockNum()).toBe(0);
  // The award lies above the next round.
  await game.tapAt(360, 1260);
  await game.pass(1000);

  await start(game, COUNT);
  await fillPuzzle(game, 9);
  await game.waitForText('拼圖完成');
  await game.press('結束活動', 'a1007');
  await game.rest();
  expect(game.text).not.toContain('拼圖完成');
});

it('lights every line that a quick finger has leapt along', async () => {
  const game = await during('a1010');
  GameData.globalInfo.farmOneTouchRefreshs = [5];
  await game.open(ContestOneTouchCmd);
  await start(game, COUNT);
  await drawFigure(game, [0, 4]);
  const [board] = game.all(OneTouchBoard);
  expect([board.lineList.filter(({ isActivate }) => isActivate).length, board.currPoint!.port]).toEqual([3, 4]);
  // Elsewhere no stroke begins any more.
  await drawFigure(game, [8, 10]);
  expect(board.currPoint!.port).toBe(4);
});

it('gives all the time again after a dead end, and another figure after a win', async () => {
  const game = await during('a1010');
  const view = await game.open(ContestOneTouchCmd);
  await start(game, COUNT + 8000);
  const [board] = game.all(OneTouchBoard);
  await drawFigure(game, [4, 3, 2, 4]);
  expect(game.text).toContain('本次連線已失敗');
  await game.pass(600);
  await game.tap('確定');
  expect([view.durationTime <= 1, board.lineList.some(({ isActivate }) => isActivate)]).toEqual([true, false]);
  await drawFigure(game, 99);
  await game.waitForText('挑戰成功');
  expect(GameData.globalInfo.farmOneTouchRefreshs).toEqual([2]);
});
