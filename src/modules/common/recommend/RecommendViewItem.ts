import { AwardStrip, dressPrice, RecordRow, Stamp, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Recommend } from '@/model/meta/shop/Recommend';
import type layout from './RecommendViewItem.layout';

const ICON_WIDTH = 176;

export interface RecommendViewItem extends Named<typeof layout> {}

/** An offer. Raises "E_BUY" with it, and "E_PATH" with the id of its feature. */
export class RecommendViewItem extends RecordRow<Recommend, Recommend, 'buy'> {
  protected override readonly events = { buy: 'E_BUY' };

  private readonly awardList = new AwardStrip(70);
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('RecommendViewItem');
    const { icon } = this;
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.stampBox.addChild(this.stamp);
    icon.on('loaded', null, () => icon.scale(ICON_WIDTH / icon.width));
    this.buyBtn.clickHandler = () => this.raise('buy');
    this.pathBtn.clickHandler = () => Dispatcher.dispatch(this, 'E_PATH', this.data?.template.featureId);
  }

  protected describe(recommend: Recommend): Recommend {
    return recommend;
  }

  protected override reset(): void {
    this.stamp.reset();
  }

  protected draw(recommend: Recommend): void {
    const { desc, icon } = recommend.template;
    const good = recommend.getShopItemTemplate();
    this.icon.skin = AssetsUtil.getGiftUrl(icon);
    writeIn(this.nameBox, good?.name, { font: 'title', size: 30 });
    writeIn(this.descBox, desc, { size: 20, color: onPaper.soft });
    this.awardList.setAwards(recommend.getAwards());
    dressPrice(this.buyBtn, good?.getPayItemTemplate());
    this.buyBtn.visible = !recommend.getBought();
    this.stamp.show(recommend.getBought() ? '已購買' : '');
  }
}
