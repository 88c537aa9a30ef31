import { AwardStrip, dressPrice, RecordCell, Sparkles, Stamp, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { GameResource } from '@/utils/GameResource';
import type layout from './NewHandGiftViewItem.layout';

const HUNDRED = 100;
/** Where stars wink around the hero of a pack. */
const STARS = [
  [58, 30],
  [54, 135],
  [132, 134],
  [74, 150],
] as const;

export interface NewHandGiftViewItem extends Named<typeof layout> {}

/** A newcomer's pack, and how much more it is worth than it costs. Its button raises "E_NEW_HAND_GIFT_BUY". */
export class NewHandGiftViewItem extends RecordCell<ShopItem, ShopItem, 'buy'> {
  protected override readonly events = { buy: 'E_NEW_HAND_GIFT_BUY' };
  private readonly awardList = new AwardStrip(70);
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('NewHandGiftViewItem');
    this.addChild(new Sparkles([{ ...Sparkles.SHOP, points: STARS, peak: 0.7 }]));
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.stampBox.addChild(this.stamp);
    this.button.clickHandler = () => this.raise('buy');
  }

  protected override reset(): void {
    this.awardList.rewind();
    this.stamp.reset();
  }

  protected describe(good: ShopItem): ShopItem {
    return good;
  }

  protected draw(good: ShopItem): void {
    const { name, giftListBg, otherAwards, costPrice, limitBuy } = good.getTemplate();
    const price = good.getTemplate().getPayItemTemplate();
    const rate = price ? Math.floor((costPrice / price.money) * HUNDRED) : 0;
    const isLeft = good.checkLimitBuy();
    this.ground.skin = AssetsUtil.getGiftUrl(`gift_bg_${giftListBg}`);
    writeIn(this.titleBox, name, { on: 'picture', font: 'title', size: 32, color: gold[100] });
    const limit = GameResource.fill('限購：<#g>{0}/{1}<#n>', Math.max(0, limitBuy - good.realBought), limitBuy);
    writeIn(this.limitBox, limit, { on: 'dark', size: 20, color: onDark.soft });
    writeIn(this.rateBox, `超值<#y>${rate}%<#n>`, { on: 'picture', font: 'title', size: 34, align: 'center' });
    this.awardList.setAwards(otherAwards);
    dressPrice(this.button, price);
    this.button.name = `pack${good.templateId}`;
    this.button.visible = isLeft;
    this.stamp.show(isLeft ? '' : '已購買');
  }
}
