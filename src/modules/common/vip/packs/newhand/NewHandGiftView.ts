import { ActivityHead, AwardTile, ListEntrance, SheetHeight, type Tile, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { COPPER } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import type { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import type { Shop } from '@/model/meta/shop/Shop';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './NewHandGiftView.layout';
import { NewHandGiftViewItem } from './NewHandGiftViewItem';

const NEWCOMER_GIFTS = 91;

/** The gift of each day. A tap raises "E_RECEIVE". */
class DailyAward extends AwardTile<ProfileSimpleData> {
  constructor() {
    super({ form: 'icon' });
    this.name = 'dailyBtn';
  }

  protected describe({ newHandDailyAwardTime }: ProfileSimpleData): Tile {
    const isTaken = DateUtil.isToday(newHandDailyAwardTime);
    return { awards: [GameConfig.getItemTemplate(COPPER)!], caption: '每日領取', state: isTaken ? 'received' : 'due' };
  }
}

export interface NewHandGiftView extends Named<typeof layout> {}

/** Packs that a newcomer can buy a few times each, and a small gift a day. */
export class NewHandGiftView extends AbstractFullPopup {
  private readonly dailyAward = new DailyAward();
  private shop: Shop | null = null;

  override createChildren(): void {
    super.createChildren();
    const look = { picture: 'ui/bg/vip/newhand.jpg', pictureFoot: 970, title: '新手禮包', mark: '新', across: true };
    this.headBox.addChild(new ActivityHead(look));
    this.dailyBox.addChild(this.dailyAward);
    writeIn(this.titleBox, '初到江湖，超值相送', { font: 'title', size: 30 });
    writeIn(this.hintBox, '每款禮包限量購買，售完不再有', { size: 22 });
    this.giftList.itemRender = NewHandGiftViewItem;
    new ListEntrance(this.giftList, 'rise', { y: 100, ms: 240, delay: 100 });
    this.addChild(new SheetHeight(this.giftList));
    this.drawDailyAward();
  }

  setData(shop: Shop | null): void {
    this.shop = shop;
    follow(this, shop, this.draw);
    this.draw();
  }

  drawDailyAward(): void {
    this.dailyAward.dataSource = GameData.profile.simpleData;
  }

  private draw(): void {
    this.giftList.array = this.shop?.getShowItemList(NEWCOMER_GIFTS) ?? [];
  }
}
