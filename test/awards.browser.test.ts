import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import {
  AncientQuestsView,
  AwardBoxBar,
  AwardCell,
  askForPack,
  BaseTooltip,
  type BoxStop,
  type Claim,
  ClaimRow,
  CountPopup,
  cellOf,
  LotteryRing,
  mostToBuy,
  type PassLevel,
  PassTrack,
  QuestRow,
} from '@/component';
import { tips } from '@/component/message/tips';
import { type List, Point, pointer, type Sprite, Stage, View } from '@/engine';
import { Quests } from '@/model/meta/quests/Quests';
import { Updater } from '@/model/meta/Updater';
import {
  award,
  awards,
  boxWith,
  JADE,
  jade,
  listOf,
  PlainExchange,
  PlainGift,
  PlainGoods,
  PlainLevel,
  PlainTile,
  passLevels,
  plainRow,
  questsIn,
} from './components/plainCells';
import { type Game, play } from './play';

const EVENTS = ['E_RECEIVE', 'E_PATH', 'E_HAND', 'E_BUY', 'E_CLICK', 'E_EXCHANGE', 'E_CHECKBOX'];

let game: Game;
let page: View;
let heard: unknown[][];

beforeAll(async () => {
  game = await play();
});

afterEach(() => page?.destroy());

async function show<Piece extends Sprite>(piece: Piece, record?: unknown): Promise<Piece> {
  page = game.app.popupLayer.addChild(new View()).pos(20, 20);
  heard = [];
  for (const name of EVENTS) page.on(name, null, (...data) => heard.push([name, ...data]));
  page.addChild(piece);
  if (record) piece.dataSource = record;
  await game.rest();
  return piece;
}

function drag(from: Sprite, dx: number, dy: number): void {
  const { x, y } = from.localToGlobal(new Point(from.width / 2, from.height / 2));
  pointer.down(x, y);
  for (const share of [0.2, 0.6, 1]) pointer.move(x + dx * share, y + dy * share);
  game.wait(400);
  pointer.up(x + dx, y + dy);
  game.wait(1000);
}

async function hold(count: number): Promise<void> {
  const { bag } = game.player;
  const more = count - bag.count(JADE);
  await game.world.step(() => (more < 0 ? bag.take([jade(-more)]) : more && bag.give([jade(more)], true)));
  await game.rest();
}

const descendants = (sprite: Sprite): number => sprite.children.reduce((sum, child) => sum + descendants(child), 1);

it('follows its record, and shows nothing of it once it has another', async () => {
  class Tier extends Updater {
    constructor(public state: Claim['state']) {
      super();
    }
  }
  class TierRow extends ClaimRow<Tier> {
    protected describe({ state }: Tier): Claim {
      return { state, awards: awards(8) };
    }
  }
  const [first, second] = [new Tier('due'), new Tier('go')];
  const row = await show(new TierRow(), first);
  await game.tap('領取');
  first.state = 'received';
  first.update();
  expect(game.text).toContain('已領取');
  const parts = descendants(row);
  for (let i = 0; i < 3; i++) first.update();
  expect(descendants(row)).toBe(parts);

  drag(row.awardList, -120, 0);
  expect(row.awardList.hScrollBar!.value).toBeGreaterThan(0);
  row.dataSource = second;
  expect([row.awardList.hScrollBar!.value, game.shows('redDot'), row.stamp.visible]).toEqual([0, false, false]);
  expect(first.hasListener('UPDATE')).toBe(false);
  await game.tap('前往');
  expect(heard).toEqual([
    ['E_RECEIVE', first],
    ['E_PATH', second],
  ]);
});

it("scrolls the list with a drag that begins on a row's awards", async () => {
  const claims = Array.from({ length: 9 }, (): Claim => ({ state: 'go', awards: awards(8) }));
  const list: List = await show(listOf(plainRow(), claims, 640, 600));
  drag(cellOf(list, ClaimRow, (claim) => claim === claims[2])!.awardList, 4, -200);
  expect(list.vScrollBar!.value).toBeGreaterThan(100);
});

it('puts quests that are due first and those that are done last, and has no way for one without a path', async () => {
  const quests = questsIn(
    Quests.STATUS_FINISHED,
    Quests.STATUS_ACCEPTED,
    Quests.STATUS_ACCEPTED,
    Quests.STATUS_COMPASSABLE,
  );
  const [done, lost, open, due] = quests;
  vi.spyOn(lost, 'getPath').mockReturnValue(null);
  vi.spyOn(open, 'getPath').mockReturnValue({ path: 'npc', target: 1 });
  const view = await show(new AncientQuestsView());
  view.setQuests(quests);
  await game.rest();
  expect(view.questsList.array).toEqual([due, lost, open, done]);
  expect(cellOf(view.questsList, QuestRow, (one) => one === lost)!.button.disabled).toBe(true);
  await game.tap('領取');
  await game.tap('前往');
  expect(heard).toEqual([
    ['E_HAND', due.templateId],
    ['E_PATH', open.templateId],
  ]);
});

it.each([
  ['today', 1, false],
  ['waiting', 0, true],
  ['received', 0, true],
] as const)('a tap on an award that is %s claims %i times', async (state, claims, tells) => {
  const tile = await show(new PlainTile(), { state, caption: '第一天', awards: [award(0)] });
  await game.tap(tile.awardList.cells[0]);
  expect([heard.length, Stage.root.children.some((child) => child instanceof BaseTooltip)]).toEqual([claims, tells]);
});

