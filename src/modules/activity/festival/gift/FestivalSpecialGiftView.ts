import {
  AwardStrip,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  CountDownView,
  limitText,
  priceText,
  Sparkles,
  Stamp,
  writeIn,
} from '@/component';
import { ShowcaseFigure } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { ClientConfig } from '@/conf/ClientConfig';
import type { FestivalSpecialGift } from '@/model/meta/festival/FestivalSpecialGift';
import type { ProfileFestivalData } from '@/model/meta/festival/ProfileFestivalData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { priceOf } from '../PackView';
import { pagePoint } from '../pagePoint';
import type layout from './FestivalSpecialGiftView.layout';

const ACTIVITY = 6016;
const AWARD = 104;
/** Of the figure's feet, from the foot of the stage. */
const STANDS = 420;
const SIZE = [0.92, 1.16];
const STARS = { x: -270, y: -120, width: 540, height: 300, number: 14 };

export interface FestivalSpecialGiftView extends Named<typeof layout> {}

/** Packs with a weapon of the player's choice, one at a time. */
export class FestivalSpecialGiftView extends AbstractFullPopup {
  static readonly LEFT = -1;

  /** The packs as they were when the page opened. */
  showGiftList: FestivalSpecialGift[] = [];
  gift: FestivalSpecialGift | null = null;
  private readonly figure = new ShowcaseFigure();
  private readonly awardList = new AwardStrip(AWARD);
  private readonly bought = new Stamp();
  private tabs = new ButtonTabDataList<FestivalSpecialGift>([]);
  private points = new ButtonTabDataList<FestivalSpecialGift>([]);

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ACTIVITY);
    this.figure.bonesView.offsetType = 'mergeGift';
    this.roleBox.addChild(this.figure);
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.boughtBox.addChild(this.bought);
    this.starBox.addChild(Sparkles.lighten(STARS, { ...STARS, number: 22, seed: 1 }));
    for (const list of [this.tabList, this.pointList]) list.itemRender = ButtonTab;
    this.leftBtn.clickHandler = () => this.step(FestivalSpecialGiftView.LEFT);
    this.rightBtn.clickHandler = () => this.step(1);
    if (activity?.isRunning()) {
      const time = this.timeBox.addChild(new CountDownView());
      time.anchorX = 0;
      time.setData(activity.stopTime, '剩餘{0}', GameResource.getFormatTimeDMS, null, skinUrl('veil'));
    }
    this.draw();
  }

  override layout(): void {
    super.layout();
    const share = ClientConfig.heightShare;
    this.figure.pos(390, ClientConfig.height - STANDS).scale(SIZE[0] + (SIZE[1] - SIZE[0]) * share);
  }

  setData(festivalData: ProfileFestivalData): void {
    if (!this.showGiftList.length) this.initGiftList(festivalData.specialGiftList);
    follow(this, festivalData, this.draw);
    this.draw();
  }

  setGift(gift: FestivalSpecialGift): void {
    this.gift = gift;
    this.tabs.selectByData(gift);
    this.points.selectByData(gift);
    this.awardList.rewind();
    this.bought.reset();
    this.draw();
  }

  private initGiftList(gifts: readonly FestivalSpecialGift[]): void {
    const hasMore = gifts.length > 1;
    this.showGiftList = [...gifts];
    this.tabs = new ButtonTabDataList(hasMore ? gifts.map((gift) => new ButtonTabData(gift.desc, gift)) : []);
    this.points = new ButtonTabDataList(hasMore ? gifts.map((gift) => pagePoint(gift)) : []);
    this.tabList.array = this.tabs.itemList;
    this.pointList.array = this.points.itemList;
    const [first = null] = gifts;
    const next = gifts.find(({ buyCount, limitNum }) => buyCount < limitNum) ?? first;
    if (next) this.setGift(next);
  }

  /** From the last pack on to the first. */
  private step(direction: number): void {
    const { showGiftList: gifts, gift } = this;
    if (gift) this.setGift(gifts[(gifts.indexOf(gift) + direction + gifts.length) % gifts.length]);
  }

  private draw(): void {
    const { gift, buyBtn } = this;
    const isSoldOut = !!gift && !gift.checkLimitBuy();
    const price = gift && priceOf(gift);
    this.sheetBox.visible = this.ratioBox.visible = !!gift;
    this.leftBtn.visible = this.rightBtn.visible = this.showGiftList.length > 1;
    this.figure.show(gift && { assets: gift.assets });
    this.titleLabel.text = gift?.desc ?? '';
    if (!gift) return;
    this.ratioLabel.text = `${gift.rebateRatio}%+`;
    this.awardList.setAwards(gift.awards, isSoldOut ? 'received' : 'none');
    const limit = limitText(gift.limitType, gift.left, gift.limitNum);
    const isForGoods = price && !('money' in price) && !isSoldOut;
    writeIn(this.limitBox, isForGoods ? `${limit}　花費：${priceText(price)}` : limit, { size: 24 });
    buyBtn.visible = !isSoldOut;
    buyBtn.label = price && 'money' in price ? GameResource.getResource('{0}NT$', price.money) : '購買';
    this.bought.show(isSoldOut ? '已購買' : '');
  }
}
