/*
 * Runs the ranking pieces and the record lines in one started game, and checks them by what a
 * player would meet: drawn text, positions, button states and raised events. The game starts once
 * and is cleared after each test, so a test has to show its own pieces. `show` puts a piece on the
 * top layer, and `heard` records its events. Moves and countdowns take time, so tests of these let
 * the game run on before they check.
 */
import { afterEach, beforeAll, expect, it } from 'vitest';
import { COPPER, JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { Facade } from '@/core/mvc';
import { Panel, type Sprite } from '@/engine';
import { DateUtil } from '@/utils/DateUtil';
import { PlainAwardRow, PlainPersonRow, PlainRankRow } from '../../../test/components/ranks';
import { type Game, play } from '../../../test/play';
import { RecordLines } from '../people/RecordLines';
import { RankPage } from './RankPage';
import { RankStrip } from './RankStrip';

let game: Game;
beforeAll(async () => {
  game = await play('player', { runs: false });
});
afterEach(() => game.clear());

const show = <S extends Sprite>(piece: S) => game.app.topLayer.addChild(piece);

/**
 * The list returned is live: later events still land in it, so a test can push marks of its own
 * between them. An event without data adds undefined.
 */
function heard(piece: Sprite, type: string): unknown[] {
  const events: unknown[] = [];
  piece.on(type, null, (data: unknown) => events.push(data));
  return events;
}

it('claims nothing before its data, and asks only for the profiles of places that are held', async () => {
  const page = show(new RankPage({ row: PlainRankRow, height: 1000, podium: true }));
  const asked: number[] = [];
  Facade.addNotify('OPEN_PROFILE_PREVIEW', null, ({ data }) => asked.push(data));
  expect(game.text).toBe('我的排名');
  const held = { place: 1, name: '甲', player: { profileId: 7, bodyAssets: 0 } };
  page.setData({ best: [held, held], rows: [], place: 2 });
  page.setData({ best: [held], rows: [], place: 0 });
  // The second data must undo the first: place 2 falls back to vacant, and an own place of 0 reads
  // as unranked. Both sides are sorted, so the order of the nodes doesn't count.
  expect(game.text.split('\n').sort()).toEqual(
    ['第1名 甲', '第2名 虛位以待', '第3名 虛位以待', '暫無更多排名', '我的排名', '未上榜'].sort(),
  );
  for (const stand of page.podium!.stands) await game.tap(stand);
  expect(asked).toEqual([7]);
});

// Equal ends give one number, a last place of -1 leaves the range open, and a label wins over the
// numbers.
it.each([
  [{ first: 2, last: 3 }, ''],
  [{ first: 4, last: 4 }, '4'],
  [{ first: 4, last: 10 }, '4-10'],
  [{ first: 11, last: -1 }, '11名以後'],
  [{ first: 1, last: -1, label: '50+' }, '50+'],
])('names the places %j "%s"', (places, text) => {
  show(new PlainAwardRow()).dataSource = { ...places, awards: [] };
  expect(game.text).toBe(text);
});

it("puts the best award first, and leaves the sheet's list as it is", () => {
  const awards = AwardItem.generate([COPPER, JADE].map((id) => ({ id, num: 1 })));
  const row = show(new PlainAwardRow());
  row.dataSource = { first: 1, last: 1, awards };
  expect([row.awardList.array, awards].map((list) => list.map(({ id }) => id))).toEqual([
    [JADE, COPPER],
    [COPPER, JADE],
  ]);
});

it('slides the lines of a strip to their places, and destroys one that has dropped out', async () => {
  const strip = show(new RankStrip({ title: '', places: 2, button: true, side: 'left' }));
  const rank = (names: string) => {
    strip.setData([...names].map((name, i) => ({ key: name, place: i + 1, name, score: '' })));
    game.wait(400);
  };
  rank('甲乙丙');
  const [first, second] = ['甲', '乙'].map((name) => game.find<Sprite>(name));
  const secondY = second.y;
  rank('丙甲乙');
  // There are two places: 乙, now third, has dropped out, and 甲 stands where 乙 stood.
  expect([first.y, second.destroyed, game.find('丙').y]).toEqual([secondY, true, 0]);

  const opened = heard(strip, RankStrip.OPEN_RANK);
  for (const step of ['changeBtn', 'changeBtn', 'rankBtn']) {
    await game.tap(step);
    game.wait(600);
    opened.push(game.shows('rankBtn'));
  }
  // The first tap hides the rank button (false) and the second brings it back (true); the third
  // raises the event, heard as undefined, and the button stays (true).
  expect(opened).toEqual([false, true, undefined, true]);
  rank('');
  expect(game.text).toBe('虛位以待');
});

it('keeps the last records, however fast they come, and shows names as text', () => {
  const lines = show(new RecordLines({ empty: '暫無記錄', count: 2 }));
  expect(game.text).toBe('');
  lines.setData([]);
  expect(game.text).toBe('暫無記錄');
  lines.setData(['一', '二', '三']);
  lines.add('四');
  // The second text goes in for {0}; marks inside it must come out as they were typed.
  lines.add(['<#o>{0}<#n>來了', '<#r>五#n{0}']);
  game.wait(300);
  expect(game.text).toBe('四\n<#r>五#n{0}來了');
  expect(game.find('<#r>五#n{0}來了').y).toBeGreaterThan(game.find('四').y);
});

it('keeps some records above those that are seen', () => {
  const lines = show(new RecordLines({ empty: '暫無記錄', count: 2, kept: 3 }));
  for (const line of ['一', '二', '三', '四']) lines.add(line);
  game.wait(300);
  const { max, value } = game.all(Panel).at(-1)!.vScrollBar!;
  expect([game.text, max > 0, value]).toEqual(['二\n三\n四', true, max]);
});

it('lets a button rest until its time, and not for the next person in the row', async () => {
  const row = show(new PlainPersonRow());
  const joined = heard(row, 'E_JOIN');
  const resting = { name: '甲', line: '', accept: { label: '邀請', restUntil: DateUtil.now() + 40_000 } };
  const state = () => [row.acceptBtn.label, row.acceptBtn.disabled];
  row.dataSource = resting;
  expect(state()).toEqual(['00:40', true]);
  row.dataSource = { ...resting, accept: { label: '同意' } };
  // Long enough for a countdown left from the resting button to write over the new label.
  game.wait(2000);
  expect(state()).toEqual(['同意', false]);
  row.dataSource = resting;
  await game.world.advance(41_000);
  await game.tap(await game.waitFor('邀請'));
  expect(joined).toEqual([resting]);
});
