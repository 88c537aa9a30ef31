import { expect, it } from 'vitest';
import { FloorGame, type FloorLevel, PLACES } from './FloorGame';
import type { FloorItem } from './FloorItem';

const EASY = { num: 2, types: [1, 2, 3] };
const HARD = { num: 3, types: Array.from({ length: 12 }, (_, i) => i + 1) };
const GAMES = 80;

const free = ({ source, outList }: FloorGame) => [...source, ...outList].filter(({ show }) => show);

/** Takes what completes a set, else what has most like it, and uses its tools when the row is nearly full. */
function play(level: FloorLevel): boolean {
  const game = new FloorGame(level);
  const tools = [() => game.moveOut(), () => game.disrupt()];
  while (!game.isCleared) {
    const alike = (list: readonly FloorItem[], { type }: FloorItem) => list.filter((item) => item.type === type).length;
    const worth = (item: FloorItem) => {
      const [inRow, others] = [alike(game.waitList, item), alike(free(game), item)];
      if (inRow === 2) return 100;
      return (inRow + others >= 3 ? 60 : 0) + inRow * 20 + others * 5;
    };
    const best = free(game).reduce((a, b) => (worth(b) > worth(a) ? b : a));
    const tool = game.waitList.length === PLACES - 1 && worth(best) < 100 ? tools.shift() : null;
    if (tool) tool();
    else game.take(best);
    game.checkRemove();
    if (game.isLost) return false;
  }
  return true;
}

it('can always be won at first, and seldom at last', () => {
  const share = (level: FloorLevel) => Array.from({ length: GAMES }, () => play(level)).filter(Boolean).length / GAMES;
  expect(share(EASY)).toBe(1);
  expect(share(HARD)).toBeGreaterThan(0.1);
  expect(share(HARD)).toBeLessThan(0.4);
});

it('deals as many of each kind, and keeps that in a shuffle', () => {
  const game = new FloorGame(HARD);
  expect([game.stackOf(-1).length, game.stackOf(-2).length, game.source.length]).toEqual([10, 10, 108]);
  expect(new Set(game.source.map((item) => item.getKey())).size).toBe(108);
  game.disrupt();
  for (const kind of HARD.types) expect(game.source.filter(({ type }) => type === kind).length).toBe(9);
  expect(new FloorGame(EASY).stackOf(-1)).toEqual([]);
});

it('covers a tile with any that touches it from above', () => {
  const game = new FloorGame(HARD);
  const [last] = game.source.filter(({ z }) => z > 0).slice(-1);
  expect(last.show).toBe(true);
  const { x, y } = game.placeOf(last);
  const below = game.source.filter((item) => {
    const place = game.placeOf(item);
    return item.z > 0 && item.z < last.z && Math.abs(place.x - x) <= 96 && Math.abs(place.y - y) <= 100;
  });
  expect([below.length > 0, below.some(({ show }) => show)]).toEqual([true, false]);
});

it('lets tiles that left the row be taken again, even in flight', () => {
  const game = new FloorGame(EASY);
  const [first] = free(game);
  game.take(first);
  first.flying = true;
  game.undo();
  expect([game.waitList.length, game.take(first)]).toEqual([0, true]);
  for (const item of free(game)
    .filter(({ type }) => type !== first.type)
    .slice(0, 2))
    game.take(item);
  for (const item of game.waitList) item.flying = true;
  game.moveOut();
  expect([game.undo(), game.outList.every((item) => game.take(item)), game.outList.length]).toEqual([false, true, 0]);
});

it('gives a tile that was moved out back to its place beside the row', () => {
  const game = new FloorGame(HARD);
  for (let i = 0; i < 3; i++) game.take(free(game)[0]);
  game.moveOut();
  game.disrupt();
  const [item] = game.outList;
  game.take(item);
  expect([game.undo(), game.outList.length, game.source.includes(item), game.take(item)]).toEqual([
    true,
    3,
    false,
    true,
  ]);
});

it('gives back nothing that was taken during a shuffle', () => {
  const game = new FloorGame(HARD);
  game.take(free(game)[0]);
  game.disrupt();
  expect(game.undo()).toBe(false);
});

it('puts alike beside alike, and takes three of them once they have landed', () => {
  const game = new FloorGame(EASY);
  const [a, b] = [1, 2].map((type) => free(game).filter((item) => item.type === type));
  for (const item of [a[0], b[0], a[1], a[2]]) game.take(item);
  expect(game.waitList.map(({ type }) => type)).toEqual([1, 1, 1, 2]);
  a[2].flying = true;
  expect(game.checkRemove()).toEqual([]);
  a[2].flying = false;
  expect([game.checkRemove().length, game.waitList, game.lastFloorItem]).toEqual([3, [b[0]], null]);
});
