import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { RESULT_SCENE } from '@/conf/addresses';
import { Facade } from '@/core/mvc';
import { addLayouts, type Button, clock, drawPicture, Image, loader, Point, pointer, Sprite, Stage } from '@/engine';
import { files } from '@/engine/loader/files';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import { GrowthResult, RunSummary, showPopup } from '../../../test/components/results';
import { type Game, play } from '../../../test/play';
import { button, node } from '../layout';
import { CloseCountDown } from './CloseCountDown';
import { type ResultOptions, ResultPopup } from './ResultPopup';
import { StartCountDown } from './StartCountDown';

let game: Game;
let sounds: number[];
const handler = vi.fn();

beforeAll(async () => {
  game = await play();
  for (const view of [new GrowthResult(), new RunSummary()]) showPopup(view);
  await game.rest();
  game.clear();
});
beforeEach(() => {
  handler.mockClear();
  sounds = [];
  vi.spyOn(SoundUtil, 'playTemplate').mockImplementation((id) => id && sounds.push(id));
});
afterEach(() => {
  game.clear();
  vi.restoreAllMocks();
});

const open = (options?: ResultOptions) => showPopup(new GrowthResult({ handler, ...options }));
const seconds = () => Number(/(\d+)秒/.exec(game.text)?.[1] ?? 0);
const BESIDE = [360, 1250] as const;

function tap(x: number, y: number): void {
  pointer.down(x, y);
  pointer.up(x, y);
}

function tapOn(sprite: Sprite): void {
  const { x, y } = sprite.localToGlobal(new Point(sprite.width / 2, sprite.height / 2));
  tap(x, y);
}

it('counts 10 down to 1, no faster when it is started again', () => {
  const count = game.app.topLayer.addChild(new CloseCountDown());
  count.start(handler);
  game.wait(2500);
  count.start(handler);
  const texts = Array.from({ length: 10 }, () => {
    const { text } = count;
    expect(handler).not.toHaveBeenCalled();
    game.wait(1000);
    return text;
  });
  expect(texts).toEqual([10, 9, 8, 7, 6, 5, 4, 3, 2, 1].map((n) => `點擊任意處關閉（${n}秒）`));
  game.wait(3000);
  expect(handler).toHaveBeenCalledOnce();
});

it('counts 3, 2, 1 and reports a second after the 1', () => {
  game.app.topLayer.addChild(new StartCountDown()).start(handler);
  const seen = [0, 1000, 1000, 1000].map((ms) => {
    game.wait(ms);
    return [game.text, handler.mock.calls.length];
  });
  expect(seen).toEqual([
    ['3', 0],
    ['2', 0],
    ['1', 0],
    ['', 1],
  ]);
});

it('begins with its pictures, or without the last of them when these take too long', async () => {
  const show = (hero: number) => {
    const view = new GrowthResult();
    view.addChild(new Image(AssetsUtil.getBodyUrl(hero)));
    return showPopup(view);
  };
  const punctual = show(110101);
  expect([punctual.alpha, GameData.uiStatus.isLocked()]).toEqual([0, true]);
  await game.until(() => !loader.isBusy);
  expect(punctual.alpha).toBe(1);

  const late = show(110103);
  game.wait(4900);
  expect(late.alpha).toBe(0);
  game.wait(200);
  expect(late.alpha).toBe(1);
});

it('begins with pictures that were given back, also with those that a summary shows later', async () => {
  await new Promise((done) => loader.load(RESULT_SCENE.rays, done));
  loader.clearRes(RESULT_SCENE.rays);
  const view = showPopup(new RunSummary());
  await game.until(() => view.alpha === 1);
  expect(loader.getRes(RESULT_SCENE.rays)).not.toBeNull();
});

it('waits for no picture of the screen below', () => {
  const view = new GrowthResult();
  drawPicture(game.app.addChild(new Sprite()).graphics, AssetsUtil.getBodyUrl(110107), 0, 0);
  showPopup(view);
  game.wait(20);
  expect(view.alpha).toBe(1);
});

it('begins when the card has its pictures, which takes large ones in pieces', async () => {
  vi.spyOn(clock, 'isRunning', 'get').mockReturnValue(true);
  const view = new GrowthResult();
  view.addChild(new Image(AssetsUtil.getBodyUrl(110105)));
  showPopup(view);
  await game.until(() => !loader.isBusy);
  game.wait(200);
  expect(view.alpha).toBe(0);
  for (let frame = 0; frame < 200 && !view.alpha; frame++) {
    game.canvas.redraw();
    game.wait(20);
  }
  expect(view.alpha).toBe(1);
});

it('begins without a picture that was given back and fails to come again', async () => {
  vi.spyOn(clock, 'isRunning', 'get').mockReturnValue(true);
  const url = AssetsUtil.getBodyUrl(110105);
  await new Promise((done) => loader.load(url, done));
  loader.clearRes(url);
  vi.spyOn(files, 'picture').mockRejectedValue(new Error('gone'));
  const view = new GrowthResult();
  view.addChild(new Sprite()).graphics.drawTexture(url, 0, 0);
  showPopup(view);
  for (let frame = 0; frame < 50 && !view.alpha; frame++) {
    await new Promise((done) => setTimeout(done));
    game.canvas.redraw();
    game.wait(20);
  }
  expect(view.alpha).toBe(1);
});

