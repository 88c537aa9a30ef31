import { beforeEach, expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { clock, pointer, type Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { CostCell } from './CostCell';
import { ItemView } from './ItemView';
import { ItemViewWithTex } from './ItemViewWithTex';

const textOf = ({ graphics }: Sprite) => graphics.cmds.map((cmd) => (cmd as any).text?.text ?? '').join('');
const itemOf = (num: number) => Object.assign(new Item(), { id: num, templateId: JADE, num });

beforeEach(() => {
  GameConfig.load({
    item: [{ id: JADE, name: '靈玉', category: 101, color: 5 }],
    itemCategory: [{ id: 101, type: 1, packIndex: 1 }],
  });
  GameData.itemData.dropData();
});

it('follows the item that it shows, and no other', () => {
  const cell = new ItemView();
  const [first, second] = [itemOf(3), itemOf(5)];
  cell.dataSource = first;
  first.num = 4;
  first.update();
  expect(textOf(cell.textView)).toBe('4');
  cell.dataSource = second;
  first.num = 9;
  first.update();
  expect(textOf(cell.textView)).toBe('5');
  cell.dataSource = null;
  second.update();
  expect([cell.cellView, cell.itemView, cell.textView].every(({ graphics }) => graphics.isEmpty())).toBe(true);
});

it('gives the item that was tapped', () => {
  const cell = Stage.root.addChild(new ItemView());
  const item = itemOf(3);
  cell.showToolTip = false;
  cell.dataSource = item;
  const tapped: unknown[] = [];
  cell.on('ITEM_CLICK', null, (data) => tapped.push(data));
  pointer.down(40, 40);
  clock.advance(40);
  pointer.up(40, 40);
  expect(tapped).toEqual([item]);
  cell.destroy();
});

it('shows at once that a price can no longer be paid', () => {
  const price = new ItemViewWithTex();
  const pack = GameData.itemData.getItemPack(1);
  const jade = itemOf(20);
  pack.addItem(jade);
  price.dataSource = Object.assign(new ConsumeItem(), { id: JADE, num: 10 });
  const colorOf = () => price.graphics.cmds.map((cmd) => (cmd as any).text?.style.color).filter(Boolean);
  const before = colorOf();
  jade.num = 5;
  pack.update();
  expect([before, colorOf()]).toEqual([['#71FF45'], ['#FF4A4A']]);
});

it('names the whole price where both numbers are long', () => {
  const cell = new CostCell(84, 76, { held: () => 1_008_000 });
  cell.dataSource = ConsumeItem.createBy(JADE, 18_000);
  expect(textOf(cell.textView)).toBe('100萬/1.8萬');
});
