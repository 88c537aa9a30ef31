import { ActivityHead, GiftGrid, ListEntrance, SheetHeight } from '@/component';
import type { Named } from '@/component/layout';
import type { Shop } from '@/model/meta/shop/Shop';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './DirectBuyGiftView.layout';
import { DirectBuyGiftViewItem } from './DirectBuyGiftViewItem';

interface Tab {
  /** Of the shop for money. */
  subType: number;
  picture: string;
  title: string;
  mark: string;
  hint: string;
}

const tabs: Record<number, Tab> = {
  500601: { subType: 21, picture: 'day', title: '每日禮包', mark: '日', hint: '每日0點補貨' },
  500602: { subType: 22, picture: 'week', title: '每週禮包', mark: '週', hint: '每週一0點補貨' },
  500603: { subType: 23, picture: 'month_packs', title: '每月禮包', mark: '月', hint: '每月一日0點補貨' },
};

export interface DirectBuyGiftView extends Named<typeof layout> {}

/** The packs of the day, the week or the month. */
export class DirectBuyGiftView extends AbstractFullPopup {
  private readonly grid = new GiftGrid(DirectBuyGiftViewItem);
  private shop: Shop | null = null;

  constructor(readonly featureId: number) {
    super();
  }

  get subType(): number {
    return tabs[this.featureId]?.subType ?? 0;
  }

  override createChildren(): void {
    super.createChildren();
    const { picture, ...look } = tabs[this.featureId];
    const head = { picture: `ui/bg/vip/${picture}.jpg`, pictureFoot: 970, across: true, ...look };
    this.headBox.addChild(new ActivityHead(head));
    this.packBox.addChild(this.grid);
    new ListEntrance(this.grid, 'slide');
    this.addChild(new SheetHeight(this.grid));
  }

  setData(shop: Shop | null): void {
    this.shop = shop;
    follow(this, shop, this.draw);
    this.draw();
  }

  private draw(): void {
    this.grid.array = this.shop?.getDirectBuyGiftList(this.subType) ?? [];
  }
}
