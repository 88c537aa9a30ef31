import { beforeEach, expect, it } from 'vitest';
import { BagGrid } from '@/component';
import { ItemInfoView } from '@/component/item/info/ItemInfoView';
import { COPPER, JADE } from '@/conf/goods';
import type { Item } from '@/model/meta/item/Item';
import { type Game, play } from '../../../../test/play';
import { GiftFreeView } from './GiftFreeView';

const [COPPER_STRING, STONE, SEVEN_BOX] = [30200002, 32400011, 30800002];

let game: Game;
beforeEach(async () => {
  GiftFreeView.selectId = 0;
  game = await play('player', { whole: true });
  await game.tap('feature1006');
  await game.waitFor('feature100601');
  await game.rest();
});

const grid = () => game.all(BagGrid<Item>)[0];
const listed = (templateId: number) => grid().list.array.findIndex(({ item }) => item?.templateId === templateId);
const held = (templateId: number) => game.player.bag.count(templateId);

const tap = (...names: string[]) => game.tapInTurn(...names);

async function openDetails(templateId: number) {
  grid().list.scrollTo(listed(templateId));
  await game.rest();
  await game.tap(grid().cellOf((item) => item.templateId === templateId)!);
  await game.rest();
}

it('uses things singly or by count, and lists what is left', async () => {
  const copper = held(COPPER);
  await openDetails(COPPER_STRING);
  await tap('useBtn');
  await game.rest(2000);
  await game.tapAt(360, 1150);
  await game.rest(2000);
  expect([held(COPPER_STRING), held(COPPER)]).toEqual([49, copper + 1000]);
  await openDetails(COPPER_STRING);
  await tap('maxBtn', 'useBtn');
  expect([held(COPPER), listed(COPPER_STRING)]).toEqual([copper + 50_000, -1]);
});

it('shows a material in the chat, offers no use for it, and lets its details go with the last one', async () => {
  await openDetails(STONE);
  expect(game.shows('useBtn')).toBe(false);
  await tap('showBtn');
  expect(game.text).toContain('展示成功');
  await game.reconnect();
  await game.world.step(() => game.player.bag.take([{ id: STONE, num: held(STONE) }]));
  await game.rest();
  expect(game.all(ItemInfoView)).toEqual([]);
});

it('asks which award a pack is to bring, and how often', async () => {
  const jade = held(JADE);
  await openDetails(SEVEN_BOX);
  await tap('useBtn', 'affirmBtn');
  expect(game.text).toContain('請選擇獎勵');
  await tap('靈玉', 'plusBtn', 'plusBtn', 'affirmBtn');
  expect(game.text).toContain('是否消耗3個七巧寶匣進行兌換？');
  expect(game.text).toContain('x15');
  await tap('yesBtn');
  expect([held(SEVEN_BOX), held(JADE), game.all(GiftFreeView)]).toEqual([47, jade + 15, []]);
});