it.each([
  { taken: 0, value: 150, first: 100, share: 0.375 },
  { taken: 3, value: 900, first: 100, share: 1 },
  { taken: 4, value: 450, first: 500, share: 0.125 },
  { taken: 6, value: 900, first: 500, share: 0.5 },
])('turns to the next four boxes only when all before are taken: %o', async ({ taken, value, first, share }) => {
  const bar = await show(new AwardBoxBar({ length: 640, shows: 'pages' }));
  const stops = [1, 2, 3, 4, 5, 6].map((i): BoxStop => ({ need: i * 100, state: i <= taken ? 'taken' : 'closed' }));
  bar.setData(value, stops);
  await game.rest();
  await game.tap(bar.boxOf(() => true)!);
  expect(heard).toEqual([['E_CLICK', stops[first / 100 - 1]]]);
  expect(bar.share).toBeCloseTo(share);
});

it.each([
  [PlainGift, {}, 1, ''],
  [PlainGift, { soldOut: true }, 0, ''],
  [PlainGift, { locked: true }, 0, ''],
  [PlainGoods, {}, 1, ''],
  [PlainGoods, { soldOut: true }, 0, '已售罄'],
  [PlainGoods, { locked: '仙盟5級<br>可購買', soldOut: true }, 0, '仙盟5級可購買'],
])('sells only what is to be had: %#', async (Card, barred, buys, tip) => {
  const card = await show<PlainGift | PlainGoods>(new Card(), {
    title: '禮包',
    award: award(0),
    awards: awards(2),
    price: null,
    ...barred,
  });
  const alert = vi.spyOn(tips, 'showAlert').mockClear();
  await game.tap(card.button);
  expect(heard).toHaveLength(buys);
  expect(alert.mock.calls.map(([text]) => text).join()).toBe(tip);
});

it('pays money, takes what is free, and asks before it spends goods that are there', async () => {
  const ways = { pay: vi.fn(), buy: vi.fn() };
  const calls = () => [ways.pay.mock.calls.length, ways.buy.mock.calls.length];
  await hold(50);
  askForPack({ money: 33 }, ways);
  askForPack(null, ways);
  expect(calls()).toEqual([1, 1]);
  askForPack(jade(50), ways);
  await game.rest();
  await game.tap('取消');
  await game.rest();
  expect(calls()).toEqual([1, 1]);
  askForPack(jade(50), ways, true);
  await game.rest();
  await game.tap('本次登入期間不再提示');
  await game.tap('確定');
  await game.rest();
  askForPack(jade(20), ways, true);
  expect(calls()).toEqual([1, 3]);
});

it.each([
  [{}, 999],
  [{ left: 7, cap: 0 }, 7],
  [{ left: 7, cap: 3 }, 3],
  [{ left: 7, price: jade(24) }, 4],
  [{ price: jade(101) }, 1],
])('offers of %o with 100 jade at most %i', async (limits, most) => {
  await hold(100);
  expect(mostToBuy(limits)).toBe(most);
});

it('marks an exchange as soon as the bag can pay it, and ticks the reminder at once, until that is refused', async () => {
  await hold(4);
  const exchange = { award: award(0), costs: [jade(5)], count: 0, limit: 1, remind: false };
  const row = await show(new PlainExchange(), exchange);
  expect(game.shows('redDot')).toBe(false);
  await hold(5);
  expect(game.shows('redDot')).toBe(true);
  await game.tap('兌換提醒');
  expect([heard, row.remindBox.selected]).toEqual([[['E_CHECKBOX', exchange, true]], true]);
  row.redraw(); // as every screen does after a refusal
  expect(row.remindBox.selected).toBe(false);
});

it('lets all prices follow the count, by the slider too, and offers as many as there are when the purse changes', async () => {
  let most = 12;
  const price = (count: number) => [jade(count * 7), { id: 10100011, num: count * 11 }];
  const view = await show(new CountPopup({ max: () => most, first: 40, price }));
  expect([view.currNum, game.text.includes('84'), game.text.includes('132')]).toEqual([12, true, true]);
  drag(view.counter.numSlider.bar, -400, 0);
  await game.tap('plusBtn');
  expect([view.currNum, game.text.includes('14')]).toEqual([2, true]);
  for (most of [0, 3]) {
    await hold(100 + most);
    expect([view.currNum, view.buyBtn.disabled, view.counter.numSlider.max]).toEqual([
      +(most > 0),
      !most,
      Math.max(1, most),
    ]);
  }
});

it('pins the milestone beyond the rows that show, and claims nothing with it', async () => {
  const track = new PassTrack<PassLevel>(PlainLevel);
  const levels = passLevels(30, true);
  await show(boxWith(track, 644, 740));
  track.setLevels(levels, ({ milestone }) => !!milestone);
  expect(track.preview.dataSource?.level).toBe(5);
  track.scrollTo(12);
  await game.rest();
  expect(track.preview.dataSource?.level).toBe(20);
  await game.tap(track.preview);
  await game.tap(cellOf(track.awardList, PlainLevel, ({ level }) => level === 14)!.freeList.cells[0]);
  expect(heard).toEqual([['E_RECEIVE', levels[13]]]);
  track.setLevels(levels);
  expect(track.preview.visible).toBe(false);
});

it('reports each spin once: on its prize, when the cells change under it, and without such a cell', async () => {
  const cells = () => awards(8).map(() => new AwardCell());
  const ring = await show(new LotteryRing({ shape: 'square', size: 400, quarter: 1 }));
  const stops: number[] = [];
  const done = () => stops.push(ring.selectedIndex);
  ring.setCells(cells());
  expect([0, 1, 4].map((i) => [ring.cells[i].x, ring.cells[i].y])).toEqual([
    [312, 0],
    [312, 156],
    [0, 312],
  ]);
  ring.spin(5, done);
  await game.until(() => !ring.isSpinning);
  ring.spin(2, done);
  game.wait(300);
  ring.setCells(cells());
  ring.spin(8, done);
  await game.rest(10_000);
  expect(stops).toEqual([5, 2, 2]);
});