it.each<[string, (view: GrowthResult) => unknown]>([
  ['a double tap', () => [tap(...BESIDE), tap(...BESIDE)]],
  ['the back key', () => Stage.root.event('escape')],
  ['its count', () => game.wait(10_000)],
  ['another popup', () => showPopup(new RunSummary())],
])('runs its handler once when %s closes it', (_, close) => {
  const view = open();
  game.wait(1500);
  close(view);
  game.wait(400);
  expect([view.destroyed, handler.mock.calls.length]).toEqual([true, 1]);
});

it('drops its handler at the logout', () => {
  const view = open();
  Facade.notify('LOGOUT');
  view.destroy();
  expect(handler).not.toHaveBeenCalled();
});

it.each(['panel', 'card', 'stage'] as const)('gives the lock back when a %s is removed while it comes in', (frame) => {
  const view = open({ frame });
  game.wait(100);
  expect(GameData.uiStatus.isLocked()).toBe(true);
  view.destroy();
  game.wait(1000);
  expect([GameData.uiStatus.isLocked(), handler.mock.calls.length]).toEqual([false, 1]);
});

it.each([100, 500])('skips to the end with a tap after %d ms, and counts from there', (ms) => {
  const view = open();
  game.wait(ms);
  expect(seconds()).toBe(0);
  tap(...BESIDE);
  expect([seconds(), game.text.includes('27600'), GameData.uiStatus.isLocked()]).toEqual([10, true, false]);
  game.wait(3100);
  expect([seconds(), view.destroyed]).toEqual([7, false]);
});

it.each<[string, ResultOptions, number, (view: GrowthResult) => void]>([
  ['while it plays, if told so', { earlyTap: 'ignore' }, 500, () => tap(...BESIDE)],
  ['in its first second, if told so', { holdsFirstSecond: true }, 900, () => tap(...BESIDE)],
  ['on a card', { frame: 'card' }, 2000, (view) => tapOn(view.rows)],
  ['on an award', {}, 2000, (view) => tapOn(view.cell)],
])('ignores a tap %s', (_, options, ms, tapEarly) => {
  const view = open(options);
  game.wait(ms);
  tapEarly(view);
  game.wait(1000);
  expect(view.destroyed).toBe(false);
  tap(...BESIDE);
  game.wait(400);
  expect(view.destroyed).toBe(true);
});

it('plays the sound of a card and counts at once; a count that is off never closes', () => {
  open({ frame: 'card' });
  game.wait(1100);
  expect([sounds, game.text.includes('點擊空白處關閉(9秒)')]).toEqual([[9007], true]);
  const view = open({ count: 'off' });
  game.wait(20_000);
  expect([view.destroyed, seconds()]).toEqual([false, 0]);
});

it('shrinks into a button, also without a mediator', () => {
  const goal = game.app.surfaceLayer.addChild(new Sprite()).size(40, 40).pos(640, 60);
  const view = game.app.popupLayer.addChild(new GrowthResult({ leave: goal, handler }));
  game.wait(1500);
  tap(...BESIDE);
  game.wait(280);
  const { x, y } = view.content.localToGlobal(new Point(view.width / 2, view.height / 2));
  expect(Math.hypot(x - 660, y - 80)).toBeLessThan(80);
  game.wait(100);
  expect([view.destroyed, handler.mock.calls.length]).toEqual([true, 1]);
});

it('frames a layout, and stands again when its mediator refuses to close', () => {
  addLayouts({
    LaidOutResult: node('View', { width: 500, height: 300 }, [
      button({ var: 'closeBtn', label: '確定', centerX: 0, bottom: 40 }),
    ]),
  });
  class LaidOutResult extends ResultPopup {}
  let refusals = 1;
  class Reluctant extends AbstractPopupMediator {
    override closeHandler(): void {
      if (!refusals--) super.closeHandler();
    }
  }
  const view = game.app.popupLayer.addChild(new LaidOutResult());
  Facade.registerMediator(new Reluctant(view));
  const closed = [1, 2].map(() => {
    game.wait(1000);
    expect([view.height, view.closeBtn.localToGlobal(new Point(view.closeBtn.width / 2, 0)).x]).toEqual([300, 360]);
    tapOn(game.find<Button>('確定'));
    game.wait(400);
    return view.destroyed;
  });
  expect(closed).toEqual([false, true]);
});

it('tells a summary step by step, each with its sound, and closes only after the last', () => {
  const view = showPopup(new RunSummary());
  game.wait(700);
  expect([view.lines.map((line) => line.visible), view.grade.visible]).toEqual([[true, true, false], false]);
  game.wait(700);
  tap(...BESIDE);
  Stage.root.event('escape');
  expect([view.destroyed, view.progress.text, game.shows('confirmBtn')]).toEqual([false, '探索進度87%', false]);
  game.wait(1000);
  expect([sounds, game.shows('confirmBtn')]).toEqual([[9003, 9004, 9004, 9004, 9005], true]);
  tap(...BESIDE);
  expect(view.destroyed).toBe(true);
});

it('is silent and holds no lock after a summary was removed half told', () => {
  const view = showPopup(new RunSummary());
  game.wait(300);
  view.destroy();
  game.wait(3000);
  expect([sounds, GameData.uiStatus.isLocked()]).toEqual([[9003], false]);
});
