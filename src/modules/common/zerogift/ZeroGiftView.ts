import {
  AwardStrip,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  lightButton,
  lightPoster,
  Stamp,
  showRedDot,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { JADE } from '@/conf/goods';
import { Dispatcher, type Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import type { ZeroGift } from '@/model/meta/shop/ZeroGift';
import type { ZeroGiftData } from '@/model/meta/shop/ZeroGiftData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './ZeroGiftView.layout';

export interface ZeroGiftView extends Named<typeof layout> {}

/**
 * Gifts for jade that comes back on the next day. Raises "E_ZERO_GIFT_BUY" with the chosen gift's template, and
 * "E_ZERO_GIFT_RECEIVE" with the gift.
 */
export class ZeroGiftView extends AbstractPopup {
  private readonly awardList = new AwardStrip(104, 'center');
  private readonly stamp = new Stamp();
  private tabs = new ButtonTabDataList<ZeroGift>([]);
  private receiveLight: Sprite | null = null;

  private get gift(): ZeroGift | undefined {
    return this.tabs.selected?.data;
  }

  override createChildren(): void {
    super.createChildren();
    const { buyBtn, receiveBtn } = this;
    lightPoster(this, 470, 180);
    lightButton(buyBtn);
    this.receiveLight = lightButton(receiveBtn);
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.stampBox.addChild(this.stamp);
    this.tabList.itemRender = ButtonTab;
    buyBtn.clickHandler = () => Dispatcher.dispatch(this, 'E_ZERO_GIFT_BUY', this.gift?.getTemplate());
    receiveBtn.clickHandler = () => Dispatcher.dispatch(this, 'E_ZERO_GIFT_RECEIVE', this.gift);
    this.on('TAB_SELECTED', this, this.select);
  }

  /** It opens where something waits, else at the first gift that is not done with. */
  setData(data: ZeroGiftData): void {
    const tabs = data.giftList.map((gift) => new ButtonTabData(labelOf(gift), gift));
    this.tabs = new ButtonTabDataList(tabs);
    this.tabList.array = tabs;
    follow(this, data, this.draw);
    const first = tabs.find((tab) => tab.data.checkTipNum()) ?? tabs.find((tab) => !tab.data.isDone()) ?? tabs[0];
    this.select(first ?? null);
    this.tabList.scrollTo(Math.max(0, tabs.indexOf(first)));
  }

  draw(): void {
    const { gift, buyBtn, receiveBtn } = this;
    for (const tab of this.tabs.itemList) tab.setTipNum(tab.data.checkTipNum() ? 1 : 0);
    if (!gift) return;
    const { buyDiamond, awards } = gift.getTemplate();
    const isDue = gift.checkTipNum();
    this.awardList.setAwards(awards, gift.buyTime ? 'received' : 'none');
    writeIn(this.noteBox, noteOf(gift), { size: 24, align: 'center' });
    buyBtn.visible = !gift.buyTime;
    buyBtn.label = buyDiamond ? String(buyDiamond) : '免費領取';
    buyBtn.icon = buyDiamond ? UIUtil.getSmallItemUrl(JADE) : '';
    receiveBtn.visible = !!gift.buyTime && !gift.isDone();
    receiveBtn.label = isDue ? '領取返還' : '明日可領';
    receiveBtn.disabled = !isDue;
    this.receiveLight!.visible = isDue;
    for (const button of [buyBtn, receiveBtn]) showRedDot(button, isDue);
    this.stamp.show(gift.isDone() ? '已領取' : '');
  }

  private select(tab: ButtonTabData<ZeroGift> | null): void {
    this.tabs.select(tab);
    this.awardList.rewind();
    this.stamp.reset();
    this.draw();
  }
}

function labelOf(gift: ZeroGift): string {
  const { buyDiamond } = gift.getTemplate();
  return buyDiamond ? `${buyDiamond}檔` : '免費';
}

function noteOf(gift: ZeroGift): string {
  const { buyDiamond } = gift.getTemplate();
  if (!buyDiamond) return '見面薄禮，分文不取';
  const price = TextUtil.getSmallPriceText(buyDiamond, JADE, onPaper.good);
  if (gift.returnTime) return `已全額返還${price}`;
  return gift.checkTipNum() ? `現在可以領回${price}` : `購買次日，全額返還${price}`;
}
