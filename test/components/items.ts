import { ItemView } from '@/component/item/ItemView';
import { ItemView_40_36, ItemView_70_64, ItemView_88_80, ItemView_104_96 } from '@/component/item/sizes';
import { ItemTooltip } from '@/component/tooltip/ItemTooltip';
import { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';
import { Item } from '@/model/meta/item/Item';
import { lay } from './lay';

const goods = [10100001, 10100011, 10100021, 10100025, 10300001, 10300019, 10100151];

/** Item cells of all sizes, and what a press on one shows. */
export function items(): Sprite {
  const page = new Sprite();
  const cells = [ItemView_104_96, ItemView_88_80, ItemView_70_64, ItemView_40_36].map((Size, i) =>
    goods.slice(0, 6).map((id, k) => {
      const cell = new Size();
      cell.dataSource = AwardItem.createBy(id, 10 ** (i + k) % 7654321);
      cell.hasRedPoint = k === 1;
      return cell;
    }),
  );
  const empty = new ItemView_88_80();
  empty.showCell = true;
  empty.dataSource = null;
  const locked = new ItemView_88_80();
  const box = Item.createBy(30300001, 3);
  box.lock = true;
  locked.dataSource = box;
  const gray = new ItemView(88, 80);
  gray.dataSource = AwardItem.createBy(10100001, 5);
  gray.disabled = true;
  lay(page, [...cells, [empty, locked, gray]]);
  const tip = page.addChild(new ItemTooltip()).pos(20, 620);
  tip.setTooltipData(AwardItem.createBy(10100001, 5));
  return page;
}
