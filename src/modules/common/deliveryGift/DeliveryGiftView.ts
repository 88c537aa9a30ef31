import {
  AwardStrip,
  ButtonTabData,
  ButtonTabDataList,
  dressTitle,
  lightButton,
  lightPoster,
  TabCell,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark, onPaper } from '@/component/layout/tokens';
import type { Sprite } from '@/engine';
import { UIUtil } from '@/media/UIUtil';
import type { DeliveryGift } from '@/model/meta/shop/DeliveryGift';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type layout from './DeliveryGiftView.layout';

const TITLES: Record<number, string> = { 1: '晉級禮包', 4: '奇遇禮包' };
const DOT = 36;
const TIME = { box: 58, day: 92, gap: 22, size: 32 };

/** Stands for one of the packs. */
class DeliveryGiftDot extends TabCell<DeliveryGift, boolean> {
  constructor() {
    super();
    this.size(DOT, DOT);
  }

  protected describe(tab: ButtonTabData<DeliveryGift>): boolean {
    return tab.isSelected();
  }

  protected draw(isLit: boolean): void {
    this.graphics.clear();
    TextureUtil.drawSkin(this.graphics, isLit ? 'stepOn' : 'stepOff', 6, 6, DOT - 12, DOT - 12);
  }
}

export interface DeliveryGiftView extends Named<typeof layout> {}

/** The packs that are offered for a while, one at a time. */
export class DeliveryGiftView extends AbstractPopup {
  /** It comes unasked, and a tap that was meant for the scene must not send it away unseen. */
  override closeAnyWhere = false;

  tabListData = new ButtonTabDataList<DeliveryGift>([]);
  gift: DeliveryGift | null = null;

  private readonly awardList = new AwardStrip(104, 'center');
  private buttonLight: Sprite | null = null;

  override createChildren(): void {
    super.createChildren();
    lightPoster(this, 452, 220);
    writeIn(this.worthBox, '超值返利', { on: 'picture', font: 'title', size: 54, color: gold[100] });
    this.buttonLight = lightButton(this.buyBtn);
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.tabList.itemRender = DeliveryGiftDot;
    this.leftBtn.on('click', null, () => this.onSwitchGift(-1));
    this.rightBtn.on('click', null, () => this.onSwitchGift(1));
    DateUtil.onTimer(this, this.onTime);
  }

  createTabList(gifts: DeliveryGift[]): void {
    const { tabList } = this;
    this.tabListData = new ButtonTabDataList(gifts.map((gift) => new ButtonTabData('', gift)));
    tabList.array = this.tabListData.itemList;
    tabList.width = Math.max(0, gifts.length * (DOT + tabList.spaceX) - tabList.spaceX);
    tabList.visible = this.leftBtn.visible = this.rightBtn.visible = gifts.length > 1;
  }

  setGift(gift: DeliveryGift): void {
    this.gift = gift;
    this.tabListData.selectByData(gift);
    this.awardList.rewind();
    follow(this, gift, this.draw);
    this.draw();
  }

  draw(): void {
    const { gift, buyBtn } = this;
    if (!gift) return;
    const template = gift.getTemplate();
    const { type, rebateRatio, awardList, consume } = template;
    const price = consume ? String(consume.num) : `${template.getShopItemTemplate()?.getPayItemTemplate()?.money}NT$`;
    dressTitle(this, TITLES[type] ?? '限時禮包');
    writeIn(this.ratioBox, `${rebateRatio}%+`, { on: 'picture', font: 'title', size: 84, color: onDark.number });
    this.awardList.setAwards(awardList);
    buyBtn.label = gift.received ? '已購買' : price;
    buyBtn.icon = consume && !gift.received ? UIUtil.getSmallItemUrl(consume.id) : '';
    buyBtn.disabled = gift.received;
    this.buttonLight!.visible = !gift.received;
    this.onTime();
  }

  private onSwitchGift(direction: number): void {
    const { itemList } = this.tabListData;
    const index = itemList.findIndex(({ data }) => data === this.gift);
    this.setGift(itemList[(index + direction + itemList.length) % itemList.length].data);
  }

  /** Days, as long as there are any, then hours, minutes and seconds: each on its own plate. */
  private onTime(): void {
    const { graphics, width, height } = this.timeBox;
    const rest = Math.max(0, (this.gift?.endTime ?? 0) - DateUtil.now());
    const style = { font: 'title', size: TIME.size, align: 'center', valign: 'middle' } as const;
    const plate = (text: string, x: number, wide: number) => {
      TextureUtil.drawSkin(graphics, 'plate', x, 0, wide, height);
      graphics.fillText(text, x + wide / 2, height / 2, { ...style, color: onDark.number });
    };
    graphics.clear();
    const left = width - 3 * TIME.box - 2 * TIME.gap;
    if (rest >= DAY) plate(GameResource.fill('{0}天', Math.floor(rest / DAY)), left - TIME.day - 12, TIME.day);
    for (const [i, digits] of DateUtil.formatTime(rest % DAY, '{hh}:{mm}:{ss}')
      .split(':')
      .entries()) {
      const x = left + i * (TIME.box + TIME.gap);
      plate(digits, x, TIME.box);
      if (i) graphics.fillText(':', x - TIME.gap / 2, height / 2, { ...style, color: onPaper.text });
    }
  }
}
