import { afterEach, beforeEach, expect, it } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Item } from '@/model/meta/item/Item';
import { sheetsAsJson } from '../../../../world/sheets';
import { ResListView } from './ResListView';

const sheets = JSON.parse(sheetsAsJson());

const { width } = ClientConfig;
beforeEach(() => GameConfig.load(sheets));
afterEach(() => {
  ClientConfig.width = width;
});

it.each([
  { stage: 720, widths: [136, 136, 136], places: [268, 422, 576] },
  { stage: 780, widths: [126, 126, 126], places: [268, 412, 556] },
  // Beyond this they don't get narrower any more.
  { stage: 1200, widths: [114, 114, 114], places: [268, 400, 532] },
])('puts three currencies beside the head of a stage of $stage', ({ stage, widths, places }) => {
  ClientConfig.width = stage;
  const { itemViews } = new ResListView();
  expect(itemViews.map((view) => view.width)).toEqual(widths);
  expect(itemViews.map((view) => view.x)).toEqual(places);
});

it('shows other currencies for a while, and then the usual ones again', () => {
  const view = new ResListView();
  const usual = view.items;
  view.setItems([Item.createBy(10100032, 5)]);
  expect(view.itemViews.map((item) => item.visible)).toEqual([true, false, false]);
  view.setItems();
  expect(view.items).toEqual(usual);
  expect(view.itemViews.map((item) => item.visible)).toEqual([true, true, true]);
});
