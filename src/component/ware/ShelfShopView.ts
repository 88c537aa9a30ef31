import type { Named } from '@/component/layout';
import { skins, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { type Button, Image, type Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type { TimeLeft } from '../claim/ActivityHead';
import { CountDownView } from '../control/CountDownView';
import { dressTitle } from '../control/dress';
import { writeIn } from '../control/writeIn';
import { swing } from '../decoration/motions';
import { Sparkles } from '../decoration/Sparkles';
import { TitleSweep } from '../decoration/TitleSweep';
import { CurrencyView } from '../item/CurrencyView';
import { ButtonTab } from '../tab/ButtonTab';
import type { ButtonTabDataList } from '../tab/ButtonTabDataList';
import { type Price, priceText, purseOf } from './price';
import type layout from './ShelfShopView.layout';
import { Shelves } from './Shelves';

export interface ShopLook {
  title: string;
  /** The feature's `GoodsCard`. */
  card: new () => Sprite;
  perShelf?: 3 | 4;
  hangings?: 'coins' | 'lanterns';
}

/** Each piece of a string hangs from the one above, and swings by its degrees. */
const STRINGS = {
  coins: { skin: 'hangingCoin', scale: 1, degrees: [1.6, 2.4, 3.5] },
  lanterns: { skin: 'hangingLantern', scale: 0.76, degrees: [1.6, 2.4] },
} as const;
const STRING_INSET = 2;
const ROOF = { x: 60, y: -64, width: 550, height: 100 };
/** How far the eaves stand out above the board. */
const EAVES = 74;
/** Where the goods begin and end, without tabs and refresh button. */
const GOODS = { top: 124, bottom: 26 };
const REFRESH_ROOM = 76;

export interface ShelfShopView extends Named<typeof layout> {}

/** A shop under a roof. Its cards raise "E_BUY", its tabs "TAB_SELECTED"; the mediator may listen to `refreshBtn`. */
export class ShelfShopView extends AbstractPopup {
  readonly shelves: Shelves;
  readonly currencyView = new CurrencyView();
  readonly timeView = new CountDownView();
  private refreshPrice: Price = null;

  constructor(
    private readonly look: ShopLook,
    easing = true,
  ) {
    super(easing);
    this.shelves = new Shelves(look.card, look.perShelf);
  }

  /** Opens the currency's sources, unless it is given another `clickHandler`. */
  get addBtn(): Button {
    return this.currencyView.addBtn;
  }

  override createChildren(): void {
    super.createChildren();
    const { timeView, timeBox } = this;
    dressTitle(this, this.look.title);
    this.shelfBox.addChild(this.shelves);
    this.currencyBox.addChild(this.currencyView);
    timeBox.addChild(timeView).pos(0, timeBox.height / 2).anchorX = 0;
    this.tabList.itemRender = ButtonTab;
    this.tabList.visible = this.refreshBox.visible = false;
    this.hangString(STRING_INSET);
    this.hangString(this.width - STRING_INSET);
    TitleSweep.over(this.titleLabel);
    this.addChild(Sparkles.shop({ ...ROOF, number: 14 }, { ...ROOF, number: 9, seed: 1 }));
  }

  /** The popup is as high as its boards, and has all its roof on the stage. */
  override layout(): void {
    const { shelves, shelfBox } = this;
    const boards = Math.round(shelfBox.height / shelves.cellHeight);
    this.height += shelves.heightFor(boards) - shelfBox.height;
    super.layout();
    this.y = Math.max(this.y, EAVES);
  }

  /** In the order in which they stand. `rewind`: they are another shop's, so the shelves go back to the top. */
  setGoods(goods: readonly unknown[], rewind = false): void {
    this.shelves.array = [...goods];
    this.shelves.visible = goods.length > 0;
    this.nothingView.visible = !goods.length;
    if (rewind) this.shelves.scrollTo(0);
  }

  setCurrency(itemId: number): void {
    this.currencyView.itemId = itemId;
  }

  /** `stopTime`: of the server. 0 takes the line away. */
  setTime(stopTime: number, { pattern = '下次刷新時間：<#g>{0}<#n>', format, end }: TimeLeft = {}): void {
    const look = { colorMap: TextUtil.colorBrightMap, color: onPaper.text };
    this.timeView.visible = stopTime > 0;
    this.timeView.setData(stopTime, pattern, format, stopTime > 0 ? end : null, '', look);
  }

  setTabs({ itemList }: ButtonTabDataList): void {
    const { tabList } = this;
    tabList.array = itemList;
    tabList.visible = itemList.length > 0;
    tabList.height = itemList[0]?.height ?? 0;
    this.goodsBox.top = tabList.visible ? tabList.y + tabList.height : GOODS.top;
  }

  /** Shows the button, with the price of the next refresh and a tagged text such as how many are left. */
  setRefresh(price: Price, text = ''): void {
    this.refreshBox.visible = true;
    this.goodsBox.bottom = GOODS.bottom + REFRESH_ROOM;
    writeIn(this.refreshTextBox, text, { color: onPaper.soft });
    this.refreshPrice = price;
    follow(this, purseOf(price)[0], this.drawRefreshPrice);
    this.drawRefreshPrice();
  }

  private drawRefreshPrice(): void {
    writeIn(this.refreshPriceBox, priceText(this.refreshPrice), { size: 24, bold: true, align: 'right' });
  }

  private hangString(x: number): void {
    const { skin, scale, degrees } = STRINGS[this.look.hangings ?? 'coins'];
    const { width, height } = skins[skin];
    let above: Sprite = this.hangings;
    for (const [i, turn] of degrees.entries()) {
      const piece = new Image(skinUrl(skin)).pivot(width / 2, 0);
      above = above.addChild(i ? piece.pos(width / 2, height - 8) : piece.pos(x, 12).scale(scale));
      swing(piece, turn);
    }
  }
}
