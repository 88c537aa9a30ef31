import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { clock, Sprite, Stage } from '@/engine';
import { AttrRows } from './AttrRows';
import { ExpBar } from './ExpBar';

function pass(ms: number): void {
  for (let i = 0; i < ms; i += 10) clock.advance(10);
}

function barAt(level: number, exp: number) {
  const bar = Stage.root.addChild(new ExpBar({ need: (at) => (at < 13 ? 100 : null) }));
  const heard: unknown[] = [];
  bar.on('EXP_LEVEL', null, (at) => heard.push(at));
  bar.show(level, exp);
  return { bar, heard };
}

beforeEach(() => GameConfig.load({ effect: [] }));

afterEach(() => {
  for (const child of [...Stage.root.children]) child.destroy();
});

it.each([
  ['up', [12, 30], [11, 12, 'end'], [12, 30]],
  ['down', [8, 70], [9, 8, 'end'], [8, 70]],
  ['to the beginning of a level', [11, 0], [11, 'end'], [11, 0]],
  ['nowhere', [10, 50], ['end'], [10, 50]],
  ['no further than the top', [15, 0], [11, 12, 13, 'end'], [13, 0]],
])('runs a bar %s', (_, [level, exp], events, end) => {
  const { bar, heard } = barAt(10, 50);
  bar.runTo(level, exp, () => heard.push('end'));
  pass(600);
  expect([heard, [bar.level, bar.exp], bar.isRunning]).toEqual([events, end, false]);
});

it('goes on from what the bar shows when another run begins, and ends only that one', () => {
  const { bar, heard } = barAt(10, 0);
  const [first, second] = [vi.fn(), vi.fn()];
  bar.runTo(12, 0, first);
  pass(300);
  expect([bar.level, Math.round(bar.exp)]).toEqual([11, 50]);
  bar.runTo(10, 80, second);
  pass(50);
  expect([bar.level, Math.round(bar.exp)]).toEqual([11, 25]);
  pass(500);
  expect([heard, first.mock.calls.length, second.mock.calls.length]).toEqual([[11, 10], 0, 1]);
});

it.each([
  ['at the end', () => pass(350)],
  ['when it is skipped', (rows: AttrRows) => rows.finish()],
])('slides lines in one after the other, and reports once %s', (_, end) => {
  const rows = Stage.root.addChild(new AttrRows());
  const done = vi.fn();
  rows.setData(['攻擊', '生命', '防禦'].map((name) => ({ name, value: 1, next: 2 })));
  rows.play(done);
  pass(150);
  expect([rows.children.map(({ alpha }) => alpha > 0), done.mock.calls.length]).toEqual([[true, true, false], 0]);
  end(rows);
  expect(rows.children.every(({ x, alpha }) => x === 0 && alpha === 1)).toBe(true);
  pass(500);
  expect(done).toHaveBeenCalledOnce();
});

it('keeps a cell that new lines hold again, and ends the others', () => {
  const rows = Stage.root.addChild(new AttrRows());
  const [now, next] = [new Sprite().size(70, 70), new Sprite().size(70, 70)];
  rows.setData([{ name: '武學', value: now, next }]);
  rows.setData([{ name: '武學', value: next }]);
  expect([now.destroyed, rows.contains(next)]).toEqual([true, true]);
});
