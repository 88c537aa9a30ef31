import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { ChooseAwardView, CostRow, Showcase } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { COPPER, JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { loader, pointer, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { ForgeMaterial } from '@/model/meta/item/ForgeMaterial';
import { type Game, play } from '../../../test/play';
import { FIGURE, ShowcaseFigure } from './ShowcaseFigure';

let game: Game;

beforeAll(async () => {
  game = await play();
});
afterEach(() => game.clear());

it('chooses between two awards of the same item by index, with a count', async () => {
  const awards = [5, 50].map((num) => AwardItem.createBy(JADE, num));
  const view = game.app.popupLayer.addChild(new ChooseAwardView({ awards, maxCount: 3 }));
  const chosen = vi.fn();
  view.on('E_CHOOSE', null, chosen);
  await game.rest();
  await game.tap('affirmBtn');
  expect(game.text).toContain('請選擇獎勵');
  await game.tap(view.grid.list.getCell(1)!);
  await game.tap('maxBtn');
  await game.tap('affirmBtn');
  expect(chosen.mock.calls).toEqual([[1, 3]]);
  view.destroy();
});

it('follows the bag with its costs, and leads from one that is short to its sources', async () => {
  const row = game.app.popupLayer.addChild(new CostRow()).pos(60, 100);
  const jade = GameData.itemData.getDefaultItem(JADE);
  const costs = [new ForgeMaterial(jade, jade.num + 5), ConsumeItem.createBy(COPPER, 1)];
  row.setData(costs);
  const covered = () =>
    row.cells.map(({ textView }) => textView.graphics.cmds.some((cmd: any) => /cellCover/.test(cmd.texture?.url)));
  await game.rest();
  expect([row.isMet, covered()]).toEqual([false, [true, false]]);
  await game.tap(row.cells[1]);
  expect(game.text).not.toContain('獲取途徑');
  await game.tap(row.cells[0]);
  await game.until(() => game.text.includes('獲取途徑'));
  game.player.bag.give([{ id: JADE, num: 5 }]);
  await game.rest();
  expect([row.isMet, covered()]).toEqual([true, [false, false]]);
  row.setData(costs, [ConsumeItem.createBy(COPPER, 1e12)]);
  expect(row.isMet).toBe(false);
  row.destroy();
});

it('stands a giant on the same line as all others', async () => {
  const giant = GameConfig.getSheetList('warriorForm', 'id').find(({ name }) => name === '藺千山·負山')!;
  const figure = game.app.popupLayer.addChild(new ShowcaseFigure());
  figure.show({ assets: giant.actualAssets });
  await game.rest();
  expect(figure.bonesView.feet).toBeGreaterThan(FIGURE.feet);
  expect(figure.bonesView.y + figure.bonesView.feet).toBe(0);
  figure.destroy();
});

it('steps aside from a name that hangs over the point of his weapon, and from none beside him', async () => {
  const figure = game.app.popupLayer.addChild(new ShowcaseFigure());
  figure.show({ assets: 110102 });
  await game.rest();
  const { bonesView } = figure;
  const feet = bonesView.y;
  const left = bonesView.leftBetween(-700 - feet, -300 - feet);
  const name = new Sprite().size(80, 400);
  const stepFrom = (x: number) => {
    figure.keepOff(name.pos(x, -700));
    return bonesView.x;
  };
  expect(stepFrom(left - 50)).toBeGreaterThan(30);
  expect([stepFrom(left - 200), stepFrom(200)]).toEqual([0, 0]);
  figure.destroy();
});

it('goes from figure to figure by arrows and swipes, with the neighbours at hand', async () => {
  const figures = [{ assets: 110102 }, { url: AssetsUtil.getWeaponUrl(1) }, { assets: 110105 }, { assets: 110103 }];
  const describe = (index: number) => ({ figure: figures[index], name: '甲乙丙丁'[index], color: 3 });
  const view = game.app.popupLayer.addChild(new Showcase({ describe, width: 720, height: 800 }));
  const switched = vi.fn();
  view.on('E_SWITCH', null, switched);
  view.setData([0, 1, 2, 3]);
  await game.rest();
  expect([110105, 110103].map((id) => !!loader.getRes(AssetsUtil.getPersonUrl(id)))).toEqual([false, true]);

  await game.tap(view.leftBtn);
  await game.rest();
  pointer.down(500, 400);
  pointer.move(300, 400);
  pointer.up(300, 400);
  await game.rest();
  // Taps that come faster than the slide count all the same.
  view.slider.step(1);
  game.wait(100);
  view.slider.step(1);
  await game.rest();
  expect(switched.mock.calls.flat()).toEqual([3, -1, 0, 1, 2, 1]);
  expect([view.current, view.figure.parent!.x, view.figure.parent!.alpha]).toEqual([2, 0, 1]);

  // The bones of this one arrive when a picture has taken their place.
  figures[0] = { assets: 410101 };
  view.setData([0]);
  view.setData([1]);
  await game.rest();
  expect([view.figure.bonesView.skeleton.templet, view.leftBtn.visible]).toEqual([null, false]);
  view.destroy();
});
