import { AwardStrip, ResultPopup } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { Label } from '@/engine';
import type { Recycled } from '@/model/meta/devil/CollectionData';

const WIDTH = 500;
const CELL = 104;

/** What unknown fragments have become, and below it what the surplus has left. */
export class CollectionRecycleResultView extends ResultPopup {
  constructor(private readonly recycled: Recycled) {
    super({ frame: 'card', title: '回收成功' });
  }

  override createChildren(): void {
    super.createChildren();
    const { mergeAwardList, resolveAwardList } = this.recycled;
    this.stack(...part('合成獲得', mergeAwardList), ...part('分解獲得', resolveAwardList));
  }
}

function part(title: string, goods?: readonly Goods[]) {
  if (!goods?.length) return [];
  const label = Object.assign(new Label(title), { font: 'title', fontSize: 26, color: onPaper.text });
  const awards = new AwardStrip(CELL, 'center');
  awards.width = WIDTH;
  awards.setAwards(AwardItem.generate(goods));
  return [label, awards];
}
