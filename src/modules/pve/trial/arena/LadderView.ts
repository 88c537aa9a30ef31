import { CdContext, CdView, showRedDot } from '@/component';
import { onDark } from '@/component/layout/tokens';
import { type Button, Rect, type View } from '@/engine';
import { UIUtil } from '@/media/UIUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { ShopGroup } from '@/model/meta/shop/ShopGroup';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';

const CHALLENGE_ITEM = 10300002;
const GAP = 12;
/** On the buttons at the foot. */
export const DOT = { x: 86, y: 12 };

/** What both ladders show: the day's challenges, and the red dots of shop and awards. */
export abstract class LadderView extends AbstractFullPopup {
  declare refreshBtn: Button;
  declare addBtn: Button;
  declare cdBox: View;
  declare shopBtn: Button;
  declare awardPreviewBtn: Button;

  /** Of the day's challenges. */
  protected readonly showMax: boolean = true;
  protected feature: Feature | null = null;
  private shopGroup: ShopGroup | null = null;
  private readonly cdView = new CdView();

  override createChildren(): void {
    super.createChildren();
    const { addBtn, cdView } = this;
    const { cd } = GameData.arenaData;
    addBtn.hitArea = new Rect(-GAP, -GAP, addBtn.width + 2 * GAP, addBtn.height + 2 * GAP);
    const iconTex = UIUtil.getSmallItemUrl(CHALLENGE_ITEM);
    const look = { iconTex, showMax: this.showMax, fontColor: onDark.text, cdFontColor: onDark.number };
    cdView.setContext(new CdContext({ cd, desc: '挑戰次數：', itemTemplateId: CHALLENGE_ITEM, ...look }));
    this.cdBox.addChild(cdView);
    cd.onUpdate(this, this.refreshCdViewPos);
    this.refreshCdViewPos();
  }

  setShopGroup(shopGroup: ShopGroup | null): void {
    this.shopGroup = shopGroup;
    follow(this, shopGroup, this.checkTipNum);
    this.checkTipNum();
  }

  setFeature(feature: Feature): void {
    this.feature = feature;
    follow(this, feature, this.checkRankTip);
    this.checkRankTip();
  }

  private refreshCdViewPos(): void {
    const { cdBox, refreshBtn } = this;
    cdBox.x = this.addBtn.x - GAP - this.cdView.width;
    refreshBtn.x = cdBox.x - GAP - refreshBtn.width;
  }

  private checkTipNum(): void {
    showRedDot(this.shopBtn, !!this.shopGroup?.selfTipNum, DOT.x, DOT.y);
  }

  private checkRankTip(): void {
    showRedDot(this.awardPreviewBtn, !!this.feature?.displayTipNum, DOT.x, DOT.y);
  }
}
